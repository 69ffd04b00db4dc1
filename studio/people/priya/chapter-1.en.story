VAR player_name = "sunshine"
VAR character_name = "Priya"
VAR character_name_short = "Priya"
VAR window = 0
VAR count = 0
VAR gran = 0
-> S1

=== S1
CMD # statusOnline
NPC: Urgent: no. Important: no. What's the date today?
* [ID s1_c1_a &It's Monday]
  NPC: I can smell that it's bloody Monday. The number.
* [ID s1_c1_b &It's in the corner of your phone]
  NPC: Oh, that's what that is.
* [ID s1_c1_c &Who's asking?]
  NPC: Priya. Doctor for people under a metre twenty. We matched, it was lovely, the date.
- NPC: Got it, there's one on the milk. It's for a prescription.
NPC: Back in 5, bead in a nose
CMD # pause=6
NPC: Two beads. Same nose. Bloody optimist.
* [ID s1_c2_a &Did it hurt him?]
  NPC: I sang. He was so embarrassed for me that he forgot the hook.
* [ID s1_c2_b &What colour?]
  NPC: Red, then green. He said you have to wait for the green.
- CMD # image=priyap1 # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_right_emoji)
NPC: Hour nine. The coffee's holding me up. Don't look for my thumb, it's covered in correction fluid.
* [ID s1_c3_a &Who still uses that?]
  NPC: People who change their minds in ink.
* [ID s1_c3_b &On a prescription?]
  NPC: What prescription
  CMD # pause=3
  NPC: Yes. On the prescription.
* [ID s1_c3_c $price_2 &You look like somebody I'd carry to a bed and leave there. To sleep.] # charEmoji=flushed
  NPC: That's the filthiest thing anyone's said to me this year.
- NPC: Quick, I've got a rash in a minute. What do you do when there's thunder?
* [ID s1_c4_a &Open a window]
  ~ window = 1
  NPC: Oh, hello.
* [ID s1_c4_b &Count, from the flash]
  ~ count = 1
  NPC: Out loud? How fast? No, don't tell me. I want to hear it.
* [ID s1_c4_c &Unplug the television. My gran's orders.]
  ~ gran = 1
  NPC: I'd like your gran on my ward.
- NPC: I've got 212 of them. Recordings. Some people have a cat.
NPC: A woman in Tarrow wants number 88 for her archive. I told her to get her own sky.
CMD # audio_message=priyav1 # playerEmoji=(heart,choose_right_emoji)(hot_face,choose_right_emoji)
NPC: There's a big one coming tonight. I'm off at nine, I've got a car and four windows. Urgent: no. Important: a bi
CMD # statusInactive=minutes:480
-> S2

=== S2
CMD # statusOnline
NPC: t.
NPC: Sorry. Fourteen patients and a hamster.
{window: NPC: I opened a window for you. Somebody's drip chart is in the car park now.}
{count: NPC: I caught myself counting between two doors today. That was you.}
{gran: NPC: I've unplugged the television in the waiting room. There was nearly a riot. Tell your gran.}
* [ID s2_c1_a &Is the hamster all right?]
  NPC: Do you want the answer or the answer we gave the family
  NPC: Joke. He's fine. He bit a surgeon. Are you all right?
* [ID s2_c1_b &Where's this storm, then?]
  NPC: West. It's got my name on it. Top deck of the hospital car park, bring a jumper.
- NPC: I'm in the blue car. The one that looks as if it had been on call.
CMD # startCutscene # cutscene_id=priyad1 # type=cutscene_date_start
CMD # changeBG=rooftop # duration=1.5
Narrator: Top deck, half past nine. Four windows down, and not one cloud.
CMD # showNPC # emotion=smile
NPC: It's coming. My knee's never wrong. # emotion=smile
Narrator: She gets out, puts her stethoscope on the bonnet and listens.
NPC: Nothing yet. Slight murmur. # emotion=neutral
Narrator: In the cup holder, where other people have a cup, stands a little bottle of correction fluid.
* [ID s2_c2_a &What's that one for?]
  NPC: There was a scratch on the door. # emotion=neutral
  Narrator: The car is dark blue.
* [ID s2_c2_b &Put it in the glove compartment]
  CMD # action
  Narrator: There are five more in there. Empty. She turns on the radio, which is broken.
- Narrator: Ten o'clock. Far away, something rumbles. She has your sleeve in her hand.
Narrator: It's a bin.
NPC: Bloody bin. # emotion=sad
* [ID s2_c3_a &Do the thunder yourself]
  CMD # action
  Narrator: You give it everything. She listens with her eyes closed. "Two out of ten," she says. "Again."
* [ID s2_c3_b &Wait with her]
  CMD # action
  Narrator: A moth comes in by one window and thinks better of it. She hasn't let go of the sleeve.
* [ID s2_c3_c $price_2 &Offer her your shoulder]
  CMD # action
  Narrator: She inspects it, like a bed in a shop. Then she tries it out.
- NPC: Would you count anyway? I've never had anybody else do it. # emotion=shy
Narrator: You count. At nine she says a very rude word, quite softly. At fourteen she's asleep.
Narrator: You stop at two thousand. She says, "Go on." So you go on.
CMD # endCutscene # type=cutscene_date_end # progressPoints=30
NPC: Home. I've got the pattern of a jumper on my face. I've slept for TWO HOURS and there wasn't even weather.
NPC: My phone was recording the whole time, for the thunder. It's two hours of you saying numbers.
NPC: It's number 213. I've put it above 88.
* [ID s2_c4_a &Do I get a copy?]
  NPC: No. You'd only hear how I snore on it.
* [ID s2_c4_b &What happens at 1,400?]
  NPC: You lose your way and go back to 1,300. I've played it four times.
- NPC: Last thing. What's the date next Monday?
Player: Another prescription?
NPC: Parking permit.
* [ID s2_c5_a &It was a prescription this morning]
  CMD # pause=4
* [ID s2_c5_b &What are you painting over, Priya?]
  CMD # pause=4
* [ID s2_c5_c &It's the same piece of paper, isn't it?]
  CMD # pause=4
- NPC: Go to sleep, {player_name}.
Player: Is it urgent?
CMD # pause=4
NPC: Urgent: no.
CMD # pause=5
NPC: Important:
CMD # statusOffline
-> END
