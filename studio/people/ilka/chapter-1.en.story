VAR player_name = "witness"
VAR character_name = "Ilka"
VAR character_name_short = "Ilka"
VAR tired = 0
VAR fine = 0
VAR nervous = 0
-> S1

=== S1
CMD # statusOnline
NPC: Good afternoon. Today I have stolen a van, denied it, and been left by my wife.
NPC: I should explain. I'm a court interpreter. We have to say "I". It's quicker.
* [ID s1_c1_a &I'm sorry about your wife] # charEmoji=joy
  NPC: Thank you. I had it coming.
* [ID s1_c1_b &Did you do it? The van?]
  NPC: I was at my cousin's. I said so four times, with feeling.
* [ID s1_c1_c &What do you say when you mean you?] # charEmoji=blush
  NPC: "The interpreter." As in: the interpreter would like a window opened.
- NPC: There's only one rule. Add nothing, leave nothing out, improve nothing. If he says "um", I say "um".
NPC: I have four languages. Three pay. The fourth is my mother's: Verrish, from a valley behind the Combs. Six hundred speakers, no crime.
NPC: The jury's out, so I have some time. Tell me how you are, and I'll put it into Verrish and back. Things come back different. # fillBar=choose_wrong_free
* [ID s1_c2_a &I'm tired]
  ~ tired = 1
  NPC: "My goats have gone ahead."
* [ID s1_c2_b &I'm fine]
  ~ fine = 1
  NPC: "Nothing has fallen on the house." It's considered boastful.
* [ID s1_c2_c &I'm a little nervous] # charEmoji=blush
  ~ nervous = 1
  NPC: "There's a hen in my sleeve." So there is in mine. I don't usually write first.
- NPC: They don't have words for feelings up there. They have furniture and animals, and you work it out.
* [ID s1_c3_a &How do they say "I like you"?]
  NPC: "You don't take up much room." # id=s1_m1 # playerEmoji=(blush,choose_right_emoji)(joy,choose_right_emoji)
* [ID s1_c3_b &It sounds restful] # charEmoji=joy
  NPC: It's like being brought up by a crossword.
  NPC: "I like you" is "You don't take up much room".
* [ID s1_c3_c $price_1 &And how would they say that I keep rereading you?] # charEmoji=blush
  NPC: "I've been back to the same gate." The interpreter asks for a short break.
  NPC: To which one answers, "You don't take up much room." It's the nearest they get to "I like you".
- NPC: They're coming back in. Then at four I have my other job. One client, unpaid, half an hour.
NPC: Two clients. They've been married for forty-four years.
* [ID s1_c4_a &And they need an interpreter?]
  NPC: Since March.
* [ID s1_c4_b &Good luck with the van] # charEmoji=sweat_smile
  NPC: I'm afraid I'm going to prison.
- NPC: I'll explain from the tram.
CMD # statusInactive=minutes:45
-> S2

=== S2
CMD # statusOnline
NPC: I got eighteen months. I took it well.
CMD # image=ilkap1 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: The interpreter, on the number 9. We're supposed to dress so that nobody can describe us afterwards.
* [ID s2_c1_a &I could describe you] # charEmoji=flushed
  NPC: Then I've been unprofessional. It'll be the earring.
* [ID s2_c1_b &You look as if you're listening to something] # charEmoji=face_with_monocle
  NPC: Two seats back. He's explaining, and she's already decided.
- NPC: So. My mother came down from the valley at twenty, and learned to talk like Tarrow. She did the crossword. She corrected the radio.
NPC: In March she had a stroke. She's all there. She can nearly manage stairs.
NPC: But it took the second language and left the first. Like a burglar who only wants the new things.
* [ID s2_c2_a &And your father has no Verrish]
  NPC: He can say "thank you" and "goat". He mixes them up.
* [ID s2_c2_b &Will it come back?]
  NPC: They said, in the first three months or not. It's been five.
- NPC: He inspected drains for the city. He comes to the clinic every day at four, in a clean collar, and I sit between them.
NPC: And every day, when it's nearly time, she looks straight at him and says the same thing.
CMD # audio_message=ilkav1 # playerEmoji=(heart,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Hallu me sarn.
Player: What does it mean?
NPC: I tell him, "Stay a little longer." # fillBar=choose_wrong_free
* [ID s2_c3_a &That's lovely]
  NPC: Yes. He thinks so.
* [ID s2_c3_b &There's no furniture in that] # charEmoji=open_mouth
  CMD # pause=4
  NPC: You'd be tiresome on a jury.
* [ID s2_c3_c $price_2 &You said "I tell him". That isn't what I asked.]
  CMD # pause=4
  NPC: No. Twelve years in court, and the barristers never notice that one.
- NPC: This is my stop. Afterwards I go to the café opposite and don't speak for an hour. It's the best part of my day.
NPC: You could come and not speak as well. There's a second chair. It's mostly used for my coat.
CMD # statusInactive=minutes:60
-> S3

=== S3
CMD # statusOnline
NPC: Finished. The table by the window. You'll know me by how hard I am to describe.
* [ID s3_c1_a &On my way. Silently.] # charEmoji=blush
  NPC: Good. Don't peak too early.
* [ID s3_c1_b &How was it today?]
  NPC: It went very well. It always goes very well.
- NPC: The interpreter has ordered two teas.
CMD # startCutscene # cutscene_id=ilkad1 # type=date_ilkad1_call
CMD # changeBG=counter # duration=1.5
CMD # showNPC # emotion=neutral
Narrator: She lifts a grey coat off the second chair, and keeps it on her knees.
Narrator: You don't speak. It's surprisingly roomy. Her lips move a little, half a second behind the waiter.
* [ID s3_c2_a &Push the sugar towards her]
  CMD # action
  Narrator: She pushes the milk towards you. A faithful rendering.
* [ID s3_c2_b &Move your lips half a second behind hers]
  CMD # action
  NPC: Oh no. Was I? How long have I been the waiter? # emotion=laugh
* [ID s3_c2_c $price_2 &Lay your hand on the table, palm up]
  CMD # action
  Narrator: She reads it through to the end before she answers. Her fingers are cold.
- Narrator: Across the road, an old man comes out of the clinic. He stops under the lamp and takes out a notebook.
NPC: That's him. He writes down what she said, before he forgets. # emotion=smile
Narrator: He reads it over. He touches his collar. Then he goes off up the hill, quite fast, like a much younger man.
NPC: Today it was, "I know your step in the corridor." # emotion=sad
* [ID s3_c3_a &She said that?]
  NPC: She said his shoes squeak. # emotion=sad
* [ID s3_c3_b &Wait]
  CMD # action
  NPC: It was about his shoes. That they squeak. # emotion=sad
- NPC: It isn't far off. Is it? It's the same shoes. # emotion=shy
Narrator: The tea goes cold. When you leave, she holds the door and says something short, with a lot of breath in it.
NPC: It's nothing. It's about how much room you take up. # emotion=shy
CMD # endCutscene # type=date_ilkad1_end # progressPoints=40
Narrator: Nine at night. On the wire outside your window there's a bird, taking up very little room.
{tired: NPC: I hope you've caught up with your goats.}
{fine: NPC: I hope still nothing has fallen on the house.}
{nervous: NPC: Your hen behaved very well. Mine got out in the tram.}
NPC: When an interpreter has made an error, she has to stand up and say so. I'm standing up. I'm in my kitchen.
NPC: Hallu is a coat. Sarn is to sit.
NPC: "You're sitting on my coat."
* [ID s3_c4_a &And is he?] # charEmoji=sob
  NPC: It's in the wardrobe.
* [ID s3_c4_b &When do people say that?]
  NPC: At the end of a party, to start with.
- NPC: It's what you say to somebody who's the only reason you haven't left. # fillBar=choose_wrong_free
NPC: Not the nice kind of reason.
* [ID s3_c5_a &How long have you been doing it?]
  NPC: She's said it a hundred and forty times.
* [ID s3_c5_b &I think I'd have said the same as you] # charEmoji=heart
  NPC: The first time, he'd brought her slippers. He was holding one in each hand.
- NPC: She's discharged in two weeks. He's having a stairlift put in, with all they've saved, because she so wants to be with him.
NPC: Good night, {player_name}. The interpreter would like to sit down now.
CMD # statusOffline
-> END
