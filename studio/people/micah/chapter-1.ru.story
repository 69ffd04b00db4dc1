VAR player_name = "ты"
VAR character_name = "Мика"
VAR character_name_short = "Мика"
VAR hare = 0
VAR heron = 0
VAR goat = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Девять утра.
NPC: Медведь.
* [ID s1_c1_a &Где??]
  Narrator: Десять часов.
  NPC: Тут.
* [ID s1_c1_b &И тебе доброе утро]
  Narrator: Десять часов.
  NPC: Утро.
* [ID s1_c1_c &Это имя или предупреждение?]
  Narrator: Десять часов.
  NPC: Заказ.
- Player: То есть ты вырезаешь медведя?
Player: Из дерева?
Narrator: Одиннадцать часов.
NPC: Да.
NPC: Из бывшего.
* [ID s1_c2_a &И давно ты с ним?] # charEmoji=smile
  Narrator: Полдень.
  NPC: Медведь ведёт.
* [ID s1_c2_b &А что он сейчас делает?]
  Narrator: Полдень.
  NPC: На медведя идёт дождь.
* [ID s1_c2_c $price_1 &Впервые так жду полудня] # charEmoji=flushed
  Narrator: Полдень.
  NPC: Полдень.
- CMD # image=micahp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Я.
NPC: Не медведь.
* [ID s1_c3_a &Это видно]
  NPC: Не всем.
* [ID s1_c3_b &Глаза похожи] # charEmoji=joy
  Narrator: Час дня.
  NPC: Я смеялся. Отсюда не слышно.
- NPC: Деревня хочет ещё зверя. На площадь.
NPC: Старая липа. Упала в марте.
* [ID s1_c4_a &Сделай зайца]
  ~ hare = 1
  NPC: Уши. Хм.
* [ID s1_c4_b &Сделай цаплю]
  ~ heron = 1
  NPC: Одна нога. Смело.
* [ID s1_c4_c &Сделай козу]
  ~ goat = 1
  NPC: Коза у них есть.
- Player: А что случилось с липой?
CMD # pause=3
NPC: Сорок лет назад ей спилили верхушку, чтобы было видно вывеску банка. Липе нельзя спиливать верхушку.
NPC: Она отрастила три новых, каждая тяжелее, чем надо, а под ней поставили скамейку и говорили, какая зелёная.
NPC: Трещину было видно с дороги. Я говорил в управе. Я два раза говорил, с рисунком.
NPC: И вот в марте, ночью, ветра нет, ни один лист не шевелится, и такой треск, что слышно до парома.
CMD # pause=2
NPC: Прости. # fillBar=choose_wrong_free
NPC: Это было за апрель.
* [ID s1_c5_a &Май тоже хочется прочитать] # charEmoji=blush
  NPC: Осторожно.
* [ID s1_c5_b &Это был ты или медведь?] # charEmoji=smile
  NPC: Медведь спокойнее.
- NPC: Дождь.
CMD # statusInactive=minutes:60
-> S2

=== S2
CMD # statusOnline
Narrator: Час спустя.
{hare: NPC: Заяц. Деревня согласна.}
{heron: NPC: Цапля. Деревня согласна.}
{goat: NPC: Коза. Та коза рада.}
NPC: Левому уху нужно масло. Медвежьему.
CMD # audio_message=micahv1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s2_c1_a &Низкий голос. И у тебя тоже ничего.] # charEmoji=joy
  NPC: Он стесняется.
* [ID s2_c1_b &Медведя не слышно]
  NPC: Верно.
- NPC: Есть две кисти.
* [ID s2_c2_a &Это приглашение?]
  NPC: Это две кисти.
  CMD # pause=2
  NPC: Да.
* [ID s2_c2_b &А разговаривать можно?] # charEmoji=smile
  NPC: Можно. Медведь не будет.
* [ID s2_c2_c $price_2 &Что надевают к левому уху?] # charEmoji=blush
  NPC: Старые ботинки.
  CMD # pause=3
  NPC: Я погладил рубашку.
- CMD # startCutscene # cutscene_id=micahd1 # type=date_micahd1_call
CMD # changeBG=workshop # duration=1.5
Narrator: Двор за Норри, сарай без двери. В медведе три метра, он смотрит мимо тебя, на дорогу.
CMD # showNPC # emotion=smile
NPC: Кисть. # emotion=smile
* [ID s2_c3_a &Взяться за левое ухо]
  CMD # action
  Narrator: Дерево пьёт. Если молчать, это слышно. Вы молчите.
* [ID s2_c3_b &Начать с носа]
  NPC: Левое ухо. # emotion=neutral
  Narrator: Он подвигает лестницу так, чтобы достать и до носа.
* [ID s2_c3_c $price_2 &Поставить ему на нос каплю масла]
  CMD # action
  Narrator: Он довольно долго это обдумывает. Потом ставит каплю тебе.
- Narrator: Он держит лестницу двумя руками. На лестнице ты, так что в общем он держит тебя.
Narrator: Отсюда видно площадь. Посередине пень, широкий, как стол, и такой же ровный.
Player: Какой аккуратный пень.
NPC: Осторожно, ступенька. # emotion=sad
* [ID s2_c4_a &Медленно спуститься]
  CMD # action
  Narrator: Ты спускаешься, пока ваши лица не окажутся рядом. Руки у него в масле, он держит их в стороны.
* [ID s2_c4_b &Остаться наверху]
  CMD # action
  Narrator: Он поднимается к тебе. Лестница на одного. Так и написано, красным.
- Narrator: Поцелуй тихий. Где-то над вами капает левое ухо.
NPC: Хорошо. # emotion=shy
NPC: Ухо тоже. # emotion=shy
CMD # endCutscene # type=date_micahd1_end # progressPoints=25
Narrator: Десять вечера.
NPC: Высохло.
Player: Мика. Ты писал, что той ночью не было ветра.
* [ID s2_c5_a &«Ни один лист не шевелится»] # charEmoji=neutral_face
  CMD # pause=3
* [ID s2_c5_b &Может, это я не так понимаю]
  CMD # pause=3
  NPC: Так.
- Narrator: Одиннадцать. Он в сети.
Player: Что валит дерево, когда ветра нет?
CMD # pause=4
Narrator: Полночь.
CMD # pause=4
Narrator: Час ночи.
NPC: Я. # fillBar=choose_wrong_free
CMD # statusOffline
-> END
