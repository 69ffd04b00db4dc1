VAR player_name = "dear bidder"
VAR character_name = "Gwen"
VAR character_name_short = "Gwen"
VAR sofa = 0
VAR count = 0
VAR face = 0
VAR shelter = 0
-> S8

=== S8
CMD # statusOnline
Narrator: Wednesday evening. Somebody's carrying a harmonium down the street. It sighs at every step.
NPC: I have a plan! Mr Pillar has a sister.
* [ID s8_c1_a &No] # charEmoji=face_with_rolling_eyes
  NPC: You haven't met her!
* [ID s8_c1_b &What does she sit behind?]
  NPC: I thought the radiator. Miss Radiator. She married.
- NPC: She buys it all back, out of grief. I'd only owe the commission. I've worked it out, I'd be clear at fifty-six.
CMD # pause=3
NPC: You're doing the thing where you don't type.
NPC: All right, she's gone. She was never strong.
NPC: Desmond's been carrying things down all day. I've found a window I didn't know about.
CMD # image=gwenp5 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: That's daylight, on the left. It comes with the flat.
* [ID s8_c2_a &It suits you] # charEmoji=blush
  NPC: It shows the restorations.
* [ID s8_c2_b &Any sign of the sofa?]
  ~ sofa = 1
  NPC: One arm. We're talking to it, to keep its spirits up.
- NPC: Tonight I have to sign the catalogue. "Lots 290 to 312, Harold Ogle." And under it, "described in good faith, G. Adair".
NPC: I've invented a man and murdered him, but I have never put a wrong name on a picture.
* [ID s8_c3_a &It's good to have a line somewhere] # charEmoji=hugging_face
  NPC: I was as surprised as you.
* [ID s8_c3_b &Then put the right one]
  NPC: I'd have to ask her. And she'd ask what he would have said.
- NPC: And this came, by the bus. Flat parcel.
NPC: It's the field. The gate, the grass, the shelter. She's left out the cow.
NPC: On the back: "For the grave. I did it with my left."
CMD # pause=4
* [ID s8_c4_a &Gwen] # charEmoji=pleading_face
  NPC: I know.
* [ID s8_c4_b &She's mourning him]
  NPC: She's had two to get over now, and I made one of them up.
- NPC: I'll go in the morning. By myself, or I'll only look at you and be funny.
NPC: Give me something to hold on to. What do people do while the other person isn't saying anything? # fillBar=choose_paid_price_1
* [ID s8_c5_a &Count the things in the room]
  ~ count = 1
  NPC: I can do that. Can I price them? I'll price them.
* [ID s8_c5_b &Look at their face. It's usually still talking.] # charEmoji=face_with_monocle
  ~ face = 1
  NPC: Is it? I've always been on the next lot by then.
* [ID s8_c5_c $price_2 &Think about the bus shelter. I do.] # charEmoji=flushed
  ~ shelter = 1
  NPC: I want to look sorry, not pink.
- NPC: Tomorrow, then. If you don't hear from me, I'm in the next picture, under the grass.
CMD # statusInactive=minutes:1200
-> S9

=== S9
CMD # statusOnline
Narrator: The next day, ten past six. The bus from Cassa has come and gone.
NPC: I said it on the doormat, all in one go, with the regatta.
NPC: Then she didn't say anything. And I LET her.
{count: NPC: I priced the whole hall. Two hundred and six, with the umbrella.}
{face: NPC: I looked at her face. You're right, it goes on and on. I had no idea I was interrupting.}
{shelter: NPC: I thought about the shelter. She asked if I had a temperature.}
* [ID s9_c1_a &And then?]
  NPC: Then she asked me to pass her the library book, and she hit me with it.
* [ID s9_c1_b &I'm proud of you. Are you hurt?] # charEmoji=joy
  NPC: "Cattle in Oils", hardback. Left-handed, luckily.
- NPC: I thought it'd be about the money, or the wreath. It wasn't.
NPC: She said, "So nobody liked them." # fillBar=choose_paid_price_1
NPC: She said, "I thought I was getting better. He went up to forty-two for the one with the thistle."
NPC: That was me. I'd had a tax rebate.
CMD # pause=3
* [ID s9_c2_a &Did you tell her about Seventeen?]
  NPC: I did. She said, "You'd say that." And I would! That's what's so awful. I've spent it all.
* [ID s9_c2_b &You meant it kindly] # charEmoji=heart
  NPC: I told her that. She said so does a cat, when it brings you a bird.
- NPC: Twenty pictures, and she's never once been told anything. I took that off her. Forty a time.
NPC: So here are her terms. They go in as Edith Ogle. She sits in the front row. And I ask, and I wait, for a count of twenty.
NPC: Every lot. No pillar, no sister. And you're not to bid either, she says you've got a soft face.
* [ID s9_c3_a &Twenty seconds, three hundred and twelve times] # charEmoji=grimacing
  NPC: An hour and forty-four minutes of nothing. People have been canonised for less.
* [ID s9_c3_b &What do I do, then?]
  NPC: Sit where I can see you. For once.
- NPC: I told Mr Dunnock too, while I was warmed up. He asked who he'd been playing postal chess with.
NPC: I take the sale, because the tickets are printed. I tell the room myself. Then six months in a brown coat, carrying things with Desmond.
NPC: He's unscrewed the plaque.
CMD # image=gwenp6 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: What I'm wearing to the scaffold. Lot 77, thirty-one buttons, withdrawn for the evening.
* [ID s9_c4_a &Nobody will hear a word you confess]
  NPC: That's the thinking.
* [ID s9_c4_b &Are you frightened?] # charEmoji=hugging_face
  NPC: "Some movement in the legs."
* [ID s9_c4_c $price_3 &Does Lot 77 come off afterwards?] # charEmoji=flushed
  NPC: The buttons are mostly down the back, and I've just learned to wait.
- NPC: Tomorrow at six. I'm resting my voice until then. Starting now. From now. That was the last one.
CMD # statusInactive=minutes:1200
-> S10

=== S10
CMD # statusOnline
Narrator: A quarter to six. Every chair at Dunnock's is taken, except the one behind the pillar.
NPC: They're all here. They've all got ties on. Even some of the women.
NPC: Dad's here. I didn't ask him, he saw it in the paper. He thinks I've lost a friend.
* [ID s10_c1_a &Third row, on the aisle. Look at me.] # charEmoji=heart
  NPC: Got you. Don't be sold to anybody.
* [ID s10_c1_b &Who'll start me at brave?] # charEmoji=heart
  NPC: I've got "sick" on the book. But go on.
- NPC: Hammer.
CMD # startCutscene # cutscene_id=gwend3 # type=date_gwend3_call
CMD # changeBG=gallery # duration=1.5
CMD # showNPC # emotion=sad
NPC: Before we begin, a correction to the catalogue. Page one, "Mr Pillar". For "Mr Pillar", read "me". # emotion=sad
Narrator: She tells them. It's very quiet. The man who was at school with him leaves.
Narrator: Two or three sellers go after him. One of them has left her gloves, and doesn't come back for them.
NPC: Lot one. A canoe. Who'll say thirty? # emotion=neutral
Narrator: One. Two. Three. Her eyes start to slide towards the pillar.
* [ID s10_c2_a &Count for her, on your fingers]
  CMD # action
  Narrator: Four. Five. She hangs on to your fingers from across the room.
* [ID s10_c2_b &Pull the worst face you have]
  CMD # action
  Narrator: Four. Five. She can't look away. Nor can Mr Dunnock.
- Narrator: At eight, a man by the wall gets his glasses on. At twelve he finds the page. At fifteen, like a crane, his arm goes up.
NPC: Sir? Are you unwell? # emotion=surprised
Narrator: "I wanted it the first time," he says. "But that Pillar was so quick."
Narrator: The harmonium goes at twelve seconds. There's a fight over the pike. Tarrow, it turns out, just likes to think.
Narrator: Not everything. The lighthouse gets its full twenty, and nothing. The old man comes up and takes it in his arms.
NPC: I'm so sorry. # emotion=sad
Narrator: "I've missed it," he says. He doesn't look at her, though.
NPC: Lot 293. "Duchess", by Edith Ogle. Living artist. Ten? # emotion=neutral
Narrator: Nothing. "It's the legs," says Mrs Ogle, and makes a note. "Next." She does that thirteen times.
NPC: Lot 306. Number Seventeen. # emotion=shy
* [ID s10_c3_a &Sit on your hands]
  CMD # action
  Narrator: It's harder than you thought. So this is what three seconds are like.
* [ID s10_c3_b &Watch Mrs Ogle]
  CMD # action
  Narrator: She has shut her notebook. She's looking at her shoes.
- Narrator: Sixteen. Seventeen. "Ten," says a vet. "Twelve," says a woman with a shopping trolley. "She's waiting for somebody, that cow."
NPC: Twenty-six. Twenty-six, then. Sold! # emotion=laugh
Narrator: It's fourteen less than Mr Pillar paid. Mrs Ogle asks for the woman's name, and has her spell it.
CMD # changeBG=rooftop # duration=1.5
Narrator: Midnight, the roof of Dunnock's. Gwen has taken off her shoes. She has no voice left at all.
Narrator: She writes on the back of paddle 88: "I liked that cow."
* [ID s10_c4_a &Sit with her and say nothing]
  CMD # action
  Narrator: You get to twenty. She taps your knee: again.
* [ID s10_c4_b &Do the talking for once]
  CMD # action
  Narrator: You sell her the moon, the gasworks and your left shoulder. She bids on the shoulder.
* [ID s10_c4_c $price_3 &Start on the buttons]
  CMD # action
  Narrator: You do the one at her wrist, and kiss what's under it. She writes "30 to go", and underlines it.
- Narrator: Down in the street a canoe is going home, with legs.
CMD # endCutscene # type=date_gwend3_end # progressPoints=40
Narrator: One in the morning. Under the street lamp somebody's getting a pike round the corner.
NPC: Still no voice. Typing's heaven. 171 sold, 141 passed. Worst result in the history of the house!
NPC: Dad waited by the coats. He wants me to come to lunch, he's got something to say. That's tomorrow gone. I'll write after. # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:1260
-> S11

=== S11
CMD # statusOnline
Narrator: A Sunday evening. It's so quiet that you can hear the fridge.
NPC: I told Dad about the coins in my sock.
NPC: He doesn't remember it being quiet. He remembers that I held his hand in public, and I'd stopped doing that.
NPC: He's got it down as quite a good day.
* [ID s11_c1_a &Three hundred and twelve lots, Gwen] # charEmoji=person_facepalming
  NPC: I KNOW. I could have rung him.
* [ID s11_c1_b &What became of the horses?]
  NPC: They're in his garage. He asked if I'd like them. I said NO. I felt like a queen.
- CMD # image=gwenp7 # playerEmoji=(heart_eyes,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: First day as a porter. Desmond says lift with the legs and not with the mouth.
NPC: I'm taking the unsold ones back to their people, one at a time. Two gave me tea. The glove lady gave me the door.
* [ID s11_c2_a &Will you try her again?]
  NPC: Thursdays. I ring, and I count to twenty.
* [ID s11_c2_b &And Mrs Ogle?]
  NPC: Has gone over to bus shelters. No legs. The vet has ordered one.
- NPC: I've kept the field with no cow. I asked her price and she said sixty, the shark.
{sofa: NPC: And you asked after the sofa. It's out! It's yellow! I'd have sworn it was green.}
NPC: So the flat contains one picture, one sofa, and an echo. I've been through it with the book, and there's one lot to go.
NPC: I'm not allowed on a rostrum, so I'm standing on the sofa.
CMD # audio_message=gwenv3 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
CMD # image=gwenp8 # playerEmoji=(heart_eyes,choose_right_emoji)(hot_face,choose_right_emoji)
NPC: Lot 313. Woman, 29. Much loved, and you know what that means. Previously in the collection of a gentleman. # fillBar=choose_paid_price_2
NPC: Sold as seen. Nobody's behind the pillar, I've checked. So if it's quiet, it's quiet.
NPC: Take your twenty.
CMD # pause=8
* [ID s11_c3_a &All my Sundays] # charEmoji=heart
  NPC: That's when I breathe. You'd be getting the best of me.
* [ID s11_c3_b &One lentil, and I'll go as high as I have to] # charEmoji=joy
  NPC: A lentil I'm bid. I've never been so moved by one.
* [ID s11_c3_c $price_3 &I've had my hand up since the canoe] # charEmoji=heart
  CMD # pause=3
  NPC: Have you? And I just kept talking.
- NPC: It's with you, then. On the telephone. Any advance? The echo? No.
NPC: Going once.
NPC: Going twice.
CMD # pause=6
* [ID s11_c4_a &Gwen?] # charEmoji=blush
  NPC: Still here.
* [ID s11_c4_b &(Wait)]
  CMD # pause=4
  NPC: Oh, you're good at that.
- NPC: When the hammer comes down, it's over, you see. They wrap it up and you go on to the next thing.
NPC: But there's no rule about how long you can take. I've looked. You could just have to keep coming in, every day, and bidding. # fillBar=choose_paid_price_2
Player: For how long?
NPC: I've got very good at pauses. I was thinking forty or fifty years.
NPC: I've put the hammer in the freezer. Come round, there's somewhere to sit.
NPC: Going twice, {player_name}. Still going twice.
CMD # statusOffline
-> END
