VAR player_name = "dear bidder"
VAR character_name = "Gwen"
VAR character_name_short = "Gwen"
VAR gout = 0
VAR sea = 0
VAR beauty = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Friday, eight in the morning. In the lining of your coat there's a match.
NPC: Good morning! You've been in Mr Pillar's service for six years and you're very happy there.
* [ID s4_c1_a &What does he pay me?]
  NPC: You may have the pike.
* [ID s4_c1_b &We could just tell her]
  NPC: Tell a widow that nobody's ever wanted her husband's cow. Yes. And then we could kick her gate in.
- NPC: I've made a file. She'll ask why he never comes himself. What do you say?
* [ID s4_c2_a &Gout] # charEmoji=clapping_hands
  ~ gout = 1
  NPC: Classic. Mahogany of illnesses. Left foot, I'm writing it down.
* [ID s4_c2_b &He's at sea]
  ~ sea = 1
  NPC: Without his canoe? No, good, it's sad. Writing it down.
* [ID s4_c2_c &He's too beautiful. It causes accidents.] # charEmoji=joy
  ~ beauty = 1
  NPC: I've always felt that about him.
- NPC: Here's what's been established. He's sixty-eight. He was disappointed in love, at a regatta. He can't eat celery.
Player: Why would celery come up at an auction?
NPC: There was a gap in the conversation.
NPC: He gets more Christmas cards than I do. Mr Dunnock has him down for the golf club.
CMD # image=gwenp2 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Doing his accounts. The glasses are Lot 140, they make the numbers smaller.
* [ID s4_c3_a &How bad is it?]
  NPC: A third of my wages. I know a great many things to do with a lentil.
* [ID s4_c3_b &What's for dinner at yours?]
  NPC: "Lentils, a quantity." Out of a tureen for twenty-four.
* [ID s4_c3_c $price_2 &I'm buying you dinner. No reserve.] # charEmoji=heart
  NPC: Somebody's bidding on my behalf. So that's what it's like. It goes right up the back of the neck.
- NPC: Now the hard one. She'll ask what he sees in them. I've put all twenty-three along the hall. Ask me things.
* [ID s4_c4_a &Are they all equally bad?] # charEmoji=joy
  NPC: No! The first three are bad like a wall. After that they're bad like somebody trying.
* [ID s4_c4_b &Have you got a favourite?] # charEmoji=blush
  NPC: Certainly not. Seventeen.
- NPC: In Seventeen she's turned her head a bit. She looks as if she's heard a car and thought it might be somebody. # fillBar=choose_right_emoji
NPC: That one's in the bedroom. For reasons of space. # id=s4_m1 # playerEmoji=(heart,choose_right_emoji)(smirk,choose_right_emoji)
NPC: Right. I'm valuing a dead dentist all day, and tonight I'll go over them with the glass. Report tomorrow!
CMD # statusInactive=minutes:1140
-> S5

=== S5
CMD # statusOnline
Narrator: Saturday, half past six. The street lamps drop out one by one, like bidders.
NPC: Are you sitting down? Is it on something you own? Lucky.
NPC: Number Twenty, top right, behind the cow. There's a small grey thing I'd taken for a mistake.
NPC: It's the bus shelter at Cassa crossroads.
* [ID s5_c1_a &Is it a good likeness?]
  NPC: Speaking. You can nearly read the timetable.
* [ID s5_c1_b &So?]
  NPC: So I rang the buses.
- NPC: It was put up last April.
NPC: Harold Ogle has been dead for four years.
CMD # pause=3
* [ID s5_c2_a &The green on your cuffs] # charEmoji=scream
  NPC: WET PAINT. Month after month, and I thought they were shedding. I have a diploma!
* [ID s5_c2_b &A visionary] # charEmoji=joy
  NPC: I did try that for an hour. Then I pressed Twenty-three with my thumb, and it kept the thumb.
* [ID s5_c2_c &Is Harold in the loft?]
  NPC: I catalogued his trousers, he's definitely gone. No. The paint's wet, is what it is.
- CMD # image=gwenp3 # playerEmoji=(open_mouth,choose_right_emoji)(joy,choose_right_emoji)
NPC: The face of an expert.
NPC: That sweet old woman is running a forgery ring. With one customer. Who is ME.
NPC: She's been deceiving poor Mr Pillar!
* [ID s5_c3_a &Gwen. He doesn't exist.] # charEmoji=see_no_evil
  NPC: She doesn't know that!
* [ID s5_c3_b &And with his celery trouble]
  NPC: THANK you.
- NPC: Forty a cow. I've been eating lentils so that she can, what? What does she do with it? I bet she has a jet ski.
NPC: I'm going to be ice. I shall put down my cup and say "bus shelter", and then I shall simply wait.
* [ID s5_c4_a &You. Wait.]
  NPC: For up to three seconds.
  NPC: It's always been three. There's a reason. It's short.
* [ID s5_c4_b &Why is it so bad, when it goes quiet?]
  NPC: Oh, no reason. There's a reason. It's short.
- NPC: Dad made rocking horses. When the shop went under they sold the stock, and he took me, for a treat. I was ten. He wore a tie.
NPC: Thirty horses. The man asked thirty times. He was very thorough, he gave each one a good long go.
NPC: I had two coins in my sock and I didn't know if children were allowed. # fillBar=choose_right_emoji
CMD # pause=4
* [ID s5_c5_a &What did your dad say?] # charEmoji=heart
  NPC: "Well, they've had an outing." Then he bought me a bun.
* [ID s5_c5_b &Children are allowed] # charEmoji=heart
  NPC: They're not, actually. I looked it up on my first day. It did help.
* [ID s5_c5_c $price_3 &Two coins, on the first horse. From the back.]
  CMD # pause=3
  NPC: Sold.
  NPC: You've made my nose run, and all I've got here is a christening gown.
- NPC: He's fine! He does kitchens. Anyway: ice.
NPC: Tomorrow, the two o'clock bus to Cassa. Dress like somebody who opens another person's letters.
CMD # statusInactive=minutes:1200
-> S6

=== S6
CMD # statusOnline
Narrator: Sunday, half past two. A bus is coming up to Cassa crossroads, between two fields of grass.
NPC: I'm at the famous shelter. It's smaller in life. They always are.
CMD # image=gwenp4 # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_right_emoji)
NPC: Do I look like ice?
* [ID s6_c1_a &You've brought her flowers]
  NPC: Cold ones.
* [ID s6_c1_b &I'm terrified] # charEmoji=blush
  NPC: Thank you. Is that your bus? Oh, you've brought a folder. Oh, you lovely thing.
- NPC: Remember: celery.
CMD # startCutscene # cutscene_id=gwend2 # type=date_gwend2_call
CMD # changeBG=kitchen # duration=1.5
Narrator: Mrs Ogle's kitchen. No jet ski. She is very small, and has a bandage round her right wrist.
CMD # showNPC # emotion=neutral
Narrator: "And why," she asks you, "does he never come himself?"
{gout: Narrator: You say gout. "Which foot?" You say left, and Gwen says right. "Poor man," says Mrs Ogle.}
{sea: Narrator: You say he's at sea. "He was there on Thursday." Gwen says it's a small sea.}
{beauty: Narrator: You explain about the beauty. "Harold had the opposite," she says. "It's quieter."}
NPC: Mrs Ogle. Bus shelter. # emotion=annoyed
Narrator: One second. Two.
* [ID s6_c2_a &Put a scone in Gwen's mouth]
  CMD # action
  Narrator: It's a dry one. It buys nearly a minute.
* [ID s6_c2_b &Put your foot on hers, gently, and leave it there]
  CMD # action
  Narrator: She's so surprised that she misses her cue.
- Narrator: "I knew I shouldn't have put it in," says Mrs Ogle. "But you get so sick of grass."
CMD # changeBG=workshop # duration=1.5
Narrator: The shed. An easel, and on it the front half of a cow.
Narrator: "Harold did three. I only sent them in to be rid of them. And that man bought every one, all alone behind his post."
Narrator: "I thought, that's all he's got. And now there's no more. So I got a book from the library."
NPC: You did it for him? # emotion=surprised
Narrator: "The paint comes to forty-five a cow, dear. I've given up the television."
* [ID s6_c3_a &Ask about the wrist]
  CMD # action
  Narrator: "That's udders. The doctor says I'm to stop. But how can I?"
* [ID s6_c3_b &Ask about Seventeen]
  CMD # action
  Narrator: "That was our anniversary. A car came up the lane." She straightens a brush. "It was the coal."
- Narrator: She turns to Gwen. "You know him. How many more does he need?"
NPC: Mrs Ogle, the truth is that Mr Pillar # emotion=sad
Narrator: One second. The old woman looks up at her, holding her wrist. Two.
NPC: has died. # emotion=surprised
CMD # changeBG=park # duration=1.5
Narrator: The bus shelter. Gwen is sitting with her head between her knees.
NPC: You were marvellous. When she asked if he'd suffered, and you said "celery". # emotion=sad
NPC: I've killed a man and I'd quite like to be kissed, is that usual, it's probably shock, I had a man once who bought a # emotion=shy
* [ID s6_c4_a &Kiss her]
  CMD # action
  Narrator: Seven seconds. It's a personal best. "Barometer," she says afterwards.
* [ID s6_c4_b &Put your arm round her and let her finish]
  CMD # action
  Narrator: It was a barometer. It lasts until Tarrow, and somewhere along the way she kisses your ear, between two words.
* [ID s6_c4_c $price_3 &Say "Sold", and knock on the bench]
  CMD # action
  Narrator: She pays at once. The bus stops, waits, and goes on without you.
- Narrator: Across the road a cow is facing left.
CMD # endCutscene # type=date_gwend2_end # progressPoints=40
Narrator: Ten at night. There are crumbs in the folder.
NPC: Home. The pike knows.
NPC: But it's a solution, isn't it? Her wrist gets better, I get a sofa. And it's only one old lady in Cassa. Who's she going to tell? # fillBar=choose_right_emoji
* [ID s6_c5_a &Sleep, murderer] # charEmoji=kissing_heart
  NPC: That's the nicest good night I've had in years.
* [ID s6_c5_b &Who does she know?]
  NPC: Nobody! She's got one nephew. He does something with paper.
- NPC: I'm going to have a lovely quiet Monday. Tell you about it tomorrow.
CMD # statusInactive=minutes:1140
-> S7

=== S7
CMD # statusOnline
Narrator: Monday, noon. At the kiosk people are standing still, all at page three.
NPC: Her nephew edits the Tarrow Courier.
NPC: Page three. "THE MAN BEHIND THE PILLAR." There's a photograph of the pillar.
* [ID s7_c1_a &Read me some]
  NPC: "He asked for nothing, and bought it."
* [ID s7_c1_b &Am I in it?] # charEmoji=sob
  NPC: "He leaves a secretary."
- NPC: There are flowers all round the pillar. The ferry captain's left soup. A man told me they were at school together.
NPC: Mr Dunnock called for a minute's silence.
* [ID s7_c2_a &Oh no. How long did you last?]
  NPC: I had to be taken out. They all think I was his mistress.
* [ID s7_c2_b &A whole minute, for you of all people]
  NPC: At four seconds I said "he loved trains". So now there's a wreath from the railway.
- NPC: The lighthouse man came. He said Mr Pillar was the only one who ever understood his work, and he's started on a cathedral.
NPC: And the stupid thing is, I miss him. He always knew what to do. # fillBar=choose_right_emoji
* [ID s7_c3_a &That was you] # charEmoji=open_mouth
  NPC: No, I only did the voice. He was the one with the money. Oh.
* [ID s7_c3_b &He was a good man] # charEmoji=heart
  NPC: He was! Terrible eye.
* [ID s7_c3_c $price_2 &I was in love with him too. Especially the freckles.] # charEmoji=flushed
  NPC: He hasn't got fr
  NPC: Oh, that's underhand. On the day of the funeral.
- NPC: I couldn't sleep, so I catalogued something. It isn't for the public.
CMD # audio_message=gwenv2 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: It's you. The condition report's a bit gushing.
NPC: Hold on, Mr Dunnock wants me. He's got his gentle voice on.
CMD # pause=5
NPC: He says there's only one way to honour a great collector.
NPC: "The Pillar Collection." All three hundred and twelve lots. He's writing to everybody who ever sold him anything, to come and watch.
* [ID s7_c4_a &All the things nobody wanted]
  NPC: In one evening. In front of their mothers.
* [ID s7_c4_b &Who's taking the sale?]
  NPC: "It's what he would have wanted, Gwen."
- NPC: And there'll be nobody behind the pillar.
NPC: I'm going to lie in the canoe for a day or so.
CMD # statusOffline
-> END
