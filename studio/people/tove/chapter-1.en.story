VAR player_name = "winner"
VAR character_name = "Tove"
VAR character_name_short = "Tove"
VAR dolphin = 0
VAR aunt = 0
VAR curtains = 0
-> S1

=== S1
CMD # statusOnline
NPC: noooooo
NPC: ok it's not your fault. it's like 80% your fault
NPC: <sprite name=fire><sprite name=wine_glass><sprite name=eyes><sprite name=boom>
* [ID s1_c1_a &Hot glass. You looked at something. No glass.]
  NPC: you can READ
  NPC: people normally send me a thumb
* [ID s1_c1_b &Somebody stared at your wine until it exploded?] # charEmoji=joy
  NPC: emotionally yes
* [ID s1_c1_c &Words, please]
  NPC: oh. ok. crash
- NPC: i blow glass. it was a vase. then you came up on my phone
NPC: i've said sorry to it. i think it knew
NPC: ok important. what's the ugliest thing in the room with you
* [ID s1_c2_a &A lamp. It's a dolphin. The bulb goes in the mouth.]
  ~ dolphin = 1
  NPC: does it look like it agreed to that
* [ID s1_c2_b &The curtains. They were here before me.] # charEmoji=grimacing
  ~ curtains = 1
  NPC: don't turn your back on them
* [ID s1_c2_c &A clock with my aunt's face on it] # charEmoji=heart_eyes
  ~ aunt = 1
  NPC: where do the hands come out. no. don't. i want to imagine it
- NPC: i'm sooo jealous. i can't do ugly
NPC: everything i make comes out niiice. people buy it for their mums
NPC: i'd give a thumb for one really horrible jug. i've already burnt it so it's not even a big thumb # fillBar=choose_wrong_free
NPC: ok rock paper scissors. winner picks where we meet, loser makes a speech
NPC: you send first. i'll close my eyes, i swear on the vase
* [ID s1_c3_a &Rock]
  CMD # pause=2
  NPC: scissors
* [ID s1_c3_b &Paper]
  CMD # pause=2
  NPC: rock
* [ID s1_c3_c &Scissors]
  CMD # pause=2
  NPC: paper
- NPC: nooooooooo
NPC: best of nine??
Narrator: Four minutes later it's five to four. For you.
NPC: five FOUR. i was right there. i could smell it
NPC: ok. speech. i'm standing on a box
CMD # audio_message=tovev1 # playerEmoji=(clapping_hands,choose_right_emoji)(joy,choose_right_emoji)
CMD # image=tovep1
NPC: me, one minute after. look how brave
* [ID s1_c4_a &You seem suspiciously happy] # charEmoji=happy
  NPC: i've had a LOT of practice
* [ID s1_c4_b $price_2 &I'd lose to that face on purpose]
  CMD # pause=3
  NPC: no
  NPC: i mean awww. but no
- NPC: so the winner picks the place and the winner picks the wonky table at seven!! great choice
NPC: it's board games and toast. they know me there. there's a sign
CMD # statusInactive=minutes:120
-> S2

=== S2
CMD # statusOnline
NPC: i'm here!! i've already lost to the door. it was a pull
{dolphin: NPC: if the dolphin fits on the tram he's invited}
{aunt: NPC: what does your aunt say, am i early}
{curtains: NPC: did the curtains let you go ok}
* [ID s2_c1_a &Five minutes. Is the sign real?]
  NPC: it says days since tove won something. they ran out of chalk
* [ID s2_c1_b &Order me something ugly] # charEmoji=heart_eyes
  NPC: there's a soup
  NPC: oh wow. there's a SOUP
- NPC: hurry, the waiter wants revenge. i don't know what for, he won
CMD # startCutscene # cutscene_id=toved1 # type=date_toved1_call
CMD # changeBG=counter # duration=1.5
Narrator: The Wonky Table. Tove has lost to the waiter again before you've found a hook for your coat.
CMD # showNPC # emotion=laugh
NPC: he's a genius! i never see it coming! # emotion=laugh
Narrator: Ludo. She needs a four. She throws a four, is delighted, and moves the wrong piece.
* [ID s2_c2_a &Point at the right one]
  CMD # action
  Narrator: She was looking at it already. "Oh, THERE," she says, and knocks over the pepper.
* [ID s2_c2_b &Win. Somebody has to.]
  CMD # action
  Narrator: You win by one. She holds up your arm and takes you on a lap of honour, round the coats.
* [ID s2_c2_c $price_2 &Catch her hand on its way back]
  CMD # action
  Narrator: It's warm and a bit rough, with a plaster on the thumb. It forgets that it's her turn.
- Narrator: She loses to the next table as well, over her shoulder, without turning round.
Narrator: The waiter brings the next box. Draughts. Tove puts the lid back on.
NPC: not that one. # emotion=neutral
Narrator: It's the first thing she has said tonight in its normal length.
* [ID s2_c3_a &Why not?]
  NPC: they all look the same. how are they supposed to know who they are # emotion=shy
* [ID s2_c3_b &Put the box back on the shelf]
  CMD # action
  Narrator: She watches until it's up there. Then she says sorry to it, so quietly that the Ludo doesn't hear.
- Narrator: On the way to the tram she gives you something wrapped in newspaper. A jug, with both handles on the same side.
NPC: i tried SO hard. it's for you. go on, tell me it's horrible # emotion=smile
Narrator: You hold it up. The whole street is in it with all its lamps, upside down. You don't say anything.
NPC: it's nice, isn't it. # emotion=annoyed
CMD # endCutscene # type=date_toved1_end # progressPoints=30
Narrator: Eleven at night. On your table there's a jug. Your whole kitchen's in it, upside down.
NPC: hoooome. i'm having cereal. nineteen games!! i lost nineteen games!!
Player: All nineteen by one.
NPC: i'm very consistent <sprite name=trophy>
* [ID s2_c4_a &Nobody can lose that exactly] # charEmoji=see_no_evil
  CMD # pause=4
* [ID s2_c4_b &And at rock paper scissors I always sent first] # charEmoji=see_no_evil
  CMD # pause=4
- NPC: i had my eyes closed. i swore on the vase
Player: The vase was broken.
CMD # pause=5
NPC: ok
NPC: one more. i'll go first
CMD # pause=6
NPC: scissors
* [ID s2_c5_a &Rock]
  CMD # pause=3
  NPC: ok. i lost
  NPC: a real one. it's much smaller
* [ID s2_c5_b &Scissors]
  CMD # pause=3
  NPC: a draw
  NPC: i haven't got a speech for a draw
* [ID s2_c5_c &Paper]
  CMD # pause=4
  NPC: you saw mine. you saw it and you sent paper
  NPC: so that's what it's like from there
- NPC: i'm going to sit on the floor. sorry floor
CMD # pause=3
NPC: she had a hair clip with a ladybird on it # fillBar=choose_wrong_free
NPC: night, {player_name}
CMD # statusOffline
-> END
