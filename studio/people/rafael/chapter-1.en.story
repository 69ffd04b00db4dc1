VAR player_name = "you"
VAR character_name = "Rafael"
VAR character_name_short = "Rafael"
-> S1

=== S1
CMD # statusOnline
NPC: So. She has the letter. She can't read.
* [ID s1_c1_a &Who?]
  NPC: The Countess of Vell. Good evening, by the way.
* [ID s1_c1_b &Good evening?]
  NPC: Good evening. I thought we'd start with the letter; nobody remembers the greetings.
* [ID s1_c1_c &Then who reads it to her?] # charEmoji=smile
  NPC: That's the right question. You may sit at the front.
- NPC: It's a story in nine parts, from 1640. I teach history. I only gossip about the dead; they don't have lunch.
NPC: Part two. At court there's a tutor, a good talker in a good collar. People tell him things. He reads her the letter.
* [ID s1_c2_a &Was he handsome?]
  NPC: He thought so. We have it in his own handwriting.
* [ID s1_c2_b &What does it say?]
  NPC: I'll tell you after the staff meeting.
  CMD # pause=4
  NPC: It was about the photocopier. It's been about the photocopier since Easter.
- NPC: Part three. It says where her husband spends his Wednesdays. The tutor looks at it, and reads her something about the harvest.
* [ID s1_c3_a &That was kind of him]
  NPC: It was. Please remember that he could.
* [ID s1_c3_b &She'll find out]
  NPC: They do. I've looked at nine centuries, and they do.
* [ID s1_c3_c $price_1 &I'd let him read me the harvest] # charEmoji=smirk
  NPC: Barley, mostly. But he had a way of pausing before the barley.
- CMD # image=rafaelp1 # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_right_emoji)
NPC: Your narrator. The grey is my own.
* [ID s1_c4_a &It suits you] # charEmoji=smirk
  NPC: I know. Do go on.
* [ID s1_c4_b &Who took the picture?]
  NPC: A pupil. He says I talked the whole time, and that you can see it.
- NPC: Part four. He kept it to himself for nine days. For a man who's good at stories, that's very long. # fillBar=choose_wrong_free
NPC: On the tenth day there was soup.
NPC: And I have 10B now, who think that 1640 is twenty to five.
CMD # statusInactive=minutes:50
-> S2

=== S2
CMD # statusOnline
NPC: Where were we? Soup.
NPC: Part five. A long table, everybody's there, and it's raining. He says no names. He only does the husband's voice.
* [ID s2_c1_a &Oh no]
  NPC: It was an excellent voice.
* [ID s2_c1_b &Did they laugh?]
  NPC: They had to put down their spoons.
- NPC: Part six. She'd come in behind him. She was still holding her tray.
Player: They had trays in 1640?
CMD # pause=4
NPC: Wooden ones.
CMD # audio_message=rafaelv1 # playerEmoji=(open_mouth,choose_right_emoji)(sad_pensive_face,choose_right_emoji)
NPC: For part eight you need to see a portrait. The museum shuts in twelve minutes, and I'm on the steps.
* [ID s2_c2_a &I'm on my way]
  NPC: Don't run. The guards will think it's about a painting.
* [ID s2_c2_b &Is this history or a date?] # charEmoji=blush
  NPC: They've never been kept apart for long. Read any treaty.
* [ID s2_c2_c $price_2 &I'd have come without the portrait] # charEmoji=flushed
  CMD # pause=2
  NPC: I had a sentence ready for whatever you were going to say. It doesn't fit that.
- CMD # startCutscene # cutscene_id=rafaeld1 # type=date_rafaeld1_call
CMD # changeBG=gallery # duration=1.5
Narrator: The museum, nine minutes to six. A guard with a lot of keys.
CMD # showNPC # emotion=smile
Narrator: "Eight minutes," says the guard. Rafael asks after his knee, his daughter, and the daughter's violin.
NPC: I don't even ask. People just tell me. # emotion=neutral
NPC: The Countess of Vell. Don't look at her. Look at who's standing behind her. # emotion=smile
Narrator: In the dark behind her there's a man in a white collar. The painter has caught him with his mouth open.
* [ID s2_c3_a &He's about to say something]
  NPC: He's been about to for four hundred years. I come here to see whether he's stopped. # emotion=sad
* [ID s2_c3_b &He looks like you]
  NPC: It's the collar. # emotion=surprised
* [ID s2_c3_c $price_2 &Put a finger on his lips. Not the painted ones.]
  CMD # action
  Narrator: He stops in the middle of 1640. The guard looks at the ceiling for a while.
- CMD # changeBG=cafe # duration=1.5
Narrator: A bar round the corner. He does a duke, two bishops and a horse. At the next table somebody laughs, and he stops.
* [ID s2_c4_a &Ask him how his own day was]
  NPC: I had a cheese sandwich. # emotion=shy
  Narrator: He waits. You ask what kind of cheese. He has to put down his glass.
* [ID s2_c4_b &Kiss him]
  CMD # action
  Narrator: Afterwards he opens his mouth, and nothing comes out of it, from any century.
- NPC: I'm usually better at endings. # emotion=shy
Narrator: The waiter brings the bill and a secret about the cook. Rafael puts both hands over his ears.
Narrator: He walks you to the tram and lets three of them go.
CMD # endCutscene # type=date_rafaeld1_end # progressPoints=25
Narrator: Nearly midnight. The fourth tram's just pulling out of the stop.
NPC: Part eight, for the record. It took a week. He moved out, she moved away, and at the table they said how sad, and passed the bread.
Player: And the tutor?
CMD # pause=3
NPC: That's part nine. It's short. Nothing happened to him.
* [ID s2_c5_a &Nothing at all?] # charEmoji=sad_pensive_face
  NPC: They all still say good morning.
* [ID s2_c5_b &What was her name?] # charEmoji=flushed
  CMD # pause=4
  NPC: No. I've told that one once.
- Player: Rafael. What does he do now?
CMD # pause=4
NPC: He only talks about the dead. # fillBar=choose_wrong_free
CMD # pause=2
NPC: He teaches history.
CMD # statusOffline
-> END
