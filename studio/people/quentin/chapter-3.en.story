VAR player_name = "reader"
VAR character_name = "Quentin"
VAR character_name_short = "Quentin"
VAR very = 0
VAR word = 0
-> S8

=== S8
CMD # statusOnline
Narrator: Monday, half past nine. The postman has brought something flat.
NPC: The proofs have come. I haven't struck it out yet. I'm doing the other four hundred first, slowly, like a child with a sprout.
NPC: It should be easy. The customer's orders were that nothing is to be changed. Same type, same pages.
* [ID s8_c1_a &Who is the customer?]
  NPC: The publisher doesn't know. It's paid for by postal order. I assumed a society. There's a society for everything.
* [ID s8_c1_b &Who on earth wants more of this book?]
  NPC: Somebody who pays by postal order, and gives no name. I wouldn't either.
- NPC: They can't be expecting a rush. The print run is two.
NPC: And they insisted that the index be "looked over by the original compiler, if convenient". She passed it to me unopened.
NPC: And even so they've botched it. One line has slipped over on to 213. I'll send you the place, so that you can be annoyed with me.
NPC: "...might not be brought to a common landing. Even at this very late date. The author would be glad of an opinion."
* [ID s8_c2_a &"Very". That wasn't there before.] # charEmoji=open_mouth
  ~ very = 1
  NPC: Wasn't it? No. "Even at this late date." Who would put in a
* [ID s8_c2_b &Two copies, Quentin. Count the people.] # charEmoji=open_mouth
  NPC: One for the customer, and one for... And there's a word more. It never said "very".
* [ID s8_c2_c &Why would a line slip, if nothing's changed?]
  NPC: It wouldn't. There would have to be a word more. There is. It says "very".
- CMD # pause=4
NPC: He's alive.
NPC: He's asking again. He's had three hundred and twenty pages reset, by hand, to put in one word. # id=s8_m1 # playerEmoji=(sob,choose_right_emoji)(heart_eyes,choose_right_emoji) # fillBar=choose_paid_price_1
Player: They said that he'd left them.
NPC: He'd retired. I must stop ringing people who speak gently.
CMD # image=quentinp5 # playerEmoji=(joy,choose_right_emoji)(heart,choose_right_emoji)
NPC: The compiler, in transports. I've left the house and am standing in the street. I didn't even mark my place.
{very: NPC: One word, from memory. If you ever want a job, I'm afraid you can have mine.}
* [ID s8_c3_a &Run and tell her!] # charEmoji=happy
  NPC: I don't run. But I've been overtaking people.
* [ID s8_c3_b &Don't tell her. Let her read it.] # charEmoji=heart
  NPC: Yes. It's addressed to her. We've only been steaming it open.
- NPC: I'll leave 212 on her table, on top of the racing page. Tomorrow you'll have a full report.
CMD # statusInactive=minutes:1200
-> S9

=== S9
CMD # statusOnline
Narrator: Tuesday, five o'clock. The last race has been run.
NPC: Report. She read it with the glass. She said that "very" was padding.
NPC: Then she went through the alphabet from end to end. I didn't know there was one for X.
NPC: Then she asked for a card. She isn't trusting the last page again.
* [ID s9_c1_a &So where will she put it?]
  NPC: Where no printer can get at it.
* [ID s9_c1_b &Under A, then] # charEmoji=smirk
  NPC: You might let me have one.
- NPC: The index now begins: "About time, 212."
NPC: She has cut "Moss".
CMD # audio_message=quentinv3 # playerEmoji=(joy,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's her, by way of me. The proof goes to a box at the Norrey post office, with a slip in it: Fishwives' Steps, tomorrow at noon.
NPC: She had something to say about me, too. She went through my jacket while I was making the tea.
* [ID s9_c2_a &The cards]
  NPC: The cards.
* [ID s9_c2_b &Looking for what?]
  NPC: Matches. She found the cards.
- NPC: I've been indexing you. Since the first evening. It's how I pay attention, I don't know another way. # fillBar=choose_paid_price_2
NPC: "Laugh, on stairs. Patience, with compiler. Right, is." That one runs to a second card.
* [ID s9_c3_a &That's the nicest odd thing I've heard] # charEmoji=blush
  NPC: "Odd, compiler found." Thank you.
* [ID s9_c3_b &What's under Q?] # charEmoji=flushed
  NPC: "Quentin, see Wall."
* [ID s9_c3_c $price_3 &Leave room under K. You'll need several cards.] # charEmoji=fire
  NPC: I buy them by the thousand. I'd always wondered why.
- NPC: My plan was to have them bound, and leave them somewhere that you might come across them. In a few years.
NPC: There's a sort of question in them, under "Miscellaneous".
NPC: She asked how old I'd be in fifty years, and waited while I worked it out.
NPC: Noon tomorrow. She needs one person for each elbow.
CMD # statusInactive=minutes:1200
-> S10

=== S10
CMD # statusOnline
Narrator: Wednesday, half past eleven. It's so clear that one can see across the water.
NPC: She's ready. She's been ready since six. She has brought a green cushion, which used to be the dress.
* [ID s10_c1_a &She's taking a cushion?]
  NPC: She says that he's going to see that dress if it kills her.
* [ID s10_c1_b &And if he doesn't come?] # charEmoji=grimacing
  NPC: The ferry captain reports a very old man who crossed last night with a trowel, and refused soup.
- CMD # startCutscene # cutscene_id=quentind3 # type=date_quentind3_call
CMD # changeBG=market # duration=1.5
Narrator: The Fishwives' Steps. Miss Pell takes the left flight, with one of you on each side, like a piano.
CMD # showNPC # emotion=neutral
NPC: We never told him which flight. Listen. # emotion=surprised
Narrator: Behind the wall, a stick and two slow feet. When she rests, they rest.
Narrator: "Miss Pell," says the wall, at the fortieth step. "Mr Voss," she says. "You've been a while."
NPC: The gap. I forgot the gap. They'll get to the top and have to wave. # emotion=sad
* [ID s10_c2_a &Run ahead and look]
  CMD # action
  Narrator: The nettle has gone. There's a slab, quite new, one metre ten. The cement is still dark.
* [ID s10_c2_b &Keep climbing. He's an engineer.]
  CMD # action
  Narrator: At the top there's a slab, quite new, one metre ten. It's dead level.
- Narrator: A long thin man steps on to it, with cement on his cuff. "I had your opinion yesterday," he says. "I took the liberty."
Narrator: She hands him a loose page with one line on it. He reads it for much longer than it takes. Then she gives him the cushion.
NPC: I think we're no longer in this chapter. # emotion=shy
Narrator: You go down together, by the same flight. Half way he stops, takes out the cards, looks at them, and puts them back.
NPC: The question arises whether... No. # emotion=annoyed
NPC: I'm in love with you. Will you have me? That was a question mark. I felt it go. # emotion=shy
* [ID s10_c3_a &Yes. Out loud, on this page.]
  NPC: Would you mind saying it again? I'd like there to be two copies. # emotion=laugh
* [ID s10_c3_b &About time]
  NPC: That's plagiarism. I've never been so glad of it. # emotion=laugh
* [ID s10_c3_c $price_3 &Answer without any words]
  CMD # action
  Narrator: The cards go down the Fishwives' Steps, out of alphabetical order. He doesn't even turn his head.
- Narrator: Overhead, two people have begun to disagree about a handrail.
CMD # endCutscene # type=date_quentind3_end # progressPoints=40
Narrator: Nine in the evening. On the Fishwives' Steps the cement's dry.
NPC: I've looked it over from every side, and I can't find another reading. You do seem to have accepted. # fillBar=choose_paid_price_2
NPC: I'll write soon. I have to go and walk into a hatstand.
CMD # statusInactive=minutes:1140
-> S11

=== S11
CMD # statusOnline
Narrator: Sunday. The betting shop's shut. On the floor above it somebody's laughing.
NPC: They're getting married on the twelfth. She wanted sooner, but he's checking the registry's steps.
NPC: He's moved in over the betting shop. He has put a coin on a dog, and asked for a receipt.
* [ID s11_c1_a &Are they sad about the fifty years?]
  NPC: Yes. They do it from four to half past, and then have tea.
* [ID s11_c1_b &What happened to the second copy?] # charEmoji=heart
  NPC: They've given it to us. It's under the fruit bowl until you say where you'd like it.
- NPC: The city has written to him about an unauthorised slab. He's replying in instalments.
CMD # image=quentinp6 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Without the glasses. I'm told this is what you see from close to. I've only your word for it.
* [ID s11_c2_a &It's a good edition] # charEmoji=blush
  NPC: Slightly foxed. One owner.
* [ID s11_c2_b $price_3 &I'd like to read that in bed] # charEmoji=fire
  CMD # pause=3
  NPC: I'm told that I'm slow at the beginning, and then hard to put down.
- NPC: I have one last mystery for you. I've started on a new book, a history of turnips, and there's something wrong with my cards. # fillBar=choose_paid_price_2
NPC: Page 4 is about soil, and I've made a note of your wrist. Page 30, blight: something that you said by the ladder.
NPC: It isn't the book. I tried the bus timetable, and you're in that.
* [ID s11_c3_a &There's a word for that. You don't use it.]
  ~ word = 1
  NPC: I know there is. For once I'd got there first.
* [ID s11_c3_b &Give me the page numbers] # charEmoji=flushed
  NPC: I began to. I got as far as all of them.
- NPC: So I've thrown out your bundle. There's one card now. I showed it to Miss Pell, as one reports an accident.
NPC: She looked at it through the glass, and said that the index is correct.
CMD # audio_message=quentinv4 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
{word: NPC: You've solved it already, but let me have the last line. I've checked that there's room.|NPC: It's the last line. I've checked that there's room.}
CMD # pause=4
NPC: "You, passim." # fillBar=choose_paid_price_2
CMD # statusOffline
-> END
