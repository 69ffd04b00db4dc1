VAR player_name = "dear reader"
VAR character_name = "Amara"
VAR character_name_short = "Amara"
VAR quiet = 0
VAR clever = 0
VAR window = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Thursday, five to ten in the evening. On the stairs down from the baths a young woman is reading the fire regulations, out loud.
NPC: I have said it. In front of all of them. "I was twenty, too."
* [ID s4_c1_a &And?] # charEmoji=open_mouth
  CMD # pause=2
  NPC: It was quiet. And then Mr Okoro said, "Then you know how R feels."
* [ID s4_c1_b &I thought of you at eight] # charEmoji=blush
  NPC: That was when it was. I had hold of the chalk. It has broken in the middle, one half is for you.
- NPC: Gita wiped her face. She looked at me, then at the hen. And then she asked, "And is it worth it?"
* [ID s4_c2_a &What did you say?]
  CMD # pause=3
  NPC: I said, "There is somebody who reads me what is on the table." She turned to page one.
* [ID s4_c2_b &Is it?]
  CMD # pause=3
  NPC: I thought of your messages, one after the other. I said "yes" before I had got to the end.
* [ID s4_c2_c $price_1 &I hope that I'm in the answer]
  CMD # pause=3
  NPC: You are the answer. I only put a full stop after it.
- NPC: And Mr Okoro has read his first letter. By himself. He was standing by the window, where it is brightest. It took him the whole lesson.
CMD # image=amarap3 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: He took that picture, of me. He said that one ought to keep what a person looks like who is waiting for the last word.
* [ID s4_c3_a &What does it say?]
  CMD # pause=3
* [ID s4_c3_b &Was he frightened?]
  CMD # pause=3
  NPC: He said, "What if it says that I snore." And then he read it.
- NPC: "The cake is for you, and not for Egon. Mind the step at Fish Market. I."
* [ID s4_c4_a &That's all?] # charEmoji=pleading_face
  CMD # pause=4
  NPC: That is all. He had been afraid of something big for thirty years. It was a cake.
* [ID s4_c4_b &"I." That's her name. And it's "I".]
  CMD # pause=4
  NPC: I have been teaching that letter for five years. I have just sat down on the stairs.
- NPC: "Mind the step," he said. "I fell over that step. Every week. I could have KNOWN." And he laughed until he had to hold on to the radiator. # fillBar=choose_right_emoji
* [ID s4_c5_a &How many has he got left?]
  NPC: Two hundred and five. And his eyes until the winter. He has worked it out, on the back of his swimming ticket.
* [ID s4_c5_b &And who was Egon?]
  NPC: The other driver. He is eighty now. Mr Okoro rang him up, and said, "There were CAKES."
- NPC: I went home on foot. I had so much in my head, and wanted it to have room. Are you still awake?
* [ID s4_c6_a &For you, yes] # charEmoji=blush
  CMD # pause=2
  NPC: I have read "for you" twice, and "yes" three times.
* [ID s4_c6_b &Half]
  NPC: Which half? I shall speak softly to the other one.
- NPC: There is a brown envelope in my wardrobe. I have had it since I was nine. It has moved house with me six times. Nobody has looked inside.
* [ID s4_c7_a &What's in there?]
  CMD # pause=4
  NPC: What they thought of me.
* [ID s4_c7_b &You don't have to] # charEmoji=smile
  CMD # pause=3
  NPC: I know. That is why I am thinking about it.
* [ID s4_c7_c $price_2 &I'll sit down in front of the wardrobe with you]
  CMD # pause=4
  NPC: It is a narrow hall. Our knees would touch. I should leave the light off, I think.
- NPC: It is my school report. I should like to read it to somebody. Aloud. Tomorrow, if I still want to. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:1080
-> S5

=== S5
CMD # statusOnline
Narrator: Friday, twenty past eight in the evening. A hall, a wardrobe, somebody on the floor with a brown envelope.
NPC: I still want to. I am surprised, too.
* [ID s5_c1_a &I'm here. I've switched the kettle off, so that it's quiet.] # charEmoji=heart
  CMD # pause=2
  NPC: You have made it quiet for me. I wrote "thank you", and it was too small. I am leaving it there.
* [ID s5_c1_b &How did you get it, at the time?]
  NPC: The teacher gave it to me, for my mother. My mother turned it over, and said, "Very nice." She could not read, either.
- NPC: We put it in the drawer with the candles. I believed until I was twenty that it was a good one.
* [ID s5_c2_a &And then you could read]
  CMD # pause=3
  NPC: It was the second thing that I read. First came the hen.
* [ID s5_c2_b &I'm a little afraid of it]
  CMD # pause=2
  NPC: So am I. Shall we hold it by two corners each?
- NPC: I have read it aloud. I did not stop, even at "no cause for concern". Here.
CMD # audio_message=amarav1 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji)
* [ID s5_c3_a &"No cause for concern"] # charEmoji=sad_pensive_face
  CMD # pause=5
  NPC: Yes. That is the place.
* [ID s5_c3_b &Nobody noticed?]
  CMD # pause=5
  NPC: I was so quiet. One gets a star for that.
* [ID s5_c3_c &...]
  CMD # pause=5
  NPC: I can hear that you are there. It is like the sea, in the shell.
- NPC: I turned the pages when the others turned theirs. I was always a little late. I looked at their thumbs. # fillBar=choose_paid_price_1
* [ID s5_c4_a &I'd like to write you a new one]
  CMD # pause=4
  NPC: A report? For me? With a mark?
* [ID s5_c4_b &What ought it to have said?]
  CMD # pause=5
  NPC: I do not know. I have corrected so many. Would you write one for me? Only one line.
- Player: "Amara,"
CMD # pause=4
NPC: I have put my finger under it.
* [ID s5_c5_a &"is so quiet that one ought to sit down next to her."]
  ~ quiet = 1
  CMD # pause=5
  NPC: Somebody sits down. In the middle of a sentence. I did not know that that was allowed in a report.
* [ID s5_c5_b &"is cleverer than anybody here, and has been hiding it with great skill."]
  ~ clever = 1
  CMD # pause=5
  NPC: "With great skill." I have gone red, from the ears down. Nobody ever gave me a mark for that, and it was such a lot of work.
* [ID s5_c5_c &"looks out of the window, and sees more than is in the book."]
  ~ window = 1
  CMD # pause=5
  NPC: There was a tree. It had a nest in it. I knew everything about that nest.
- NPC: I am copying it out. With a pen. I am putting it in the envelope, in front of the other one.
* [ID s5_c6_a &Have you got a stamp for it?] # charEmoji=joy
  NPC: I have made one out of an apple. It is only a little bit brown.
* [ID s5_c6_b &How do you feel?]
  CMD # pause=3
  NPC: Tall. I am still sitting on the floor, and I am tall.
* [ID s5_c6_c $price_2 &There ought to be "very beautiful" in it, too]
  CMD # pause=4
  NPC: That is not a school subject. I should have liked to take it.
- NPC: I have a key to the town library. On Saturdays I do the books for the blind there. It closes at six, and then it is only there for itself.
* [ID s5_c7_a &What does it do then?]
  CMD # pause=2
  NPC: It breathes out. One hears it if one stands among the travel books.
* [ID s5_c7_b &Are you inviting me?] # charEmoji=flushed
  CMD # pause=3
  NPC: I wrote "would you perhaps". I wrote "if you like". I wrote "please come".
- NPC: I should like somebody to read to me. Not on the telephone. I want to see where the words come out. # fillBar=choose_paid_price_1
* [ID s5_c8_a &I'll come] # charEmoji=heart
  CMD # pause=2
  NPC: I have said it to the wardrobe. It creaked. It is pleased.
* [ID s5_c8_b &What shall I read?]
  CMD # pause=2
  NPC: You choose. I always choose. I do not want to know how it ends.
- CMD # statusInactive=minutes:1080
-> S6

=== S6
CMD # statusOnline
Narrator: Saturday, ten past six in the evening. At the town library the big door has been locked, and the little one hasn't.
NPC: I have put out two chairs. Then I put one of them away. Then I fetched it back.
* [ID s6_c1_a &I'm standing at the little door]
  NPC: It sticks. One has to lean on it, and mean it.
* [ID s6_c1_b &I've brought something to read] # charEmoji=happy
  NPC: Do not tell me. I have my eyes shut already, in the corridor.
- CMD # startCutscene # cutscene_id=amarad1 # type=date_amarad1_call
CMD # changeBG=library # duration=1.5
Narrator: One green lamp, and behind it eighty thousand books. She's got her good headscarf on, and she's holding nothing.
CMD # showNPC # emotion=shy
NPC: Good evening. I had prepared a sentence. It was very good. # emotion=shy
* [ID s6_c2_a &Send me the draft]
  NPC: "You have come." # emotion=smile
* [ID s6_c2_b &Give her your hand]
  CMD # action
  Narrator: She turns it over, and looks at the lines in it. "I can't read that," she says. "How restful."
* [ID s6_c2_c $price_3 &Kiss her, before she finds it again]
  CMD # action
  Narrator: When you let go of her, she says, "That was not in it. It ought to have been."
- Narrator: You open the book. She has sat down, and taken off her shoes, and doesn't know where to put her hands.
NPC: What does one do, while somebody is reading? # emotion=surprised
* [ID s6_c3_a &Nothing]
  NPC: Nothing at all? And it still goes on? # emotion=surprised
* [ID s6_c3_b &You can lean on me]
  CMD # action
  Narrator: She does. She's heavier than she looks, and warm, and very awake.
- Narrator: You read. She looks at your mouth, the way other people look at a fire. Once she lifts a finger.
NPC: Could you say that one again? # emotion=smile
* [ID s6_c4_a &Say it again, slower]
  CMD # action
  Narrator: It was only "and". But this time something comes after it.
* [ID s6_c4_b &Which one?]
  NPC: The one before. And the one after. Please. # emotion=laugh
- Narrator: On the third page you misread something. You stop, go back, and read it right.
NPC: You do that, too? # emotion=surprised
* [ID s6_c5_a &All the time]
  Narrator: She doesn't say anything for a while. Then she moves her finger under your line, and you go along together.
* [ID s6_c5_b &Nobody's looking at our thumbs here]
  Narrator: She laughs, and it's louder than she'd meant. Among the travel books something answers.
- {quiet: NPC: You sat down next to me. It says so in my report.}
{clever: NPC: I am hiding nothing. With great skill.}
{window: NPC: There is a tree outside this window as well. I have not looked once.}
Narrator: Later the lamp hums. The book is lying on the floor, open. Neither of you has finished the page.
* [ID s6_c6_a &Stroke her hair back under the scarf]
  CMD # action
  Narrator: She holds quite still. It's the stillness that used to get her a star, and it's another one.
* [ID s6_c6_b &Pick up the book, and go on reading]
  CMD # action
  Narrator: "It does not have to be from the top," she says. "I was not in the top part."
- CMD # hideNPC
CMD # endCutscene # type=date_amarad1_end # progressPoints=40
Narrator: Twenty to twelve at night. In the town library a chair has been put back, and the other one hasn't.
NPC: I am at home. I am awake. I did not fall asleep, although it was so beautiful. I did not want to miss the commas.
* [ID s6_c7_a &I can hear you smiling] # charEmoji=blush
  NPC: One can hear that? Then I have been shouting since seven o'clock.
* [ID s6_c7_b &I've still got the last sentence in my mouth]
  CMD # pause=3
  NPC: Then keep it there until next time. I shall ask for it.
- NPC: My scarf is in your coat pocket. I put it there. I wanted to leave something out. # fillBar=choose_right_emoji
CMD # image=amarap4 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: This is what I look like without it. Not many people have read that far.
NPC: I have said something else into the telephone. I could not write it down without crossing it out.
CMD # audio_message=amarav3 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: Mr Okoro rang. He never rings. He has looked ahead in the tin. From letter ninety on, he says, there is something in the margin.
CMD # statusOffline
-> END
