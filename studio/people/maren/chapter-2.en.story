VAR player_name = "listener"
VAR character_name = "Maren"
VAR character_name_short = "Maren"
VAR fork = 0
VAR named_maren = 0
VAR fridge = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Ten past nine. Not a breath of wind. Somebody has rung your bell, and gone.
NPC: The shed is staying where it went. It gets more light there.
NPC: I owe you the end of a sentence, I know. First, are you at home? There should be something outside your door.
Narrator: Outside the door: a biscuit tin, tied up with blue rope.
* [ID s4_c1_a &Are these the three metres of blue rope?]
  NPC: Two ninety. I needed a bit for the shed.
* [ID s4_c1_b &You sent me biscuits!]
  NPC: No. Oh. I see how that happened.
* [ID s4_c1_c &How did this get here?]
  NPC: The ferry captain has a cousin with a van. He wanted to put soup in. I said it was electrical.
- Narrator: Inside, in a sock: a small red radio. On the back somebody has painted the number 61.
* [ID s4_c2_a &You only have sixty limpets]
  NPC: That's right.
* [ID s4_c2_b &Why has it got a number?]
  NPC: I put them on things I'd like to see again.
* [ID s4_c2_c $price_2 &So I've been tagged]
  NPC: You've got the radio. I haven't done you yet.
  NPC: That came out differently in my head.
- NPC: It runs on a battery, it can't hurt you. I tested that with my tongue.
NPC: Give it a little shake. Does it rattle
Player: It rattles.
NPC: That's the crossing. Something's come loose. The back opens with a coin.
NPC: What do you see?
* [ID s4_c3_a &A tiny town] # charEmoji=happy
  NPC: Yes. Mind the water tower.
* [ID s4_c3_b &Nothing I'm qualified for]
  NPC: Nobody is. I did limpets.
* [ID s4_c3_c &I've got a fork ready] # charEmoji=scream
  ~ fork = 1
  NPC: Put down the fork.
- NPC: There'll be a wire that isn't holding on to anything. Yellow, I think.
* [ID s4_c4_a &It's pointing at the window]
  NPC: Ignore the window. There's a little hook on the left. Pinch it on there.
* [ID s4_c4_b &Found it. It looks embarrassed.]
  NPC: Good, it should be. Little hook on the left. Pinch it on there.
- Narrator: A click. Then a hiss, very even, like rain two streets away.
NPC: Is it hissing?
NPC: You've just mended a radio. I'd like you to know I'm standing up. In the sink.
NPC: It hasn't got a name. I tested it with the sound down. So it's whoever you hear first.
* [ID s4_c5_a &What if it's an advert?]
  NPC: Then you live with a Mattress Sale. It happens to good people.
* [ID s4_c5_b &Then I'm going straight to the end of the dial]
  NPC: Past all the cities. Where it says TRAWLERS.
* [ID s4_c5_c $price_1 &I know who I want it to be] # charEmoji=blush
  NPC: Don't say it, it can hear you.
- NPC: It's nearly ten to. I have to go and be on it.
NPC: I'm nervous. It's normally just rope and me.
* [ID s4_c6_a &Pretend I'm a boat] # charEmoji=relaxed
  NPC: All right. That helps.
  NPC: What kind?
* [ID s4_c6_b &I'll be in the kitchen] # charEmoji=heart
  CMD # pause=2
  NPC: Yes. Be in the kitchen.
- CMD # pause=3
Narrator: Ten to ten. Hiss. A chair being pulled up. Then her, next to your kettle.
Narrator: "Good evening. South beach, from the top. One umbrella, inside out. Onions, about forty."
Narrator: "Half a crab. I believe it's the other half."
Narrator: "Fourteen is still out. Good night. You know who you are."
Narrator: Hiss. You leave it on, it's nice. Then two clicks, quick, like a knuckle on a tin.
CMD # pause=3
NPC: So. Who was it? The first voice. I need it for my list.
* [ID s4_c7_a &You. It's called Maren.] # charEmoji=heart
  ~ named_maren = 1
  NPC: That's going to be confusing.
  NPC: I'm very pleased. I'm going to be very pleased quietly.
* [ID s4_c7_b &It said Good Evening. So it's Good Evening.] # charEmoji=heart
  NPC: That's correct. I'm a bit in love with how correct that is.
- NPC: And the crab? I carried that around all day looking forward to it.
Player: The crab was perfect. What are the two clicks at the end?
NPC: What clicks
* [ID s4_c8_a &After good night. Two.]
  CMD # pause=5
* [ID s4_c8_b &I thought that was you switching off]
  NPC: It's a plug. It doesn't click.
  CMD # pause=4
- NPC: I don't hear that part. I say good night and I pull it out.
NPC: Every time. I've never stayed on.
NPC: You're sure it was two # fillBar=choose_right_emoji
* [ID s4_c9_a &Two]
  CMD # pause=3
* [ID s4_c9_b &Two. Fast. Like somebody with no time.]
  CMD # pause=3
- NPC: We had that at home. When somebody called the boat and he couldn't come to the microphone.
NPC: Two clicks. Heard you, hands full.
NPC: My brother's hands were always full.
NPC: It could be anything. It could be somebody's fridge.
NPC: I'm going to go and stand outside for a bit. Could you leave yours on? Just tonight.
Player: It's on.
CMD # statusInactive=minutes:480
-> S5

=== S5
CMD # statusOnline
Narrator: Half past six in the morning. On your table a radio's hissing. It's getting light round it.
NPC: Anything?
* [ID s5_c1_a &Only the hiss. I slept next to it.] # charEmoji=blush
  NPC: You slept next to it.
  NPC: I'll think about that later, when I'm not on a wet rock.
* [ID s5_c1_b &At four somebody coughed. It was me.] # charEmoji=sweat_smile
  NPC: I'd have jumped out of my skin.
* [ID s5_c1_c &One click. It really was the fridge.]
  ~ fridge = 1
  NPC: I knew there'd be a fridge.
- {fork: NPC: You can put the fork away now, by the way.}
NPC: I'm out counting. If I stand on the high bit I get one bar and wet feet.
NPC: I'm going to tell you something in between. It's easier if I have to look down.
NPC: One. Two. Three. Four has moved a bit, it's showing off.
NPC: There's a seagrass meadow off the north end. Nobody's allowed to pull a net through it. It takes thirty years to come back.
NPC: Five. Six.
NPC: One night somebody did. No lights. I was out with the small boat and I wrote down the number on the bow.
* [ID s5_c2_a &Of course you did]
  NPC: It's what I do. I see a number, I write it down.
* [ID s5_c2_b &On your own? At night?]
  NPC: I had a torch and a whistle. I didn't think about it until I was home.
- NPC: Seven, eight, nine. Ten, eleven.
NPC: I'd written it down before I read it.
NPC: Twelve.
NPC: I knew the number. I'd painted it on there myself, when he got the boat.
NPC: Thirteen.
CMD # pause=4
NPC: Fifteen.
* [ID s5_c3_a &And you handed it in]
  NPC: The same morning. I thought if I waited I'd turn into somebody who waits.
* [ID s5_c3_b &...]
  CMD # pause=3
  NPC: Yes. I handed it in.
* [ID s5_c3_c $price_3 &I'd have wanted to lose that notebook]
  NPC: I held it over the side for a bit.
  NPC: I've not told anybody that. Then I handed it in.
- NPC: They took his licence for two years. He didn't shout. I'd have liked some shouting.
NPC: He moved over to the mainland and left me everything in the house. Chairs, pans, everything.
NPC: But he took the old radio off the boat.
* [ID s5_c4_a &So you started talking to it] # charEmoji=blush
  NPC: With a biscuit tin. Yes.
* [ID s5_c4_b &Would you do it again?]
  NPC: Yes. That's what makes it so awkward.
- NPC: And if he's been clicking the whole time, that's three years of somebody answering and me pulling out the plug.
NPC: I did that sum last night. I'm not doing it again.
NPC: Sixteen's fine. They're all fine. I've stopped counting, actually.
* [ID s5_c5_a &What happens at ten to ten tonight?]
  NPC: I say good night and I don't pull the plug.
* [ID s5_c5_b &So stay on tonight]
  NPC: I tried it this morning, as practice. My hand just goes.
- NPC: I think I could do it if somebody were standing in front of it. # fillBar=choose_right_emoji
NPC: There's a ferry at five. I'm asking if you'd like to come over and stand in front of a plug.
* [ID s5_c6_a &What does one wear?] # charEmoji=smile
  NPC: A jumper. And shoes you don't love.
* [ID s5_c6_b &I've been told I'd make a good wardrobe] # charEmoji=smile
  NPC: Then I've been looking for you in the wrong app.
* [ID s5_c6_c $price_2 &I'd have come for less than a plug] # charEmoji=flushed
  NPC: How much less.
  NPC: I had a plan with a goat on Wednesday, but the plug is real.
- NPC: If the captain gives you something to eat, eat it. He takes it personally.
CMD # startCutscene # cutscene_id=marend1 # type=date_marend1_call
CMD # changeBG=beach # duration=1.5
Narrator: The ferry backs away. One person is left on the beach, holding a lit torch. The sun is still up.
CMD # showNPC # emotion=surprised
NPC: You're life-size. # emotion=surprised
NPC: Sorry. I've only ever had you about this big. # emotion=shy
* [ID s5_c7_a &You talk faster than you type]
  NPC: I can't delete anything. It's horrible. # emotion=laugh
* [ID s5_c7_b &Is the torch for me?]
  NPC: I thought we might stand here being polite until it got dark. # emotion=shy
* [ID s5_c7_c $price_2 &Come here, life-size]
  Narrator: She hugs you as if you had one fragile side and she was trying to find out which.
- NPC: Careful, you're about to meet Twenty-two. # emotion=annoyed
Narrator: Fifty-nine small hats on a rock, each with a pink number. And one ring with nothing in it.
NPC: That's Fourteen's. You can put your thumb there, if you like. # emotion=sad
Narrator: It's smooth, like the inside of a spoon.
CMD # changeBG=radios # duration=1.5
Narrator: The workshop. Seven radios and a biscuit tin. Twenty to ten.
NPC: Bernard, Denise, Father Anselm. And that's the one that doesn't talk. # emotion=neutral
NPC: Would you hold this wire? I have to do something with my hands. Now say something into the tin. # emotion=neutral
* [ID s5_c8_a &Good evening]
  Narrator: You say it to a tin that smells of ginger.
* [ID s5_c8_b &Hello? I've come about the plug.]
  NPC: Don't make me laugh, I'm holding sixty volts. # emotion=laugh
* [ID s5_c8_c $price_3 &I like you. This is only a test.]
  NPC: You can't say that on a # emotion=shy
- Narrator: Somebody says it along with you, thin and far away. It comes out of the radio that hasn't spoken for two years.
Narrator: It's you.
NPC: Two years. Two years, and it wanted you to hold the wire. # emotion=surprised
NPC: You know the rule. Good evening, {player_name}. # emotion=smile
Narrator: She says it to the radio.
Narrator: Ten to ten. She reads the list. She says good night. Her hand goes to the plug, and finds you.
Narrator: Hiss. Ten seconds. Twenty. A moth walks across Denise.
Narrator: Click, click.
NPC: Hands full. # emotion=sad
Narrator: She presses the key twice. Then she has to look at the ceiling for a while.
NPC: I'd like to kiss you now. There's also tea. # emotion=shy
* [ID s5_c9_a &Not tea]
  Narrator: She tastes of ginger and a bit of solder. It goes on for some time.
* [ID s5_c9_b &Tea, but standing very close]
  Narrator: Nobody puts the kettle on. You stand very close for quite some time.
- Narrator: From the loudspeaker: click, click.
NPC: The tin. The tin is still on. # emotion=surprised
CMD # endCutscene # type=date_marend1_end # progressPoints=40
Narrator: Ten past eleven at night, the ferry. The island's as wide as one light bulb.
NPC: Are you on the ferry? Did he wait?
* [ID s5_c10_a &He waited. He says it was the tide.] # charEmoji=blush
  NPC: It wasn't the tide.
* [ID s5_c10_b &I have soup in both hands. I'm typing with my nose.] # charEmoji=joy
  NPC: He likes you, then. I only ever got bread.
- Player: Is he still there? On the radio?
NPC: He clicked again, after you'd gone. I clicked back. It's been going on for a while.
NPC: Neither of us is any good at hanging up. # fillBar=choose_right_emoji
NPC: I've made you a list.
CMD # audio_message=marenv2 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: Good night.
CMD # statusInactive=minutes:600
-> S6

=== S6
CMD # statusOnline
Narrator: Wednesday, nine in the evening. In your kitchen the kettle and the radio are hissing at each other.
NPC: I have two cups now.
NPC: I didn't buy it, it came in on Monday. It's a good cup. It has no handle, but you've got hands.
* [ID s6_c1_a &Is that an invitation?]
  NPC: It's a cup. But it's on the shelf next to mine, and I moved Father Anselm for it.
* [ID s6_c1_b &I'm honoured to share with the sea] # charEmoji=blush
  NPC: The sea had it first. You'll have to be nice about it.
- NPC: How is your radio?
{named_maren: NPC: I said good morning to mine today and then remembered that it's you. And yours is me. We should have thought about this.|NPC: I like saying it. How is Good Evening. It sounds like I've started in the middle.}
{fridge: NPC: And how is the fridge?}
* [ID s6_c2_a &It's on. It's always on now.] # charEmoji=heart
  NPC: Mine too.
* [ID s6_c2_b &It asks about you]
  NPC: What do you tell it.
* [ID s6_c2_c $price_2 &I've started saying good night to it. Out loud.] # charEmoji=smiling_face_with_hearts
  CMD # pause=2
  NPC: I'm going to go and look out of a window for a moment.
- NPC: I've stayed on every night. Two clicks on Sunday, two on Monday. It's like having a very shy cat.
NPC: Yesterday I asked him if he was well. Two clicks. I asked if he was still angry. Two clicks.
NPC: It isn't a good system.
* [ID s6_c3_a &Ask him something only he would know]
  NPC: He'd click.
* [ID s6_c3_b &Maybe he doesn't know what to say either]
  NPC: He never did. He once rang our mother from a burning kitchen to ask how she was.
* [ID s6_c3_c &Heard you, hands full. It's still true.] # charEmoji=heart
  CMD # pause=2
  NPC: Yes. I suppose it would be.
- NPC: Saturday you're coming on the nine o'clock. I've told the island.
NPC: I told one person. It's the same thing.
CMD # image=marenp2 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: This is what I'd wear. It has fewer holes than the other one.
* [ID s6_c4_a &I liked the holes]
  NPC: There are some at the back.
* [ID s6_c4_b &Wear that. I'll wear the shoes I don't love.] # charEmoji=blush
  NPC: We'll be the best-dressed people on the island. It's not a long list.
- NPC: It's nearly ten to. Are you in the kitchen?
Player: I'm in the kitchen.
CMD # pause=3
Narrator: Hiss. The chair. "Good evening. South beach, from the top. One glove. One other glove, not related."
Narrator: "Fourteen is still out, and I'm thinking of giving the place to somebody else."
Narrator: "Good night. You know who you are. Both of you."
Narrator: Hiss. You wait for the clicks.
Narrator: A man clears his throat.
Narrator: "Fourteen's on the slipway," he says. "Been there two weeks."
CMD # pause=4
NPC: Tell me what you heard. Exactly.
* [ID s6_c5_a &"Fourteen's on the slipway. Been there two weeks."]
  NPC: That's what I heard.
* [ID s6_c5_b &A man who's cross about a limpet] # charEmoji=smile
  NPC: That's him. That's exactly him.
- NPC: Three years, and the first thing he tells me is that I've been looking in the wrong place for two weeks. # fillBar=choose_right_emoji
NPC: How does he know what's on my slipway
* [ID s6_c6_a &Maren. Shoes.]
  NPC: Yes. Shoes. Two.
* [ID s6_c6_b &He's been on your island]
  CMD # pause=2
  NPC: At low tide. You'd have to come at low tide, or I'd see the boat.
- NPC: I'm on the path. You don't have to say anything, I only want the little green dot next to your name.
CMD # pause=4
NPC: Slipway.
NPC: It's here. It's on the third plank, as if it had paid for it.
NPC: {player_name}, the number's new.
* [ID s6_c7_a &New how?]
  NPC: Somebody's gone over it. It had nearly worn off, I'd been meaning to.
* [ID s6_c7_b &You painted it?]
  NPC: No. Mine's pink.
- NPC: This is boat paint. He's even done the little foot on the one.
NPC: He's got terrible handwriting and he's done the little foot.
CMD # image=marenp3 # playerEmoji=(heart,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: That's me and Fourteen. You can't see Fourteen.
CMD # pause=3
NPC: There's a light on the water. It went off and on again. Twice.
NPC: He's coming in. I don't know what you say to someone
* [ID s6_c8_a &Ask if he's eaten] # charEmoji=heart
  CMD # pause=6
  NPC: I asked. He said toast.
* [ID s6_c8_b &Say good evening. You're good at it.] # charEmoji=smile
  CMD # pause=6
  NPC: I said good evening. He said, "You're late, it's gone ten."
* [ID s6_c8_c $price_3 &Don't say anything. Hold out your hand for the rope.]
  CMD # pause=6
  NPC: He threw it. He missed. He's always missed. I was so happy I fell in a bit.
- NPC: He's in my kitchen now. He's looking at the second cup.
NPC: He says we left the transmitter on.
NPC: He wanted to know who you are.
NPC: I said you know who you are. # fillBar=choose_right_emoji
CMD # statusOffline
-> END
