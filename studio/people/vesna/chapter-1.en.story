VAR player_name = "colleague"
VAR character_name = "Vesna"
VAR character_name_short = "Vesna"
VAR joke = 0
VAR person = 0
VAR ghost = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Monday, ten to six in the evening. At the city survey everybody has gone home. One desk lamp hasn't.
NPC: We have an envelope, a street and no street.
* [ID s1_c1_a &We?]
  NPC: You matched. I'd just opened it. You've been in it for ninety seconds, keep up.
* [ID s1_c1_b &Which street?]
  NPC: Lantern Row. That's the trouble. There isn't one.
* [ID s1_c1_c &Hello, I'm the new one] # charEmoji=joy
  NPC: Good. Sit there. No, that's the harbour, sit on the other side.
- NPC: Vesna. I draw Tarrow. The whole of it, every ten years, so that the ambulance gets there. The new map goes to print in two weeks.
NPC: And this afternoon there's a letter on my desk. Listen. "To the survey. Please leave us out again, as always. With thanks, 4 Lantern Row."
* [ID s1_c2_a &"As always"]
  CMD # pause=2
  NPC: THANK you. Everybody else would have said "who are they". You went for the "as always".
* [ID s1_c2_b &And there's no such street?]
  NPC: I've drawn every kerb in this town. I know the drains by their first names. There's no Lantern Row.
* [ID s1_c2_c $price_1 &I'd like to see the face that goes with this]
  NPC: In a moment! Evidence first! All right. That's me, with evidence.
- CMD # image=vesnap1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Have you looked? What's behind my ear?
* [ID s1_c3_a &A pencil]
  NPC: Correct. You look at ears. We're going to get on.
* [ID s1_c3_b &I got stuck at the eyes] # charEmoji=blush
  CMD # pause=3
  NPC: That isn't evidence. I'm filing it anyway.
- NPC: Theory A. Mapmakers are thieves. So on every map there's one street that doesn't exist.
NPC: If it turns up on somebody else's map, they've copied.
* [ID s1_c4_a &A trap street]
  NPC: That's exactly what it's called! Who ARE you?
* [ID s1_c4_b &So Lantern Row's a lie, with a purpose]
  NPC: I'm writing that over my desk. "A lie, with a purpose." Best definition in the trade.
- NPC: I've been down in the archive. Map of 1954. Behind the fish market, very thin, 31 metres long: Lantern Row. On the next one it's gone. # fillBar=choose_paid_price_1
* [ID s1_c5_a &So A's right]
  CMD # pause=3
  NPC: A trap street doesn't write letters.
* [ID s1_c5_b &Somebody's taken a street out]
  CMD # pause=2
  NPC: Or somebody's put it in. Seventy years ago. And today it writes to me.
- NPC: So what do you say? First feeling. I collect those before they go off.
* [ID s1_c6_a &It's a joke. A colleague.]
  ~ joke = 1
  NPC: I've got four. One's on leave, two can't spell "always", and Piotr hasn't made a joke since the tram timetable.
* [ID s1_c6_b &Somebody lives there]
  ~ person = 1
  CMD # pause=3
  NPC: In a street that isn't there. I've got goose bumps. I'm looking for a ruler, so that I can say how high.
* [ID s1_c6_c &It's a very polite ghost]
  ~ ghost = 1
  NPC: With a stamp on it? From last Thursday? Then it goes to the post office like the rest of us.
- NPC: The STAMP. Wait. Somebody's put it in a letterbox. Somebody's emptied the letterbox. And the other way round?
* [ID s1_c7_a &Write back] # charEmoji=open_mouth
  CMD # pause=3
  NPC: To a street that isn't there. Oh, that's beautiful. If it comes back, "address unknown", we've got our answer.
* [ID s1_c7_b &What do you mean, the other way round?]
  CMD # pause=2
  NPC: We write BACK. If it's returned, "address unknown", we've got our answer.
- Player: And if it doesn't come back?
CMD # pause=4
NPC: Then I've been drawing this town wrong for fourteen years. # fillBar=choose_paid_price_1
* [ID s1_c8_a &What are we writing?]
  NPC: As little as possible. I've licked the stamp already. It tastes of 1954.
* [ID s1_c8_b &You just said "we" again]
  CMD # pause=2
  NPC: I always say "we" when it gets good. It gives people a chance to object. You haven't.
- NPC: "Dear 4, who is 'us'? Yours, V. Kralj."
NPC: I'm running to the box. Collection's at half past six. If I'm not back in an hour, look under the fish market.
CMD # statusInactive=minutes:90
-> S2

=== S2
CMD # statusOnline
Narrator: Ten past eight in the evening. Somebody has eaten a herring roll at a very large desk, standing up.
NPC: Theory B. Hold my coat.
* [ID s2_c1_a &Got it. It's got chalk in the pockets.]
  NPC: That's for walls! You never know! Don't lose the blue one!
* [ID s2_c1_b &You're supposed to begin with A]
  NPC: A's dead. It died on the way to the letterbox.
- NPC: A street's more than a line. A street COSTS something. Somebody has to sweep it. Somebody has to light it. And somewhere there's a list.
* [ID s2_c2_a &What sort of list?] # charEmoji=open_mouth
  NPC: I was hoping you'd ask. I've got three in front of me. I'll read, and you shout when something's odd. You'll have it before I do.
* [ID s2_c2_b &You love lists]
  NPC: They're the only kind of gossip that's been checked. I'll read, and you shout.
- NPC: One. Street sweeping. Fish Market, Net Street, Quay Street, Cooper's Lane. Every day but Sunday.
NPC: Two. Post, round 14. Fish Market 8, at 9:20. Net Street 1, at 9:32. Net Street 3, at 9:33.
NPC: Three. Street lamps. On my map there are 2,903. The electricity people send a bill for 2,904.
* [ID s2_c3_a &There's one lamp too many]
  CMD # pause=4
  NPC: One lamp too many. Somebody's paying for it to be light somewhere. For seventy years.
* [ID s2_c3_b &What does the postman do for twelve minutes?]
  CMD # pause=4
  NPC: From Fish Market 8 to Net Street 1 it's forty steps. I've paced it. FORTY. What do you do for twelve minutes?
* [ID s2_c3_c $price_2 &I can't think while you're reading aloud like that]
  CMD # pause=3
  NPC: Like what? I read it quite neutrally. Did I? I'm drinking some water.
- NPC: Wait. Stop. Both of them. The lamp AND the postman. They're the same place. # fillBar=choose_paid_price_1
* [ID s2_c4_a &Behind the fish market]
  CMD # pause=3
  NPC: Thirty-one metres long. There's a wall there. I've drawn that wall. I drew it from the photograph.
* [ID s2_c4_b &You should go and look] # charEmoji=open_mouth
  CMD # pause=4
  NPC: Yes.
  NPC: Yes, somebody should.
- NPC: You went quiet just then. No, that was me.
* [ID s2_c5_a &What is it?]
  CMD # pause=3
  NPC: Nothing. A draught. Let's talk about you. I always do that when there's something.
* [ID s2_c5_b &You draw walls from photographs?]
  CMD # pause=4
  NPC: There are nine thousand walls. You can't touch them all. That's what I tell the students.
- NPC: How do you find your way? In a new town. I'm asking professionally, and also because I want to know what it's like to walk beside you.
* [ID s2_c6_a &I get lost, and it's usually good]
  NPC: Then you've found more streets than I have.
* [ID s2_c6_b &By the bakeries]
  NPC: A map by smell! I've wanted to make that for years! They've cut the funds for cinnamon!
* [ID s2_c6_c &I ask somebody] # charEmoji=smile
  CMD # pause=3
  NPC: You go up to a person. And say you don't know something. And they SHOW you. I've never once done that.
- NPC: I've got my father's loupe here. He was a surveyor. He used to say, "The map's a promise, Vesna. Somebody's going to step on it."
* [ID s2_c7_a &That's lovely]
  CMD # pause=2
  NPC: And quite a weight, at six. I walked round on tiptoe for weeks.
* [ID s2_c7_b &What would you look at through it, on me?] # charEmoji=flushed
  CMD # pause=3
  NPC: The scale. I'd want to know how big everything really is. I'm going red in a circle of four centimetres.
- NPC: One more thing, then I'll let you sleep. The envelope. What do you do with a new envelope, if you're looking properly?
* [ID s2_c8_a &Smell it] # charEmoji=joy
  CMD # pause=3
  NPC: Candle wax. And smoked mackerel. You're good. I'd only got the mackerel.
* [ID s2_c8_b &Hold it up to the light]
  CMD # pause=3
  NPC: There's writing pressed through, from the sheet that lay on top. In pencil. Very big letters. It says "Dear map". # fillBar=choose_right_emoji
- NPC: I'm not going to sleep a wink. Good night. Don't go to sleep either. Or do, and tell me some time what you dreamed, it might be a clue.
CMD # statusInactive=minutes:600
-> S3

=== S3
CMD # statusOnline
Narrator: Thursday, twenty past nine in the morning. On a windowsill in Net Street stands a thermos flask. Behind it, a hat.
NPC: Two days of meetings about kerbs. But now I'm in position, and I've got the postman.
* [ID s3_c1_a &You're shadowing a postman?!]
  NPC: From quite a distance! He's waved at me twice!
* [ID s3_c1_b &What's he doing?]
  NPC: Fish Market 8. A magazine, two bills. He's patting the dog. He's completely calm. That's suspicious in itself.
- NPC: It's 9:21. He's turned the corner. The corner by the ice store. I'm running. I'm not running. I'm a woman who's looking at bricks.
CMD # pause=4
NPC: He's gone.
* [ID s3_c2_a &What do you mean, gone?]
  NPC: There's a wall, a drainpipe, and a heap of crates. And no postman.
* [ID s3_c2_b &Is there a door?]
  NPC: There's a wall. A drainpipe, and a heap of crates. I've drawn that wall.
- {joke: NPC: If that's Piotr's joke, he's trained a postman for it. I'd have to respect him.}
{person: NPC: "Somebody lives there," you said. It's been in my ear for three days. It's in the wall now.}
{ghost: NPC: You said, a very polite ghost. I've just said "good morning" to a wall. Just to be on the safe side.}
NPC: It's 9:32. He's coming round the corner again. From the same side. With less post. # fillBar=choose_paid_price_1
* [ID s3_c3_a &Ask him] # charEmoji=open_mouth
  CMD # pause=4
* [ID s3_c3_b &People do ask people, you know]
  CMD # pause=4
- NPC: I've asked him. I went up to a person. I said, "Excuse me, I don't know something."
NPC: He looked at my ear. He said, "You're the one who draws."
NPC: And then, "Twelve minutes, that's a long time for a cigarette." And winked. He doesn't smoke.
* [ID s3_c4_a &He's protecting somebody]
  CMD # pause=3
  NPC: Yes. That's what it looked like. Not like somebody who's got a secret. Like somebody who's carrying one.
* [ID s3_c4_b &He knows who you are]
  CMD # pause=3
  NPC: He does our office, too. That letter on Monday. He put it into my HAND.
- NPC: I've taken a picture. That's me in front of the wall. Don't look at me. Well, do. But then at the bricks.
CMD # image=vesnap2 # playerEmoji=(face_with_monocle,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s3_c5_a &There's a fish on every crate]
  NPC: Smoked mackerel. That's what the envelope smelled of! I've been leaning on EVIDENCE!
* [ID s3_c5_b &What bricks? You're in front of them.] # charEmoji=blush
  CMD # pause=3
  NPC: I'm standing in the shot. That was bad fieldwork. I'd do it again.
- NPC: The bricks are from 1890. Small, hand-pressed. My father would have kissed them.
NPC: But there's a strip, about as wide as a door, and those are machine-made. After the war.
* [ID s3_c6_a &So it was open once]
  CMD # pause=2
  NPC: And somebody closed it. In 1954, I'd say. The year it fell off the map.
* [ID s3_c6_b &How does the postman get in?]
  CMD # pause=3
  NPC: Not through the bricks. THE CRATES. Nobody stacks crates three deep in front of a wall without a reason.
- NPC: I've got my hand on the top crate. I only need to move it. Thirty-one metres, and I'd know.
CMD # pause=5
* [ID s3_c7_a &And?] # charEmoji=open_mouth
  CMD # pause=4
  NPC: I've taken it away again.
* [ID s3_c7_b &They asked you to leave them out]
  CMD # pause=5
  NPC: I know. I've taken my hand away. You said it a second before I thought it.
* [ID s3_c7_c $price_2 &Give me the hand]
  CMD # pause=4
  NPC: It's full of fish. You've got it. It was getting to be a bit much for it alone.
- Player: Vesna. There's something you aren't telling me.
CMD # pause=5
NPC: You notice everything. I wanted that so much, and now I've got it. # fillBar=choose_paid_price_1
* [ID s3_c8_a &You said "we" the whole time. And just now "I".]
  CMD # pause=4
  NPC: Read me that again. The second half.
* [ID s3_c8_b &You can tell me tomorrow]
  CMD # pause=3
  NPC: Tomorrow I'd be too good at not doing it.
- NPC: Since 1954 no map has had that street. But it was still on the master sheet, the linen one that all the others come from. In pencil.
NPC: Until four years ago. Then somebody tidied up. "One trap street, removed." There's a signature.
* [ID s3_c9_a &Yours]
  CMD # pause=5
  NPC: Mine.
* [ID s3_c9_b &...]
  CMD # pause=5
  NPC: Mine. With the good pen.
- NPC: I rubbed out a street, and never went to look.
CMD # pause=4
NPC: It's nearly ten. I'm late for the office. There's a second letter on my desk, it says so on my phone. It's in pencil. Very big letters.
CMD # statusOffline
-> END
