import {
  type Course,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeListen,
  makeMatch,
  makeSort,
  makeTrueFalse,
  makeUnit,
} from '../../app/content/dsl';
import { englishStarterUnits } from './everyday-units';

const chooseMeaning = 'Послушай и выбери перевод.';
const fill = 'Дополни предложение.';
const placeholder = 'По-английски';

const firstWords = makeUnit(
  'First words',
  [
    makeLesson(
      'Привет! Как тебя зовут?',
      [
        'Hello и Hi — «привет». Утром говорят Good morning («доброе утро»), вечером — Good evening («добрый вечер»). На прощание — Goodbye или просто Bye («пока»).',
        'Назови себя: My name is Lola («меня зовут Лола»). Узнай имя: What’s your name? («Как тебя зовут?») Услышишь его — ответь: Nice to meet you! («Приятно познакомиться!»)',
      ],
      ['A: Hello! What’s your name?', 'B: Hi! My name is Lola.', 'A: Nice to meet you, Lola!'].join('\n'),
      [
        makeMatch(
          'Соедини фразу и перевод.',
          [
            ['Hello!', 'Привет!'],
            ['Good morning!', 'Доброе утро!'],
            ['Goodbye!', 'До свидания!'],
            ['Nice to meet you!', 'Приятно познакомиться!'],
          ],
          'Good значит «хороший», но Goodbye — прощание, а Good morning — приветствие.',
        ),
        makeListen(
          chooseMeaning,
          'Good evening!',
          ['Добрый вечер!', 'Доброе утро!', 'До свидания!', 'Приятно познакомиться!'],
          0,
          'Evening — «вечер». Утром было бы Good morning.',
        ),
        makeBuild(
          'Собери фразу «Меня зовут Лола».',
          ['My', 'name', 'is', 'Lola'],
          ['your', 'are', 'me'],
          'Дословно это «моё имя — Лола»: My name is Lola. Слово me здесь не нужно.',
          { say: 'My name is Lola.', sayLang: 'en-US' },
        ),
        makeChoice(
          'Семь утра. У дома тебе встречается старый знакомый. Что ты ему скажешь?',
          ['Good morning!', 'Good evening!', 'Goodbye!', 'Nice to meet you!'],
          0,
          'Утром здороваются словами Good morning. Nice to meet you говорят тому, кого видят впервые.',
        ),
        makeListen(
          'Выбери фразу, которую слышишь.',
          'What’s your name?',
          ['What’s your name?', 'My name is Lola.', 'Nice to meet you!', 'Good morning!'],
          0,
          'Это вопрос об имени. My name is … — уже ответ на него.',
        ),
        makeInput(
          'Ты уходишь домой. Попрощайся по-английски одним словом.',
          ['Goodbye', 'Good-bye', 'Good bye', 'Bye', 'Bye-bye', 'Bye bye'],
          'Можно сказать Goodbye или коротко Bye. Hello и Hi — для встречи.',
          placeholder,
        ),
      ],
    ),
    makeLesson(
      'Числа от 1 до 20',
      [
        'Считаем: one, two, three, four, five, six, seven, eight, nine, ten. Числа 11 и 12 особые: eleven и twelve.',
        'Числа от 13 до 19 кончаются на -teen: six — sixteen, seven — seventeen. У трёх из них начало меняется: thirteen — 13, fifteen — 15, eighteen — 18. А 20 — это twenty.',
      ],
      [
        'one, two, three, four, five, six, seven, eight, nine, ten — 1, 2, 3, 4, 5, 6, 7, 8, 9, 10',
        'eleven, twelve, thirteen, fourteen, fifteen — 11, 12, 13, 14, 15',
        'sixteen, seventeen, eighteen, nineteen, twenty — 16, 17, 18, 19, 20',
      ].join('\n'),
      [
        makeMatch(
          'Соедини число и слово.',
          [
            ['3', 'three'],
            ['8', 'eight'],
            ['11', 'eleven'],
            ['20', 'twenty'],
          ],
          'Eleven надо просто запомнить: в нём нет -teen. Twenty начинается с tw, как two.',
        ),
        makeListen('Послушай и выбери число.', 'six', ['6', '16', '7', '10'], 0, 'Six — 6. В числе 16 после six слышно ещё -teen: sixteen.'),
        makeInput(
          'Сколько будет four + three? Напиши ответ английским словом.',
          ['seven'],
          '4 + 3 = 7, по-английски seven. Буква e в нём встречается дважды.',
          placeholder,
        ),
        makeListen('Послушай и выбери число.', 'fifteen', ['15', '5', '13', '14'], 0, 'Fifteen — 15. Слово похоже на five, только вместо v в нём f.'),
        makeTrueFalse('Nineteen больше, чем seventeen, на два.', true, 'Nineteen — 19, seventeen — 17. Разница — 2.'),
        makeGap(
          'Какого числа не хватает?',
          'sixteen, seventeen, ___, nineteen',
          ['eighteen', 'eight', 'twelve', 'twenty'],
          0,
          'Между 17 и 19 стоит 18, eighteen. Eight — это 8: в нём нет -teen.',
        ),
      ],
    ),
    makeLesson(
      'Цвета',
      [
        'Цвет стоит перед предметом: red apple — «красное яблоко». Цвет по-английски не меняется: и «зелёный», и «зелёная», и «зелёные» — всё это green.',
        'Об одном предмете говори с a: a green bag — «зелёная сумка». Запомни ещё: blue — «синий», yellow — «жёлтый», black — «чёрный», white — «белый».',
      ],
      ['red, green, blue — красный, зелёный, синий', 'yellow, black, white — жёлтый, чёрный, белый', 'a black cat — чёрная кошка'].join('\n'),
      [
        makeMatch(
          'Соедини слово и перевод.',
          [
            ['red', 'красный'],
            ['blue', 'синий'],
            ['yellow', 'жёлтый'],
            ['white', 'белый'],
          ],
          'Red — цвет спелого помидора, yellow — лимона, white — снега, blue — моря.',
        ),
        makeListen(chooseMeaning, 'black', ['чёрный', 'синий', 'белый', 'зелёный'], 0, 'Black — чёрный. Blue тоже начинается с bl, но это синий.'),
        makeBuild('Собери фразу «белая кошка».', ['a', 'white', 'cat'], ['a', 'cats'], 'Порядок такой: a, цвет, предмет. Кошка одна, поэтому cat без s.', {
          say: 'a white cat',
          sayLang: 'en-US',
        }),
        makeChoice(
          'Как сказать «жёлтая сумка»?',
          ['a yellow bag', 'a white bag', 'a yellow cat', 'a white cat'],
          0,
          'Yellow — жёлтый, bag — сумка. White — это белый.',
        ),
        makeInput('Какого цвета весенняя трава? Напиши одно английское слово.', ['green'], 'Трава зелёная — green. В слове две e.', placeholder),
        makeSort(
          'Раздели слова по группам.',
          ['Цвета', 'Числа'],
          [
            ['blue', 0],
            ['black', 0],
            ['eight', 1],
            ['twelve', 1],
          ],
          'Blue и black — синий и чёрный. Eight и twelve — 8 и 12.',
        ),
      ],
    ),
    makeLesson(
      'To be: am, is, are',
      [
        'По-русски мы говорим «я дома» без глагола. По-английски глагол обязателен: I am at home. Формы три: I am; he is, she is, it is; you are, we are, they are. Об одной сестре — is, о друзьях — are.',
        'He — «он», she — «она», we — «мы», they — «они». В разговоре глагол сокращают: I’m, she’s, they’re. Для отрицания добавь not: I’m not a doctor («я не врач»).',
      ],
      ['I am a student. → Я студент.', 'She is a doctor. → Она врач.', 'They are my friends. → Они мои друзья.'].join('\n'),
      [
        makeMatch(
          'Соедини местоимение и форму глагола.',
          [
            ['I', 'am'],
            ['she', 'is'],
            ['they', 'are'],
          ],
          'Am бывает только с I. She — одна, поэтому is, а they — это несколько человек: are.',
        ),
        makeGap(
          fill,
          'My friends are at home, and I ___ at school.',
          ['am', 'are', 'is', 'be'],
          0,
          'Во второй части говорят о себе: I, а с ним только am. Are относится к друзьям.',
        ),
        makeBuild('Собери фразу «Ты мой друг».', ['You', 'are', 'my', 'friend'], ['is', 'am'], 'С you всегда are, даже если говоришь с одним человеком.', {
          say: 'You are my friend.',
          sayLang: 'en-US',
        }),
        makeListen(
          chooseMeaning,
          'We are at home.',
          ['Мы дома.', 'Они дома.', 'Она дома.', 'Я дома.'],
          0,
          'We — «мы». С they тоже говорят are, поэтому слушай первое слово.',
        ),
        makeTrueFalse('He’s my friend и He is my friend значат одно и то же.', true, 'He’s — это he is, сказанное коротко. Смысл не меняется.'),
        makeChoice(
          'Сардор — врач. Как его сестра скажет это о нём?',
          ['He’s a doctor.', 'She’s a doctor.', 'I’m a doctor.', 'They’re doctors.'],
          0,
          'О брате говорят he, коротко he’s. I’m a doctor Сардор скажет о себе.',
        ),
      ],
    ),
  ],
  [
    'What’s your name? — «Как тебя зовут?»',
    'От 13 до 19 числа кончаются на -teen',
    'Цвет стоит перед предметом: a red apple',
    'I am, she is, they are: глагол пропускать нельзя',
  ],
);

const screensAndTalk = makeUnit(
  'Screens and small talk',
  [
    makeLesson(
      'Слова на экране',
      [
        'Screen — «экран», keyboard — «клавиатура», а mouse — и компьютерная мышь, и мышка в поле. Кнопка, на которую нажимают, — button.',
        'File — «файл», он лежит в папке, а папка — это folder. Ссылка — link, пароль — password. New на кнопке значит «новый»: New file создаёт новый файл.',
      ],
      ['screen — экран', 'keyboard — клавиатура', 'button — кнопка', 'folder — папка', 'password — пароль'].join('\n'),
      [
        makeMatch(
          'Соедини слово и перевод.',
          [
            ['screen', 'экран'],
            ['keyboard', 'клавиатура'],
            ['button', 'кнопка'],
            ['folder', 'папка'],
          ],
          'Keyboard — это доска (board) с клавишами (key). Button — одна кнопка.',
        ),
        makeListen(chooseMeaning, 'link', ['ссылка', 'файл', 'экран', 'пароль'], 0, 'Link — ссылка: нажмёшь на неё, и откроется другая страница.'),
        makeChoice(
          'На сайте есть поле New name. Что в него вводят?',
          ['новое имя', 'новый пароль', 'старое имя', 'старый пароль'],
          0,
          'New — «новый», name — «имя». Пароль обозначили бы словом password.',
        ),
        makeInput(
          'Она лежит рядом с клавиатурой, а её тёзка любит сыр. Напиши это слово по-английски.',
          ['mouse', 'computer mouse'],
          'Это мышь — mouse. Слово одно и для зверька, и для устройства.',
          placeholder,
        ),
        makeTrueFalse('Кнопка New folder создаёт новый файл.', false, 'Folder — папка, значит, появится новая папка. Файл создаёт кнопка New file.'),
        makeListen('Послушай и выбери слово.', 'keyboard', ['keyboard', 'password', 'folder', 'button'], 0, 'Слышно key и board: keyboard, «клавиатура».'),
      ],
    ),
    makeLesson(
      'Команды на кнопках',
      [
        'Команда — это просто глагол: Open! («Открой!») Остальные такие же короткие: close — «закрыть», save — «сохранить», delete — «удалить», send — «отправить», copy — «скопировать».',
        'Глагол стоит первым, за ним то, с чем надо что-то сделать: Close the file («закрой файл»). Для вежливости добавь please: Send the photo, please.',
      ],
      ['Open the folder. — Открой папку.', 'Save the file. — Сохрани файл.', 'Send the photo, please. — Отправь фото, пожалуйста.'].join('\n'),
      [
        makeMatch(
          'Соедини глагол и перевод.',
          [
            ['open', 'открыть'],
            ['save', 'сохранить'],
            ['delete', 'удалить'],
            ['send', 'отправить'],
          ],
          'Save и delete — противоположности: одна команда сохраняет файл, другая удаляет.',
        ),
        makeBuild('Собери фразу «Закрой файл».', ['Close', 'the', 'file'], ['open', 'save'], 'Команда начинается с глагола: Close. Open значит «открой».', {
          say: 'Close the file.',
          sayLang: 'en-US',
        }),
        makeListen(
          chooseMeaning,
          'Copy the link.',
          ['Скопируй ссылку.', 'Открой ссылку.', 'Отправь ссылку.', 'Удали ссылку.'],
          0,
          'Copy похоже на слово «копия»: скопируй.',
        ),
        makeChoice(
          'Файл больше не нужен и только занимает место. Какую кнопку нажать?',
          ['Delete', 'Save', 'Close', 'Open'],
          0,
          'Delete удалит файл. Close только закроет его, и место не освободится.',
        ),
        makeGap(
          fill,
          '___ the photo to my sister, please.',
          ['Send', 'Save', 'Close', 'Open'],
          0,
          'To my sister — «моей сестре». Ей фото можно отправить: send.',
        ),
        makeInput('Какая команда противоположна close? Напиши одно английское слово.', ['open'], 'Close — закрыть, а open — открыть.', placeholder),
      ],
    ),
    makeLesson(
      'Дни недели и время',
      [
        'Понедельник — Monday, вторник — Tuesday, среда — Wednesday, четверг — Thursday, пятница — Friday, суббота — Saturday, воскресенье — Sunday. Дни пишут с большой буквы, а «в понедельник» — on Monday.',
        'Который час? — What time is it? Если час ровный, ответь с o’clock: It’s nine o’clock («девять часов»). Сегодня — today, завтра — tomorrow.',
      ],
      [
        'Monday, Tuesday, Wednesday — понедельник, вторник, среда',
        'Thursday, Friday — четверг, пятница',
        'Saturday, Sunday — суббота, воскресенье',
        'It’s nine o’clock. — Девять часов.',
      ].join('\n'),
      [
        makeMatch(
          'Соедини день и перевод.',
          [
            ['Monday', 'понедельник'],
            ['Wednesday', 'среда'],
            ['Friday', 'пятница'],
            ['Sunday', 'воскресенье'],
          ],
          'Все дни кончаются на -day. В Wednesday первая d не слышна: «уэнздэй».',
        ),
        makeListen(
          chooseMeaning,
          'Thursday',
          ['четверг', 'вторник', 'суббота', 'пятница'],
          0,
          'Thursday — четверг. Tuesday («вторник») звучит похоже, но начинается с «тью».',
        ),
        makeGap(
          'Какого дня не хватает?',
          'Thursday, ___, Saturday',
          ['Friday', 'Sunday', 'Monday', 'Wednesday'],
          0,
          'Между четвергом и субботой — пятница, Friday. Wednesday, среда, идёт перед четвергом.',
        ),
        makeTrueFalse('Сегодня Monday. Значит, завтра будет Wednesday.', false, 'После Monday идёт Tuesday, вторник. Wednesday наступит послезавтра.'),
        makeBuild(
          'Собери фразу «Мой урок в пятницу».',
          ['My', 'lesson', 'is', 'on', 'Friday'],
          ['in', 'are'],
          'Перед днём недели стоит on: on Friday. In не подходит, хотя по-русски тут «в».',
          { say: 'My lesson is on Friday.', sayLang: 'en-US' },
        ),
        makeListen(
          chooseMeaning,
          'It’s ten o’clock.',
          ['Десять часов.', 'Два часа.', 'Семь часов.', 'Двенадцать часов.'],
          0,
          'Ten — десять. Двенадцать — twelve, а два — two.',
        ),
      ],
    ),
    makeLesson(
      'Первый разговор',
      [
        'Откуда ты? — Where are you from? Ответ: I’m from Tashkent. Сколько тебе лет? — How old are you? Ответ: I’m twelve. Возраст называют с am, слово have здесь не нужно.',
        'Что тебе нравится? — What do you like? Ответ: I like music («мне нравится музыка»). За помощь благодари: Thank you или Thanks. На это отвечают: You’re welcome! («Пожалуйста!»)',
      ],
      ['A: Where are you from?', 'B: I’m from Tashkent. How old are you?', 'A: I’m twelve. What do you like?', 'B: I like music and football.'].join('\n'),
      [
        makeChoice(
          'Тебя спрашивают: How old are you? Что ответить?',
          ['I’m eleven.', 'I’m from Bukhara.', 'I’m Aziza.', 'I’m a student.'],
          0,
          'How old — вопрос о возрасте, и отвечают на него с am, без have: I’m eleven. I’m from Bukhara говорит о городе.',
        ),
        makeBuild('Собери фразу «Я из Самарканда».', ['I', 'am', 'from', 'Samarkand'], ['is', 'where'], '«Из» — from, а с I всегда am.', {
          say: 'I am from Samarkand.',
          sayLang: 'en-US',
        }),
        makeListen(
          chooseMeaning,
          'I like football.',
          ['Мне нравится футбол.', 'Я из Самарканда.', 'Мне двенадцать лет.', 'Меня зовут Тимур.'],
          0,
          'I like — «мне нравится». О возрасте и городе говорят с I’m.',
        ),
        makeMatch(
          'Соедини вопрос и ответ.',
          [
            ['Where are you from?', 'I’m from Khiva.'],
            ['How old are you?', 'I’m fifteen.'],
            ['What’s your name?', 'My name is Aziza.'],
            ['What do you like?', 'I like tea.'],
          ],
          'Where спрашивает о месте, How old — о возрасте, а в ответе на What do you like? повторяется like.',
        ),
        makeListen(
          'Послушай и выбери ответ.',
          'Thank you!',
          ['You’re welcome!', 'Nice to meet you!', 'I’m from Tashkent.', 'Good morning!'],
          0,
          'На «спасибо» отвечают You’re welcome! Nice to meet you говорят при знакомстве.',
        ),
        makeInput(
          'Тебе помогли. Напиши «спасибо» по-английски.',
          ['Thank you', 'Thank you very much', 'Thank you so much', 'Thanks', 'Thanks a lot'],
          'Thank you подходит всегда, Thanks — короче и проще, для друзей.',
          placeholder,
        ),
      ],
    ),
  ],
  [
    'screen, keyboard, folder — «экран», «клавиатура», «папка»',
    'Команда начинается с глагола: Open the file',
    'What time is it? — «Который час?»',
    'Where are you from? — «Откуда ты?»',
  ],
);

const course: Course = {
  id: 'english',
  units: [firstWords, screensAndTalk, ...englishStarterUnits('ru')],
};

export default course;
