VAR player_name = "friend"
VAR character_name = "Obi"
VAR character_name_short = "Obi"
VAR calls = 0
VAR laughs = 0
VAR plants = 0
-> S1

=== S1
CMD # statusOnline
NPC: Good evening. I was glad when your name came up. I'd have been sorry not to have said so.
* [ID s1_c1_a &That's direct]
  NPC: Is it too much? I could be glad more quietly. But I'd be just as glad.
* [ID s1_c1_b &I was glad too] # charEmoji=happy
  NPC: Then that's both of us, and we've only just begun.
* [ID s1_c1_c &Do you say that to everybody?]
  NPC: No. I've had that sentence ready since the spring. You're the first person it was true of.
- NPC: I should tell you that I'm a fireman, and on duty until eight. I may have to run in the middle of a sentence.
* [ID s1_c2_a &What happens to the sentence?]
  NPC: It stays here. That's why I put the most important part first. I was glad.
* [ID s1_c2_b &Is there a pole?]
  NPC: There is, and it's exactly as good as you imagine. Our chief is fifty-four and she still says "whee".
- NPC: I've made a decision this year. I say things while they can be said.
* [ID s1_c3_a &What sort of things?]
  NPC: This morning I told the postman that he has a beautiful walk. Since then he's been walking into things.
* [ID s1_c3_b &And before this year?]
  NPC: Before, I was saving them up. I thought there'd be a Thursday for it.
* [ID s1_c3_c $price_1 &Say one about me] # charEmoji=blush
  NPC: You write the way people look up from a book. It makes me want to be worth looking up for.
- NPC: In your picture you're just about to ask something. I'd like to know what it was.
* [ID s1_c4_a &Whether there's any food left] # charEmoji=joy
  NPC: There is! I've made soup for nine. I'd have made it for ten, if we'd met before lunch.
* [ID s1_c4_b &Whether I look all right]
  NPC: You do. I looked for longer than the question needs.
- NPC: I cook for the watch. This is me an hour ago. The soup wouldn't hold still.
CMD # image=obip1 # playerEmoji=(heart_eyes,choose_right_emoji)(relaxed,choose_right_emoji)
* [ID s1_c5_a &You look good in that kitchen]
  NPC: Thank you. I'm going to believe you. I used to say "oh, it's only the light".
* [ID s1_c5_b &I like the beard] # charEmoji=blush
  NPC: Thank you. It's from April. I'm still getting used to it, so please go on.
* [ID s1_c5_c &What kind of soup?]
  NPC: Lentils and lemon. Stig has had three bowls. He's twenty-two, they're still building on him.
- NPC: May I ask you for something? I'd like to tell you one true thing each morning, when I come off duty.
NPC: You needn't answer it. It would only be there, like milk. # fillBar=choose_right_emoji
* [ID s1_c6_a &I'd like that] # charEmoji=happy
  NPC: I've just told Stig. He asked if you know what you're getting into. Do you?
* [ID s1_c6_b &And if I don't like one?]
  NPC: Then please tell me. I'd stop, and I'd still be glad about tonight.
* [ID s1_c6_c &Do you come with an off switch?]
  NPC: That hurt a little. I don't think you meant it to. There is one: you say "enough", and I stop.
- NPC: Now I've got forty onions waiting. I intend to be back as soon as I can see again.
* [ID s1_c7_a &You "intend" to?]
  NPC: Yes. I don't promise times any more. But I intend very hard.
* [ID s1_c7_b &Go, before they start without you] # charEmoji=joy
  NPC: They never do. That's what I like about onions.
- CMD # pause=2
CMD # statusInactive=minutes:25
-> S2

=== S2
CMD # statusOnline
Narrator: Ten to ten in the evening. At the fire station the kitchen window is open, as far as it goes.
NPC: I'm back. I can't read you yet, but I can see that you're there.
* [ID s2_c1_a &Are you crying?]
  NPC: With all my heart. They're very good onions.
* [ID s2_c1_b &All forty?]
  NPC: Thirty-eight. Two of them were apples. I noticed too late to do anything about it.
- NPC: Stig came in and saw my face. He gave me a hug, and put the kettle on. I haven't dared to tell him about the onions.
* [ID s2_c2_a &Tell him]
  CMD # pause=3
  NPC: I've told him. He said that he knew. He said it had seemed a good opportunity.
* [ID s2_c2_b &Drink the tea and say nothing]
  NPC: I'm trying. It's hard on me. There's so much to be said about this tea.
- NPC: May I ask you something? When do you say what you meant to say? At once, or later, on the stairs?
* [ID s2_c3_a &On the stairs]
  NPC: Then I'd like to sit on your stairs some time. I'd bring a cushion, and hear everything.
* [ID s2_c3_b &At once]
  NPC: Oh! Then there are two of us. I hope that you've got thick walls.
* [ID s2_c3_c $price_1 &At once. I like your hands.] # charEmoji=blush
  CMD # pause=2
  NPC: I've looked at them now. I've had them for thirty-five years, and I was only ever using them.
- NPC: I was a man for the stairs. I've got whole staircases full of it. # fillBar=choose_right_emoji
CMD # pause=3
NPC: I'm sorry, I've just stood up. It was only the telephone.
* [ID s2_c4_a &What did you think it was?]
  NPC: The bell. One's legs hear it first. The rest of the man has to see how he keeps up.
* [ID s2_c4_b &Sit down again, it's all right]
  NPC: I'm sitting. The left knee isn't convinced yet.
- NPC: They want to know if we've got their cat. We haven't. But I've said that I'd keep my eyes open.
* [ID s2_c5_a &Is that what firemen do all day?]
  NPC: Cats, cellars, and somebody's ring in the drain. It's mostly being there when a thing goes wrong. I like that about it.
* [ID s2_c5_b &What's the cat called?]
  NPC: I asked that, too! "Mrs Henderson." She's three.
- NPC: The soup has to be left alone now until morning. That's the hardest part of any recipe.
NPC: I intend to write at ten past eight.
* [ID s2_c6_a &Until ten past eight, then] # charEmoji=blush
  NPC: I've said it to the pot, and now there's no going back.
* [ID s2_c6_b &I might be asleep]
  NPC: Then it'll be there when you aren't. I'll put it down very quietly.
- NPC: One thing that I wrote to you tonight wasn't true. I noticed it while I was typing. I'd like to put it right, when I dare.
NPC: Sleep well, {player_name}.
CMD # statusInactive=minutes:360
-> S3

=== S3
CMD # statusOnline
Narrator: Ten past eight. The big red doors are open, and somebody is sweeping the yard.
NPC: Good morning. Here is the true thing.
NPC: At four I read your messages again. I wasn't looking for anything. I only wanted to be there.
* [ID s3_c1_a &That's a lovely thing to wake up to] # charEmoji=blush
  NPC: I'm glad. I nearly sent it at four. Then I thought of your telephone, and your ear.
* [ID s3_c1_b &You should be asleep at four]
  NPC: We may sleep, there are beds. Everybody else does. I listen to them. It's a good sound, all of them there.
* [ID s3_c1_c &Which one wasn't true?]
  CMD # pause=2
  NPC: I'm still carrying it about. It's heavy, for such a short sentence. May I have a little longer?
- NPC: If you have a true thing too, I'd like to hear it. Any size.
* [ID s3_c2_a &I rehearse my phone calls]
  ~ calls = 1
  NPC: Then I'd like to be a call that you don't rehearse. I'd also like to hear a rehearsal.
* [ID s3_c2_b &I laugh at my own jokes before they're finished]
  ~ laughs = 1
  NPC: Please tell me one, as far as you get.
* [ID s3_c2_c &I sing to my plants, and they die]
  ~ plants = 1
  NPC: They had company. I think they'd say that it was a good windowsill.
- NPC: Thank you. I'll take that home with me.
NPC: I'm making the bread for the next watch, and my hands are full of dough. May I talk instead?
CMD # audio_message=obiv1 # playerEmoji=(heart,choose_right_emoji)(joy,choose_right_emoji)
* [ID s3_c3_a &You praised a robin]
  NPC: He'd been at it since five, in the dark. Wouldn't you want to know?
* [ID s3_c3_b &Your voice? That's unfair] # charEmoji=flushed
  NPC: Is it? I only have the one. I could stand further away.
* [ID s3_c3_c $price_2 &Now say my name with it] # charEmoji=blush
  NPC: {player_name}. I've just said it, out loud, over the bowl. The dough is rising.
- NPC: May I tell you about Lena? She's the reason I practise.
NPC: We lived together for six years. I loved her for all of them, and I told her twice.
* [ID s3_c4_a &Twice?]
  NPC: Once at a wedding, and once when she was asleep.
* [ID s3_c4_b &Did she know?]
  NPC: She says she'd have liked to be told. She said it very kindly, with a suitcase.
- NPC: So this spring I rang her up. I said that I'd loved her, that I wanted nothing, and that she ought to have it in full.
CMD # pause=3
NPC: Then her husband came to the telephone. He said, "That's very decent of you. It's half past five in the morning."
* [ID s3_c5_a &OBI] # charEmoji=joy
  NPC: I know! I'd been awake for so long that I thought it was day. They sent me a card at Easter.
* [ID s3_c5_b &What had happened, that it couldn't wait?]
  CMD # pause=3
  NPC: That's a good question. May I keep it until I can answer it properly?
- NPC: I don't want to do it like that again, six years and then a telephone. So I'm telling you early.
NPC: I like you. It's only the second day, and it's only that much. But that much is true. # fillBar=choose_right_emoji
* [ID s3_c6_a &I like you too] # charEmoji=heart
  CMD # pause=2
  NPC: I've got flour on my face now. I'd put both hands on it.
* [ID s3_c6_b &Let me get used to you first]
  NPC: Of course. I'm large, it takes most people a week.
* [ID s3_c6_c &How much is "that much"?]
  NPC: I'd carry your shopping up five floors, and I'd be sorry when we got there.
- NPC: The bread's in. I'm going home to sleep. I intend to write in the afternoon. It's my free time, so nothing can happen.
CMD # statusInactive=minutes:150
-> S4

=== S4
CMD # statusOnline
Narrator: Ten to four in the afternoon. The lime tree by the library. On the fourth branch there's a pair of very large shoes.
NPC: Good afternoon. I'm in a tree.
NPC: There was a cat up here. When she saw me coming, she went down by herself.
* [ID s4_c1_a &And you?]
  NPC: I'm still here. It's a good tree. I thought of you, and then I had both hands full.
* [ID s4_c1_b &Are you stuck?] # charEmoji=joy
  NPC: No, I could come down. But so many people have gathered, and they're looking up so hopefully.
- NPC: The children in our street ring at my door, not at the station. They think that I've got a ladder at home.
CMD # pause=2
NPC: I have.
* [ID s4_c2_a &You keep a ladder at home?]
  NPC: I bought it in April. I'd missed having one near me. It lies along the hall, and I greet it.
* [ID s4_c2_b &Then why aren't you on it?]
  NPC: I'd lent it to the lady downstairs. She's picking plums, and she looked so happy at the top.
- NPC: May I ask you something up here? It's easier among leaves. When did somebody last carry something for you?
* [ID s4_c3_a &A stranger, up the station steps]
  NPC: I like that stranger. I hope somebody's carrying something for them today.
* [ID s4_c3_b &I don't let people]
  NPC: I know that. One says "it's fine" with a bag between one's teeth. I'd ask you first.
* [ID s4_c3_c $price_1 &Are you offering?] # charEmoji=blush
  NPC: Yes. I'm thinking of a suitcase. No, I'm not. I'm thinking of you, and of a door that's narrow.
- CMD # pause=2
NPC: The cat's come back.
NPC: She's climbed all the way up again, and lain down on my stomach. I believe it was never about the tree.
CMD # image=obip3 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s4_c4_a &You look very comfortable]
  NPC: I am. I can't feel my left leg, but I can feel that she trusts me.
* [ID s4_c4_b &I'd have lain down there too] # charEmoji=flushed
  CMD # pause=2
  NPC: There's room for two. She'd have to move up. I'd talk to her.
- NPC: May I say another true thing? It isn't morning, but I'm quite high up.
NPC: On the way up, there's always a moment when you let go with one hand. I used to hate it. Today I was thinking of you. # fillBar=choose_right_emoji
* [ID s4_c5_a &And you didn't fall] # charEmoji=blush
  NPC: No. I even missed a branch, and I thought, how nice, another one.
* [ID s4_c5_b &Please think of the branch]
  NPC: You're right. I'll think of you on the ground. I've got a whole evening for it.
- CMD # pause=3
NPC: Somebody has rung the fire brigade.
* [ID s4_c6_a &No] # charEmoji=joy
  NPC: Yes. I know that siren. I've oiled it.
* [ID s4_c6_b &For the cat, or for you?]
  NPC: The lady on the telephone said, "There's a big one and a small one, and neither can get down."
- CMD # pause=4
NPC: It's the day watch. I baked their bread. They've put out the long ladder, and Stig has come along to film.
NPC: Corrie, our chief, came up to me herself. She held out her hand and said, "Are you coming, Obi?"
CMD # pause=3
NPC: She meant down from the tree.
CMD # pause=2
NPC: I think she meant the tree.
* [ID s4_c7_a &What else could she have meant?]
  CMD # pause=3
  NPC: It's a long ladder. One has time to think on it.
* [ID s4_c7_b &Did you take her hand?]
  NPC: I gave her the cat.
- NPC: I'm on the ground, and people are clapping. I've got leaves in my collar. I intend to write at half past nine.
CMD # statusInactive=minutes:90
-> S5

=== S5
CMD # statusOnline
Narrator: Half past nine in the evening. At the fire station only the kitchen is lit.
NPC: Good evening. I've been looking forward to this since the potatoes.
{calls: NPC: I was going to ring you. Then I thought that you'd have had no time to rehearse.}
{laughs: NPC: Stig told a joke at supper. I thought of you, and laughed before the end. He was very proud.}
{plants: NPC: I bought a basil today. I've told it about you. It's very brave.}
* [ID s5_c1_a &How was the rest of your day?]
  NPC: A child saw the leaves in my hair, and asked if I'm a giant. I said no. She was very kind about it.
* [ID s5_c1_b &I was looking forward to it too] # charEmoji=happy
  NPC: I've read that out to the potatoes. No, I haven't. But I turned round to do it.
- NPC: Would you like to see where I was until supper? This is where we mend the hoses. It smells of rubber and Stig.
CMD # image=obip5 # playerEmoji=(heart_eyes,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s5_c2_a &That explains the arms] # charEmoji=flushed
  NPC: Thank you! It's mostly hoses and bread. I'd like to put one of them round you. The left, it's the quieter one.
* [ID s5_c2_b &You look tired]
  NPC: I am. Thank you for looking that closely. Most people stop at the shoulders.
* [ID s5_c2_c $price_1 &I'd like to snap those braces] # charEmoji=blush
  CMD # pause=2
  NPC: I've just tried it myself, to know what I'd be agreeing to. Yes.
- NPC: May I ask what you'd do, if we had an evening and nobody needed anything from us?
* [ID s5_c3_a &Walk until we're hungry]
  NPC: And then I'd know a place. It's my kitchen. I'd have left the light on.
* [ID s5_c3_b &Nothing, on a big sofa] # charEmoji=relaxed
  NPC: I've got the sofa. I've never managed the nothing. Would you show me?
- NPC: I'd like to cook you something that I
CMD # pause=2
NPC: That's the bell.
NPC: The whole watch is running past me. Stig has a potato in his mouth.
* [ID s5_c4_a &Go!]
  CMD # pause=3
* [ID s5_c4_b &Be careful]
  CMD # pause=3
* [ID s5_c4_c &You can finish the sentence later]
  CMD # pause=3
- NPC: They're down. The doors are open. That's Number Two, you can hear her as far as the market.
NPC: I've taken the pan off the flame, and put plates over the plates.
CMD # pause=2
* [ID s5_c5_a &Obi, why are you still typing?]
  CMD # pause=5
* [ID s5_c5_b &Aren't you supposed to be in there?]
  CMD # pause=5
- NPC: I don't go with them. # fillBar=choose_paid_price_1
CMD # pause=3
NPC: That's the thing that wasn't true. "I may have to run in the middle of a sentence."
* [ID s5_c6_a &The man with the true things]
  CMD # pause=2
  NPC: Yes. It was almost the first thing I told you. I've been ashamed of it since the onions.
* [ID s5_c6_b &Why did you say it?]
  NPC: Because for as long as you believed it, I was still somebody who runs.
* [ID s5_c6_c &You've told me now] # charEmoji=hugging_face
  NPC: You asked. I'd like to be a man who says it without being asked.
- NPC: In March there was a fire in Rope Street. Since then I've cooked. Nobody told me to, and nobody has told me to stop.
NPC: A mask doesn't close over a beard. I've had mine since April. It's in nearly all my pictures.
CMD # pause=2
NPC: Nobody here has said a word. For my birthday they gave me a comb.
* [ID s5_c7_a &What happened in Rope Street?]
  CMD # pause=3
  NPC: I've put all my other true things round it, like chairs.
* [ID s5_c7_b &You don't have to tell me]
  NPC: Thank you. I believe I'd like to. I noticed it just now, in my hands.
- NPC: I'll have to sit by the radio now, until I've heard every voice. May it be tomorrow's true thing?
* [ID s5_c8_a &Tomorrow] # charEmoji=heart
  NPC: Then I've got somewhere to be at ten past eight.
* [ID s5_c8_b $price_2 &I'll sit here until they're back] # charEmoji=pleading_face
  CMD # pause=4
  NPC: There's a second chair at the radio. I've just moved it out from the table.
- CMD # pause=5
Narrator: Twenty past eleven. An engine turns into the yard, without its light.
NPC: They're back, all of them. It was a bin. Stig still had the potato.
NPC: You asked me. Just like that.
NPC: In this house they've been not asking since March.
CMD # statusOffline
-> END
