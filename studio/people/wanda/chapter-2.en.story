VAR player_name = "shore party"
VAR character_name = "Wanda"
VAR character_name_short = "Wanda"
VAR song = 0
VAR warned = 0
-> S5

=== S5
CMD # statusOnline
Narrator: Two days later, noon. On your map there's a ring from a cup, just where the gorge is.
NPC: 112! Out of the gorge. Wet slate, and something that died happy.
NPC: I slept on a ledge with a superb sense of space on one side, tied to a fig tree. The sky was one strip, with six stars in it.
CMD # image=wandap2 # playerEmoji=(heart_eyes,choose_right_emoji)(scream,choose_right_emoji)
NPC: That's me finding out that the world is still wide.
* [ID s5_c1_a &Were you frightened?] # charEmoji=happy
  NPC: Oh, the whole time. It's like the cold. You only mind going in.
* [ID s5_c1_b &Did you get the story in order?]
  NPC: Twice. The fig tree thought it dragged in the middle.
- NPC: There's a long flat bit now. I'll lie in the bottom and drift, and you get it in pieces.
NPC: Nell and I met at school. We were both sent out of the same lesson, and I said, let's see where this corridor goes.
NPC: It went to the ice cap, in the end.
NPC: Day 27. Sun, no wind, the hut in sight. She was in front on the rope, and she was singing. She never sang, she's got an awful voice.
NPC: Then the snow opened. Eight metres, and her hip in three places.
NPC: I got her out. It took five hours and I did it perfectly. It's in a textbook, as Figure 12.
NPC: The report says that nobody could have seen it.
* [ID s5_c2_a &Could anybody?] # charEmoji=flushed
  NPC: You do go straight for the gap.
* [ID s5_c2_b &...] # charEmoji=flushed
  NPC: Yes. You've got the idea.
- NPC: There was a dip in the snow. Very slight, a bit bluer. Like a bed that somebody's sat on.
NPC: I saw it for about ten steps. All I had to say was "Stop".
NPC: And I thought, it's probably nothing, and it's such a nice day. I'll let her get to the end of the verse. # fillBar=choose_right_emoji
* [ID s5_c3_a &What was the song?]
  ~ song = 1
  NPC: An advert. For carpets.
* [ID s5_c3_b &You got her out]
  NPC: That's the half that's in the textbook.
* [ID s5_c3_c $price_3 &Stay lying down. I'm in the front seat.] # charEmoji=heart
  CMD # pause=3
  NPC: The bow went down a bit. I swear it did.
- NPC: I was always like that. When Dad left, I was the one who said, good news, more room for the bikes. And Mum laughed.
NPC: I was seven. It went so well that I kept it on.
* [ID s5_c4_a &Does Nell know about the ten steps?] # charEmoji=pleading_face
  NPC: You do, and a fig tree.
* [ID s5_c4_b &So that's why you don't go to lunch]
  NPC: She'd thank me. With gravy. I couldn't get it down.
- NPC: Her garden comes down to the water at kilometre 80. That's tomorrow night. I've got a plan, and it's a very good one.
CMD # statusInactive=minutes:1200
-> S6

=== S6
CMD # statusOnline
Narrator: Half past eleven at night.
NPC: 81. Lawnmower, with a finish of duck. I'm whispering, you'll have to imagine it.
NPC: Here's the plan. No lamp. Mud on face. I lie flat and go past as a log.
* [ID s6_c1_a &You're a red log] # charEmoji=joy
  NPC: All logs are grey at night.
* [ID s6_c1_b &You slept on a ledge, and you're scared of a garden] # charEmoji=see_no_evil
  NPC: The ledge hadn't known me since I was twelve.
* [ID s6_c1_c &Or you could knock]
  NPC: Thank you, shore party. That's been minuted.
- CMD # audio_message=wandav2 # playerEmoji=(joy,choose_right_emoji)(see_no_evil,choose_right_emoji)
NPC: There's the conservatory. There's a light on.
NPC: There's a swing. A small one, with a bar across.
CMD # pause=3
NPC: Two swings.
* [ID s6_c2_a &You didn't know?]
  NPC: How would I? I'm a log.
* [ID s6_c2_b &Keep looking. You're allowed.] # charEmoji=pleading_face
  NPC: She's got beans. Up sticks, in rows. She used to eat them out of the tin with a tent peg.
- NPC: She's there. She's washing something. She's got her back to me. # fillBar=choose_right_emoji
NPC: It's the same back of the head.
Narrator: You have the map open. Just below the garden, a thin black line goes right across the river.
* [ID s6_c3_a &Wanda, what's a thin black line?]
  NPC: Across or along?
* [ID s6_c3_b &WEIR. Look at the gap!]
  ~ warned = 1
  NPC: In a second, she's turning rou
- CMD # pause=6
Narrator: Seven minutes. The little dot by her name stays on, and doesn't move.
NPC: Good news: the sock is waterproof.
NPC: Other news: the good ship Deposit is now two quite short canoes.
* [ID s6_c4_a &Never mind the boat. You?]
  NPC: One knee, one eyebrow, and a very interesting hand. The weir only comes up to my belt. Me, who's been down the Combs in spate.
* [ID s6_c4_b &A boat goes where you look]
  NPC: Then it would have gone in the conservatory. Don't quote me at me, I'm bleeding.
  NPC: One knee, one eyebrow, and a very interesting hand.
- {warned: NPC: You did shout. I'll tell the inquiry.|NPC: Across, I take it.}
NPC: Every light in the village has come on. Somebody's coming down the lawn with a torch.
NPC: Step, step, tick. Step, step, tick.
NPC: She's quite fast with it.
CMD # pause=4
NPC: She says, "You're late for lunch."
NPC: I'll write tomorrow. I'm being put in a bath.
CMD # statusInactive=minutes:1080
-> S7

=== S7
CMD # statusOnline
Narrator: The next day, towards evening. In a garden everything somebody owns is hanging on the line.
NPC: 80. Still 80. I've tasted the tap, to keep my hand in.
CMD # image=wandap3 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Nell's dress. It has dots. I've been sitting very still in case they come off.
NPC: Twins! Three years old. They call me the Wet Lady, because Wanda's taken. It's the girl.
* [ID s7_c1_a &Have you two talked?] # charEmoji=sweat_smile
  NPC: Non-stop! The boiler, the beans, the price of shoes. It's terrifying.
* [ID s7_c1_b &The Wet Lady suits you] # charEmoji=joy
  NPC: I'll have it on my stone. Which may be soon. We've talked about the boiler for six hours.
- NPC: Figure 12 is in the hall. In a frame. I have to pass it to get to the toilet. # fillBar=choose_right_emoji
NPC: I need four litres of resin, and somebody who knows what I've got to say. I can't eat another meal here as that person.
NPC: If I mention a bird, kick me.
CMD # startCutscene # cutscene_id=wandad2 # type=date_wandad2_call
CMD # changeBG=supper # duration=1.5
Narrator: A green kitchen with a pot on the stove. A stick hangs from the table by its crook. Nell has already given you beans to string.
CMD # showNPC # emotion=shy
NPC: So, Nell. I've been meaning to. The thing is. # emotion=shy
NPC: Do you get dippers here at all? # emotion=smile
* [ID s7_c2_a &Kick her]
  CMD # action
  Narrator: It's the bad knee. It works wonderfully.
* [ID s7_c2_b &Walk two fingers across the table, ten steps]
  CMD # action
  Narrator: She watches them all the way to the edge.
- NPC: Good news. You know how you've always thought I've got wonderful eyes for snow. # emotion=shy
NPC: Well, I have. I saw it, Nell. Ten steps before. You were singing, and I didn't like to interrupt. # emotion=sad
Narrator: Nell goes on with her bean until it's quite finished.
Narrator: "You didn't like to," she says.
Narrator: "I thought it was me. I was in front. Five years I've been going over that snow at night, looking for what I missed."
NPC: You couldn't have, from there. It only showed from the side. So that's good n # emotion=surprised
Narrator: "If you say it, I'll hit you with the stick."
* [ID s7_c3_a &Take Wanda's hand under the table]
  CMD # action
  Narrator: It's the bandaged one, and it's very warm. She doesn't take it away.
* [ID s7_c3_b &Get up and see to the pot]
  CMD # action
  Narrator: It doesn't need seeing to. You stir it with great attention.
- Narrator: "And you told me that as good news," says Nell. "Even that. You can have the garage until the boat's dry."
Narrator: Step, step, tick. In the hall, something is taken off a nail.
CMD # changeBG=workshop # duration=1.5
Narrator: The garage, later. Two halves of a canoe. You push yours, and she pushes hers.
NPC: It takes half an hour to set, and we mustn't move. So I can't run off. Say something, or I'll start praising the garage. # emotion=sad
* [ID s7_c4_a &That was awful. I'm still here.]
  Narrator: She opens her mouth, and for once there's nothing in it. She leans her good eyebrow against yours.
* [ID s7_c4_b $price_3 &Kiss her without moving your hands]
  CMD # action
  Narrator: It can be done. The canoe will always have a slight bend in it.
- CMD # endCutscene # type=date_wandad2_end # progressPoints=40
Narrator: Eleven at night. Your hands are sticking to everything.
NPC: I've got resin in my hair, and I'm sleeping between a mower and a sledge. Five stars. Thank you for coming. Tomorrow! # fillBar=choose_right_emoji
CMD # statusInactive=minutes:1200
-> S8

=== S8
CMD # statusOnline
Narrator: The evening after. There's mist on the river, six kilometres of it.
NPC: 74! Did you see that? It moved!
NPC: Resin, mostly. I think that's us rather than the river.
NPC: I left at six. I leaned her paddle against the conservatory, and didn't put a note. All my notes came out cheerful.
* [ID s8_c1_a &Did she come out?]
  NPC: Her husband did, with sandwiches. He said they weren't from her. They were cut the way she cuts them.
* [ID s8_c1_b &Are you sorry you told her?]
  NPC: Her husband says she slept till morning. She hasn't done that since the ice. Furious, he said, but like a log.
- {song: NPC: I've had the carpet advert in my head all day. I'd never got to the end of the verse either. It rhymes with "underlay".|NPC: I keep steering round her. There's nobody there, and I keep leaving room for her elbow.}
NPC: So I've had a friend who thought I was marvellous and whom I couldn't visit. Now I've got one who knows me and won't have me in. # fillBar=choose_right_emoji
NPC: I can't work out which kind of news that is.
* [ID s8_c2_a &Leave it without a label] # charEmoji=open_mouth
  NPC: Loose? In the boat? All right. It'll roll about.
* [ID s8_c2_b &The third kind]
  NPC: We don't stock it, shore party.
* [ID s8_c2_c $price_2 &I know you too, and you can come in] # charEmoji=smiling_face_with_hearts
  NPC: That one's easy. That one I can file.
- CMD # image=wandap4 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Sandbank, evening, first swim on purpose. The dots have gone back, and my own clothes are on a bush.
* [ID s8_c3_a &Lucky bush] # charEmoji=joy
  NPC: It's a hawthorn. It isn't going to give them back without a fight.
* [ID s8_c3_b &You're very pink]
  NPC: That's health! It's been coming on all day.
- NPC: The Landlord comes a week on Thursday. I'll do it alone, it only needs a bit more leaning.
Player: How's the hand?
NPC: Coming on wonderfully! There's more of it every day.
* [ID s8_c4_a &Wanda] # charEmoji=grimacing
  NPC: Dipper! Two dippers! Good night!
* [ID s8_c4_b &I'm going to translate that] # charEmoji=see_no_evil
  NPC: Do it tomorrow. I'm so lovely and sleepy.
- NPC: And I shan't even need the sleeping bag. It's frosty, and I'm as warm as toast.
CMD # statusOffline
-> END
