VAR player_name = "shore party"
VAR character_name = "Wanda"
VAR character_name_short = "Wanda"
VAR tram = 0
VAR dipper = 0
-> S1

=== S1
CMD # statusOnline
NPC: Good news: I'm on my way to you!
NPC: Other news: it's 160 kilometres and the river is four centimetres deep.
NPC: I'm sitting in the canoe anyway. For morale.
* [ID s1_c1_a &Is it moving?]
  NPC: The river is. It goes round me on both sides.
* [ID s1_c1_b &I'll put the kettle on in a fortnight] # charEmoji=happy
  NPC: Somebody who can plan! I've heard about you people.
* [ID s1_c1_c &We've only just met. You've already left?] # charEmoji=joy
  NPC: I was going anyway. But it's nice when it looks like passion.
- NPC: It's the Issa. The big brown thing under your bridges. Up here it comes out from under a rock, and I can stop it with my hat.
NPC: Hang on.
CMD # pause=3
NPC: There. Tarrow will be one hatful short, the week after next. Don't tell anybody. # id=s1_m1 # playerEmoji=(joy,choose_right_emoji)(speak_no_evil,choose_right_emoji)
* [ID s1_c2_a &Put that back. We need it.] # charEmoji=grimacing
  NPC: Done. Some of it went in my ear, I'll bring that myself.
* [ID s1_c2_b &What's it like up there?]
  NPC: Old snow, one hut, and so quiet that I can hear my zip cooling down.
- NPC: I'm doing all of it, source to sea. I test tents for a catalogue, and they don't mind where I put them.
NPC: Every day I taste it. The map people put the end of a river wherever there's room for the lettering.
NPC: I go by the mug. When it's salty, it's the sea.
* [ID s1_c3_a &And today?]
  NPC: Cold key.
* [ID s1_c3_b &Please don't drink it below the tannery]
  NPC: Only a sip! I'm a professional. Today it's cold key, by the way.
* [ID s1_c3_c $price_1 &I'd like to be what it tastes of at the end] # charEmoji=flushed
  NPC: I've just dropped the mug. It's doing better than I am, it's two metres ahead.
- NPC: Now. Every expedition needs a shore party. You sit somewhere dry and have opinions. What's the furthest you've ever been?
* [ID s1_c4_a &The wrong end of the 9 tram. I was asleep.] # charEmoji=star_face
  ~ tram = 1
  NPC: Unsupported, by night, no map. That counts!
* [ID s1_c4_b &Far enough to know that I like towels] # charEmoji=heart
  NPC: Oh, towels. Tell me about them some evening. Slowly.
- NPC: You're hired. There's one rule. There's good news and there's other news. We don't have the third kind. # fillBar=choose_wrong_free
* [ID s1_c5_a &What if you sink?]
  NPC: Good news: I've found the deep bit.
* [ID s1_c5_b &Other news: I've got no idea about boats] # charEmoji=joy
  NPC: Good news: neither has this one. She's called Deposit. I hired her once, and things happened.
- NPC: Right. A sheep has just overtaken me, walking. I'll have to carry her down to the next bend.
NPC: The canoe. The sheep seems to be managing.
NPC: Quarter of an hour. Then ask me about last night's tent. It had a wonderful view of the stars!
CMD # statusInactive=minutes:15
-> S2

=== S2
CMD # statusOnline
NPC: 159! Afloat! Well, the front is.
CMD # image=wandap1 # playerEmoji=(heart_eyes,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: That's from this morning, by the hut. The last time you'll see that hair dry.
* [ID s2_c1_a &You look as though you'd had the mountain for breakfast] # charEmoji=happy
  NPC: Porridge. Similar.
* [ID s2_c1_b &What's in the rucksack?]
  NPC: Tent, stove, eighteen bags of porridge, and a sock that I use for everything.
* [ID s2_c1_c &Since when can you see stars from a tent?]
  NPC: Since about two in the morning.
- NPC: Last night's was the Summit Deluxe. The top half left for Norrey. I've just done the review, listen.
CMD # audio_message=wandav1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: Five stars. I've done 130 tents, and they've all had five. The catalogue adores me.
* [ID s2_c2_a &That's no use to anybody]
  NPC: It is if you can read. There's even a newsletter.
* [ID s2_c2_b &What would get four?]
  NPC: One caught fire, once. But it was so warm.
* [ID s2_c2_c $price_2 &Review me] # charEmoji=smirk
  NPC: "Goes up in no time. Good company in a wind. I'd like to try it for longer." Oh. That one doesn't need translating.
- NPC: There's a club in Cassa that translates me. Have a go. "Running water in every room."
* [ID s2_c3_a &It leaks] # charEmoji=star_face
  NPC: You're a natural!
* [ID s2_c3_b &It sounds lovely] # charEmoji=see_no_evil
  NPC: Oh dear. You and I mustn't ever go shopping together.
- Player: Have you ever just said that something's bad?
NPC: Oh look, a dipper! # fillBar=choose_wrong_free
NPC: It's a bird that walks under water. It doesn't swim or anything. It just goes in, like somebody who's left a bag there.
* [ID s2_c4_a &Is there really a dipper?]
  CMD # pause=2
  NPC: There has been. At some time. It's very much the sort of place.
* [ID s2_c4_b &All right. Give it my regards.] # charEmoji=heart
  ~ dipper = 1
  NPC: You let me off. I noticed that. I'm going to be extra nice about your opinions.
- NPC: First job for the shore party. The river forks. Left is wide and goes through a meadow. Right is making a noise.
* [ID s2_c5_a &Left]
  NPC: Noted, with thanks. The shore party advised left. I'll tell the inquiry.
* [ID s2_c5_b &What sort of noise?] # charEmoji=grimacing
  NPC: Like applause. In a cellar.
* [ID s2_c5_c &You've already gone right, haven't you]
  NPC: I'm typing with one thumb.
- NPC: Phone's going in the sock. An hour and a half, if it's what I think it is.
CMD # statusInactive=minutes:90
-> S3

=== S3
CMD # statusOnline
NPC: 151. Good news: it was what I thought it was!
NPC: Three steps, each as high as a door, and green all the way through with the sun in it. I yelled so much I swallowed some rainbow.
NPC: Other news: my paddle enjoyed it too, and has gone on ahead.
* [ID s3_c1_a &Are you in one piece?] # charEmoji=happy
  NPC: Yes! I counted twice, I'm the same number.
* [ID s3_c1_b &Haven't you got a spare?]
  NPC: There's a second one. It isn't a spare.
- NPC: I'm steering with the frying pan. It's all right, but it pulls to the left and I smell of onions.
NPC: The post bus stops by the bridge at Upper Issa. There's a man at the bus station who sells paddles. I'm only stating facts. # fillBar=choose_wrong_free
* [ID s3_c2_a &How will I know you?]
  NPC: I'll be the one in the river.
* [ID s3_c2_b &Is this a date or a delivery?] # charEmoji=blush
  NPC: Depends whether you get in.
- CMD # startCutscene # cutscene_id=wandad1 # type=date_wandad1_call
CMD # changeBG=park # duration=1.5
Narrator: A meadow, a path, a bench. You've held a paddle between your knees for two hours. Something red is coming through the willows.
CMD # showNPC # emotion=laugh
NPC: Shore party! You've got legs! I'd pictured you behind a desk. # emotion=laugh
Narrator: She shakes your hand with the frying pan still in hers. Water runs out of her sleeve and into yours.
NPC: The next bus stop's five kilometres down. You could walk. Or there's a seat in front. # emotion=flirty
Narrator: Under the front seat lies a paddle. Ash, varnished, tied in with three knots. It hasn't got a scratch.
* [ID s3_c3_a &Reach for it]
  CMD # action
  NPC: Not that one. Sorry. You get the pan. # emotion=sad
* [ID s3_c3_b &Hold out your hand for the frying pan]
  CMD # action
  Narrator: She looks at the paddle, then at you. She hands over the pan like a medal.
- Narrator: The bank lets go. It's much lower down than you thought, and the whole meadow starts to slide past.
NPC: Don't look at the rocks. A boat goes where you look. Look at the gap. # emotion=smile
* [ID s3_c4_a &Look at the gap]
  CMD # action
  Narrator: It's about as wide as a tray. You look at it very hard. It gets wider, out of politeness.
* [ID s3_c4_b $price_2 &Turn round and look at her]
  CMD # action
  Narrator: The canoe turns round too. You go down the rapid backwards, and she doesn't correct it.
- Narrator: A wave climbs into your lap. Somebody is whooping. It turns out to be you.
NPC: Left! Left! Oh, lovely, Nell, LOVELY! # emotion=laugh
Narrator: Flat water. Drops fall off the pan, one at a time.
NPC: That's a boating term. # emotion=shy
Narrator: She fills a tin mug, tastes, and passes it forward over your shoulder.
* [ID s3_c5_a &Mint. And a bit of sheep.]
  NPC: Yes! Most people only say "water". # emotion=surprised
* [ID s3_c5_b &Not salty yet]
  NPC: No. Not for ages. Isn't it wonderful? # emotion=smile
- Narrator: At the bus stop she wrings out your sleeve for you. She takes her time. Then she does the dry one.
CMD # endCutscene # type=date_wandad1_end # progressPoints=40
Narrator: Seven in the evening. On the post bus one of the seats is wet.
NPC: 146. The boat's very light in front now. It keeps looking up. # fillBar=choose_wrong_free
NPC: Tent, porridge, sleep. Talk when the sun gets to me!
CMD # statusInactive=minutes:420
-> S4

=== S4
CMD # statusOnline
Narrator: Ten past eight in the morning. Your shoes are on the radiator. One of them's dry.
NPC: 138. Pine needles and somebody's bonfire. Did you dry?
* [ID s4_c1_a &All but one shoe] # charEmoji=joy
  NPC: There's always one. Keep it, it's a souvenir of the upper river.
* [ID s4_c1_b &My bed kept going round bends] # charEmoji=happy
  NPC: You've caught it! There's no cure. I'm so sorry. I'm thrilled.
- {tram: NPC: You did well, for somebody whose last expedition was the 9 tram.|NPC: You did well. And you never mentioned towels once.}
CMD # image=wandap8 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: I stopped at a market for coffee. I told the woman about you, and she gave me the big cup.
NPC: Now, the reason for all this. On the highest tide of the year the sea comes up the Issa all at once. One wave, bank to bank.
NPC: They call it the Landlord. It comes once a year and looks into everything.
NPC: I'm going to be at Tanner's Bridge when it does, and ride it back up. We've been planning it since school.
* [ID s4_c2_a &We?]
  NPC: Me and the boat.
  Player: You got the boat at school?
* [ID s4_c2_b &You and the boating term?]
  CMD # pause=2
  NPC: I hoped you'd had water in your ears.
- {dipper: NPC: You let me have my dipper, so I won't do it twice.|NPC: I could tell you there's another dipper. But you'd ask.}
NPC: It's Nell's paddle. I had it made for her, and I haven't got round to handing it over.
NPC: She sat in front for ten years. I know the back of her head better than my own face.
* [ID s4_c3_a &Is she alive?]
  NPC: Oh God, yes! Sorry! She's got a conservatory.
* [ID s4_c3_b &Tell me when you want to] # charEmoji=heart
  NPC: She's alive, by the way. I heard how that sounded. She's got a conservatory.
- NPC: Our last trip was five years ago, over the ice cap. It had a very memorable finish, with a free helicopter ride.
NPC: And she's had lots of time for reading since, and she's got a beautiful stick.
* [ID s4_c4_a &I can translate that]
  NPC: I know you can. I shouldn't have taught you.
* [ID s4_c4_b &How many stars?] # charEmoji=see_no_evil
  CMD # pause=3
  NPC: Don't.
* [ID s4_c4_c $price_2 &You don't have to make it nice for me]
  CMD # pause=3
  NPC: I had to pull in to the bank for that one.
- NPC: She writes every New Year, care of the catalogue. I opened the first. It said I'd saved her life, and would I come to lunch.
NPC: I haven't been. There's a gorge coming with no signal, and I'll use it to get the story in order.
NPC: Good news: I know exactly where she lives. # fillBar=choose_wrong_free
NPC: Other news: it's on this river.
CMD # statusOffline
-> END
