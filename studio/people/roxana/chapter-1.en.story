VAR player_name = "table six"
VAR character_name = "Roxana"
VAR character_name_short = "Roxana"
VAR orange = 0
VAR sat = 0
VAR morning = 0
VAR staying = 0
VAR zip = 0
-> S1

=== S1
CMD # statusOnline
NPC: I'm behind a curtain in a red dress, and it's done up exactly as far as my arms reach.
NPC: The zip goes on without me. There are four fingers of back left over.
* [ID s1_c1_a &Who usually does the rest?]
  NPC: Lorenz, my pianist. But he's out there, playing so that nobody notices I'm not.
* [ID s1_c1_b &Turn round. I'm good with zips.] # charEmoji=joy
  NPC: I did turn round. I stood here with my back to a telephone, and I'd like you to know that.
* [ID s1_c1_c &How long have you got?]
  NPC: Until he runs out of introduction. He's a generous man, so perhaps ten minutes.
- NPC: I'm Roxana. I sing in the bar of the Hotel Meridian, for people who have a flight in the morning.
NPC: Tonight nobody gets to see my back. I'll have to walk off backwards, as one does with kings.
CMD # image=roxanap1 # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_right_emoji)
NPC: That's the front. The front is finished.
* [ID s1_c2_a &Who are you smiling at?]
  NPC: At an empty table behind a pillar. It's the only one that never talks during the slow songs.
* [ID s1_c2_b &The front is going very well] # charEmoji=blush
  NPC: Thank you. I was about to say something clever, and then I just read it again.
- NPC: Now you. Tell me about your hands. Only what they did today.
* [ID s1_c3_a &They peeled an orange. In one piece.] # charEmoji=blush
  ~ orange = 1
  NPC: In one piece. So you don't hurry when it's worth it. I've sat down.
* [ID s1_c3_b &They typed all day. They've had enough of me.]
  NPC: Then turn them over, palms up, and let them have an evening. I'll wait while you do it.
* [ID s1_c3_c $price_1 &Just now they're taking their time over you] # charEmoji=flushed
  NPC: Yes. I could tell. Most people write to me like somebody looking for change.
- NPC: I've read that twice. I liked it both times.
NPC: I'm flirting. I thought I should say, in case you were being polite.
* [ID s1_c4_a &I noticed at the zip]
  NPC: The zip is true. That's the trouble with me: I flirt with things that are really happening.
* [ID s1_c4_b &And if I was being polite?]
  NPC: Then you say so, and I ask you how your day was, and want to know. There's no bad way out of here.
* [ID s1_c4_c &I'm never polite after ten] # charEmoji=smirk
  NPC: Good. I'm told there's a lot of politeness about at breakfast. I'm never up for it.
- NPC: Let's have a wager. Whoever blushes first, loses.
NPC: We can't see each other, so it goes on honour. If it happens to you, you tell me. And I'll tell you.
NPC: But be warned. I'm looked at for a living. I haven't blushed since a wedding in Cassa.
* [ID s1_c5_a &What happened in Cassa?]
  NPC: It was the wrong wedding. I noticed in the third verse. An uncle had already hugged me.
* [ID s1_c5_b &What does the winner get?]
  NPC: Something that isn't on the menu. I have to think about it, and I'm going to enjoy that.
- NPC: You start. Say something to me that would be true anyway.
* [ID s1_c6_a &I'd take the table behind the pillar]
  NPC: You'd only see half of me.
  NPC: I've just caught myself wondering which half.
* [ID s1_c6_b &I keep thinking about four fingers of back] # charEmoji=smirk
  CMD # pause=3
  NPC: No. Nothing. But my ears would like to know what you said.
* [ID s1_c6_c $price_2 &I was going to go to bed early. I've just unmade that plan.]
  CMD # pause=2
  NPC: Then I'll be worth staying up for. Wait. That sounded like a poster. I'll be myself, and you decide.
- NPC: The table behind the pillar is number six. From tonight there's a card on it that says Reserved.
NPC: You needn't come. I'd only like to know where to look. # fillBar=choose_right_emoji
* [ID s1_c7_a &And what am I drinking?]
  NPC: Whatever you've got at home. I'll tell the barman you brought your own.
* [ID s1_c7_b &I'll try not to talk during the slow songs]
  NPC: You can talk. Low, and only to me.
- NPC: Lorenz is on his third introduction. He's begun to put reproaches in it.
NPC: They have me for fifty minutes. Do one small thing for me until then: open a window. Then we've got the same air.
* [ID s1_c8_a &It's open] # charEmoji=happy
  NPC: I can feel it on my back. On four fingers of it.
* [ID s1_c8_b &It's freezing out there!]
  NPC: Then only four fingers. That's how wide I'm open, too.
- NPC: And I'll owe you a small thing in return. Think of one.
CMD # statusInactive=minutes:50
-> S2

=== S2
CMD # statusOnline
Narrator: Twenty to twelve. In the bar of the Hotel Meridian somebody is putting the chairs on the tables.
NPC: I walked off backwards, and a gentleman in insurance stood up and bowed.
NPC: And in the last verse the zip gave up altogether. I held the final note with my elbows.
* [ID s2_c1_a &Did anybody notice?]
  NPC: They cheered. I think they took it for passion.
* [ID s2_c1_b &I'd have clapped with mine] # charEmoji=joy
  NPC: Do you know how hard it is to laugh in this dress now? There's nothing left to hold on to.
- NPC: I'm in slippers now. There are always slippers behind the curtain, and now you know the whole secret.
NPC: So. I owe you something small. Ask, and I'll do it at once.
* [ID s2_c2_a &Sit at table six for a moment]
  ~ sat = 1
  CMD # pause=4
  NPC: I'm sitting there. One sees half a piano and the fire door. I had no idea how nice it is here.
* [ID s2_c2_b &Eat something] # charEmoji=heart
  CMD # pause=4
  NPC: Olives, out of the barman's hand. I've been hungry since four. How did you know that?
* [ID s2_c2_c $price_2 &Say my name into the empty room] # charEmoji=flushed
  CMD # pause=4
  NPC: I said it into the microphone, very softly. It was still on. The night porter says good evening, {player_name}.
- NPC: As a rule people ask me for something in French.
NPC: Here's a thing you didn't ask for. It's my last song, without the tune. The tune has gone to bed.
CMD # audio_message=roxanav1 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: I've sung it to this room every night for two years. Tonight I sang it to a card that says Reserved.
* [ID s2_c3_a &You sang to an empty chair?]
  NPC: To a taken one. It's quite another thing to sing to.
* [ID s2_c3_b &How was I?]
  NPC: Quiet. Very attentive. You didn't once look round for the waiter.
- NPC: And now your cheeks, please. On your honour.
* [ID s2_c4_a &Cool as marble]
  NPC: Marble gets warm if one leaves a hand on it. I've got time.
* [ID s2_c4_b &Warm. It's only the radiator.]
  NPC: Then it doesn't count. I'd want it to be me.
* [ID s2_c4_c &...]
  CMD # pause=2
  NPC: That was a long silence for somebody who's cool.
- NPC: Put your hand flat on whatever's in front of you. Mine's on the piano. The lid's still warm from the whole evening.
* [ID s2_c5_a &It's on the table. There's a crumb.]
  NPC: Leave the crumb. I like a place where somebody has been eating.
* [ID s2_c5_b &It's on my own knee]
  NPC: Lucky knee. Stay like that.
* [ID s2_c5_c $price_3 &On the screen. You're just under my thumb.] # charEmoji=flushed
  CMD # pause=3
  NPC: Yes. I thought something had happened to the light.
- CMD # pause=5
NPC: What a silence that was. I've had love affairs with less in them. # fillBar=choose_right_emoji
NPC: This is a dress without its zip, by the way. It stays up by hand. You've been so kind about it that you ought to meet.
CMD # image=roxanap2 # playerEmoji=(hot_face,choose_right_emoji)(see_no_evil,choose_right_emoji)
* [ID s2_c6_a &That's more than four fingers]
  NPC: It was a long last verse.
* [ID s2_c6_b &I'd like a moment, please] # charEmoji=smirk
  NPC: Take it. I'm in slippers, I'm not going anywhere.
- NPC: I'm going home now. The last tram's gone, so I walk along the harbour and look into the lit windows of the big ships.
* [ID s2_c7_a &Write when you're home] # charEmoji=heart
  NPC: I'll send you a full stop. Then there's nothing you have to answer.
* [ID s2_c7_b &In that dress?]
  NPC: With Lorenz's coat over it. He's two metres tall. I look like a piano that's being delivered. I'll send you a full stop when I'm home.
- NPC: Sleep well. I'd say dream of me, but I don't like to give orders at night.
CMD # pause=5
Narrator: Ten past twelve.
NPC: .
CMD # statusInactive=minutes:1200
-> S3

=== S3
CMD # statusOnline
Narrator: The next evening, ten o'clock. Rain on the awning of the Meridian.
NPC: There's a dentists' congress in tonight. They're all looking at my mouth, and for once it isn't desire.
* [ID s3_c1_a &Smile at them]
  NPC: I did. One of them made a note.
* [ID s3_c1_b &Any bad news?] # charEmoji=joy
  NPC: Upper left, says table two. He sent it up on a napkin, with a glass of champagne.
- NPC: Good evening. I looked at table six before I looked at the room.
NPC: There was a man at it, with a soup. I said you'd only gone to telephone, and we moved him.
* [ID s3_c2_a &Poor man!]
  NPC: He got a better view and more bread. He told me to give you his regards.
* [ID s3_c2_b &I'm still on the telephone, as you see]
  NPC: Yes. I don't mind at all whom you're talking to.
- NPC: I had to have a picture taken today, for a form. No smiling, no lipstick. The light was from a fridge, I believe.
NPC: Nobody in this town knows that face. I'd like you to have it first.
CMD # image=roxanap3 # playerEmoji=(heart,choose_right_emoji)(face_with_monocle,choose_right_emoji)
* [ID s3_c3_a &What sort of form?]
  CMD # pause=3
  NPC: A dull one. Look at the picture, please, not at the form.
* [ID s3_c3_b &There you are] # charEmoji=heart
  CMD # pause=2
  NPC: You can't say that to a woman with a fridge on her face. Thank you.
* [ID s3_c3_c $price_1 &I've looked at this one longer than at the red dress]
  CMD # pause=2
  NPC: I've put the phone away, and taken it out again to see whether it still says so.
- NPC: You see, people fall in love with me at eleven at night. I'm very good at eleven at night.
NPC: Then it gets to be eleven in the morning, and it's the same woman, with yesterday's eyes and a cold.
NPC: So far they've all had an early flight. # id=s3_m1 # playerEmoji=(sad_pensive_face,choose_right_emoji)(hugging_face,choose_right_emoji)
* [ID s3_c4_a &What's she like, the one in the morning?] # charEmoji=blush
  NPC: Slow. She eats honey from the spoon, and says nothing beautiful before noon.
* [ID s3_c4_b &I haven't got a flight]
  CMD # pause=3
  NPC: No. Say that again when I've got a cold.
- NPC: So that's the stake. Whoever loses sends a picture at eleven in the morning. As one is. No lamp, no comb. # fillBar=choose_right_emoji
* [ID s3_c5_a &Then I'd like you to lose]
  NPC: You said that without stopping to think. I've got gooseflesh, but that's a different colour.
* [ID s3_c5_b &That's a high price]
  NPC: It's the highest I've got. That's why I mean to win.
- NPC: I bought honey on my way here. I had the big jar in my hand, and then I took the small one.
* [ID s3_c6_a &Why the small one?]
  CMD # pause=4
  NPC: It's prettier. No, that isn't why. Ask me something else, would you?
* [ID s3_c6_b &I'd have helped you with the big one]
  CMD # pause=4
  NPC: Yes. That's what I was thinking of, in front of the shelf.
- NPC: My small thing for tonight: what do you smell of? Not the perfume. Underneath.
* [ID s3_c7_a &Onions. I've been cooking.]
  NPC: Then somebody's looked after. I'd put my face there without thinking twice.
* [ID s3_c7_b &Rain, and a wool jumper]
  NPC: Don't hang it up. I mean, do, it'll lose its shape. But I'd have liked it wet.
- NPC: And what do I do for you?
* [ID s3_c8_a &Tell me what you think of in the last song] # charEmoji=flushed
  NPC: Since yesterday, of the place on your neck where the collar stops. I've never seen it. I made you one.
* [ID s3_c8_b &Go on in slippers] # charEmoji=joy
  NPC: Under a floor-length dress? That's the best idea anybody's had in this hotel. Nobody will know but us.
- NPC: They're clapping. It's for a talk about gums. I'm next.
NPC: Tomorrow I'm taking you on stage with me. Keep your telephone near you.
CMD # statusInactive=minutes:1200
-> S4

=== S4
CMD # statusOnline
Narrator: The third night, ten to eleven. On a piano, under the sheet music, a telephone lights up.
NPC: You're lying under the sheet music. I'm on. Lorenz has a solo now, that's sixteen bars.
NPC: Talk to me. Otherwise I have to look at dentists.
* [ID s4_c1_a &Look at table six]
  NPC: I am. I've lit the lamp on it. You look well in that light.
* [ID s4_c1_b &You're texting. On stage.]
  NPC: They think I'm looking for the words. It's true, too.
- NPC: I have to sing. Stay where you are.
CMD # pause=5
{orange: NPC: All through the verse I saw an orange, in one piece. I sang "when I peel you near". Nobody minded.}
{sat: NPC: And I can tell you now how you see me: half, and next to a fire door. I'm singing with that half.|NPC: I've turned towards the pillar, so that you get more than half of me. Lorenz is surprised.}
NPC: Second solo. I'm winning, by the way. I'm as cool as the fish.
* [ID s4_c2_a &You've written five times in one song] # charEmoji=smirk
  NPC: That's tactics.
  CMD # pause=2
  NPC: It isn't tactics.
* [ID s4_c2_b &What are your feet wearing?]
  NPC: Slippers. It's red velvet down to the floor, and then a secret with a bobble on.
- NPC: Lorenz has noticed you. He's just nodded to the sheet music.
* [ID s4_c3_a &Say hello to him from me]
  NPC: He's played you a chord. F major. From him that's a bouquet.
* [ID s4_c3_b &Is he cross?]
  NPC: He's added eight bars to his solo. That's eight bars more of me for you.
- NPC: Next comes the song with the long note. There are four bars before it. Give me your best.
* [ID s4_c4_a &Whoever wins, I'd like to see you at eleven in the morning]
  ~ morning = 1
  CMD # pause=5
* [ID s4_c4_b &You always say good night, and then you stay. I like the staying.]
  ~ staying = 1
  CMD # pause=5
* [ID s4_c4_c $price_3 &I'd do up the zip, slowly. Then I'd ask you whether it has to be.]
  ~ zip = 1
  CMD # pause=5
- Narrator: On the stage of the Meridian a woman in red is looking at a piano. The pianist plays the introduction.
CMD # pause=4
Narrator: He plays it again.
CMD # pause=4
NPC: I missed my entry.
NPC: It begins at the ears, do you know that? Then it goes down, and in this dress it has a long way to go.
NPC: A whole congress watched it arrive. Somebody called for a doctor. They all stood up. # id=s4_m1 # playerEmoji=(joy,choose_right_emoji)(see_no_evil,choose_right_emoji)
{morning: NPC: You'd have wanted the morning even if you'd lost. I had my mouth open for the long note, and nothing was in it.}
{staying: NPC: Nobody's ever noticed the staying. I hadn't noticed it. And then I stood there and stayed.}
{zip: NPC: "Whether it has to be." I read that in front of people with diplomas.}
* [ID s4_c5_a &So I've won]
  NPC: You've won. I'm so pleased about it that I bit the curtain.
* [ID s4_c5_b &Are you all right?] # charEmoji=heart
  NPC: I'm on a beer crate, with ice on my neck and slippers on my feet. I'm wonderful.
- NPC: I still have to go back out there. They've stayed on their feet, in case it's catching.
* [ID s4_c6_a &Hold the long note for me]
  NPC: I'll hold it until you've counted to ten. After that I need air, and so will you.
* [ID s4_c6_b &What are you going to tell them?]
  NPC: That it was the fish. It's been on the menu since Tuesday. They'll believe it.
- NPC: Then tomorrow, at eleven. I keep my word, and I'm frightened to death. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:710
-> S5

=== S5
CMD # statusOnline
Narrator: Eleven in the morning. The sun comes in from the side and leaves nothing out.
NPC: I've got a cold. I wanted to put it off until I hadn't. Then I thought that would be cheating.
CMD # image=roxanap4 # playerEmoji=(heart_eyes,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: Yesterday's eyes, as announced. That's the mark of the pillow. Please say something quickly.
* [ID s5_c1_a &Good morning, Roxana] # charEmoji=heart
  CMD # pause=3
  NPC: Good morning. I don't think I've ever had that without a tray.
* [ID s5_c1_b &I still haven't got a flight] # charEmoji=flushed
  CMD # pause=3
  NPC: You remembered. I'm sitting here with a spoon in my hand and can't find the honey. It's in front of me.
* [ID s5_c1_c $price_2 &Don't comb anything. I'm still looking.] # charEmoji=blush
  CMD # pause=3
  NPC: Then look. I'm holding quite still, and my nose is running.
- NPC: Tell me what you see in me. Only not "pretty", I've got that on a poster.
* [ID s5_c2_a &The spot by your mouth is real]
  NPC: It is. At eleven at night everybody thinks that I draw it on.
* [ID s5_c2_b &Somebody who sleeps on her side] # charEmoji=blush
  NPC: With a telephone under the pillow. It hummed at two, and I was so happy. It was an advert for tyres.
* [ID s5_c2_c $price_1 &Somebody I'd bring a coffee to, and not say a word] # charEmoji=flushed
  CMD # pause=2
  NPC: Not a word. I've just fallen a little way. Only as far as the chair.
- NPC: And your eleven in the morning? Only as far as the window.
* [ID s5_c3_a &Dishes, and a plant that's doing its best]
  NPC: Give it my regards. At this hour we're very alike.
* [ID s5_c3_b &A neighbour's beating a carpet]
  NPC: That's the first sound out of your life that I know. Don't shut the window.
- NPC: That's the doorbell. The postman, for Roxana Iliescu, the singer. He thinks I'm her mother.
* [ID s5_c4_a &What did you say?]
  NPC: That I'd give it to her. He says she's hardly ever in.
* [ID s5_c4_b &What's he brought?]
  CMD # pause=3
  NPC: A large envelope with an anchor on it. I've stood the honey on top.
- NPC: You should know that I'm not amusing before noon. I've looked for something, and all I've found is toast.
* [ID s5_c5_a &Tell me about the toast]
  NPC: It's warm on one side. I've been looking at it for longer than at most men.
* [ID s5_c5_b &Then let's be dull together]
  CMD # pause=3
  NPC: You've no idea what that does to me. I've put my feet up on the other chair.
- NPC: I've blushed again. It isn't even worth anything any more. # fillBar=choose_right_emoji
* [ID s5_c6_a &Is there a plaster on your arm?]
  CMD # pause=4
  NPC: A vaccination. Nothing bad. It's for the form.
* [ID s5_c6_b &What are you doing today?]
  CMD # pause=4
  NPC: I ought to go down to the harbour and sign for something. I'd rather sit here and be looked at.
- NPC: There's something I should tell you, {player_name}. I was going to do it now, while I'm ugly and brave.
* [ID s5_c7_a &You aren't ugly]
  CMD # pause=2
  NPC: Don't. I was relying on that.
* [ID s5_c7_b &I'm listening]
  CMD # pause=4
  NPC: I know. You do it so well that I've lost my nerve.
- CMD # pause=4
NPC: You see, you're so nice to me. Give me one more day of it.
CMD # statusOffline
-> END
