VAR player_name = "opponent"
VAR character_name = "Arjun"
VAR character_name_short = "Arjun"
VAR horse = 0
VAR pawn = 0
VAR king = 0
-> S1

=== S1
CMD # statusOnline
NPC: 17:30. Pawn, two squares, straight to the middle. Your move.
* [ID s1_c1_a &Good evening to you too]
  NPC: 17:31. "Good evening" has never won a game.
* [ID s1_c1_b &Is this an app or a duel?] # charEmoji=smirk
  NPC: 17:31. I ticked both.
* [ID s1_c1_c &What do I win?]
  NPC: 17:31. Cake. So far it has remained a theory.
- NPC: I make pastry, and I play chess in cafés. Two of them admit that I'm the best.
NPC: The Miramar still has doubts. I've won at eight of its nine tables.
NPC: Puff pastry, 4 degrees. You, so far: 19.
Player: 19 what?
NPC: Degrees. It's where cheese begins to say something. # fillBar=choose_wrong_free
NPC: 17:34. You still owe me a move.
* [ID s1_c2_a &The horse. It jumps, doesn't it?]
  ~ horse = 1
  NPC: Knight. That's a proper move. I had a kind sentence ready, and now I can't use it.
* [ID s1_c2_b &A pawn, right up to yours. Nose to nose.] # charEmoji=blush
  ~ pawn = 1
  NPC: Now neither of them can move. I know couples like that.
* [ID s1_c2_c &I take your king]
  ~ king = 1
  NPC: He's standing behind eight people and a bishop.
- NPC: 17:38. This is me at work. There's a cake on my left.
CMD # image=arjunp1 # playerEmoji=(yum,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: You can't see it. That's deliberate.
* [ID s1_c3_a &<sprite name=cake>?]
  NPC: I'll allow the emoji. Once.
* [ID s1_c3_b &Your moustache is perfectly level]
  NPC: 17:40. Thank you. People say "nice" and I have to go and lie down.
* [ID s1_c3_c $price_1 &I hadn't noticed there was no cake] # charEmoji=flushed
  CMD # pause=2
  NPC: 17:41. It's warm in here because of the oven.
- NPC: My hands are in the dough. I'll speak.
CMD # audio_message=arjunv1 # playerEmoji=(clapping_hands,choose_right_emoji)(relaxed,choose_right_emoji)
NPC: 17:51. My bishop is out, and looking at you. Use the time, the tart needs twenty-two minutes.
CMD # statusInactive=minutes:22
-> S2

=== S2
CMD # statusOnline
NPC: 18:13. The tart has risen to the occasion. And you?
{horse: NPC: Your knight and my bishop have been staring at each other since ten to six. They've run out of small talk.}
{pawn: NPC: Our two pawns are still nose to nose. I've started to hope for them.}
{king: NPC: My king has heard about you. He's asked for the door to be locked.}
* [ID s2_c1_a &My queen goes for a walk]
  NPC: 18:14. On the second move. Without a coat.
* [ID s2_c1_b &The little one at the edge. Nobody ever asks him.] # charEmoji=blush
  NPC: 18:14. I'd like to say something encouraging. Give me a minute.
  CMD # pause=4
  NPC: 18:15. No.
- NPC: 18:16. I'm completely calm. I've cleaned the scales.
NPC: Café Miramar, eight o'clock. I've baked one thing twice, and you'll tell me which is better. There is a right answer.
* [ID s2_c2_a &And if I'm wrong?]
  NPC: 18:17. Then I'll think less of you and feed you anyway.
* [ID s2_c2_b &Do I get a fork?] # charEmoji=joy
  NPC: 18:17. You get two. I'm a snob, I'm not a monster.
- CMD # startCutscene # cutscene_id=arjund1 # type=date_arjund1_call
CMD # changeBG=counter # duration=1.5
Narrator: Café Miramar. Two plates, two tarts, two forks, and a man who has combed his moustache for somebody.
CMD # showNPC # emotion=neutral
NPC: Left. Then water. Then right. Please don't be polite, it ruins the butter. # emotion=neutral
* [ID s2_c3_a &Left. It's quieter.]
  Narrator: "Quieter," he says. He writes it on his cuff.
* [ID s2_c3_b &Right. It argues.]
  Narrator: He tries the right one. He chews for a long time, on your side of the argument.
* [ID s2_c3_c $price_2 &Hold out your fork to him]
  CMD # action
  Narrator: He eats what's on it. It takes him a moment to remember that this was a test.
- NPC: It's the left one. I've known since noon. I wanted to see somebody find out. # emotion=shy
Narrator: At table six an old woman has set up a board. The chair opposite her is empty.
Narrator: He goes to fetch napkins. It's four steps, past table six. He takes the way round by the window, the piano and the umbrellas.
* [ID s2_c4_a &Watch table six]
  CMD # action
  Narrator: She moves a white pawn two squares to the middle. She turns the board round, and waits for nobody.
* [ID s2_c4_b &Ask him if he knows her]
  CMD # action
  NPC: We've never played. # emotion=neutral
  Narrator: That wasn't the question.
- Narrator: He has brought thirty napkins. There were two on the table.
NPC: Where were we? # emotion=shy
Narrator: You have a crumb on your lip. He looks at it like a move he has been saving up.
NPC: May I? # emotion=flirty
Narrator: He may. It takes longer than a crumb needs.
CMD # endCutscene # type=date_arjund1_end # progressPoints=30
Narrator: Your kitchen, after dark. Your coat's on a chair, with the corner of something white looking out of its pocket.
NPC: 21:40. Home. You left in the middle of a game, {player_name}.
Player: I've got a move. You can have my queen.
NPC: 21:41. One doesn't give away a queen.
CMD # pause=5
NPC: 21:49. If I take her, I lose in four.
NPC: 21:50. That isn't your move.
* [ID s2_c5_a &How can you tell?]
  NPC: You play like somebody opening a window. This is somebody shutting a door.
* [ID s2_c5_b &You told me to use the time] # charEmoji=sweat_smile
  NPC: Not like that. Nobody gets that good in a tram.
- Player: It was in my coat. On a napkin, in pencil. There's a 6 printed on it.
CMD # pause=5
NPC: 21:57. Does it say anything else?
Player: "Tell the baker that the chair is free."
CMD # pause=6
NPC: 22:04. # fillBar=choose_wrong_free
CMD # statusOffline
-> END
