VAR player_name = "friend"
VAR character_name = "Ilias"
VAR character_name_short = "Ilias"
VAR coat = 0
VAR says_ilias = 0
VAR says_matti = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Saturday, a quarter to twelve. It's raining on all of Tarrow.
NPC: I live above a laundry now. The floor's warm, and at night I smell of eight hundred shirts that I've never worn.
NPC: I'm out looking for an old lady. I've got three seconds of her voice, and sensible shoes.
* [ID s4_c1_a &How do you look for a voice?] # charEmoji=smile
  NPC: I ask people the way and listen to how they say it. By now I know the way to everywhere.
* [ID s4_c1_b &And who's Matti?]
  NPC: I've tried him on in front of the mirror. I do look up. But I look up at everything.
- NPC: I came on the tram! Number 7. At the fish market it leans over, and everybody grabs hold of something.
NPC: I didn't. I was already leaning.
* [ID s4_c2_a &Before the tram did?]
  NPC: A good second before. I'd like to have a word with my feet.
* [ID s4_c2_b &You've got good balance]
  NPC: The lady next to me said so, too. She said it had taken her seven winters.
- NPC: Then there's a bakery. I pointed at a cinnamon bun, and the girl said, "Another one? You always pull such a face at them!"
NPC: She knew me! I put down my umbrella and asked her who I was.
CMD # pause=2
NPC: "One plain roll," she said. "No crust. Sliced."
* [ID s4_c3_a &Well, it's a beginning] # charEmoji=joy
  NPC: I thanked her. I've been going round as a plain roll for half an hour.
* [ID s4_c3_b &You pull a face at cinnamon?]
  NPC: That's what I said! I've never pulled a face at cinnamon in my whole week.
* [ID s4_c3_c $price_1 &I'd have described you differently]
  NPC: How? No, wait. Keep it for a day when I need it.
- NPC: Now I'm standing in the fish market. Everything glitters, and a man's singing to a squid.
NPC: I think I'm happy. Is this what it's for, that word?
* [ID s4_c4_a &That's exactly what it's for]
  NPC: Good. Then I've been using it correctly since your first message.
* [ID s4_c4_b &Stay there. Don't move.]
  NPC: I'm not moving. The squid isn't either, but for other reasons.
- NPC: Somebody's calling. There's a woman shouting "Matti", right across the ice.
NPC: I've turned round.
CMD # pause=6
Narrator: Three minutes. Nothing.
* [ID s4_c5_a &Ilias?]
  CMD # pause=3
* [ID s4_c5_b &Does she know you?]
  CMD # pause=3
* [ID s4_c5_c &I'm putting my coat on] # charEmoji=hugging_face
  ~ coat = 1
  CMD # pause=3
- NPC: She slapped me.
NPC: With the glove on. I've got a scale on my cheek.
{coat: NPC: You can take your coat off again. No. Would you keep it on? I like it that there's somebody in a coat.}
* [ID s4_c6_a &She did WHAT]
  NPC: From the shoulder. The squid man stopped singing.
* [ID s4_c6_b &Does it hurt?]
  NPC: It's warm. It's the first time that anybody's been angry with me. I'd like to know what for.
- CMD # pause=2
NPC: She said, "Your own mother, Matti. Eight days in the ground. And you weren't there." # fillBar=choose_right_emoji
NPC: Then she cried, and somebody took the haddock out of her hand.
* [ID s4_c7_a &I'm so sorry, Ilias]
  NPC: Thank you. I'm standing here feeling along the wall for it, as you do for a light switch.
* [ID s4_c7_b &The woman in the chair]
  CMD # pause=2
  NPC: Yes. So nobody was waiting for the soup.
- NPC: All week I've been afraid that somebody's hungry because of me. And when she said it, I was relieved. For one second.
NPC: I'd like you to know that about me. I'm only just finding out what I'm like, and you should have the bad bits as well.
* [ID s4_c8_a &I'll take that one. It isn't even very bad.] # charEmoji=heart
  CMD # pause=2
  NPC: You say that like somebody holding out their hand for a wet coat.
* [ID s4_c8_b &One second isn't a character]
  NPC: I've only had about seven hundred thousand. They all count with me.
- NPC: Her name's Sanne. She says I'm to come back at two, when she's hosed down the stall.
NPC: She'll talk to me then. She isn't promising anything about the other hand.
CMD # statusInactive=minutes:90
-> S5

=== S5
CMD # statusOnline
Narrator: Half past two. The ice from the stalls is melting in the gutter.
NPC: She's given me tea. And a plaice, in newspaper, before she'd even thought about it. On Fridays I'm a plaice.
NPC: So this is me, as of today. Matti Vey. I lived at the top of Lime Steps with my mother. Her name was Alma.
NPC: She couldn't manage by herself any more. I did everything for her, for years. Sanne says nobody ever saw me sit.
* [ID s5_c1_a &The cardigan. The soup.] # charEmoji=pleading_face
  CMD # pause=3
  NPC: Yes. My hands had just gone on without her.
* [ID s5_c1_b &So you were kind]
  NPC: I was about to put that on and never take it off again. But there's more.
- NPC: They buried her on the Friday of last week, at ten. Five people, and a very tall man at the back, who cried louder than all of them.
NPC: Nobody knew him. Sanne thinks he'd got the wrong funeral, and was too polite to leave.
NPC: And at ten on that Friday I was on the beach with a packed suitcase, wishing people a good morning.
* [ID s5_c2_a &Did anybody talk to the tall man?]
  NPC: Somebody gave him a sandwich. She says he held it until the end, like a hat.
* [ID s5_c2_b &You don't know why you were there]
  NPC: No. I've been trying out reasons since one o'clock. I don't like myself in any of them.
- NPC: And she waited for me, all last winter. Sanne did. Every Friday she asked me to supper.
NPC: Every Friday I said, "I can't, in the evenings." I never told her what there was in the evenings.
* [ID s5_c3_a &Do you like her?]
  NPC: I looked, very honestly. There's respect. And my cheek hurts.
* [ID s5_c3_b &You could have told her]
  NPC: That's what she said. That was the one time when the other hand moved.
* [ID s5_c3_c $price_2 &And are you free in the evenings now?] # charEmoji=flushed
  CMD # pause=2
  NPC: I've had a look. There's nothing in any of them but you.
- NPC: I showed her the third picture. She knew it at once. It's the Veys' net shed, behind the last groyne.
NPC: It's a hundred steps from where they found me. I don't want to open that door by myself.
NPC: Would you come? I've never gone to meet anybody. I'd like to start with you. # fillBar=choose_right_emoji
* [ID s5_c4_a &How will you know me?]
  NPC: I've got nobody to mix you up with.
* [ID s5_c4_b &Half past six, at the last groyne] # charEmoji=happy
  NPC: I'll be there at six. Then I can practise standing.
- NPC: Wear something warm. I've been found there, I know what it's like.
CMD # startCutscene # cutscene_id=iliasd1 # type=date_iliasd1_call
CMD # changeBG=beach # duration=1.5
Narrator: The last groyne, half past six. A man with a plaster on his forehead is practising standing.
CMD # showNPC # emotion=surprised
NPC: It's you! You're the first person I've ever recognised! # emotion=laugh
* [ID s5_c5_a &Give him your hand]
  CMD # action
  Narrator: He watches the two hands until they've finished. Then he'd like to see it again.
* [ID s5_c5_b &There's a fish scale on your cheek]
  NPC: I know. I'm keeping it on until I've found out if I earned it. # emotion=shy
- Narrator: Behind the groyne there's a shed on posts. It's green, and peeling. He's stopped talking.
Narrator: His left hand goes up to the corner of the door. His right hand lifts the latch. Then he throws himself against it.
Narrator: The door flies open. You just manage to catch him by the coat.
NPC: It isn't supposed to do that. It sticks! # emotion=surprised
NPC: How do I know that it sticks? # emotion=neutral
* [ID s5_c6_a &Look at the hinges]
  CMD # action
  Narrator: They shine. Somebody has oiled them, and not long ago. One drop is still thinking about it.
* [ID s5_c6_b &Look at the beam behind the door]
  CMD # action
  Narrator: It's green, too. A flake is missing, exactly at the height of his plaster.
- CMD # changeBG=workshop # duration=1.5
Narrator: Inside it smells of tar. One window, and opposite, a low chair with a blanket over its arm.
* [ID s5_c7_a &Sit down in the chair]
  CMD # action
  Narrator: From here he's as crooked as in five photographs. He looks at you. There's that face. He doesn't know he's making it.
* [ID s5_c7_b &Offer him the chair]
  CMD # action
  Narrator: He shakes his head. He takes the blanket and tucks it in, on both sides, round nobody.
- NPC: Somebody's been writing on the doorpost. # emotion=neutral
Narrator: Pencil lines, one above the other. "M., 6." "M., 9." "M., 17." And one in a shaky hand: "M., 34."
Narrator: He stands against it, very straight. The 34 fits him to a hair. The 17 is a hand's breadth above his head.
NPC: I've shrunk! # emotion=laugh
CMD # changeBG=beach # duration=1.5
Narrator: Outside the tide has turned. He hasn't let go of your sleeve since the door.
NPC: I'd like to kiss you. I've got no reason to believe that I can. # emotion=shy
* [ID s5_c8_a &Kiss him]
  CMD # action
  Narrator: He can. It comes as more of a surprise to him than to you.
* [ID s5_c8_b &Lean your forehead against his, next to the plaster]
  CMD # action
  Narrator: He holds quite still. Somebody must have taught him that.
* [ID s5_c8_c $price_3 &Put his hands where you'd like them, and see what they remember]
  CMD # action
  Narrator: Nothing at all. They have to ask their way, button by button. They ask very nicely.
- Narrator: Later he pulls the door shut. He needs three tries, because he pulls much too hard.
CMD # endCutscene # type=date_iliasd1_end # progressPoints=40
Narrator: Ten past eleven. Two doormats in Tarrow are full of sand.
NPC: I'm home. I smell of tar instead of shirts. I've had an evening with somebody, and I've still got all of it!
* [ID s5_c9_a &Which part do you like best?]
  NPC: When you came round the groyne, and I knew who it was.
* [ID s5_c9_b &I've still got sand in my shoes] # charEmoji=joy
  NPC: Please don't shake it out yet. It's evidence.
- NPC: I've put the flake from my jar next to the photograph. It's the green of that shed. So that's where I hit my head.
NPC: On the Veys' own door. My shoulder knows that it sticks. And somebody had oiled it.
Player: You were knocked out by a shed.
NPC: I know. I'd been hoping for a horse.
CMD # statusInactive=minutes:720
-> S6

=== S6
CMD # statusOnline
Narrator: Sunday, twenty past nine in the evening. The machines in the laundry are standing still.
NPC: I've been sitting on the stairs with my pencil. May I read you what I've got? I'd be glad if it were wrong.
NPC: An old woman says "Matti". A woman with a haddock says "Matti". And I turn round.
* [ID s6_c1_a &Anybody turns round when somebody shouts]
  NPC: There were sixty people in that market. I asked Sanne. It was only me.
* [ID s6_c1_b &Go on]
  NPC: You could have stopped me there. I'd left a gap.
- NPC: A doorpost with a whole boy on it. I've shrunk since I was seventeen, but the last line's me. A door that my shoulder knows.
NPC: And she dies. And three days later I take everything off her wall, buy a new telephone, and I'm called something else.
NPC: They were singing for her, and I was leaving. # fillBar=choose_right_emoji
* [ID s6_c2_a &Maybe you couldn't bear it]
  NPC: I'd love to be somebody who couldn't bear it. But he'd stopped to buy a bun.
* [ID s6_c2_b &You cut her toast into squares] # charEmoji=sad_pensive_face
  CMD # pause=2
  NPC: For years. And then not one hour in a church.
* [ID s6_c2_c $price_2 &Come here. You can be guilty on my sofa.]
  CMD # pause=3
  NPC: I've read that four times. It's the best offer that either of us has had.
- NPC: So it's the first sentence. "My name is Ilias." That's the one that would have come true, if it had gone well.
NPC: He wanted to be somebody else. He'd have managed it, too, but for a door.
Player: And the cinnamon?
NPC: Matti pulls a face at cinnamon. Ilias was going to be allowed to like it.
CMD # pause=3
NPC: I'm sorry. You've been writing to a man who doesn't exist. I'd grown so fond of him.
* [ID s6_c3_a &Somebody bought that bun] # charEmoji=heart
  CMD # pause=2
  NPC: Yes. One bite. I'd like to know what he was thinking, during the bite.
* [ID s6_c3_b &I've gone out with worse than a man who doesn't exist]
  NPC: Have you? Please tell me about them some day. I'd like to be jealous of somebody else for a change.
* [ID s6_c3_c &I'm fond of him too. He's typing.] # charEmoji=blush
  CMD # pause=3
  NPC: He's stopped for a moment. He's typing again.
- NPC: What will you call me now? I'd understand either.
* [ID s6_c4_a &Ilias]
  ~ says_ilias = 1
  NPC: Then he's got one person who believes in him. That's as many as I have altogether.
* [ID s6_c4_b &Matti]
  ~ says_matti = 1
  NPC: I looked up. On the stairs, by myself. It's terrible how well it works.
- NPC: I've said both of them out loud and recorded it. Tell me which one's lying. I can't hear it any more.
CMD # audio_message=iliasv2 # playerEmoji=(pleading_face,choose_right_emoji)(hugging_face,choose_right_emoji)
* [ID s6_c5_a &One sounds like a name. The other sounds like an answer.]
  CMD # pause=4
  NPC: Which is which? No. Don't tell me. I'm already halfway into my coat.
* [ID s6_c5_b &They're both you]
  NPC: That's what I was afraid of. I'm putting my coat on.
* [ID s6_c5_c &They both sound tired]
  NPC: They are. But I can't lie down between the two of them. I'm putting my coat on.
- NPC: I'm going up to the house. Now, before I've thought about it. Sanne says it's been empty since the funeral.
CMD # pause=4
NPC: Lime Steps, right at the top. My feet left out the loose one by themselves.
NPC: The shutters are closed. On the bell it says "Vey". My thumb fits.
{says_ilias: NPC: "Ilias", you said. I'm saying it to myself, so that one of us is on my side.}
{says_matti: NPC: "Matti", you said. So I'm only coming home. That's all it is.}
NPC: There's a light on upstairs.
* [ID s6_c6_a &Come away from there]
  NPC: Yes. In a minute. I've already rung.
* [ID s6_c6_b &Ring the bell]
  NPC: I have. It's got a very cheerful sound.
- CMD # pause=5
NPC: Somebody has put out the light.
CMD # statusOffline
-> END
