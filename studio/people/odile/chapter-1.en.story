VAR player_name = "stranger"
VAR character_name = "Odile"
VAR character_name_short = "Odile"
-> S1

=== S1
CMD # statusOnline
NPC: Dear stranger; your photograph is out of focus, and you look the better for it. O.
* [ID s1_c1_a &Dear Odile; thank you, I think]
  NPC: Do think; there's no hurry. O.
* [ID s1_c1_b &Dear Odile; you keep bees, and there isn't one in your pictures] # charEmoji=smile
  NPC: They don't pose; I don't insist. O.
* [ID s1_c1_c &I disagree. I look better in focus.] # charEmoji=smirk
  NPC: An opinion; at last. I have put the kettle on. O.
- NPC: I had a wine cellar for fifteen years; now I have eleven hives. The conversation is better, and everybody goes home at dusk.
NPC: What do you put in your tea? I shall draw conclusions. O.
* [ID s1_c2_a &Honey. From the supermarket.]
  NPC: So that's what they do with it. O.
* [ID s1_c2_b &Sugar]
  NPC: How brave, to put that in writing. O.
* [ID s1_c2_c &Isn't all honey more or less the same?] # charEmoji=face_with_raised_eyebrow
  CMD # pause=3
  NPC: I have read your question. I shall be in the garden.
  CMD # pause=4
  NPC: I'm back; there was a thrush. You may stay. O.
- NPC: People agree with me; it's the voice. In June a man agreed with me for two hours. I walked him to his bus.
CMD # audio_message=odilev1 # playerEmoji=(clapping_hands,choose_right_emoji)(grimacing,choose_right_emoji)
* [ID s1_c3_a &I agree, it's the voice]
  NPC: There's a bus at ten to five. O.
* [ID s1_c3_b &It isn't the voice. It's the hens.] # charEmoji=smirk
  NPC: He sells more eggs since; he ought to thank me. You're quite wrong; do go on. O.
* [ID s1_c3_c $price_2 &I'd have argued, and missed the bus] # charEmoji=smirk
  NPC: Then I'd have had to give you supper. I resent how easily I wrote that. O.
- NPC: To business. I need a person; Thursday at four, three metres from the hives, standing.
NPC: No talent is required; I thought of you at once. O.
* [ID s1_c4_a &What would I have to do?]
  NPC: Stand. O.
* [ID s1_c4_b &What for?]
  NPC: For an hour. O.
- CMD # image=odilep1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Enclosed: myself; so that you know whom to stand near.
NPC: You always answer, by the way. It's the only thing I was looking for. O. # fillBar=choose_wrong_free
CMD # statusInactive=minutes:480
-> S2

=== S2
CMD # statusOnline
Narrator: Wednesday, seven in the morning. A bee's trying your window, from the outside.
NPC: Good morning; I expect you've now understood the remark about your photograph. They take a night to arrive. O.
* [ID s2_c1_a &It came at midnight. I sat up in bed.] # charEmoji=blush
  NPC: Then the post has improved. O.
* [ID s2_c1_b &I've stuck it on the fridge]
  NPC: On the door? Good. One should always know what's in the door of a fridge. O.
- NPC: For Thursday: stout shoes; no perfume; no yellow. Can you run?
NPC: Not beautifully; only in a straight line, from a garden into a kitchen; forty-one steps. O.
* [ID s2_c2_a &Why would I need to run?]
  NPC: One likes to know. O.
* [ID s2_c2_b &You've counted?] # charEmoji=blush
  NPC: I can do it in nineteen; I have had the path widened. O.
* [ID s2_c2_c $price_2 &I'd sooner walk there slowly, with you] # charEmoji=flushed
  CMD # pause=2
  NPC: That's a November walk; I have written you in. O.
- CMD # startCutscene # cutscene_id=odiled1 # type=date_odiled1_call
CMD # changeBG=kitchen # duration=1.5
Narrator: Thursday, four o'clock. A kitchen table with seven spoons on it. No labels.
CMD # showNPC # emotion=neutral
NPC: No flowers; good. Close your eyes. "Honey" is a wrong answer. # emotion=neutral
* [ID s2_c3_a &A church, after everybody's left]
  NPC: The limes behind the churchyard. Who have you been talking to? # emotion=surprised
* [ID s2_c3_b &Rain on a warm road]
  NPC: Heather; the wet July. You're guessing. Go on guessing. # emotion=smile
* [ID s2_c3_c &Honey]
  NPC: Your coat is behind the door. # emotion=annoyed
  Narrator: She has already filled the next spoon.
- NPC: And this is clover. # emotion=neutral
Player: No. That's toast.
Narrator: She tastes it. She looks at the spoon, at the toaster, and for a long time at you.
NPC: I had toast at noon. How absolutely infuriating. # emotion=laugh
CMD # changeBG=garden # duration=1.5
Narrator: The garden. She draws a line in the grass with her heel and puts you on it. She tapes up her cuffs, twice.
* [ID s2_c4_a &Stand]
  CMD # action
  Narrator: Every half minute she turns round to see whether you still are.
* [ID s2_c4_b &Ask what you're here for]
  NPC: You're doing it. A little to the left. # emotion=shy
- Narrator: A bee lands on her sleeve. She stops in the middle of a word. It walks to the cuff, thinks about it, and leaves.
NPC: Where were we; you were wrong about something. # emotion=shy
Narrator: She takes off one glove and straightens your collar. It was straight. The kiss tastes of the fourth spoon.
CMD # endCutscene # type=date_odiled1_end # progressPoints=25
Narrator: Nine in the evening. There's a blade of grass stuck to your shoe, right across.
NPC: Dear stranger; you stand very well. I hadn't expected to look. O.
Player: No bee in any photograph. Somebody who always answers. Forty-one steps to a kitchen.
CMD # pause=4
NPC: You read carefully; it's a dreadful habit. I have it too. O.
* [ID s2_c5_a &What's in the kitchen, Odile?] # charEmoji=face_with_raised_eyebrow
  NPC: Mustard, chiefly. O.
* [ID s2_c5_b &I'm not asking. I'm only standing here.]
  CMD # pause=2
  NPC: Yes; that was the whole advertisement. O.
- CMD # pause=4
NPC: Dear {player_name}; # fillBar=choose_wrong_free
NPC: the door of the fridge; next to the mustard. There are two. It says on them how.
NPC: You won't need it, and we shan't discuss it.
CMD # pause=2
NPC: Come on Sunday as well; there's nothing to stand near on Sundays. O.
CMD # statusOffline
-> END
