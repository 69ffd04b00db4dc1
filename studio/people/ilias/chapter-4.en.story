VAR player_name = "friend"
VAR character_name = "Ilias"
VAR character_name_short = "Ilias"
VAR toaster = 0
VAR mostly = 0
VAR soft_pencil = 0
-> S11

=== S11
CMD # statusOnline
Narrator: A Tuesday, twenty to eight in the evening. A kitchen with strips of old tape on the wall.
NPC: You're here! I'm typing with one finger, the others are in the washing-up.
NPC: I've been coming up to Matti's for a week. He puts things in my hand, one after another, and looks at me. Yesterday it was a whisk.
* [ID s11_c1_a &And?]
  NPC: Nothing. But then we had it there, so there was an omelette.
* [ID s11_c1_b &Does he cook for you?]
  NPC: Every evening. It's always brown. We both finish it, out of respect for each other.
- NPC: He asks, "Anything?" I say, "Not yet." Then he folds his tea towel very exactly.
* [ID s11_c2_a &You don't owe him a memory]
  NPC: I owe him four years. I've only put them somewhere.
* [ID s11_c2_b &You keep going there, though]
  NPC: He lays for two. I'd like to see you not go.
- NPC: But I've found out what I do for a living! Upstairs there's a whole drawer of it. I write the leaflets.
NPC: The ones that come in the box. "Do not immerse in water."
* [ID s11_c3_a &That was YOU?] # charEmoji=joy
  ~ toaster = 1
  NPC: That was me! I've been worried about you and your toaster for years.
* [ID s11_c3_b &Read me something from your collected works]
  NPC: "If smoke appears, remain calm and step back." I think that's my best one.
* [ID s11_c3_c $price_2 &And what would it say on yours?] # charEmoji=blush
  CMD # pause=2
  NPC: I'd need to do some tests first. I'd need somebody to do them with.
- NPC: Matti's handing me the plates. There's one with a blue rim. I'm holding it up to the lamp, to see if
CMD # pause=6
Narrator: Six minutes. On the stove something brown boils over.
* [ID s11_c4_a &Ilias?]
  CMD # pause=3
* [ID s11_c4_b &To see if what?]
  CMD # pause=3
- NPC: "You've missed a bit."
CMD # pause=2
NPC: She said that. Every evening I held a plate up to the lamp, and she said, "You've missed a bit, Matti." There was never anything there.
CMD # pause=3
NPC: It's all here. # fillBar=choose_paid_price_1
* [ID s11_c5_a &All of it?]
  NPC: Down to the price of the plaice. It came up through my hands.
* [ID s11_c5_b &Are you all right?] # charEmoji=hugging_face
  NPC: I'm sitting on the floor. Matti's turned off the tap. He isn't asking anything. He's holding the plate.
- NPC: May I tell you first? I have to tell him afterwards, and I'd like to find out if it can be said.
NPC: She'd begun to forget. Every morning she stood at the foot of the stairs, and asked me where Matti was.
NPC: I told her the truth. "He's gone away, Alma." And every morning she heard it for the first time.
* [ID s11_c6_a &Every morning?]
  NPC: For half a year. I'd been taught that one doesn't lie to people. I watched what it did to her, and went on being honest.
* [ID s11_c6_b &...]
  CMD # pause=3
  NPC: For half a year. I was so honest.
- NPC: Then there was a morning in November when she didn't ask. She looked up at me and said, "Matti! You're back."
NPC: I had the milk in my hand. I thought, only for today.
NPC: I said, "Yes."
CMD # pause=3
* [ID s11_c7_a &What did she do?]
  NPC: She told me off for being late. I've never seen anybody so happy.
* [ID s11_c7_b &And the day after?]
  NPC: The day after, it would have been me who took him away from her.
- NPC: So I learned him. How he takes his coffee. What he's afraid of. That he can't stand cinnamon.
Player: You gave up cinnamon.
NPC: For four years! And I pulled such a face.
NPC: And I wrote to her on the wall. "Hot." "Not this one." She said it was like getting post.
NPC: It isn't hard, you know, not being anybody. You only have to answer when you're called.
* [ID s11_c8_a &Did you miss him? Ilias?] # charEmoji=sad_pensive_face
  CMD # pause=3
  NPC: Sometimes, on the stairs. Between the two floors I didn't have a name at all. I used to stop there.
* [ID s11_c8_b &And the telephone call?]
  CMD # pause=3
  NPC: Yes. I know that one now, too.
- NPC: Matti's been drying the same plate since I sat down. I'm going to tell him now, before I learn to tell it well.
CMD # statusInactive=minutes:90
-> S12

=== S12
CMD # statusOnline
Narrator: Twenty past nine. At the top of Lime Steps somebody is sitting on the loose one.
NPC: I've told him. You're getting it the same way he did, no nicer.
NPC: When he rang, she was asleep in her chair. She hadn't asked after him for two years. Why should she? He was there. He'd washed her hair.
NPC: "Does she ever ask after me?" "No." It was true. The rest would have taken one more sentence.
CMD # pause=2
NPC: I was afraid. If he came, there'd be one Matti too many. And it would be me. # fillBar=choose_paid_price_1
* [ID s12_c1_a &What did he say?]
  NPC: Nothing. He dried a cup. I've never seen a cup so dry.
* [ID s12_c1_b &That was wrong, Ilias] # charEmoji=pleading_face
  NPC: Yes. Thank you for not walking round it. He didn't, either. He dried a cup for a quarter of an hour.
* [ID s12_c1_c &You'd have had nowhere left to be]
  NPC: No. But he hadn't, either. He told me so. He dried a cup while he said it, for a quarter of an hour.
- NPC: Then he said, "You were kind to her. You weren't kind to me."
CMD # pause=4
NPC: And then he said, "There's another pan."
* [ID s12_c2_a &There's another pan!] # charEmoji=joy
  NPC: I've never washed anything so gratefully.
* [ID s12_c2_b &Is that enough for you?]
  NPC: I've wanted to know it since the cardigan. I'd thought it would be one word. It's two sentences and a pan.
- NPC: And you? You've known me for longer than he has. Was I?
* [ID s12_c3_a &Yes] # charEmoji=heart
  CMD # pause=3
  NPC: You didn't even stop to think. I'm going to do that for you, and say thank you tomorrow.
* [ID s12_c3_b &Mostly. That's more than most people.] # charEmoji=smile
  ~ mostly = 1
  CMD # pause=3
  NPC: "Mostly." That fits. It isn't tight anywhere.
- NPC: I had something for him, too. Before I said yes, she'd asked after him every single morning. For half a year.
NPC: Then he took out my letter. He'd carried it about for a week and been afraid of it. It's one line long. It says exactly that.
NPC: He wanted to hear how she said it. I can do her voice. I said, "Where's Matti?" And he said, "Here."
CMD # pause=4
* [ID s12_c4_a &And the four sentences? Why did you write them?]
  NPC: That was her, as well.
* [ID s12_c4_b &Come down from those steps and tell me the rest]
  NPC: I'm coming. I can do it while walking. My feet know the way, and now I know how.
- NPC: In her last week she was clear, for about a minute. She looked at me and said, "You're the lodger."
NPC: I said yes. "What was your name again?" I had to think. I said, "Ilias."
NPC: She said, "That's a nice name. You should use it." # fillBar=choose_paid_price_1
* [ID s12_c5_a &...]
  CMD # pause=4
  NPC: So I did. As soon as the wall was bare. I bought a telephone, and didn't know how one begins.
* [ID s12_c5_b &And you did]
  NPC: On the Wednesday, at eight. It took me until midnight. Four sentences are a lot, if you've been out of it for a while.
- NPC: And I wasn't running away! I'd written to Matti when the funeral was. There was to be one of us in that church, and it should be him.
NPC: I only wanted to put her letters in the shed for him. I bought a bun on the way, the first in four years. I took one bite, and there I was.
Player: And then came the door.
NPC: It's stuck for forty years! You have to throw yourself at it. But he'd arrived the night before, and couldn't sleep, and oiled it. For her.
* [ID s12_c6_a &So it was Matti who knocked you out]
  NPC: With the best of intentions. It seems to run in that house.
* [ID s12_c6_b &Does he know?]
  NPC: He worked it out over the pan.
- NPC: He laughed until he had to hold on to the sink. It's the laugh from the three seconds. He's had it all this time, and nobody had told him.
NPC: He says there's something missing on the doorpost, and I'm to see to it. Will you come tomorrow evening? And bring a pencil?
* [ID s12_c7_a &A soft one or a hard one?]
  ~ soft_pencil = 1
  NPC: A soft one. I'd like to be able to feel it.
* [ID s12_c7_b &I'll be at the last groyne] # charEmoji=happy
  NPC: I know. I remember you there. I remember such a lot!
* [ID s12_c7_c $price_2 &Why not tonight?] # charEmoji=flushed
  NPC: Because I've never looked forward to anything under my own name. I'd like one whole day of it. Then everything.
- NPC: Good night, {player_name}. It's odd. I know hundreds of people's names again, and yours is still on top.
CMD # statusInactive=minutes:1200
-> S13

=== S13
CMD # statusOnline
Narrator: Wednesday, ten to six. On the last groyne there's a man with a paper bag, forty minutes too early.
NPC: I've been looking forward since I woke up. It's exhausting! Is it always like this?
* [ID s13_c1_a &Only if it's worth it]
  NPC: Then please be worth it a few times more. I'll practise.
* [ID s13_c1_b &I've sharpened the pencil twice] # charEmoji=happy
  NPC: Twice! Then I'm not the only one.
- NPC: I was at Sanne's this morning, and told her everything. She listened right to the end, with a cod in her hand.
NPC: Then she said, "So that's what there was in the evenings."
* [ID s13_c2_a &And the other hand?]
  NPC: It came. I shut my eyes. Then the first one came as well, and she was hugging me. I'm covered in scales.
* [ID s13_c2_b &She waited a whole winter for that sentence]
  NPC: Yes. I'd had it in my mouth every Friday. I apologised for each of them. Then she hugged me, and I'm covered in scales.
- NPC: There are two men here with fishing rods. It was they who found me. They've asked if I'm all right this time.
* [ID s13_c3_a &What did you say?]
  NPC: I wished them a good morning. I know it's evening. But it's our tradition.
* [ID s13_c3_b &And are you?]
  NPC: I've got half a bun, and somebody's coming. Ask me something harder!
- NPC: Come when you like. I'm eating my half very slowly.
CMD # startCutscene # cutscene_id=iliasd2 # type=date_iliasd2_call
CMD # changeBG=beach # duration=1.5
Narrator: The last groyne, half past six. He isn't practising this time. He's eating something out of a paper bag.
CMD # showNPC # emotion=smile
NPC: I've kept the middle for you. The middle's the best. I'd forgotten that twice! # emotion=laugh
* [ID s13_c4_a &Eat the middle]
  CMD # action
  Narrator: He watches you chew, with his whole face. He'd like to know everything about it.
* [ID s13_c4_b &Wipe the sugar off his chin]
  CMD # action
  Narrator: He holds still. Then it occurs to him that he needn't any more, and he kisses your thumb.
- Narrator: The green door. He leans back, to throw himself at it. Then he puts out one finger, and pushes.
CMD # changeBG=workshop # duration=1.5
NPC: Matti wanted to take the doorpost home with him. It turned out to be holding up the roof. # emotion=smile
Narrator: He stands against it. You've got the pencil.
* [ID s13_c5_a &Put your hand flat on his head, and draw the line]
  CMD # action
  Narrator: His hair is warm. You take longer than you need to.
* [ID s13_c5_b &You're standing on your toes]
  Narrator: He comes down again. He'd hoped that you wouldn't look there.
- Narrator: The new line lies exactly on the old one. Next to "M., 34" you write: "I., 38."
{soft_pencil: Narrator: It's a soft pencil. He runs his thumb along it, and now he's got some of himself on his thumb.}
NPC: I haven't shrunk at all. # emotion=shy
Narrator: He gives you his telephone. He looks at the low chair, and then at you.
NPC: Would you take one? But standing up, please. # emotion=neutral
* [ID s13_c6_a &Take the picture]
  CMD # action
  Narrator: He doesn't know where to look. Then he does.
* [ID s13_c6_b &Go nearer first]
  CMD # action
  Narrator: You go so near that there's hardly anything in the picture but the one who's looking at you.
* [ID s13_c6_c $price_3 &Take the picture. Then put the telephone away, and lock the door.]
  CMD # action
  Narrator: It doesn't stick, so you have to hold it shut, with your back. He helps. The rest isn't on any photograph.
- Narrator: Much later he closes the door behind you both. With two fingers. It hardly makes a sound.
CMD # endCutscene # type=date_iliasd2_end # progressPoints=40
Narrator: Midnight. Above the laundry one window is lit.
NPC: I've got it in front of me. It's the eighth.
CMD # image=iliasp8 # playerEmoji=(heart_eyes,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: Look where I'm looking.
CMD # statusInactive=minutes:1200
-> S14

=== S14
CMD # statusOnline
Narrator: Four weeks later. A Sunday, ten past ten. All the windows are open.
NPC: Good morning! I've moved. I've got two rooms above the bakery. When the buns are done, I wake up by myself.
* [ID s14_c1_a &And who pulls a face there now?]
  NPC: The girl, when I come down for the third time.
* [ID s14_c1_b &What did you take with you?]
  NPC: A drawer of leaflets, a jar with a flake of paint in it, and seven socks. I've got socks!
- NPC: I ring Matti every evening and give him one thing about his mother. Yesterday it was that she cheated at dominoes.
NPC: He said, "I KNEW it." He'd been waiting for that for thirty years.
* [ID s14_c2_a &How long will they last?]
  NPC: I've got four years of her. We aren't hurrying. On Sundays he gives me one back, from before.
* [ID s14_c2_b &The man without a memory] # charEmoji=happy
  CMD # pause=2
  NPC: I know. And now I'm where somebody keeps his.
- CMD # image=iliasp2 # playerEmoji=(heart,choose_right_emoji)(joy,choose_right_emoji)
NPC: That's today's. I'm reading to her there. She always wanted the murderer first, so that she could keep an eye on him.
NPC: On Fridays it's Matti who goes to the fish market now. He's a haddock. Sanne has asked him to supper, and he can, in the evenings.
NPC: She says she's always liked the name.
{mostly: NPC: I asked her if I'd been kind. "Mostly," she said! Have you two been talking?}
* [ID s14_c3_a &And you? Who do you have supper with?]
  NPC: With you. If you've got nothing against something that isn't brown.
* [ID s14_c3_b &And your plaice?]
  NPC: I get it without newspaper. She says that's for the winter. I carry it home in my hands.
- NPC: And yesterday something happened, at the pears. Somebody shouted "Matti!", right across the market.
CMD # pause=2
Player: And?
NPC: I took the yellow ones.
CMD # pause=3
NPC: I only noticed when I was paying. # fillBar=choose_paid_price_1
* [ID s14_c4_a &You didn't turn round] # charEmoji=clapping_hands
  NPC: No! It wasn't for me!
* [ID s14_c4_b &Then your third sentence isn't true any more]
  NPC: "I always answer." No. I've crossed it out. Now it says, "I answer when it's me."
- NPC: There's something else that I've written, for you. It's a leaflet. I did the tests. You were there.
CMD # audio_message=iliasv4 # playerEmoji=(hot_face,choose_right_emoji)(joy,choose_right_emoji)
{toaster: NPC: It applies to the toaster as well. But less.}
CMD # image=iliasp9 # playerEmoji=(fire,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: And that's the illustration.
* [ID s14_c5_a &I'd like to keep it] # charEmoji=blush
  NPC: It says so on page one. "Keep for later use."
* [ID s14_c5_b &Is there a guarantee?]
  NPC: Two years on all parts. On the rest I'd like to be asked every day.
* [ID s14_c5_c $price_3 &I'm coming over to read it on the spot] # charEmoji=hot_face
  NPC: Come. I'll leave the illustration as it is.
- NPC: One thing's still open. I'd forgotten it, and this time in the ordinary way, like other people.
NPC: This morning I was carrying up the last box. There's a lady on the second floor. She held the door for me, and asked, "Are you new here?"
CMD # pause=3
NPC: I said yes. I was one floor further up before I heard it.
* [ID s14_c6_a &The fourth sentence] # charEmoji=open_mouth
  CMD # pause=2
  NPC: The fourth one. It was the lie.
* [ID s14_c6_b &But you'd lived in Tarrow for years!]
  NPC: Yes! That was the lie. I knew which way the tram leans.
- NPC: I'd lived here for six years, and there wasn't anybody who'd met me. I thought, if just one person writes.
Player: "One will be, if it goes well."
CMD # pause=3
NPC: I'd like to do the beginning once more. Last time I wasn't all there.
* [ID s14_c7_a &Go on, then]
  CMD # pause=2
* [ID s14_c7_b &I'm ready. I'm even sitting down.]
  CMD # pause=2
- NPC: Hello. My name is Ilias. I like cinnamon. I answer when it's me. I'm new here.
CMD # pause=3
Player: Hello. Please don't be polite about this, I need to know. Have we ever met?
CMD # pause=5
NPC: Yes.
CMD # statusOffline
-> END
