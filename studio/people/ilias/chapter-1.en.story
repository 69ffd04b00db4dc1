VAR player_name = "friend"
VAR character_name = "Ilias"
VAR character_name_short = "Ilias"
VAR kettle = 0
VAR alarm = 0
VAR window = 0
VAR suspect_name = 0
VAR suspect_answer = 0
VAR suspect_new = 0
-> S1

=== S1
CMD # statusOnline
NPC: Hello. Please don't be polite about this, I need to know. Have we ever met?
* [ID s1_c1_a &No. We've matched, that's all.] # charEmoji=sad_pensive_face
  NPC: Oh. What a pity. You look like somebody I'd have wanted to have met.
* [ID s1_c1_b &You'd remember me]
  NPC: I'd love to think so. That's exactly where the trouble is.
* [ID s1_c1_c &Do you open with that every time?]
  NPC: This is the first time. I mean that more widely than you'd think.
- NPC: Six days ago I woke up in a bed with rails. From before that I've got nothing at all.
NPC: It isn't dark. What do you see behind your own head, right now? Not black. Just no seeing. That's my whole life up to last Friday.
* [ID s1_c2_a &Are you frightened?]
  NPC: In the mornings. They come with a trolley and ask what I usually have.
* [ID s1_c2_b &I just turned round to check]
  NPC: So did I, all Saturday. The man in the next bed thought there was a wasp.
* [ID s1_c2_c &Is this a joke?]
  NPC: No. But I'd like to know whether I make them. If one turns up, would you tell me?
- NPC: This afternoon a nurse found a cable for my phone. It's so new that it still had the film on the glass.
NPC: No calls on it. No names. Six photos, one note, and this app, with a man in it who has my face.
NPC: I was just reading that he likes cinnamon when it hummed in my hand. That was you.
* [ID s1_c3_a &So who do you know, apart from me?]
  NPC: Nurse Bea, who found the cable, and Mr Pohl, who has the wasp.
* [ID s1_c3_b &What else does it say about him?]
  NPC: Not much! He was sparing with himself. I could have done with a page or two.
* [ID s1_c3_c $price_1 &I liked him. That's why I'm here.] # charEmoji=blush
  NPC: So did I. I was so relieved. He's the only one I've got.
- NPC: Four sentences. You can see them where you are. You know exactly as much about me as I do.
NPC: I'm going through them with a pencil, like a witness. One. "My name is Ilias."
NPC: I've said it out loud, and waited to see whether anybody in here looks up.
* [ID s1_c4_a &Ilias] # charEmoji=blush
  CMD # pause=3
  NPC: It's warmer when it comes from outside.
* [ID s1_c4_b &And did he?]
  NPC: On the third try. But by then Mr Pohl was looking up as well.
- NPC: Two. "I like cinnamon." Three. "I always answer." Four. "I'm new here."
NPC: And then there's the note. It's from the same evening, it's two lines long, and it's kept me busy since four o'clock.
NPC: "Three of these are true. One will be, if it goes well." # fillBar=choose_right_emoji
* [ID s1_c5_a &So one of them's a lie]
  NPC: Or a hope. From the back they look the same.
* [ID s1_c5_b &You left yourself a riddle?]
  NPC: He did. I'd like a word with him.
- NPC: If you had to distrust one. Which?
* [ID s1_c6_a &The name]
  ~ suspect_name = 1
  NPC: Please not that one. I've only just started turning round for it.
* [ID s1_c6_b &"I always answer." Nobody always answers.]
  ~ suspect_answer = 1
  NPC: I answered you in four seconds. Though I'd had no other post.
* [ID s1_c6_c &"I'm new here"]
  ~ suspect_new = 1
  NPC: That's the one I'd have sworn to! I'm six days old.
- NPC: One of them I can test tonight. There's a kitchen at the end of the corridor, and it's said to have a spice rack.
* [ID s1_c7_a &And if you don't like it?]
  NPC: Then I'm somebody who makes up cinnamon to please people. I'd rather know.
* [ID s1_c7_b &What have you been eating until now?]
  NPC: One of everything. On Tuesday there was liver, and I hated it! I was so happy. It was my first opinion.
- NPC: It's two corridors and a locked door, and Nurse Bea has to finish her round first. You needn't wait.
NPC: But if you happen to be there afterwards, I'd have somebody to tell.
CMD # statusInactive=minutes:25
-> S2

=== S2
CMD # statusOnline
Narrator: Twenty to ten. On the ward they've turned down the lights.
NPC: I do!
NPC: I like cinnamon! On toast, with the butter right up to the edge. I had to sit down on a bucket.
* [ID s2_c1_a &Congratulations] # charEmoji=happy
  NPC: Thank you! Nurse Bea shook my hand. Hers was all sugar.
* [ID s2_c1_b &What's it like, the first time?]
  NPC: Like opening a drawer in a house where somebody's kind.
* [ID s2_c1_c $price_1 &I'd have liked to see your face]
  NPC: Nurse Bea saw it. She didn't say anything, she just made herself a slice.
- NPC: And now I understand my coat. There was a bun in the pocket when they found me. Cinnamon, in a paper bag, one bite gone.
NPC: That's nearly everything I own. A bun, a coat full of sand, and a suitcase with a number lock.
NPC: Mr Pohl's turning its little wheels, number by number. He's at 412 and won't be spoken to. And I've got no key to anything.
* [ID s2_c2_a &What's in the suitcase?]
  NPC: It doesn't rattle. Mr Pohl says money. I say jumpers. We've bet a yoghurt on it.
* [ID s2_c2_b &Not to anything at all?]
  NPC: Not one. Hasn't everybody got a key? You'd have to live nowhere. Or to have given it back.
- NPC: I was sitting on it, on the beach, with my forehead cut open. They say I wished them a good morning.
NPC: The doctor took a flake of green paint out of the cut. I keep it in a jar. So far it's my only relative.
* [ID s2_c3_a &That was a joke, by the way] # charEmoji=happy
  NPC: Was it? I do make them! Thank you for saying so.
* [ID s2_c3_b &What's green, on a beach?]
  NPC: Boats. Bottles. I've been asking everybody. Mr Pohl says a mermaid, and that I should think of my wife.
- NPC: May I show you the photos? You've got them too, I know. I'd like to look while somebody else is looking.
CMD # image=iliasp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: That's a kitchen. Somebody has stuck slips of paper to the wall.
* [ID s2_c4_a &What's on them?]
  NPC: I've had Nurse Bea's reading glasses on it. One says "hot". One says "not this one".
* [ID s2_c4_b &A man who leaves himself notes]
  CMD # pause=2
  NPC: Yes. What if I'd been forgetting things for longer than a week?
* [ID s2_c4_c &You look happy there] # charEmoji=blush
  NPC: Don't I? I went to the mirror to see whether I can still do it. The left half works.
- NPC: I've looked at all six until they swam. Five of them are crooked. Always to the same side, and always from low down.
NPC: So it's one person, and that person's sitting. Somebody sat there five times and said "look here", and I looked like that.
* [ID s2_c5_a &Like what?]
  NPC: Look again. That isn't how you look at a camera.
* [ID s2_c5_b &You love them, whoever it is] # charEmoji=pleading_face
  CMD # pause=3
  NPC: I'd got as far as the word. I walked round it a few times.
* [ID s2_c5_c $price_2 &Now I'm jealous of somebody in a chair] # charEmoji=flushed
  NPC: So am I! Is that what this is? It's tight under the arms.
- NPC: And then there's the last one. It's the same kitchen.
CMD # image=iliasp6 # playerEmoji=(pleading_face,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: It's straight. I'm holding the phone myself, and there's nothing on the wall any more.
NPC: Five of them somebody took. The sixth one nobody took. # fillBar=choose_right_emoji
* [ID s2_c6_a &When is it from?]
  NPC: Wednesday of last week, ten to eight in the evening. At eight he started on the four sentences.
* [ID s2_c6_b &...]
  CMD # pause=3
  NPC: Yes. I was quiet for a while as well.
- NPC: They're putting out the lights. I'd like to ask you for something, and it's a lot for a first evening.
NPC: I don't like going to sleep. I did it once, and everything was gone. I'd like to have something on me this time.
NPC: What do you do first thing in the morning? I'll write it on my arm. Then there's one thing I'll know tomorrow.
* [ID s2_c7_a &I put the kettle on with my eyes shut]
  ~ kettle = 1
  NPC: "Kettle. Eyes shut." It goes exactly from the elbow to the watch I haven't got.
* [ID s2_c7_b &I quarrel with the alarm]
  ~ alarm = 1
  NPC: "Quarrels with alarm." I hope you win. I'm leaving room for the result.
* [ID s2_c7_c &I open the window and look who's about]
  ~ window = 1
  NPC: "Opens window. Looks who's about." If I'm ever down there, I'll wave.
- NPC: And your name above it. Good night, {player_name}. If I ask you tomorrow whether we've met, please say yes.
CMD # statusInactive=minutes:480
-> S3

=== S3
CMD # statusOnline
Narrator: Ten past six. It's getting light. Somewhere a trolley squeaks.
{kettle: NPC: Kettle! Eyes shut!}
{alarm: NPC: Alarm! Who won?}
{window: NPC: Is your window open? Who's about?}
NPC: I read it off my arm, and I'd known it before I got to the elbow. I've got a yesterday. It's got you in it.
* [ID s3_c1_a &Good morning. Yes, we've met.] # charEmoji=smiling_face_with_hearts
  NPC: I know! Isn't it wonderful?
* [ID s3_c1_b &You're up early, Ilias]
  NPC: I know, I'm sorry. I've had so few mornings. I don't want to be late for one.
- NPC: Something odd happened at five. I'd like to tell you while it's fresh.
NPC: Mr Pohl couldn't manage his cardigan. I was telling him about you. And when I looked down, I'd buttoned it.
NPC: All of it, from the bottom up, with a finger behind each button so that it doesn't pinch. Neither of us had noticed.
* [ID s3_c2_a &That was kind] # charEmoji=pleading_face
  CMD # pause=3
  NPC: Was it? I wasn't there. It was only my hands. Can you be kind and not know about it?
* [ID s3_c2_b &You've done that before]
  NPC: Often, Mr Pohl says. He says it was like being dressed by the tide.
- NPC: There's more. I cut my toast into little squares. And yesterday I blew on my soup, and held out the spoon.
NPC: To the left. About so high. There was nobody there.
* [ID s3_c3_a &You've got a child]
  CMD # pause=2
  NPC: I thought so too, half the night. But a child throws them. These squares are for somebody who says thank you.
* [ID s3_c3_b &You're a nurse]
  NPC: I asked! Nurse Bea watched me make a bed. She says no nurse has ever had that much time.
* [ID s3_c3_c $price_2 &I'd have taken the soup]
  CMD # pause=3
  NPC: I think I'd have held it out again.
- NPC: But you see what that means. Somewhere there's somebody sitting in a chair. And I've been here for a week.
NPC: Who's blowing on the soup? # fillBar=choose_right_emoji
* [ID s3_c4_a &Have you told the police?]
  NPC: At once. They're very nice. They say it would go faster if I'd done something.
* [ID s3_c4_b &We'll find them] # charEmoji=heart
  NPC: You said "we". I'm going to hold on to that with both hands, if you don't mind.
- NPC: They need my bed. I'm getting a room above a laundry, and shoes, and I've filled in a form.
NPC: Where it said "first name" I put Ilias. Where it said "surname" I put "please".
{suspect_name: NPC: I thought of you while I wrote the first one. I pressed quite hard.}
{suspect_answer: NPC: They asked if I can be reached by telephone. I said I always answer. And then I thought of you.}
{suspect_new: NPC: "New in Tarrow?" they asked. I said yes, and thought of you, and looked at the word for a while.}
* [ID s3_c5_a &How do you feel?]
  NPC: Hungry. And like a coat that somebody's holding open, and I don't know if it's for me.
* [ID s3_c5_b &I live in Tarrow. You'll be nearly next door.] # charEmoji=happy
  CMD # pause=2
  NPC: Then I do know somebody there. I'll tell the lady with the form.
- NPC: Packing took no time at all, so I've been looking at the third picture again. The one with the nets.
NPC: I had my thumb on it for too long. And it moved.
Player: It moved?
NPC: Some of them do, Nurse Bea says. There's three seconds before the picture, and they've got sound.
CMD # audio_message=iliasv1 # playerEmoji=(open_mouth,choose_right_emoji)(heart,choose_right_emoji)
NPC: It's an old woman. She's laughing. I know that voice the way you know which stair creaks, and I don't know whose it is.
* [ID s3_c6_a &What does she say?]
  CMD # pause=3
* [ID s3_c6_b &Ilias. Sit down first.]
  CMD # pause=3
- NPC: She says, "Hold still, Matti."
CMD # pause=4
NPC: There's nobody in the picture but me.
CMD # statusOffline
-> END
