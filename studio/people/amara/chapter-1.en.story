VAR player_name = "dear reader"
VAR character_name = "Amara"
VAR character_name_short = "Amara"
VAR morning = 0
VAR marmalade = 0
VAR maybe = 0
VAR bus = 0
VAR menu = 0
VAR song = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Tuesday, ten past nine in the evening. Under your photo there has been "Amara is writing" for six minutes.
NPC: Good evening. I have looked at your first message three times. It is a good one.
* [ID s1_c1_a &I only wrote "hi"]
  NPC: Yes. It is short, and it leaves the door open.
* [ID s1_c1_b &You've been writing for six minutes!] # charEmoji=smile
  NPC: I wrote "good day", and it was evening. I wrote "dear", and it was early. Now it is right.
* [ID s1_c1_c $price_1 &Which one did you like best? I can send you more like that.]
  CMD # pause=3
  NPC: The second one. No. That was me, reading the first one again.
- NPC: My name is Amara. I teach grown-ups to read. Tuesdays and Thursdays, above the swimming baths. It is warm there, and smells of lemons.
* [ID s1_c2_a &Grown-ups?]
  NPC: There are many more than one thinks. They are very good at not being noticed. They say that they have left their glasses at home.
* [ID s1_c2_b &Why above the baths?] # charEmoji=happy
  NPC: So that they can say where they are going. Nobody asks a person with a towel.
- NPC: Mr Okoro is seventy-one. He tells the neighbours that he goes swimming. He has brought a towel for six months, and has never got wet.
NPC: He is at the letter M today. He said, "That is a bridge with two arches." I have taught for five years, and had not seen the bridge.
CMD # image=amarap1 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s1_c3_a &You look like somebody who's just been given something] # charEmoji=blush
  NPC: That is so. He gave me the bridge.
* [ID s1_c3_b &What do beginners read?]
  CMD # pause=3
  NPC: "The Hen Who Wanted to See the Sea". Everybody begins with it. It is twelve pages long.
- NPC: May I ask you something that matters? I need a word with M, for Thursday. It has to be one that he would like to own.
* [ID s1_c4_a &Morning]
  ~ morning = 1
  CMD # pause=2
  NPC: "Morning." He drove the first bus for thirty years. He will say, "I know that one personally."
* [ID s1_c4_b &Marmalade]
  ~ marmalade = 1
  CMD # pause=2
  NPC: "Marmalade." It is long, but one is rewarded all the way. He will want to have toast with it.
* [ID s1_c4_c &Maybe]
  ~ maybe = 1
  CMD # pause=3
  NPC: "Maybe." That is a brave one to give somebody. It stays open at the end. I should have liked to have it earlier.
- NPC: Thank you. I do not say that by the way. I mean it. # fillBar=choose_paid_price_1
* [ID s1_c5_a &I can tell]
  NPC: Can you? How? I put nothing round it.
* [ID s1_c5_b &It was only a word] # charEmoji=open_mouth
  CMD # pause=3
  NPC: No. It was the right one. There are so many standing about.
- NPC: What does the word "home" mean to you? I do not want to have it from the dictionary. There it is between "holy" and "homework".
* [ID s1_c6_a &Where I can take my shoes off without thinking]
  NPC: So it is a word for feet. I had it further up.
* [ID s1_c6_b &Where somebody asks if I've eaten]
  CMD # pause=2
  NPC: Have you eaten? I am not asking as an example.
* [ID s1_c6_c &I'm still looking for it]
  CMD # pause=3
  NPC: Then I shall leave a space there. One does that with words that somebody is still spelling.
- NPC: I am a little slow. I should like to say that at the beginning. I read each line until it has stopped moving.
* [ID s1_c7_a &Take as long as you like] # charEmoji=heart
  CMD # pause=3
  NPC: I have read that four times. It was only necessary once.
* [ID s1_c7_b &Until it's stopped moving?]
  CMD # pause=2
  NPC: The letters are nervous when one looks at them for the first time. One has to sit down with them.
* [ID s1_c7_c $price_2 &Then I'm going to write you long ones]
  CMD # pause=3
  NPC: I wrote "how nice". I wrote "yes, please". I am sending the second one.
- Player: It's late for me. gn
CMD # pause=5
NPC: I have looked that word up. It is not there. Is it one that you nearly chose?
* [ID s1_c8_a &It means "good night"]
  NPC: All of it? In two letters?
* [ID s1_c8_b &That's for when one's too tired for the rest]
  CMD # pause=2
  NPC: So it is "good night", with its eyes already shut.
- NPC: I hope that I shall be so tired one day that I leave something out, and somebody still understands me. # fillBar=choose_right_emoji
NPC: Good night. I have written it out in full, for both of us.
CMD # statusInactive=minutes:1080
-> S2

=== S2
CMD # statusOnline
Narrator: Thursday, a quarter to ten in the evening. Above the swimming baths somebody's wiping a blackboard, and stops at one word.
{morning: NPC: He had "morning" before I had finished writing it. He said, "That's her! I've picked her up for thirty years!" I have left it on the board.}
{marmalade: NPC: He read "marmalade" in one breath. Then he sat down, and said, "It's got everything in it." I have left it on the board.}
{maybe: NPC: He looked at "maybe" for a long time. Then he said, "My wife used to say that when she meant yes." I have left it on the board.}
* [ID s2_c1_a &I'm going to remember that for a long time] # charEmoji=pleading_face
  NPC: So is he. He has written it on his hand, and his hand is in the towel.
* [ID s2_c1_b &And you?]
  CMD # pause=2
  NPC: I stood at the window. I told them that it was the steam.
- NPC: Today he told me why he comes. He has a biscuit tin with him every time. I had thought that it was biscuits.
* [ID s2_c2_a &What's in it?]
  CMD # pause=2
  NPC: Letters.
* [ID s2_c2_b &You don't have to tell me] # charEmoji=smile
  CMD # pause=2
  NPC: I asked him if I may. He said, "If it's somebody who gives away words like that."
- NPC: They are from his wife. Ifeoma. When he had the late bus, she put one in with his bread. In thirty years that makes two hundred and six.
NPC: And he never read a single one. He could not. He said "lovely" to her each time, and kissed her.
* [ID s2_c3_a &She never noticed?]
  CMD # pause=4
  NPC: He does not know. That is one of the things he would like to read.
* [ID s2_c3_b &When did she die?]
  CMD # pause=3
  NPC: In February. In March he came up the stairs, with a dry towel.
* [ID s2_c3_c &...]
  CMD # pause=4
  NPC: Yes. I was glad that I had chalk in my hand.
- NPC: His eyes are getting bad. The doctor says, until the winter. So we are in a hurry, and one cannot learn it in a hurry. # fillBar=choose_paid_price_1
* [ID s2_c4_a &You could read them to him]
  CMD # pause=3
  NPC: I offered. He put his hand on the tin, and said, "She didn't write them to you, miss."
* [ID s2_c4_b &How far is he?]
  CMD # pause=2
  NPC: From A to M. That is half. In the letters he can read "and", "a", "cake", and "I". He underlines them.
* [ID s2_c4_c $price_1 &Can I give him another word?]
  CMD # pause=3
  NPC: N is on Tuesday. He was hoping that you would ask. I was, too.
- NPC: May I ask you something else? What was the first thing that you ever read by yourself? I collect them.
* [ID s2_c5_a &The front of a bus]
  ~ bus = 1
  NPC: Mr Okoro will be so pleased. He knew his by the colour, and counted the stops.
* [ID s2_c5_b &A menu. "Chips."]
  ~ menu = 1
  NPC: A word that one can order. That is a very good beginning.
* [ID s2_c5_c &The words to a song, on a record sleeve]
  ~ song = 1
  CMD # pause=2
  NPC: Then you already knew what it said, and only went to see if it was true.
- Player: And what was yours?
CMD # pause=5
NPC: A book about a hen who wanted to see the sea. On page one she stands on a wall.
NPC: Before page ten I always stop for a moment, so that she can get ready.
* [ID s2_c6_a &How old were you?]
  CMD # pause=5
  NPC: I have written an answer, and it was not true. I am deleting it. May I tell you another day?
* [ID s2_c6_b &Ready for what?] # charEmoji=happy
  CMD # pause=3
  NPC: For the sea. It takes up the whole page.
- NPC: I have looked at your photos again. I wrote "beautiful", and thought, everybody says that. I wrote "dear". I wrote "kind about the eyes".
NPC: I am sending you all three. I could not decide who should stay at home. # id=s2_m1 # playerEmoji=(blush,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
* [ID s2_c7_a &You're sending me your drafts?] # charEmoji=blush
  NPC: They are often the better half.
* [ID s2_c7_b &I'd write "warm" about you]
  CMD # pause=4
  NPC: "Warm." I have said it aloud. One's mouth has to open for it.
* [ID s2_c7_c $price_2 &I'd have kept "dear" for me]
  CMD # pause=3
  NPC: Then please keep it. It is yours. I shall look for another one for the postman.
- NPC: I am lying down now. One sees it by the ceiling.
CMD # image=amarap8 # playerEmoji=(hot_face,choose_right_emoji)(blush,choose_right_emoji)
NPC: There is one thing that I like doing before I fall asleep, and it cannot be done alone.
* [ID s2_c8_a &Now I'm curious] # charEmoji=flushed
  CMD # pause=3
  NPC: I like being read to. I read aloud all day long. In the evening I should like to be somebody's Tuesday.
* [ID s2_c8_b &What is it?]
  CMD # pause=3
  NPC: Being read to. I read aloud all day long. In the evening I should like to be somebody's Tuesday.
- Player: What would you like to hear?
CMD # pause=3
NPC: Anything. What it says on your table. # fillBar=choose_right_emoji
* [ID s2_c9_a &"Best before the fourth of May. Shake well."]
  CMD # pause=3
  NPC: "Shake well." How carefully they put it. Thank you. Good night.
* [ID s2_c9_b &"Dear resident, the water will be turned off on Friday."]
  CMD # pause=3
  NPC: "Dear resident." That is nearly a letter. Thank you. Good night.
- CMD # statusInactive=minutes:1080
-> S3

=== S3
CMD # statusOnline
Narrator: A week later, ten past eight in the evening. At the baths the lights have gone off below, and stayed on above.
NPC: Good evening. We have had R. Mr Okoro says that it kicks. There was some shouting.
* [ID s3_c1_a &At R?] # charEmoji=joy
  NPC: It began it. I could not contradict him.
* [ID s3_c1_b &Who shouted?]
  NPC: Mr Okoro. He said, "What do I need R for?" And then he saw it in "Ifeoma, remember". It was standing there twice.
- {bus: NPC: I told him that you learned on the front of a bus. He said, "Which line?" I am to ask you. It is important to him.}
{menu: NPC: I told him about "chips". He has ordered them since, three times, by pointing at the word. He is getting fat, and he is so proud.}
{song: NPC: I told him about your record sleeve. He brought one of Ifeoma's. The whole class has sung the back of it.}
* [ID s3_c2_a &I like him so much]
  NPC: He calls you "the one with the words". He has asked if you can swim.
* [ID s3_c2_b &And how are you?] # charEmoji=pleading_face
  CMD # pause=4
  NPC: I wrote "fine". It did not look like me.
- NPC: Something happened, and I was not good. I should like to tell you how it was, and not how I would have liked it.
CMD # pause=2
NPC: We have somebody new. Gita, she is twenty. She looked at the hen, and began to cry. "That's for children. I'm too stupid even for them."
* [ID s3_c3_a &What did you say?]
  CMD # pause=3
  NPC: What I always say. "Everybody learns at their own pace." It is on a poster. I heard it, and it was cold.
* [ID s3_c3_b &Poor thing]
  CMD # pause=3
  NPC: Yes. And I knew what would have helped, and did not say it. I said, "Everybody learns at their own pace." It is on a poster.
- Player: What would have helped?
CMD # pause=6
Narrator: "Amara is writing." For three minutes. Then it stops. Then it begins again.
* [ID s3_c4_a &...] # charEmoji=heart
  CMD # pause=4
* [ID s3_c4_b &You can send me the draft]
  CMD # pause=4
* [ID s3_c4_c $price_2 &I'm holding your hand. You can write with the other one.]
  CMD # pause=5
- NPC: I was twenty, too. # fillBar=choose_paid_price_1
NPC: I could not read until I was twenty. I learned it with this hen. With this one, not with another copy. The tear on page four is mine.
* [ID s3_c5_a &Thank you for telling me] # charEmoji=pleading_face
  CMD # pause=4
  NPC: You have taken my word. You may. It is in good hands.
* [ID s3_c5_b &And now you're a teacher]
  CMD # pause=3
  NPC: Yes. I hope every day that nobody will ask me how it began.
* [ID s3_c5_c &How did you get along until then?]
  CMD # pause=3
  NPC: I had left my glasses at home. I have perfect eyes.
- NPC: Nobody at the school knows. They think that I studied. I did study. I was twenty-seven when I had finished, and I slept with the dictionary.
* [ID s3_c6_a &That's nothing to be ashamed of]
  CMD # pause=3
  NPC: No. I say that to other people every Tuesday. It is easier to reach the board than one's own back.
* [ID s3_c6_b &That's the loveliest thing you've told me]
  CMD # pause=4
  NPC: I wrote "why". And then I thought, I can just leave it standing there, and look at it.
- CMD # image=amarap2 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: This is what I look like when somebody knows. I have not seen it before, either.
* [ID s3_c7_a &It suits you] # charEmoji=blush
  NPC: It is a little draughty. But the light is good.
* [ID s3_c7_b &Will you tell Gita?]
  CMD # pause=4
  NPC: On Thursday. I have the sentence already. It has four words, and I have been practising it in the bath.
- NPC: Before I go to sleep, would you? You do not have to. Only if there is something on your table.
* [ID s3_c8_a &"Page one. A hen is standing on a wall."] # charEmoji=open_mouth
  CMD # pause=5
  NPC: You have bought it. You have bought the hen. # fillBar=choose_right_emoji
* [ID s3_c8_b &"Once upon a time there was a gas bill."]
  CMD # pause=3
  NPC: Is it a sad one? Go on. I am lying down. # fillBar=choose_right_emoji
- Player: "And it was looking over the wall."
CMD # pause=5
NPC: I am still awake. I only want to say that I am not writing anything now, and that it is intentional.
CMD # statusOffline
-> END
