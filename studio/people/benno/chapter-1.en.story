VAR player_name = "dear heart"
VAR character_name = "Benno"
VAR character_name_short = "Benno"
VAR bag = 0
VAR phone = 0
VAR heavy = 0
-> S1

=== S1
CMD # statusOnline
NPC: Hello! Today I learned Fencing, and I'd like to say sorry to the lamp.
* [ID s1_c1_a &Is the lamp all right?] # charEmoji=happy
  NPC: It'll pull through. Mr Beck from Woodwork is with it now.
* [ID s1_c1_b &Who won?]
  NPC: The lamp, on points.
- NPC: Madame Corbeau teaches it. She's seventy-four and comes up to my elbow. She shouted "En garde!"
NPC: I thought that was so kind. I said, "You too!"
* [ID s1_c2_a &And then?]
  NPC: Then I was dead. Four times in a row! She's magnificent.
* [ID s1_c2_b &I'd have paid to see that] # charEmoji=joy
  NPC: It's free on the first evening! After that you need a mask.
* [ID s1_c2_c $price_1 &I'm on your side already. And on the lamp's.] # charEmoji=blush
  NPC: Both of us! I've just read that out to it.
- CMD # image=bennop4 # playerEmoji=(open_mouth,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's me, just as I'm understanding it.
NPC: By day I carry Pianos. I go in front, Lutz comes behind and says "step".
NPC: Everybody else says "mind the door" to me. I'd like to become somebody you can tell things to.
* [ID s1_c3_a &What sort of things?]
  NPC: I don't know! Nobody's told me any yet.
* [ID s1_c3_b &And for that you need fencing?]
  NPC: How can you know beforehand? So I took the whole programme.
- NPC: The Evening School on Cooper's Lane has fourteen classes. I only wanted one. But then I'd have been rude to thirteen.
NPC: So it's one every evening, and two on Thursdays, and when I'm through it begins again at the front!
* [ID s1_c4_a &Fourteen?!] # charEmoji=open_mouth
  NPC: Tango, Sourdough, Knitting, First Aid! In First Aid I'm the one who's fallen over. It takes six of them to turn me.
* [ID s1_c4_b &When do you sleep?]
  NPC: In Bookkeeping, a little. Mrs Ferro puts her cardigan over me.
* [ID s1_c4_c &And when are you at home?]
  CMD # pause=3
  NPC: After ten.
- NPC: There's a fifteenth on the list, Piano for Beginners. Somebody's crossed it out. They haven't got a Piano.
* [ID s1_c5_a &But you carry pianos!]
  NPC: I know! Every day! But they all belong to somebody.
* [ID s1_c5_b &Poor beginners] # charEmoji=sad_pensive_face
  NPC: I said so to the lady in the office. We both looked at the list for a while. She's got a very kind stapler.
- NPC: May I ask you something? I ask everybody, it's from work. What did you carry today?
NPC: I mean it. People carry such a lot, and then they say "nothing much". # fillBar=choose_right_emoji
* [ID s1_c6_a &A shopping bag with a hole in it]
  ~ bag = 1
  NPC: Which one got away? It's always the onion. They're so independent!
* [ID s1_c6_b &My phone, everywhere]
  ~ phone = 1
  NPC: Then you've been carrying me, too! Thank you! I know what that means, I weigh a hundred and twelve kilos.
* [ID s1_c6_c &Something I'd rather not talk about yet] # charEmoji=hugging_face
  ~ heavy = 1
  NPC: Then put it down here for the night. You needn't say what's in it. We never ask.
- NPC: And today's Thursday! Sourdough begins in five minutes, two doors further on. I've washed my hands already.
NPC: It takes an hour. After that I'll know how to make Bread!
* [ID s1_c7_a &Already?]
  NPC: I was so looking forward to it.
* [ID s1_c7_b &Say hello to the dough from me] # charEmoji=happy
  NPC: I will! By name!
- CMD # pause=2
CMD # statusInactive=minutes:60
-> S2

=== S2
CMD # statusOnline
Narrator: Twenty to ten. Tram 7, by the middle door.
NPC: It's me again! I'm on the tram with the Sourdough, and it's getting up.
* [ID s2_c1_a &Getting up?]
  NPC: When we got on it was the size of a fist. Now it's wearing the lid as a hat.
* [ID s2_c1_b &What did you do to it?]
  NPC: I told it that it was doing well! Mr Quell says you have to.
- CMD # image=bennop1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: That was before. We were both so young.
* [ID s2_c2_a &There's flour up to your eyebrows]
  NPC: That's from smelling it. It smells of apples, but you have to go right up to it!
* [ID s2_c2_b &Those were the days] # charEmoji=blush
  NPC: It had just made its first bubble! I don't know how parents stand it.
* [ID s2_c2_c $price_1 &Never mind the dough. Look at you.] # charEmoji=flushed
  CMD # pause=2
  NPC: I've shown that to the lady next to me. She says she'd noticed, too.
- NPC: It's over the edge! The lady next to me has taken off her hat. Not out of respect. She's holding it underneath.
* [ID s2_c3_a &More hats!]
  NPC: "MORE HATS!" I've called it out! It's coming from everywhere! People are so good!
* [ID s2_c3_b &Get off the tram]
  NPC: I can't, it's holding on to the pole. It's seen that everybody does.
* [ID s2_c3_c &Have you tried talking to it?]
  NPC: I said "whoa". The driver has stopped the tram.
- CMD # pause=4
Narrator: Tram 7 stands between two stops. All its windows are misted up.
NPC: Now everybody's got some. Two nurses, a notary, a boy with a tuba. The tuba took the most.
NPC: And you can't hold Dough together and not say your name! I know the whole tram now! # fillBar=choose_paid_price_1
* [ID s2_c4_a &You've made friends with a tram] # charEmoji=joy
  NPC: With the 7! I've taken it for ten years, and we'd only ever nodded.
* [ID s2_c4_b &And what happens to the dough?]
  NPC: Everybody bakes their own piece! The notary has put it in writing.
- NPC: The lady with the hat is called Mrs Rusk. She asked who's waiting for the bread at home.
NPC: And then it was my stop.
CMD # pause=3
NPC: I'm in the house now. I'm sitting on the stairs for a moment. They're good stairs! I know a lot of stairs.
* [ID s2_c5_a &Aren't you going up?]
  CMD # pause=3
  NPC: In a minute.
* [ID s2_c5_b &Have you got something against your sofa?]
  NPC: No, it's a lovely sofa! It's just that you can hear yourself sit down.
* [ID s2_c5_c $price_2 &Move up, I'll sit next to you] # charEmoji=pleading_face
  CMD # pause=3
  NPC: I've moved up. There's a whole step free. I've wiped it.
- Narrator: The light on the stairs goes out. Somebody very large waves at it, and it comes on again.
NPC: Below us lives Mr Adamo. He's got a broom. At six every evening he used to knock on his ceiling with it.
NPC: I asked him why he's stopped. He said there's no reason to any more.
* [ID s2_c6_a &What was the reason?]
  CMD # pause=4
  NPC: Good heavens, it's past ten! And tomorrow is Sign Language!
* [ID s2_c6_b &"Us"?]
  CMD # pause=4
  NPC: Did I write that? It's an old word. I'll hang it up when I'm in.
- NPC: I'm going up now. Thank you for sitting with me. It's a narrow staircase, and there was room! # fillBar=choose_right_emoji
CMD # statusInactive=minutes:420
-> S3

=== S3
CMD # statusOnline
Narrator: The next evening, five past ten. Cooper's Lane. Over the school door hangs a lamp with a bandage.
NPC: Did you know that in Sign Language my name is a small hill?
NPC: They gave it to me today! I cried. The whole class clapped, but with their hands up.
* [ID s3_c1_a &It suits you] # charEmoji=happy
  NPC: I did it all the way down the stairs. A gentleman thought I was stroking a camel.
* [ID s3_c1_b &Only a small one?]
  NPC: Mrs Imre says that the big one is already in the Thursday class. He's called Tim.
* [ID s3_c1_c $price_1 &Show me how it goes]
  NPC: You lay your hand on the air and go over it, slowly. There. Now you've said me.
- NPC: And then I wanted to thank Mrs Imre, with my own hands. Thanking is at the chin. I was nervous, and I did it at the heart.
NPC: I've asked her to marry me.
* [ID s3_c2_a &What did she say?]
  NPC: "Next week we'll do the weather." With such a friendly face!
* [ID s3_c2_b &Congratulations] # charEmoji=joy
  NPC: Thank you! Her husband shook my hand. He's in the class as well, and had understood it before I did.
- NPC: I've said thank you properly now, on the stairs, out loud. With words I don't marry anybody.
CMD # audio_message=bennov3 # playerEmoji=(clapping_hands,choose_right_emoji)(joy,choose_right_emoji)
NPC: And this morning we had a Piano at the fish market, and everybody greeted me! Mrs Rusk held up a loaf. The notary held up a loaf!
NPC: The tuba's still got a crust. But the boy says the low notes are warmer.
{bag: NPC: I looked out for your onion as well. I met two, and didn't want to accuse either of them.}
{phone: NPC: Was I heavy today? I only had soup for lunch.}
{heavy: NPC: That thing of yours is still here. I've put a blanket over it. There's no hurry.}
* [ID s3_c3_a &The whole town knows you now]
  NPC: And I know the town! It's got names, all over!
* [ID s3_c3_b &You think of everything] # charEmoji=blush
  NPC: Only of things that somebody's holding.
- NPC: After class I always run. I've got something to tell, and I run, so that it's still warm.
NPC: I used to run home with it. Now I run as far as this lamp, and write to you. # fillBar=choose_right_emoji
* [ID s3_c4_a &I like being run to] # charEmoji=heart
  NPC: Then I'll do it faster!
* [ID s3_c4_b &Why not home any more?]
  CMD # pause=3
  NPC: It's got so far.
- NPC: But I'm talking all the time, and you can't get a word in! Say something! Ask me anything!
Player: All right. So, what did you learn today?
CMD # pause=6
Narrator: Cooper's Lane. A very large man has sat down on the kerb.
* [ID s3_c5_a &Benno?]
  CMD # pause=3
* [ID s3_c5_b &Was that the wrong question?]
  CMD # pause=3
  NPC: No. No! It's the right one.
- NPC: Somebody used to ask me that. Every evening, in exactly those words.
NPC: I'm not sad! I'm only sitting.
CMD # pause=3
NPC: That you have to draw a small hill slowly. That's what I learned today. # fillBar=choose_paid_price_1
* [ID s3_c6_a &Who used to ask you?]
  NPC: I'll tell you. I'll need a run-up for it.
* [ID s3_c6_b &I can ask you tomorrow as well] # charEmoji=pleading_face
  CMD # pause=3
  NPC: Then I'd better learn something.
* [ID s3_c6_c $price_2 &Stay sitting. I'm staying too.] # charEmoji=heart
  CMD # pause=2
  NPC: The kerb's quite warm. You'd never find that out standing up.
- NPC: I'm going home now. Without stopping on the stairs. I'd like to say it up there as well, once, out loud.
CMD # pause=5
Narrator: Third floor. A light goes on. After a while, a second one.
NPC: I've said it.
NPC: It was very quiet. But it's been said! Good night, {player_name}.
CMD # statusOffline
-> END
