VAR player_name = "guest"
VAR character_name = "Julian"
VAR character_name_short = "Julian"
VAR soup = 0
VAR bus = 0
VAR plant = 0
VAR six = 0
VAR two = 0
VAR none = 0
-> S1

=== S1
CMD # statusOnline
Narrator: You have an invitation. "First conversation. Thursday, 19:10 to 19:50. Required: {player_name}." It is 19:22.
NPC: Sorry. Got held up. I've got you until 19:50. Agenda: 1. Hello. 2. You. 3. Any other business.
* [ID s1_c1_a &You're twelve minutes late to a chat]
  NPC: Yes. I can explain it in two minutes or apologise in one.
* [ID s1_c1_b &I move to strike item 2]
  NPC: Then we've got thirty minutes of other business. I haven't prepared any.
* [ID s1_c1_c &Hello. That's item 1 done.] # charEmoji=happy
  NPC: Excellent. We're two minutes up.
- NPC: Julian. 33. Sold my company in March. Quick question: what do you do, and what's in the way?
* [ID s1_c2_a &In the way of what?]
  NPC: Of more of it.
* [ID s1_c2_b &At the moment, this conversation]
  NPC: Fair. Noted. You're direct. That saves people about a month.
* [ID s1_c2_c $price_1 &You, rather. But you're nice to look at.]
  CMD # pause=2
  NPC: That wasn't on the agenda. I've moved it up.
- NPC: My company was called Standby. You're in a queue, you press a button, and somebody comes and stands there for you.
* [ID s1_c3_a &Who stood there?]
  NPC: Students, mostly. They got a folding chair. That was me, the chair.
* [ID s1_c3_b &So you sold people their own time]
  NPC: At a margin of thirty percent. It sounds worse when you say it. Is it worse?
- NPC: Two million people haven't waited for anything since. I'm quite proud of that. Your turn. What's the best part of your day?
* [ID s1_c4_a &When the soup's ready]
  ~ soup = 1
  NPC: Home-made? How long does that take? You can get it in tins.
* [ID s1_c4_b &The bus home. I don't have to do anything there.]
  ~ bus = 1
  NPC: You could be home in eight minutes by taxi. Sorry. Go on. What do you do there, if you aren't doing anything?
* [ID s1_c4_c &My plant has got a new leaf]
  ~ plant = 1
  NPC: Since when? And it just did that? With no deadline?
- NPC: While we're at it: you write like somebody with a dog, and there isn't one in any of the photos. I noticed that.
* [ID s1_c5_a &It's my neighbour's. I only borrow it to look at.]
  NPC: There's a market for that. No. Forget I said it.
* [ID s1_c5_b &He doesn't like being photographed]
  NPC: Does he have to be asked? By whom?
* [ID s1_c5_c &Do you always audit people?] # charEmoji=open_mouth
  CMD # pause=2
  NPC: I read things. Is that auditing? I'd call it interest. It may be the same muscle.
- NPC: 19:41. I'd like to say I'm enjoying this. I'm saying it now, because there's feedback later, and it might get lost. # fillBar=choose_paid_price_1
* [ID s1_c6_a &There's a feedback part?]
  NPC: Five minutes. Both ways. It's the bit that most people skip.
* [ID s1_c6_b &I'm enjoying it too. Against my will.] # charEmoji=blush
  NPC: That's the best kind. There it isn't manners.
- NPC: Here, so that you can put a face to the calendar. It's my flat. The view's on the other side.
CMD # image=julianp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
* [ID s1_c7_a &There's nothing in there]
  NPC: There's a lamp. The rest's been in the basket since March. I can't decide how I sit.
* [ID s1_c7_b &Good face. Wrong shoes.] # charEmoji=flushed
  CMD # pause=2
  NPC: You can't see my shoes. How do you know about my shoes?
- NPC: 19:47. Feedback. Strong opening. Good answers, short. You lost me at the dog. Overall: seven and a half.
* [ID s1_c8_a &You're giving me a MARK?]
  NPC: It's a high one. The average is five point two.
* [ID s1_c8_b &Twelve minutes late, four interruptions, no idea how I am. Three.]
  CMD # pause=4
  NPC: Four?
* [ID s1_c8_c $price_2 &Two for manners. Ten for the forearms.] # charEmoji=smirk
  CMD # pause=3
  NPC: I don't know how to average that. I've just rolled the sleeves down and up again.
- NPC: 19:50. I've got to go. That is, I haven't got to go anywhere. It only says so here.
CMD # statusInactive=minutes:600
-> S2

=== S2
CMD # statusOnline
Narrator: Friday, ten to eight in the morning. A voice message has arrived. It doesn't seem to be for you.
CMD # audio_message=julianv1 # playerEmoji=(joy,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: Good morning. Please ignore that. It was for me.
* [ID s2_c1_a &You send yourself voice messages?]
  NPC: Twelve a day. I'm the only one who answers by lunchtime.
* [ID s2_c1_b &So I'm "the one with the dog"]
  NPC: That's a working title.
* [ID s2_c1_c &I've already heard it twice] # charEmoji=flushed
  CMD # pause=2
  NPC: Twice. It's only twenty seconds. Was something unclear?
- NPC: It's a list. I wanted to look into something. You gave me a mark as well. Or you were going to.
* [ID s2_c2_a &Yes. You never asked how I am.]
  CMD # pause=3
  NPC: I had it in there. Item 2. It ran out of time.
* [ID s2_c2_b &I thought you'd lost interest at the dog]
  CMD # pause=3
  NPC: I've been thinking about the dog since eleven last night. And about item 2. I talked all the way through it.
- NPC: So. How are you. I've blocked five minutes.
* [ID s2_c3_a &Do you want the short answer or the real one?]
  CMD # pause=2
  NPC: Is there usually a difference?
* [ID s2_c3_b &Tired, but] # charEmoji=open_mouth
  NPC: Magnesium. Sorry. Tired, but?
* [ID s2_c3_c &Ask me again when it isn't blocked]
  CMD # pause=3
  NPC: How would I know when that is?
- NPC: I wanted to ask how you are, and I notice I don't know how one waits for the answer. # fillBar=choose_paid_price_1
* [ID s2_c4_a &You count to ten and don't say anything]
  CMD # pause=5
  NPC: Seven.
* [ID s2_c4_b &You built a company so that you don't have to]
  CMD # pause=4
  NPC: Ouch. Good point. Ouch.
* [ID s2_c4_c $price_1 &Look at my picture until it comes]
  CMD # pause=5
  NPC: That worked. I've missed a meeting. I haven't got any meetings.
- {soup: NPC: I made soup. It took two hours and ten minutes. I kept lifting the lid. It turns out that's the mistake.}
{bus: NPC: I took the bus. To the end and back. Somebody gave me half a mandarin. I asked what I owed her.}
{plant: NPC: I've bought a plant. It arrived an hour ago, and it hasn't done anything yet.}
* [ID s2_c5_a &You did that? Because of me?] # charEmoji=blush
  NPC: You said it was the best part of the day. I wanted to check the figures.
* [ID s2_c5_b &And what did you learn?]
  CMD # pause=3
  NPC: That I don't know where to put my hands.
- NPC: I'd like to help you with something, by the way. Is there anything broken? I'm very good with broken things.
* [ID s2_c6_a &The lift in my building]
  NPC: Which address? No, of course. You don't know me. Which manufacturer?
* [ID s2_c6_b &No. I only wanted to talk.]
  CMD # pause=3
  NPC: So we talk. And then? Is there a next step?
* [ID s2_c6_c &Your timing] # charEmoji=joy
  NPC: Ha. That was good. I've written "ha", so I may as well tell you that I did laugh. Out loud. It echoed.
- Player: Do you actually like anything that's slow?
CMD # pause=4
NPC: There was a lady at the folding chairs. She sat in other people's queues, and knitted. When her turn came she was always a bit put out.
NPC: I promoted her. She handed in her notice. # id=s2_m1 # playerEmoji=(joy,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s2_c7_a &I think I'd have liked her]
  NPC: Everybody did. I've still got a scarf I never asked about.
* [ID s2_c7_b &She didn't want to get to the front]
  CMD # pause=3
  NPC: That's what it said in the letter. I thought it was a negotiating position.
- NPC: There's a place where I'd go, if I were somebody else. Have you got one?
Player: Edda's café, on Mill Lane. The coffee takes twenty minutes there.
NPC: TWENTY? What do they do to it?
* [ID s2_c8_a &Nobody knows. She doesn't say.]
  NPC: And you just sit there? All that time? With nothing in front of you?
* [ID s2_c8_b &By the time it comes, you've said something to each other] # charEmoji=open_mouth
  CMD # pause=3
  NPC: I see. So the coffee isn't the product.
- NPC: I'm sending you an invitation for tomorrow. 21:00 to. I've left the end open. It's given me an error message.
CMD # statusInactive=minutes:480
-> S3

=== S3
CMD # statusOnline
Narrator: Saturday, three minutes to nine in the evening. He's early.
NPC: I'm early. I've been early since half past. I walked round the lamp.
* [ID s3_c1_a &I'm impressed] # charEmoji=happy
  NPC: I set four alarms. One of them's still going, and I can't find it.
* [ID s3_c1_b &What changed?]
  NPC: I asked myself what it costs you when I'm late. I'd only ever worked out my side.
- NPC: I want to be transparent with you about something. I've been on forty-three first dates this year.
* [ID s3_c2_a &Forty-three?!]
  NPC: It's a numbers game. That's what they say.
* [ID s3_c2_b &And second ones?] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: That column's shorter.
- NPC: I've got a table. Name, place, minutes, what went well. I thought with enough data I'd see the mistake. You're row 44.
* [ID s3_c3_a &And? Do you see it?]
  NPC: No. They were all lovely. That's what's so odd.
* [ID s3_c3_b &You keep a table of people?]
  CMD # pause=2
  NPC: When you say it, it smells. I thought I was being thorough.
* [ID s3_c3_c $price_2 &What does it say about me?] # charEmoji=smirk
  CMD # pause=3
  NPC: Row 44. "Seven and a half??" And then I closed the laptop.
- Player: Is there a row for you in it?
CMD # pause=5
NPC: There are columns. My side fills itself in. From the calendar, and the recordings. I've never scrolled that far over.
* [ID s3_c4_a &Scroll over]
  CMD # pause=4
  NPC: I'd rather send it to you. You read it, and I'll look out of the window.
* [ID s3_c4_b &Shall I read it out to you?]
  NPC: Yes. I'll send it to you. You read it, and I'll look out of the window.
- Player: "Late: 43. Paid: 43. Talked: 81 percent."
Player: "Questions asked: 318. Of those, waited for the answer:"
CMD # pause=4
NPC: Say it.
* [ID s3_c5_a &"Six"]
  ~ six = 1
  CMD # pause=4
  NPC: Six. I know which ones. There the food was just coming.
* [ID s3_c5_b &It says six. I'd have given you two.]
  ~ two = 1
  CMD # pause=4
  NPC: Two's about right. In the other four I was looking for the waiter.
* [ID s3_c5_c &I don't think you need the number] # charEmoji=pleading_face
  ~ none = 1
  CMD # pause=4
  NPC: No. I can see it in the glass, in front of the view.
- NPC: So there wasn't any mistake in forty-three people. It was in the same column every time. # fillBar=choose_paid_price_1
* [ID s3_c6_a &You wanted to know. That's something.]
  NPC: I wanted it to be the restaurants.
* [ID s3_c6_b &You've waited now. The whole time, while I was reading.] # charEmoji=heart
  CMD # pause=4
  NPC: Did I? I forgot to look at the clock.
- NPC: The lawyers were here on the fourth of March. They rang the bell, they had cake with them. That's the last time it rang.
* [ID s3_c7_a &And since then?]
  CMD # pause=2
  NPC: Since then people write beforehand, whether it suits me. And I write back when it does.
* [ID s3_c7_b &Perhaps it's broken]
  NPC: I've had it checked. It's a very good bell.
- CMD # pause=3
NPC: It can do four melodies. # id=s3_m1 # playerEmoji=(pleading_face,choose_right_emoji)(hugging_face,choose_right_emoji)
* [ID s3_c8_a &Which one have you chosen?]
  NPC: "Brook". I picked it in February, with people in mind.
* [ID s3_c8_b &...]
  CMD # pause=5
  NPC: You just did that thing. Saying nothing. It's quite nice, from this side.
* [ID s3_c8_c $price_3 &One day it'll ring, and it'll be me] # charEmoji=flushed
  CMD # pause=4
  NPC: Please don't write beforehand.
- {six: NPC: It's seven now, by the way. I've just heard you out.}
{two: NPC: It's three now, by the way. I've just heard you out.}
{none: NPC: There was one today, by the way. It isn't written down anywhere.}
NPC: It's ten past ten. I'd usually say "feedback" now. I haven't got any. I'd like it not to be over.
* [ID s3_c9_a &Then it isn't]
  NPC: Good. I don't know what people do here. I usually get the bill before this. # fillBar=choose_right_emoji
* [ID s3_c9_b &Five and a half. Rising.] # charEmoji=happy
  NPC: That's above average. I'm going to have that framed. # fillBar=choose_right_emoji
- NPC: I want to do something nice for you. Not from the basket. Something you really like. I've already got an idea.
Player: Julian, you don't have to do anything
NPC: It's no trouble. I'll have it by Tuesday.
CMD # statusOffline
-> END
