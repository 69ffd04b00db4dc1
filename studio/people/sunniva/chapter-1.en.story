VAR player_name = "my observer"
VAR character_name = "Sunniva"
VAR character_name_short = "Sunniva"
VAR loaf = 0
VAR grey = 0
VAR plane = 0
VAR puddle = 0
VAR window = 0
VAR curse = 0
-> S1

=== S1
CMD # statusOnline
NPC: I said sun, and there was a hailstone in my handbag, and I kept it! It's in the freezer now and its name is Nils.
* [ID s1_c1_a &Why Nils?]
  NPC: He looks like one! He's flat on one side and very friendly.
* [ID s1_c1_b &Who did you say it to?]
  NPC: The whole town! With both arms!
* [ID s1_c1_c $price_1 &Is there room in there for one more?] # charEmoji=joy
  NPC: In the freezer? There's only Nils and some peas! They'd love to have you!
- NPC: I'm the weather on Channel Six. Today was my best forecast so far, and I was only wrong about the sky.
NPC: And the wind. And at the end there was some thunder, but that was beautiful.
* [ID s1_c2_a &What was right, then?]
  NPC: The date! And I'd told a man on the stairs to take a jacket. He was so pleased!
* [ID s1_c2_b &I'm still wet]
  NPC: Oh no, from mine? I'm so sorry! Are your feet dry? Please look!
* [ID s1_c2_c &Doesn't it annoy you?] # charEmoji=smile
  NPC: The hail? But it had come such a long way!
- NPC: This is me just before. I'm standing in front of nothing at all, and you at home can see a map!
CMD # image=sunnivap1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
* [ID s1_c3_a &Nothing at all suits you] # charEmoji=blush
  NPC: Thank you! It's green! It goes with everything, that's what it's for!
* [ID s1_c3_b &What happened to your hair?]
  NPC: Nothing yet! That's before the hail!
- NPC: And now you. Would you go to the window and tell me what's up there? I've got two satellites, and neither says what it's like.
* [ID s1_c4_a &One cloud. It looks like a loaf.]
  ~ loaf = 1
  NPC: A loaf! I'm writing that down, we haven't got a word for it!
* [ID s1_c4_b &Grey, from edge to edge]
  ~ grey = 1
  NPC: All in one piece? That's the hardest kind! It takes the sky a whole day!
* [ID s1_c4_c &Stars, and a plane]
  ~ plane = 1
  NPC: Wave! I always do! They've never written that they can't see me.
- NPC: Thank you! That's in tomorrow's now. "Observer: {player_name}." You're the first one who isn't a buoy. # fillBar=choose_right_emoji
* [ID s1_c5_a &What does the buoy say?]
  NPC: It goes up and down. I think it means well.
* [ID s1_c5_b &What do I get for it?] # charEmoji=joy
  NPC: A mug! No, wait, the mugs are gone. A pencil with a sun on it. It writes blue.
* [ID s1_c5_c $price_2 &I'd rather observe you]
  CMD # pause=2
  NPC: Then please write down that I'm moving slowly south to south-west, towards the sofa. It's very warm here.
- NPC: And on Saturday there's the harbour fête, and I've promised sunshine! Mrs Aune's making two hundred waffles, outdoors!
* [ID s1_c6_a &How sure are you?]
  NPC: Completely! I could see them all sitting there!
* [ID s1_c6_b &And what do the numbers say?]
  CMD # pause=2
  NPC: They say there's a chance. And I thought, then let's take that one!
- NPC: I've done a forecast for the two of us as well. Would you like it?
* [ID s1_c7_a &Of course]
  NPC: It's only short!
* [ID s1_c7_b &Only if it's nice]
  NPC: It's only short. Then it isn't so bad.
- NPC: "Rain, from about Thursday, and then nothing more for the time being."
Player: Rain? Everybody else gets sun!
NPC: Yes, everybody else! For myself I always say rain. Then it's lovely when there isn't any. # fillBar=choose_right_emoji
* [ID s1_c8_a &From now on I'm doing yours] # charEmoji=flushed
  CMD # pause=3
  NPC: Are you allowed to do that? For somebody? I mean, I do it all day long, but for me?
* [ID s1_c8_b &And has there ever not been any?]
  NPC: Once! In May!
- NPC: I've got to run down to the fish market before they close. They're all so nice to me there! Gudrun even writes it down.
* [ID s1_c9_a &She writes it down?]
  NPC: In a little book! With the time!
* [ID s1_c9_b &What does she write?]
  NPC: I've never asked. It would be like shaking a present.
- NPC: And at ten tomorrow arrives! On paper! It's still warm when it comes out!
CMD # statusInactive=minutes:120
-> S2

=== S2
CMD # statusOnline
Narrator: Twenty to eleven. It isn't hailing any more. Something is still dripping off the tram wires.
NPC: Tomorrow's here! It's got a front in it! I've put it on the kitchen table and walked round it twice!
* [ID s2_c1_a &What's a front?]
  NPC: Two kinds of air that have never met! And neither wants to go first, and then it rains!
* [ID s2_c1_b &Is it a good one?]
  NPC: It's a tomorrow! They're all good, they're so new!
* [ID s2_c1_c &How was the herring?]
  NPC: Free! Gudrun won't let me pay when there's been hail. Isn't that kind?
- NPC: I've also fallen over a chair. I'm fine, only it's got a different character now.
* [ID s2_c2_a &Are you hurt?]
  NPC: Not at all! I fall very well. I start early.
* [ID s2_c2_b &How do you fall over a chair?] # charEmoji=joy
  NPC: With joy! I'd seen the moon!
- NPC: Do you want to meet Nils? I've taken him out for a minute. He's in the mug. He's so cold that he steams!
CMD # image=sunnivap2 # playerEmoji=(joy,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
* [ID s2_c3_a &Has he got your smile?] # charEmoji=happy
  NPC: He has! It took the others a magnifying glass!
* [ID s2_c3_b &You've got a pea in your hair]
  NPC: That's where it went! Thank you! I'd counted them!
- NPC: May I ask you something for work? When it rains, what do you do? There are three kinds of people, I've got a table.
* [ID s2_c4_a &I walk right through the middle]
  ~ puddle = 1
  NPC: The first kind! There are only four of you, and one's a dog!
* [ID s2_c4_b &I stand at the window and count]
  ~ window = 1
  NPC: The drops? How far do you get? I always lose my place at the second one.
* [ID s2_c4_c &I curse whoever said sun]
  ~ curse = 1
  CMD # pause=2
  NPC: That's me! But please do! It clears the air, it's even in the textbook!
- NPC: Somebody wrote to the station today. "Dear Miss Vik, thanks to you I now own four umbrellas." I've hung it up!
* [ID s2_c5_a &I think you're being teased]
  NPC: With four umbrellas? What trouble some people go to!
* [ID s2_c5_b &One for each corner]
  NPC: That's what I thought! Then the whole person's dry!
* [ID s2_c5_c $price_2 &I'd like to stand under one of them with you] # charEmoji=blush
  CMD # pause=2
  NPC: Under one? Then we'd have to stand very close. I'm all for it!
- NPC: Shall I tell you what I like best? At half past six they all look up. The whole town, the same way, at the same time. # fillBar=choose_right_emoji
NPC: There's washing up there, and a crane, and somebody's balloon. And they'd all have looked at their feet.
* [ID s2_c6_a &I looked up today]
  CMD # pause=3
  NPC: Then we've seen the same cloud. And we didn't even know each other yet!
* [ID s2_c6_b &Some of them had washing out]
  NPC: My mother too! She's had a dryer ever since I've been on television.
* [ID s2_c6_c $price_3 &At half past six I'll look up from now on, and think of you] # charEmoji=flushed
  CMD # pause=3
  NPC: I've got to sit down, and I don't know where the chair's gone.
- Player: Are you ever in a bad mood?
NPC: In March! On a Monday! I'd got my head stuck in a polo neck, and it was nearly a quarter of an hour!
* [ID s2_c7_a &Which way did you go in the end?]
  NPC: Back down! There was a sandwich there!
* [ID s2_c7_b &I've been stuck in mine since this morning] # charEmoji=hugging_face
  NPC: Oh! Then don't pull. Stay in there for a while, and breathe through the wool, and I'll talk.
- {loaf: NPC: Has your loaf gone by now? They don't keep, but somebody further along gets it fresh.}
{grey: NPC: Is yours still in one piece? Then you've got a lid on tonight. It keeps the warmth in, I'm so glad.}
{plane: NPC: Is it still clear with you? Then put a blanket on. There's nothing between you and the universe.}
* [ID s2_c8_a &How do you do that?]
  CMD # pause=2
  NPC: What? I only said what it looks like.
* [ID s2_c8_b &I'm putting a blanket on now] # charEmoji=relaxed
  NPC: Up to the chin, please! That's where most of it gets out!
- NPC: I'm going to bed. On Saturday I'll be standing in the sun all day, you've got to be rested for that! Good night! Mind your feet!
CMD # statusInactive=minutes:480
-> S3

=== S3
CMD # statusOnline
Narrator: Saturday, ten past two. At the harbour the wind is collecting hats.
NPC: Please don't worry, I'm in a tree!
* [ID s3_c1_a &WHAT]
  NPC: A plane tree! It's very roomy!
* [ID s3_c1_b &Which one?]
  NPC: The big one by the harbour office! I'm the yellow bit!
* [ID s3_c1_c &Is that on the programme?] # charEmoji=joy
  NPC: Not at first!
- NPC: I was live, and I held on to the tent so that it wouldn't fly away. And then I was still holding on to it.
* [ID s3_c2_a &How far?]
  NPC: From the waffles to the harbour office! They clapped the whole way!
* [ID s3_c2_b &Why didn't you let go?] # charEmoji=pleading_face
  CMD # pause=2
  NPC: It's the brass band's. They'd lent it to me.
* [ID s3_c2_c $price_1 &I'd have held on to you]
  NPC: Then there'd be two of us up here! It's quite a wide branch!
- NPC: They've sent me the recording already. I'm saying very sensible things, only I get further and further away.
CMD # audio_message=sunnivav1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s3_c3_a &You went on with the forecast]
  NPC: Of course! I hadn't got to Sunday yet!
* [ID s3_c3_b &"A light breeze"] # charEmoji=joy
  NPC: It was! Down there!
- NPC: And now it's pouring on two hundred waffles. They're standing there with plates on their heads, and they're laughing.
NPC: I'd promised them.
* [ID s3_c4_a &But they're laughing]
  CMD # pause=3
  NPC: Yes. They always do.
* [ID s3_c4_b &Are you all right up there?] # charEmoji=heart
  CMD # pause=3
  NPC: I've got a twig up my sleeve. And otherwise I'd like to look at it for a moment.
- CMD # pause=4
NPC: May I tell you something? It's easier from a tree.
NPC: The book at the fish market, Gudrun's. They bet in it. # fillBar=choose_right_emoji
* [ID s3_c5_a &On what?]
  CMD # pause=2
  NPC: On me.
* [ID s3_c5_b &I'd wondered about that book]
  CMD # pause=2
  NPC: I wondered for two years. And then I had it in my hand.
- NPC: On what I'll be wrong about. "Tree" wasn't in it, so today nobody's won.
NPC: I once had a page of it round my herring. It was a foggy Thursday. I'd said "glorious".
* [ID s3_c6_a &And you've never said anything?]
  NPC: They're so happy when they win! They ring the bell! What should I have said?
* [ID s3_c6_b &That's mean of them]
  NPC: No, they're good people. For my hundredth there was a cake. I was on the second slice before I saw what it was the hundredth of.
* [ID s3_c6_c &...]
  CMD # pause=3
  NPC: Yes. That's about how long I held the herring.
- {puddle: NPC: You'd like it down there. There's a puddle from the ferry to the waffles, and nobody's in it.}
{window: NPC: I've been counting the drops, like you. I've got as far as six. It's the most beautiful thing today.}
{curse: NPC: If you want to curse now, I'd understand. I'd join in, but I only know "bother".}
* [ID s3_c7_a &What does the station say?]
  NPC: Mr Bruun says I'm never to change. If I were right, he says, people could just as well look out of the window.
* [ID s3_c7_b &You could simply be right]
  CMD # pause=2
  NPC: Then I'd be out, Mr Bruun says. If I were right, people could just as well look out of the window.
- Player: And what do you want?
CMD # pause=4
NPC: To be right once. Not every day! Only once, when it counts. # fillBar=choose_paid_price_1
* [ID s3_c8_a &You will be] # charEmoji=pleading_face
  NPC: Is that what you think, or is it a forecast?
* [ID s3_c8_b &About what?]
  NPC: I don't know. Something big, that you can get ready for. With sandwiches.
* [ID s3_c8_c $price_3 &You said rain for us two. I'm not going anywhere.] # charEmoji=flushed
  CMD # pause=4
  NPC: "And then nothing more for the time being." That's the one I'd so much like to have got wrong.
- NPC: There's a fireman coming with a ladder! He wants to know if there'll be more wind!
NPC: I've told him no.
CMD # pause=3
NPC: He's tying himself on. # id=s3_m1 # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_right_emoji)
* [ID s3_c9_a &Hold on tight, Sunniva]
  NPC: I will! I'm good at that!
* [ID s3_c9_b &Come down in one piece] # charEmoji=heart
  NPC: I'll try! I've only got the one!
- NPC: There's something odd about Thursday week, by the way. I'll look at it once I'm down. It's probably only the moon.
CMD # statusOffline
-> END
