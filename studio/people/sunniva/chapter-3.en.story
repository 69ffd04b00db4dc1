VAR player_name = "you"
VAR character_name = "Sunniva"
VAR character_name_short = "Sunniva"
VAR sea = 0
VAR waffles = 0
VAR nothing = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Two weeks later, twenty to seven in the evening. On tram 7 nobody's talking. They've just heard the weather.
NPC: I've been right for fourteen days, and it's a week since anybody waved at me.
* [ID s7_c1_a &Perhaps they're busy with their umbrellas]
  NPC: They are! They've all got the right one with them! It's terribly quiet under there!
* [ID s7_c1_b &I'm waving] # charEmoji=happy
  NPC: I can feel it! It's coming from the left!
- NPC: They say good day to me now. They step aside on the pavement. As if I were carrying something that might go off.
NPC: Gudrun's closed the book. She says you can't bet on a clock.
* [ID s7_c2_a &Do you miss the bets?]
  CMD # pause=2
  NPC: The bell, when somebody had won. I didn't know you could miss being laughed at. It was never meant badly.
* [ID s7_c2_b &How do you do it, being right?]
  CMD # pause=2
  NPC: It's easy. I read out what it says.
- NPC: Look, this is me for the capital. They've sent the jacket. The colour's called slate.
CMD # image=sunnivap5 # playerEmoji=(open_mouth,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s7_c3_a &You look like somebody who's right]
  NPC: That's what they said, too! They've got somebody who combs me. She's given up, but very politely.
* [ID s7_c3_b &Where's the yellow?] # charEmoji=sad_pensive_face
  CMD # pause=3
  NPC: On the hook. I say good evening to it.
* [ID s7_c3_c $price_1 &I'd like to know what's under the slate]
  CMD # pause=2
  NPC: Yellow! I didn't tell them! It's only a vest!
- NPC: It's the national weather. The map's as big as a bus. I'd have the whole country, with islands. They want to know by Friday.
* [ID s7_c4_a &And do you want it?]
  CMD # pause=3
  NPC: I've wanted it since I was seven. I did the weather for my grandmother, through the serving hatch.
* [ID s7_c4_b &That's big, Sunniva]
  NPC: It's so big! There's a ladder for the north!
- NPC: Something happened on the tram. A boy asked me if it would be nice on Saturday. It's his birthday.
NPC: I said, "Eighty per cent rain". And he nodded. He's six! He said thank you! # fillBar=choose_right_emoji
* [ID s7_c5_a &He can put his boots on]
  CMD # pause=3
  NPC: Yes. He'll be dry. He was looking out of the window, and he wasn't looking up.
* [ID s7_c5_b &What would you have said before?] # charEmoji=open_mouth
  CMD # pause=3
  NPC: "Glorious." And then he'd have had four days of it.
- CMD # pause=2
NPC: What was the nicest day you've ever been promised? Not the nicest you've had. Promised.
* [ID s7_c6_a &The sea. We never went.]
  ~ sea = 1
  CMD # pause=2
  NPC: But you packed. What was in the bag?
* [ID s7_c6_b &"Tomorrow there'll be waffles"]
  ~ waffles = 1
  NPC: Oh, that's a whole night of waffles! Nobody can eat that much!
* [ID s7_c6_c &A day with nothing in it]
  ~ nothing = 1
  NPC: Those are the ones that always get rained on. By people.
- NPC: Thank you. I'm putting that somewhere.
* [ID s7_c7_a &And for the two of us? What does it say?]
  CMD # pause=2
* [ID s7_c7_b &Have you done one for us again?] # charEmoji=blush
  CMD # pause=2
- NPC: Rain, of course. But you can hardly see the word any more, I've drawn so much round it. # fillBar=choose_right_emoji
* [ID s7_c8_a &What have you drawn?]
  NPC: You. From behind. You're just putting up an umbrella, and it's the wrong way round.
* [ID s7_c8_b $price_2 &Then come over here and get wet with me] # charEmoji=flushed
  CMD # pause=3
  NPC: I've written that down as a weather warning. For my knees.
- NPC: Would you come to the station tonight? After the late news they all go home, and I've got the key. I'd like to show you the nothing.
CMD # statusInactive=minutes:270
-> S8

=== S8
CMD # statusOnline
Narrator: Five past eleven. At Channel Six the porter has turned his radio down.
NPC: Second floor! Follow the cables! If you're standing among potted plants, that's Gardening, then it's left!
* [ID s8_c1_a &I'm standing among potted plants]
  NPC: Say hello to them, they're plastic, they don't get much!
* [ID s8_c1_b &Are you wearing the slate or the yellow?] # charEmoji=smirk
  CMD # pause=2
  NPC: Neither's quite done up!
- CMD # startCutscene # cutscene_id=sunnivad2 # type=date_sunnivad2_call
CMD # changeBG=television # duration=1.5
Narrator: One lamp, one camera, and a big green wall with nothing on it.
CMD # showNPC # emotion=smile
NPC: This is where it is! You've got to stand there, on the tape. You're the country. # emotion=laugh
* [ID s8_c2_a &Stand on the tape]
  CMD # action
  Narrator: She takes three steps back and looks at all of you, from the mountains to the coast.
* [ID s8_c2_b &Which country?]
  NPC: A small one. I'd like to go there. # emotion=shy
* [ID s8_c2_c $price_3 &Stand there with open arms, like somewhere without a border]
  CMD # action
  Narrator: She forgets which way the wind's coming from.
- NPC: Good evening. High pressure up here. # emotion=neutral
Narrator: It's the voice for the capital. She puts a finger on your forehead. The finger isn't so sure.
NPC: Over the west it's clearing up slowly. # emotion=shy
* [ID s8_c3_a &That tickles in the west]
  NPC: Squalls! Nobody'd told me about squalls! # emotion=laugh
* [ID s8_c3_b &Breathe out]
  CMD # action
  Narrator: "Mild air," she says softly. "From the south." She hasn't taken her hand away.
- Narrator: Then she fetches a folder from behind the wall. It's thick, and it's got a waffle on the cover.
NPC: I've got to show you something. You won't like me so much afterwards. # emotion=sad
Narrator: Four years of weather, on paper. On the left it says what was coming. On the right it says what she said.
* [ID s8_c4_a &Read the left side]
  CMD # action
  Narrator: Hail. Fog. Storm, force eight. It's right, day after day. All of it. The fête's there, too.
* [ID s8_c4_b &Read the right side]
  CMD # action
  Narrator: Sun. Dry. "A light breeze". "Glorious". There's a name next to each one, in pencil.
- NPC: I can do it. I looked, after the flood, and I always could. I read the left side, and then I think of somebody. # emotion=shy
NPC: Mrs Aune with her waffles. A wedding. A man who's having his plaster off. And then my hand writes "sun".
* [ID s8_c5_a &You weren't wrong. You were wishing.]
  NPC: Is there a word for that? On the contract it says "forecaster". # emotion=surprised
* [ID s8_c5_b &People got wet, Sunniva]
  NPC: I know. Two hundred and twelve times. I've still got every letter. # emotion=sad
* [ID s8_c5_c &Look for today's date]
  CMD # action
  Narrator: On the left, "clear". On the right there's no weather. It only says "second floor, follow the cables".
- Narrator: The telephone on the desk lights up. The capital works late.
NPC: They only want the left side. They've got a machine for it, it only needs somebody to stand in front. # emotion=neutral
* [ID s8_c6_a &Turn the telephone round]
  CMD # action
  Narrator: Now it's lighting up the wall. It looks a little like morning.
* [ID s8_c6_b &And who stands in front of the right side?]
  NPC: I don't think that's ever been asked. # emotion=surprised
- Narrator: She turns off the lamp. The wall stays green for a while, all by itself.
* [ID s8_c7_a &Kiss her in front of the nothing]
  CMD # action
  Narrator: On the little screen beside the camera, two people are kissing above the whole west coast.
* [ID s8_c7_b &Dance with her, from cloud to cloud]
  CMD # action
  Narrator: On the little screen beside the camera, two people are treading on the islands.
- CMD # hideNPC
CMD # endCutscene # type=date_sunnivad2_end # progressPoints=40
Narrator: Twenty to one. The last tram has gone. Two people have walked, and have each got home.
NPC: I've still got high pressure on my finger. # id=s8_m1 # playerEmoji=(blush,choose_right_emoji)(heart,choose_right_emoji)
* [ID s8_c8_a &The west is still clearing up] # charEmoji=blush
  NPC: Please leave it like that until morning!
* [ID s8_c8_b &What will you tell them on Friday?]
  CMD # pause=3
  NPC: I've got a left and a right answer. I've got to think of somebody first.
- NPC: I can't sleep for all the weather. So I've told the phone where it's coming from.
CMD # audio_message=sunnivav4 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: Good night. I've said sorry to the folder. It's lying next to me, it's never been out overnight. # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:600
-> S9

=== S9
CMD # statusOnline
Narrator: Friday, twenty-five past six in the evening. Rain. At the fish market somebody has carried a television outside.
NPC: I've got five minutes! I'm wearing the yellow! Mr Bruun's seen it and has sat down!
* [ID s9_c1_a &What are you going to do?]
  NPC: Both! I've drawn a line down the middle of the map!
* [ID s9_c1_b &I'm looking up] # charEmoji=heart
  CMD # pause=2
  NPC: Then I know where to look!
- Narrator: Half past six. Then it's twenty-five to seven.
NPC: In case you were looking up and not at the television, they've recorded it.
CMD # audio_message=sunnivav3 # playerEmoji=(clapping_hands,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: First what's coming. And then what I wish people. With names! # fillBar=choose_paid_price_1
* [ID s9_c2_a &Both sides of the folder] # charEmoji=clapping_hands
  NPC: Yes! They belong together! They've been next to each other for four years!
* [ID s9_c2_b &What does Mr Bruun say?]
  NPC: He says the gravel people want to be between the two!
- {sea: NPC: The last one was you! In full it said, "calm, and warm to the knees". But I'd have gone red, and on a map that's a heatwave!}
{waffles: NPC: The last one was you! In full it said, "tomorrow there'll be waffles". But I'd have gone red, and on a map that's a heatwave!}
{nothing: NPC: The last one was you! In full it said, "a day with nothing in it". But I'd have gone red, and on a map that's a heatwave!}
* [ID s9_c3_a &I was hoping it was] # charEmoji=pleading_face
  CMD # pause=3
  NPC: Good. I nearly said your name. And then I wanted to keep it.
* [ID s9_c3_b &...]
  CMD # pause=4
  NPC: I thought so. I couldn't say anything for a second there, either. It's on the recording.
- NPC: And they waved! On the quay! In the rain, with their umbrellas, so they all got wet!
NPC: The boy from the tram was there. He's got his boots on AND he was looking up.
* [ID s9_c4_a &And Gudrun?]
  NPC: She's opened the book! There's a second column! You can bet on what I wish!
* [ID s9_c4_b &I can hear a bell]
  NPC: That's Gudrun! She's opened the book! There's a second column, for what I wish!
- NPC: It's at thirty to one! She's put something on it herself!
Player: And the capital?
CMD # pause=3
NPC: I've rung them. I said I'd have loved the bus.
* [ID s9_c5_a &Are you sad?]
  CMD # pause=3
  NPC: In one corner. There's a ladder in it. And the rest is so light.
* [ID s9_c5_b &They'd have been lucky to have you] # charEmoji=heart
  NPC: They've got the machine! It's very punctual!
* [ID s9_c5_c $price_1 &I'm so glad I don't have to share you with the islands]
  CMD # pause=2
  NPC: You'd have been allowed to keep the west.
- NPC: And tomorrow we're going to the sea. You and I. If you'd like to. I've asked the tram.
* [ID s9_c6_a &And what's the weather going to be?]
  CMD # pause=2
* [ID s9_c6_b &Yes!] # charEmoji=happy
  NPC: Oh! Then I've got to tell you something!
- NPC: I've worked it out for us properly. With all the numbers, and I haven't wished at all. I wanted to be honest with you.
NPC: Rain. From eight until the evening, without a gap. I'm so sorry.
* [ID s9_c7_a &Then we'll get wet]
  CMD # pause=2
  NPC: You're the loveliest thing that's ever been rained on.
* [ID s9_c7_b &I'll bring both umbrellas]
  NPC: I've got four! Somebody's given them to me! I think it was the man with the letter!
* [ID s9_c7_c $price_2 &In the rain nobody can see what we're doing] # charEmoji=flushed
  CMD # pause=3
  NPC: I've just looked up whether it could start earlier.
- NPC: I've packed. Boots, the tent from the brass band, dry socks for you, and dry socks for the dry socks. # fillBar=choose_right_emoji
NPC: I tried all the jumpers on at once, and then I was so hot that I had to take everything off again. Nearly everything.
CMD # image=sunnivap8 # playerEmoji=(hot_face,choose_right_emoji)(joy,choose_right_emoji)
NPC: Good night! Take a jumper! Take all the jumpers!
CMD # statusInactive=minutes:600
-> S10

=== S10
CMD # statusOnline
Narrator: Saturday, ten in the morning. The beach, last stop but one. Gulls. No wind. The sky is blue from one end to the other.
NPC: It's SUNNY!
* [ID s10_c1_a &I can see it!]
  NPC: There's nothing up there! Not one! I've been looking since eight!
* [ID s10_c1_b &You said rain] # charEmoji=joy
  NPC: I said RAIN! With NUMBERS!
- NPC: I was wrong! On the wet side! It's the first time in my life! Gudrun's rung, she had to sit down on the cod!
CMD # image=sunnivap6 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s10_c2_a &You're wearing a raincoat, boots and a tent]
  NPC: It's very warm in here! I'm so happy!
* [ID s10_c2_b &Where are you?]
  NPC: I'm the yellow bit! Under the tent! With the four umbrellas!
- NPC: I didn't pack a bathing suit. Why would I have packed a bathing suit? So I improvised.
CMD # image=sunnivap7 # playerEmoji=(hot_face,choose_right_emoji)(see_no_evil,choose_right_emoji)
* [ID s10_c3_a &Is that the brass band's towel?]
  NPC: They lent it to me!
* [ID s10_c3_b &Stay exactly like that. I've got two more stops.] # charEmoji=flushed
  CMD # pause=2
  NPC: I'm staying! It might slip!
* [ID s10_c3_c $price_3 &The forecast for the next hour: I'm not looking at the sea]
  CMD # pause=3
  NPC: That's never been in the weather, either. I'd say it slowly, with a hand on the map.
- NPC: The basil's come along, by the way. It's got a flower! It's a bit flat on one side. # fillBar=choose_right_emoji
* [ID s10_c4_a &Hello, Nils] # charEmoji=pleading_face
  CMD # pause=3
  NPC: He's nodding. It could also be a bee.
* [ID s10_c4_b &He always wanted to see the sun]
  CMD # pause=2
  NPC: He fell right through it once. He knows his way about.
- Narrator: The tram stops. Somebody gets off, with two jumpers over one arm.
NPC: I can see you! You've got the jumpers! Oh, you believed me!
CMD # pause=3
NPC: Stop there for a second. I want to say it while you're still small enough to fit on a map.
* [ID s10_c5_a &I've stopped]
  CMD # pause=2
* [ID s10_c5_b &I'm holding the jumpers still, too] # charEmoji=joy
  CMD # pause=2
- NPC: On the first evening I did a forecast for the two of us. Do you remember? Rain, from about Thursday.
Player: "And then nothing more for the time being."
CMD # pause=4
NPC: I've never been so wrong.
CMD # statusOffline
-> END
