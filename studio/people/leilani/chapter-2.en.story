VAR player_name = "harbour"
VAR character_name = "Leilani"
VAR character_name_short = "Leilani"
VAR bin = 0
VAR piano = 0
VAR bread = 0
VAR brave = 0
VAR bored = 0
VAR afraid = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Day 6, twenty to ten in the evening. On your phone the dot called Not Yet gives a small jump. A satellite is going over.
NPC: 34 north, 18 west. I've sung to you for an hour, and you missed all of it.
* [ID s4_c1_a &What did you sing?]
  NPC: Everything! I've been through all the hymns, and two advertisements for cheese!
* [ID s4_c1_b &You're alive!] # charEmoji=joy
  NPC: SO alive! I've got salt in places that haven't got a name!
* [ID s4_c1_c $price_1 &Sing it again. I've got all night.]
  CMD # pause=3
  NPC: I've got four minutes! La. There. That was the chorus.
- NPC: There's a bird asleep on my boom. It's called Passenger. I've been steering round its sleep since noon, that's twelve miles. Don't tell!
* [ID s4_c2_a &What sort of bird?]
  NPC: A brown one, very tired, with feet like an umbrella. It hasn't got a ticket.
* [ID s4_c2_b &You're in a race!]
  NPC: I know! Look at it, though! You can't, I know! It's got its head in its own back!
- NPC: Where am I? On the map? Who's in front? They don't tell us, so that we'll be nice to each other.
* [ID s4_c3_a &Bastien. Then you.]
  NPC: How far?
  Player: Two miles.
* [ID s4_c3_b &I'm not allowed to tell you that]
  NPC: You're RIGHT! That'd be help! Say something unhelpful!
  Player: It's raining on the pier.
- NPC: Two boats in the whole ocean, and I can't see Bastien. I called him up. He read me a recipe. For fish soup. He wept at the saffron. # fillBar=choose_right_emoji
NPC: And he says I've got my jib up like a tea towel. He can't even SEE it.
* [ID s4_c4_a &He likes you]
  NPC: He told me to drink enough. He told me twice. So, yes.
* [ID s4_c4_b &What do you do at night?] # charEmoji=open_mouth
  CMD # pause=2
  NPC: Twenty minutes of sleep, then the alarm. I look to see if anybody's about. There never is. I say "good evening" all the same.
- NPC: It's so BIG here, right up to the edge on all sides. I laughed this morning because there was a cloud. Is that new?
* [ID s4_c5_a &No. You did that on land, too.] # charEmoji=heart
  CMD # pause=2
  NPC: Good. Then I'm still me. Keep looking.
* [ID s4_c5_b &You've been gone for six days, and you're talking faster]
  CMD # pause=3
  NPC: Am I? Put the date next to it. I want to have somebody who
- Narrator: The dot stands still. The satellite has gone on to somebody else.
CMD # pause=4
Player: You've got somebody who knows it.
* [ID s4_c6_a &Good night, Not Yet]
  CMD # pause=3
* [ID s4_c6_b &Good night, Passenger, too]
  CMD # pause=3
- Narrator: Both messages have one grey tick. They're waiting for the sky.
CMD # statusInactive=minutes:720
-> S5

=== S5
CMD # statusOnline
Narrator: Day 15, half past four in the afternoon. Near the equator there's a place without wind. In it there are two dots.
NPC: 4 north, 24 west. Nothing. Not a breath. The sea's like a plate that nobody's eating from.
* [ID s5_c1_a &How long has it been like that?]
  NPC: Three days! I've moved two miles! Backwards!
* [ID s5_c1_b &You sound different] # charEmoji=open_mouth
  CMD # pause=3
  NPC: It's so quiet that I can hear my eyelashes.
- NPC: There's a sock in the water next to me. Mine. It fell in on Friday. We're exactly the same speed.
CMD # image=leilanip3 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s5_c2_a &Who's winning?]
  NPC: The sock. It's got no keel.
* [ID s5_c2_b &Your hair's got lighter. And your face has got further away.]
  CMD # pause=4
  NPC: You saw that? I've only got the lid of a tin for a mirror. I thought it was the dent.
* [ID s5_c2_c $price_2 &I'd like to be lying on that deck]
  CMD # pause=3
  NPC: It's too hot to touch it. You'd have to lie on me.
- NPC: I'm all right with storms. There's something to do. But this. You're alone with what you've packed, and I don't mean the tins. # fillBar=choose_right_emoji
* [ID s5_c3_a &What have you packed?]
  CMD # pause=4
  NPC: My mother on the beach. She's saying it again. "Not yet." She's standing there in her apron, and I can see her feet.
* [ID s5_c3_b &Talk to me]
  CMD # pause=2
  NPC: I am. I'm only warming up. I haven't said anything aloud since yesterday, I'm rusty.
- NPC: Don't tell me to be careful. Everybody says that. Tell me what the street sounds like. Now. What's there?
* [ID s5_c4_a &Somebody's pulling a bin over the cobbles]
  ~ bin = 1
  CMD # pause=4
  NPC: Which way? Uphill? Oh, I can hear it. The little wheel's stuck. Thank you. More.
* [ID s5_c4_b &A child's practising the piano. The same bit, again and again.]
  ~ piano = 1
  CMD # pause=4
  NPC: Does it get it? Don't tell me. I want to hear it get stuck for a while longer.
* [ID s5_c4_c &They're taking in the bread at the bakery, and somebody's laughing]
  ~ bread = 1
  CMD # pause=4
  NPC: With the mouth open or shut? Open. I knew it. I'm crying into a sea that's got enough of it.
- Player: And a tram. It's leaning, at the fish market.
CMD # pause=3
NPC: I leaned. I really did. The whole boat went with me. That was the first movement in three days. # fillBar=choose_paid_price_1
* [ID s5_c5_a &I'll send you a tram every evening] # charEmoji=pleading_face
  NPC: The last one, please! At eleven! That's when it's worst!
* [ID s5_c5_b &Is Bastien there?]
  NPC: Two miles off, on the radio. He's learning to whistle. He's got all the time in the world, and no talent.
- NPC: I've opened a tin that said "peaches". It was cat food. I ate it, with lemon. I want to be honest with you about what's become of me.
* [ID s5_c6_a &How was it?]
  NPC: A bit proud! But with a good heart!
* [ID s5_c6_b &I'm writing it down. "Eats cat food. Still says: with lemon."] # charEmoji=joy
  NPC: Yes! That's exactly me! Underline "lemon"!
- NPC: Wait. WAIT. There's a hair on my neck, and it's moving. That's wind. That's WIND! The sock's sinking! I've got to
CMD # pause=4
Narrator: The dot is moving. Slowly, to the south. Two miles behind it, the other one.
CMD # statusInactive=minutes:720
-> S6

=== S6
CMD # statusOnline
Narrator: Day 20, ten past two at night. One dot touches a line that isn't there.
NPC: 0 degrees! ZERO! I'm standing with one foot in each half of the world, and they're both wet!
* [ID s6_c1_a &What does it look like?]
  NPC: Just the same! It's wonderful! I bent down and looked underneath!
* [ID s6_c1_b &I was awake. I saw you go over it.] # charEmoji=blush
  CMD # pause=3
  NPC: You were awake? At two? Then I wasn't alone. I've got to sit down, I thought I was alone.
- NPC: You have to give Neptune something. I gave him the scissors. Bastien gave him half the bay leaf, and was rather sour about it.
* [ID s6_c2_a &Is he still near you?]
  NPC: Two miles. I saw his light, the first time. It was so small. I waved with the torch, and he turned his off and on. Twice.
* [ID s6_c2_b &Send me the new hair]
  NPC: It's standing up by itself! I look like a question!
- CMD # image=leilanip4 # playerEmoji=(heart_eyes,choose_right_emoji)(hot_face,choose_right_emoji)
NPC: It's thirty degrees at night here. You wear the spare sail and a torch, and that's about it.
* [ID s6_c3_a &I'm writing that down twice]
  NPC: With a drawing?
* [ID s6_c3_b $price_2 &Turn off the torch]
  CMD # pause=3
  NPC: It's off. There are more stars than dark now. And you.
- {bin: NPC: I've been hearing your bin for four days. It's got as far as the corner by now. I'm so worried about the little wheel.}
{piano: NPC: I've been hearing your piano for four days. I can do that bit by now. I get stuck at the same place.}
{bread: NPC: I've been hearing somebody laugh for four days, at a bakery. I've begun to tell her things.}
* [ID s6_c4_a &Shall I go and listen again?]
  NPC: Tomorrow! Keep it for the south! It's going to be dark there!
* [ID s6_c4_b &Are you lonely?]
  CMD # pause=4
  NPC: Yes. But it's a good one. It's got a view.
- NPC: It gets serious now. South of forty there's no land in the way. The waves go all the way round, and meet themselves. # fillBar=choose_right_emoji
* [ID s6_c5_a &What are you thinking of?] # charEmoji=open_mouth
  CMD # pause=4
  NPC: Of you, with the shoe. Of Uncle, he's been coughing. And of something I haven't told anybody.
* [ID s6_c5_b &How do you get ready for that?]
  CMD # pause=4
  NPC: You tie down everything you're fond of. And there's something I haven't told anybody.
- Player: Tell me.
CMD # pause=5
NPC: It's my wrist. The left one. I broke it in March, falling over a cat. The doctor asked if it had healed. I said, "Completely." # fillBar=choose_paid_price_1
* [ID s6_c6_a &And has it?]
  CMD # pause=3
  NPC: Mostly. It clicks when it's cold. It's like having a very small door.
* [ID s6_c6_b &I noticed, on the beach] # charEmoji=pleading_face
  CMD # pause=5
  NPC: You noticed. And I thought I'd hidden it so well. You're terrible. You're exactly what I wanted.
* [ID s6_c6_c &And you're saying that NOW?!]
  CMD # pause=3
  NPC: Well, you can't stop me now! That's why!
- NPC: Everybody would have said, "You're mad, with that hand." Only my mother would have said, "Not yet." And I'd have listened.
* [ID s6_c7_a &I'm not saying it]
  ~ brave = 1
  CMD # pause=4
  NPC: No. You only look. That's much worse, I want to bring it back in one piece for you.
* [ID s6_c7_b &You could still put in at a harbour]
  ~ afraid = 1
  CMD # pause=4
  NPC: I've got the chart here. There's one, in four days. I look at it every evening. And then I fold it up.
* [ID s6_c7_c &Strap it up, before you get bored and do something silly]
  ~ bored = 1
  CMD # pause=2
  NPC: I've got sail tape! And a spoon! I'm making it a little coat!
- {brave: NPC: You're not saying it. I've written that on the strap, on the inside.}
{afraid: NPC: I've put the chart with the harbour under my pillow. It rustles. It sounds like you.}
{bored: NPC: The little coat's finished. It's got a button. It isn't good for anything, but it's looking at me.}
CMD # audio_message=leilaniv2 # playerEmoji=(heart,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: That was the sea at nought degrees. I wanted you to have one from in between.
* [ID s6_c8_a &I'm falling asleep to it] # charEmoji=relaxed
  NPC: Do! I'll stay up! I'm awake anyway, I'll look after both halves!
* [ID s6_c8_b &Come round again]
  CMD # pause=2
  NPC: I always
- Narrator: The dot is standing still. Under it there's a very great deal of blue.
CMD # statusOffline
-> END
