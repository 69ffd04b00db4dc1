VAR player_name = "number twelve"
VAR character_name = "Thiago"
VAR character_name_short = "Thiago"
VAR pasta = 0
VAR bed = 0
VAR music = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Saturday, ten to eleven at night. Under the window somebody is singing "Prado, Prado", quite out of tune.
NPC: You don't like football??
NPC: Marry me.
NPC: No. Wait. Explain.
* [ID s1_c1_a &It's very green, and it goes on for ages]
  NPC: NINETY minutes! It says so on the ticket!
* [ID s1_c1_b &Twenty-two people, and one ball. Buy some more.]
  NPC: HAHA. 1:0 to you.
* [ID s1_c1_c &I liked the bit with the dog on the pitch] # charEmoji=joy
  NPC: That dog had more of the ball than our left wing. 1:0 to the dog.
- Player: And at half-time I fell asleep.
NPC: Today?? At MY match?? In which position?
NPC: Thiago, by the way. I'm the one who's singing outside. Well, they're singing. I'm the song.
NPC: I matched with forty people today. Thirty-nine wrote "great game". You wrote "hello". I screamed. The kit man thought it was cramp.
* [ID s1_c2_a &I didn't know I was supposed to write "great game"]
  NPC: You're not! Never do it! I'll give you money!
* [ID s1_c2_b &Was it a great game?]
  CMD # pause=2
  NPC: 3:1. I scored. They carried me. So, yes?
* [ID s1_c2_c $price_1 &I wrote "hello" to your shoulders] # charEmoji=smirk
  CMD # pause=2
  NPC: They say hello. The left one's shy.
- CMD # image=thiagop1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: That's me, a second before I pulled the shirt over my face. It's the quietest place in the whole stadium.
* [ID s1_c3_a &What do you do in there?]
  NPC: Breathe. Four seconds. Then somebody jumps on me.
* [ID s1_c3_b &So that's your best side] # charEmoji=joy
  NPC: Ouch!! 2:0. I'm down to ten men.
- NPC: I've got a theory, you know. Everything's a match. This here, too. You're playing at home.
* [ID s1_c4_a &I've got slippers on]
  NPC: That's a provocation. I've got an ice pack on and one sock.
* [ID s1_c4_b &And what do you win?]
  NPC: Usually a chicken. The sponsor's a chicken.
* [ID s1_c4_c &What if I don't want to play?] # charEmoji=open_mouth
  CMD # pause=3
  NPC: Then what do we do? Just sit here?
- NPC: All right, question. What did you see today? Not what happened. I know what happened. What did YOU see?
* [ID s1_c5_a &That the grass is very neat]
  NPC: FINALLY. Joost cuts it with nail scissors. I've been waiting eight years for somebody to mention it!
* [ID s1_c5_b &A man who says "sorry" each time he fouls somebody]
  CMD # pause=2
  NPC: My grandmother can hear everything. Even from the toilet.
* [ID s1_c5_c &A lot of people who needed to shout]
  CMD # pause=2
  NPC: Yes. They've all got a Monday.
- NPC: I haven't got one. A Monday. I mean, I've got one, but there's training in it, and a massage, and a man who weighs me. # fillBar=choose_paid_price_1
* [ID s1_c6_a &What would you do with an empty one?]
  NPC: Nothing!! The whole day! Professionally!
* [ID s1_c6_b &You can have one of mine. There's an ironing board in it.] # charEmoji=joy
  NPC: I'll take it. Is it heavy? I'm only asking for a friend. The friend's a knee.
- NPC: They've found another verse. It rhymes "Prado" with "bravado".
* [ID s1_c7_a &Go to the window and wave]
  NPC: Then they'll stay until one. I've got the light off. I'm typing under a blanket, like at school.
* [ID s1_c7_b &They love you]
  CMD # pause=3
  NPC: They love number ten. He's a great guy. I wash his socks.
* [ID s1_c7_c $price_2 &Is there room under the blanket?]
  CMD # pause=3
  NPC: If you bring the slippers. Wow. Offside. My heart was two metres offside.
- Player: I've got to ask you something about today
NPC: Now comes "great game". I can feel it. Don't.
* [ID s1_c8_a &You weren't any good]
  CMD # pause=5
* [ID s1_c8_b &I thought you were a bit bad, actually]
  CMD # pause=5
- NPC: Say that again.
NPC: I scored. They CARRIED me. The paper's given me five stars. # fillBar=choose_right_emoji
* [ID s1_c9_a &I know nothing about it. You only looked odd.]
  NPC: Odd. ODD. Where? I'm going to watch the whole thing again now. You've got until three.
* [ID s1_c9_b &Then the paper must be right]
  NPC: Don't you dare go back on it now. I'm going to watch the whole thing again. You've got until three.
- CMD # statusInactive=minutes:240
-> S2

=== S2
CMD # statusOnline
Narrator: Five past three at night. Nobody's singing any more. In one window a television is flickering.
NPC: You're right.
CMD # pause=3
NPC: I've watched it twice. What did you see? Exactly. I need to know if it's the same thing.
* [ID s2_c1_a &You only turn to one side] # charEmoji=open_mouth
  CMD # pause=4
  NPC: Wow.
* [ID s2_c1_b &You're like tram 7. You can only do right-hand bends.] # charEmoji=joy
  CMD # pause=4
  NPC: That was funny and then it wasn't.
* [ID s2_c1_c &Why are you awake?]
  NPC: Why are YOU awake? No. Tell me first.
  Player: You only turn to one side.
- NPC: Twenty-six turns. Twenty-six to the right. When I want to go left I go round the whole clock. And nobody's noticed! The coach! The PAPER!
* [ID s2_c2_a &Everybody was watching the ball]
  CMD # pause=3
  NPC: And you weren't. What do you look at, if you're not looking at the ball?
* [ID s2_c2_b &What's wrong with left?]
  CMD # pause=4
  NPC: Left? Nothing. Left's fine. I'm more of a right person.
- NPC: Everybody says great game. You say I was bad. And do you know what I did then? I laughed. I ate a yoghurt. I felt GREAT. # fillBar=choose_paid_price_1
* [ID s2_c3_a &That isn't normal]
  NPC: When you're twelve and they carry you, that's the last time anybody tells you anything. After that they only clap.
* [ID s2_c3_b &You can have that from me every week] # charEmoji=happy
  NPC: Is that a contract? How long? Is there an option?
* [ID s2_c3_c $price_2 &I can also tell you what I liked]
  CMD # pause=3
  NPC: Was it the shorts? You can say it was the shorts.
- NPC: They carried me home when I was twelve. The whole street. 4:0 against Santa Rita. And I thought, wait, the fourth one was offside.
* [ID s2_c4_a &Did you tell them?]
  CMD # pause=3
  NPC: They were singing so loud.
* [ID s2_c4_b &You've been up there ever since] # charEmoji=pleading_face
  CMD # pause=4
  NPC: 3:0. That one hit the crossbar and my chest.
- NPC: I want to show you somebody. She's the only one who's never said "great game".
CMD # image=thiagop2 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(heart,choose_right_emoji)
NPC: The medal's from my grandmother Lurdes. She's at every match, and has never seen one. She's in the ladies', praying for my legs.
* [ID s2_c5_a &For eight years?]
  NPC: For twenty-two! She knows every tiled floor in the league!
* [ID s2_c5_b &And what does she say afterwards?]
  NPC: "Have you still got both?"
- Player: And, have you still got both?
CMD # pause=6
NPC: What a question. Look at the time. It's nearly four, people say all sorts of things. # fillBar=choose_right_emoji
* [ID s2_c6_a &You don't have to tell me]
  CMD # pause=3
  NPC: That's the worst thing you could have said. Now I want to.
* [ID s2_c6_b &So it's the left one] # charEmoji=pleading_face
  CMD # pause=4
  NPC: Who sent you? Are you from the insurance?
- NPC: Let's talk about you. What helps you, when something hurts? I'm asking for a friend.
* [ID s2_c7_a &Pasta. A lot of it.]
  ~ pasta = 1
  NPC: What shape? The friend says it matters.
* [ID s2_c7_b &Going to bed with my clothes on]
  ~ bed = 1
  NPC: Shoes too? That's advanced.
* [ID s2_c7_c &Very loud music I'm ashamed of]
  ~ music = 1
  NPC: Which song?? No. Save it. I want to earn that.
- NPC: I sleep badly after a win. It's so quiet when they put you down again.
* [ID s2_c8_a &Put the phone next to you. I'll stay for a while.] # charEmoji=heart
  CMD # pause=3
  NPC: It's on the pillow. It's got more room than I have.
* [ID s2_c8_b &Count something]
  NPC: I'm counting right turns. Twenty-four. Twenty-five.
* [ID s2_c8_c $price_3 &I'd put you down so slowly that you wouldn't notice]
  CMD # pause=4
  NPC: I've had to put my shirt over my face. There's nobody here. I did it anyway.
- NPC: Good night. It's 3:0 to you. I've never lost like that and been so
CMD # statusInactive=minutes:480
-> S3

=== S3
CMD # statusOnline
Narrator: Monday, half past one in the afternoon. Behind the stadium somebody's cutting grass with very small scissors.
NPC: I'm at lunch. There are eleven of us, and ten are eating chicken. I've got my leg in a bucket.
* [ID s3_c1_a &What's in the bucket?] # charEmoji=open_mouth
  NPC: My reputation. On ice.
* [ID s3_c1_b &You stopped in the middle of a sentence on Saturday]
  CMD # pause=2
  NPC: "Happy." That was the word. I'd fallen asleep on the H.
- {pasta: NPC: I ate pasta last night. Bow ties. A kilo. The friend feels much better, thank you.}
{bed: NPC: I went to bed with my clothes on last night. Shoes too. The friend slept like a stone, thank you.}
{music: NPC: I put on very loud music last night. One I'm ashamed of. The neighbours clapped. The friend danced, thank you.}
* [ID s3_c2_a &How is the friend?]
  CMD # pause=3
  NPC: He's called Left. He's got a past.
* [ID s3_c2_b &That was meant for you, not for the knee] # charEmoji=blush
  CMD # pause=3
  NPC: We're a team. His name's Left.
- NPC: Opposite me there's Marek. He's twenty and runs like a chair falling downstairs. Fast, though! He wants to know who I'm grinning at.
* [ID s3_c3_a &Say: at the only one who sleeps through your matches]
  NPC: I've told him. He says, respect.
* [ID s3_c3_b &What's he like?]
  NPC: He says sorry to the ball! And he carries everybody's bag, and nobody's asked him to!
- NPC: He missed a penalty in August. He's walked round the spot ever since. In training! There's a bend in the grass.
NPC: He's asked me how I do it. Never being afraid. I said, "Chin up, kid, we take it game by game." I heard myself say it. I was sick of myself.
* [ID s3_c4_a &What would have been true?]
  CMD # pause=4
  NPC: That I haven't slept before a match since I was twelve. And that I count the stairs at the ground. There are thirty-three.
* [ID s3_c4_b &Tell him now. He's sitting right there.] # charEmoji=open_mouth
  CMD # pause=5
  NPC: I said, "I'm frightened every time." He's stopped chewing. He's put his chicken on my plate.
- NPC: Somebody's coming with a camera. I've got to get Left out of the bucket.
CMD # pause=4
Narrator: Four minutes.
NPC: Smiled. Thumbs up. 10:0 to the sponsor. Do you know what I've got in my passport?
* [ID s3_c5_a &A bad photo?]
  CMD # pause=2
  NPC: That too. I look like I ate the sponsor.
* [ID s3_c5_b &Another country?]
  CMD # pause=2
  NPC: In a way.
* [ID s3_c5_c $price_1 &Room for a second name?]
  CMD # pause=3
  NPC: MARRY ME was a joke. On Saturday. Today I'm not so sure what it was.
- NPC: A picture. Folded very small. It's from March, from a doctor in another town. I paid cash, and I wore a hat. # fillBar=choose_paid_price_1
NPC: It's the inside of Left. It's rather beautiful. There's a white line, and then there isn't.
* [ID s3_c6_a &Who knows about it?]
  CMD # pause=3
  NPC: The hat. And now you.
* [ID s3_c6_b &Thiago] # charEmoji=pleading_face
  CMD # pause=3
  NPC: People say that with a drum under it. You said it like somebody who's looking for me in the kitchen.
- Player: Why me?
CMD # pause=4
NPC: Because you were asleep. Everybody's watched me for twenty years, and you shut your eyes, and saw it.
* [ID s3_c7_a &I'd opened them again by then]
  NPC: Don't spoil it! It's my best sentence since school!
* [ID s3_c7_b &And what happens now?]
  CMD # pause=3
  NPC: There are four matches left. And then a summer. And then Left and I are having a talk.
- NPC: I've recorded something for Joost, he does the grass and the loudspeakers. "The captain greets the fans." I can't get to the end of it.
CMD # audio_message=thiagov1 # playerEmoji=(joy,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s3_c8_a &Keep the part where you stop] # charEmoji=heart
  CMD # pause=3
  NPC: The part where I stop. Do you think they'd clap there, too?
* [ID s3_c8_b &What were you going to say?]
  CMD # pause=4
  NPC: "See you next season."
- NPC: Chicken's over. I've got to go and run in a circle. To the right. # fillBar=choose_right_emoji
* [ID s3_c9_a &Four more, then Monday]
  CMD # pause=3
  NPC: Four more. Then Monday. I'm writing that inside my shoe.
* [ID s3_c9_b $price_3 &When there's nobody left to carry you, come round to me] # charEmoji=flushed
  CMD # pause=5
  NPC: I read that standing on one leg. Guess which.
- NPC: It's 4:0, by the way. It was 3:0 on Saturday, and then you listened for a whole chicken. I don't make the rules.
CMD # statusOffline
-> END
