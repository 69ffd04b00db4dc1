VAR player_name = "friend"
VAR character_name = "Obi"
VAR character_name_short = "Obi"
VAR ask = 0
VAR here = 0
VAR cake = 0
-> S10

=== S10
CMD # statusOnline
Narrator: Saturday, ten to three. A ground-floor flat, lace curtains. Outside stands a very large man in a suit, with a pot.
NPC: I'm at Mrs Lund's. I've brought soup. I've walked round the house so often that the neighbours are waving.
* [ID s10_c1_a &You went!] # charEmoji=happy
  NPC: As far as the bell. It's a small one, made of brass. I could describe it to you for an hour.
* [ID s10_c1_b &Wave back]
  NPC: I have. Now they're waving with tea towels. I think they're cheering.
- NPC: I put down the lid of the pot, to have a hand free for the bell. A dog has taken it.
* [ID s10_c2_a &Go after the dog]
  NPC: That's what my legs said, too. I've explained to them that we're here for the bell.
* [ID s10_c2_b &Then ring, with the free hand]
  NPC: You're right, that's what it's for. It's trembling a little. But it's free.
- NPC: She lives on the ground floor now. There are two doors, and she's left both of them open.
CMD # pause=2
NPC: I think she did that for me.
* [ID s10_c3_a &What are you afraid of?]
  NPC: That he shouted "hurry". I heard it all last night, in a voice that I'd made up.
* [ID s10_c3_b &You don't have to go in]
  NPC: I know. I've said that to myself for seven months, and it's always been true, and it's never helped.
* [ID s10_c3_c $price_1 &I've got one hand on your back] # charEmoji=hugging_face
  CMD # pause=2
  NPC: Between the braces? Yes. There it is.
- NPC: I'm in. She comes up to my third button. She said, "You've lost weight, or I have."
NPC: Then I asked if I might wash my hands. That was ten minutes ago.
* [ID s10_c4_a &Obi. Are you hiding in her bathroom?] # charEmoji=joy
  NPC: Yes. There's a pink mat. I've never had such clean hands.
* [ID s10_c4_b &What can you hear?]
  NPC: She's setting the table. Three cups. She's taken one back.
- NPC: There's a photograph over the basin. It's Mrs Lund, on a motorcycle.
* [ID s10_c5_a &I like her]
  NPC: So do I. Until now I only knew her by weight.
* [ID s10_c5_b &You're looking at it so as not to come out]
  NPC: Yes. It's a very good one. There's a sidecar.
- NPC: What should I say, when I open this door?
* [ID s10_c6_a &"What was he like?"]
  ~ ask = 1
  CMD # pause=3
  NPC: I know how he died to the minute. It never occurred to me to ask that.
* [ID s10_c6_b &"I'm here, Mrs Lund"]
  ~ here = 1
  NPC: That's true. It's short, and I could say it even if my voice goes.
* [ID s10_c6_c &Nothing. If there's cake, eat it.]
  ~ cake = 1
  NPC: There is. It's the plum one that she sends me. I've told eight people that I bought it.
- NPC: My hand's on the door handle. It's shaped like a fish. # fillBar=choose_paid_price_1
* [ID s10_c7_a &Open it] # charEmoji=heart
  NPC: Yes.
* [ID s10_c7_b &You've opened harder ones]
  NPC: No. But thank you for believing it.
- NPC: I'm putting you in my jacket. I intend to write when I know.
CMD # statusInactive=minutes:60
-> S11

=== S11
CMD # statusOnline
Narrator: Twenty to five. A bus has stopped in front of the bench, waited, and driven on.
NPC: I'm sitting at the bus stop. I've let three go. The driver of the last one gave me his handkerchief.
* [ID s11_c1_a &I'm here]
  NPC: I know. I've been holding on to the telephone as one holds a cup.
* [ID s11_c1_b &What did he say, Obi?]
  NPC: I want to tell you properly, from the beginning. It's short.
- {ask: NPC: I asked her what he was like. She said, "Polite. And he'd broken my blue jug, and glued it so that I wouldn't see."}
{here: NPC: I said, "I'm here, Mrs Lund." She said, "I can see that. You're in front of the window."}
{cake: NPC: I ate the cake and said nothing. She watched until I'd finished, and then she took off her glasses.}
NPC: He'd lived with her for five days. She's slow on the stairs. He used to walk behind her with both shopping bags.
NPC: And on every landing he said the same thing to her.
CMD # pause=3
NPC: I called out, "I'll be right back." She was on my shoulder, with her ear towards the door. And he said it to me.
CMD # pause=4
NPC: "Take your time." # fillBar=choose_paid_price_2
CMD # pause=4
* [ID s11_c2_a &...]
  CMD # pause=4
  NPC: Yes.
* [ID s11_c2_b &Oh, Teo]
  CMD # pause=3
  NPC: I've never heard anybody say his name who wasn't reading it out.
- NPC: I said to her, "But I didn't come back." She said, "He stopped knocking, Mr Okafor."
NPC: "People stop knocking when they've been heard."
* [ID s11_c3_a &She carried that for seven months]
  NPC: Up to her letterbox, every month. And I thought that it was a thank-you.
* [ID s11_c3_b &You kept him company, for as long as it took]
  CMD # pause=4
  NPC: May I write that on something? I've only got the handkerchief.
* [ID s11_c3_c $price_2 &Come here] # charEmoji=hugging_face
  CMD # pause=3
  NPC: I'm coming. I'll be wet and I'll have plum in my beard. I'm on the next bus.
- NPC: Then I said thank you to her. I'd been so afraid of that word, and I was the one who'd brought it.
NPC: She took this, "for your friend on the telephone". She'd noticed my jacket humming.
CMD # image=obip6 # playerEmoji=(hugging_face,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s11_c4_a &You seem different] # charEmoji=blush
  NPC: My eyes are swollen. But I know what you mean. I looked into the window of the bus, and there was somebody I used to know.
* [ID s11_c4_b &There's plum in your beard] # charEmoji=joy
  NPC: She told me to leave it there. She said that it suits a man to have been somewhere.
- NPC: She's had two bowls of the soup, and she's kept the pot. She says that all of hers are for one person.
* [ID s11_c5_a &Who's she going to cook for?]
  NPC: She asked how many of us there are on the watch. I said nine. She wrote it down.
* [ID s11_c5_b &Without the lid?]
  NPC: I offered to buy one. She said that she's managed with less.
- NPC: I'm tired now, the way one is after swimming. Would it be all right if I didn't say anything wise?
* [ID s11_c6_a &Please don't] # charEmoji=relaxed
  NPC: Thank you. Then I'll tell you that the next bus is the 12, and that there's a dog on it. It's the dog with my lid.
* [ID s11_c6_b &Go home and sleep]
  NPC: Yes. Without boots this time. I want to do it well.
- NPC: I intend to write on Thursday. Corrie has asked me for a favour, and I'd like to be rested for it.
CMD # statusInactive=minutes:480
-> S12

=== S12
CMD # statusOnline
Narrator: Thursday, half past five in the evening. White smoke is drifting out of the training house. It smells of vanilla.
NPC: I've been in smoke today!
NPC: It comes out of a machine, and you can choose the scent. The recruits had voted.
* [ID s12_c1_a &Vanilla?] # charEmoji=joy
  NPC: There was one vote for bacon. That was Stig, and he isn't even a recruit.
* [ID s12_c1_b &How was it?]
  NPC: My knees shook so much that the floor answered. Then I lay down on it, and it was only a floor.
- NPC: Before I go on: Stig has passed. He breathed out so loudly that they heard it in the yard.
NPC: The recruits' teacher has broken her ankle, on a kerb. Corrie asked who had time. Everybody looked very hard at the soup.
NPC: So I took them in. Six people, none of them over twenty-three. You can't see your own glove in there.
* [ID s12_c2_a &Did you begin on the left?]
  CMD # pause=3
  NPC: I let them choose. Half went right. Everybody was found. It was a sack of flour, but they were so gentle with it.
* [ID s12_c2_b &Weren't you afraid?]
  NPC: Very. I told them so at the beginning. After that, five of them could breathe.
- NPC: One of them, Jette, lost the wall. She stood in the middle of the room and couldn't move. So I lay in the doorway and talked.
NPC: It's recorded, they use it for the lesson. I thought that you should have it too.
CMD # audio_message=obiv2 # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s12_c3_a &I'd have followed you anywhere] # charEmoji=blush
  NPC: She came out with her hand on my head. She thought that I was the doorstep.
* [ID s12_c3_b &"The wall knows the way"]
  NPC: I'd always taught that the hand is there for finding people. Today I heard myself say what it's for.
* [ID s12_c3_c $price_1 &I'm keeping that for bad nights] # charEmoji=pleading_face
  CMD # pause=2
  NPC: And if it's a very bad one, ring me. I know a longer version.
- NPC: Afterwards Corrie said, "There's a seat on Number Two. Stig has moved over." She's waited seven months to say it.
NPC: I've asked her for half an hour. I'm behind the hose tower. I need to say something, and I'd like you to be the first to hear it.
* [ID s12_c4_a &I'm listening] # charEmoji=heart
  CMD # pause=3
* [ID s12_c4_b &Whichever it is, it's fine]
  CMD # pause=3
- NPC: I don't want to go in again. # fillBar=choose_paid_price_2
CMD # pause=4
NPC: I've looked for the wish everywhere, as one looks for keys. It isn't there. I'm so relieved, and I'm waiting to be ashamed of it.
* [ID s12_c5_a &And? Has it come?]
  CMD # pause=3
  NPC: No. There's the robin. There's vanilla in my hair. It hasn't come.
* [ID s12_c5_b &Say it once more, louder]
  CMD # pause=2
  NPC: I've just done it, out loud. Somebody in the yard said, "All right, Obi."
* [ID s12_c5_c &You went in today. You brought six people out.] # charEmoji=pleading_face
  CMD # pause=4
  NPC: Seven, with me.
- NPC: I want to teach them to come out. I'd be good at it. I can say that without looking at the floor.
* [ID s12_c6_a &Then go and tell Corrie]
  NPC: I'm going. Will you stand behind the tower until I'm round the corner?
* [ID s12_c6_b &And who'll make the soup?]
  NPC: Stig. I've shown him where the lemons are. We've agreed not to tell anybody until he's found the pot.
- CMD # pause=5
NPC: I've told her. She went to the hook and took down my coat, and I thought, now she'll put it away.
NPC: She held it for me, like at the theatre. "You'll want this for teaching," she said. "It's clean."
CMD # image=obip8 # playerEmoji=(heart_eyes,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s12_c7_a &Does it still fit?] # charEmoji=happy
  NPC: It does. There was a lemon in the pocket, from March. It's very small now.
* [ID s12_c7_b $price_2 &I want to see that coat up close] # charEmoji=flushed
  CMD # pause=2
  NPC: It has a great many buckles. I can do them in the dark. I'd rather you did.
- NPC: And the beard stays. From today it's only a beard.
NPC: I'm free until Monday. I'd like to spend it near you. I say that now, because it can be said.
* [ID s12_c8_a &I've got a big sofa] # charEmoji=blush
  NPC: Then I'll bring the lemons, and you'll do nothing at all.
* [ID s12_c8_b &Come on Saturday. No form needed.]
  NPC: I've filled one in all the same. Under "purpose of visit" it has your name.
- NPC: I intend to be early. I'm only going to hang up the coat, and then I'm going to look for the good lemons.
CMD # statusInactive=minutes:420
-> S13

=== S13
CMD # statusOnline
Narrator: Sunday, ten past eight in the morning. Your kitchen. There's a pair of red braces over the back of a chair.
NPC: Good morning. I'm in your kitchen, and you're in your bed. I'm writing quietly.
* [ID s13_c1_a &I can hear you smiling] # charEmoji=blush
  NPC: That's the floorboard by the fridge. But yes, at the same time.
* [ID s13_c1_b &Are you dressed?]
  NPC: I'm hardly dressed. I'm wearing your apron, and I have no other defence.
* [ID s13_c1_c $price_2 &Come back to bed] # charEmoji=flushed
  NPC: I've burnt the toast in one second. I was so quick to turn round. We nearly had to come.
- CMD # image=obip9 # playerEmoji=(flushed,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: You talked to me last night, when the light was out. You asked how I find my way. I've put the answer into your telephone.
CMD # audio_message=obiv3 # playerEmoji=(flushed,choose_right_emoji)(heart,choose_right_emoji)
* [ID s13_c2_a &You found it]
  NPC: I wasn't in any hurry.
* [ID s13_c2_b &I'd like to practise that again] # charEmoji=flushed
  NPC: Once isn't a lesson. I always tell them that.
- NPC: Stig has written. Last night he made the soup by himself. He'd like to know how one gets it off a ceiling.
* [ID s13_c3_a &How does one?]
  NPC: One stands underneath, with bread.
* [ID s13_c3_b &It's your day off]
  NPC: It is. So I've only sent him one word. I took more trouble over it this time. "Proud."
- NPC: It's ten past eight, so there's a true thing.
CMD # pause=3
NPC: I love you.
NPC: You needn't answer it. It's only there, like milk. # fillBar=choose_paid_price_2
* [ID s13_c4_a &I love you too] # charEmoji=heart
  CMD # pause=4
  NPC: I've sat down on your floor. It's a good floor. Give me a moment with it.
* [ID s13_c4_b &I'm taking it in] # charEmoji=pleading_face
  NPC: Good. It's yours. It keeps.
* [ID s13_c4_c &Say it in here, where I can see you]
  CMD # pause=3
  Narrator: Bare feet in the hall. He says it. Then he says it to the other ear, so that it's fair.
- {ask: NPC: Mrs Lund has sent you something. It's blue, and it's been glued. She says you asked the right question.}
{here: NPC: Mrs Lund has invited us on Wednesday. I'm to say that we're here, and to stay away from the window.}
{cake: NPC: There's plum cake for breakfast. I've told the whole watch who bakes it. They've written to her. Stig has proposed.}
NPC: I was going to make us coffee. I've looked in your fridge, and I have to laugh.
NPC: There's no milk.
* [ID s13_c5_a &Of all things] # charEmoji=joy
  NPC: I've put my coat on over the apron. The lady opposite has dropped her watering can.
* [ID s13_c5_b &I drink it black]
  NPC: I know. But the true things need something to stand next to.
- NPC: The shop's on the corner.
CMD # pause=4
NPC: I'll be right back. # fillBar=choose_paid_price_1
CMD # pause=5
* [ID s13_c6_a &Take your time] # charEmoji=heart
  CMD # pause=4
  NPC: I'm standing on your stairs with one hand on the wall. Thank you.
* [ID s13_c6_b &You said it] # charEmoji=pleading_face
  CMD # pause=3
  NPC: I did. I've looked at it from all sides. I'm going to make it true now.
* [ID s13_c6_c &Bring rolls, too]
  CMD # pause=2
  NPC: Yes! That's the best thing that anybody could have said. Which kind? No. All of them.
- CMD # pause=6
Narrator: Twelve minutes. Steps on the stairs, two at a time.
NPC: I'm back.
CMD # statusOffline
-> END
