VAR player_name = "my sitter"
VAR character_name = "Leander"
VAR character_name_short = "Leander"
VAR truth = 0
VAR aunt = 0
VAR run = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Thursday, ten to four. The light is still good. Nobody's using it.
NPC: I've got one great-aunt too many.
* [ID s4_c1_a &You can never have too many]
  NPC: That's what I said. To both families.
* [ID s4_c1_b &Philippine? With the beetles?]
  NPC: You remembered the beetles. I could kiss you for that. I'll put it on the list.
* [ID s4_c1_c &Tell me. I'm sitting still.] # charEmoji=smile
  NPC: For once you needn't. Walk up and down, like me.
- NPC: She's hanging at the Quists', in green silk. Last night they gave a dinner for her. They'd invited the Hallbergs.
NPC: And Mrs Hallberg put down her glass, and said, "That's our Aunt Cecily."
* [ID s4_c2_a &You've sold the same aunt twice?!] # charEmoji=joy
  NPC: No! Cecily's blonde, in grey, with a harp. They're four years and thirty kilos apart.
* [ID s4_c2_b &How did she know?]
  CMD # pause=3
  NPC: She couldn't say. She said, "I'd know her anywhere." She's looked at her over breakfast for four years.
- NPC: Now they think they're related. They've embraced. One of them's been crying. They want to find the castle.
* [ID s4_c3_a &What castle?]
  NPC: There was some room left at the back. I'd put in a tower. I do that when I'm in a good mood.
* [ID s4_c3_b &But that's rather lovely]
  NPC: It is. Until Saturday, when the man from the archive comes.
* [ID s4_c3_c $price_1 &Come here. You've got grey silk on your forehead.]
  CMD # pause=3
  NPC: I've stopped in front of the mirror. You're right. How long have you known my forehead?
- NPC: I told them at the time, both of them. "She's invented." It's on the bill. They've framed the bill as well. It hangs behind the picture.
* [ID s4_c4_a &Then tell them again]
  ~ truth = 1
  CMD # pause=3
  NPC: I'd be taking an aunt away from ten people. Have you ever done that?
* [ID s4_c4_b &Let them have each other]
  ~ aunt = 1
  CMD # pause=3
  NPC: That's my wish, too. Only it stands on a tower that isn't there.
* [ID s4_c4_c &Can you get to the harbour by the back door?]
  ~ run = 1
  NPC: I looked. It leads to the frame-maker's, and he's an honest man.
- NPC: What I don't understand is how she could have seen it. I paint each of them from scratch. Another nose. Another century.
* [ID s4_c5_a &Send me the two of them]
  CMD # pause=3
  NPC: You'd look? Not many people look at my aunts. They only ever ask who they were.
* [ID s4_c5_b &Perhaps she recognised you in them] # charEmoji=open_mouth
  CMD # pause=4
  NPC: That would be worse than a swindle.
- NPC: My gallery's closing on Saturday. Ruth's retiring. As a farewell she's hanging all the ancestors she can borrow. Forty-four.
CMD # image=leanderp3 # playerEmoji=(pleading_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s4_c6_a &Why are you standing in the street?]
  NPC: I'm taking a rest. Admiral Osric's leaning against my leg. He's never seen the sea. Nor has the family.
* [ID s4_c6_b &Will the Quists be there?]
  NPC: And the Hallbergs. And the archive. And there'll be cheese on sticks.
- NPC: I'd like to have somebody there who's alive. Would you come? # fillBar=choose_paid_price_1
* [ID s4_c7_a &As what?]
  CMD # pause=3
  NPC: As the only person in the room I haven't made up.
* [ID s4_c7_b &Yes] # charEmoji=blush
  CMD # pause=3
  NPC: I've sat down. I've been standing since last night.
* [ID s4_c7_c $price_2 &Only if you look at me the way you do on canvas]
  CMD # pause=4
  NPC: On canvas there's a metre and a half between us.
- NPC: I'm going back up to you. You're standing in the window. I'd like to do something to your ear before it gets dark.
CMD # statusInactive=minutes:600
-> S5

=== S5
CMD # statusOnline
Narrator: Friday, a quarter past ten at night. There's no daylight. He's writing all the same.
NPC: I never write after dark. You'll have to excuse the colours.
* [ID s5_c1_a &What's happened?]
  CMD # pause=3
  NPC: I've hung them up. All forty-four. And then I was alone with them.
* [ID s5_c1_b &I like you without light] # charEmoji=blush
  CMD # pause=3
  NPC: I can't see where I end.
- {truth: NPC: "Then tell them again," you said. I've been practising it on Admiral Osric. He's taking it well.}
{aunt: NPC: "Let them have each other," you said. I've hung the Quists and the Hallbergs side by side.}
{run: NPC: You asked about the back door. The frame-maker's bricked it up. He says he knows me.}
NPC: They look at you. I've given them very good eyes. Forty-four people who all know I haven't got a grandmother, either.
* [ID s5_c2_a &Not one?]
  CMD # pause=3
  NPC: There was a home, in Cassa. Clean. There was a picture of a lake in the corridor.
* [ID s5_c2_b &So that's why you can do it so well] # charEmoji=pleading_face
  CMD # pause=4
  NPC: I painted my first one at the age of eight. On the back of a menu. She had a hat, and said I was to put on a scarf.
- NPC: It's nothing to be sad about. Do you know how many people I've given somebody to look like?
* [ID s5_c3_a &Forty-four, at least]
  CMD # pause=3
  NPC: A hundred and twelve. But thank you for counting.
* [ID s5_c3_b &And who do you look like?]
  CMD # pause=5
  NPC: At the moment, like somebody who's been asked that.
* [ID s5_c3_c $price_2 &Like somebody I'd put a scarf on]
  CMD # pause=4
  NPC: I've got one here. I've put it on. It's only a paint rag, but it's long.
- NPC: I've taken a picture of the wall for you. Would you look? I'd like to know what Mrs Hallberg saw.
CMD # image=leanderp4 # playerEmoji=(open_mouth,choose_right_emoji)(heart,choose_right_emoji)
* [ID s5_c4_a &Wait. Let me look at them one by one.]
  CMD # pause=5
* [ID s5_c4_b &You're standing in front of them] # charEmoji=joy
  NPC: Sorry. I wanted to be in the family photograph. Look past my ear.
  CMD # pause=5
- Player: Leander. They've all got the same mouth.
CMD # pause=6
NPC: No. # fillBar=choose_paid_price_1
* [ID s5_c5_a &The admiral, too. Under the moustache.]
  CMD # pause=5
* [ID s5_c5_b &Every single one]
  CMD # pause=5
- Narrator: For four minutes nothing comes.
NPC: I've been along the whole wall with a candle. It's true.
NPC: It's only got one. My hand. It's only got one mouth, and I didn't know. # id=s5_m1 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji)
* [ID s5_c6_a &Whose is it?]
  CMD # pause=4
  NPC: Vera's.
* [ID s5_c6_b &You don't have to tell me]
  CMD # pause=4
  NPC: Vera. There. It isn't even difficult to say.
- NPC: Six years ago. I painted her for a whole winter. And in March I did the mouth, and it was right. It was the best thing I'd ever done.
NPC: She looked at it. She said, "That's me." And then she put on her coat.
* [ID s5_c7_a &And you've thought ever since that it was the mouth]
  CMD # pause=5
  NPC: What else was it? Everything else had been finished for weeks.
* [ID s5_c7_b &Did you ask her why?] # charEmoji=open_mouth
  CMD # pause=5
  NPC: I was washing the brushes.
* [ID s5_c7_c &...]
  CMD # pause=5
  NPC: Yes. That's how it was in the room, too.
- NPC: And since then I've given her to a hundred and twelve families. She hangs in every better hall in Tarrow. And tomorrow they're all coming.
* [ID s5_c8_a &I'll be there as well] # charEmoji=heart
  CMD # pause=3
  NPC: Would you wear something with sleeves? I may have to hold on to it. # fillBar=choose_paid_price_1
* [ID s5_c8_b &At last they'll all be in the same room]
  CMD # pause=3
  NPC: You're a dangerous person. You look just as I do, only you say it. # fillBar=choose_paid_price_1
- NPC: I'm blowing out the candle. They're still smiling. Each of them the same way.
CMD # statusInactive=minutes:600
-> S6

=== S6
CMD # statusOnline
Narrator: Saturday, five to six. In front of the gallery two families are arguing about who may hold the door for the other.
NPC: They've brought flowers for each other. I'm behind Admiral Osric.
* [ID s6_c1_a &I can see your shoes]
  NPC: Then everybody can. Come in and stand in front of them, please.
* [ID s6_c1_b &I've dressed up for them]
  CMD # pause=2
  NPC: Thank you. I've washed. There's only a little cobalt left.
- CMD # startCutscene # cutscene_id=leanderd1 # type=date_leanderd1_call
CMD # changeBG=portraits # duration=1.5
Narrator: Forty-four people in gold frames, and sixty without. In the middle, a man who's looking for you by the shoulder first.
CMD # showNPC # emotion=shy
NPC: That's it. That's exactly the left one. # emotion=smile
* [ID s6_c2_a &Let him look]
  CMD # action
  Narrator: He takes his time. Then he nods, like a man who's been told the truth.
* [ID s6_c2_b &Look at him just as long]
  CMD # action
  Narrator: At some point he's the one who turns red. It goes well with the cobalt.
* [ID s6_c2_c $price_3 &Move the collar a little to the side]
  CMD # action
  Narrator: Behind him a lady asks what period that is. "The present," he says, quite hoarse.
- Narrator: Somebody taps on a glass. It's the gentleman from the archive. He has found no castle, no count, and no beetles.
NPC: May I? # emotion=neutral
Narrator: He's asking you, not the gentleman.
* [ID s6_c3_a &Nod]
  CMD # action
  Narrator: He takes your sleeve between two fingers. He'll hold on to it the whole time.
* [ID s6_c3_b &Tell them what you told me]
  NPC: All of it? # emotion=surprised
  Narrator: "All of it," you say. He takes your sleeve between two fingers.
- NPC: They're invented. All of them. It says so on the bill. # emotion=neutral
NPC: But they've all got one thing from somebody who's lived. You've known it for years. Look at the mouth. # emotion=sad
Narrator: Sixty people step up to forty-four pictures. It gets very quiet, from the outside in.
* [ID s6_c4_a &Look at Mrs Hallberg]
  CMD # action
  Narrator: She's standing between Cecily and Philippine. "Then we're related after all," she says. "By the mouth."
* [ID s6_c4_b &Look at him]
  CMD # action
  Narrator: He's looking at the door. Somebody ought to come in now, or go. "By the mouth," says Mrs Hallberg. "Well, then."
- Narrator: And then an old Mr Quist begins to laugh, and he has had that mouth for years without knowing it. People do grow alike.
NPC: They aren't giving them back. Not one. # emotion=surprised
* [ID s6_c5_a &You've made a family, Leander]
  NPC: With one person in it who left. # emotion=sad
  Narrator: "There's always one," says Ruth, and hands him a piece of cheese.
* [ID s6_c5_b &Take a cheese stick and hold it out to him]
  CMD # action
  Narrator: He eats it out of your hand. It isn't planned. Both families look at the ceiling.
- Narrator: At nine Ruth puts out the light, for the last time. The two of you are still sitting on the floor, under the admiral.
NPC: I don't know your mouth at all. I've been avoiding it all evening. # emotion=shy
* [ID s6_c6_a &Kiss him]
  CMD # action
  Narrator: It's dark. He keeps his eyes shut all the same. He's learning it by heart.
* [ID s6_c6_b &Put his finger on it]
  CMD # action
  Narrator: He goes along it once, from left to right, like the first line of a letter.
* [ID s6_c6_c &It'll still be there tomorrow]
  NPC: You say that so calmly. # emotion=surprised
- CMD # hideNPC
CMD # endCutscene # type=date_leanderd1_end # progressPoints=40
Narrator: Ten to one at night. In a window at the top of the house somebody has lit every lamp there is.
CMD # image=leanderp8 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: It's warm, with all the lamps.
NPC: I've turned them round. All twenty-six. They're standing here without a mouth, and looking at me. They aren't cross at all.
* [ID s6_c7_a &And me?]
  CMD # pause=3
  NPC: You're in the middle. You're the only one that's still wet.
* [ID s6_c7_b &Good evening to everybody] # charEmoji=joy
  CMD # pause=2
  NPC: They can't answer. They're waving.
- NPC: I'm introducing myself to them. It was about time.
CMD # audio_message=leanderv3 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: I've bought you a ticket. For the tram. It's for afterwards. # fillBar=choose_paid_price_1
Player: After what?
CMD # pause=5
NPC: I want to finish you.
CMD # statusOffline
-> END
