VAR player_name = "witness"
VAR character_name = "Esther"
VAR character_name_short = "Esther"
VAR feet = 0
VAR rain = 0
-> S1

=== S1
CMD # statusOnline
NPC: Your second photo is crooked, and in the third you're blocking a fire exit.
NPC: I swiped right to tell you.
* [ID s1_c1_a &And the first?]
  NPC: I couldn't find anything. I didn't enjoy that.
* [ID s1_c1_b &I'd like to appeal] # charEmoji=smirk
  NPC: In writing, within 28 days. Nobody reads them, but it gets you out to the postbox.
* [ID s1_c1_c &Does this usually work?]
  NPC: It thins the queue. You're what's left of today.
- NPC: Esther. Parking warden. Get it over with, everybody's got one.
* [ID s1_c2_a &I was only gone two minutes]
  NPC: The national anthem. Thank you, you may sit.
* [ID s1_c2_b &Do your feet hurt?] # charEmoji=flushed
  ~ feet = 1
  CMD # pause=2
  NPC: That's not one of the ones.
  NPC: Yes. Don't do that again.
* [ID s1_c2_c $price_1 &I've always liked a uniform] # charEmoji=face_with_rolling_eyes
  NPC: It's polyester. If you came any closer we'd both get a shock. That wasn't flirting, it's a known fault.
- NPC: I say "You can't stay here" about ninety times a day. That's the job. The art is a box at the bottom of the ticket, called Remarks.
NPC: My colleagues put "n/a". This morning I put "The white lines are not a serving suggestion." # id=s1_m1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: Now. Are you clever, or only awake? I've got something that's ruining my lunch.
* [ID s1_c3_a &Try me]
  NPC: Confidence. I see a lot of that, usually sideways across two bays.
* [ID s1_c3_b &Only awake] # charEmoji=blush
  NPC: Honest. You're already ahead of the police.
- NPC: Cooper Street. A grey van. It stands on the yellow line outside number 8, from ten past one to twenty to two.
NPC: It loads nothing. It unloads nothing. There's nobody in it. I've given it twenty-three tickets, and it's paid them all the same day.
NPC: Ten metres further on there's a space. It's legal, it's free, and it's always empty.
* [ID s1_c4_a &Somebody's collecting your remarks] # charEmoji=face_with_monocle
  NPC: That was my theory. So I put "n/a" for a week. It nearly killed me, and he came anyway.
* [ID s1_c4_b &It's an alibi]
  NPC: For twenty-three murders, all at lunchtime. I'd have noticed the parking ease off.
* [ID s1_c4_c &He pays. Why do you care?]
  NPC: Because I'm a punishment, and he's using me as a season ticket.
- NPC: Stupid I understand. I've got a pension coming out of stupid. This is somebody doing it carefully. # fillBar=choose_wrong_free
NPC: I'm round the corner from it now. I'll go and look properly, and you'll tell me what I've seen. You're a witness. Don't leave town.
NPC: Ten minutes. Straighten that photo.
CMD # statusInactive=minutes:10
-> S2

=== S2
CMD # statusOnline
NPC: Twenty-four. "We must stop meeting like this. I mean that legally."
NPC: You have to watch a vehicle for five minutes before you ticket it. In case there's a reason. Mr Budd taught me that.
NPC: My supervisor. Cardigan, peppermints, comes up to my ear. The only person in Tarrow I've never been rude to.
NPC: Here's what five minutes got me. Pick one, I'm not a buffet.
* [ID s2_c1_a &What does it look like?]
  NPC: Filthy. Somebody has written "wash me" on it, and that's dirty too.
* [ID s2_c1_b &How is it parked?] # charEmoji=smirk
  NPC: Like a dog at a lamp post. One wheel up on the kerb, always the same one.
- NPC: Fine, have the rest. Filthy all over, one wheel on the kerb, and the big side window is polished like a wine glass. Only that one.
NPC: And it's creeping. I chalk the tyres, and the road beside them. Every day it stands a hand further east.
* [ID s2_c2_a &What's behind the clean window?]
  NPC: A black cloth. So all you see is yourself, looking nosy. It's a good likeness.
* [ID s2_c2_b &It's escaping. Very slowly.] # charEmoji=joy
  NPC: It'll be at the docks in sixty years. I'll alert the ferry.
- CMD # image=estherp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Me, on duty. That's my friendly face. There's another.
* [ID s2_c3_a &I'd move my car] # charEmoji=smirk
  NPC: Good. Most people try to move me.
* [ID s2_c3_b &Haven't I heard of you somewhere?]
  NPC: Not me. My work.
* [ID s2_c3_c $price_2 &I'd park badly on purpose] # charEmoji=smirk
  NPC: You'd do it badly by accident. But I'd take the full five minutes.
- NPC: You've probably drunk out of me. Last year, the egg van at the market. Half on the pavement, nose in the flower stall.
NPC: "Were you parking, or did you faint?"
NPC: It came to me before I'd crossed the road. It got into the paper. There are mugs. There's an apron, I don't get a penny. # fillBar=choose_wrong_free
CMD # audio_message=estherv1 # playerEmoji=(joy,choose_right_emoji)(grimacing,choose_right_emoji)
* [ID s2_c4_a &That's YOU?] # charEmoji=blush
  NPC: Lower your voice. No, go on, once more.
* [ID s2_c4_b &Do you ever put anything nice?]
  NPC: If they'd done something nice I wouldn't be writing to them.
- NPC: Homework. The van isn't there every day. It missed the 3rd, the 4th, the 10th, and all of the week before last.
NPC: I've tried football, the tides and the saints. Think where you were. I've got the school run to terrorise, back in an hour and a half.
CMD # statusInactive=minutes:90
-> S3

=== S3
CMD # statusOnline
NPC: A man has just told me that he knows the mayor. I said so do I, he's on six tickets.
NPC: Well? The 3rd, the 4th, the 10th.
Narrator: You look back through your own month. On the 3rd you lost an umbrella. On the 4th you missed it.
* [ID s3_c1_a &It doesn't come when it rains] # charEmoji=face_with_monocle
  ~ rain = 1
  CMD # pause=3
  NPC: The 10th was dry. Ha.
  NPC: Dry and overcast. Oh, I hate you.
* [ID s3_c1_b &The driver's made of sugar] # charEmoji=face_with_rolling_eyes
  NPC: If you're only going to be
  CMD # pause=3
  NPC: Wait. The week before last I had wet socks every day.
* [ID s3_c1_c &What were you wearing on those days?]
  NPC: It's a bit early for that sort of
  CMD # pause=3
  NPC: The cape. I was wearing the cape.
- NPC: I've checked all twenty-four. Sunshine, every one. I work OUTDOORS. # fillBar=choose_wrong_free
NPC: But Cooper Street doesn't get any. Not since they built the multi-storey. There's one slice, down the alley, and it falls on the road.
NPC: Next fine day, ten past one. I need somebody to stand about looking vacant. Come as you are.
CMD # startCutscene # cutscene_id=estherd1 # type=date_estherd1_call
CMD # changeBG=market # duration=1.5
Narrator: The end of the market, where Cooper Street begins. Somebody is looking at a parked bicycle, and the bicycle looks sorry.
CMD # showNPC # emotion=annoyed
NPC: Two minutes early. That's loitering. # emotion=annoyed
Narrator: She looks you up and down. Then she bends, and draws a short yellow line on the heel of your shoe.
NPC: That's so I can tell if you've overstayed. It wears off in three days. They generally do. # emotion=flirty
* [ID s3_c2_a &What's the limit?]
  NPC: Nobody's got far enough to need telling. # emotion=smile
* [ID s3_c2_b $price_2 &Borrow the chalk, and do her boot]
  CMD # action
  NPC: That's council property. Both of them. Well, don't rub it OFF. # emotion=shy
- Narrator: The van is there, in its slice of sun. She takes up her usual place, squarely in front of the clean window, and opens her book.
NPC: There. Nothing. It does that for half an hour. # emotion=neutral
Narrator: Her face is brilliantly lit. She's the only thing on this side of the street that is.
* [ID s3_c3_a &Esther, you're glowing]
  NPC: Don't be cheap. Oh. You mean it optically. # emotion=surprised
  Narrator: She takes one step to the left.
* [ID s3_c3_b &Take her by the elbows and move her]
  CMD # action
  NPC: Have you just TOWED me? # emotion=surprised
- Narrator: A slab of light leaves the van's window, crosses the pavement, goes down seven steps, and fits exactly into a basement window.
Narrator: Behind it a chair scrapes. Two large hands come and lie down on the sill, palms up.
NPC: It's a mirror. It isn't creeping, it's following the sun. # emotion=surprised
NPC: Somebody's paying forty a day to give a cellar half an hour. And I've been standing in five minutes of it. # emotion=sad
* [ID s3_c4_a &Will you still ticket it?]
  NPC: It's on a yellow line. It can be as beautiful as it likes. # emotion=annoyed
* [ID s3_c4_b &Watch with her, and say nothing]
  CMD # action
  NPC: You do that well. Have you had lessons? # emotion=shy
- Narrator: She writes the ticket from the other side, crouching. Under Remarks she puts, "Two fingers to the left would be better."
CMD # endCutscene # type=date_estherd1_end # progressPoints=40
Narrator: Ten at night. Cooper Street's dark again, the whole length of it.
NPC: That wasn't a date, it was an inspection. I'm only saying so because I've been in a good mood since, and people have noticed.
NPC: Go to bed. We've got what, and we haven't got who.
CMD # statusInactive=minutes:420
-> S4

=== S4
CMD # statusOnline
Narrator: The next evening, half past six. There's still a yellow line on your heel.
NPC: It's moved two fingers to the left.
NPC: Eight years I've been writing to this town, and that's the first time anybody's taken a note.
{rain: NPC: You got the weather before I did. I've been over it, and I can't make it luck.|NPC: You got the weather by being silly at me. I'd rather it had been brains, one can guard against those.}
* [ID s4_c1_a &Was that a compliment?] # charEmoji=flushed
  NPC: It was a finding.
* [ID s4_c1_b &You're welcome] # charEmoji=face_with_rolling_eyes
  NPC: I didn't say it. Don't answer things I haven't said, it's how rumours start.
- CMD # image=estherp2 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: Off duty. I'm told the difference is the hat. I don't wear a hat.
{feet: NPC: They're in a bowl, since you asked once. The feet.|NPC: My feet are in a bowl. Nobody asked, I'm volunteering it.}
NPC: I went down the seven steps today. Purely to check for obstructions.
NPC: The bell says LIND. The step's got moss on it, right across. Shopping goes in through the window, in a basket.
* [ID s4_c2_a &He can't get out]
  NPC: He's the size of a bus shelter, and I heard him skipping. With a rope. Try again.
* [ID s4_c2_b &He doesn't want to get out]
  NPC: Moss takes a year. I looked it up. That's a lot of not wanting.
- NPC: I saw the sill. Tomato seedlings, in those grey cardboard trays with the dimples. He's got hundreds, they're stacked to the ceiling.
NPC: And a great heap of paper, all crossed out. And guess what he keeps his pencils in.
* [ID s4_c3_a &Your mug] # charEmoji=blush
  NPC: My mug. I've got a reader.
* [ID s4_c3_b &A skull?]
  NPC: Better. My mug. I've got a reader.
* [ID s4_c3_c $price_2 &I'd keep you on my sill too] # charEmoji=flushed
  NPC: I'd kill the tomatoes. It's my MUG, witness. I've got a reader.
- NPC: He's got it with the words to the wall. To stop them fading, I expect.
NPC: Here's what's keeping me up. Twenty-six times, and I've never seen the driver.
NPC: He comes while I'm at the far end of my round. He leaves during my break. On Wednesday my break was moved.
CMD # pause=3
NPC: So was he.
NPC: My rota's in a locked drawer, {player_name}. It's one of us. # fillBar=choose_wrong_free
CMD # statusOffline
-> END
