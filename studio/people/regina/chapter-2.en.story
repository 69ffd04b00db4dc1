VAR player_name = "you"
VAR character_name = "Regina"
VAR character_name_short = "Regina"
VAR ask = 0
VAR fish = 0
VAR breathe = 0
VAR pencil = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Thursday, half past five. In Quay Street the lamps come on, one after the other.
NPC: A woman has put her shopping down on my table. Leeks. "You're Falk," she said. "You threw a pencil at my nephew."
* [ID s4_c1_a &And had you?]
  NPC: He'd breathed in the middle of a word. He breathes beautifully now. He's in insurance.
* [ID s4_c1_b &Did you apologise?]
  NPC: I asked which nephew. I see now that that's not the same.
* [ID s4_c1_c &I like her already] # charEmoji=smirk
  NPC: You would. She doesn't bow, either.
- NPC: And then she said: "That's what we need."
NPC: The Thursday Players. Six people, four hundred and forty years. They have a hall, a play, and a première in five weeks.
* [ID s4_c2_a &And no director]
  NPC: They had one. He told them they were wonderful, every Thursday. In the end they couldn't bear it.
* [ID s4_c2_b &You said yes!] # charEmoji=happy
  NPC: I said no. She laid a leek across my notebook and went on standing there.
- NPC: The play's called "Third Floor, Left". One of them wrote it. He used to mend lifts.
NPC: A woman has stopped opening her door. The neighbours come up, one after the other, and talk to the wood.
NPC: At the very end she opens. "Come in. It's only me." That's the last line.
* [ID s4_c3_a &Oh. That's good.] # charEmoji=open_mouth
  NPC: It's very good. I'm not telling him before the première. He'd start to improve it.
* [ID s4_c3_b &Why did she stop opening?]
  NPC: It doesn't say. I asked him. He said: "Have you never?"
  CMD # pause=2
  NPC: I went on to the question of the chairs.
* [ID s4_c3_c $price_1 &Would you open, if it was me?] # charEmoji=flushed
  NPC: You'd ring once, and then wait properly. I'd open to see how long you can keep it up.
- NPC: There's a lift in it, too. It's on its way from the first page, and everybody mentions it.
* [ID s4_c4_a &Does it ever come?]
  NPC: The author says that depends on the audience.
* [ID s4_c4_b &And he used to mend them]
  NPC: Then he knows how long it takes. It's a very exact play.
- NPC: The leeks are called Tilda Brenner. Seventy-one. Forty years on the post, Rope Street and the Steps. She's the woman behind the door.
NPC: First rehearsal at seven. They can all simply go home if they don't like me. I've never worked like that.
* [ID s4_c5_a &Then be nice]
  NPC: They had that. It made them ill.
* [ID s4_c5_b &Ask them something before you tell them something]
  ~ ask = 1
  NPC: What?
  Player: That was one.
* [ID s4_c5_c &Breathe before you speak. In the middle of a word, if you have to.] # charEmoji=joy
  ~ breathe = 1
  CMD # pause=2
  NPC: I've written it on my hand. If they laugh, you'll hear of it.
- NPC: I've put on something friendly.
CMD # image=reginap3 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s4_c6_a &That's black]
  NPC: It's a soft black.
* [ID s4_c6_b &Now smile]
  CMD # pause=3
  NPC: I did. That was it.
* [ID s4_c6_c $price_2 &They'll be looking at your neck, not at their scripts] # charEmoji=flushed
  CMD # pause=2
  NPC: I've got a scarf here. I'm leaving it here.
- NPC: And I've sharpened four pencils.
* [ID s4_c7_a &Leave them at home]
  NPC: I've got them in my hand.
  CMD # pause=3
  NPC: Now Timo has them. He's holding them very far away from himself.
* [ID s4_c7_b &Take one. Chew it.]
  ~ pencil = 1
  NPC: That's what the other end is for. I'd always wondered.
- NPC: If I write before nine, it's gone badly. # fillBar=choose_right_emoji
Player: And after nine?
NPC: Then it's gone badly slowly.
CMD # statusInactive=minutes:240
-> S5

=== S5
CMD # statusOnline
Narrator: Quarter past ten at night. A bus goes by with all its lights on and nobody in it.
NPC: She cried.
* [ID s5_c1_a &What did you do?]
  NPC: You don't ask what happened. Good.
* [ID s5_c1_b &Tilda?]
  NPC: Tilda. Standing up. She went on holding her script.
* [ID s5_c1_c &Start at the beginning]
  NPC: The beginning was good. That's what makes me so angry.
- {ask: NPC: I asked them something first. "Who's cold?" Four of them were. We moved the chairs. I thought: so that's how it's done.}
{breathe: NPC: I breathed before I spoke. Walter asked if I'd like a glass of water.}
{pencil: NPC: I've eaten half a pencil. Nobody was hit.}
NPC: Walter's deaf on the left. He comes on when Tilda scratches her nose. It's the best timing in Tarrow.
NPC: Miss Abeling is eighty and plays the policeman. She's brought her own handcuffs.
* [ID s5_c2_a &Her OWN?] # charEmoji=joy
  NPC: Nobody asked. They're well oiled.
* [ID s5_c2_b &And then?]
  NPC: You're right. I'm hiding behind Miss Abeling.
- NPC: Then the last line. "Come in. It's only me." Tilda sings it. Like a doorbell. Charming, and no one at home.
CMD # audio_message=reginav2 # playerEmoji=(joy,choose_right_emoji)(smile,choose_right_emoji)
NPC: I let her do it six times. Then I said: "Nobody would open for that."
CMD # pause=3
NPC: She did up her coat, all the buttons. Then she took the wrong bag.
* [ID s5_c3_a &That was cruel]
  NPC: It was correct.
  CMD # pause=2
  NPC: That's always my next line.
* [ID s5_c3_b &Was it true?]
  NPC: I checked it all the way home. It's true, and she cried. I've got nowhere to put that.
* [ID s5_c3_c &You've said worse to me]
  NPC: You bite. She folded up her script, very small.
- NPC: I've written to her. You're Tilda. Listen.
NPC: "Dear Mrs Brenner, I regret that my remark, which only concerned the intonation, should have upset you."
* [ID s5_c4_a &I'm crying again]
  CMD # pause=2
  NPC: Where?
  Player: At "only".
* [ID s5_c4_b &Is that you or your lawyer?] # charEmoji=grimacing
  NPC: It's the third version. The first had a footnote.
* [ID s5_c4_c &Cut everything before "but"]
  NPC: There isn't a "but".
  Player: Exactly.
- NPC: Then give me notes. I've been handing them out for twenty-five years, and I've never had one. Be quick, before I'm right again. # fillBar=choose_right_emoji
* [ID s5_c5_a &Say what you did. Not how she took it.]
  CMD # pause=3
  NPC: "I said that nobody would open."
  NPC: It's cold out here without the rest.
* [ID s5_c5_b &You don't know why she cried. Ask her.]
  CMD # pause=3
  NPC: I assumed it was me.
  NPC: That was vain. Thank you.
- Player: And don't write it. Go and see her.
NPC: It's half past ten.
Player: Is her light on?
CMD # pause=4
NPC: Yes.
* [ID s5_c6_a &You're standing outside her house] # charEmoji=see_no_evil
  NPC: Since ten. I've got her bag. There's a fish in it.
* [ID s5_c6_b &How do you know?]
  CMD # pause=2
  NPC: I'm under it. I've got her bag. There's a fish in it.
- NPC: I know how one comes on. I've told hundreds of people. One comes on because one wants something.
* [ID s5_c7_a &And what do you want?]
  CMD # pause=3
  NPC: That there's no twenty-third.
  NPC: Twenty-two people have signed already.
* [ID s5_c7_b &Then go on]
  NPC: That's easily said. She lives right under the roof.
* [ID s5_c7_c $price_3 &I'd hold your hand, if I were there] # charEmoji=flushed
  CMD # pause=3
  NPC: One of them's got a fish in it. The other one would like that.
- NPC: What's my first line?
* [ID s5_c8_a &"What did I do?"]
  NPC: That's a question I don't know the answer to.
  Player: That's why it's a good one.
* [ID s5_c8_b &None. Hold out the fish.] # charEmoji=joy
  ~ fish = 1
  CMD # pause=2
  NPC: That's the best piece of staging I've seen this year.
- NPC: I'm ringing. Go to bed.
NPC: That was the note. What I'd like is something else. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:480
-> S6

=== S6
CMD # statusOnline
Narrator: Twenty to seven. Fog. The gulls are going on foot.
NPC: She fried it.
{fish: NPC: I held it out, as directed. She said: "It'll want salt."}
NPC: We ate it at midnight, out of the pan. First I was told to sit down. Then I was told.
* [ID s6_c1_a &Told what?]
  NPC: What I'd done. From the beginning. She doesn't cut.
* [ID s6_c1_b &And you stayed sitting?] # charEmoji=heart
  NPC: I had a bone in my throat. But I'd have stayed anyway.
- NPC: On her round there was a Mrs Karst. Rope Street, number twelve. Every morning Tilda called out at the door: "It's only me!"
NPC: And from inside it came: "Morning, Tilda, it's wet." Also in July.
NPC: One Tuesday nothing came. Tilda was late. She put the post through the flap. On Wednesday she put the next lot on top.
CMD # pause=4
NPC: Third floor, left.
* [ID s6_c2_a &...]
  CMD # pause=3
  NPC: Yes. We sat like that, too.
* [ID s6_c2_b &And you said "nobody would open for that"]
  CMD # pause=3
  NPC: To her. In that line.
* [ID s6_c2_c &You couldn't have known]
  NPC: No. But I could have asked why she sings it.
- NPC: The man who broke the door open had been mending the lift. They've never spoken about it. Thirty years later he wrote a play.
* [ID s6_c3_a &And she's got to say that line every Thursday] # charEmoji=sob
  NPC: She asked for the part.
* [ID s6_c3_b &Does he know how good it is?]
  NPC: He thinks it's a comedy. Walter does help with that.
- NPC: I told her that I never say good morning. That it's only how people get through the door.
NPC: She said: "You don't say it to get in. You say it to hear if anybody answers." # fillBar=choose_right_emoji
CMD # pause=3
* [ID s6_c4_a &Try it. On me.]
  CMD # pause=3
  NPC: No. I'd only be doing the line.
* [ID s6_c4_b &And your note on that?]
  NPC: None. I'm still listening to it.
- NPC: When she helped me into my coat she felt the letter. She's got fingers for that. "You've been carrying this since spring," she said.
NPC: She offered to deliver it. Properly, with a ring at the door. I said I wasn't in.
* [ID s6_c5_a &One day you'll be in]
  NPC: That was kind, and not soft. I've read it twice.
* [ID s6_c5_b &She's better than you] # charEmoji=smirk
  NPC: At doors, yes.
- NPC: I want to know what it's like on the other side of me. On Monday the theatre's dark. At nine the doorman has a smoke, and doesn't hurry.
Player: You want to break into your own theatre?
NPC: I want to be directed. By you. I can't act at all.
* [ID s6_c6_a &I'm bringing a pencil] # charEmoji=joy
  NPC: I'll duck. I've taught it to a great many people.
* [ID s6_c6_b &Are you sure? In there?]
  NPC: No. That's how one knows it isn't a habit.
* [ID s6_c6_c $price_2 &I've wanted to tell you what to do all along] # charEmoji=flushed
  CMD # pause=2
  NPC: Monday. Nine. Write it all down, so that nothing gets lost.
- CMD # startCutscene # cutscene_id=reginad1 # type=date_reginad1_call
CMD # changeBG=stage # duration=1.5
Narrator: The Harbour Theatre, Monday, just after nine. Four hundred empty seats, and one lamp that somebody has forgotten.
CMD # showNPC # emotion=sad
NPC: It's smaller. I've been remembering it bigger. # emotion=sad
* [ID s6_c7_a &Sit down in the third row, on the aisle]
  CMD # action
  Narrator: Somebody has chewed the armrest. She watches you find it. That was her seat for fourteen years.
* [ID s6_c7_b &Stay next to her for a moment]
  CMD # action
  Narrator: She counts the lamps under her breath. Two are missing. She lets them.
- Narrator: Then she walks into the light, and doesn't know what to do with her arms. She has told hundreds of people.
NPC: The last line. Say when. # emotion=shy
Narrator: There's no door. She opens it all the same.
NPC: Come in. It's only me. # emotion=neutral
Narrator: It sounds like a parking fine.
* [ID s6_c8_a &"I didn't believe it"]
  NPC: Why not? # emotion=annoyed
  Narrator: She has gone quite white. Then she nods, and it isn't the polite nod.
* [ID s6_c8_b &"Again"]
  NPC: You might at least say what was wrong with it. # emotion=annoyed
  Narrator: She hears it herself. You can see it arrive.
- Narrator: The second time she uses both arms. Up in the balcony a seat folds shut.
NPC: That was worse! # emotion=laugh
Narrator: It's her first exclamation mark. It comes back from the balcony, and she ducks.
* [ID s6_c9_a &Go up on the stage, and knock on the door that isn't there]
  CMD # action
  Narrator: Your knuckles make no sound. She has heard it.
* [ID s6_c9_b &Stand outside the door, and wait]
  CMD # action
  Narrator: You ring once, and then wait properly. It takes her a long time. You've got time.
- Narrator: She opens. This time she doesn't do anything. She only looks to see who it is.
NPC: Come in. # emotion=shy
Narrator: She has forgotten the rest.
* [ID s6_c10_a &"I believed that"]
  Narrator: She puts the back of her hand against her mouth. So that's what it feels like, from the other side.
* [ID s6_c10_b &Go in]
  CMD # action
  Narrator: You step across a threshold that isn't there. She moves over, so that you've got room.
* [ID s6_c10_c $price_3 &Kiss her. No run-up.]
  CMD # action
  Narrator: When you stop she has her eyes shut, and one finger up. "Again," she says.
- Narrator: She lays her forehead on your shoulder, carefully, like something borrowed. Her coat is still buttoned up.
Narrator: Somebody coughs in the dark. "Ten minutes, Mrs Falk," says the doorman, the way he used to.
CMD # endCutscene # type=date_reginad1_end # progressPoints=40
Narrator: Tuesday, half past midnight. You're home. Somewhere a stage door falls shut.
NPC: I can't act. It's official.
NPC: You were strict, and you stayed where you were. I didn't know that the two went together. # fillBar=choose_right_emoji
CMD # image=reginap5 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s6_c11_a &That isn't a polo neck] # charEmoji=heart_eyes
  NPC: No. I do have a neck. You've been very patient with the subject.
* [ID s6_c11_b &Any notes for me?]
  NPC: One. You went home.
- NPC: You can drop the manners now. We've been burgling together.
NPC: Good night. I say that one. It's only the mornings that I can't do. # fillBar=choose_right_emoji
CMD # statusOffline
-> END
