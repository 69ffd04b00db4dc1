VAR player_name = "you"
VAR character_name = "Leonie"
VAR character_name_short = "Leonie"
-> S1

=== S1
CMD # statusOnline
NPC: ok ok ok question
NPC: no wait. ANSWER first. yes!!
* [ID s1_c1_a &Yes to what??]
  NPC: to should i write to you. keep up hahaha
* [ID s1_c1_b &Great. Eight o'clock?] # charEmoji=happy
  NPC: perfect!! is that the one with the sun
* [ID s1_c1_c &I haven't said anything yet]
  NPC: i know its going really well
- NPC: im leonie i teach climbing. today i climbed a churhc
NPC: i mean chruch
NPC: hahaha leave it
* [ID s1_c2_a &On purpose?] # charEmoji=joy
  NPC: from about halfway
* [ID s1_c2_b &Inside or outside?]
  NPC: outside. theres a lady who does the flowers inside shes quite strict
- NPC: now you. 5 things. shoes? pets? scared of anything? free on friday? whats it mean when a tooth hurts at the back?
NPC: ill go first. rubber ones. a gecko. ESCALATORS. yes. could be irreversible pulpitis
* [ID s1_c3_a &Escalators?] # charEmoji=scream
  NPC: they go UNDER at the top. the stairs. where do they GO. has anyone checked
* [ID s1_c3_b &Whose tooth?]
  NPC: what tooth. nobodys. a freinds
- Player: You can't spell church, but you can spell "irreversible pulpitis".
CMD # pause=3
NPC: autocorerct # fillBar=choose_wrong_free
CMD # image=leoniep1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_raised_eyebrow,choose_right_emoji)
NPC: oh no. wrong chat. that was for my mum
NPC: its a costume. im a milkman
* [ID s1_c4_a &You make a lovely milkman] # charEmoji=joy
  NPC: THANK you. two litres??
* [ID s1_c4_b &Why does your mum need a milkman?]
  NPC: shes very proud of it
* [ID s1_c4_c $price_2 &I've got a feeling somebody should look at]
  NPC: open wide
  NPC: OMG. delete that. no keep it
- NPC: ok lesson in 3 min. twelve accountants and one rope. dont go away. you can go away but come BACK
CMD # statusInactive=minutes:55
-> S2

=== S2
CMD # statusOnline
NPC: nobody fell!! one fell. he says he feels lighter
NPC: i made you smth while i was up there. dont play it on a tram
CMD # audio_message=leoniev1 # playerEmoji=(hot_face,choose_right_emoji)(see_no_evil,choose_right_emoji)
* [ID s2_c1_a &Are you down?]
  NPC: yes!! ok now say smth. no wait. in person
* [ID s2_c1_b &I was on a tram] # charEmoji=joy
  NPC: HAHAHA. what did they say. did anyone get off
* [ID s2_c1_c $price_3 &I'd say it very close to your ear] # charEmoji=hot_face
  CMD # pause=2
  NPC: im back up the wall. thats your fault
- NPC: ok other thing. totally different thing. my parents are coming on sunday. and my dad has toothache
Player: Shouldn't he see a dentist?
CMD # pause=4
NPC: thats the plan
NPC: can we climb smth. tonight. i think better when i cant think
* [ID s2_c2_a &Nobody climbs at night]
  NPC: i KNOW. no queue!!
* [ID s2_c2_b &Which shoes?] # charEmoji=heart_eyes
  NPC: omg you asked. nobody ever asks. the ones you can feel the floor with
- CMD # startCutscene # cutscene_id=leonied1 # type=date_leonied1_call
CMD # changeBG=gallery # duration=1.5
Narrator: The old department store, midnight. The climbing wall is on the roof. There's an escalator. It's running, with nobody on it.
CMD # showNPC # emotion=surprised
NPC: look at it. its waiting # emotion=annoyed
* [ID s2_c3_a &Take the stairs with her]
  CMD # action
  Narrator: Nine floors. She's faster, and waits on every landing to watch your shoes arrive.
* [ID s2_c3_b &Say goodbye to the escalator]
  CMD # action
  Narrator: You wave. She pulls your arm down. "Don't let it know you." Then nine floors on foot.
- CMD # changeBG=rooftop # duration=1.5
Narrator: The roof. A wall full of coloured holds, and the city switched on underneath.
NPC: your knots wrong. stay still # emotion=flirty
Narrator: She ties it again, at your hips, without looking at the knot. It takes longer than the wrong one did.
* [ID s2_c4_a &Climb]
  CMD # action
  Narrator: "Left foot! Other left!" At the top you can see the sea. On the way down you can mostly see her.
* [ID s2_c4_b &Let her show you first]
  CMD # action
  Narrator: She shows you in nine seconds. Then again, slowly, and a little more slowly than a wall needs.
- Narrator: She hangs from the last hold by her knees, head down. Her mouth is exactly as high as yours.
NPC: dont laugh or i let go # emotion=laugh
Narrator: A kiss works the wrong way round as well. Your noses have more room.
NPC: you have really healthy gums # emotion=shy
NPC: EYES. i said eyes # emotion=surprised
CMD # endCutscene # type=date_leonied1_end # progressPoints=25
Narrator: Three in the morning. There's chalk on your jacket, five fingers of it.
NPC: ok ok ok. question. a real one
NPC: hes had it for three weeks. the tooth. he cant eat on the left. and he wont let anyone touch it
Player: Why not?
NPC: hes saving it for me
* [ID s2_c5_a &For a climbing teacher?]
  CMD # pause=3
  NPC: they dont know that one
* [ID s2_c5_b &Leonie. You're not a milkman.] # charEmoji=see_no_evil
  CMD # pause=3
  NPC: no
- NPC: they think im in 4th year
Player: Of what?
CMD # pause=2
NPC: dentistry
CMD # pause=2
NPC: see. i never get that one wrong # fillBar=choose_wrong_free
CMD # statusOffline
-> END
