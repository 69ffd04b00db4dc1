VAR player_name = "witness"
VAR character_name = "Esther"
VAR character_name_short = "Esther"
VAR gloria = 0
VAR bait = 0
-> S5

=== S5
CMD # statusOnline
Narrator: Eight in the morning. All of Tarrow's looking for a space.
NPC: Three people can open that drawer. I've written them on a napkin, in order of how much I'd enjoy it.
NPC: Dennis. Warden. Tall, damp. Once ticketed a skip, and then the man who came to explain.
NPC: Gloria, on the payments counter. Has been about to sneeze since I joined. Reads novels with dukes in.
* [ID s5_c1_a &That's two]
  NPC: The third's Mr Budd, and he's only there because it's his drawer.
* [ID s5_c1_b &It's Gloria. It's always the one with the dukes.] # charEmoji=joy
  ~ gloria = 1
  NPC: She has got the soul for it. The third's Mr Budd, but only because it's his drawer.
- NPC: I asked him to look up the number plate. He said he didn't think that would be necessary, and was I eating properly.
NPC: So I've had my nose against the windscreen. One of these is a clue and the rest is a van.
NPC: Seat right forward, with a cushion on it. A chamois leather. In the ashtray, little green papers, each folded in three.
* [ID s5_c2_a &So it isn't tall Dennis]
  NPC: Unless he drives folded. I'm not giving up Dennis that easily.
* [ID s5_c2_b &What comes in little green papers?]
  NPC: All sorts of things. Lots of things do. It's a very common colour.
- Player: Esther.
NPC: When I came to that office I'd been sacked from a bank, a florist's and a choir.
NPC: He read my references, and said, "It seems a pity to waste it on people who've done nothing." And gave me a book and a pencil.
NPC: He keeps my carbons. He reads the best ones to his sister. He has never so much as stopped on a zigzag. So it's Dennis. # fillBar=choose_right_emoji
* [ID s5_c3_a &Tell each of them a different time for your break] # charEmoji=smirk
  NPC: And see when the van leaves. That's underhand, cold and simple. I could kiss you, if it weren't for everything about me.
* [ID s5_c3_b &You could leave it unsolved] # charEmoji=face_with_rolling_eyes
  NPC: And you could leave a sneeze. No. I'll tell each of them a different time for my break, and see when the van goes.
* [ID s5_c3_c $price_2 &Whoever it is, you'll still have me]
  NPC: Threats now. All right: I give each of them a different time for my break, and we see when the van goes.
- NPC: Dennis gets a quarter to two. Gloria gets two. Mr Budd gets a quarter past, for completeness.
NPC: Tomorrow's set fair. I'll be behind the bins. Bring your phone and no opinions.
CMD # statusInactive=minutes:1260
-> S6

=== S6
CMD # statusOnline
Narrator: The next day. Sunshine, not a cloud. A boot's sticking out from behind some bins.
NPC: Behind the bins. I've been in worse restaurants.
CMD # image=estherp3 # playerEmoji=(sunglasses,choose_right_emoji)(joy,choose_right_emoji)
NPC: Plain clothes. A child has already asked me if I'm the parking lady.
NPC: 13:44. Come on, Dennis. Do one interesting thing.
CMD # pause=4
NPC: 13:50. Useless even as a criminal.
* [ID s6_c1_a &There's still Gloria]
  NPC: There is. I've always thought there was something about her. I'm thinking it as hard as I can.
* [ID s6_c1_b &Talk to me while we wait] # charEmoji=smirk
  NPC: There's a fish head here with your expression. That's all I've got, I'm tense.
- NPC: 14:00.
NPC: 14:06.
{gloria: NPC: So much for your dukes. I'd have given a month's pay for you to be right.|NPC: She may have been held up. She may have sneezed.}
CMD # pause=4
NPC: 14:15. On the dot. He would be.
NPC: He's taking my ticket off the windscreen. He's reading the remark. He's smiling at it. He's folded it in three.
* [ID s6_c2_a &Go and talk to him]
  NPC: I've got a noodle on my knee. Yes. Going.
* [ID s6_c2_b &You knew yesterday] # charEmoji=face_with_rolling_eyes
  NPC: I knew at the cushion. I wanted one more night of Dennis. Going.
- CMD # pause=6
Narrator: Twelve minutes.
NPC: I said, "You can't stay here." He said, "No, I know," and offered me a peppermint.
NPC: It's his brother-in-law's van. It's cost him a thousand and eighty. He put me on that street himself.
* [ID s6_c3_a &Why you?]
  NPC: Because anybody else would have let him off. He said he wanted it to cost something.
* [ID s6_c3_b &Who's Lind to him?]
  NPC: Nobody. They've never spoken. He says he owes him some daylight.
- NPC: I asked what he'd done. He said, "I was proud of somebody, and I sent it to the paper."
NPC: Then he wrote a number on a peppermint wrapper. It's an appeal. They're kept at the town hall, in the archive.
NPC: He said he'd hoped I would get there by myself, and he'd also hoped I never would. # fillBar=choose_right_emoji
Narrator: Grey cardboard trays, with dimples. Hundreds of them. You've had some in your own fridge.
* [ID s6_c4_a &Esther, what did Lind use to sell?]
  NPC: Don't.
* [ID s6_c4_b &I'll come with you] # charEmoji=heart
  NPC: You've worked it out, haven't you. You've gone all gentle. It's revolting.
- NPC: I'm not stupid. I'm only going to be stupid until tomorrow after work, when the reading room's open.
CMD # statusInactive=minutes:1320
-> S7

=== S7
CMD # statusOnline
Narrator: Ten to six. The town hall's emptying. Upstairs one green lamp is on.
NPC: I've been rude to an archivist, and my heart wasn't in it. She asked if I wanted a glass of water.
NPC: Third table. I've got the box, and I haven't opened it. I've been observing it.
* [ID s7_c1_a &I'm on the stairs] # charEmoji=blush
  NPC: I know. I can hear you being supportive.
* [ID s7_c1_b &How long for?] # charEmoji=sweat_smile
  NPC: Fifty minutes. In case there's a reason.
- CMD # startCutscene # cutscene_id=estherd2 # type=date_estherd2_call
CMD # changeBG=library # duration=1.5
Narrator: A green lamp, a brown box. She has sharpened her pencil at both ends.
CMD # showNPC # emotion=neutral
NPC: Sit. Not there, that's a thoroughfare. You read it. You've got the sort of voice people tell children about hamsters in. # emotion=annoyed
Narrator: One form, in large round writing. O. Lind, eggs. Pinned to it, her ticket. "Were you parking, or did you faint?"
Narrator: Under Grounds for Appeal there are two words.
* [ID s7_c2_a &"The second."]
  NPC: Yes. That's well put. That's shorter than mine. # emotion=sad
* [ID s7_c2_b &Turn the form round for her to see]
  CMD # action
  Narrator: "The second." She reads it for about as long as a page would take.
- Narrator: There's a doctor's note. Sugar; nothing lasting. He'd felt it coming, and steered for the flowers because they were soft.
Narrator: Upheld, signed Budd, three days after it was in the paper. And there's her own photograph of the van.
NPC: But it was empty. I'd have seen. Where was he? Look at it, you're the one who sees things. # emotion=surprised
* [ID s7_c3_a &The driver's door isn't quite shut]
  Narrator: Something is keeping it open, low down. It's a cuff.
* [ID s7_c3_b &What's the time on the ticket?]
  Narrator: First seen 9:02. Issued 9:02. In the photograph, at the bottom of the driver's door, there's a cuff.
- NPC: He'd slid down. He was on the floor, a metre from me. # emotion=sad
NPC: I didn't do the five minutes. It's the only time. I'd thought of the line, and I was afraid somebody would come and spoil it. # emotion=sad
NPC: And then he went back to his stall, and every single customer said it to him. Holding the mug. # emotion=sad
NPC: Well, there's your culprit. Go on. Say I couldn't have known. # emotion=annoyed
* [ID s7_c4_a &You could have. It takes five minutes.]
  NPC: Thank you. If you'd been kind I'd have had to stop seeing you. # emotion=sad
* [ID s7_c4_b &Put your watch on the table, and stay]
  CMD # action
  Narrator: She understands. You both watch the hand go round five times. She uses most of a sleeve.
* [ID s7_c4_c $price_3 &Pull her chair over, with her on it]
  CMD # action
  Narrator: It makes an appalling noise. She puts her forehead on your shoulder and tells it that it's bony.
- Narrator: Her pencil rolls off the table. She goes under to get it, and is down by your feet for longer than a pencil takes.
NPC: Found it. Take me to a tram. # emotion=shy
CMD # endCutscene # type=date_estherd2_end # progressPoints=40
Narrator: Nine at night. Nobody at the tram stop but you. One of your shoulders is damp.
NPC: Home. I've got four of those mugs. I've just had tea out of a saucepan. # fillBar=choose_right_emoji
NPC: Don't write tonight, I'd only answer. Tomorrow.
CMD # statusInactive=minutes:1140
-> S8

=== S8
CMD # statusOnline
Narrator: The next afternoon. Thirty drivers are reading a ticket, and then reading it again.
NPC: Good afternoon! I hope you're having a pleasant day.
* [ID s8_c1_a &Who is this, and where's Esther?]
  NPC: What a fun question.
* [ID s8_c1_b &Oh no] # charEmoji=scream
  NPC: Thank you for your feedback.
- NPC: I've given it up. Thirty tickets today, and I put "Have a nice day" on all of them.
CMD # audio_message=estherv2 # playerEmoji=(scream,choose_right_emoji)(sob,choose_right_emoji)
NPC: There have been five complaints. One man says it's a threat. A woman who's had me every Friday for years came to ask what she'd done.
CMD # image=estherp4 # playerEmoji=(hot_face,choose_right_emoji)(flushed,choose_right_emoji)
NPC: I've also put on something pretty and sat on the roof, being a nice person. Do say if you like it.
* [ID s8_c2_a &You look lovely, and I hate it] # charEmoji=sob
  NPC: That's so interesting.
* [ID s8_c2_b &I've taken another crooked photo. By a fire exit.] # charEmoji=rage
  ~ bait = 1
  NPC: I'm sure it's
  CMD # pause=2
  NPC: Lovely. That hurt.
* [ID s8_c2_c $price_2 &I fell for the rude one. Is she in?] # charEmoji=broken_heart
  NPC: She's in. She's under the table with her fist in her mouth. She heard that.
- Player: Is any of this reaching Mr Lind?
CMD # pause=4
NPC: No. It's a hair shirt, and I'm making thirty motorists wear it. God, that's better. You sanctimonious bollard.
{bait: NPC: And move away from that fire exit.}
NPC: It wasn't the tongue, was it. It was the five minutes. I can say what I like, if I've looked first. # fillBar=choose_right_emoji
NPC: I did write to him. This morning, in the basket, under the leeks. Six drafts, because they kept coming out funny.
* [ID s8_c3_a &What did you put?]
  NPC: "I'm the warden. I didn't look. May I come and say so?"
* [ID s8_c3_b &Has the basket come back?] # charEmoji=flushed
  NPC: I'm looking at it. I've been telling you about the roof instead.
- NPC: There's an answer. On a piece of egg tray.
NPC: "Please do not apologise yet. I am not ready. I am working on my reply. O. Lind."
NPC: Reply to what? I only wrote this morning.
* [ID s8_c4_a &The heap of paper. All crossed out.]
  CMD # pause=3
  NPC: Oh, no.
* [ID s8_c4_b &Not to the note. To the ticket.]
  CMD # pause=3
  NPC: The heap of paper. Oh, no.
- NPC: He isn't hiding, {player_name}.
NPC: He's been down there for a year and a half, trying to think of a comeback.
CMD # statusOffline
-> END
