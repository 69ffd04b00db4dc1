VAR player_name = "witness"
VAR character_name = "Ilka"
VAR character_name_short = "Ilka"
VAR pipe = 0
VAR good = 0
-> S4

=== S4
CMD # statusOnline
Narrator: The next day, half past seven in the morning. It's raining. The gutters are coping.
NPC: You're still here. I looked twice.
NPC: I should complete my statement. I do it in both directions.
* [ID s4_c1_a &What does he really say?]
  NPC: Gutters.
* [ID s4_c1_b &Of course you do. You're thorough.] # charEmoji=blush
  NPC: It would have been biased otherwise.
- NPC: He sits down and gives her the state of the house. The back gutter. The boiler. What the man next door has done with his bins.
NPC: His wife has nearly died, and he tells her about a downpipe. I can't say that to her.
NPC: So I say, "The house is too big without you."
* [ID s4_c2_a &And what does she do?]
  NPC: Goes quiet. Looks at the wall. I've been taking it for emotion.
* [ID s4_c2_b &Maybe the downpipe means that]
  ~ pipe = 1
  NPC: You haven't heard him. It has a diameter.
- CMD # image=ilkap2 # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_right_emoji)
NPC: This is where I prepare. I do a few the night before, so as to have them ready.
Player: Where do you get them from?
NPC: They're just lying about. "I saved this up all day to tell you." "Leave the door, I like hearing you." That sort of thing.
* [ID s4_c3_a &Has anybody said them to you?]
  NPC: I lived with an actuary for six years. He said I was very easy to have around.
* [ID s4_c3_b &They're good] # charEmoji=blush
  ~ good = 1
  NPC: They're inaccurate.
  NPC: Thank you.
* [ID s4_c3_c $price_2 &Try one on me. For quality control.] # charEmoji=flushed
  NPC: "I put the phone face down so that I can turn it over."
  NPC: That one wouldn't do for my mother. She hasn't got a phone.
- NPC: I've been doing it since I was five, in a way. They never quarrelled. They sent me. "Tell your father it's getting cold."
NPC: It was twelve stairs down to the cellar. By the bottom it had become "Mama's made your favourite". # fillBar=choose_right_emoji
NPC: I'm going to stop. Gradually. Tomorrow I'll let one true thing through, and see what it does.
* [ID s4_c4_a &Start with the shoes]
  NPC: The shoes. Yes. He can get them oiled.
* [ID s4_c4_b &Start with the gutter] # charEmoji=happy
  NPC: I'll have to look up "bracket".
- NPC: I've a fraud all day, and then the clinic. I'll write after.
CMD # statusInactive=minutes:1260
-> S5

=== S5
CMD # statusOnline
Narrator: Ten to five. A pair of squeaky shoes goes down the clinic stairs, two at a time.
NPC: I didn't get the chance. He'd prepared something.
NPC: He stood up. He'd written it on his hand. He said, "No need for you with this one, Ilka."
* [ID s5_c1_a &Oh no] # charEmoji=sob
  NPC: Yes.
* [ID s5_c1_b &What had he learned?]
  NPC: What he's heard every day for five months.
- NPC: He took her hand, the bad one, and he said it beautifully. He's been practising in the cellar. He even had the breath.
NPC: "You're sitting on my coat."
NPC: And he smiled at her.
CMD # pause=4
* [ID s5_c2_a &What did she do?]
  NPC: Took her hand back. It's the first time she's moved it by herself. The nurse was delighted.
* [ID s5_c2_b &Ilka. Where are you now?]
  NPC: In the linen room. They think I'm a relative of the sheets.
- NPC: Then she said, "So it's as bad as that. Tell him I won't be long."
NPC: He asked what she'd said. He was shining.
NPC: And I said, "She says your accent is very good."
* [ID s5_c3_a &You have to tell them] # charEmoji=heart
  NPC: I know. I'd like you to go on saying it, though.
* [ID s5_c3_b &Won't be long?]
  NPC: Yes. I caught that too. A little late.
* [ID s5_c3_c $price_3 &Stay in there a minute. I'm not going to say anything wise.] # charEmoji=heart
  CMD # pause=5
  NPC: That was very well put.
- NPC: I went back in when he'd gone, and asked her. She thinks she's dying.
NPC: She's thought so since April. She thinks that the doctors have told us, and we're keeping it from her.
Player: Why would she think that?
NPC: "Forty-four years that man talked to me about drains. Now it's how big the house is. What else could it be?"
{pipe: NPC: You said that the downpipe might mean it. I told you it had a diameter.}
NPC: She's been lying there for four months, being brave. I did that. With my nice sentences. # fillBar=choose_right_emoji
* [ID s5_c4_a &Did you tell her?]
  NPC: All of it. I fetched the doctor, too, and did him word for word.
* [ID s5_c4_b &She isn't dying. Start there.] # charEmoji=heart
  NPC: I did. Then the rest. I fetched the doctor, and did him word for word.
- NPC: She asked how she was to know that I wasn't improving him.
NPC: In the end he drew it. A woman with a stick, and a long line, with an 85 at the end. She's kept the drawing.
NPC: She hasn't spoken to me since. And I'm the only one she can not speak to.
NPC: That leaves my father. Tomorrow evening. I'm going to lie on the floor until then, with breaks for work.
CMD # statusInactive=minutes:1260
-> S6

=== S6
CMD # statusOnline
Narrator: The day after, a quarter to six. The courtroom's empty, apart from a glass of water.
NPC: In court, when it's serious, there's a second interpreter. She only listens. If the first one drifts, she taps the table.
* [ID s6_c1_a &I don't speak Verrish] # charEmoji=blush
  NPC: You don't need to. You can tell when I'm being lovely.
* [ID s6_c1_b &What time?] # charEmoji=flushed
  NPC: Seven. You didn't even ask what for.
- CMD # image=ilkap3 # playerEmoji=(heart,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: Outside their house. I've been admiring the gutter for twenty minutes. It really is in very good order.
CMD # startCutscene # cutscene_id=ilkad2 # type=date_ilkad2_call
CMD # changeBG=supper # duration=1.5
Narrator: One cup on the rack. In the hall, a long box with a picture of a happy woman going upstairs.
CMD # showNPC # emotion=sad
NPC: Papa, there have been some nuances. # emotion=sad
* [ID s6_c2_a &Tap the table]
  CMD # action
  NPC: I made it up. # emotion=sad
* [ID s6_c2_b &Look at her]
  CMD # action
  NPC: No. There haven't. I made it up. # emotion=sad
- Narrator: She tells him. It takes six minutes. When she gets to the coat, he looks at his hand, where it hasn't quite washed off.
Narrator: He goes out. He comes back with the notebook and a pencil, and puts them in front of her.
Narrator: "Which ones are hers?"
NPC: Papa, in spirit they're all # emotion=shy
* [ID s6_c3_a &Tap the table]
  CMD # action
  Narrator: She picks up the pencil.
* [ID s6_c3_b &Put the pencil in her hand]
  CMD # action
  Narrator: She holds on to your finger along with it, for a moment.
- Narrator: She crosses out, with a ruler. He turns the pages for her. You can hear the boiler. It sounds well looked after.
Narrator: There are seven left. He puts on his glasses.
Narrator: "Your collar's wrong." "Have you been eating out of the pan?" "Get that looked at."
Narrator: "I thought those were her off days," he says.
Narrator: He reads them again. Then he asks where she wants to go, with the coat.
NPC: Verra. To her sister's. Where she can ask for the salt. # emotion=sad
Narrator: "For how long?" Ilka opens her mouth. She looks at your hand on the table.
NPC: She didn't say a time. # emotion=sad
Narrator: He nods. He thanks you for coming. He doesn't say anything to Ilka.
CMD # changeBG=rooftop # duration=1.5
Narrator: The top of the steps, with the whole town below. She's left her coat behind, and won't go back for it.
NPC: The interpreter is cold. # emotion=sad
* [ID s6_c4_a &Give her your jacket]
  CMD # action
  Narrator: She smells the collar, and doesn't pretend that she didn't.
* [ID s6_c4_b &Hold her]
  CMD # action
  Narrator: She cries the way she works, half a second behind, leaving nothing out.
* [ID s6_c4_c $price_3 &Kiss her forehead, then wait to be corrected]
  CMD # action
  Narrator: "Lower," she says. "For accuracy."
- Narrator: The last tram goes by underneath. Neither of you mentions it.
CMD # endCutscene # type=date_ilkad2_end # progressPoints=40
Narrator: Past midnight. The trams have stopped.
NPC: Home. Thank you for the table. # fillBar=choose_right_emoji
NPC: Tomorrow at four I'll do it properly. Whatever they say. Ums and all.
CMD # statusInactive=minutes:1200
-> S7

=== S7
CMD # statusOnline
Narrator: A quarter to six in the evening. Under the lamp across from the clinic there's nobody.
NPC: He didn't come.
NPC: She'd had her hair done. She said it was the hairdresser's day anyway. It wasn't.
* [ID s7_c1_a &So she's speaking to you]
  NPC: To ask the time. Eight times.
* [ID s7_c1_b &Did you invent an excuse for him?]
  NPC: I had a beautiful one. It had a cat in it. I said, "I don't know where he is."
- NPC: At half past, somebody went by in squeaky shoes, and she sat up. It was the chaplain.
CMD # pause=3
* [ID s7_c2_a &So she does know his step] # charEmoji=pleading_face
  NPC: Don't. I've crossed that one out, with a ruler.
* [ID s7_c2_b &How are you? In Verrish, if it's easier.] # charEmoji=heart
  NPC: "Somebody's moved the table, and I keep putting things down."
- NPC: They were happy, you know. Well, he was. For five months he went up that hill like a boy. # fillBar=choose_right_emoji
NPC: Now everybody's correctly informed.
* [ID s7_c3_a &She isn't dying any more. That was you, too.]
  NPC: She had a second potato. I did notice.
* [ID s7_c3_b &Do you wish I hadn't come?] # charEmoji=blush
  NPC: For about an hour, at three in the morning. Then I wished you'd stayed.
* [ID s7_c3_c $price_2 &Say something that's only yours. Anything.] # charEmoji=heart
  NPC: I sing in the lift at the court. Only between the second floor and the third.
  NPC: That was terrifying.
- CMD # audio_message=ilkav2 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That's yesterday evening, for the record. You're in it more than the facts require.
{good: NPC: You once said they were good, the sentences. I've stopped making them, and they keep coming.}
NPC: The neighbour's just rung. The stairlift's gone back. And my father was seen at the post bus office, buying tickets.
NPC: One single, one return.
NPC: I'm going to turn the phone off for a day. It isn't you. You're the reason it's ever on.
CMD # statusOffline
-> END
