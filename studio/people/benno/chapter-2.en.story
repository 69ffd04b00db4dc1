VAR player_name = "dear heart"
VAR character_name = "Benno"
VAR character_name_short = "Benno"
VAR quiet = 0
VAR laugh = 0
VAR fine = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Tuesday, four in the afternoon. A piano is standing on a pavement, with nobody behind it.
NPC: I was carrying a Piano past the end of your street, and I've put it down so that I could think of you properly.
* [ID s4_c1_a &Properly?]
  NPC: With both hands free!
* [ID s4_c1_b &For how long?]
  NPC: Until a policeman came. Then he thought of somebody as well, and helped us with the kerb.
* [ID s4_c1_c &And the piano?]
  NPC: It's got its blanket on. It's enjoying the view!
- NPC: Lutz is asking who I'm writing to. I've said, to somebody I know.
* [ID s4_c2_a &And what does Lutz say?]
  NPC: "Step." He says that to everything. But he said it very warmly.
* [ID s4_c2_b &Say hello to him from me]
  NPC: He's waved! With the hand that had the Piano!
- CMD # image=bennop2 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: That's the face I was doing it with. Lutz held the phone, and the Piano.
NPC: I need your help! Tonight is Public Speaking, and I have to speak for five minutes. About "somebody I know".
NPC: I'd like to take you. May I? # fillBar=choose_right_emoji
* [ID s4_c3_a &Me?!] # charEmoji=flushed
  NPC: I know a whole tram by now. And when they said "somebody", it was you that I thought of.
* [ID s4_c3_b &You hardly know me]
  NPC: That's what I noticed, too! That's why I'm asking. It isn't until eight.
* [ID s4_c3_c $price_1 &Only if I get five minutes on you afterwards] # charEmoji=blush
  NPC: About me? Five? May I bring a chair?
- NPC: I've got four jokes. But Mrs Sperling says there has to be something true in it, too.
NPC: What does somebody know, who knows you?
* [ID s4_c4_a &That I go quiet when it matters]
  ~ quiet = 1
  NPC: I had nothing to write on. It's on the delivery note now. Mrs Zander's Piano "goes quiet when it matters".
* [ID s4_c4_b &That I laugh at the wrong moment]
  ~ laugh = 1
  NPC: Then it was the right one, and nobody else had noticed!
* [ID s4_c4_c &That "I'm fine" isn't always true] # charEmoji=pleading_face
  ~ fine = 1
  CMD # pause=2
  NPC: And who asks a second time? I'd do it! I'm free after six.
- NPC: Thank you. I'll hold it by the corners.
NPC: I've been practising since this morning. We had a Piano on the fourth floor, so there was time. Lutz pressed the button.
CMD # audio_message=bennov1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s4_c5_a &Keep the bit with the landing] # charEmoji=joy
  NPC: I'm keeping it! It's the only place where you can breathe!
* [ID s4_c5_b &And what did Lutz think of it?]
  NPC: He groaned. He had the heavy end, and he was moved.
- NPC: Only, I've never stood anywhere without holding something. Where do other people put their arms?
* [ID s4_c6_a &Hold on to the desk]
  NPC: Mrs Sperling's having it taken out. Madame Corbeau has told her about the lamp.
* [ID s4_c6_b &They just hang there]
  NPC: Just like that? All day? How brave everybody is.
* [ID s4_c6_c $price_2 &If you get stuck, think of me looking at you] # charEmoji=flushed
  CMD # pause=2
  NPC: Then I'd stay stuck! On purpose!
- NPC: And what does one wear? All my shirts say MIND YOUR BACKS.
* [ID s4_c7_a &Then you've got your first sentence]
  NPC: And it's always gone down well!
* [ID s4_c7_b &Haven't you got a white one, with a collar?]
  CMD # pause=2
  NPC: I have. I wore it in January. It's having a rest.
- NPC: It begins at eight. Before me there's a gentleman who's doing his wife, and they've been married for fifty years. So it may be late.
NPC: If you're asleep, I'll tell you tomorrow. It'll keep!
CMD # statusInactive=minutes:150
-> S5

=== S5
CMD # statusOnline
Narrator: Twenty to eleven. On Cooper's Lane the caretaker is putting out the school, window by window.
NPC: I'm down again.
* [ID s5_c1_a &How was it?]
  CMD # pause=3
  NPC: High up. It's only one step, that stage. I'd never have thought it.
* [ID s5_c1_b &Did they laugh?]
  CMD # pause=3
  NPC: No.
* [ID s5_c1_c &I thought of you at eight] # charEmoji=heart
  NPC: I know. I looked to see if anybody was there, and somebody was.
- NPC: I had all four jokes with me. I got up there, and said, "Somebody I know". And I was going to say you.
NPC: And then somebody else came. # fillBar=choose_right_emoji
* [ID s5_c2_a &Who?]
  CMD # pause=3
* [ID s5_c2_b &Came in?]
  NPC: No. Up here, where I'd been keeping the jokes.
- NPC: My grandmother. Hedda. I've lived with her since I was six, on the third floor.
NPC: When I came up the stairs at night, she'd call through the door, before I'd got my key out. "So, what did you learn today?"
NPC: And I'd always learned something! That a notary's allowed to cry. How you spell "chandelier". I ran, so that it was still warm.
CMD # pause=3
NPC: She died in January.
* [ID s5_c3_a &I'm so sorry, Benno] # charEmoji=sad_pensive_face
  NPC: Thank you. I've been carrying it so carefully that nobody's bumped into it.
* [ID s5_c3_b &And then I asked you the same thing]
  CMD # pause=3
  NPC: You couldn't know! And I was glad. It only came out at the eyes.
* [ID s5_c3_c &...]
  CMD # pause=3
  NPC: Yes. That's how I stood there, too. For three minutes. You can hear the radiators. They do their best.
- NPC: In February the programme was in the letterbox. And I thought, with a class every evening, you're never home before ten.
NPC: At ten a flat's allowed to be quiet. They all are, then. # fillBar=choose_paid_price_1
* [ID s5_c4_a &So it was never about the fencing]
  NPC: But it was! That's what's so lovely! I only went in there to hide, and there was Fencing!
* [ID s5_c4_b &What's it like there before ten?]
  CMD # pause=2
  NPC: There's the tap. The fridge. My shoes, when I take them off. I put them down like glass.
* [ID s5_c4_c $price_3 &Come to me before ten, then] # charEmoji=pleading_face
  CMD # pause=4
  NPC: I've read that under the lamp. Now I'm reading it under the next one.
- NPC: In the end I did say one sentence. "She asked me every evening, and I think I'm still answering." Then I sat down.
NPC: And afterwards, by the coats, Mr Oduya came up to me. He's never said a word, he's taking the class for the third time.
NPC: And he told me about his brother. Half an hour! Somebody's told me something! # fillBar=choose_paid_price_1
* [ID s5_c5_a &And what did you say?]
  NPC: Nothing. I held his coat. He needed his arms for it.
* [ID s5_c5_b &Then people can tell you things] # charEmoji=happy
  CMD # pause=3
  NPC: Since when? Was I there?
- NPC: I haven't forgotten that they were your five minutes. I owe you a speech!
NPC: On Saturday is the Tango's ball, in the big hall. Would you come with me? I've practised asking, with Lutz. He said yes at once.
* [ID s5_c6_a &And now I've got to share you with Lutz?] # charEmoji=joy
  NPC: He's only the scaffolding! He says so himself!
* [ID s5_c6_b &Yes] # charEmoji=heart
  NPC: I've told the caretaker! He's put one window on again!
* [ID s5_c6_c &I can't dance]
  NPC: Nor can I! I can only not drop people.
- NPC: I'm going up now. I'd like to tell her how it went. I'll leave out the jokes, she knows them.
CMD # statusInactive=minutes:480
-> S6

=== S6
CMD # statusOnline
Narrator: Saturday, half past seven. In the big hall on Cooper's Lane they're pushing the chairs to the wall.
NPC: Knitting has made me a roll-neck! Only the neck. They haven't got any further yet.
CMD # image=bennop6 # playerEmoji=(heart_eyes,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
* [ID s6_c1_a &You look wonderful] # charEmoji=blush
  NPC: I've been standing like this since six, so that it stays that way!
* [ID s6_c1_b &And flowers?]
  NPC: For you! And two of them for Madame Corbeau, in case she's armed.
* [ID s6_c1_c $price_1 &And where does the jumper begin?] # charEmoji=flushed
  CMD # pause=3
  NPC: It doesn't! Under the jacket it's all me!
- NPC: I'm at the door. I've been told to mind it.
CMD # startCutscene # cutscene_id=bennod1 # type=date_bennod1_call
CMD # changeBG=hall # duration=1.5
Narrator: Paper garlands, an accordion, a hundred people. One head stands out above them. It's looking for somebody.
CMD # showNPC # emotion=surprised
NPC: You've come! Everybody! This is somebody I know! # emotion=laugh
* [ID s6_c2_a &Wave to everybody]
  CMD # action
  Narrator: Forty hands go up and tremble in the air. That's how Sign Language claps.
* [ID s6_c2_b &Draw a small hill in the air]
  CMD # action
  Narrator: He reads it. Then he has to look at the garlands for a while.
- Narrator: They're all here, all fourteen. First Aid has brought a stretcher. The Sourdough has come by itself.
NPC: I only know one way of doing it. You go backwards, and I tell you what's coming. May I? # emotion=shy
Narrator: He lays a hand on your back. It's the hand for things that are still in tune.
NPC: Step. And step. And landing. # emotion=smile
* [ID s6_c3_a &Close your eyes]
  CMD # action
  Narrator: "Turn," he says, and there's a turn. "Lamp," he says, and it's already behind you.
* [ID s6_c3_b &Lean on him with your whole weight]
  CMD # action
  Narrator: He doesn't even breathe differently. "There you are," he says.
* [ID s6_c3_c &You dance like a removal man]
  NPC: Thank you! # emotion=laugh
- Narrator: The accordion has stopped. The two of you go on as far as the next landing.
NPC: I've got your speech with me. # emotion=shy
{quiet: NPC: "Somebody I know goes quiet when it matters." I've only just noticed. It's now.}
{laugh: NPC: "Somebody I know laughs at the wrong moment." You did it just now, in the turn. It was exactly the right one.}
{fine: NPC: "Somebody I know says: I'm fine." So I'm asking a second time. Are you? No, take your time. I've got you.}
NPC: That's all. There are four and a half minutes left. # emotion=smile
* [ID s6_c4_a &Kiss him]
  CMD # action
  Narrator: It's a long way down for him. Halfway he says "step".
* [ID s6_c4_b &Stand there with him, and say nothing]
  CMD # action
  Narrator: Two people stand in the middle of a dance floor. The Tango goes round them, left and right.
* [ID s6_c4_c $price_3 &Whisper in his ear where you'd like to be carried]
  CMD # action
  Narrator: He goes red up to the garlands. He only asks which floor.
- Narrator: At midnight the caretaker goes from window to window. At the last one he waits.
CMD # endCutscene # type=date_bennod1_end # progressPoints=40
Narrator: Ten past one. A woollen neck is hanging on a banister, without a jumper.
NPC: I'm home! I danced up all three floors. Step, and step, and landing!
* [ID s6_c5_a &My back still knows where your hand was] # charEmoji=blush
  NPC: My hand as well! I haven't put anything into it since.
* [ID s6_c5_b &Is it quiet up there?]
  CMD # pause=2
  NPC: Yes. But I've still got the accordion in my ears. It's staying the night.
- NPC: On the last landing but one a door opened. It was Mr Adamo, in his pyjamas, with the broom!
* [ID s6_c6_a &Was he angry?]
  NPC: He said, "Well, finally." And then he shut it again.
* [ID s6_c6_b &Tell him you're sorry]
  NPC: I did! He asked if I could do the landing once more. He'd only caught the end.
- NPC: On the second floor I thought of something, and I've said it into the phone, so that I can stop blushing.
CMD # audio_message=bennov4 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: It hasn't helped!
CMD # pause=3
NPC: There's a letter under the door. From the people who look after the house.
CMD # pause=4
NPC: It says that the Piano has to be out by Saturday.
Player: Which piano?
CMD # pause=5
NPC: Ours. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END
