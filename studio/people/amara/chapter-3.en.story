VAR player_name = "dear reader"
VAR character_name = "Amara"
VAR character_name_short = "Amara"
VAR slow = 0
VAR kind = 0
VAR stay = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Tuesday, half past nine in the evening. It's raining on the glass roof of the baths. Above, nobody has gone home.
NPC: There are pictures. From number ninety onwards, there are little pictures.
* [ID s7_c1_a &What sort of pictures?]
  CMD # pause=2
  NPC: A cake. A step. A bus with a smile. Next to each word that matters.
* [ID s7_c1_b &Oh] # charEmoji=pleading_face
  CMD # pause=4
  NPC: Yes. You are quick. We needed an hour.
- NPC: She noticed. One evening, after ninety letters, she noticed. She did not say a word. She began to draw.
CMD # pause=4
NPC: He has put his finger on the first cake, and cannot take it away. # fillBar=choose_paid_price_1
* [ID s7_c2_a &She made it so that he could read it]
  CMD # pause=4
  NPC: And he thought, how nice, she is drawing now. He said, "Lovely."
* [ID s7_c2_b &What did he say?]
  CMD # pause=4
  NPC: "And I thought she'd taken up drawing." He said it four times. Each time it was a different sentence.
* [ID s7_c2_c &...]
  CMD # pause=4
  NPC: That is what the room did, too. One heard the rain, and Gita's nose.
- NPC: I have taught him for half a year. She taught him for thirty, and he never knew that he was going to school.
* [ID s7_c3_a &You've got a colleague]
  CMD # pause=3
  NPC: I should have so liked to sit next to her in the staff room.
* [ID s7_c3_b &Is he all right?]
  NPC: Egon has come to fetch him. They are sitting in the corridor and eating cake. He brought one. Thirty years late, he said.
- NPC: May I ask you something that matters? How do people notice, with you? That you need something, and are not saying it?
* [ID s7_c4_a &I get slow]
  ~ slow = 1
  CMD # pause=3
  NPC: Then I shall notice it. I am at home in slow.
* [ID s7_c4_b &I'm suddenly very kind to everybody]
  ~ kind = 1
  CMD # pause=3
  NPC: To everybody but one. I shall look for the one.
* [ID s7_c4_c &I say goodbye, and then I'm still standing there]
  ~ stay = 1
  CMD # pause=3
  NPC: On the stairs? Then I shall keep the landing light on. It goes out so quickly.
- NPC: Thank you. I am not drawing it. But I shall put it in the margin. # fillBar=choose_right_emoji
* [ID s7_c5_a &And with you?]
  CMD # pause=4
  NPC: With me one notices it by the full stops. They get smaller.
* [ID s7_c5_b $price_1 &I notice it with you, too. You write "I have looked at it".] # charEmoji=flushed
  CMD # pause=4
  NPC: I have looked at it. Oh.
- CMD # image=amarap5 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: This is the whole class, by way of me. Please overlook the forehead. They are all standing behind the telephone, and Gita is counting.
* [ID s7_c6_a &Say hello to all of them] # charEmoji=joy
  NPC: They say, "Hello, you with the words." Gita read it off the board. I had written it there beforehand. I was hoping.
* [ID s7_c6_b &What's happened to your forehead?]
  NPC: That was the letter K. It came down from the line. It has very sharp feet.
- Player: How many letters has he got left?
CMD # pause=3
NPC: A hundred and eighty. And his eyes have got worse. He has stopped looking at the board. He is saving them for her.
* [ID s7_c7_a &Will he make it?]
  CMD # pause=4
  NPC: We have worked it out. Three a day, and we are done in the first week of December. That is with the Sundays. He will not leave out a Sunday.
* [ID s7_c7_b &You can read to each other]
  CMD # pause=4
  NPC: He said today, for the first time, "Would you do a page, miss? She won't mind. You've got the same M."
- NPC: One envelope is different. It is at the very bottom, and not in her writing. He has gone quite red. He says, "That one's mine." # fillBar=choose_right_emoji
* [ID s7_c8_a &But he couldn't write]
  CMD # pause=3
  NPC: That is what is in it.
* [ID s7_c8_b &What's in it?]
  CMD # pause=3
  NPC: He will not say. We are opening it last.
- CMD # statusInactive=minutes:1080
-> S8

=== S8
CMD # statusOnline
Narrator: Two months later, the first Thursday in December, ten past nine. Snow on the glass roof. The biscuit tin's empty, all but one.
NPC: We have finished. All two hundred and six. The last one says, "Back at ten. There is soup."
* [ID s8_c1_a &And there was soup?] # charEmoji=pleading_face
  CMD # pause=4
  NPC: He says, yes. He can still taste it. He had never known that it had been announced.
* [ID s8_c1_b &How's he doing?]
  CMD # pause=3
  NPC: He is polishing his glasses. He really has got some now. He does not need them any more, he says, he only wants to hold something.
- NPC: And then he took out the envelope. His own. He wrote it before the wedding. He had gone into a shop, and bought the most beautiful card.
NPC: He copied out what it said. Letter by letter, the way one copies a flower. It took him three nights.
* [ID s8_c2_a &And he never gave it to her]
  CMD # pause=3
  NPC: He did not know if it was right. So he kept it.
* [ID s8_c2_b &What did the card say?]
  CMD # pause=3
* [ID s8_c2_c $price_2 &I love him a little. And you for telling me.]
  CMD # pause=4
  NPC: I have read that as far as "you". I am going to stay there for a moment.
- NPC: He read it aloud tonight. For the first time. He stood up for it.
CMD # audio_message=amarav2 # playerEmoji=(joy,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s8_c3_a &NO] # charEmoji=joy
  CMD # pause=2
  NPC: YES. I do not usually write in capitals. One feels it in the arms.
* [ID s8_c3_b &When was he going to give it to her?]
  CMD # pause=2
  NPC: On the morning of the wedding! With a ribbon!
- NPC: "On your well-earned retirement." He had thought that it was the long word for a wedding.
NPC: It was quite quiet. And then he laughed until he was crying, and cried until he was laughing, and his friend Egon took the tin.
NPC: He said, "She'd have framed it." # fillBar=choose_paid_price_1
* [ID s8_c4_a &She would have]
  CMD # pause=3
  NPC: We are framing it. It is going to hang next to the poster. Then at last there will be something true on that wall.
* [ID s8_c4_b &And now he can write the right one]
  CMD # pause=4
  NPC: That is what Gita said. She has already sharpened his pencil.
- NPC: He has written it. Four lines. He will not show us. He has put it in the tin, and the tin under his arm, and gone home without his towel.
* [ID s8_c5_a &I'd like to hug somebody]
  CMD # pause=2
  NPC: I have hugged all of them. There is one left over.
* [ID s8_c5_b &And you're alone up there now] # charEmoji=pleading_face
  CMD # pause=3
  NPC: Yes. It is snowing on the roof. I am sitting at one of the little tables, where they always sit.
- {slow: NPC: You said that you get slow. You have been slow since Monday. I have noticed. What do you need?}
{kind: NPC: You said that you are very kind then. You asked after everybody tonight, and not after yourself. I have noticed. What do you need?}
{stay: NPC: You said that you stay standing there. You said good night on Monday, and were online for an hour. I have noticed. What do you need?}
* [ID s8_c6_a &...] # charEmoji=heart
  CMD # pause=5
  NPC: You do not have to know it yet. I am keeping the line open.
* [ID s8_c6_b &Exactly this]
  CMD # pause=4
  NPC: Then I am not doing anything else. I am very good at this one thing.
* [ID s8_c6_c $price_1 &You. With the scarf on my chair.]
  CMD # pause=4
  NPC: I wrote "when". I did not write anything else.
- NPC: I have learned something from Mr Okoro. One should not be afraid of the wrong card. One should only be afraid of the tin. # fillBar=choose_right_emoji
* [ID s8_c7_a &What's in your tin?]
  CMD # pause=4
  NPC: A pen. I have never written to anybody with it. I have only ever corrected.
* [ID s8_c7_b &I'd read anything from you]
  CMD # pause=4
  NPC: With the crossings-out? I should be leaving them in.
- NPC: May I have your address? Not for coming round. For the post.
* [ID s8_c8_a &Here it is] # charEmoji=blush
  CMD # pause=3
  NPC: What a lovely street. It has an R in it, right at the front. It kicks.
* [ID s8_c8_b &You can come round as well]
  CMD # pause=3
  NPC: First the letter. I want to arrive one after the other.
- CMD # image=amarap6 # playerEmoji=(heart_eyes,choose_right_emoji)(heart,choose_right_emoji)
NPC: I am beginning now. I shall not be writing here tomorrow. It would be a different sentence.
CMD # statusInactive=minutes:1380
-> S9

=== S9
CMD # statusOnline
Narrator: Saturday, twenty to ten in the morning. A letter is lying on your mat. The stamp is a little crooked. Somebody has pressed very hard.
NPC: Has it come? I asked the postman. He said that he could not say. I think that he could.
* [ID s9_c1_a &It's in my hand] # charEmoji=flushed
  CMD # pause=3
  NPC: Then please sit down. It was written sitting.
* [ID s9_c1_b &There's ink on the envelope. A thumb.]
  CMD # pause=2
  NPC: That is mine. I thought, then there will be one that you can look at.
- Narrator: Four pages. There are more crossings-out than words. "Good" is crossed out. "Happy" is crossed out. Underneath it says "with you".
* [ID s9_c2_a &I'm reading]
  CMD # pause=6
  NPC: I am not looking at the clock. I have turned it round.
* [ID s9_c2_b &I'm reading it until it's stopped moving]
  CMD # pause=6
  NPC: I have put my hand over my mouth. Take your time.
- Narrator: On page three a hen is standing on a wall. It's not a good drawing. She's looking over to the other side.
Player: There's a picture in the margin.
CMD # pause=4
NPC: Next to the word that matters. # fillBar=choose_paid_price_1
* [ID s9_c3_a &I've found the word] # charEmoji=heart
  CMD # pause=5
  NPC: I looked for a different one for two evenings. There is none. It is quite a short one, and everybody uses it, and it was still warm.
* [ID s9_c3_b &I don't need the picture]
  CMD # pause=4
  NPC: I know. I only wanted to make sure.
* [ID s9_c3_c $price_2 &I'm writing it under yours. Now it's there twice.]
  CMD # pause=5
  NPC: I have read both. They were both true. I cannot spell at the moment.
- NPC: I should like to ask you something. It is the last thing on the list, and I have been carrying it about since the hen.
* [ID s9_c4_a &Shall I read to you?]
  CMD # pause=3
* [ID s9_c4_b &Ask]
  CMD # pause=3
  NPC: Would you come and read to me? Until I am asleep?
- NPC: Tonight. At mine. You have the scarf, you could bring it back. I have washed the good pillowcase.
CMD # image=amarap7 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: This is it. It is behind me.
* [ID s9_c5_a &What shall I bring?]
  NPC: Your voice. And please bring the letter. I have forgotten what it says.
* [ID s9_c5_b &I'll be there at eight] # charEmoji=happy
  NPC: I have written "eight" on my hand. My hand is in my pocket.
- CMD # statusInactive=minutes:600
-> S10

=== S10
CMD # statusOnline
Narrator: Ten to eight in the evening. Snow. On the second floor a landing light is burning that usually goes out at once.
NPC: I have put a shoe in the light switch. So that it stays on.
* [ID s10_c1_a &I can see it from the street]
  CMD # pause=2
  NPC: Then that is you, with the snow on your shoulders. You look like a sentence.
* [ID s10_c1_b &I've got the scarf on]
  CMD # pause=2
  NPC: It has always wanted to go out with you.
- CMD # startCutscene # cutscene_id=amarad2 # type=date_amarad2_call
CMD # changeBG=attic # duration=1.5
Narrator: A small room. There are books up to the ceiling, and each of them has a slip of paper in it where she got stuck for the first time.
CMD # showNPC # emotion=shy
NPC: This is where I live. I can read all of it. # emotion=smile
* [ID s10_c2_a &Give her the scarf back]
  CMD # action
  Narrator: She puts it round both of you. It's just long enough, if nobody moves.
* [ID s10_c2_b &Take a slip out, and read it]
  CMD # action
  Narrator: It says "although". Underneath, in very careful writing: "got it".
* [ID s10_c2_c $price_3 &Take your shoes off without thinking]
  CMD # action
  Narrator: She looks at your feet. Then she takes a dictionary down from the shelf, finds "home", and draws two small shoes in the margin.
- Narrator: She lies down. She's got the good pillowcase up to her chin, like a child that's been promised something.
NPC: I am ready. I shall try not to listen too hard. # emotion=smile
* [ID s10_c3_a &Read her the letter]
  CMD # action
  Narrator: You read her own words to her, with the crossings-out. At "happy" she says, "No." At "with you" she says nothing more.
* [ID s10_c3_b &Read her the hen]
  CMD # action
  Narrator: On page ten you close the book for a moment, so that the hen can get ready. She's noticed. She takes your hand.
- CMD # hideNPC
Narrator: It's snowing. You're reading more and more quietly. Her eyes are shut. One finger is still moving along a line that isn't there.
* [ID s10_c4_a &Kiss her on the forehead]
  CMD # action
  Narrator: "Comma," she says softly. So it isn't over yet.
* [ID s10_c4_b &Go on reading, although she's asleep]
  CMD # action
  Narrator: You go on to the end of the page. One doesn't stop in the middle, with her.
- Narrator: Then you tiptoe out. You take the shoe out of the light switch, and put it next to yours. You've only got as far as the stairs.
CMD # endCutscene # type=date_amarad2_end # progressPoints=40
Narrator: Twenty past ten. In the dark a phone lights up. Somebody's got one eye open.
Player: Go back to sleep. I'm only getting some water.
CMD # pause=6
NPC: gn
CMD # statusOffline
-> END
