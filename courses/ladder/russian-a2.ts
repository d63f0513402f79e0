import type { LadderLevel } from '../../app/content/ladder';

const level: LadderLevel = {
  track: 'russian',
  units: [
    {
      t: 'Вчера и завтра | Yesterday and tomorrow',
      l: [
        {
          t: 'Прошедшее время | The past tense',
          th: [
            'O‘tgan zamon (прошедшее время) oson: fe’l oxiridagi **-ть** o‘rniga **-л** qo‘yasan: гулять («sayr qilmoq») — **гулял**. O‘zbekchada fe’l oxiri gap «men» yoki «u» haqida ekanini bildiradi, ruschada esa erkak yoki ayol haqida ekanini. Erkak **я гулял** deydi, ayol **я гуляла**. Ko‘pchilik bo‘lsa, **-ли**: **мы гуляли**. | The past tense is easy: take off **-ть** and add **-л**: гулять, to go for a walk, becomes **гулял**. The ending doesn’t say “I” or “he” but whether it is a man or a woman. A man says **я гулял**, a woman **я гуляла**. Several people take **-ли**: **мы гуляли**.',
            'Hozirgi zamonda «bo‘lmoq» fe’li tushib qoladi, o‘tgan zamonda esa qaytadi: **он был, она была, оно было, они были**. **Она дома** — u uyda. **Она была дома** — u uyda edi. | The present has no word for “is”, but the past brings it back: **он был, она была, оно было, они были**. **Она дома** is “she is at home”, **Она была дома** “she was at home”.',
          ],
          w: `
            я работал | men ishladim (erkak) | I worked (said by a man)
            я работала | men ishladim (ayol) | I worked (said by a woman)
            мы работали | biz ishladik | we worked
            он был болен | u kasal edi | he was ill
            она была в гостях | u mehmonda edi | she was visiting friends
            весь вечер | butun oqshom | all evening
            на прошлой неделе | o‘tgan hafta | last week
            недавно | yaqinda (bo‘lib o‘tgan) | recently
          `,
          b: [
            'Akam kasal edi | My brother was ill',
            'Мой брат был болен',
            'была были',
            'Брат — он, shuning uchun o‘tgan zamonda был deyiladi. | Брат is он, so the past is был.',
          ],
          g: [
            ['Вчера Камила ___ на свадьбе.', ['была', 'был', 'было', 'были'], 'Камила — она, shuning uchun была. | Камила is она, so it is была.'],
            [
              'Вчера мы долго ___ старые фотографии.',
              ['смотрели', 'смотрел', 'смотрела', 'смотреть'],
              'Мы — ko‘pchilik, o‘tgan zamonda -ли keladi: смотрели. | Мы is several people, and the past takes -ли: смотрели.',
            ],
          ],
        },
        {
          t: 'Будущее время | The future tense',
          th: [
            'Ish davom etsa yoki takrorlansa, **быть** fe’lining kelasi zamonini olib, yoniga ikkinchi fe’lni asl shaklida qo‘yasan: **я буду ждать** — kutaman. Barcha shakllari: **я буду, ты будешь, он будет, мы будем, вы будете, они будут**. | For something that will go on or happen again, take the future of **быть** and the base form: **я буду ждать**, “I’ll be waiting”. All its forms: **я буду, ты будешь, он будет, мы будем, вы будете, они будут**.',
            'Ish bir marta qilinib, oxiriga yetsa, tugallangan tur (совершенный вид) kerak. Uning kelasi zamoni bitta so‘z: **я напишу** — yozib qo‘yaman. **Буду** bunday fe’l bilan kelmaydi: «буду напишу» deyilmaydi. | For one action that gets finished, Russian has perfective verbs. Their future is a single word: **я напишу**, “I’ll write it”. They never go with **буду**: nobody says «буду напишу».',
          ],
          w: `
            я буду ждать | men kutib turaman | I’ll be waiting
            мы будем готовить | biz ovqat pishiramiz | we’ll be cooking
            я позвоню | men telefon qilaman | I’ll call
            я куплю билеты | men chipta olaman | I’ll buy the tickets
            через неделю | bir haftadan keyin | in a week
            завтра утром | ertaga ertalab | tomorrow morning
            скоро | tez orada | soon
            в следующем году | kelasi yili | next year
          `,
          b: [
            'Bolalar ruscha gapiradi (kelasi zamon) | The children will be speaking Russian',
            'Дети будут говорить по-русски',
            'говорили буду',
            'Дети — ular: будут. Undan keyin fe’l asl shaklida turadi: говорить. | Дети are “they”, so it is будут, and the verb after it stays in its base form: говорить.',
          ],
          g: [
            ['Летом мы ___ жить у бабушки.', ['будем', 'буду', 'будут', 'были'], 'Мы bilan будем deyiladi. | With мы the form is будем.'],
            [
              'Сейчас я на уроке. Завтра утром я тебе ___.',
              ['позвоню', 'позвонил', 'звонил', 'звонила'],
              'Gap ertaga haqida, faqat позвоню kelasi zamonda. | It is about tomorrow, and only позвоню is in the future.',
            ],
          ],
        },
        {
          t: 'Винительный падеж: вижу кого? что? | The accusative: whom? what?',
          th: [
            'O‘zbekcha **-ni** ruschada tushum kelishigi (винительный падеж) bo‘ladi. **-а** o‘rniga **-у** keladi: мама — **жду маму**, машина — **вижу машину**. Yonidagi sifat ham o‘zgaradi: **новая машина** — **вижу новую машину**. | The thing you see, buy or love stands in the accusative case. **-а** turns into **-у**: мама, but **жду маму**; машина, but **вижу машину**. The adjective changes too: **новая машина**, but **вижу новую машину**.',
            'So‘z undosh bilan tugasa, jonli yoki jonsizligiga qaraysan. Narsa o‘zgarmaydi: **вижу дом**. Odam yoki hayvon nomi **-а** oladi: **вижу брата**. **-о** bilan tugaganlar ham o‘zgarmaydi: **вижу окно**. | With a noun that ends in a consonant, Russian asks whether it is alive. Things don’t change: **вижу дом**. People and animals take **-а**: **вижу брата**. Nouns in **-о** stay as they are: **вижу окно**.',
          ],
          w: `
            Мы ждём врача | Shifokorni kutyapmiz | We’re waiting for the doctor
            Она купила машину | U mashina sotib oldi | She bought a car
            Он моет окно | U deraza yuvyapti | He’s washing the window
            Я забыл телефон | Telefonimni unutibman | I forgot my phone
            Ты знаешь Тимура? | Temurni taniysanmi? | Do you know Temur?
            Я слушаю музыку | Musiqa eshityapman | I’m listening to music
            Мы смотрим фильм | Film ko‘ryapmiz | We’re watching a film
            Дети кормят кота | Bolalar mushukka ovqat beryapti | The children are feeding the cat
          `,
          b: [
            'Yangi sumka sotib ol | Buy a new bag',
            'Купи новую сумку',
            'новая сумка',
            'Nimani? — новую сумку: -ая o‘rniga -ую, -а o‘rniga -у keladi. | What you buy stands in the accusative: -ая turns into -ую and -а into -у.',
          ],
          g: [
            [
              'К празднику Азиз купил нов___ рубашку.',
              ['ую', 'ая', 'ой', 'ый'],
              'Рубашка — она, tushum kelishigida sifat -ую oladi: новую рубашку. | Рубашка is она, and in the accusative its adjective takes -ую: новую рубашку.',
            ],
            ['На вокзале сын обнял ___.', ['маму', 'мама', 'маме', 'мамой'], 'O‘g‘il kimni quchoqladi? — маму. | Whom did the son hug? Маму.'],
          ],
        },
      ],
    },
    {
      t: 'В магазине и на улице | In the shop and in the street',
      l: [
        {
          t: 'Родительный падеж: нет и много | The genitive: none and plenty',
          th: [
            'Biror narsa yo‘qligini **нет** bildiradi, undan keyin qaratqich kelishigi (родительный падеж) keladi. Undosh bilan tugagan so‘z **-а** oladi: хлеб — **нет хлеба**. **-а** o‘rniga **-ы** yoki **-и** keladi: вода — **нет воды**. **Время** so‘zi alohida: **нет времени**. | **Нет** says that something isn’t there, and the noun after it stands in the genitive case. A noun that ends in a consonant adds **-а**: хлеб, but **нет хлеба**. **-а** turns into **-ы** or **-и**: вода, but **нет воды**. **Время** (“time”) is special: **нет времени**.',
            'Miqdordan keyin ham shu kelishik turadi: **много, мало** («kam») yoki idish nomi. **Много хлеба** — ko‘p non, **стакан сока** — bir stakan sharbat. **-о** ham **-а** bo‘ladi: мясо — **кило мяса**. | The same case follows an amount: **много** (“a lot”), **мало** (“little”) or a container. **Много хлеба** is “a lot of bread”, **стакан сока** “a glass of juice”. **-о** turns into **-а** as well: мясо (“meat”), but **кило мяса**.',
          ],
          w: `
            У меня есть вопрос | Savolim bor | I have a question
            Совсем нет свободного времени | Bo‘sh vaqt umuman yo‘q | There’s no free time at all
            У тебя есть ручка? | Ruchkang bormi? | Do you have a pen?
            У меня нет денег | Pulim yo‘q | I have no money
            много работы | ko‘p ish | a lot of work
            бутылка воды | bir shisha suv | a bottle of water
            чашка чая | bir piyola choy | a cup of tea
            килограмм риса | bir kilo guruch | a kilo of rice
          `,
          b: [
            'Bo‘sh vaqt umuman yo‘q | There’s no free time at all',
            'Совсем нет свободного времени',
            'время есть',
            'Нет so‘zidan keyin qaratqich kelishigi keladi: время — времени. | The genitive follows нет: время becomes времени.',
          ],
          g: [
            [
              'Поговорим завтра: сегодня у меня нет ___.',
              ['времени', 'время', 'временем', 'времена'],
              'Нет so‘zidan keyin qaratqich kelishigi kerak: времени. | Нет calls for the genitive: времени.',
            ],
            [
              'Перед сном Лола пьёт стакан ___.',
              ['молока', 'молоко', 'молоку', 'молоком'],
              'Stakandagi narsa qaratqich kelishigida turadi: стакан молока. | What is in the glass stands in the genitive: стакан молока.',
            ],
          ],
        },
        {
          t: 'В магазине | In the shop',
          th: [
            'Narxni **Сколько это стоит?** deb so‘raysan. Bozorda boshqacha ham so‘rashadi: **Сколько за этот арбуз?** Bu yerda **за** bilan tushum kelishigi keladi: эта дыня — **за эту дыню** («bu qovunga»). Narx baland — **дорого**, past — **дёшево**. | To ask a price, say **Сколько это стоит?** At markets you also hear **Сколько за этот арбуз?**, “how much for this watermelon?” Here **за** takes the accusative: эта дыня (“this melon”), but **за эту дыню**. A high price is **дорого**, a low one **дёшево**.',
            'Pulni kassada (**касса**) to‘laysan. Qaytim — **сдача**, chek — **чек**. Nima bilan to‘lashingni vosita kelishigi (творительный падеж) aytadi: карта — **платить картой**. Hozircha buni tayyor ibora qilib yodla. | You pay at the **касса**, get your **сдача** back and keep the **чек**. What you pay with stands in the instrumental case: карта, but **платить картой**. For now, learn that as a ready phrase.',
          ],
          w: `
            касса | kassa | checkout
            сдача | qaytim | change (money back)
            чек | chek | receipt
            скидка | chegirma | discount
            дорого | qimmat | expensive
            дёшево | arzon | cheap
            платить картой | karta bilan to‘lamoq | to pay by card
            Сколько это стоит? | Bu qancha turadi? | How much is it?
          `,
          b: [
            'Bu kitobga qancha so‘raysiz? | How much for this book?',
            'Сколько за эту книгу',
            'эта книги',
            'Bu yerda за bilan tushum kelishigi keladi: эта книга — за эту книгу. | Here за takes the accusative: not эта but эту книгу.',
          ],
          g: [
            [
              'Это слишком ___: у меня нет столько денег.',
              ['дорого', 'дёшево', 'вкусно', 'поздно'],
              'Pul yetmayapti, demak, narx baland: дорого. | There isn’t enough money, so the price is high: дорого.',
            ],
            ['Наличных нет. Можно заплатить ___?', ['картой', 'карта', 'карту', 'карты'], '«Karta bilan» — картой. | “By card” is картой.'],
          ],
        },
        {
          t: 'Как пройти? | Finding the way',
          th: [
            'Yo‘lni shunday so‘ra: **Извините, как пройти к музею?** **К** so‘zidan keyin joy nomining oxiri o‘zgaradi: музей — **к музею**, станция — **к станции**, площадь — **к площади**, аптека — **к аптеке**. Ko‘p so‘zda **-а** o‘rniga **-е** keladi. | Ask the way like this: **Извините, как пройти к музею?** The place changes its ending after **к**: музей, but **к музею**. Words in **-а** take **-е**: аптека, but **к аптеке**; школа, but **к школе**.',
            'Javobda yo‘nalishni eshitasan: **прямо** — to‘g‘riga, **налево** — chapga, **направо** — o‘ngga. **Идите прямо, потом налево**. Uzoqligini **близко** («yaqin») yoki **далеко** («uzoq») bildiradi. | In the answer you will hear a direction: **прямо** is straight on, **налево** to the left, **направо** to the right. **Идите прямо, потом налево**. And you may learn whether it is **близко**, near, or **далеко**, far.',
          ],
          w: `
            налево | chapga | to the left
            направо | o‘ngga | to the right
            прямо | to‘g‘riga | straight on
            далеко | uzoq | far
            близко | yaqin | near
            остановка | bekat | bus stop
            перекрёсток | chorraha | crossroads
            Как пройти на рынок? | Bozorga qanday boraman? | How do I get to the market?
          `,
          b: [
            'Bekatga qanday boraman? | How do I get to the bus stop?',
            'Как пройти к остановке',
            'проходит остановки',
            'К so‘zidan keyin остановка -е oladi: к остановке. | After к, остановка takes -е: к остановке.',
          ],
          g: [
            [
              'Никуда не поворачивайте, идите ___ до светофора.',
              ['прямо', 'налево', 'направо', 'далеко'],
              'Hech qayoqqa burilmasang, yo‘ling to‘g‘riga: прямо. | If you don’t turn anywhere, you go straight on: прямо.',
            ],
            [
              'Такси не нужно: аптека ___, три минуты пешком.',
              ['близко', 'далеко', 'дорого', 'поздно'],
              'Uch daqiqalik yo‘l — yaqin: близко. | Three minutes on foot is near: близко.',
            ],
          ],
        },
        {
          t: 'Глаголы на -ся | Verbs in -ся',
          th: [
            '**-ся** odam ishni o‘ziga qilayotganini bildiradi, o‘zbekchadagi **-in** kabi: **мыть** — yuvmoq, **мыться** — yuvinmoq. **Одевать** — kiyintirmoq, **одеваться** — kiyinmoq. Unlidan keyin **-сь** yoziladi: **я моюсь, ты моешься, он моется, мы моемся, вы моетесь, они моются**. | **-ся** turns the action back on the person: **мыть** is to wash something, **мыться** to wash yourself. **Одевать** is to dress a child, **одеваться** to get dressed. After a vowel it is **-сь**: **я моюсь, ты моешься, он моется, мы моемся, вы моетесь, они моются**.',
            'Ba’zi fe’llar faqat **-ся** bilan ishlatiladi: **улыбаться** — jilmaymoq, **смеяться** — kulmoq. **Учиться** — o‘qish, masalan, maktabda. «Sport bilan shug‘ullanmoq» — **заниматься спортом**. | Some verbs can’t live without **-ся**: **улыбаться** is to smile, **смеяться** to laugh. **Учиться** is to study, for example at school. To do sport is **заниматься спортом**.',
          ],
          w: `
            просыпаться | uyg‘onmoq | to wake up
            умываться | yuz-qo‘l yuvmoq | to wash your face
            улыбаться | jilmaymoq | to smile
            учиться | o‘qimoq (maktabda) | to study, to be a student
            смеяться | kulmoq | to laugh
            купаться | cho‘milmoq | to go for a swim
            заниматься спортом | sport bilan shug‘ullanmoq | to do sport
            Я просыпаюсь в семь | Soat yettida uyg‘onaman | I wake up at seven
          `,
          b: [
            'Bolalar uyg‘onib, kula boshladi | The children woke up and started laughing',
            'Дети проснулись и начали смеяться',
            'смеётся проснулась',
            'Ko‘pchilik haqida проснулись deyiladi, начали fe’lidan keyin esa asl shakl keladi: смеяться. | Several people проснулись, and after начали the verb stays in its base form: смеяться.',
          ],
          g: [
            [
              'Мы с Тимуром ___ в одном классе.',
              ['учимся', 'учусь', 'учится', 'учим'],
              'Мы bilan учимся deyiladi. Учим esa nimanidir o‘rganamiz degani: учим слова. | With мы it is учимся. After учим comes what we are learning: учим слова.',
            ],
            [
              'На всех фотографиях Камила ___.',
              ['улыбается', 'улыбаются', 'улыбаюсь', 'улыбаться'],
              'Камила — она, shuning uchun улыбается. | Камила is она, so it is улыбается.',
            ],
          ],
          q: [
            [
              'Bola o‘zi kiyinyapti. «Kiyinmoq» ruscha nima bo‘ladi? | The little boy is getting dressed on his own. What is “to get dressed”?',
              ['одеваться', 'одевать', 'раздеваться', 'надевать'],
              'O‘zi kiyinsa, одеваться. Раздеваться esa «yechinmoq» degani. | To get dressed yourself is одеваться. Раздеваться is the opposite, to get undressed.',
            ],
          ],
          tf: [
            [
              '«Мама моет» va «Мама моется» bir xil ma’noni bildiradi. | «Мама моет» and «Мама моется» mean the same.',
              false,
              'Моет — biror narsani, masalan, idish yuvyapti. Моется — o‘zi yuvinyapti. | Моет: she is washing something, the dishes for example. Моется: she is washing herself.',
            ],
          ],
        },
      ],
    },
  ],
};

export default level;
