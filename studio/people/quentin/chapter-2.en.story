VAR player_name = "reader"
VAR character_name = "Quentin"
VAR character_name_short = "Quentin"
VAR looked = 0
VAR leaf = 0
-> S4

=== S4
CMD # statusOnline
Narrator: The next day, a quarter past seven in the evening. Above the betting shop a light goes on.
NPC: I've bought a new folder.
NPC: Theories as to why a man who's been accepted moves across the water. I have three, in order of how much I dislike him.
NPC: A, he took fright. B, it really was about stairs. C, he never looked at the index.
* [ID s4_c1_a &A. People do.]
  NPC: They do. I once changed bakers because the woman had learned my name.
* [ID s4_c1_b &B would be very funny] # charEmoji=joy
  NPC: He'd have thought she was keen on the slab.
* [ID s4_c1_c &Not C. He'd have looked every day.] # charEmoji=smile
  ~ looked = 1
  NPC: You've a soft spot for him. I shall watch that.
- NPC: I took her a cake today, and sat in her kitchen being subtle.
CMD # image=quentinp2 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: She took that. She says it's how I look when I'm being subtle.
NPC: I said "Common landing". She missed the end of a race.
* [ID s4_c2_a &What did she say?]
  NPC: "Ass", "blockhead" and "cretin". She was too upset to go on to D.
* [ID s4_c2_b &That wasn't subtle]
  NPC: I said it into the cake.
- NPC: Then she told me. The day the book came out, she wore a green dress to the office.
NPC: He unwrapped his copy. He turned straight to the back. She watched him run his finger down the last column.
NPC: He closed it and said, "Thank you, Miss Pell. That's perfectly clear." # fillBar=choose_right_emoji
{looked: NPC: So you were right, he looked. I wish you hadn't been.|NPC: So much for C.}
* [ID s4_c3_a &And she never asked him why?]
  NPC: She'd given her opinion. She doesn't repeat entries.
* [ID s4_c3_b &Poor green dress] # charEmoji=sad_pensive_face
  NPC: It's a cushion now. I was sitting on it.
* [ID s4_c3_c $price_2 &I'd have come round the desk] # charEmoji=flushed
  NPC: I've just looked at my desk. It's very easy to get round. I mention it as furniture.
- NPC: She has never opened a copy since, apart from her own, and that's only the proofs, which she had bound.
NPC: So it's A, and he's a worm. I'll do the measurements for the printer tomorrow, and we'll say no more about him.
CMD # statusInactive=minutes:1200
-> S5

=== S5
CMD # statusOnline
Narrator: Thursday. Nothing has happened since the post came.
NPC: A dull day, I'm glad to say. I've been describing the book for the catalogue. I'll share it, as you seem to like me regardless.
NPC: Green cloth. Eighty plates, all of stairs. 321 pages. Smells of her cigars.
NPC: I also corrected the city library, which has it down as 320. That's my treat for the week.
* [ID s5_c1_a &Do you often write to the library?]
  NPC: They have a tray for me.
* [ID s5_c1_b &What else do you do for treats?] # charEmoji=blush
  NPC: I look up my friends in other people's memoirs. And lately there's a thing my telephone does.
- NPC: They've had the nerve to reply. They say that they've counted, and that it couldn't be 321, because books come in sixteens.
NPC: Which is true. One big sheet, folded. For a single page more you'd have to pay for a whole new sheet.
NPC: But I have it here in my hand. People are so stubborn.
* [ID s5_c2_a &What's on page 321?]
  ~ leaf = 1
  NPC: Hardly anything. The end of the index ran over. It's just the one
* [ID s5_c2_b &Yours is the proofs. Theirs is the real book.] # charEmoji=face_with_monocle
  ~ leaf = 1
  NPC: It makes no difference. There's hardly anything on 321, only the one
* [ID s5_c2_c &Libraries do make mistakes]
  NPC: Thank you. And over such a trifle. There's nothing on 321 but the one
- CMD # pause=5
NPC: line. # fillBar=choose_right_emoji
Player: Which line, Quentin?
NPC: You know which line.
NPC: Some printer looked at a whole sheet of paper with one short line on it, and thought of the ratepayers.
{leaf: NPC: That's twice. I lay things in front of you like a cat, with no idea what they are.|NPC: You agreed with me so kindly that I heard how I sounded.}
* [ID s5_c3_a &Then he isn't a worm]
  NPC: I've already made the card. I'll have to put "Worm, not a".
* [ID s5_c3_b &We need to see the copy he had] # charEmoji=blush
  NPC: You say "we" very easily. No, go on doing it.
- NPC: The library's copy came from the engineer's office. It's in the basement, and they open the basement tomorrow at six.
CMD # audio_message=quentinv2 # playerEmoji=(heart,choose_right_emoji)(blush,choose_right_emoji)
NPC: I'll need somebody to hold the ladder, and to be there if I have to apologise to a librarian.
CMD # statusInactive=minutes:1200
-> S6

=== S6
CMD # statusOnline
Narrator: Twenty to six. A caretaker's unlocking the library basement, and looks surprised at himself.
CMD # image=quentinp3 # playerEmoji=(sunglasses,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: I'm early. I'm standing under "Municipal". It's where I'm at my best.
* [ID s6_c1_a &Have you apologised yet?]
  NPC: I said that there might be something in what they say. They're having it framed.
* [ID s6_c1_b &Don't open it without me] # charEmoji=blush
  NPC: I wouldn't know what I was looking at.
- CMD # startCutscene # cutscene_id=quentind2 # type=date_quentind2_call
CMD # changeBG=library # duration=1.5
Narrator: The lowest floor of the city library. The lights are on a timer, and give you three minutes at a go.
CMD # showNPC # emotion=smile
NPC: Last borrowed: never. I feel I know it already. # emotion=smile
Narrator: He comes down the ladder with a green book. On the flyleaf, in square letters: E. Voss.
* [ID s6_c2_a &Let it fall open by itself]
  CMD # action
  Narrator: It goes straight to the last page, like a dog to a door.
* [ID s6_c2_b &Open it from the back]
  CMD # action
  Narrator: He makes a small sound. You'll learn later that this was the moment.
- Narrator: Page 320. "Winter, salt in, 140." After that, the cover.
Narrator: The paper is grey from one finger. Further up the index there are pencil dots, very neat, where he tried other places.
NPC: "Landing". "Opinion". He's tried "Perhaps". # emotion=sad
NPC: He's tried "No". He'd have settled for no. He thought she'd read it and not found it worth an entry. # emotion=sad
Narrator: The lights go out. Neither of you goes to the switch.
CMD # hideNPC
Narrator: "It's what I would have done," says the dark. "Said thank you, and moved to Norrey. I'd have thought it was manners."
* [ID s6_c3_a &Find his hand]
  CMD # action
  Narrator: It's under "Paving", holding on to the shelf. It lets go of the shelf.
* [ID s6_c3_b $price_3 &Find his mouth]
  CMD # action
  Narrator: You get his glasses first. "See below," he says.
- Narrator: A librarian presses the switch. Something has slid out of Quentin's jacket: a bundle of small cards, in a rubber band.
CMD # showNPC # emotion=surprised
NPC: Those are work. # emotion=surprised
Narrator: The top one has your name on it. He's very quick, for a man who sits down all day.
CMD # endCutscene # type=date_quentind2_end # progressPoints=40
Narrator: Ten at night. There's fifty years' dust on your fingers.
NPC: Thank you for holding the ladder, and so on. Particularly the so on.
* [ID s6_c4_a &What's on the cards?]
  NPC: Lines. Faint blue ones. They come like that.
* [ID s6_c4_b &I didn't see any cards] # charEmoji=heart
  NPC: That's the handsomest lie I've been told. It'll go on a card.
- NPC: I have to tell her tomorrow. There's a difficulty, and it isn't the one you'd think.
NPC: She was given room for four hundred lines. It's the first thing she taught me: never, ever run over.
NPC: I've counted. It's four hundred and one. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:1140
-> S7

=== S7
CMD # statusOnline
Narrator: The next evening. They're leading the dogs home across the square, one by one.
NPC: I've told her.
NPC: I put the two books side by side on the table, open at the back, and went and looked at her sink.
* [ID s7_c1_a &How long for?]
  NPC: Two races.
* [ID s7_c1_b &Did she swear?]
  NPC: No. It was dreadful.
- NPC: She said: "I could have cut 'Moss'."
NPC: She'd had exactly four hundred. She put the last one in on the morning it went off, and for once in her life she didn't count again.
NPC: She says she was in a state. She says she walked into a hatstand and thanked it.
* [ID s7_c2_a &It was the printer's fault, not hers] # charEmoji=heart
  NPC: I tried that. She said a printer is a form of weather.
* [ID s7_c2_b &Was it right to tell her?] # charEmoji=sad_pensive_face
  NPC: I asked. She said she'd rather have been stupid than not wanted. Then she said it was close.
* [ID s7_c2_c $price_2 &And who's looking after you tonight?] # charEmoji=heart
  CMD # pause=3
  NPC: I hadn't a heading for that. It appears to be you.
- Player: Is he still alive?
NPC: He'd be eighty-nine. He isn't in the telephone book, and the Norrey works department says that he "left us" years ago.
NPC: She's told me to strike the line out of the new edition. She says that it refers to nothing. # fillBar=choose_right_emoji
CMD # image=quentinp4 # playerEmoji=(hugging_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: I walked home by the long way. It's rather a good evening, which I thought tactless.
NPC: The new proofs come on Monday. I've sharpened the pencil. I've sharpened it until there's not much left to do it with.
CMD # statusOffline
-> END
