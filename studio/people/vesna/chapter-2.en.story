VAR player_name = "colleague"
VAR character_name = "Vesna"
VAR character_name_short = "Vesna"
VAR child = 0
VAR grown = 0
VAR both = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Thursday, half past one in the afternoon. On a very large desk lie two letters, exactly parallel.
NPC: I'll read it to you. I've read it a dozen times, and each time it gets shorter.
NPC: "Dear map. Please draw us. I want to know where I live. Mila, I am 7."
* [ID s4_c1_a &Oh no] # charEmoji=pleading_face
  CMD # pause=4
  NPC: Yes. I've had to tidy away all the pens.
* [ID s4_c1_b &"Please leave us out." "Please draw us."]
  CMD # pause=3
  NPC: The same street. The same paper. Two people who want the opposite, and both say please.
- NPC: Number 4 wants not to be there. Mila wants to be there. I've got the only pencil.
* [ID s4_c2_a &A child has a right to know where it lives]
  ~ child = 1
  CMD # pause=3
  NPC: That's what my father would have said. And he'd have been on his way already, with the tape measure.
* [ID s4_c2_b &The grown-up will have a reason]
  ~ grown = 1
  CMD # pause=3
  NPC: Nobody gives up an address for fun. No parcels. No ambulance. You only do that for something.
* [ID s4_c2_c &Perhaps they're both right]
  ~ both = 1
  CMD # pause=4
  NPC: Then I need a map that's two things at once. I failed that in my exams.
- NPC: I went back down to the archive. There's a book there for every change to the master sheet. Date, reason, signature. 1954.
NPC: "Lantern Row, removed. Reason:" And there's one word. What would you have written?
* [ID s4_c3_a &"Demolished"]
  NPC: I'd have bet on that. I'd have lost a week's lunches.
* [ID s4_c3_b &"Error"]
  NPC: I was hoping for that. Then I'd have been the second.
* [ID s4_c3_c $price_1 &Something that's got your eyebrows all the way up there]
  CMD # pause=2
  NPC: You can't see my eyebrows. They're in the archive ceiling. Yes.
- NPC: "Life." # fillBar=choose_paid_price_1
CMD # pause=4
NPC: "Reason: life." I. Halas. He was the head here before the one before me.
* [ID s4_c4_a &Whose life?]
  CMD # pause=3
  NPC: That's the question. It isn't "what's behind the wall" any more. It's "who from".
* [ID s4_c4_b &Turn the page]
  CMD # pause=3
  NPC: I have. 1964, the new map. "Lantern Row: seen. Left out." 1974: "Seen. Left out." 1984. 1994. 2004.
- Player: "Seen"?
CMD # pause=5
NPC: Each of them went there. Each head, once every ten years. They went and looked, and then they left it out.
NPC: And then there's me. "One trap street, removed." I'm the only one who doesn't say "seen". # fillBar=choose_paid_price_1
* [ID s4_c5_a &Nobody told you]
  CMD # pause=4
  NPC: My predecessor fell down dead among the contour lines. In the middle of a sentence, apparently. It may have been this one.
* [ID s4_c5_b &You can still go]
  CMD # pause=4
  NPC: That's what I've been thinking for an hour. I've got one boot on.
- NPC: It's odd. Up to yesterday I wanted to know how it comes out. Now I'd like to be asked in.
* [ID s4_c6_a &Then wait until they ask] # charEmoji=heart
  CMD # pause=3
  NPC: I'm terrible at that. Would you come and sit next to me? I'll wait better if somebody's looking.
* [ID s4_c6_b &You've written to them. With a question.]
  CMD # pause=2
  NPC: "Who is 'us'?" Good heavens. What a way to begin.
- CMD # image=vesnap3 # playerEmoji=(pleading_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: This is me, waiting. I've drawn the clock. I've drawn it again, with the minutes.
* [ID s4_c7_a &You're lovely when you can't do something]
  CMD # pause=3
  NPC: I'd no idea. Usually I can.
* [ID s4_c7_b &Tell me where I live]
  CMD # pause=2
  NPC: Which window? No! Don't say! I drew your house four years ago, and I didn't know you'd be in it!
- CMD # audio_message=vesnav3 # playerEmoji=(joy,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: That's me, reading out the archive to you. So that you don't have to cough from the dust.
NPC: 9:20 tomorrow. The postman. If there's an answer, he's got it.
CMD # statusInactive=minutes:1080
-> S5

=== S5
CMD # statusOnline
Narrator: Friday, a quarter to ten in the morning. Two people are standing at the corner by the ice store. One of them has a bag.
NPC: He's given me something. He said, "You're to read it on the spot, and eat it afterwards." I think the second part was a joke.
* [ID s5_c1_a &What does it say?]
  CMD # pause=2
  NPC: The typed one. Number 4. It's on the back of my own letter. They save paper.
* [ID s5_c1_b &Don't eat it] # charEmoji=joy
  NPC: I've licked a corner. From excitement. It tastes of typewriter.
- NPC: "Dear V. Kralj. 'Us' is five doors. Come at dusk on Saturday, as the others did. You may bring one person. Not a pencil."
* [ID s5_c2_a &You may bring one person]
  CMD # pause=3
  NPC: I thought it over for a whole second. Then I had to wait for you.
* [ID s5_c2_b &Not a pencil]
  NPC: I feel undressed already. I've had one behind my ear since I was four.
* [ID s5_c2_c $price_2 &I'd like to be "one person"]
  CMD # pause=3
  NPC: You are. I've written it in. There's only room for one name on that line.
- NPC: I'm afraid. That's new. With facts I'm never afraid. What if they say, "So you're the one with the rubber"? # fillBar=choose_paid_price_1
* [ID s5_c3_a &Then you say, "Yes"]
  CMD # pause=4
  NPC: "Yes." That's short. I've got four pages here. There's a footnote.
* [ID s5_c3_b &They've written "dear"]
  CMD # pause=3
  NPC: They have. I'd read that as a formality. It isn't, is it. Wait. Let me look at the pressure. No. It isn't.
- {child: NPC: You said a child has a right to it. I've been carrying that about. It's got a very small hand.}
{grown: NPC: You said the grown-up will have a reason. I've stopped asking what the street's hiding. I'm asking what it's holding.}
{both: NPC: You said perhaps they're both right. I've been drawing all night. I've got sixteen maps that are two things at once. They're all bad.}
* [ID s5_c4_a &You'll find it] # charEmoji=happy
  NPC: WE'LL find it. I say it, and you nod. That's the method.
* [ID s5_c4_b &Have you slept?]
  CMD # pause=2
  NPC: On Quay Street. I mean, on the map of it. I've got the tram stop on my cheek.
- NPC: Question, and it isn't about the case. Where was the last place where you weren't found? And it was good?
* [ID s5_c5_a &In the bath, with the phone switched off]
  NPC: An island with hot water. I'll draw it in at once. No landing stage.
* [ID s5_c5_b &Under my grandmother's table]
  CMD # pause=3
  NPC: With the legs of the guests going by? That's the best country in the world. It's got a ceiling of wood.
* [ID s5_c5_c &I don't think I've got one]
  CMD # pause=4
  NPC: Then we'll make you one. I've got a whole town here. There must be a corner.
- Player: Do you think somebody's hiding there?
CMD # pause=4
NPC: I think somebody's living there. "Hiding" is what it's called from outside. # fillBar=choose_paid_price_1
* [ID s5_c6_a &I'm going to remember that]
  CMD # pause=2
  NPC: I've only just thought of it. I had to write it on my arm, I haven't got a pencil any more. I'm practising.
* [ID s5_c6_b $price_1 &You're quite something, Vesna Kralj] # charEmoji=flushed
  CMD # pause=3
  NPC: With my surname. As if I were a street.
- NPC: Saturday. Half past eight. Back of the fish market, by the ice store. Wear something that smells. Then we shan't stand out.
NPC: And the postman's bringing you my coat. I've been telling you to hold it since Monday, and you've had nothing to hold.
CMD # statusInactive=minutes:1080
-> S6

=== S6
CMD # statusOnline
Narrator: Saturday, twenty-five past eight in the evening. The market has been hosed down. Behind the ice store somebody's turning out her pockets.
NPC: Four pencils! One was in my hair! I'm putting them on the windowsill. I feel as light as a balloon.
* [ID s6_c1_a &I can see you. You're talking to a windowsill.]
  NPC: I told them I'd be back.
* [ID s6_c1_b &I've brought your coat] # charEmoji=smile
  CMD # pause=2
  NPC: And you're HOLDING it! You're really holding it!
- CMD # startCutscene # cutscene_id=vesnad1 # type=date_vesnad1_call
CMD # changeBG=bricks # duration=1.5
Narrator: Crates, three deep. The postman is leaning against them, without his cap. He moves one of them aside like a garden gate.
CMD # showNPC # emotion=surprised
NPC: After you. No. Together. It's only just wide enough for together. # emotion=shy
* [ID s6_c2_a &Take her hand, and go sideways]
  CMD # action
  Narrator: Seven steps between two walls. She's counting them under her breath, and then she stops counting.
* [ID s6_c2_b &Put the coat round her shoulders]
  CMD # action
  Narrator: She pulls you in with one sleeve. For seven steps you're one very wide person.
- CMD # changeBG=yard # duration=1.5
Narrator: A yard. Thirty-one metres long. Five doors, light behind four, a washing line, a pear tree against the wall. In the middle a lamp.
NPC: Two thousand nine hundred and four. # emotion=smile
Narrator: She says it quite softly, the way you'd say a name.
* [ID s6_c3_a &Good evening]
  Narrator: Four doors say "good evening". One of them only opens by a hand's breadth.
* [ID s6_c3_b &Look up at the lamp with her]
  CMD # action
  Narrator: It buzzes. There's a moth that must have been here since 1954. She's got tears in her eyes, and she's looking for a ruler.
- Narrator: An old woman comes out of number 4. She has a typewriter ribbon on her thumb.
NPC: I'm the one with the rubber. # emotion=sad
Narrator: "I know," says the old woman. "That was the best thing you could have done. You never even looked. Sit down, there's soup."
* [ID s6_c4_a &Ask her who the first one was]
  CMD # action
  Narrator: "My mother. And I was under her coat. There was a man with a map in his hand. So Mr Halas took the street out of it."
* [ID s6_c4_b &Just eat the soup]
  CMD # action
  Narrator: "My mother was the first," she says, of her own accord. "There was a man with a map in his hand. So Mr Halas took us out of it."
- Narrator: "Since then there's always been somebody," she says, and she doesn't look at the door that's open by a hand's breadth.
Narrator: A girl squeezes out of it. Seven years old, pyjamas, very serious. She stops in front of Vesna. "Are you the map?"
NPC: Yes. # emotion=surprised
* [ID s6_c5_a &Give Vesna the blue chalk, out of the coat]
  CMD # action
  Narrator: She looks at it, and at you. Not a pencil. Nobody had said anything about chalk.
* [ID s6_c5_b &There's still something in your coat pocket]
  Narrator: She reaches in. Blue chalk. It isn't a pencil. She looks at you the way sailors look at the north star.
- Narrator: She kneels down on the stones and draws. The lamp. The pear tree. Five doors, one of them open by a hand's breadth.
NPC: And here's a dot. That's you. # emotion=smile
Narrator: Mila stands on it with both feet. She stands there for a long time. "So that's where that is," she says.
* [ID s6_c6_a &Look at Vesna]
  CMD # action
  Narrator: She's got blue on her nose. She's drawn nine thousand streets, and today somebody has moved into one.
* [ID s6_c6_b $price_3 &Draw a second dot next to hers, for Vesna]
  CMD # action
  Narrator: She stands on it. It's so close to yours that there's only one way of not falling over.
- Narrator: Later the doors close. It begins to rain. The blue runs down between the stones, first the tree, then the doors. The dot is the last.
* [ID s6_c7_a &Kiss her, under the lamp]
  CMD # action
  Narrator: It's the only kiss in Tarrow that didn't take place anywhere.
* [ID s6_c7_b &Hold the coat over both of you]
  CMD # action
  Narrator: "I don't know where we are," she says into your collar. She sounds delighted.
- CMD # hideNPC
CMD # endCutscene # type=date_vesnad1_end # progressPoints=40
Narrator: Twenty past midnight. On a windowsill behind the fish market lie four pencils in the rain.
NPC: I've forgotten my pencils. I've FORGOTTEN them. I got as far as my own door before I noticed.
* [ID s6_c8_a &You've still got chalk on your nose]
  NPC: I know. I'm going to bed with it.
* [ID s6_c8_b &Seen] # charEmoji=heart
  CMD # pause=5
  NPC: Seen. I'm entering it in the book tomorrow. With the date. "Seen, with colleague." # fillBar=choose_right_emoji
- CMD # image=vesnap4 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That's all that's still dry of me.
CMD # pause=4
NPC: There's something on the office telephone. From seven o'clock. A man. He'd like to come on Monday.
NPC: He's got an old map. He's looking for a street behind the fish market.
CMD # statusOffline
-> END
