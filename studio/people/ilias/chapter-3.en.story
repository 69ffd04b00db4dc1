VAR player_name = "friend"
VAR character_name = "Ilias"
VAR character_name_short = "Ilias"
VAR bun = 0
VAR stays = 0
VAR thinks = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Monday, half past twelve. In the laundry they're doing the hotel's sheets.
NPC: Nobody opened. I said through the letterbox that I was sorry to disturb, that I lived here, and that I could be reached above the laundry.
NPC: Then I went home. To the other one.
* [ID s7_c1_a &Did you call the police?] # charEmoji=joy
  NPC: What should I have told them? "There's somebody in my house, and I don't know if it's me"?
* [ID s7_c1_b &Who puts out a light when the bell rings?]
  NPC: Somebody who doesn't want to be found. I was found once. I can see that it isn't for everybody.
- NPC: Meanwhile I'm practising. I introduced myself to the lady downstairs as Matti. She was quite put out.
NPC: She'd already sewn "Ilias" into my vests.
* [ID s7_c2_a &Keep the vests] # charEmoji=happy
  NPC: I'm wearing one. He's underneath, where nobody sees him.
* [ID s7_c2_b &How does it feel, being Matti?]
  NPC: Long in the sleeves. But people say one grows into it.
- NPC: And I've signed for a parcel of starch as "M. Vey", to see what it looks like.
* [ID s7_c3_a &And what does it look like?]
  NPC: Like the name of somebody who's just gone out.
* [ID s7_c3_b &Is it your handwriting?]
  NPC: Yes. I think that was the only thing about it that was mine.
- NPC: The police are so pleased that I've got a surname. They looked it up. I moved away twenty years ago, it says there.
NPC: They said, "Welcome back."
CMD # pause=2
NPC: Then I went to see my mother. I said I was sorry. I said it to a great deal of earth.
NPC: I took her these flowers. I mean, the same ones.
CMD # image=iliasp4 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's the fourth picture. Sanne says I bought them every Friday, with the plaice. They were for Alma.
* [ID s7_c4_a &I'd been wondering who got those flowers]
  NPC: A lady of eighty-one. If you were jealous, I'd say she was worth it.
* [ID s7_c4_b &You remembered which ones] # charEmoji=blush
  NPC: My arm did. It reached past the roses.
* [ID s7_c4_c $price_1 &I like men who buy flowers on Fridays] # charEmoji=blush
  NPC: Do you? It's Monday. I could start early.
- NPC: There was a wreath there already. A big one. It had a ribbon.
NPC: "From your son."
CMD # pause=3
NPC: I didn't send a wreath.
* [ID s7_c5_a &You may have ordered it before you fell]
  NPC: On the Wednesday? After I'd taken down her wall, and before I made up a man? I'd have had to hurry.
* [ID s7_c5_b &Then there's another son]
  NPC: I asked Sanne. She says there was only ever one, and that one of me was plenty.
- NPC: I put mine next to it. It looked like a question next to an answer. # fillBar=choose_paid_price_1
NPC: And then the telephone rang in the laundry, and it was for me! I've never been rung up.
NPC: It was a man. He breathed for a while. Then he said he'd got my wallet.
* [ID s7_c6_a &How does he know it's yours?]
  NPC: I asked him that. He said, "It's got your face in it." He didn't sound pleased with the face.
* [ID s7_c6_b &What did he sound like?]
  NPC: Like somebody holding the receiver with both hands.
- NPC: Four o'clock, at the café by the ferry. He didn't give his name. I said I'd be the one with the plaster.
* [ID s7_c7_a &Shall I come with you?]
  NPC: In here, please. In the pocket. If it's bad, I'd like to be the only one who's seen his face.
* [ID s7_c7_b &I don't like this]
  NPC: Nor do I. But I've noticed that I go to things. I think it may be the best of me.
- NPC: I'm going to iron a shirt. I live above eight hundred of them, somebody's bound to show me how.
CMD # statusInactive=minutes:200
-> S8

=== S8
CMD # statusOnline
Narrator: Four o'clock. The café by the ferry. The windows are misted up.
NPC: I'm outside. I've wiped myself a hole to look through. I'm aware that I look like a burglar with an ironed shirt.
* [ID s8_c1_a &What do you see?]
  NPC: A lady with a poodle. Two boys with one cocoa. And a man in the corner, by himself.
* [ID s8_c1_b &Breathe]
  NPC: I did. Now the hole's misted up again. A poodle. Two boys. And a man in the corner, by himself.
- NPC: He's lined up four sugars in front of him. He's very tall. He's taller than I am, and he's sitting down.
* [ID s8_c2_a &The tall man from the funeral?] # charEmoji=open_mouth
  CMD # pause=3
  NPC: Oh. And I'd only been thinking about the wallet.
* [ID s8_c2_b &Is he waiting for you?]
  NPC: He's looking at every forehead that comes in.
- NPC: I know his jumper. I've got it on in the fifth picture.
CMD # image=iliasp5 # playerEmoji=(face_with_monocle,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That one. It's the same darn at the neck. I remember it in my wrists: I always had to roll up the sleeves.
NPC: He hasn't rolled them up. They fit him.
* [ID s8_c3_a &Then he's been in your house]
  CMD # pause=3
  NPC: Or I've been in his jumper.
* [ID s8_c3_b &Ilias. How tall were you at seventeen?]
  CMD # pause=4
  NPC: On the doorpost? Taller than I am now. I thought that was so funny.
- NPC: The waitress has come out to ask if I'm waiting for somebody. I said that's what I'm here to find out.
* [ID s8_c4_a &What did she say?]
  NPC: That they close at six.
* [ID s8_c4_b &You're stalling]
  NPC: Yes. I've been looking at that poodle for ten minutes. It's begun to look back.
- NPC: I'm going in. I'm putting you in my breast pocket. You won't hear anything, but I'll know.
* [ID s8_c5_a &I'm here] # charEmoji=heart
  NPC: Thank you. It's warm on that side already.
* [ID s8_c5_b &Order something with cinnamon] # charEmoji=happy
  ~ bun = 1
  NPC: Yes! Then at least one of us will be somebody I know.
* [ID s8_c5_c $price_2 &That pocket's exactly where I wanted to be] # charEmoji=flushed
  NPC: Please stay in it afterwards, too. I'll think of reasons.
- CMD # pause=5
Narrator: A bell above a door. A chair is pushed back. Somebody forgets to turn down the music.
NPC: He's got up. He has to stoop because of the lamp.
NPC: He held out his hand and said, "Matti Vey."
CMD # pause=4
NPC: And I said, "No. That's me." # fillBar=choose_paid_price_1
* [ID s8_c6_a &...]
  CMD # pause=3
  NPC: Yes. That's what it's like in here as well.
* [ID s8_c6_b &One of you is lying]
  NPC: I don't think so. That's the awful thing. We both said it so politely.
* [ID s8_c6_c &What's he doing?]
  NPC: Nothing. He's still got his hand out. I've taken it. One can't leave it there.
- NPC: He isn't even angry. He's looking at me the way you look at a house where you used to live.
{bun: NPC: I've ordered something with cinnamon, as you said. He pulled a face, and said he's never been able to stand it.|NPC: There's a cinnamon biscuit with the coffee. He's pulled a face and pushed his over to me. He's never been able to stand it.}
* [ID s8_c7_a &"You always pull such a face"]
  NPC: But she meant me! And I love it. What was I pulling it for?
* [ID s8_c7_b &And the wallet?]
  NPC: It's lying between us, next to the sugars. Nobody's touching it.
- NPC: I'm going to open it now. I'll write to you as soon as I know who's been writing to you.
CMD # statusInactive=minutes:60
-> S9

=== S9
CMD # statusOnline
Narrator: Ten past five. The ferry has gone. Nobody got up for it.
NPC: My name is Ilias.
CMD # pause=3
NPC: It's on a card! Ilias Aurel, with a stamp, and a photo in which I look like a post office on a Sunday.
NPC: I wanted you to have that first. Before the rest.
* [ID s9_c1_a &Hello, Ilias] # charEmoji=heart
  NPC: Hello! I looked up, and there was somebody in.
* [ID s9_c1_b &So he does exist]
  NPC: He does! He owes the library a book about owls. I'm so proud of him.
- NPC: I was happy for as long as it takes to turn over a card. On the back there's an address. "Lime Steps 4, upper floor, c/o Vey."
CMD # pause=3
NPC: I rented a room from them. That's all I am. He's Matti. He's the only one there's ever been.
* [ID s9_c2_a &The tall man at the back of the church]
  NPC: He'd got the right funeral.
* [ID s9_c2_b &The light upstairs]
  NPC: He was sitting on his old bed. And somebody called through the letterbox that he lived there.
- NPC: My wallet was on the floor of the shed. He found it after the funeral, and for ten days he didn't know if he wanted to meet me.
NPC: He went away at eighteen, after a quarrel about a boat. One postcard. Then it was too late for a second one, and then it was twenty years.
Player: But she called you Matti. In those three seconds.
NPC: She'd begun to forget things, he says. The doctor told him. And there was a man on the stairs, every day, the right age.
NPC: "Matti?" she'll have said. And I always answer.
CMD # pause=3
* [ID s9_c3_a &You did it for her] # charEmoji=pleading_face
  NPC: I'd like that to be so. I think he'd like it too. We both looked at the sugar for a while.
* [ID s9_c3_b &For how long?]
  NPC: Four years. She measured me for it. It's on the doorpost.
- NPC: There's one more thing. He said it to the table, quite quietly. Two years ago he rang up.
NPC: He'd needed a whole winter to dial the number. A man answered. And Matti asked, "Does she ever ask after me?"
NPC: And the man said, "No." # fillBar=choose_paid_price_1
CMD # pause=4
* [ID s9_c4_a &That can't have been you]
  CMD # pause=2
  NPC: There was nobody else in that house who answered.
* [ID s9_c4_b &Why would you say that?]
  NPC: I don't know. I've looked everywhere. There's only my hand, and it's holding a teaspoon.
* [ID s9_c4_c &...]
  CMD # pause=3
  NPC: So he didn't come. He'd have had two more years of her.
- NPC: I'd brought the suitcase. I'd thought one ought to bring something. It turns out that it's his mother's.
NPC: He turned the little wheels without looking, and it opened. It's his birthday. She'd set it to his birthday.
* [ID s9_c5_a &What's inside?]
  NPC: Letters. All to him. One for every birthday since he left. She never had an address to send them to.
* [ID s9_c5_b &Mr Pohl will be crushed]
  NPC: He'd have got there on Thursday. It's letters. One to Matti for every birthday since he left. She'd never had an address.
- NPC: And on top there's a new one. "For Matti." I held my arm next to it, where I'd written your name. It's the same hand.
Player: You wrote to him? What does it say?
NPC: He's put it in his pocket. He says he's reading his mother first.
NPC: And nothing of mine in the whole suitcase! Not one sock. Who goes away for ever without a sock?
* [ID s9_c6_a &Somebody who wasn't going away] # charEmoji=hugging_face
  CMD # pause=3
  NPC: I'd like to fall asleep on that sentence. But I don't think I'm allowed to yet.
* [ID s9_c6_b &Where are you now?]
  NPC: On the pier. He's gone home with the suitcase. He didn't say goodbye. He said, "You'll know about the loose step."
- NPC: I'm going to walk until I'm tired. I'll write tonight. You needn't have decided anything by then.
CMD # statusInactive=minutes:420
-> S10

=== S10
CMD # statusOnline
Narrator: Twenty to one at night. Above the laundry one lamp is burning.
NPC: I went to Sanne's first, and told her my name. She said, "Then who have I been waiting for, all winter?"
NPC: I didn't know. She made me tea. There was salt in it. I drank it all, I thought that was the least I could do.
* [ID s10_c1_a &I think you're even now]
  NPC: She said so, too. She said it was that or the other hand.
* [ID s10_c1_b &You went to tell her yourself]
  NPC: Somebody had to. And I've been so many people to her that I was the nearest.
- NPC: On the way home I passed Lime Steps. I had to hold on to a lamp post. My feet wanted to go up.
* [ID s10_c2_a &They don't know yet]
  NPC: I've told them. They asked who's doing the plates.
* [ID s10_c2_b &Did you let them?]
  NPC: Two steps. Then I explained it to them. They stood there for a while, as one does at a closed bakery.
- NPC: Then I sat down to write you something fair. It's taken me three hours, and it's come out very short.
NPC: You can go.
CMD # pause=3
NPC: I took a man's mother, and his jumper, and his name. And when he asked if he was missed, I told him no.
NPC: I don't remember it. That doesn't make it anybody else's. # fillBar=choose_paid_price_1
* [ID s10_c3_a &I'm staying] # charEmoji=heart
  ~ stays = 1
  CMD # pause=3
  NPC: I'd got the next message ready, in which I wish you well. I'm deleting it. It was rather good.
* [ID s10_c3_b &I need a night to think about it]
  ~ thinks = 1
  NPC: Yes. Please take it. I'd be worried about somebody who didn't need one.
* [ID s10_c3_c $price_3 &Shall I tell you what I know about you?] # charEmoji=pleading_face
  NPC: Yes, please. You've known me longest.
  Player: You held out the spoon. There was nobody there, and you held it out.
  CMD # pause=4
  NPC: I'm going to read that until it gets light.
- NPC: I've taken a picture. It's the seventh. I saw that in the other six I never look at you, and so I tried.
CMD # image=iliasp7 # playerEmoji=(heart,choose_right_emoji)(hugging_face,choose_right_emoji)
* [ID s10_c4_a &You found me] # charEmoji=blush
  NPC: I thought of where you'd be, and looked there. A little to the left of the lamp.
* [ID s10_c4_b &You should sleep]
  NPC: I'm not afraid of it any more. It's the mornings now. In the mornings I know things.
- NPC: And as I couldn't sleep, I've said out loud what I know for certain. It fits into half a minute.
CMD # audio_message=iliasv3 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s10_c5_a &That's quite a lot]
  NPC: Isn't it? Ten days ago I only had a bun.
* [ID s10_c5_b &You left out "kind"] # charEmoji=pleading_face
  CMD # pause=2
  NPC: I said, for certain. That's the one I'd give all the others for.
- CMD # pause=3
NPC: Something's hitting my window. Somebody's throwing gravel.
NPC: It's Matti. He's standing in the street in that jumper, with the suitcase under his arm.
* [ID s10_c6_a &Be careful]
  NPC: He's crying, {player_name}. I can't be careful and open the door.
* [ID s10_c6_b &Go down]
  NPC: I've got one shoe on. I'm taking you with me.
- CMD # pause=5
NPC: He's read as far as his twenty-seventh birthday. And he noticed that he can't hear her. He's forgotten how she talked.
NPC: So I played him the three seconds from the shed. "Hold still, Matti."
CMD # pause=3
NPC: He held still.
CMD # pause=4
{stays: NPC: You said you're staying. I'm holding on to that with the hand that isn't holding him.}
{thinks: NPC: You needn't answer this. You're having your night. I only want somebody to know.}
NPC: Now he's asking me what she was like. What she laughed at, at the end. If she was ever cold. He says, "You were there."
* [ID s10_c7_a &And you were]
  CMD # pause=3
* [ID s10_c7_b &...]
  CMD # pause=3
- NPC: I was. I'm the only one who was.
CMD # pause=3
NPC: And I don't know.
CMD # statusOffline
-> END
