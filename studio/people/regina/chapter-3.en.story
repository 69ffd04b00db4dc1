VAR player_name = "you"
VAR character_name = "Regina"
VAR character_name_short = "Regina"
VAR umbrella = 0
VAR soup = 0
VAR cake = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Wednesday, twenty past nine at night. Rain. On the lamp posts in Rope Street hang six posters, painted by hand.
NPC: Dress rehearsal. In the first act Miss Abeling arrested Walter, and handcuffed him to the banisters.
NPC: The key's at her house. He played the rest from there.
* [ID s7_c1_a &How was he?]
  NPC: Better. He can't wander any more. We're keeping it.
* [ID s7_c1_b &Is he still there?] # charEmoji=joy
  NPC: He's having soup. Tilda has put the bowl on the fourth stair.
- NPC: It's good. I'm saying that once, and to you.
CMD # image=reginap4 # playerEmoji=(heart_eyes,choose_right_emoji)(open_mouth,choose_right_emoji)
NPC: Miss Abeling took that. As evidence.
* [ID s7_c2_a &Evidence of what?]
  NPC: Of me laughing. Walter had just tried to bow.
* [ID s7_c2_b &And in WHITE]
  NPC: Tilda ironed it. She says that one doesn't go to a comedy in mourning.
* [ID s7_c2_c $price_1 &Laugh like that tomorrow, and I'll forget to watch the play] # charEmoji=flushed
  CMD # pause=2
  NPC: You'll watch the play. You may look at me in the interval.
- NPC: Each of the neighbours says good morning to the door. From inside it says: "It's wet." The whole hall will love that.
NPC: And then somebody says good morning, and nothing comes.
CMD # pause=3
NPC: I had to go out into the corridor. And there I heard something else. They're better when I'm not in the room.
* [ID s7_c3_a &A lot better?]
  NPC: That's a brave question. By about a third.
* [ID s7_c3_b &Perhaps you listen better in a corridor]
  CMD # pause=3
  NPC: I've got nothing against that. I've been looking.
- NPC: So tomorrow I'll stand on the pavement. The hall has a door to the street. I'll hear it all, and nobody has to feel me being right.
* [ID s7_c4_a &You can't miss your own première!]
  NPC: I'll be three metres away. I've been further from people I was married to.
* [ID s7_c4_b &Is there room for two out there?] # charEmoji=blush
  CMD # pause=3
  NPC: There's an awning. I went and stood under it, on the left. It looked very empty on the right.
- NPC: One thing's still wrong. The last line. Tilda doesn't sing it any more. Now she says it to the floor.
NPC: I said: "Say it to somebody." She said: "Behind that door there's a broom." I said: "Then find somebody."
* [ID s7_c5_a &That's a good note]
  NPC: It's the best I've given in years. I've no idea how one does it.
* [ID s7_c5_b &What did she say?]
  NPC: Nothing. She looked at me for a long time. Then she gave me soup.
- NPC: And there's this. Sixty chairs. Twenty-two of them are reserved, all in one name. Ferrant.
Player: Who's Ferrant?
CMD # pause=4
NPC: The cloakroom. At the Harbour Theatre. # fillBar=choose_paid_price_1
* [ID s7_c6_a &All twenty-two are coming?] # charEmoji=scream
  NPC: Unless she's got a very large family.
* [ID s7_c6_b &What do they want?]
  NPC: I know what I'd want. I'd want to see whether the old people are all right.
- NPC: I could open the letter now. Then I'd know what face to wear.
* [ID s7_c7_a &Wear the one you've got]
  CMD # pause=2
  NPC: It's forty-six. It's been left out in the rain. All right.
* [ID s7_c7_b &Not tonight. Eat something.]
  ~ soup = 1
  NPC: You sound like Tilda. I'm eating her soup.
- NPC: This is what I told them at the end. Walter wanted it on the telephone, for his left ear.
CMD # audio_message=reginav3 # playerEmoji=(clapping_hands,choose_right_emoji)(heart,choose_right_emoji)
NPC: Half past seven. The Seamen's Hall, the side with the awning. # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:1200
-> S8

=== S8
CMD # statusOnline
Narrator: Thursday, ten past seven in the evening. It has stopped raining. Rope Street shines.
NPC: They're going in. I'm behind a van.
* [ID s8_c1_a &What sort of van?]
  NPC: Fish. Don't ask me to come out, I've only just got used to it.
* [ID s8_c1_b &Who are you hiding from?]
  NPC: From a woman of one metre fifty who's taken my coat every day for fourteen years.
- {soup: NPC: I've had soup again, since you insist. Now it's nervous, too.}
NPC: Walter has put in his good teeth. Miss Abeling has brought two keys.
NPC: I told Tilda to breathe. She told me to breathe. Neither of us took the note.
* [ID s8_c2_a &I'm nearly there] # charEmoji=heart
  NPC: I know. I can see your tram. It's lit very badly, and I've never been so pleased with a tram.
* [ID s8_c2_b &Shall I bring something?]
  ~ umbrella = 1
  NPC: An umbrella. Then we'd have a reason to stand close together.
* [ID s8_c2_c $price_2 &Come out from behind the fish. I want to see you come on.] # charEmoji=flushed
  CMD # pause=2
  NPC: One comes on because one wants something.
  NPC: I'm coming.
- CMD # startCutscene # cutscene_id=reginad2 # type=date_reginad2_call
CMD # changeBG=cafe # duration=1.5
Narrator: Half past eight. Behind the door to the street sixty people are laughing. Out here it's only the two of you, and a drip.
CMD # showNPC # emotion=sad
NPC: Now he's on the stairs. Now the nose. # emotion=neutral
Narrator: Inside a chain rattles. Somebody shrieks with pleasure.
NPC: She scratched it! # emotion=laugh
* [ID s8_c3_a &Open an umbrella over the two of you]
  CMD # action
  Narrator: "It isn't raining," she says. You leave it up. She moves in underneath.
* [ID s8_c3_b &Put your hand into her coat pocket, next to hers]
  CMD # action
  Narrator: There's an envelope in there already. The three of you fit, just.
- Narrator: She says all the parts along with them, without a sound. For Miss Abeling she squares her shoulders.
Narrator: "Good morning," says somebody in there, to a door. Nothing comes. Sixty people stop breathing.
NPC: Now. She opens. The last line. # emotion=sad
Narrator: It doesn't come. At the end of the street a whole tram goes by.
* [ID s8_c4_a &"Go in and help her"]
  NPC: No. It's hers. # emotion=sad
  Narrator: It's the hardest note that she's ever given herself.
* [ID s8_c4_b &Say nothing, and stay]
  CMD # action
  Narrator: She has got hold of your sleeve. She'd be surprised to hear it.
- Narrator: Then there are steps. They aren't on the stage. They come through the hall, in flat shoes that have done forty years of stairs.
Narrator: The door to the street opens. Light falls on the wet stones. There's Tilda Brenner, in her apron, and behind her sixty faces.
Narrator: She looks at Regina. She doesn't sing it.
Narrator: "Come in," she says. "It's only me."
NPC: I believe you. # emotion=shy
* [ID s8_c5_a &Give her a very small push]
  CMD # action
  Narrator: She goes in. On the threshold she turns round, to see whether you're coming. You're coming.
* [ID s8_c5_b &Take her hand and go in with her]
  CMD # action
  Narrator: On the threshold you both stop to let the other go first. In the end Tilda pulls.
* [ID s8_c5_c $price_3 &Kiss her first, in front of all sixty]
  CMD # action
  Narrator: Somebody blows a whistle. Miss Abeling has brought one of those as well.
- CMD # hideNPC
Narrator: Inside nobody's clapping yet. A very small woman has stood up, and is holding out both arms. It's habit. "Your coat, Mrs Falk."
Narrator: Regina undoes it. It takes her a while. A corner of an envelope is sticking out of the pocket. Mrs Ferrant sees that it's still shut.
Narrator: It's Tilda who takes it out. She wipes it on her apron, and holds it out with the name on top. "Falk?" she says. "Post."
Narrator: Then she scratches her nose. Walter comes on. And now they clap.
CMD # endCutscene # type=date_reginad2_end # progressPoints=40
Narrator: Half past midnight. You're home. In Rope Street somebody is taking down the posters, to keep them.
NPC: She found somebody. She walked right through the hall, opened the door to the street, and said it to me.
CMD # image=reginap6 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: And this is what I look like with flowers. I've always sent them back.
{umbrella: NPC: The umbrella's in my kitchen. Open. I can't make it stop.}
* [ID s8_c6_a &You look startled]
  NPC: They were heavier than I'd thought. So was being glad.
* [ID s8_c6_b &Did you tell the author how good it is?]
  NPC: I did. He said: "The lift could have come sooner."
- NPC: I've had post, too. By hand, with a ring at the door. This time I was in.
NPC: I'm going to take my shoes off, and then I'm going to read it. Don't say anything kind. Just don't go. # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:15
-> S9

=== S9
CMD # statusOnline
Narrator: One in the morning. Two kitchens with their lights on, a tram line apart.
NPC: I've opened it. With the bread knife. There's butter on it now.
* [ID s9_c1_a &I'm here] # charEmoji=heart
  NPC: Good. Stay like that.
* [ID s9_c1_b &Do you want to read it to me?]
  NPC: I want to see whether I can say it without directing it.
- NPC: It's still folded. I'm holding it shut with my thumb.
* [ID s9_c2_a &Take your time]
  NPC: I've been taking it since March.
* [ID s9_c2_b &What are you afraid of?]
  CMD # pause=3
  NPC: That it's well written.
- NPC: "Dear Regina."
NPC: That's one word more than I'd expected.
NPC: "You always say: tell me to my face. In fourteen years not one of us has dared to."
NPC: "That's the reason. There isn't another."
CMD # pause=5
NPC: Then come the names. # fillBar=choose_paid_price_1
* [ID s9_c3_a &...]
  CMD # pause=4
  NPC: Yes.
* [ID s9_c3_b &That's all?]
  NPC: That's all. I've been carrying four lines about since March. I'd thought it was a book.
- NPC: They've signed in the order of the curtain call. Even for this.
* [ID s9_c4_a &Who comes first?]
  NPC: The smallest part. That was my rule. It's a good rule.
* [ID s9_c4_b &They learned that from you]
  CMD # pause=3
  NPC: Yes. Nobody pushes in. I'm sitting here being sacked, and I'm proud of them.
- NPC: I was ready for "cruel". I was ready for "unfair". I had an answer to that one, with dates.
NPC: They don't say that I was wrong. They say that nobody could have told me.
* [ID s9_c5_a &I've told you]
  CMD # pause=3
  NPC: Yes. From the second message on. I thought you were being insolent. You were being company.
* [ID s9_c5_b &Is it true?]
  CMD # pause=3
  NPC: I've listened for it, all the way through. There's not one false word. I'd have cut nothing.
- NPC: There's one more line. Right at the bottom, in a different pen. It's the cloakroom.
NPC: "You never once said good morning."
CMD # pause=5
NPC: I gave her my coat every day for fourteen years. I always looked at the coat.
* [ID s9_c6_a &She held out her arms for it tonight]
  CMD # pause=3
  NPC: And I don't know what colour her eyes are. I know her hangers.
* [ID s9_c6_b &And what do you do now?]
  NPC: I'd usually say: "Next."
  CMD # pause=2
  NPC: I'll stay on this page for a bit.
- NPC: I've tried to lay the letter flat. It folds itself up again. It's got used to the pocket.
* [ID s9_c7_a &So had you]
  CMD # pause=2
  NPC: That was sharp. Leave it in.
* [ID s9_c7_b &Put something on it]
  NPC: The butter. Now it's listening.
- NPC: I've washed my face. I'm showing you, so that you know who's talking.
CMD # image=reginap7 # playerEmoji=(pleading_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s9_c8_a &Without any lighting?] # charEmoji=blush
  NPC: Only the refrigerator. It's kinder than I'd thought.
* [ID s9_c8_b &That dressing gown has been badly tied]
  CMD # pause=2
  NPC: I'm open to notes.
* [ID s9_c8_c $price_3 &I want to know what you're like when nobody's right] # charEmoji=flushed
  CMD # pause=4
  NPC: So do I. I'd need a second person for that.
- NPC: I've got a scene for you. It's short. It hasn't been rehearsed.
CMD # audio_message=reginav4 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
Player: Shall I come?
NPC: It's one in the morning.
Player: Is your light on?
CMD # pause=4
NPC: Yes. # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:360
-> S10

=== S10
CMD # statusOnline
Narrator: Twenty-five past seven. You wake up in a bed that isn't yours. On the other pillow there's a note, in pencil: "You breathe very well."
NPC: I'm at the stage door.
NPC: Not opposite. At it.
* [ID s10_c1_a &What are you doing there?]
  NPC: Standing. It's colder without the window, and one sees their faces.
* [ID s10_c1_b &Have you got a pencil with you?] # charEmoji=joy
  NPC: It's on your pillow. I've got both hands free. It's dreadful.
- NPC: There's the first one. Wait.
CMD # pause=5
NPC: I've said it.
Player: Good morning?
NPC: To the lighting. He dropped his sandwich.
* [ID s10_c2_a &Did he answer?]
  NPC: He said "Morning" to the sandwich. I'll take it.
* [ID s10_c2_b &One down, twenty-one to go]
  NPC: No. I did that for fourteen years, seeing twenty-two. They come one at a time.
- NPC: Juliet walked into the door frame. The prompter said it back before I'd finished. She can't help it.
NPC: And one of them asked if I was ill.
* [ID s10_c3_a &And are you?]
  NPC: I'm warm, and I slept for four hours, and somebody had my arm. I didn't go into it.
* [ID s10_c3_b &They'll get used to it]
  NPC: I hope not. One only hears it as long as one isn't used to it.
- NPC: They've got a new director. He tells them that they're wonderful.
Player: Oh dear.
NPC: I give it until spring. I didn't say so. I've bitten through my scarf.
* [ID s10_c4_a &Do you want it back? The theatre?]
  CMD # pause=4
  NPC: No. I'd thought that I'd have to think. I've got rehearsal on Thursday.
* [ID s10_c4_b &I'm proud of you] # charEmoji=flushed
  CMD # pause=3
  NPC: I had a note on that. I've swallowed it. Say it again some time.
- NPC: The cloakroom comes last. She had her arms full of hangers. I held the door.
NPC: I said: "Good morning, Mrs Ferrant."
CMD # pause=5
NPC: They're grey. Her eyes.
NPC: She said: "Morning, Regina. It's wet."
CMD # pause=3
NPC: The sun's shining. # fillBar=choose_paid_price_1
* [ID s10_c5_a &She answered] # charEmoji=heart
  NPC: Yes. I'm told that's what it's for.
* [ID s10_c5_b &She was listening to the play]
  NPC: To every word. I'd like to tell Tilda. I'd like to tell you first.
- NPC: Ten o'clock, at the Prompter. I asked you that once, and cancelled after five minutes.
CMD # pause=5
NPC: You see. Nothing happened.
* [ID s10_c6_a &I was holding my breath]
  NPC: Don't. You're so good at it.
* [ID s10_c6_b &Tell Timo to keep some cake]
  ~ cake = 1
  NPC: He's done it already. I thanked him, and he brought the bill. It's a reflex.
- NPC: So that you don't walk past me.
CMD # image=reginap8 # playerEmoji=(heart_eyes,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
* [ID s10_c7_a &Where's your coat?]
  NPC: With Mrs Ferrant. She's mending the pocket. It had too much in it.
* [ID s10_c7_b &I'd know you anywhere] # charEmoji=heart
  NPC: I believed that.
* [ID s10_c7_c $price_2 &I've got a note: come closer] # charEmoji=flushed
  NPC: Accepted. I'll do it when you're through the door.
- Narrator: Ten o'clock. Quay Street. The chair at the window, the one that looks at the stage door, is empty.
Narrator: She's sitting in the other one, with her back to it. From there one sees the tram stop, and who gets off.
{cake: Narrator: On the table there are two forks, and one piece of cake.}
Narrator: You go in. The bell over the door rings. She stands up, and breathes in.
Narrator: She has said it twenty-two times this morning. That's no help to her now.
CMD # pause=3
NPC: Good morning.
CMD # pause=3
* [ID s10_c8_a &Good morning, Regina] # charEmoji=heart
  CMD # pause=2
* [ID s10_c8_b &Morning. It's wet.] # charEmoji=heart
  CMD # pause=2
- NPC: There you are. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END
