VAR player_name = "base"
VAR character_name = "Florin"
VAR character_name_short = "Florin"
VAR drill = 0
VAR duvet = 0
-> S1

=== S1
CMD # statusOnline
NPC: Hello! Can't talk loudly, I'm missing.
NPC: Since two o'clock. My family is beside itself.
* [ID s1_c1_a &Should I call somebody?]
  NPC: God, no, they'd come. They've got a map with me on it.
* [ID s1_c1_b &You seem to be taking it well] # charEmoji=joy
  NPC: I'm taking it horribly. There's a root in my kidney.
* [ID s1_c1_c &Where did you last see yourself?] # charEmoji=joy
  NPC: In the van's mirror. I looked like a man who'd forgotten his sandwiches. And I had!
- NPC: It's my job. The mountain rescue has dogs, the dogs need somebody to find, and I'm somebody.
NPC: I climb up to a really stupid place and lie down in it. Six hundred times so far. Gullies, snow holes, once a waterfall.
NPC: Currently: a ledge in the Combs, as wide as an ironing board. Under my left elbow there's an eagle. Flying.
* [ID s1_c2_a &Are you tied on?]
  NPC: Twice! And both knots are lumpy, and I'm lying on both.
* [ID s1_c2_b &What can you see from there?]
  NPC: Three valleys, and rain walking up the middle one like it's been invited.
* [ID s1_c2_c $price_1 &Is there room for two on that board?] # charEmoji=flushed
  NPC: Stacked.
  NPC: I'm now going to look at the eagle for a while.
- NPC: Also my sock has gone down inside my boot, my tea tastes of last week's soup, and an ant is doing something in my ear.
Player: Do you always complain this much?
NPC: Always! It's how you know I'm well. First thing they teach you up here: walk past the ones who are moaning.
NPC: The bad ones are polite. They say "sorry to be a bother". When you hear that, you run.
NPC: So go on. Complain. I'd like to know you're all right. # fillBar=choose_wrong_free
* [ID s1_c3_a &My neighbour has bought a drill] # charEmoji=happy
  ~ drill = 1
  NPC: Oh, that's a good one. That'll last you for years.
* [ID s1_c3_b &My duvet has all gone into one corner of its cover] # charEmoji=hugging_face
  ~ duvet = 1
  NPC: And you lie there under a sheet, next to a lump! Disgraceful. You're in perfect health.
* [ID s1_c3_c &I'm fine, thank you]
  CMD # pause=2
  NPC: Don't move. Which valley?
- NPC: Today I'm a dentist who went after a butterfly. I always have a story. The dog doesn't care, but it helps me lie.
CMD # audio_message=florinv1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: That's my "help". People say it's the best in the district.
* [ID s1_c4_a &I believe the butterfly] # charEmoji=blush
  NPC: She's based on a real one.
* [ID s1_c4_b &The second one was a little much]
  NPC: He's a dentist! He's never been allowed to scream, it's always the other person's turn.
- NPC: Hang on. A bell. That's Waffle. They only let her go six minutes ago, two kilometres off.
NPC: I have to be unconscious now. Twenty minutes, with the licking. Lovely to meet you!
CMD # statusInactive=minutes:20
-> S2

=== S2
CMD # statusOnline
NPC: Saved!
CMD # image=florinp1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: That's her. I'm the one who's been washed.
* [ID s2_c1_a &She looks very pleased with you] # charEmoji=blush
  NPC: She thinks I'm an idiot who can't be left for a minute. She has forty proofs.
* [ID s2_c1_b &I'd have found you too, with that face] # charEmoji=blush
  NPC: I usually lie on it.
* [ID s2_c1_c &How is the dentist?]
  NPC: Back with his wife. He's promised to take up stamps.
- NPC: Waffle is Berta's. Berta runs the rescue. She's sixty-eight, two metres tall, and I once saw an avalanche go round her.
NPC: But she's had a new hip since spring. So her grandson lets the dog off, I lie in the hole, and I keep the training book.
NPC: It's her last dog. Forty searches, forty finds. She reads that book in bed like a novel.
* [ID s2_c2_a &And is it a good novel?]
  NPC: It has a lot of characters.
* [ID s2_c2_b &How does anybody end up doing this?]
  NPC: I started out as one of the ones who search. Then there was a vacancy lying down.
- NPC: The best bit is just before. You've been cold for three hours, you've stopped believing in people.
NPC: And then a tiny bell, miles away, going the wrong way. And it stops. And it turns round.
NPC: Six hundred times, and I still get it in the throat. # id=s2_m1 # playerEmoji=(heart,choose_right_emoji)(pleading_face,choose_right_emoji) # fillBar=choose_wrong_free
* [ID s2_c3_a &Who looks for you when you're not at work?] # charEmoji=heart
  CMD # pause=3
  NPC: The library. I've got a book of theirs.
* [ID s2_c3_b &My phone did that when we matched] # charEmoji=blush
  NPC: Mine was on silent, I was dead at the time. But I felt it.
* [ID s2_c3_c $price_2 &I was going the wrong way too. I've turned round.] # charEmoji=heart
  CMD # pause=3
  NPC: You can't do that to a man on a steep path. I've sat down in a juniper.
- NPC: Tomorrow we're in Tarrow, she's having her teeth looked at. Afterwards we'll be in the big park.
NPC: There's a rhododendron there. A person could lie behind it. A person she doesn't know.
* [ID s2_c4_a &Are you asking me to lie in a bush?]
  NPC: Asking! No. I'm describing a bush.
* [ID s2_c4_b &I'll need a story] # charEmoji=star_face
  CMD # pause=2
  NPC: I didn't even have to... You're an heir. You've wandered off from a picnic.
- NPC: Four hours down now, on these knees, in this sock. Pity me. I'll write from the bus.
CMD # statusInactive=minutes:420
-> S3

=== S3
CMD # statusOnline
Narrator: Half past nine in the morning. In the big park it's rained, and stopped.
NPC: Currently: post bus, under a parcel. Somebody's sent somebody a cheese, and not recently.
{drill: NPC: How's the drill? I thought of you both at about seven.}
{duvet: NPC: Did you get any of your duvet? I lay awake being angry for you.}
NPC: Her teeth are at ten, the park's after. Mine are chattering, and it isn't cold.
* [ID s3_c1_a &Will you be lying down?]
  NPC: No! I'll stand. I've been practising.
* [ID s3_c1_b &I've put on my bush clothes] # charEmoji=blush
  NPC: That's the nicest thing I've ever read under a cheese.
- CMD # startCutscene # cutscene_id=florind1 # type=date_florind1_call
CMD # changeBG=park # duration=1.5
Narrator: The big park. A man with a peeling nose is standing very upright beside a small dog in an orange vest.
CMD # showNPC # emotion=laugh
NPC: It's so flat here! It's exhausting. Hello. You've got moss on you. No, that's from me, sorry. # emotion=laugh
NPC: Don't greet her, you're a stranger. Go and lie down, I'll cover her eyes. # emotion=smile
CMD # hideNPC
Narrator: Behind the rhododendron it's dry, and smells of pennies. Somebody has already spread out a jacket for you.
* [ID s3_c2_a &Lie perfectly still]
  CMD # action
  Narrator: A beetle crosses your wrist. You've never been so good at anything.
* [ID s3_c2_b &Call "help", with feeling]
  CMD # action
  Narrator: "Lovely," calls a voice from the lawn. "A little less chest."
- Narrator: "Search!" A bell comes across the grass, straight at you. It gets you in the throat.
Narrator: A nose comes through the leaves. It looks you over, once, like a doctor in a corridor. Then it goes away.
Narrator: Barking. You crawl out. She's sitting in front of Florin, in the middle of the lawn, telling the whole park that she's found him.
CMD # showNPC # emotion=sad
NPC: Good girl. Yes. Here I am. # emotion=sad
NPC: It'll be the wind. Shall we go again? # emotion=shy
Narrator: You go four more times. The last time she steps on you to get to him.
Narrator: He lies down beside you under the bush, all in one movement, the way other people sit.
NPC: I'm better from this angle. Look up. You only get leaves like that from underneath. # emotion=smile
* [ID s3_c3_a &Look at the leaves]
  CMD # action
  Narrator: They're lit right through. His shoulder is against yours, and he complains, very softly, about a twig.
* [ID s3_c3_b $price_2 &Pick the moss out of his hair, slowly]
  CMD # action
  Narrator: There's a lot. When it runs out, he reaches behind him and puts some more in.
- Narrator: The dog lies down across his feet, so that he can't get lost again.
CMD # endCutscene # type=date_florind1_end # progressPoints=40
Narrator: Evening. There's still a leaf in your collar.
NPC: There wasn't any wind.
* [ID s3_c4_a &I know. I was lying in it.] # charEmoji=hugging_face
  NPC: You were very tactful, for somebody with a paw in their eye.
* [ID s3_c4_b &Who were the forty, Florin?]
  CMD # pause=2
  NPC: You'd make a good dog.
- NPC: The book says forty different people. It has to, it's for the exam. A dentist, two nuns, a Mr Oakes.
NPC: They're all me. # fillBar=choose_wrong_free
NPC: I was meant to go round the village and ask for volunteers. I got as far as the first gate. It's such a lot to ask, a wet hole.
NPC: So I thought, I'll do this one myself. I wore different hats.
* [ID s3_c5_a &So you haven't trained a search dog]
  NPC: I've trained a me dog. The best in the world.
* [ID s3_c5_b &You were two nuns?] # charEmoji=joy
  NPC: On different days! I'm not a fraud.
- NPC: The exam's in the autumn. One mountain, one stranger, one hour. Berta has had her good jacket cleaned.
NPC: She asked me today how Mr Oakes is getting on. She's knitting him something.
CMD # statusOffline
-> END
