VAR player_name = "Number 20"
VAR character_name = "Imani"
VAR character_name_short = "Imani"
VAR letgo = 0
VAR holdon = 0
VAR afteryou = 0
-> S1

=== S1
CMD # statusOnline
NPC: 1. Hi! 2. Are you afraid of heights? 3. How soon can you be?
* [ID s1_c1_a &1. Hi. 2. Yes. 3. Thursday.] # charEmoji=happy
  NPC: Perfect! The last tester yawned! On slide 4!
* [ID s1_c1_b &How high is it?]
  NPC: Nine metres twenty! It's the twenty that needs the permit!
* [ID s1_c1_c &Shouldn't 2 be "How are you"?]
  NPC: That's on the second sheet!
- NPC: I design playgrounds! I need twenty signed test rides by Thursday, and I've got nineteen!
NPC: A notary, two ticket inspectors and most of a bank!
Player: And what do the children say?
CMD # pause=3
NPC: They're fine. # fillBar=choose_wrong_free
NPC: Anyway! Poll! You're at the top of slide 4! What do you do? You have ten seconds!
* [ID s1_c2_a &Let go] # charEmoji=party_face
  ~ letgo = 1
  NPC: Noted! Empty your pockets! The notary is still missing a key!
* [ID s1_c2_b &Hold on] # charEmoji=joy
  ~ holdon = 1
  NPC: Noted! Those are the fastest in the end! It's only physics, but it's lovely!
* [ID s1_c2_c &Say "after you"] # charEmoji=joy
  ~ afteryou = 1
  NPC: Noted! Both inspectors did that! For forty minutes!
- NPC: On Thursday the city picks a winner! It's me or Konrad!
NPC: Konrad wants a calm garden! Fourteen benches! One of them is for looking at the others!
* [ID s1_c3_a &I quite like benches]
  CMD # pause=3
  NPC: I'll put that down as nerves!
* [ID s1_c3_b &What do you do in a calm garden?]
  NPC: You sit! And when you've finished you can sit on the other side!
* [ID s1_c3_c $price_1 &I'd rather scream with you] # charEmoji=heart_eyes
  NPC: That's going on the poster! Without the "with you"!
  NPC: The "with you" stays here!
- CMD # image=imanip1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: Me, four seconds after slide 3! You can't see the bruise! It's magnificent, it has a coastline!
* [ID s1_c4_a &Where is it?]
  NPC: There's a form for that question! It's a long form!
* [ID s1_c4_b &You look like somebody who's won] # charEmoji=happy
  NPC: I have! I won a bruise!
- NPC: The rubber people are here! They say you can fall on this floor from three metres! I said, show me!
NPC: They won't! Back in 40 minutes!
CMD # statusInactive=minutes:40
-> S2

=== S2
CMD # statusOnline
NPC: 1. You can fall on it from three metres! 2. Ow!
NPC: This is what a test report sounds like, so you know what you'd be signing!
CMD # audio_message=imaniv1 # playerEmoji=(joy,choose_right_emoji)(scream,choose_right_emoji)
* [ID s2_c1_a &What's "a certain way of standing"?]
  NPC: The one with the chin! It comes off in the bend! Then he stood there with his real face and asked if it was free on Sundays!
* [ID s2_c1_b &Has anybody ever complained?]
  NPC: The bank manager didn't even ask for his shoe back! That's when I knew slide 4 was good!
- NPC: So! Number 20! Tonight, when the site is shut! I have two helmets, one thermos and a key for weekdays!
* [ID s2_c2_a &And if it isn't a weekday?] # charEmoji=sweat_smile
  NPC: Then I have two helmets and a thermos! And we'll see about the key!
* [ID s2_c2_b &What's in the thermos?]
  NPC: Soup! I told a ferry captain "nine metres" and he asked what I'd had for lunch!
* [ID s2_c2_c $price_2 &I'd have come without the slide] # charEmoji=flushed
  CMD # pause=2
  NPC: Please say that again at the bottom! I won't be able to hear it at the top!
- CMD # startCutscene # cutscene_id=imanid1 # type=date_imanid1_call
CMD # changeBG=rooftop # duration=1.5
Narrator: The top of slide 4, after dark. Fairy lights on the railing, the whole city behind it, and a sofa.
CMD # showNPC # emotion=smile
NPC: Helmet! It's for the insurance, and it suits you! # emotion=smile
NPC: The sofa is the electricians'! It is not a bench! # emotion=annoyed
Narrator: In the floor there's a hole. It's round and dark, and about one person wide.
{letgo: NPC: "Let go"! I have it in writing!}
{holdon: NPC: "Hold on"! I have it in writing! I've oiled the handles!}
{afteryou: NPC: "After you", you said! No! After you!}
* [ID s2_c3_a &Let go]
  CMD # action
  Narrator: Four seconds. There's a bend in it that wasn't on the form.
* [ID s2_c3_b &Hold on a little longer]
  CMD # action
  Narrator: A little longer is one second. Then three very fast ones.
* [ID s2_c3_c $price_2 &Take her hand and let go]
  CMD # action
  Narrator: It's built for one. You both fit, if nobody breathes out.
- Narrator: Somebody screams the whole way down. At the bottom you find out that it was both of you.
Narrator: You lie on the rubber. There are stars. She isn't looking at the stars.
NPC: There! That one! Don't put it away! # emotion=laugh
NPC: That's the face! Everybody's got one, under the other one! # emotion=shy
* [ID s2_c4_a &Kiss her]
  CMD # action
  Narrator: The helmets get there first. Clonk. The second try is filed as a separate test.
* [ID s2_c4_b &Show me yours]
  Narrator: She takes off her helmet and shows you. It's the same one, only quieter.
- Narrator: There's a small mitten in the sand, with a fox on it. She picks it up with a pencil and hangs it on the fence.
NPC: Again? # emotion=flirty
CMD # endCutscene # type=date_imanid1_end # progressPoints=25
Narrator: Ten at night. On the fence of a building site there's a mitten with a fox on it.
NPC: 1. {player_name}: passed! 2. I'm on the tram, still grinning! 3. A man has changed seats!
NPC: Oh! The city has written! It's about Thursday!
CMD # pause=4
NPC: They've changed the jury.
Player: Who is it now?
NPC: A school class. Twenty-six of them. They're eight.
* [ID s2_c5_a &But that's good news?]
  NPC: Yes. It's very good news.
* [ID s2_c5_b &What happened to your exclamation marks?] # charEmoji=flushed
  CMD # pause=3
  NPC: They came off in the bend.
- CMD # pause=2
NPC: 1. You asked me what the children say.
NPC: 2. I don't know.
NPC: 3. I've only ever asked bank managers. # fillBar=choose_wrong_free
CMD # statusOffline
-> END
