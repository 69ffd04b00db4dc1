VAR player_name = "you"
VAR character_name = "Regina"
VAR character_name_short = "Regina"
VAR plants = 0
VAR stop = 0
VAR shower = 0
VAR money = 0
VAR drums = 0
VAR spring = 0
-> S1

=== S1
CMD # statusOnline
NPC: Your first photo. You're waiting for it to be over. Take it out.
NPC: The second one stays. Somebody has just said something, and you're about to answer back.
* [ID s1_c1_a &Hello to you, too]
  NPC: Hello is how people get through the door. You're through the door. Now what.
* [ID s1_c1_b &Sorry, I never liked the first one]
  NPC: Again. Without the apology.
* [ID s1_c1_c &And who are you to say so?] # charEmoji=face_with_monocle
  NPC: That's the face from the second photo. Keep it.
- NPC: Regina Falk. I direct plays. I give notes. People pay for them, or they leave.
* [ID s1_c2_a &Which is it, mostly?]
  NPC: First the one, then the other.
* [ID s1_c2_b &I didn't ask for notes]
  NPC: No. But look at that sentence. It stands up by itself. Your profile leans on three adjectives.
* [ID s1_c2_c $price_1 &Then give me a harder one] # charEmoji=smirk
  NPC: Sit up. You're reading this lying down.
  CMD # pause=2
  NPC: There.
- NPC: You have one of my eyes. With the other I'm watching two people end a marriage.
NPC: She's very good. He's reading it off the sugar.
* [ID s1_c3_a &What's the play called?]
  NPC: It has no title yet. I don't think he's read it to the end.
* [ID s1_c3_b &Off the sugar?] # charEmoji=joy
  NPC: He's turned it over twice. There's nothing on the back. She can see that, too.
* [ID s1_c3_c &Poor things]
  NPC: Poor him. She never took her coat off. Always look at the coats.
- NPC: And the waiter comes on too early. He hears a silence, and brings a bill into it.
* [ID s1_c4_a &Maybe he's nervous]
  NPC: Everybody's nervous. One can be nervous later.
* [ID s1_c4_b &Have you told him?]
  NPC: Every evening. He nods. Nodding is the politest way of not listening.
- NPC: You're getting better. At the beginning you wanted me to like you.
* [ID s1_c5_a &And do you?] # charEmoji=blush
  CMD # pause=3
  NPC: Ask me when I've seen you bored.
* [ID s1_c5_b &I never wanted that]
  NPC: That's a lie, and you looked me straight in the eye. I could work with that.
* [ID s1_c5_c &I still do]
  CMD # pause=2
  NPC: That cost you something. I saw it.
- NPC: What do you want here? Don't say "see what happens".
* [ID s1_c6_a &Somebody to come home to]
  NPC: That's a lamp. Say it again when you know who's sitting under it.
* [ID s1_c6_b &To see what happens] # charEmoji=smirk
  CMD # pause=2
  NPC: That was insolent. It was also well timed.
* [ID s1_c6_c &Not to be bored]
  NPC: Are you?
  Player: Not at the moment.
  NPC: Nor am I. Don't get used to it.
- NPC: Now give me something true. One sentence. No run-up.
* [ID s1_c7_a &I talk to my plants when nobody's in]
  ~ plants = 1
  CMD # pause=3
* [ID s1_c7_b &I ride one stop too far sometimes, on purpose]
  ~ stop = 1
  CMD # pause=3
* [ID s1_c7_c &I rehearse telephone calls in the shower]
  ~ shower = 1
  CMD # pause=3
- NPC: Next.
Player: What do you mean, next?
NPC: It's got a ribbon on it. You've said it to people before, and they smiled. I don't collect those.
* [ID s1_c8_a &It was true, though]
  NPC: So is a timetable.
* [ID s1_c8_b &That was rude]
  NPC: It was short. People mix that up.
- Player: Fine.
Narrator: By her watch it's ten past eight.
NPC: Telephone. That'll be the theatre.
NPC: Twenty minutes. I'd tell you to wait, but you're not in my company. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:20
-> S2

=== S2
CMD # statusOnline
NPC: They're putting the chairs on the tables. We've got half an hour.
* [ID s2_c1_a &How was your call?]
  NPC: As usual. I did all the talking.
* [ID s2_c1_b &I nearly wasn't here any more]
  NPC: I'd have thought more of you, and minded. Both.
* [ID s2_c1_c &Who won, at the sugar?]
  NPC: She did. She's left him the biscuit.
- NPC: There's a message you haven't sent. Everybody has one. Who's it to?
* [ID s2_c2_a &A friend who owes me money]
  ~ money = 1
  NPC: And it's you who's embarrassed. Remarkable.
* [ID s2_c2_b &My neighbour. He's learning the drums.]
  ~ drums = 1
  NPC: How far has he got?
  Player: Into my kitchen.
* [ID s2_c2_c &Somebody I should have rung back in spring]
  ~ spring = 1
  NPC: Then they've had time to write your part for you.
- NPC: Write it. To me. I'll be them.
{money: Player: Hi! So sorry to bother you, no rush at all, only if it's convenient, but do you maybe still have that money?}
{drums: Player: Hi! So sorry, it's lovely that you play, really, and it's only me, but could it maybe be a little earlier?}
{spring: Player: Hi! So sorry, it's been crazy here, you must think I'm awful, no need to answer, but how are you?}
NPC: That isn't a message. That's somebody leaving a room backwards, bowing.
NPC: Cut everything before "but". Then cut "but".
* [ID s2_c3_a &It'll sound rude]
  NPC: It'll sound like you. They'll be startled. It passes.
* [ID s2_c3_b &I like the bowing]
  NPC: So do they. As long as you bow, nobody has to do anything.
* [ID s2_c3_c $price_2 &Show me. You be me.] # charEmoji=smile
  NPC: I'd be a poor you. I'd have sent it in April, and by May I'd have had nobody left.
- {money: Player: I'd like my money back. Is Friday all right?}
{drums: Player: I can hear the drums in my pillow. Can you stop at nine?}
{spring: Player: I didn't ring back. I'd like to, tonight.}
CMD # pause=3
NPC: I believed that. # fillBar=choose_right_emoji
* [ID s2_c4_a &Is that praise?] # charEmoji=blush
  NPC: It's the only one I've got. Don't wave it about.
* [ID s2_c4_b &It's so bare]
  NPC: Yes. People come closer to see whether it's real.
- NPC: Send it. And no second message to explain the first. The second one's always the coward.
* [ID s2_c5_a &Sent. I feel sick.] # charEmoji=clapping_hands
  NPC: That's how it feels when something's been said. One gets to like it.
* [ID s2_c5_b &I'll send it tomorrow]
  NPC: Tomorrow you'll have your manners back.
  CMD # pause=3
  Player: Sent.
- NPC: Most people defend themselves, or they thank me. You did neither for nearly a minute.
NPC: Coffee. Tomorrow at ten. The Prompter, in Quay Street, opposite the theatre.
* [ID s2_c6_a &I'll be there]
  NPC: Order the cake. It's the only thing there that doesn't pretend.
* [ID s2_c6_b &You could ask me]
  CMD # pause=3
  NPC: Would you come?
  NPC: I see. It's quite draughty, asking.
* [ID s2_c6_c $price_2 &And what should I wear, for you?] # charEmoji=smirk
  NPC: Something you can sit in for a long time. And take your coat off. I'll be looking.
- NPC: So that you don't walk up to the wrong woman.
CMD # image=reginap1 # playerEmoji=(heart_eyes,choose_right_emoji)(grimacing,choose_right_emoji)
* [ID s2_c7_a &I want to apologise, and I haven't done anything]
  NPC: Everybody does. It saves time.
* [ID s2_c7_b &What's the pencil for?]
  NPC: Notes. I've only thrown it twice. He'd moved, the second time.
- CMD # pause=5
NPC: No. Cancelled. Rehearsal.
* [ID s2_c8_a &It's been five minutes!]
  NPC: Then you hadn't ironed anything yet.
* [ID s2_c8_b &Fine]
  NPC: You say that the way other people shut a window.
* [ID s2_c8_c &Are you always like this?] # charEmoji=neutral_face
  NPC: Ask anybody.
  CMD # pause=2
  NPC: Please don't ask anybody.
- NPC: Go to bed. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:600
-> S3

=== S3
CMD # statusOnline
Narrator: Ten to eight in the morning. It's raining. Somebody is sweeping the street all the same.
NPC: I was unkind at ten past eight.
NPC: You said "fine". It wasn't.
* [ID s3_c1_a &No. It wasn't.] # charEmoji=heart
  NPC: Good. That's the voice. Use it on me earlier.
* [ID s3_c1_b &It's all right, I'd forgotten]
  NPC: You're holding a door open for me. Let me find the handle myself.
* [ID s3_c1_c &Have you slept at all?]
  NPC: Until four. Then I looked for the place where it went wrong. It took me until five.
- NPC: I don't mean the photo, and I don't mean the coffee. We'll come to the coffee.
NPC: I asked you for something true, and you gave it to me at once. Hardly anybody can. I said "next".
NPC: I've listened for true sentences for twenty-five years. I heard it. I stepped aside. # fillBar=choose_right_emoji
{plants: NPC: You talk to your plants when nobody's in. I'd like to know what about. I should have asked that.}
{stop: NPC: You ride one stop too far, on purpose. I'd like to know what's there. I should have asked that.}
{shower: NPC: You rehearse telephone calls in the shower. I'd like to know who's ringing. I should have asked that.}
* [ID s3_c2_a &I'll show you some time] # charEmoji=blush
  NPC: I'll come. I'll be quiet. Don't laugh, I can be quiet.
* [ID s3_c2_b &And where's the "sorry"?]
  CMD # pause=2
  NPC: I'm sorry.
  NPC: It should stand alone, that one. I was keeping the stage clear.
* [ID s3_c2_c $price_2 &I've been apologised to all my life, and never so exactly] # charEmoji=flushed
  NPC: People are sorry for the noise. One should be sorry for what it hit.
- {money: Player: He's paid, by the way. With a heart. And he asked if I was all right.}
{drums: Player: He stopped at nine, by the way. Then he rang the bell and asked what I'd like to hear.}
{spring: Player: I rang, by the way. We talked until one.}
NPC: Yes. I'm nearly always right. It's never been any help.
* [ID s3_c3_a &It helped me]
  CMD # pause=2
  NPC: Write that down somewhere. I'd like to have it in another hand.
* [ID s3_c3_b &And modest]
  NPC: No. I've read about it.
- NPC: The coffee. There's no rehearsal.
CMD # image=reginap2 # playerEmoji=(open_mouth,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: That's where I was last night. It's where I am now.
* [ID s3_c4_a &That's a café]
  NPC: The marriage was at table four. The waiter really is a waiter. His name's Timo.
* [ID s3_c4_b &The two with the sugar were REAL?] # charEmoji=grimacing
  NPC: Table four. He went after her with the umbrella, in the end. First good exit he's made.
- NPC: I haven't told you a single lie. I only lit it carefully.
NPC: That's the stage door opposite. The Harbour Theatre. I ran it for fourteen years. In March they sacked me.
NPC: I'm here at half past seven each morning, to see them go in.
* [ID s3_c5_a &Why do you do that to yourself?]
  NPC: I want to know whether they look happier.
  CMD # pause=3
  NPC: They do.
* [ID s3_c5_b &What had you done?]
  NPC: I was right, every day, from ten until six.
- NPC: There's a letter. All twenty-two signed it, even the cloakroom. I carry it in my coat. It's still shut.
Player: And the theatre, on the telephone?
CMD # pause=4
NPC: It hasn't rung since April. I pick it up and talk, so that Timo doesn't ask if I'm expecting somebody.
CMD # audio_message=reginav1 # playerEmoji=(joy,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s3_c6_a &You're very good at it] # charEmoji=sweat_smile
  NPC: It's the only part I've ever been offered.
* [ID s3_c6_b &I could ring you]
  CMD # pause=3
  NPC: I wouldn't know what to say. I've only ever done it without anybody.
- NPC: So. You've been corrected, hung up on and stood up. And it wasn't even for a theatre.
NPC: You may go. I'd have no notes on that.
* [ID s3_c7_a &I'm still in the room] # charEmoji=heart
  CMD # pause=4
  NPC: Yes. I've looked up.
* [ID s3_c7_b &Ten o'clock, you said]
  CMD # pause=4
  NPC: I did. The chair opposite is free. It's the one with its back to the door.
* [ID s3_c7_c $price_3 &You haven't frightened me. You've made me sit up.] # charEmoji=flushed
  CMD # pause=4
  NPC: I had a reply to that. It's gone. That doesn't happen to me.
- NPC: I've been looking at your first photo again. I was wrong.
NPC: You're not waiting for it to be over. You're waiting for somebody.
NPC: Leave it in.
CMD # statusOffline
-> END
