VAR player_name = "reader"
VAR character_name = "Quentin"
VAR character_name_short = "Quentin"
VAR keys = 0
VAR biscuits = 0
VAR saw = 0
-> S1

=== S1
CMD # statusOnline
NPC: Good evening. I should say at once that I've read your profile from the back.
NPC: It holds up. Most people fall apart under "Hobbies".
* [ID s1_c1_a &Why from the back?]
  NPC: It's where I work.
* [ID s1_c1_b &Who did it, in the end?] # charEmoji=smirk
  NPC: I have my suspicions, but I'd like to hear you talk first.
* [ID s1_c1_c &Is that a compliment?]
  NPC: It's the largest I stock.
- NPC: I make indexes. Somebody spends ten years writing a book, and I spend three weeks arranging for you not to have to read it.
Player: Doesn't a machine do that?
NPC: A machine finds the word "marriage". I find the page where he stops coming home to lunch.
NPC: Today, for instance. "Quentin: rises, 7; regrets it, 7; is matched, 31; rereads own reply, 31, 32, 33; sends a different one, 34."
NPC: Do yours. One entry will be enough.
* [ID s1_c2_a &"Keys: lost; found in hand"] # charEmoji=smile
  ~ keys = 1
  NPC: Economical. A tragedy and its sequel.
* [ID s1_c2_b &"Work, see Biscuits"] # charEmoji=flushed
  ~ biscuits = 1
  NPC: A cross-reference, on a first evening. I shall have to open a window.
* [ID s1_c2_c $price_1 &"Quentin, thoughts about, everywhere"] # charEmoji=flushed
  NPC: Flattering, and I must ask you for page numbers.
- NPC: There's one word that we don't use. "Passim". It means "all over the place, I gave up counting". # fillBar=choose_wrong_free
NPC: Sixteen years, and I haven't needed it. Nothing is everywhere. Not even damp.
NPC: Are you any good at things that make no sense? I have one, and I've shown it to everybody I know. He was no help.
* [ID s1_c3_a &Show me] # charEmoji=relaxed
  NPC: You're very brisk. I'll get used to it.
* [ID s1_c3_b &Is there a body?]
  NPC: There's an appendix.
- NPC: "The Public Stairs of Tarrow", by E. Voss, assistant engineer. Fifty years old. It sold sixty-one copies and deserved most of them.
NPC: Somebody wants it printed again. I'm to check the old index, which is the finest I've ever seen. Until the last line.
NPC: "Wear, uneven, 88. Winter, salt in, 140." And then:
NPC: "Yes, 212."
* [ID s1_c4_a &Yes what?]
  NPC: Quite.
* [ID s1_c4_b &What's on page 212?]
  NPC: Handrails.
* [ID s1_c4_c &Perhaps the indexer just liked that page] # charEmoji=joy
  NPC: Nobody has liked that page.
- NPC: It doesn't occur on 212, or anywhere else. Voss never goes further than "it would seem".
NPC: Give me a quarter of an hour. I keep the suspect on a high shelf, and the steps are in use as a table.
CMD # statusInactive=minutes:15
-> S2

=== S2
CMD # statusOnline
CMD # image=quentinp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: The book, and its keeper. We've both been described as "in good condition for the age".
* [ID s2_c1_a &Is that your happy face?]
  NPC: It's the one I had on when I won the medal.
* [ID s2_c1_b &I'd take you off the shelf] # charEmoji=blush
  NPC: There's a fine for keeping me. It's seldom been collected.
- NPC: This is the indexer's own copy. She lent it to me: Miss Pell, who taught me the trade.
NPC: Eighty-four. Built like a wardrobe, bets on dogs, swears alphabetically. She has never made a mistake.
Player: Have you asked her?
NPC: She said "The index is correct", and turned the racing up.
NPC: Here's the page. I warn you that I've been told I have a soothing voice. It was by an anaesthetist.
CMD # audio_message=quentinv1 # playerEmoji=(sleeping,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: That's the lot. Iron rails, wooden rails, and a footnote. I've tried first letters, last letters and holding it over the toaster.
* [ID s2_c2_a &It sounds like an answer. So where's the question?]
  NPC: There isn't a question mark in the book. He thought them forward. Although the footnote does have the word.
* [ID s2_c2_b &Type out the footnote] # charEmoji=heart
  NPC: I've waited all my life to be asked that.
- NPC: "The question arises whether two flights, which have long run side by side, might not be brought to a common landing."
NPC: "Even at this late date. The author would be glad of an opinion."
NPC: It doesn't say which two flights. It's his only lapse. I've been all over town with a tape.
* [ID s2_c3_a &Quentin. Did they know each other?] # charEmoji=open_mouth
  NPC: They shared an office for six years. Adjoining desks. Why?
* [ID s2_c3_b &It isn't about stairs]
  ~ saw = 1
  NPC: It's in a book about stairs, in a chapter about stairs, under some stairs.
* [ID s2_c3_c $price_2 &If you wrote me that, I'd buy a hat] # charEmoji=ring
  NPC: Why would you need a hat for a landing?
- Player: Who is the one person who's certain to read a footnote on page 212?
NPC: The indexer, obviously. Nobody else would get as far as
CMD # pause=5
NPC: Oh. # fillBar=choose_wrong_free
NPC: He's proposing.
NPC: And she accepts. In the correct alphabetical position. # id=s2_m1 # playerEmoji=(exploding_head,choose_right_emoji)(heart,choose_right_emoji)
NPC: I have a medal for noticing what a page is about. I'm going to go and put it in a drawer.
NPC: Come and look at the scene of it tomorrow, if you can bear to be seen with me.
CMD # statusInactive=minutes:480
-> S3

=== S3
CMD # statusOnline
Narrator: Half past eight in the morning. It's rained on all the stairs of Tarrow, quite evenly.
NPC: Good morning. I've slept, in the sense of lying down and saying "handrails".
{keys: NPC: Before you set out: your keys are in your hand.}
{biscuits: NPC: I hope I'm not keeping you from your work. I've bought some, the kind with jam.}
NPC: The picture on 212 is of the Fishwives' Steps, behind the market. Their office looked on to them.
NPC: It's a site visit. If it turns into anything else, I shall be the last to know.
* [ID s3_c1_a &I'll bring the tape] # charEmoji=blush
  NPC: I have two. I didn't want to presume.
* [ID s3_c1_b &I'll put it in a footnote for you] # charEmoji=smirk
  NPC: That's deserved, and I expect to hear it often.
- CMD # startCutscene # cutscene_id=quentind1 # type=date_quentind1_call
CMD # changeBG=market # duration=1.5
Narrator: Behind the market. Two flights of steps go up the hill side by side, with a wall between them, just too high to see over.
CMD # showNPC # emotion=neutral
NPC: You're exactly as described. That's rare in a primary source. # emotion=smile
NPC: Two builders, who weren't speaking. You take the left, I'll take the right. Call out anything of interest. # emotion=neutral
CMD # hideNPC
Narrator: You climb. On the other side of the wall a pair of good shoes is keeping step with you.
* [ID s3_c2_a &Stop, and see if the shoes stop]
  CMD # action
  Narrator: They stop. "Lace," says the wall. He's wearing slip-ons.
* [ID s3_c2_b &Knock on the wall]
  CMD # action
  Narrator: A pause. "It's open," says the wall.
- Narrator: "I find I'm much better like this," it goes on. "I like your voice. I'd never have managed that with you there."
Narrator: Seventy steps. At the top your flight turns left and his turns right. There's no landing. There's a gap, with a nettle in it.
CMD # showNPC # emotion=shy
NPC: Ah. You're there. Disregard the wall, it's been under strain. # emotion=shy
* [ID s3_c3_a &Hold out the end of the tape]
  CMD # action
  Narrator: He takes it. One metre ten. Neither of you lets go, and it stays one metre ten for some time.
* [ID s3_c3_b $price_2 &Step across the gap, on to his side]
  CMD # action
  Narrator: His step was built for one. He holds you by the elbow, for reasons of safety, and forgets to give it back.
- NPC: One slab would do it. He looked at this for six years, with her at the next desk. # emotion=sad
NPC: I call that dithering. I say it with professional respect. # emotion=smile
CMD # endCutscene # type=date_quentind1_end # progressPoints=40
Narrator: Six in the evening. Both flights of steps have gone the same colour.
NPC: A satisfactory case. Question, 212; answer, at the back. I've written "Solved" on the folder.
{saw: NPC: You had it before I'd finished typing. I've put that on the folder too, smaller.}
* [ID s3_c4_a &Then why is she still Miss Pell?]
  NPC: I was just blotting it.
* [ID s3_c4_b &So how was the wedding?]
  NPC: I expect there was a very sound staircase. Let me look it up.
- CMD # pause=4
NPC: There was no wedding. She has lived over the betting shop for fifty years. # fillBar=choose_wrong_free
NPC: He asked. She said yes. It's in print. And he took a post on Norrey that spring, and they never spoke again.
NPC: I wrote "Solved" in ink.
CMD # statusOffline
-> END
