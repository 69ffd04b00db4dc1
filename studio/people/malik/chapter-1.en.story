VAR player_name = "passenger"
VAR character_name = "Malik"
VAR character_name_short = "Malik"
VAR twelve = 0
VAR walk = 0
VAR taxi = 0
-> S1

=== S1
CMD # statusOnline
NPC: 5 6 7 8
NPC: are you hungry
* [ID s1_c1_a &Yes. It's more or less my personality.] # charEmoji=happy
  NPC: ok. ok ok. yes
* [ID s1_c1_b &Do I have to answer on the beat?]
  NPC: you did <sprite name=fire>
* [ID s1_c1_c &Who's this?]
  NPC: malik. dancer. picture a bow. lower. ow
- NPC: picture a corridor. picture me in it with one leg on the wall and a sandwich on the leg
NPC: we're doing a piece about a house that burns down. i'm smoke
NPC: third smoke from the left
* [ID s1_c2_a &What does smoke do?]
  NPC: it rises. then it stands behind a curtain for forty minutes
* [ID s1_c2_b &I'd have cast you as the fire] # charEmoji=flushed
  NPC: no. no. no no. ok say it again
* [ID s1_c2_c $price_2 &I'd walk into a burning house for third smoke from the left] # charEmoji=flushed
  NPC: picture me sliding down the wall. the sandwich is fine
- CMD # image=malikp1 # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_right_emoji)
NPC: me after the show. picture it louder
NPC: ok serious question. do you take the bus
* [ID s1_c3_a &The 12. Every morning.] # charEmoji=heart_eyes
  ~ twelve = 1
  NPC: the TWELVE
  NPC: picture me standing up for you
* [ID s1_c3_b &I walk]
  ~ walk = 1
  NPC: picture me looking at your calves. with respect. no. without
* [ID s1_c3_c &Taxis, mostly]
  ~ taxi = 1
  NPC: picture me walking out of the room. now picture the door was locked
- NPC: there are two kinds of driver. the ones who brake on the beat and renate
NPC: renate brakes just after it. forty people go "oh". i've paid for worse shows
NPC: and she leaves at 19:52. not eight-ish. somebody wrote down 19:52 and then it HAPPENS
Player: You've got a crush on a timetable.
NPC: no. no. no no. ok yes <sprite name=fire>
NPC: i do the voice too. want the voice
CMD # audio_message=malikv1 # playerEmoji=(joy,choose_right_emoji)(hot_face,choose_right_emoji)
NPC: it's nothing. it's just a thing i do in the shower. every day. with the stops in the right order # fillBar=choose_wrong_free
NPC: last 12 tonight, back row. it's so far out the sun's still up when we get there. i know where it sways
CMD # statusInactive=minutes:180
-> S2

=== S2
CMD # statusOnline
NPC: i'm at the stop. it's 19:31. for a dancer that's yesterday
{twelve: NPC: i'm standing where you stand every morning. it's a good bit of pavement}
{walk: NPC: you're allowed to sit down on it. i'm only saying because you walk}
{taxi: NPC: it's like a taxi but with witnesses}
NPC: ok so. a thing happened at five. the fire broke his toe
* [ID s2_c1_a &Poor fire] # charEmoji=joy
  NPC: he's fine. he's lying there glowing
* [ID s2_c1_b &And who's the fire now?]
  NPC: 5 6 7
  NPC: me
- NPC: they want to see me do it. thursday at 9:00. if it's good it's two years. paris. posters. everyone screamed
NPC: i screamed too. i was a tiny bit late
NPC: 19:51. get on at the back
CMD # startCutscene # cutscene_id=malikd1 # type=date_malikd1_call
CMD # changeBG=tram # duration=1.5
Narrator: The 12, back row. The doors close at 19:52. He closes his eyes for it.
CMD # showNPC # emotion=smile
NPC: ok. after the bakery she goes left. trust the bus # emotion=flirty
* [ID s2_c2_a &Lean left]
  CMD # action
  Narrator: The bus goes left. You arrive at his shoulder exactly on time.
* [ID s2_c2_b &Lean right]
  CMD # action
  Narrator: You meet the window, and then him. "7, 8," he says, into your hair.
* [ID s2_c2_c $price_2 &Hold on to him and wait for the bend]
  CMD # action
  Narrator: The bend is over by the petrol station. Nobody tells your hand.
- Narrator: The bus brakes. Half a second earlier, his right foot has pressed the floor.
NPC: renate # emotion=laugh
Narrator: "Next stop, Salt Stairs," says the loudspeaker. His lips say it too. His hands are holding a wheel that isn't there.
* [ID s2_c3_a &Take one hand off the wheel]
  CMD # action
  Narrator: You hold it. He goes on steering with the other.
* [ID s2_c3_b &Press the red button]
  CMD # action
  Narrator: Ding. "B flat," he says, very happy, and then he looks at your mouth for two stops.
- Narrator: Terminus. Fields, a low sun, the engine ticking.
NPC: 20:45. now she's got six minutes. it's always peach # emotion=smile
Narrator: The driver comes down the aisle with a yoghurt. It's peach.
Narrator: "Thursday at nine," she says to him. "And bring your glasses."
NPC: she says that to everybody # emotion=surprised
Narrator: She doesn't say it to you.
CMD # endCutscene # type=date_malikd1_end # progressPoints=30
Narrator: The 12's in the depot. All its lights are off but one.
NPC: home. 21:38. the plan said 21:38. i could cry. i am a bit
NPC: my mum's told the whole street about the fire. the man from the kiosk hugged me. he's never even given me a bag
* [ID s2_c4_a &Are you happy?]
  NPC: picture me happy. yes like that. now picture it's a photo
* [ID s2_c4_b &You'll be wonderful on Thursday] # charEmoji=blush
  NPC: yes
  NPC: that's exactly the problem
- NPC: can i say a thing. i've got something else on thursday. also at 9:00
Player: What?
CMD # pause=3
NPC: no. no. no no
CMD # pause=4
* [ID s2_c5_a &You know all the stops in the right order] # charEmoji=flushed
  CMD # pause=4
  NPC: everyone knows the stops
* [ID s2_c5_b &Does it have a timetable?]
  CMD # pause=4
  NPC: you can't just ask a person that
* [ID s2_c5_c &You don't have to say it] # charEmoji=blush
  CMD # pause=3
  NPC: picture me not saying it. it's so loud in here
- NPC: picture everybody clapping. picture me in the middle, on fire. i'm looking over their heads
Player: At what?
NPC: at the clock # fillBar=choose_wrong_free
NPC: sorry this is my stop
Player: You're at home.
CMD # pause=4
NPC: yes
NPC: night, {player_name}. hold on to something
CMD # statusOffline
-> END
