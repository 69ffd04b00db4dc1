VAR player_name = "dear heart"
VAR character_name = "Benno"
VAR character_name_short = "Benno"
VAR busy = 0
VAR miss = 0
VAR life = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Monday, ten past six in the evening. On the third floor both lamps are on.
NPC: I'm at home! It's ten past six! I've told Knitting that I can't come, and they're sending a scarf.
* [ID s7_c1_a &You never said you had a piano]
  CMD # pause=2
  NPC: No. And I say everything! It must have been standing behind all the rest.
* [ID s7_c1_b &How is it, at ten past six?] # charEmoji=hugging_face
  NPC: Light! The sun comes right up to the sugar bowl. I'd forgotten that it's allowed in.
- NPC: It's Hedda's. It stands where other people have a television. She played it every evening at six, with both hands and the pedal.
NPC: And she couldn't play! She couldn't at all! It was like somebody falling downstairs with a tray, and getting up, and taking a bow.
* [ID s7_c2_a &What did she play?]
  NPC: You had to ask her. Once it was the national anthem, and we were both sitting down.
* [ID s7_c2_b &I'd have liked her] # charEmoji=happy
  NPC: She'd have played you something. And I'd have made the tea very loudly.
- NPC: And Mr Adamo knocked from below with his broom, for thirty years. And she shouted through the floor, "You're dragging, Adamo!"
NPC: Since January he hasn't dragged once.
CMD # pause=3
NPC: And now the beam under it is tired. It has to be out by Saturday, or it'll move in with him.
* [ID s7_c3_a &But you do that every day]
  NPC: That's what I said to my arms!
* [ID s7_c3_b &Can't they mend the beam?]
  NPC: They can! As soon as nobody's standing on it.
- NPC: I've measured it, so as to have something to do. It's exactly as wide as the door!
* [ID s7_c4_a &Then how did it get in?]
  NPC: I asked Hedda that once. She said it was here first, and they put the house round it.
* [ID s7_c4_b &Then it'll fit]
  NPC: If it breathes out! I have! It hasn't!
- NPC: I put the straps on. I bend my knees, I breathe out, I say "and". And my arms stay where they are.
NPC: They don't hurt. They just don't believe me. # fillBar=choose_right_emoji
* [ID s7_c5_a &What does Lutz say?]
  NPC: Lutz looked at it, and at me. Then he ate his sandwich out on the stairs, for an hour and a half. He's so tactful!
* [ID s7_c5_b &Let somebody else lift it]
  NPC: There were two colleagues here at noon. And I was standing in front of it. I hadn't planned to!
* [ID s7_c5_c $price_2 &Then tonight your arms can hold me instead] # charEmoji=flushed
  CMD # pause=2
  NPC: They've just moved! Both of them!
- NPC: And where's it to go? Not into a warehouse. It's never been alone overnight.
* [ID s7_c6_a &Who needs a piano?]
  CMD # pause=3
* [ID s7_c6_b &Who hasn't got one?]
  CMD # pause=3
- NPC: There's a list on Cooper's Lane. Fourteen classes, and one that's been crossed out.
NPC: "Piano for Beginners"! # fillBar=choose_paid_price_1
NPC: All day long I carry Pianos from people who don't play to people who do! Ten years! And I've walked past this one in my socks!
* [ID s7_c7_a &Run!] # charEmoji=joy
  NPC: I'm running! I'm still in my socks!
* [ID s7_c7_b &Would she like that?]
  CMD # pause=3
  NPC: A whole class that can't play, {player_name}! She'd have hired a bus.
- NPC: The office is open until eight! They're hosing down the fish market, and I'm going straight through!
CMD # statusInactive=minutes:180
-> S8

=== S8
CMD # statusOnline
Narrator: Twenty to ten. Two very large socks are hanging over a radiator.
NPC: They're taking it! The lady in the office got out a rubber, and rubbed away the line. Quite slowly, so that the word underneath stayed on.
* [ID s8_c1_a &And how are your arms?]
  NPC: I've told them. They're thinking about it.
* [ID s8_c1_b &You did it, Benno] # charEmoji=happy
  NPC: It was the list! I only read it again.
- NPC: And they've got a teacher! Miss Tey. She's been on a list as well, for twelve years. The lady rang her up at once.
* [ID s8_c2_a &What did Miss Tey say?]
  NPC: Nothing, for a while. I held the receiver. It's lighter with two.
* [ID s8_c2_b &Does she know what the piano sounds like?]
  NPC: I've told her everything! She says that in that case it's used to beginners.
- NPC: And now I'm sitting here, and I've noticed something. You've listened to fourteen classes, a tram and a lamp.
NPC: Would you tell me something? It may be heavy. I do heavy. # fillBar=choose_paid_price_1
* [ID s8_c3_a &I act busy, so that nobody asks how I am]
  ~ busy = 1
  CMD # pause=5
  NPC: I'm not asking. I'm only moving up, so that there's room.
* [ID s8_c3_b &There's somebody I miss. I never talk about it.]
  ~ miss = 1
  CMD # pause=5
  NPC: What did they call you, when they were in a good mood?
* [ID s8_c3_c &I don't know if this is the life I wanted]
  ~ life = 1
  CMD # pause=5
  NPC: Is it heavy all the time, or only on the stairs?
- CMD # pause=4
* [ID s8_c4_a &I've never told anybody that] # charEmoji=heart
  NPC: I've got it. It isn't slipping.
* [ID s8_c4_b &That was less bad than I'd thought]
  NPC: It's only ever the first step. Then it's the same one again.
* [ID s8_c4_c &...]
  CMD # pause=4
  NPC: I'm here. I've got the whole evening. I've never had a whole one before!
- NPC: May I ask one thing? It's from work. Where do you carry it, when you carry it?
* [ID s8_c5_a &In my throat]
  NPC: That's a narrow staircase. One goes slowly there, and one's allowed to stop.
* [ID s8_c5_b &In my stomach]
  NPC: That's the right place. Low down, and close to the body. You've been doing it well.
* [ID s8_c5_c &Between my shoulder blades]
  NPC: You can't get at it there by yourself! That takes a second person! I'm one!
- NPC: I looked for a joke to go with it. And then I stopped looking.
NPC: Thank you for telling it to me. To me! # fillBar=choose_right_emoji
CMD # pause=3
NPC: I've only just learned how it's done myself. On the way back I looked in on the Tango, in my wet socks, and told them something.
CMD # audio_message=bennov2 # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s8_c6_a &And what did they say?]
  NPC: They asked what time.
* [ID s8_c6_b &Your voice only shook at "lift"] # charEmoji=pleading_face
  NPC: It's a heavy word! Try it!
* [ID s8_c6_c $price_2 &I'd carry you as well, if it came to that] # charEmoji=blush
  CMD # pause=3
  NPC: A hundred and twelve kilos! I've read it to the sugar bowl, and we're both quite speechless.
- NPC: And then they asked how many people one needs for a Piano. I said four, if they believe in it.
* [ID s8_c7_a &And do they believe in it?]
  NPC: They wanted to know if they may bring somebody who believes in it more.
* [ID s8_c7_b &I'm coming, too]
  NPC: I'd already counted you! I counted you first!
- NPC: Saturday at ten. Would you hold the door? It's the most important job there is, and nobody ever thanks the door.
NPC: Now I'm going to sit with it for a while. I won't play. I'd only like it to see that somebody's in.
CMD # statusInactive=minutes:480
-> S9

=== S9
CMD # statusOnline
Narrator: Saturday, ten in the morning. A queue is standing on the stairs, from the third floor down to the street.
NPC: Are you here? I can't see you for all the people!
* [ID s9_c1_a &I'm standing behind a tuba] # charEmoji=joy
  NPC: Then you're on the first floor! Tell it good morning!
* [ID s9_c1_b &They've all come, Benno]
  NPC: I said "somebody who's got time", and now the bakery's shut, and the notary, and the 7 is waiting!
- NPC: They're letting you through. Mind the door! No. You ARE the door!
CMD # startCutscene # cutscene_id=bennod2 # type=date_bennod2_call
CMD # changeBG=stairwell # duration=1.5
Narrator: A brown piano under a blanket. Beside it a very large man, with his arms hanging down.
CMD # showNPC # emotion=shy
NPC: This is her. I mean, this is it. # emotion=shy
* [ID s9_c2_a &Lift a corner of the blanket]
  CMD # action
  Narrator: On the lid are the rings of thirty years of teacups. They go up from left to right.
* [ID s9_c2_b &Good morning, Hedda]
  NPC: She'd have called you something by now. Something with sugar in it. # emotion=smile
- Narrator: Madame Corbeau salutes it with her foil. Sign Language stands on every landing, because nobody can hear a thing.
NPC: I can't be at the front. They still don't believe me. # emotion=sad
* [ID s9_c3_a &Then go behind, and say "step"]
  NPC: Me? Lutz always says it. Lutz? # emotion=surprised
* [ID s9_c3_b &Lay his hand on the lid. Only that.]
  CMD # action
  Narrator: It lies there. It's a large hand. For once it doesn't have to do anything.
- Narrator: Lutz steps aside, and makes room behind the piano. Thirty people bend their knees.
NPC: And! # emotion=neutral
Narrator: It goes up. Somebody from Bookkeeping is crying.
NPC: Step! And step! And landing! # emotion=laugh
Narrator: On the second floor an old man is standing in his door, with a broom. He lets the piano pass. Then he comes along.
Narrator: At the last turn it tips. Thirty people hold their breath. And suddenly there are two more arms underneath.
* [ID s9_c4_a &Benno. Look who's carrying it.]
  NPC: Don't tell them! They haven't noticed yet! # emotion=laugh
* [ID s9_c4_b &Say nothing, and hold the door]
  CMD # action
  Narrator: He comes past, quite red in the face. "Thank you, door," he says.
* [ID s9_c4_c $price_3 &Kiss him as he comes past. He's got his hands full.]
  CMD # action
  Narrator: "Step," he says, quite hoarse. There isn't one. Thirty people lift their feet.
- CMD # changeBG=recital # duration=1.5
Narrator: The big hall on Cooper's Lane. It's standing there. Miss Tey, who teaches Piano, opens the lid and looks at Benno.
NPC: But I can't play! # emotion=surprised
Narrator: "That's what it says on the list," says Miss Tey.
Narrator: He sits down. He puts out one finger, very carefully. One note.
Narrator: It's quite still in the hall. And then, at the very back, somebody knocks on the floor with a broom.
NPC: You're dragging, Adamo! # emotion=laugh
Narrator: He's laughing, and it's running down into his collar.
CMD # endCutscene # type=date_bennod2_end # progressPoints=40
Narrator: Five past four. Bus stop, Cooper's Lane. Thirty people are rubbing their backs.
NPC: My arms have just noticed! They're shaking! They're so proud!
* [ID s9_c5_a &So, what did you learn today?] # charEmoji=heart
  CMD # pause=4
  NPC: That a Piano weighs two hundred and thirty kilos, and that it's less if you say so. # fillBar=choose_right_emoji
* [ID s9_c5_b &Give them the evening off]
  CMD # pause=2
  NPC: I'll give them to you! Would that be all right? They're very warm! # fillBar=choose_right_emoji
- NPC: The notary has gone to sleep on the stretcher! First Aid's carrying him home, for practice.
* [ID s9_c6_a &All of them together?]
  NPC: And the tuba's walking in front!
* [ID s9_c6_b &And who's carrying you?]
  CMD # pause=2
  NPC: Nobody! They're all only walking next to me! It's nearly the same!
- NPC: I'm going to lie down on the floor now, where it used to stand. Mr Adamo says I'm to do it quietly.
CMD # statusInactive=minutes:480
-> S10

=== S10
CMD # statusOnline
Narrator: Sunday, six in the evening. Third floor. Somebody has opened all the windows.
NPC: It's six, and I'm at home, and it isn't quiet!
* [ID s10_c1_a &Who's there?]
  NPC: Mr Adamo! He's eating soup and complaining about my shoes!
* [ID s10_c1_b &What's that noise?]
  NPC: That's Mr Adamo, blowing on his soup! And he's got things to say about my shoes!
- NPC: At six he didn't know what to do with the broom. So he came up with it.
CMD # pause=3
NPC: He's just told me that he can't stand music. Thirty years! He only knocked so that she'd know somebody was in.
* [ID s10_c2_a &...]
  CMD # pause=4
  NPC: Yes. I've given him some more soup.
* [ID s10_c2_b &Did she know?] # charEmoji=pleading_face
  CMD # pause=3
  NPC: On Sundays she used to roll up the carpet. So that he could hear it better.
- NPC: I've asked him what he'd like to do with the broom from now on.
* [ID s10_c3_a &And what would he like?]
  NPC: To sweep! He says that he never got round to it!
* [ID s10_c3_b &He can still knock]
  NPC: He's doing it! On the table! He drags a little!
- {busy: NPC: I've thought about what you told me. When somebody looks very busy now, I move up. Yesterday three people sat down!}
{miss: NPC: Yesterday I played one more note, for the one you miss. I didn't know which, so I took one from the middle.}
{life: NPC: I've thought about your life. I don't know either! But we can put it down on a landing and look at it. That's allowed.}
* [ID s10_c4_a &You kept it] # charEmoji=heart
  NPC: It's what I do! I've never dropped one! # fillBar=choose_right_emoji
* [ID s10_c4_b &I slept well that night]
  NPC: So did I! I had something of yours to look after! # fillBar=choose_right_emoji
- NPC: There are four dents in the floor, where it stood. Mr Adamo says that one can have them sanded out.
* [ID s10_c5_a &Leave them in]
  NPC: That's what I said! You can stand four eggs in them!
* [ID s10_c5_b &What would you like?]
  CMD # pause=3
  NPC: I lay between them last night. I fit exactly. I think they're staying.
- CMD # image=bennop5 # playerEmoji=(heart_eyes,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: That's me yesterday, in my first lesson! It's all dots! Miss Tey has turned the book the right way up for me.
NPC: And I've had a look at my timetable. It's Piano on Mondays now. I've given back Bookkeeping, I only ever slept there.
NPC: That leaves Wednesday.
* [ID s10_c6_a &And what are you learning on Wednesdays?]
  CMD # pause=3
* [ID s10_c6_b &You, with an evening off?] # charEmoji=open_mouth
  CMD # pause=3
- NPC: On Wednesdays I'm doing Nothing. # fillBar=choose_paid_price_1
NPC: It's at my place, at six. I'm told that it's quite hard at first. You keep wanting to jump up.
CMD # image=bennop7 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's what you wear for it.
NPC: It's for beginners. There's one place left.
* [ID s10_c7_a &What do I have to bring?] # charEmoji=joy
  NPC: Nothing! That's the whole class!
* [ID s10_c7_b &Put me down for it] # charEmoji=smiling_face_with_hearts
  NPC: I've written your name so large that it goes over the edge!
* [ID s10_c7_c $price_2 &I'm quite advanced. Where do the hands go?] # charEmoji=flushed
  CMD # pause=3
  NPC: I'd hoped that you'd know!
- CMD # pause=2
NPC: Then it's full.
CMD # statusOffline
-> END
