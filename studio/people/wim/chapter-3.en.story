VAR player_name = "you"
VAR character_name = "Wim"
VAR character_name_short = "Wim"
VAR taste = 0
VAR bag = 0
-> S9

=== S9
CMD # statusOnline
Narrator: Wednesday, just after five. In one of the front gardens there's steam coming off the roses.
NPC: I've been to my mother's. I'm on the bus, with a saucepan.
* [ID s9_c1_a &Did you tell her all of it?]
  NPC: I'd meant to leave out Celia. She waited for the correction. She's known me longer than you.
* [ID s9_c1_b &What's in the saucepan?]
  NPC: Nothing. It's for washing.
- NPC: She brought out the soup, listened, and poured it on the roses.
NPC: She's since left a message. I think you'd better have it, you're in it.
CMD # audio_message=wimv3 # playerEmoji=(clapping_hands,choose_right_emoji)(open_mouth,choose_right_emoji)
NPC: She says that's her three thousand, and I'm taking it again without asking. For a good cause, like last time.
* [ID s9_c2_a &She's right] # charEmoji=sweat_smile
  NPC: She is. It's in a tin with her name on. I had to peel off the label.
* [ID s9_c2_b &I like your mother] # charEmoji=heart
  NPC: It's mutual. You're "that person with sense".
* [ID s9_c2_c $price_2 &I'd have poured the soup on you] # charEmoji=joy
  NPC: She considered it. I saw her judge the distance.
- NPC: Then she asked what would have become of me if some kind soul had put it back, that December.
NPC: I've always thought of that as the good version. I've never run it on.
* [ID s9_c3_a &Run it on] # charEmoji=open_mouth
  NPC: They get their money. They thank me. In January they ask me to keep the club again.
* [ID s9_c3_b &You'd never have tasted anything again]
  ~ taste = 1
  NPC: The first thing I could taste was in the police station. A cheese roll. I still think about it.
- NPC: So I'd be sewing her in. Very neatly, with the thing inside. # fillBar=choose_right_emoji
NPC: But I can't take that cloth to her mother either. I was found out by an auditor. I've always wished I had got there first, by a day.
* [ID s9_c4_a &Then give her the day] # charEmoji=heart
  NPC: Yes. That's the size of it.
* [ID s9_c4_b &Talk to her. You speak the language.]
  NPC: Like a native.
- NPC: I've put the label back on the tin. I'll go to the stall tomorrow, when she's closing.
NPC: I'll have to say "I didn't" to somebody's face. Everything I've got ready begins the other way.
CMD # statusInactive=minutes:1260
-> S10

=== S10
CMD # statusOnline
Narrator: Thursday, nine in the evening. The market's shut. There's a melon lying on the ground.
NPC: I'm outside the market. I'd like to tell it in order, if you have time.
NPC: I put the cloth on the counter and said, "This is the best ladder stitch I've ever seen, and I didn't take the money."
* [ID s10_c1_a &How did it come out?] # charEmoji=see_no_evil
  NPC: Rather loud. A man dropped a melon.
* [ID s10_c1_b &You began with the compliment] # charEmoji=smile
  NPC: I needed a run-up.
- NPC: She pulled down the shutter with us both inside. We sat on the floor among other people's trousers.
NPC: She nursed him for three years. Her mother had the days and she had the nights, and the stall in between.
NPC: Last winter she fell asleep holding the kettle. So she found a night nurse. Sixty a night, in by the back door once her mother was in bed.
* [ID s10_c2_a &And where did Celia go?]
  NPC: To the stall. Fifty nights, asleep under the counter. She says it was wonderful. She said it like a crime.
* [ID s10_c2_b &She stole it to sleep]
  NPC: Fifty nights. It was he who told her where it was. But he was saying a lot of things by then.
- Player: Her mother would forgive that.
NPC: I said so. It isn't the money.
CMD # pause=3
NPC: He died on the fiftieth.
NPC: Her mother tells everybody that Celia was holding his hand. It's what she has. It was in the speech.
* [ID s10_c3_a &Oh, the poor woman]
  NPC: Which? No. Yes.
* [ID s10_c3_b &What did you say?]
  NPC: Nothing for a good while. I held some pins.
- {taste: NPC: Then I told her about the cheese roll.|NPC: Then I told her about the shopping bags.}
NPC: I said I wouldn't tell and I wouldn't pay. And that if I'm asked on Friday, I'll say I didn't, and nothing else.
NPC: Then I left her the cloth.
* [ID s10_c4_a &That was your only proof]
  NPC: Yes. If I've got it in a drawer, she isn't owning up, she's being collected.
* [ID s10_c4_b &What if she burns it?]
  NPC: With my record, about two years. I looked it up. Correction: I didn't need to.
* [ID s10_c4_c $price_3 &I'm furious, and I've never liked you more] # charEmoji=heart
  NPC: I'll take both, if they come as a pair.
- NPC: She didn't say what she'll do. She folded it very small. # fillBar=choose_paid_price_1
NPC: I'm frightened, by the way. I'm told it's usual to mention it. # id=s10_m1 # playerEmoji=(hugging_face,choose_right_emoji)(heart,choose_right_emoji)
* [ID s10_c5_a &I'll be here tomorrow, whichever it is] # charEmoji=heart
  NPC: Then that's one thing I needn't lie awake about. I'll do the others.
* [ID s10_c5_b &Finish the chair] # charEmoji=smile
  NPC: Yes. There's the piping. He'd want something to pick at.
- NPC: Tomorrow's Friday. I'll write from her landing.
CMD # statusInactive=minutes:1260
-> S11

=== S11
CMD # statusOnline
Narrator: Friday, ten to five. Somebody's stairs. A yellow wing chair's coming up, and resting on every landing.
NPC: It's finished. It's very yellow. I've put on a good shirt, in case I'm kept.
CMD # image=wimp4 # playerEmoji=(heart_eyes,choose_right_emoji)(four_leaf_clover,choose_right_emoji)
NPC: Nuala has given me a sandwich for later and wouldn't say when later was.
* [ID s11_c1_a &Ring the bell, Wim] # charEmoji=sweat_smile
  NPC: With my forehead. I'm holding a chair.
* [ID s11_c1_b &Leave me on. Put me in the onion bag.] # charEmoji=heart
  ~ bag = 1
  NPC: You'll be between the keys and the sandwich.
- CMD # pause=6
Narrator: Ten minutes.
NPC: I'm in the kitchen. I've been sent here.
NPC: She had her hat on, ready. She asked if I'd had another look. I said yes, and that I hadn't taken it.
NPC: Celia was looking out of the window. Mrs Ferreira said "I see", and picked up the telephone, and put on her other glasses.
* [ID s11_c2_a &And you said nothing?]
  NPC: I looked at the piping. I've never wanted anything as much as I wanted to say "left-handed".
* [ID s11_c2_b &Celia, come on]
  NPC: It's a long number, the local station. I was grateful for every digit.
- NPC: It was ringing. A man had said "Hello".
NPC: And Celia said, "Mum, I wasn't there." # fillBar=choose_paid_price_1
NPC: She began with that. Not with the money. I'd have begun with the money.
* [ID s11_c3_a &Can you hear anything?]
  NPC: Only that it's one voice. Now it's none.
* [ID s11_c3_b &Breathe]
  NPC: There's a purse on this table. I've only just noticed. I've been sitting next to it all this time.
- CMD # pause=5
NPC: Mrs Ferreira came in for a glass of water. She's taken off the hat.
NPC: She asked me what the nurse was called, as if I'd know. She's going to go and see her. She wants to ask if his hand was held.
* [ID s11_c4_a &Has she forgiven her?]
  NPC: No. Not today. She's angry that she wasn't woken for three years, and it'll take a while to get through.
* [ID s11_c4_b &Did she apologise to you?]
  NPC: She said, "You might have said." I said I did. She said, "Yes, you did," and ran the tap for a long time.
- NPC: I looked in as I left. Celia is asleep in the yellow chair with her mouth open. It's tipped her to the right.
NPC: Her mother is sitting there. Very straight, not looking at her. She has stopped the clock, so that it won't strike. # id=s11_m1 # playerEmoji=(sob,choose_right_emoji)(heart,choose_right_emoji)
{bag: NPC: You've got some mustard on you, I'm afraid. You were a great help.|NPC: I'm on the stairs, eating the sandwich. It seems to be later.}
* [ID s11_c5_a &What now?] # charEmoji=smile
  NPC: I have a saucepan to return.
* [ID s11_c5_b &You didn't do it, Wim] # charEmoji=flushed
  NPC: No. It's an odd feeling. I don't know where to put it.
- NPC: I'm taking the tin to my mother's tomorrow. I'll write afterwards, if I can see.
CMD # statusInactive=minutes:1260
-> S12

=== S12
CMD # statusOnline
Narrator: Saturday. A whole street's standing at its gates, looking at the weather.
NPC: Twenty-six.
CMD # image=wimp5 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That's her kitchen. From the inside.
NPC: She counted it on the step, twice, in front of the street. Then she said I was letting the warm out.
* [ID s12_c1_a &How's the hall?] # charEmoji=smile
  NPC: Peach. It's dreadful. I stood in it for ten minutes.
* [ID s12_c1_b &What will she do with it?]
  NPC: She's always said a cruise. It turns out she wants her sofa done. She's getting three quotes.
- NPC: The sign painter has been. Nuala says the weather cleared. Then she said she was ashamed, with a mouthful of tacks.
NPC: One of the two sofas has come back. The other won't. That's about right, I think.
NPC: So I don't owe anybody anything, and I've no idea what people do. May I come and look at yours? # fillBar=choose_paid_price_1
* [ID s12_c2_a &My sofa?]
  NPC: To begin with.
* [ID s12_c2_b &Bring an envelope] # charEmoji=heart
  NPC: I've brought a large one.
* [ID s12_c2_c $price_2 &Come and sit on it. That's all it needs.] # charEmoji=blush
  NPC: That's not a treatment we offer. I'd be willing to try it.
- CMD # startCutscene # cutscene_id=wimd3 # type=date_wimd3_call
CMD # changeBG=kitchen # duration=1.5
Narrator: Your kitchen. He has been under the sofa for half an hour, and now he lays an envelope on the table.
CMD # showNPC # emotion=smile
NPC: A spoon. Two pens. Some coins, I've written down how many. And this. It's off your coat, from before my time. # emotion=neutral
Narrator: A button. He puts it down a little apart from the rest, and doesn't quite take his finger off it.
* [ID s12_c3_a &Would you like to keep it?]
  NPC: Very much. But I've nowhere to put it. # emotion=shy
* [ID s12_c3_b &Look out of the window for a moment]
  CMD # action
  NPC: That's kind. I did think of it. But I've nowhere to put it. # emotion=laugh
- Narrator: He looks down at his coat. Then he unrolls his tools, takes out a small hooked blade, and offers it to you, handle first.
NPC: I tried last night. I can't do it to good work. # emotion=shy
* [ID s12_c4_a &Unpick it one stitch at a time]
  CMD # action
  Narrator: There are sixty-two. You have to stand very close, and he breathes as if he were carrying something upstairs.
* [ID s12_c4_b &Rip it in one go]
  CMD # action
  NPC: Oh, that's shocking. Do the other one. # emotion=surprised
- Narrator: Inside, the lining is as bright as the day it was bought. He drops the button in, and stands listening to it.
NPC: Now you don't know what I've got in there. # emotion=neutral
* [ID s12_c5_a &No, I don't]
  NPC: And that's all right? Yes. I see. That's how it's done. # emotion=smile
* [ID s12_c5_b &Put your hand in and see]
  CMD # action
  Narrator: A button, and then his hand, coming in after yours. It's warm.
* [ID s12_c5_c $price_3 &Pull him in by both lapels]
  CMD # action
  Narrator: It's a long kiss. You couldn't say where his hands are, and for once neither could he.
- Narrator: Later you go down for milk and leave him alone in the flat. When you come back he's on the sofa, asleep, leaning your way.
CMD # endCutscene # type=date_wimd3_end # progressPoints=40
Narrator: Past eleven at night. On your sofa, next to your dent, there's a new one.
NPC: I walked home with my hands in my pockets. I fell over a bollard and couldn't get them out. It was marvellous.
CMD # audio_message=wimv4 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: About the sofa. It's going on one side, from one person. I could rebuild it, or it could be evened out. That takes some years.
* [ID s12_c6_a &Even it out] # charEmoji=blush
  NPC: I'd have to come most evenings.
* [ID s12_c6_b &I'd like three quotes]
  NPC: You and my mother are never to meet. She says Sunday.
- NPC: Good night. I'm quite fond of you. # fillBar=choose_paid_price_1
CMD # pause=4
* [ID s12_c7_a &I'm waiting]
  CMD # pause=2
* [ID s12_c7_b &Is that the exact figure?] # charEmoji=flushed
  CMD # pause=2
- NPC: Correction: I rounded down. A very long way. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END
