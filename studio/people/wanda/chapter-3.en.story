VAR player_name = "shore party"
VAR character_name = "Wanda"
VAR character_name_short = "Wanda"
VAR stop = 0
-> S9

=== S9
CMD # statusOnline
Narrator: The next morning, ten o'clock. The frost hasn't gone.
NPC: 71! Or 17. One of those!
NPC: I'm having a rest day. On an island. It's so comfortable that I haven't stood up.
* [ID s9_c1_a &What does the river taste of?]
  NPC: I haven't been. It's four metres away, I'm saving it.
* [ID s9_c1_b &Review the hand, please]
  NPC: "Roomy. Keeps its heat. Now also in purple."
- NPC: And it's got a new feature! A red line, up the inside of the arm. Like a river on a map. It's nearly at the elbow.
Narrator: You don't need the club in Cassa for that one.
* [ID s9_c2_a &I'm ringing for an ambulance. Which island?]
  NPC: Oh, don't bother them, it's such a nice
* [ID s9_c2_b &Stop.]
  ~ stop = 1
  NPC: It's probably nothing, and it's such a nice
- CMD # pause=5
NPC: Oh.
NPC: That's what I said then, isn't it.
* [ID s9_c3_a &Yes. How many steps have you had?] # charEmoji=open_mouth
  NPC: About eight.
* [ID s9_c3_b &You don't have to cheer me up. Just tell me.] # charEmoji=pleading_face
  NPC: You'll be worried. You'll have a horrible evening, and it'll be from me.
  Player: Yes. I'd like to have it.
- CMD # pause=4
NPC: Bad news. # fillBar=choose_right_emoji
NPC: I'm ill. I can't close my hand, and I can't get the boat in the water. I've been frightened since about four.
NPC: It's the island below the pylons. With one poplar.
Narrator: You ring. You say pylons, poplar, red line. The woman at the other end stops chewing.
Player: Twenty-five minutes. They've got a boat. Keep typing.
NPC: I don't know what. I've only ever done the other sort.
* [ID s9_c4_a &Tell me something else that's bad] # charEmoji=joy
  NPC: I don't like porridge.
  CMD # pause=2
  NPC: Oh, that's extraordinary. Twelve years.
* [ID s9_c4_b $price_2 &I'll do the good news. You've got me.] # charEmoji=sob
  NPC: You're good at it. You left out the exclamation mark, but it works without.
- NPC: You haven't gone. I said it, and the dot's still green.
NPC: There's an engine. They've got a blanket made of foil, I'm going to be a potato.
NPC: They're taking the phone. Tomorrow. Have a horrible evening. Thank you for it.
CMD # statusInactive=minutes:1200
-> S10

=== S10
CMD # statusOnline
Narrator: Noon. In your kitchen the lamp's still on, from the evening.
NPC: Cassa hospital, bed 6. I've tasted the drip. The nurse has asked me not to.
NPC: I'm keeping the hand. The doctor says that by this morning it would have been a discussion.
* [ID s10_c1_a &How do you feel? Really?]
  NPC: Dreadful! Isn't it marvellous? I've told everybody.
* [ID s10_c1_b &I had the horrible evening] # charEmoji=heart
  NPC: Was it very bad? Tell me all of it. Don't leave out the pacing.
- NPC: I can't stop. It's like finding another room in your house. The soup's bad. The pillow's bad. That man's radio is very bad.
NPC: I've sent the catalogue a new review of the Summit Deluxe. It says "Don't."
NPC: The club has written to ask what I mean by it.
* [ID s10_c2_a &Have you got any for me?]
  NPC: You paddle like somebody stirring jam. I've been wanting to say so since Upper Issa.
* [ID s10_c2_b &Go easy, you're new to it] # charEmoji=sweat_smile
  NPC: That's a bad remark. No, it isn't. Sorry. I'm still getting the range.
- CMD # image=wandap5 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: They let me into the garden. That's the hospital's dog, he visits. Nothing wrong with him at all, I did look.
NPC: And I wrote to Nell. No good news in it anywhere. "I saw it, I didn't say, I let you think it was you. I'm sorry." # fillBar=choose_paid_price_1
NPC: It looked so bare. Like a plucked hen.
* [ID s10_c3_a &Has she answered?]
  NPC: Ten minutes ago. I've been working up to it through the soup.
* [ID s10_c3_b &That's how apologies are meant to look] # charEmoji=heart
  NPC: It must be, because she's answered.
- NPC: "Not forgiven. Thursday, Tanner's Bridge, eight o'clock. I've been waiting for that wave since school. You call it."
NPC: Call it means I look at the water, and say go or stop.
NPC: She's been swimming every morning for three years, it turns out. She's hired a babysitter. There won't be another for a year.
* [ID s10_c4_a &And if it's stop?]
  NPC: Then I take it away from her a second time.
* [ID s10_c4_b &Can you, with that hand?] # charEmoji=heart
  NPC: I asked the doctor, and then I listened to the answer. Yes, if somebody else does the carrying.
- NPC: Deposit's coming by tractor, and I'm doing the last bit gently. Bad news: I'm dreading it. It does save time, this.
NPC: Now they're coming with the needle. It's a bad needle. I'll write when I'm at the bridge.
CMD # statusInactive=minutes:1260
-> S11

=== S11
CMD # statusOnline
Narrator: Thursday.
NPC: 2! Tram, rain and old rope. Not salty yet.
NPC: Below the bridge there's a bit of sand, and somebody's left a parasol. There are two hundred people up there, and a ferry captain with soup.
NPC: Nell's here. She's brought the paddle. She said "Wanda," and I said "Nell," so that's going well. No. It's going badly. # fillBar=choose_paid_price_1
* [ID s11_c1_a &I'm on my way. With a towel.] # charEmoji=heart
  NPC: A real one? Don't, I need a clear head.
* [ID s11_c1_b &What's my job?] # charEmoji=happy
  NPC: Shore party. On an actual shore, for once. Bring a towel, hold the rope, and don't help me.
- CMD # startCutscene # cutscene_id=wandad3 # type=date_wandad3_call
CMD # changeBG=beach # duration=1.5
Narrator: Below the bridge the river is so wide that the sun goes down in it. It's perfectly smooth. The gulls have all stood up.
CMD # showNPC # emotion=neutral
Narrator: Nell is in the front seat, in a helmet. Her stick is stuck in the sand. She's humming something about carpets.
NPC: Listen to her. She's happy. Oh, that's not fair. # emotion=sad
Narrator: Far out, a white thread has been laid from bank to bank. A cheer goes up from the bridge.
NPC: There's a dark bit. Left of the middle. It could be a tree in it. It could be a shadow. # emotion=surprised
NPC: It's probably nothing. # emotion=shy
* [ID s11_c2_a &Hold the rope, and say nothing]
  CMD # action
  Narrator: It's the hardest thing you've done on this expedition.
* [ID s11_c2_b &Look at her, not at the wave]
  CMD # action
  Narrator: Her lips are moving. She's counting steps. She gets to three.
- NPC: STOP. Nell, stop. Get out. We're not going. # emotion=annoyed
Narrator: The humming stops in the middle of a verse. Nell climbs out. It takes a while. You all stand on the steps and watch it come.
Narrator: It's the most beautiful wave you've ever seen. Knee-high, golden, without a crease. The dark bit is a duck.
Narrator: The duck rides it under the bridge, to applause.
NPC: I was wrong. It was perfect. Nell, I've wasted your whole # emotion=sad
Narrator: "Yes," says Nell. "Completely wrong. A year, and a babysitter." She pulls her stick out of the wet sand.
Narrator: "I'd go anywhere with that," she says. "Same time next year. Lunch is on Sunday." And she goes up to see about the soup.
NPC: Is that all that happens? When you're wrong? You just stand here, with everybody's legs? # emotion=surprised
* [ID s11_c3_a &Put the towel round her]
  CMD # action
  NPC: It's yellow. Oh, it's been on a radiator. # emotion=shy
* [ID s11_c3_b &Hand her the mug]
  CMD # action
  NPC: I'd forgotten. 158 kilometres, and I'd forgotten. # emotion=laugh
- Narrator: The river is running backwards past your feet. She dips the mug in it, and sips.
NPC: Salt. That's the sea, it's come to fetch me. That's nought. It's disgusting. # emotion=laugh
* [ID s11_c4_a &Let me try]
  Narrator: You reach for the mug. She has a better idea. It's salty, and it goes on until the steps are under water.
* [ID s11_c4_b $price_3 &Kiss her until she says stop]
  CMD # action
  Narrator: She knows how to, now. She doesn't.
- CMD # endCutscene # type=date_wandad3_end # progressPoints=40
Narrator: The water has gone. Below the bridge a parasol's standing in the mud, open.
NPC: Three in the morning. I'm in a tent under a bridge, and somebody up there is singing the carpet song. It's spreading. # fillBar=choose_paid_price_1
NPC: The catalogue wants to see me at noon. They used my whole name. I'll tell you in the evening, whichever kind it is.
CMD # statusInactive=minutes:1080
-> S12

=== S12
CMD # statusOnline
Narrator: Evening. All the boats in the harbour have turned to face the sea.
NPC: Bad news: I've been sacked.
CMD # pause=3
NPC: I'm just letting that stand there for a moment. Look at it. No bikes.
* [ID s12_c1_a &I'm sorry, Wanda] # charEmoji=heart
  NPC: Thank you. Oh, that's nice. Is that what people get? I've been missing that for years.
* [ID s12_c1_b &For "Don't"?]
  NPC: For that, and the 129 corrections. I had a lot of time in bed 6.
- CMD # image=wandap6 # playerEmoji=(heart_eyes,choose_right_emoji)(tada,choose_right_emoji)
NPC: That's me straight afterwards, at the harbour light. I did the last two for tidiness. I cried first, I'm not skipping it.
NPC: Then the club from Cassa rang. With nothing left to translate, they've got a newsletter and four thousand readers.
NPC: They'll pay me to say which tents are bad. It's half the money. I've done one as a sample, only it isn't a tent.
CMD # audio_message=wandav3 # playerEmoji=(heart,choose_right_emoji)(joy,choose_right_emoji)
NPC: I gave you four stars.
* [ID s12_c2_a &FOUR?]
  NPC: It's the paddling. It's the highest mark I've ever meant.
* [ID s12_c2_b &That's the nicest thing you've said] # charEmoji=heart
  NPC: I knew you'd be able to read it. The fives were just noise.
- {stop: NPC: You said it first, you know. On the island. One word, with a full stop. I copied yours.|NPC: I keep thinking of you on the island, not asking whether I'd like an ambulance. I did it in your voice, on the sand.}
NPC: I've taken the old boat shed by the bridge. It's damp, it's dark, and the roof is a disgrace. I love it. Both things!
CMD # image=wandap7 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Your towel lives here now. It isn't coming back, you'll have to visit it.
* [ID s12_c3_a &Will you still go away?]
  NPC: Often. It'll be cold, and some of it will be dangerous, and I'll tell you which. There's a seat in front.
* [ID s12_c3_b &What about Sunday?] # charEmoji=see_no_evil
  NPC: You're expected. You're on beans. She says I'm about a third forgiven, and not to rush her.
- NPC: In May there's a river in the south that goes underground for a day. Nell can't, she's got the twins. I'd need a shore party on board.
* [ID s12_c4_a &I'll bring my frying pan]
  NPC: I've bought you a paddle. It's a bad one, so that you can blame it.
* [ID s12_c4_b &And if I say stop?] # charEmoji=heart
  NPC: Then we'll stand on the bank and watch a duck do it.
* [ID s12_c4_c $price_3 &Anywhere. Even with porridge.] # charEmoji=heart
  NPC: There won't be porridge. I've had the rest of it put in the mended bit.
- NPC: One more, {player_name}, and then I'll let you sleep. It's a big one. Are you sitting somewhere dry? # fillBar=choose_paid_price_1
NPC: Bad news.
NPC: I used to be perfectly happy anywhere. It was my whole talent. On a ledge, in a garage.
NPC: And now there's something wrong with every place that hasn't got you in it. I've checked several. I don't think it'll clear up.
* [ID s12_c5_a &I've got it too] # charEmoji=heart
  NPC: Oh no. Oh, you poor thing. Since when? No, tell me on Sunday, slowly.
* [ID s12_c5_b &That sounds serious]
  NPC: It is. I told you within three steps.
- Player: And the good news?
CMD # pause=4
NPC: It's the same news. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END
