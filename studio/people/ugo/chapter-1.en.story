VAR player_name = "you"
VAR character_name = "Ugo"
VAR character_name_short = "Ugo"
VAR coast = 0
VAR windows = 0
VAR upside = 0
-> S1

=== S1
CMD # statusOnline
NPC: Quick question, you look like somebody who stays till the end of things
NPC: The film with the horse. Where it carries the post over the mountains
NPC: Does it get there
* [ID s1_c1_a &It gets there. Everybody cries.] # charEmoji=heart
  NPC: Oh good. I've been worried since I was twelve
* [ID s1_c1_b &It opens the letters and moves to the coast] # charEmoji=open_mouth
  ~ coast = 1
  NPC: It did have a look
* [ID s1_c1_c &Why don't you just watch it?]
  NPC: I've watched it six times! It's my favourite
- NPC: I tend to get up about two thirds in. It's from work
NPC: I'm a pacemaker. Not the one in your uncle
NPC: I run in front at marathons, three minutes a kilometre, with all the famous people behind me out of the wind
NPC: At kilometre 30 I step to the side and take the tram
* [ID s1_c2_a &And who wins?]
  NPC: No idea. Somebody, usually
* [ID s1_c2_b &So you've led every race you were in] # charEmoji=trophy
  NPC: Fifty-three out of fifty-three. Please ring my mother
* [ID s1_c2_c $price_1 &I'd run behind you. Not for the wind.] # charEmoji=flushed
  NPC: It's considered my best side
- NPC: It's a lovely life. You get the band, the flags, everybody's fresh and nobody has lost yet
NPC: It's only spread a little. Books. Haircuts
NPC: I have never seen the bottom of a yoghurt # id=s1_m1 # playerEmoji=(joy,choose_right_emoji)(open_mouth,choose_right_emoji) # fillBar=choose_wrong_free
* [ID s1_c3_a &What about dessert?] # charEmoji=joy
  NPC: I hear good things
* [ID s1_c3_b &You don't even finish your messages. No full stops.]
  NPC: I use them in the middle. Look. There's one. It's at the end that they seem so harsh
- NPC: What's your pace? I mean in general. I like to know what I'm setting off at
* [ID s1_c4_a &Slow. I look in shop windows.] # charEmoji=happy
  ~ windows = 1
  NPC: Fourteen minutes a kilometre. I've always wanted to try that
* [ID s1_c4_b &Late for something, mostly]
  NPC: Seven and a half, with a bag. Very respectable
* [ID s1_c4_c &I run when something is behind me]
  NPC: Same! That's the whole job
- NPC: Hang on, letterbox
CMD # pause=3
NPC: It's only the postcard
Player: What postcard?
NPC: I get one every week. No hello, no name, only a number, very neat
NPC: This one says 350 days, 2 hours, 6 minutes
* [ID s1_c5_a &Is it counting up or down?]
  NPC: Up. I checked that first, believe me
* [ID s1_c5_b &And you've never wondered?] # charEmoji=sweat_smile
  NPC: There's some small print at the bottom. But, you know. The bottom
- Player: Ugo. What happened 350 days ago?
CMD # pause=3
NPC: Oh no
NPC: I need to run round the block. Five kilometres, it's a big block. Fifteen minutes
CMD # statusInactive=minutes:15
-> S2

=== S2
CMD # statusOnline
NPC: Back. Well, nearly, I walked the last bit
NPC: So you may as well see who you're dealing with. Tell me if you recognise me
CMD # image=ugop1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
* [ID s2_c1_a &Should I?]
  NPC: It would be easier from behind, getting on a tram
* [ID s2_c1_b &Nice headband] # charEmoji=happy
  NPC: It keeps the thoughts in
* [ID s2_c1_c $price_2 &No, but I'd like to from now on] # charEmoji=blush
  NPC: That went straight to my knees, and I need those
- NPC: Last year's Tarrow marathon. I go off in front as usual. Lovely morning, I'm chatting away to the people behind me
NPC: They're very quiet, but they often are
NPC: At 30 I turn round to wish them luck
NPC: Empty street. They'd all been watching each other and nobody had come with me
NPC: I was five minutes ahead. Of everybody. In my own town
* [ID s2_c2_a &You could have won!]
  NPC: That's what the crowd was saying. In fewer words
* [ID s2_c2_b &Please tell me you didn't]
  NPC: It was right there with its doors open
* [ID s2_c2_c &How were your legs?]
  NPC: Wonderful. I've never told anybody that. They were wonderful
- NPC: I took the tram, the 7. There's a recording, my aunt has it as her ringtone
CMD # audio_message=ugov1 # playerEmoji=(joy,choose_right_emoji)(see_no_evil,choose_right_emoji)
NPC: He says "he's validating his ticket" and then you hear him take his glasses off
NPC: Anyway. I've got the postcard here and I can't get down to the small print. My eyes step off
* [ID s2_c3_a &Turn it upside down. Then it's the beginning.] # charEmoji=star_face
  ~ upside = 1
  NPC: That is the cleverest thing I've ever been told
* [ID s2_c3_b &One word at a time. I'm right behind you.] # charEmoji=heart
  NPC: People say that and then it's an empty street. But all right
- CMD # pause=3
NPC: "Rule 12. The race is over when every runner has finished or handed in his number"
NPC: "The above is your time so far. E. Dunmore (Miss), Timekeeper" # fillBar=choose_wrong_free
Player: Where is your number?
NPC: I always give it to the man at 30. But he'd thrown down his hat and gone off
NPC: It's on the fridge
* [ID s2_c4_a &You're still in the race]
  NPC: I've been to a christening
* [ID s2_c4_b &You've slowed down a lot] # charEmoji=joy
  NPC: It's the second half that gets you, everybody says so
- NPC: She can't actually be sitting there. Can she
NPC: I'm going to ring the parks department. They take half an hour to pick up, I've never stayed on that long
CMD # statusInactive=minutes:35
-> S3

=== S3
CMD # statusOnline
NPC: They picked up! There's a person at the end of that music
NPC: I said, is there by any chance a lady. He said "by the duck pond, we mow round her"
* [ID s3_c1_a &Oh, Ugo]
  NPC: I know
* [ID s3_c1_b &Since last year? In winter too?]
  NPC: Eight to six. He says she has a rug
- NPC: I have to go and look. Only look. There's a hedge
NPC: Would you come? I know it's usually a drink first # fillBar=choose_wrong_free
* [ID s3_c2_a &I've had worse offers than a hedge]
  NPC: It's a very good one. Beech
* [ID s3_c2_b &Only if you stay for all of it] # charEmoji=heart
  NPC: Could we call it half as long again, and not tell me
* [ID s3_c2_c $price_2 &Is it a narrow hedge?] # charEmoji=flushed
  NPC: I'll find the narrow part
- CMD # startCutscene # cutscene_id=ugod1 # type=date_ugod1_call
CMD # changeBG=park # duration=1.5
Narrator: The park, towards six. A man is jogging on the spot next to a bin, so as not to be early.
CMD # showNPC # emotion=smile
NPC: You came! Tuck in behind me, it's less windy # emotion=laugh
{windows: Narrator: He tries your pace. There are no shop windows, so he stops and looks into a tree.|Narrator: Within three steps he has your pace exactly. It's like walking next to your own good mood.}
* [ID s3_c3_a &Tuck in behind him]
  CMD # action
  Narrator: It really is less windy. He points out every puddle with one finger.
* [ID s3_c3_b &Walk next to him]
  CMD # action
  NPC: Oh. People have sides # emotion=surprised
- Narrator: The hedge. Beyond it a white line, freshly painted, a folding chair, and a long grey woman with a stopwatch.
Narrator: Above her hangs a banner. A pigeon has built in the H of FINISH.
NPC: So that's what they look like # emotion=shy
NPC: I thought there'd be more of a drop # emotion=sad
* [ID s3_c4_a &Take his pulse]
  CMD # action
  NPC: It's normally thirty-eight. That's partly the banner # emotion=shy
* [ID s3_c4_b &It's a line, Ugo. It's paint.]
  NPC: That's what's so sly about it # emotion=annoyed
* [ID s3_c4_c $price_2 &Straighten his headband, and take your time]
  CMD # action
  Narrator: His feet, which have been jogging since you met, slow to a walk and stop. He looks down to see what's wrong.
- Narrator: "Number 1," says the woman, without turning her head. "You are approaching from the wrong side."
NPC: Good evening, Miss Dunmore. Sorry about the wait # emotion=surprised
Narrator: "You left the course at the fish market. You may rejoin it there. Is that person giving you assistance?"
* [ID s3_c5_a &I'm a spectator]
  Narrator: "Then you may clap." You clap. He goes red to the headband.
* [ID s3_c5_b &I'm his pacemaker]
  NPC: I've never had one # emotion=shy
- Narrator: Six strikes. She folds the chair and puts the stopwatch in her handbag, still ticking.
NPC: This is going so well. This is about the best evening I've # emotion=flirty
CMD # hideNPC
Narrator: There's a gap in the hedge, the shape of a man. Far off, a tram rings.
CMD # endCutscene # type=date_ugod1_end # progressPoints=25
NPC: I did it, didn't I
* [ID s3_c6_a &In the middle of a sentence] # charEmoji=see_no_evil
  NPC: It was going to be a nice one
* [ID s3_c6_b &I took it as a compliment] # charEmoji=relaxed
  NPC: It is! From bad evenings I forget to leave
- NPC: I'm sorry. I'm at the depot. I'll write when I've walked home and been ashamed, about an hour
CMD # statusInactive=minutes:60
-> S4

=== S4
CMD # statusOnline
NPC: I've read the other postcards. All fifty, they were in the fruit bowl
{upside: NPC: Upside down, your way. I've a bit of a neck|NPC: One word at a time. I kept turning round to see if you were there}
NPC: There's more rules. Until the race is over, all results are provisional
NPC: 2,306 people haven't had their medals
* [ID s4_c1_a &Do they know whose fault it is?] # charEmoji=grimacing
  NPC: It would explain my dentist
* [ID s4_c1_b &Where are the medals?]
  NPC: In her spare room. She's had the floor looked at
- NPC: And this year's marathon is in two weeks, and it can't start while there's one on
NPC: It's easy, though. I put the number in an envelope. She writes "did not finish" and everybody goes home
NPC: I've got it here. I've licked two thirds of the flap
* [ID s4_c2_a &What's stopping you?]
  NPC: You'll laugh
* [ID s4_c2_b &Lick the rest]
  NPC: I'm going to. There's just one thing
- NPC: Fifty-two times it says "did not finish" next to my name. And this one says "still running"
NPC: She's sat there a whole year thinking I was on my way # id=s4_m1 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji) # fillBar=choose_wrong_free
* [ID s4_c3_a &How far is it from the fish market?]
  NPC: 12.195. I've only ever seen it on mugs
* [ID s4_c3_b &Well, you are. Slowly.] # charEmoji=heart
  NPC: I suppose I've been pacing myself
* [ID s4_c3_c $price_3 &I'd have sat there too. With a better rug.] # charEmoji=heart
  CMD # pause=3
  NPC: I've just had to sit down, and I was already sitting
- {coast: NPC: If a horse can move to the coast|NPC: If a horse can do it}
NPC: Would you pace me? By phone is fine. Only as far as the line, then you're free
* [ID s4_c4_a &As far as the line] # charEmoji=heart
  NPC: That's the standard contract
* [ID s4_c4_b &What does a pacemaker do?] # charEmoji=blush
  NPC: Goes a little ahead and makes it look possible
- NPC: I've taken it off the fridge. It's got a shopping list on the back
NPC: Number 1 is rejoining the race, with eggs
CMD # statusOffline
-> END
