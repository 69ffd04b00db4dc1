VAR player_name = "number nine"
VAR character_name = "Zola"
VAR character_name_short = "Zola"
VAR oh = 0
VAR hip = 0
VAR plain = 0
-> S1

=== S1
CMD # statusOnline
NPC: 16:02. (Tram. Woman who disagrees with tram.)
NPC: 16:03. There was a hello in there. She talked over it.
* [ID s1_c1_a &What was the argument about?]
  NPC: It left on time. She hadn't.
* [ID s1_c1_b &(Kettle.) Hello.] # charEmoji=happy
  NPC: 16:04. (Somebody on a bench, sitting up.)
* [ID s1_c1_c &Why the brackets?]
  NPC: That's what there was to hear. The rest is only me.
- NPC: I record towns before they change. Everybody keeps the bells. I keep the doors.
NPC: A new door has a rubber lip. You close it and it goes "ff". Four floors, a hundred years, and it goes "ff".
NPC: 16:06. What does yours say? Go and open it. I've got until the next tram.
* [ID s1_c2_a &It says "oh". Not unkindly.] # charEmoji=heart_eyes
  ~ oh = 1
  NPC: "Oh, it's you" or "Oh. It's you."
  NPC: Don't answer yet. Live with it for a day.
* [ID s1_c2_b &It swears. You have to use your hip.] # charEmoji=happy
  ~ hip = 1
  NPC: They planed it in a wet year. I'd know that swearing anywhere.
* [ID s1_c2_c &It opens. It's a door.] # charEmoji=sweat_smile
  ~ plain = 1
  NPC: 16:07. (Me, counting to ten.)
- NPC: I have four hundred and six. A woman on Gannet found one on the beach, so I rang and asked her to close it.
NPC: She said it wasn't attached to anything. Then she went out and closed it.
NPC: Which street are you?
Player: Ropemaker Steps. Number nine.
CMD # pause=4
NPC: 16:12. (Pencil.)
* [ID s1_c3_a &You've gone quiet]
  NPC: I do it for a living.
* [ID s1_c3_b &Do you know it?]
  NPC: Only on paper.
- NPC: It's the last one on my list. Ninety-four steps, no cars, two cats who aren't speaking. # fillBar=choose_wrong_free
NPC: Could I have it? Only the sound. You can keep the stones.
CMD # image=zolap1 # playerEmoji=(heart_eyes,choose_right_emoji)(eyes,choose_right_emoji)
NPC: So you know who's coming. I'm the bit on the left.
* [ID s1_c4_a &Do you ever stand in the middle?] # charEmoji=blush
  NPC: Once. A man gave me his coat and asked when the show began.
* [ID s1_c4_b &That's mostly houses]
  NPC: They were there first.
* [ID s1_c4_c $price_2 &It's a very good bit. I've stopped looking at the houses.] # charEmoji=flushed
  NPC: 16:15. (Tram. Woman who doesn't get on it.)
- NPC: Tonight at eight, then. So I'll be there at eight thirty-five.
Player: You know that already?
NPC: I'm late. I'm not vague.
NPC: Wear something that doesn't rustle.
CMD # statusInactive=minutes:260
-> S2

=== S2
CMD # statusOnline
NPC: 20:35. I'm outside. Say nothing for a minute, I'd like to have it.
CMD # pause=6
NPC: 20:36. Thank you. One fridge. One piano, second floor, always stuck at the same bar. And you on the stairs, in socks.
* [ID s2_c1_a &You can hear SOCKS?]
  NPC: I can hear which one has the hole.
* [ID s2_c1_b &You said eight thirty-five] # charEmoji=see_no_evil
  NPC: I was early. I had to walk round the block.
- NPC: Come down. Keys in your fist, please. In a pocket they gossip.
CMD # startCutscene # cutscene_id=zolad1 # type=date_zolad1_call
CMD # changeBG=cafe # duration=1.5
Narrator: The foot of Ropemaker Steps. A brick red coat, and a microphone in so much grey fur that somebody has put down water for it.
CMD # showNPC # emotion=smile
NPC: You walk behind me, four steps. If you want to say something, put a hand on my back. # emotion=smile
* [ID s2_c2_a &Follow her on your toes]
  CMD # action
  Narrator: You walk like a burglar in a school play. Her shoulders shake. The microphone doesn't.
* [ID s2_c2_b &Take off your jacket first. It rustles.]
  CMD # action
  Narrator: It takes forty seconds and sounds like a tent coming down. She holds the microphone closer.
* [ID s2_c2_c $price_2 &Put a hand on her back]
  CMD # action
  Narrator: She stops and waits. You have nothing to say. She waits until you've finished not saying it.
- Narrator: One cat. The other cat. A tablecloth, shaken out. The piano, up to its bar, and back to the beginning.
Narrator: At number four she lays her palm on the door, the way you'd greet a horse.
NPC: 1911. Listen to her. She says "after you". # emotion=sad
CMD # changeBG=rooftop # duration=1.5
Narrator: Your roof. She puts the headphones on you and plays you your own evening.
Narrator: Cats. Cloth. Then, very near, somebody laughs through the nose and tries not to. It's you.
* [ID s2_c3_a &When did I do that?]
  NPC: At the second cat. I nearly turned round. # emotion=shy
* [ID s2_c3_b &Turn one side out, so that she can listen too]
  CMD # action
  Narrator: It's a small pair of headphones. Her ear is cold and smells of tram.
- Narrator: Down in the house the piano starts again. It comes to its bar. It gets past it.
Narrator: Neither of you breathes until the last note.
NPC: Tell me the red light was on. # emotion=surprised
Narrator: The red light was off.
NPC: Good. Then that one's ours. # emotion=smile
CMD # endCutscene # type=date_zolad1_end # progressPoints=30
Narrator: Your steps, late. One of the cats has gone in. The other one waited until it had.
NPC: 23:40. Home. (Lift. Key. A door that goes "ff".)
NPC: I know. I rent.
{oh: NPC: I've played yours nine times. It's "Oh, it's you." With the comma.}
{hip: NPC: I've played yours nine times. It isn't swearing. It's an old lady getting out of a chair for you.}
{plain: NPC: I've played yours nine times. "It opens, it's a door." It says "at last". Every single time you come home.}
NPC: Here. Lights off, please.
CMD # audio_message=zolav1 # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_right_emoji)
Narrator: The file is called ropemaker-steps-9_until-14-march.
* [ID s2_c4_a &Until?]
  CMD # pause=5
* [ID s2_c4_b &What happens on the fourteenth of March?] # charEmoji=sad_pensive_face
  CMD # pause=5
* [ID s2_c4_c &My door has a use-by date] # charEmoji=grimacing
  CMD # pause=5
- NPC: 23:52. (Tram.)
Player: The last tram goes at eleven.
CMD # pause=4
NPC: 23:53. (No tram.)
NPC: They're all called that. I take the end off before I send one. Tonight I had a piano in my head. # fillBar=choose_wrong_free
NPC: Ask me tomorrow, {player_name}. At eight.
Player: So, eight thirty-five.
NPC: No. Eight.
CMD # statusOffline
-> END
