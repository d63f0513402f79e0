import {
  type Course,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeMatch,
  makeMulti,
  makeOrder,
  makeSort,
  makeTrueFalse,
  makeUnit,
} from '../../app/content/dsl';

const firstCommits = makeUnit('Birinchi kommitlar', [
  makeLesson(
    'Git nimaga kerak',
    [
      'Referat, referat-2, referat-oxirgi, referat-eng-oxirgi: tanishmi? Gitga bitta papka yetadi, u papkaning butun tarixini eslab qoladi: nima o‘zgardi, qachon va kim o‘zgartirdi. Bunday dasturlar versiyalarni boshqarish tizimi deyiladi. Papka tarixi bilan birga — repozitoriy, loyihaning har bir saqlangan holati — kommit. Istagan kommitga qaytsa bo‘ladi.',
      'Jamoada ishlash ham oson: har kimning o‘z tarmog‘i (branch), ya’ni alohida ish yo‘li bor, keyin Git natijalarni birlashtiradi. Koddagi xatolarni esa u tuzatmaydi. Git kompyuteringda internetsiz ham ishlaydi. GitHub — repozitoriylar internetda turadigan sayt, jamoa ularni o‘sha yerda ko‘radi.',
    ],
    `repozitoriy: loyiha papkasi va uning butun tarixi
kommit: loyihaning izoh bilan saqlangan holati
tarmoq (branch): alohida ish yo‘li`,
    [
      makeChoice(
        'To‘rt do‘st kitob yozyapti. Lolaning dasturi imlo xatolarini topadi, Temurniki matnni internetga qo‘yadi, Azizaniki matnning har bir versiyasini eslab qoladi, Jasurniki so‘zlarni sanaydi. Kimning dasturi Gitga o‘xshaydi?',
        ['Azizaniki', 'Lolaniki', 'Temurniki', 'Jasurniki'],
        0,
        'Git ham har bir versiyani eslab qoladi: u versiyalarni boshqarish tizimi. Loyihani internetga qo‘yish GitHubning ishi, xatolarni esa Git qidirmaydi.',
      ),
      makeChoice(
        'Jasurning stolida to‘rtta fleshka turibdi. Qizilida saytining bugungi holati bor. Ko‘kida saytning site-1 dan site-10 gacha o‘nta nusxasi bor. Yashilida sayt va uning hamma kommitlari bor. Oqida kommitlar ro‘yxati va sanalari bor. Repozitoriy qaysi fleshkada?',
        ['Yashilida', 'Qizilida', 'Ko‘kida', 'Oqida'],
        0,
        'Repozitoriy — papka va uning butun tarixi: unda fayllar ham, kommitlar ham bo‘ladi. O‘nta nusxa esa nima o‘zgarganini va kim o‘zgartirganini aytmaydi.',
      ),
      makeTrueFalse(
        'Azizaning noutbukida Git bor, lekin GitHubda akkaunti yo‘q. Demak, u hozircha kommit qila olmaydi.',
        false,
        'Kommit noutbukning o‘zida saqlanadi. GitHub Azizaga kommitlarini boshqalarga ko‘rsatmoqchi bo‘lganda kerak bo‘ladi.',
      ),
      makeMatch(
        'Har bir so‘zning ma’nosini top',
        [
          ['repozitoriy', 'loyiha va uning butun tarixi'],
          ['kommit', 'bitta saqlangan holat'],
          ['tarmoq (branch)', 'alohida ish yo‘li'],
          ['GitHub', 'jamoalar loyihasi turadigan sayt'],
        ],
        'Kommitlar tarmoqlarda yig‘iladi, tarmoqlar repozitoriyda turadi, repozitoriyni esa GitHubga qo‘ysa bo‘ladi.',
      ),
      makeMulti(
        'Sardor o‘yin yozyapti va uni Gitda saqlaydi. Git unga nimada yordam beradi?',
        [
          'Kecha nima o‘zgarganini ko‘rishda',
          'O‘tgan haftadagi versiyani qaytarishda',
          'Do‘sti bilan ishini birlashtirishda',
          'O‘yin qoidalaridagi xatoni tuzatishda',
        ],
        [0, 1, 2],
        'Git eslab qoladi va birlashtiradi, lekin o‘yin qanday bo‘lishi kerakligini bilmaydi. Xatosi yo‘q eski versiyani esa qaytarib bera oladi.',
      ),
      makeGap(
        'Gapni to‘ldir',
        'Juma kuni Malika saytini «Chegirmadan oldin» degan izoh bilan saqladi, dushanba kuni shu holatga qaytsa bo‘ladi. Gitda bunday saqlangan holat ___ deyiladi.',
        ['kommit', 'repozitoriy', 'arxiv', 'papka'],
        0,
        'Kommit — bitta saqlangan holat. Repozitoriy esa papkaning o‘zi va undagi hamma kommitlar.',
      ),
    ],
  ),
  makeLesson(
    'Birinchi kommit',
    [
      'git init buyrug‘i oddiy papkani repozitoriyga aylantiradi. Papka ichida yashirin .git papkasi paydo bo‘ladi, tarix o‘sha yerda turadi. git status esa qaysi fayllar yangi, qaysilari o‘zgarganini ko‘rsatadi.',
      'Saqlash do‘kondagidek ikki qadamda bo‘ladi. Avval git add o‘zgarishlarni savatga soladi, bu savat indeks deyiladi. Keyin git commit savatdagini tarixga yozadi, boshqa hech narsani emas. -m dan keyin izoh yoziladi: nima o‘zgardi va nima uchun, qisqa qilib.',
    ],
    `git init
git status
git add index.html
git commit -m "Bosh sahifa qo‘shildi"`,
    [
      makeChoice(
        'Bu papkalarning hech biri hali repozitoriy emas. photos papkasida git status, recipes papkasida git commit, songs papkasida git init, notes papkasida git add deb yozding. Endi qaysi papka repozitoriy bo‘ldi?',
        ['songs', 'photos', 'recipes', 'notes'],
        0,
        'init — initialize, ya’ni «tayyorlamoq» so‘zining boshi: buyruq papkani Git uchun tayyorlaydi. Qolgan uchtasi faqat repozitoriy bor joyda ishlaydi.',
      ),
      makeOrder(
        'Repozitoriyda menu.html fayli paydo bo‘ldi. Avval nima o‘zgarganini ko‘r, keyin faylni tarixga yoz. Buyruqlarni tartib bilan ter',
        ['git status', 'git add menu.html', 'git commit -m Menu'],
        'Avval ko‘rasan, keyin tanlaysan, so‘ng yozasan. Fayl tanlanmaguncha yozadigan narsa yo‘q.',
      ),
      makeChoice(
        'Oxirgi kommitda choy 4 000 so‘m. Lola narxni 5 000 qilib, git add menu.html deb yozdi. Keyin 6 000 qilib, yana git add menu.html deb yozdi. So‘ng 7 000 qildi va faylni faqat saqlab qo‘ydi. git add keyingi kommitga qaysi narxni tanlagan?',
        ['6 000', '4 000', '5 000', '7 000'],
        0,
        'git add faylni o‘sha paytdagi holida oladi, shuning uchun ikkinchisi birinchisining o‘rniga o‘tdi. 7 000 faylda bor, lekin unga yana bitta git add kerak.',
      ),
      makeGap(
        'menu.html fayli git add bilan tanlangan. style.css ham o‘zgargan, lekin hali tayyor emas. Faqat menyuni izoh bilan yangi kommitga yoz',
        'git commit ___ "Menu"',
        ['-m', '-am', '--amend -m', '--amend -am'],
        0,
        '-m — message, ya’ni «xabar». a harfi style.css faylini ham qo‘shib yuborardi, --amend esa yangi kommit o‘rniga oldingisini qayta yozardi.',
        true,
      ),
      makeTrueFalse(
        'Temur menu.html faylida narxni tuzatdi va kommit qilmay tushlikka ketdi. Qaytganida git status unga shu faylni eslatadi.',
        true,
        'git status oxirgi kommitdan keyin o‘zgargan hamma narsani ko‘rsatadi. Tushlik qancha cho‘zilgani unga baribir.',
      ),
      makeChoice(
        'Ilgari buyurtma summasiga yetkazish ham kirardi, endi uning pulini kuryerga alohida berishadi. Bir yildan keyin buni qaysi izohdan bilib olishadi?',
        ['Yetkazish summadan chiqarildi', 'Yetkazish summaga qo‘shildi', 'Yetkazish bepul bo‘ldi', 'Buyurtma summasi o‘zgardi'],
        0,
        'Yetkazish hozir ham pulli, faqat alohida to‘lanadi. «Summa o‘zgardi» degan izoh esa unga nima bo‘lganini aytmaydi.',
      ),
    ],
  ),
  makeLesson(
    'Tarix va ortiqcha fayllar',
    [
      'Narxlarni kim va qachon o‘zgartirdi? git log kommitlarni ko‘rsatadi: muallif, sana, izoh va xesh, ya’ni 4f2a91c kabi raqam. --oneline qo‘shsang, har bir kommit bir qatorga sig‘adi. git diff esa tarixga hali yozilmagan o‘zgarishlarni ko‘rsatadi: qaysi qator qanday edi va qanday bo‘ldi.',
      'Hamma narsa ham tarixga kerak emas. Parollar, yuklab olingan kutubxonalar (node_modules), loglar va vaqtinchalik fayllarni loyihaning bosh papkasidagi .gitignore fayliga yozib qo‘y. Git ularga e’tibor bermaydi, git add . ham ularni olmaydi. Buni birinchi kommitdan oldin qil.',
    ],
    `git log --oneline
git diff

# .gitignore fayli
node_modules/
.env
*.log`,
    [
      makeChoice(
        'Kafeda choy qimmatladi. Buni tarixga kim va qachon yozganini qaysi buyruq ko‘rsatadi?',
        ['git log', 'git status', 'git diff', 'git add'],
        0,
        'log — «jurnal»: unda har bir kommitning muallifi va sanasi bor. git status va git diff tarixga hali yozilmagan narsani ko‘rsatadi.',
      ),
      makeChoice(
        'Menyuda choy narxini o‘zgartirib, faylni saqlading. Keyin qahva narxini o‘zgartirib, yana saqlading. Hali git add ham, kommit ham qilmading. git diff qaysi narxni ko‘rsatadi?',
        ['Ikkalasini ham', 'Choy narxini', 'Qahva narxini', 'Hech birini'],
        0,
        'Yangi narxlar tarixda hali yo‘q, shuning uchun ikkalasi ham ko‘rinadi. Faylni muharrirda necha marta saqlasang ham, bu kommit emas.',
      ),
      makeTrueFalse(
        'Bazaning paroli .env faylida turibdi. Aziza birinchi kommitdan oldin .gitignore fayliga .env deb yozdi. Endi git add . bu faylni olmaydi.',
        true,
        'Hammasini birdan qo‘shsang ham, Git .gitignore ichida yozilganiga e’tibor bermaydi. Parol faqat noutbukda qoladi.',
      ),
      makeSort(
        'Loyiha papkasida shular bor. Qaysilarini .gitignore fayliga yozasan, qaysilarini repozitoriyda saqlaysan?',
        ['.gitignore fayliga', 'Repozitoriyga'],
        [
          ['parolli .env', 0],
          ['node_modules', 0],
          ['index.html', 1],
          ['README.md', 1],
        ],
        'Parollar sir, node_modules papkasini esa har kim o‘zi yuklab oladi. Sahifa va loyiha tavsifini jamoadan boshqa hech kim yozib bermaydi.',
      ),
      makeInput(
        'Git loglar va parollarga e’tibor bermasligi kerak. Ularni qaysi faylga yozasan? Fayl nomini yoz',
        ['.gitignore', 'gitignore'],
        'ignore — «e’tibor bermaslik». Boshidagi nuqta ham nomga kiradi: nuqtasiz faylni Git o‘qimaydi.',
      ),
      makeGap(
        'Loyihada yuzta kommit bor. Hammasini ko‘rsat, har biri bitta qatorda tursin',
        'git log ___',
        ['--oneline', '--oneline -1', '--stat', '--stat -1'],
        0,
        'one line — «bir qator». -1 esa yuztadan bitta kommitni qoldiradi. --stat har biriga fayllar ro‘yxatini qo‘shadi.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Hammasini joyiga qaytarish',
    [
      'Fayl buzildi, kommit esa hali qilinmagan? git restore menu.html uni oxirgi kommitdagi holiga qaytaradi. Faylni git add bilan tanlab qo‘ygan bo‘lsang, git restore --staged menu.html uni keyingi kommitdan chiqaradi, o‘zgarishlari esa qoladi.',
      'Xatoli kommit butun jamoaga yetib bordimi? git revert eskisini bekor qiladigan yangi kommit qo‘shadi, tarix butun qoladi. git reset --hard bilan ehtiyot bo‘l: u hamma fayldagi yozilmagan o‘zgarishlarni birdan o‘chiradi, Git ularni qaytara olmaydi. Keyin faqat kommitga tushganini topsa bo‘ladi.',
    ],
    `git restore menu.html            # faylni oxirgi kommitdan qaytaradi
git restore --staged menu.html   # faylni keyingi kommitdan chiqaradi
git revert 4f2a91c               # kommitni yangi kommit bilan bekor qiladi`,
    [
      makeChoice(
        'Saytning foni birinchi kommitda oq, ikkinchisida yashil. Keyin uni style.css faylida qizil qilib, faylni saqlading. Qaysi buyruq yashil fonni qaytaradi?',
        ['git restore style.css', 'git restore --staged style.css', 'git revert HEAD', 'git add style.css'],
        0,
        'restore — «tiklamoq»: fayl oxirgi kommitdan qaytadi, unda fon yashil. git revert HEAD esa yangi o‘zgarishni emas, o‘sha kommitning o‘zini bekor qiladi.',
      ),
      makeChoice(
        'Tarix eskisidan yangisiga qarab: 1d95b60 «Menyu», 4f2a91c «Narxlar», 8c03e7b «Manzil». Uni butun jamoa yuklab olgan. Narxlar xato ekan, qolgani joyida. Nima yozasan?',
        ['git revert 4f2a91c', 'git revert 1d95b60', 'git revert 8c03e7b', 'git reset --hard 1d95b60'],
        0,
        'git revert aytilgan kommitga qaytarmaydi, uning o‘zini bekor qiladi. git reset --hard 1d95b60 esa manzilni ham olib tashlardi va boshqalarda bor tarixni o‘zgartirardi.',
      ),
      makeTrueFalse(
        'Jasur bir soat index.html ustida ishladi, git add ham, kommit ham qilmadi. Keyin git reset --hard yozdi. Git bu ishni endi qaytarib bera olmaydi.',
        true,
        'Git o‘ziga yozilganini qaytaradi, bu o‘zgarishlarni esa ko‘rmagan. Ba’zan kod muharriridagi «bekor qilish» tugmasi yordam beradi.',
      ),
      makeMatch(
        'Har bir buyruq nima qilishini top',
        [
          ['git restore menu.html', 'bir fayldagi yangi ishni o‘chiradi'],
          ['git restore --staged menu.html', 'faylni keyingi kommitdan chiqaradi'],
          ['git revert 4f2a91c', 'eski kommitni yangisi bilan bekor qiladi'],
          ['git reset --hard', 'hamma fayldagi yangi ishni o‘chiradi'],
        ],
        'Ikki buyruq o‘zgarishlarni o‘chiradi, ulardan oldin git diff bilan qarab ol. Qolgan ikkitasi hech narsani yo‘qotmaydi.',
      ),
      makeGap(
        'Gapni to‘ldir',
        'git ___ dan keyin tarixda xatoli kommit ham, uni bekor qilgan yangi kommit ham ko‘rinadi.',
        ['revert', 'restore', 'reset', 'rebase'],
        0,
        'revert hech narsani kesib tashlamaydi, bekor qilishni oxiriga yozib qo‘yadi. reset esa xatoli kommitni tarmoq tarixidan olib tashlardi.',
      ),
      makeChoice(
        'Mushuk klaviaturada yurib, style.css faylini buzdi. menu.html faylida esa bir soatlik yaxshi ish bor, u ham kommit qilinmagan. Nima yozasan?',
        ['git restore style.css', 'git restore menu.html', 'git restore .', 'git restore --staged .'],
        0,
        'Nuqta «hamma fayllar» degani: mushukniki bilan sening ishing ham ketardi. --staged esa faqat kommitga tanlanganini o‘zgartiradi, fayl buzuqligicha qoladi.',
      ),
    ],
  ),
]);

const branchesAndTeam = makeUnit('Tarmoqlar va jamoa', [
  makeLesson(
    'Tarmoqlar',
    [
      'Yangi dizaynni sinamoqchisan, sayt esa ishlab turishi kerakmi? Tarmoq och. git branch design uni yaratadi, git switch design seni unga o‘tkazadi, git switch -c design esa ikkalasini birdan qiladi. Yoqmadimi? Tarmoqni tashlab ketaver, asosiysi buni sezmaydi.',
      'Chiroyli chiqdimi? git switch main bilan asosiy tarmoqqa qayt. Keyin git merge design deb yoz, shunda design tarmog‘idagi kommitlar main tarmog‘iga qo‘shiladi. GitHub va boshqa servislar asosiy tarmoqni main deb ataydi, eski loyihalarda master ham uchraydi.',
    ],
    `git switch -c menu
# fayllarni o‘zgartir va kommit qil
git switch main
git merge menu`,
    [
      makeChoice(
        'Aziza saytning yangi dizayni uchun tarmoq ochdi. Nimaga? Lola: «Dizayn serverga tushishi uchun». Temur: «Kommit qilmaslik uchun». Jasur: «main dagi sayt ishlab turishi uchun». Sardor: «Kim nimani o‘zgartirganini ko‘rish uchun». Kim haq?',
        ['Jasur', 'Lola', 'Temur', 'Sardor'],
        0,
        'Kommitlar birlashtirilmaguncha o‘z tarmog‘ida turadi, shuning uchun bemalol sinab ko‘rsa bo‘ladi. Kim nimani o‘zgartirganini esa Git tarmoqsiz ham ko‘rsatadi.',
      ),
      makeChoice(
        'Sen main tarmog‘idasan, yana menu tarmog‘i ham bor. Qaysi buyruq yangi tea tarmog‘ini yaratib, darrov unga o‘tadi?',
        ['git switch -c tea', 'git branch tea', 'git switch -c menu', 'git switch menu'],
        0,
        'switch tarmoqqa o‘tkazadi, -c (create, «yaratmoq») bilan esa avval uni yaratadi. git branch tea ham tarmoqni yaratadi, lekin sen main da qolasan.',
      ),
      makeOrder(
        'index.html faylidagi o‘zgarishlar git add bilan tanlangan. Ularni yangi menu tarmog‘ida yozib qo‘y, keyin main tarmog‘iga o‘tkaz. Buyruqlarni tartib bilan ter',
        ['git switch -c menu', 'git commit -m Menu', 'git switch main', 'git merge menu'],
        'O‘zgarishlar sen bilan yangi tarmoqqa o‘tadi. Birlashtirishdan oldin esa kommitlarni oladigan tarmoqqa o‘tiladi.',
      ),
      makeTrueFalse(
        'Temurning search tarmog‘ida ikkita kommit bor. U main tarmog‘iga o‘tib, git merge search deb yozdi. Endi ikkala kommit main tarixida ham bor.',
        true,
        'Birlashtirganda oxirgisi emas, tarmoqdagi hamma kommitlar keladi. search tarmog‘ining o‘zi ham o‘chirilmaguncha turaveradi.',
      ),
      makeInput(
        'GitHubda yangi loyiha ochildi. Uning asosiy tarmog‘i odatda qanday ataladi? Bitta so‘z yoz',
        ['main', 'master'],
        'main — «asosiy». Ilgari master deyishardi, eski loyihalarda bu nom hozir ham bor.',
      ),
      makeGap(
        'Sen main tarmog‘idasan. menu tarmog‘idagi kommitlarni shu yerga qo‘sh',
        'git ___ menu',
        ['merge', 'switch', 'switch -c', 'branch'],
        0,
        'merge — «birlashtirmoq». switch esa menu tarmog‘iga o‘tkazardi, main eskicha qolardi.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Ziddiyatlar',
    [
      'Sening tarmog‘ingda kafe nomi «Choyxona», boshqa tarmoqda xuddi shu qatorda «Qahvaxona». Git taxmin qilmaydi: birlashtirishni to‘xtatib, joyni belgilab qo‘yadi. ======= belgisining tepasida sening tarmog‘ingdagi variant, pastida sen qo‘shayotgan tarmoqniki turadi. Bu ziddiyat, jamoada oddiy gap.',
      'Faylni och va hal qil: birini qoldirasanmi, ikkinchisinimi yoki ikkalasini qo‘shasanmi. <<<<<<<, ======= va >>>>>>> turgan qatorlarni o‘chir, Git ularni olib tashlamaydi. Keyin git add bilan fayl nomini, so‘ng git commit yoz. Ikki tarmoq qatorni bir xil o‘zgartirsa yoki boshqa-boshqa faylda ishlasa, ziddiyat bo‘lmaydi.',
    ],
    `<<<<<<< HEAD
title = "Choyxona"
=======
title = "Qahvaxona"
>>>>>>> menu
# keragini qoldir, belgili qatorlarni o‘chir
git add cafe.py
git commit -m "Nom tanlandi"`,
    [
      makeChoice(
        'Lola va Jasur boshqa-boshqa tarmoqda ishladi. menu.txt faylida ikkalasi ham «Qahva» o‘rniga «Choy» deb yozdi. hours.txt faylida kafe 9 da ochilardi: Lola uni 8 ga, Jasur 10 ga o‘zgartirdi. price.txt faylini faqat Lola, about.txt faylini faqat Jasur o‘zgartirdi. Tarmoqlar birlashtirilsa, qaysi faylda ziddiyat chiqadi?',
        ['hours.txt', 'menu.txt', 'price.txt', 'about.txt'],
        0,
        'Bitta qatorning o‘zida 8 va 10 turibdi, Git qaysi birini olishni bilmaydi. menu.txt faylida esa ikkala tarmoq bir xil yozgan, tortishadigan narsa yo‘q.',
      ),
      makeTrueFalse(
        'git merge dan keyin ziddiyat chiqdi. Malika kerakli qatorlarni tanlab, ortiqcha belgilarni o‘chirdi. Endi git add va git commit yozsa, birlashtirish tugaydi.',
        true,
        'git add fayl tuzatilganini bildiradi, git commit birlashtirishni yozib qo‘yadi. git merge ni ikkinchi marta yozish kerak emas.',
      ),
      makeChoice(
        'Kafe menyusida ziddiyat chiqdi, faylda besh qator turibdi: <<<<<<<, Sho‘rva, =======, Salat, >>>>>>>. Ikkala taom ham kerak. Bu qatorlardan nechtasini o‘chirasan?',
        ['3', '1', '2', '4'],
        0,
        'Belgili uchala qatorni o‘chir, ======= ham qolmasin: Git ularni o‘zi olib tashlamaydi. Sho‘rva bilan salat qoladi.',
      ),
      makeMulti(
        'Sahifaning bir joyida bitta tarmoqda «Choy», boshqasida «Qahva» deb yozilgan. Bu ziddiyatni qanday hal qilsa bo‘ladi?',
        ['«Choy»ni qoldirib', '«Qahva»ni qoldirib', '«Choy va qahva» deb yozib', '.git papkasini o‘chirib'],
        [0, 1, 2],
        'Sahifaga qaysi biri yaxshiligini odam hal qiladi. .git papkasi bilan esa butun repozitoriy tarixi ketardi.',
      ),
      makeGap(
        'Gapni to‘ldir',
        'Sardor cafe.txt faylidagi ziddiyatni tuzatdi. U avval git ___ cafe.txt buyrug‘ini beradi, keyin birlashtirishni tarixga yozadi.',
        ['add', 'commit', 'merge', 'push'],
        0,
        'git add bu faylda tortishuv tugaganini bildiradi. git commit undan keyin keladi va bitta faylni emas, butun birlashtirishni yozadi.',
      ),
      makeTrueFalse(
        'Birlashtirayotganda Git CONFLICT deb yozdi. Demak, u faylni buzib qo‘ydi, repozitoriyni boshqatdan yuklab olgan ma’qul.',
        false,
        'Git hech narsani buzmadi, u qaysi qatorni qoldirishni so‘rayapti. Yangi nusxada ham o‘sha savol chiqadi.',
      ),
    ],
  ),
  makeLesson(
    'Serverdagi repozitoriy',
    [
      'Loyihani jamoa ko‘rishi uchun u serverga, masalan, GitHubga qo‘yiladi. git clone repozitoriyni butun tarixi bilan yuklab oladi. git push kommitlaringni serverga yuboradi. Loyiha qaysi serverdan olingan bo‘lsa, Git uni origin deb ataydi.',
      'Jamoaning yangi kommitlarini git pull olib keladi: yuklab oladi va darrov tarmog‘ing bilan birlashtiradi. git fetch esa faqat yuklab oladi, fayllaringga tegmaydi. Ishni git pull bilan boshla, keyin git push qil: boshqalar nimani o‘zgartirganini darrov ko‘rib chiqqan oson.',
    ],
    `git clone https://code.example/lola/cafe.git
cd cafe
git pull
git push origin main`,
    [
      makeChoice(
        'Temur jamoaning yangi kommitlarini yuklab olmoqchi, lekin o‘z fayllari hozircha o‘zgarmasin. Lola jamoaga bugun qo‘shildi, unga GitHubdagi loyiha butun tarixi bilan kerak. Ular nima yozadi?',
        ['Temur: git fetch, Lola: git clone', 'Temur: git clone, Lola: git pull', 'Temur: git pull, Lola: git push', 'Temur: git push, Lola: git fetch'],
        0,
        'clone butun tarixi bilan to‘liq nusxa oladi, u bir marta kerak bo‘ladi. Temurga fetch yetadi: pull yangi kommitlarni darrov uning tarmog‘i bilan birlashtirardi.',
      ),
      makeChoice(
        'Lola dushanbadan payshanbagacha har kuni kommit qiladi, keyin yana bitta buyruq yozadi: dushanba kuni git fetch, seshanba kuni git pull, chorshanba kuni git push, payshanba kuni git status. Dushanbadagi kommit GitHubga qachon tushadi?',
        ['Chorshanba kuni', 'Dushanba kuni', 'Seshanba kuni', 'Payshanba kuni'],
        0,
        'git push hammasini serverga yubormaguncha kommitlar noutbukda turadi. git pull esa aksincha, boshqalarning kommitlarini olib keladi.',
      ),
      makeMatch(
        'Har bir buyruq nima qilishini top',
        [
          ['git clone', 'repozitoriyni birinchi marta yuklab oladi'],
          ['git push', 'kommitlarni serverga yuboradi'],
          ['git pull', 'yangisini olib, tarmoq bilan birlashtiradi'],
          ['git fetch', 'yangisini oladi, fayllarga tegmaydi'],
        ],
        'Faqat push yuboradi. Qolgan uchtasi yuklab oladi, farqi keyin nima bo‘lishida.',
      ),
      makeInput(
        'Loyiha git clone bilan yuklab olindi. Git bu serverni odatda qaysi so‘z bilan ataydi? Bitta so‘z yoz',
        ['origin'],
        'origin — «manba». Har safar uzun manzilni yozmaslik uchun shu qisqa nom bor.',
      ),
      makeTrueFalse(
        'Aziza main tarmog‘ida git pull o‘rniga git fetch, keyin git merge origin/main deb yozdi. U o‘sha yangi kommitlarni oldi.',
        true,
        'git pull aynan shu ikki ishni qiladi: yuklab oladi va birlashtiradi. Birlashtirishdan oldin ko‘rib chiqmoqchi bo‘lsang, alohida yozgan qulay.',
      ),
      makeGap(
        'Loyiha serverdan git clone bilan olingan. main tarmog‘ini o‘sha yerga yubor',
        'git push ___ main',
        ['origin', 'origin/main', 'main', 'HEAD'],
        0,
        'Server bilan tarmoq orasida bo‘sh joy turadi: avval origin, keyin main. git merge da esa ular birga yoziladi: origin/main.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Pull requestlar',
    [
      'Tarmoq tayyor, lekin avval uni yana kimdir ko‘rsin: muallif sezmay qo‘ygan xatoni boshqa ko‘z topadi. Buning uchun GitHubda pull request ochiladi. Bu tarmoqni tekshirib, birlashtirishni so‘rash degani. Hamkasb izoh yozadi, muallif tuzatadi, hamkasb ma’qullaydi.',
      'Har bir vazifaga o‘z tarmog‘i ochiladi: kommitlar, git push, pull request, tekshiruv, birlashtirish. Pull request kichik bo‘lsin, tavsifi esa nima o‘zgardi va nima uchun, shuni aytsin. Qirq qatorda xato ko‘zga tashlanadi, ikki mingtasida yashirinib oladi.',
    ],
    `1. fix-price tarmog‘ini yaratish
2. Narxni tuzatib, kommit qilish
3. Tarmoqni GitHubga yuborish
4. Pull request ochish
5. Tekshiruvdan keyin main bilan birlashtirish`,
    [
      makeChoice(
        'Lola tayyor tarmog‘ini jamoa roziligi bilan main tarmog‘iga qo‘shmoqchi. Temurga jamoaning yangi kommitlari kerak. Azizaga yangi kompyuterda butun loyiha kerak. Sardor kommitlarini serverda saqlamoqchi. Kim pull request ochadi?',
        ['Lola', 'Temur', 'Aziza', 'Sardor'],
        0,
        'Pull request — tarmoqni tekshirib, birlashtirishni so‘rash. Temurga git pull kerak: nomi o‘xshaydi, lekin u kommitlarni yuklab oladi.',
      ),
      makeOrder(
        'Saytda narx xato. Yangi tarmoqdan tayyor saytgacha bo‘lgan qadamlarni tartib bilan ter',
        ['Tarmoq yaratish', 'Narxni tuzatib, kommit qilish', 'Tarmoqni GitHubga yuborish', 'Pull request ochish', 'Ma’qullangach, birlashtirish'],
        'Pull request serverda bor tarmoq uchun ochiladi: undan oldin jamoa ko‘radigan narsa yo‘q.',
      ),
      makeTrueFalse(
        'Bir pull requestda 40 ta yangi qator, boshqasida 2 000 ta. Parolni tekshirish esdan chiqqan bo‘lsa, buni birinchisida tezroq sezishadi.',
        true,
        'Qirq qatorni diqqat bilan o‘qishadi. Ikkinchi mingtaga borganda ko‘z charchaydi, xato o‘tib ketadi.',
      ),
      makeChoice(
        'Lola pull request ochdi, unga to‘rt hamkasbi javob yozdi. Sardor: «Zo‘r, senga ishonaman». Temur: «Savat bo‘sh bo‘lsa, sahifa buzilyapti». Jasur: «Kodni serverda ko‘ryapman». Aziza: «Birlashtirilgandan keyin o‘qiyman». Tekshiruv nimaga kerakligi kimning javobidan ko‘rinadi?',
        ['Temurning', 'Sardorning', 'Jasurning', 'Azizaning'],
        0,
        'Tekshiruv muallif sezmay qo‘ygan xatolarni topadi, ham birlashtirishdan oldin topadi. Undan keyin ular main tarmog‘iga o‘tib bo‘lgan bo‘ladi.',
      ),
      makeChoice(
        'Xaridorlar kulrang «Sotib olish» tugmasini payqamasdi, Lola uni yashil qildi. Pull request tavsifida hozircha bitta gap bor: «Xaridorlar kulrang tugmani payqamayapti». Yana qaysi gap kerak?',
        ['Tugma yashil bo‘ldi', 'Tugma kattaroq bo‘ldi', 'Kulrangi yaxshi ko‘rinmaydi', 'Kichigi yaxshi ko‘rinmaydi'],
        0,
        'Tavsifdan nima o‘zgargani ham, nima uchun o‘zgargani ham bilinsin. Sababini Lola aytdi, yangi rangni esa hali aytmadi.',
      ),
      makeSort(
        'Lola kod yozdi, Sardor uni tekshiryapti. Kim nima qiladi?',
        ['Lola', 'Sardor'],
        [
          ['Pull request ochadi', 0],
          ['Xatolarni tuzatadi', 0],
          ['Kod haqida fikr bildiradi', 1],
          ['Ishni ma’qullaydi', 1],
        ],
        'Odatda muallif tuzatadi: o‘z kodini u yaxshiroq biladi. O‘z ishini o‘zi ma’qullashdan esa foyda yo‘q.',
      ),
    ],
  ),
]);

const confidentGit = makeUnit(
  'Gitdan qo‘rqmaymiz',
  [
    makeLesson(
      'Tekis tarix',
      [
        'Sen o‘z tarmog‘ingda ishlaguncha main oldinga ketadi. `git merge` ikkisini birlashtirish kommiti bilan bog‘laydi. `git rebase` esa kommitlaringni yangi main oxiriga ko‘chiradi, tarix to‘g‘ri chiziq bo‘ladi. Ziddiyat chiqsa, faylni tuzat, git add qil va --continue bilan davom et. --abort hammasini avvalgi holiga qaytaradi.',
        '`git rebase -i` kommitlaring ro‘yxatini ochadi: pick kommitni o‘zicha qoldiradi, reword izohini o‘zgartiradi, squash oldingisiga qo‘shadi, drop olib tashlaydi. Yangi kommitlarning xeshi boshqa, shuning uchun boshqalar ham ishlayotgan tarmoqqa tegma. O‘zingnikini `git push --force-with-lease` bilan yubor: serverda sen ko‘rmagan kommitlar bo‘lsa, u yubormaydi.',
      ],
      `git switch menu
git fetch
git rebase origin/main
# ziddiyat: index.html ni tuzat
git add index.html
git rebase --continue
git push --force-with-lease`,
      [
        makeChoice(
          'Ertalab menu tarmog‘ida Tea kommitini qilding. Kunduzi main da Soup paydo bo‘ldi, kechqurun esa menu ga Cake kommitini qo‘shding. git merge main ularni shu tartibda qoldirib, birlashtirish kommitini qo‘shardi. git rebase main dan keyin tartib qanday bo‘ladi?',
          ['Soup, Tea, Cake', 'Tea, Soup, Cake', 'Tea, Cake, Soup', 'Soup, Cake, Tea'],
          0,
          'rebase o‘z kommitlaringni, ya’ni Tea va Cake ni, main dagi eng yangilaridan keyin qo‘yadi. merge ularni joyida qoldirib, ikki tarmoqni alohida kommit bilan bog‘laydi.',
        ),
        makeTrueFalse(
          'Lola va Sardor menu tarmog‘ida birga ishlaydi, ikkalasi ham undagi kommitlarni yuklab olgan. Sardor rebase qilib, tarmoqni yuborsa, Lolaga xalaqit bermaydi.',
          false,
          'rebase dan keyin kommitlarning xeshi yangi, Lolada esa eskilari qolgan. Keyingi git pull da u ikkilangan tarixni ajratib o‘tiradi.',
        ),
        makeGap(
          'Oxirgi uchta kommitni tartibga keltirish uchun ularning ro‘yxatini och',
          'git rebase ___ HEAD~3',
          ['-i', '-m', '-c', '-a'],
          0,
          '-i — interactive, ya’ni «suhbat bilan»: Git ro‘yxatni ko‘rsatib, har bir kommitni nima qilishni so‘raydi. -m esa git commit da izoh uchun kerak, -c git switch da tarmoq yaratadi.',
          true,
        ),
        makeChoice(
          'rebase dan keyin to‘rtta tarmoqni serverga yana yuboryapsan: menu ni oddiy git push bilan, map ni --force, news ni --force-with-lease, logo ni --all bilan. Qaysi biri u yerga eng xavfsiz yo‘l bilan yetib boradi?',
          ['news', 'menu', 'map', 'logo'],
          0,
          '--force-with-lease serverda yangi narsa bo‘lmasagina tarmoqni almashtiradi. --force har qanday holda almashtiradi, force yozilmasa, server rebase dan keyin tarmoqni qabul qilmaydi.',
        ),
        makeOrder(
          'Sen menu tarmog‘idasan. rebase paytida index.html faylida ziddiyat chiqadi. Qadamlarni tartib bilan ter',
          ['git rebase main', 'index.html ni tuzatish', 'git add index.html', 'git rebase --continue'],
          'Ziddiyat rebase boshlangandan keyin chiqadi. git add esa Gitga fayl tuzatilganini va davom etsa bo‘lishini aytadi.',
        ),
        makeMatch(
          'git rebase -i ro‘yxati ochildi. Har bir so‘z kommitni nima qilishini top',
          [
            ['pick', 'o‘zicha qoldiradi'],
            ['reword', 'izohini o‘zgartiradi'],
            ['squash', 'oldingi kommitga qo‘shadi'],
            ['drop', 'tarmoqdan olib tashlaydi'],
          ],
          'drop kommitning o‘zgarishlarini ham olib ketadi, squash esa ularni qo‘shni kommit ichida saqlaydi.',
        ),
        makeChoice(
          'To‘rt do‘st rebase o‘rtasida qiynalib qoldi, hammasi tarmog‘ini rebase dan oldingi holiga qaytarmoqchi. git rebase buyrug‘iga Lola --continue, Temur --skip, Sardor --abort, Aziza --quit qo‘shdi. Kim tarmog‘ini qaytarib oladi?',
          ['Sardor', 'Lola', 'Temur', 'Aziza'],
          0,
          'abort — «to‘xtatmoq»: tarmoq avvalgidek bo‘ladi. --quit ham to‘xtatadi, lekin ishni yarim yo‘lda tashlab ketadi, --skip esa bitta kommitni tashlab, davom etadi.',
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Olib qo‘yish, nusxalash, topish',
      [
        'Tarmog‘ingda ish chala, saytda esa hoziroq tuzatish kerak bo‘lgan xato chiqdi. `git stash` yozilmagan o‘zgarishlarni olib qo‘yadi, bemalol boshqa tarmoqqa o‘tasan. Keyin `git stash pop` ularni qaytaradi va ro‘yxatdan o‘chiradi, `git stash list` esa yana nimalar turganini ko‘rsatadi. Boshqa tarmoqdan bitta kommit kerakmi? `git cherry-pick` xeshiga qarab, sening tarmog‘ingda nusxasini yaratadi.',
        'HEAD — hozir tarixning qayerida turganing. Uning har bir ko‘chishini `git reflog` yozib boradi. git reset --hard dan keyin kommitlar yo‘qoldimi? Jurnaldan o‘shangacha turgan joyingni top, masalan, `HEAD@{2}`, ya’ni ikki ko‘chish oldingisini, va o‘sha yerda tarmoq och. Jurnal faqat kompyuteringda turadi.',
      ],
      `git stash
git switch main
git cherry-pick 4f2a91c
git switch menu
git stash pop

# yo‘qolgan kommitlarni topish
git reflog
git branch rescue HEAD@{2}`,
      [
        makeChoice(
          'To‘rt do‘st menu.html faylini yarmigacha yozganda, main da darrov tuzatish kerak bo‘lgan xato chiqdi. git switch main dan oldin Lola git add menu.html, Aziza git restore menu.html, Temur git stash, Sardor git reset --hard deb yozdi. Kim main ga chala o‘zgarishlarsiz o‘tadi, lekin keyin ularni qaytara oladi?',
          ['Temur', 'Lola', 'Aziza', 'Sardor'],
          0,
          'stash — «olib qo‘ymoq»: Temurning o‘zgarishlari git stash pop ni kutib turadi. git restore va git reset --hard ularni butunlay o‘chiradi, git add esa faqat kommitga tanlaydi.',
        ),
        makeChoice(
          'release tarmog‘ida Menu kommiti bor. main da yana uchtasi turibdi, eskisidan yangisiga qarab: Soup, Salad va Pizza. Salad kommitining xeshi 4f2a91c. Sen release tarmog‘ida `git cherry-pick 4f2a91c` deb yozding. Endi release da bu to‘rt kommitning qaysilari bor?',
          ['Menu va Salad', 'Menu va Soup', 'Salad va Soup', 'Menu, Salad va Soup'],
          0,
          'cherry-pick butun daraxtni emas, bitta olchani uzadi: release ga faqat Salad nusxasi tushadi. Salad kommitining o‘zi main da ham qoladi.',
        ),
        makeTrueFalse(
          'Kecha Temur git reset --hard HEAD~2 deb yozdi va tarmoqdan ikkita tayyor kommit yo‘qoldi. Bugun u ularni git reflog bilan hali topa oladi.',
          true,
          'Kommitlar yana bir necha hafta repozitoriyda turadi, faqat ularga olib boradigan tarmoq yo‘q. Kommit qilinmagan o‘zgarishlarni bunday topib bo‘lmaydi.',
        ),
        makeGap(
          'Saytdagi xato tuzatildi. Eng oxirgi olib qo‘yilgan o‘zgarishlarni fayllarga qaytar',
          'git stash ___',
          ['pop', 'push', 'drop', 'show'],
          0,
          'pop o‘zgarishlarni qaytarib, ro‘yxatdan o‘chiradi. drop ham o‘chiradi, lekin hech narsani qaytarmaydi! push esa yangilarini olib qo‘yadi.',
          true,
        ),
        makeMatch(
          'Har bir buyruq qachon yordam berishini top',
          [
            ['git stash', 'ish chala, tarmoqni esa almashtirish kerak'],
            ['git cherry-pick', 'boshqa tarmoqdan bitta kommit kerak'],
            ['git reflog', 'reset dan keyin kommit yo‘qoldi'],
            ['git revert', 'xatoli kommit butun jamoada bor'],
          ],
          'Olib qo‘yish, nusxalash, topish va bekor qilish: bularning hech biri boshqaning ishini o‘chirmaydi.',
        ),
        makeChoice(
          'Ketma-ket to‘rtta kommit qilding: Cake, Milk, Tea va Coffee. git reflog jurnalidagi `HEAD@{2}` ularning qaysi biri?',
          ['Milk', 'Cake', 'Tea', 'Coffee'],
          0,
          'HEAD@{0} — hozirgi joying, ya’ni Coffee. Bir ko‘chish oldin Tea, ikki ko‘chish oldin Milk edi.',
        ),
        makeMulti(
          'Aziza o‘zgarishlarni olib qo‘yadi, kommitlarni nusxalaydi va yo‘qolganini qidiradi. Qaysi gaplar to‘g‘ri?',
          [
            'git stash pop muvaffaqiyatli bo‘lsa, o‘sha o‘zgarishlar ro‘yxatda qolmaydi',
            'git cherry-pick yaratgan nusxaning xeshi boshqa',
            'Uning git reflog jurnalini hamkasblari GitHubda ko‘radi',
            'git stash list hozir olib qo‘yilgan o‘zgarishlarni ko‘rsatadi',
          ],
          [0, 1, 3],
          'Ko‘chishlar jurnali serverga yuborilmaydi: GitHubga kommitlar boradi, Aziza ularni qanday qidirgani emas.',
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Sirlar va versiyalar',
      [
        '`.gitignore` fayliga kutubxonalar, yig‘ilgan tayyor fayllar, loglar va parolli fayllar yoziladi. Boshida ! turgan qator istisno qiladi: `!.env.example` namunani qoldiradi. Kommitga tushib bo‘lgan faylni esa Git kuzataveradi: `git rm --cached .env` uni repozitoriydan chiqaradi, diskda qoldiradi. Kalit kommitga tushdimi? Darrov o‘chirtirib, yangisini ol: fayl o‘chirilsa ham, uni tarixdan topishadi.',
        'Tayyor versiyaga teg qo‘yiladi: `git tag -a v1.2.0` izoh so‘raydi, muallif va sanani yozib qo‘yadi. Raqam `MAJOR.MINOR.PATCH` deb o‘qiladi. Eski dasturlar yangi versiya bilan ishlamay qolsa, birinchi son o‘sadi, yangi narsa qo‘shilsa, ikkinchisi, xato tuzatilsa, uchinchisi. O‘ngdagi sonlar nolga aylanadi, 9 dan keyin 10 keladi. rc belgisi — chiqarishdan oldingi sinov.',
      ],
      `# .gitignore fayli
node_modules/
dist/
*.log
.env
.env.*
!.env.example

# buyruqlar
git rm --cached .env
git tag -a v1.2.0 -m "Yetkazish"
git push origin v1.2.0`,
      [
        makeChoice(
          '.env fayli bir oydan beri kommitlarda bor. Jasur bugun .gitignore fayliga .env deb yozdi, git status esa undagi o‘zgarishlarni baribir ko‘rsatyapti. Nega? Lola: «Git o‘zi bilgan faylni kuzataveradi». Temur: «Qator boshiga ! kerak». Aziza: «.gitignore faqat git push dan keyin ishlaydi». Sardor: «U faqat papkalar uchun». Kim haq?',
          ['Lola', 'Temur', 'Aziza', 'Sardor'],
          0,
          '.gitignore dagi qator faqat yangi fayllarga ta’sir qiladi. Bunisini avval git rm --cached .env bilan repozitoriydan chiqarish kerak. ! esa aksincha, faylni qoldiradi.',
        ),
        makeTrueFalse(
          'To‘lov servisining kaliti kommit bilan GitHubga tushib qoldi. Sardor faylni o‘chirib, yangi kommit va git push qildi. Endi kalitni ishlataverish mumkin.',
          false,
          'Eski kommitda kalit hali ham ko‘rinib turibdi. Avval uni o‘chirtirib, yangisini olish kerak, tarixni tozalash keyingi ish.',
        ),
        makeChoice(
          '.gitignore ichida .env.* turibdi, keyingi qatorda esa `!.env.demo`. Papkada to‘rtta yangi fayl bor: .env.local, .env.example, .env.demo va .env.test. git add . ularning qaysi birini oladi?',
          ['.env.demo', '.env.example', '.env.local', '.env.test'],
          0,
          'Undov belgisi qoidani bitta fayl, .env.demo uchun bekor qiladi. Nomdagi example so‘zining Git uchun ahamiyati yo‘q.',
        ),
        makeMatch(
          'Hozir versiya 1.4.2. Keyingi versiyaning sababini top',
          [
            ['2.0.0', 'eski dasturlar u bilan ishlamaydi'],
            ['1.5.0', 'qidiruv qo‘shildi, qolgani eskicha'],
            ['1.4.3', 'summadagi xato tuzatildi'],
            ['2.0.0-rc.1', 'katta versiyadan oldingi sinov'],
          ],
          'Son qancha chapda bo‘lsa, o‘zgarish shuncha katta. rc — release candidate, «chiqarishga nomzod».',
        ),
        makeGap(
          'Versiyaga muallif, sana va izohni saqlaydigan teg qo‘y. Izohni Git muharrirda so‘raydi',
          'git tag ___ v1.2.0',
          ['-a', '-m', '-c', '-i'],
          0,
          '-a — annotated, ya’ni «izohli». -m dan keyin izohning o‘zi yoziladi, Git v1.2.0 ni izoh deb o‘ylardi.',
          true,
        ),
        makeMulti(
          'Malika yangi sayt uchun .gitignore yozyapti. Unga odatda nimalar yoziladi?',
          ['node_modules papkasi', 'Loglar, masalan, error.log', 'src papkasidagi sayt kodi', 'Parolli .env fayli'],
          [0, 1, 3],
          'Repozitoriy aynan sayt kodi uchun kerak. Kutubxonalar qayta yuklab olinadi, loglarni dastur yozadi, parollar esa sir.',
        ),
        makeChoice(
          '2.9.3 versiyasi chiqqan. Endi dasturda tungi rejim ham bor, eskilarining hammasi ishlayapti. Keyingi versiya qaysi?',
          ['2.10.0', '3.0.0', '3.0.3', '3.0.4'],
          0,
          'Yangilik o‘rtadagi sonni oshiradi, 9 dan keyin esa 10 keladi: bu o‘nli kasr emas. Oxirgi son noldan boshlanadi.',
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Odamlar va robotlar tekshiruvi',
      [
        'Birlashtirishdan oldin kodni hamkasb o‘qiydi. Uning ishini osonlashtir: pull requestda bitta vazifa va ko‘pi bilan 400 ta qator bo‘lsin, tavsifi nima o‘zgargani va sababini aytsin. Hamkasb mantiq, xavfsizlik, tushunarlilik va testlarga qaraydi. Bo‘sh joy va qo‘shtirnoqni dasturlarga qo‘yib ber: linter chala yozilgan kodni topadi, formatter uni tekislaydi.',
        'CI har bir push va pull requestda testlarni ishga tushiradi. GitHubda buni GitHub Actions qiladi, uning fayllari `.github/workflows/` papkasida turadi. Tarmoq himoyasi main tarmog‘iga faqat ma’qullangan va testlardan o‘tgan pull requestlarni kiritadi. Keyin CD tekshirilgan versiyani saytga o‘zi chiqaradi.',
      ],
      `name: Tests
on: [push, pull_request]
jobs:
  test:
    runs-on: ubuntu-latest
    steps:
    - uses: actions/checkout@v5
    - uses: actions/setup-node@v5
      with:
        node-version: 24
    - run: npm ci
    - run: npm test`,
      [
        makeChoice(
          'To‘rtta pull request tekshiruvni kutyapti. Lolaniki qidiruv: 80 ta qator, tavsifi yo‘q. Temurniki qidiruv va savat: 900 ta qator, tavsifi bor. Azizaniki chegirma: 90 ta qator, tavsifi bor. Sardorniki menyu: 900 ta qator, tavsifi yo‘q. Xatoni o‘tkazib yubormay, qaysi birini tekshirish eng oson?',
          ['Azizanikini', 'Lolanikini', 'Temurnikini', 'Sardornikini'],
          0,
          'Azizada vazifa bitta, qator kam va natija qanday bo‘lishi ma’lum. Lolada qator undan ham kam, lekin kod nima qilishi kerakligini taxmin qilishga to‘g‘ri keladi.',
        ),
        makeTrueFalse(
          'Loyihada linter va formatter bor. Azizaning tekshirishga yigirma daqiqasi bor, uni bo‘sh joy va qo‘shtirnoqlarga sarflagani ma’qul.',
          false,
          'Bo‘sh joy va qo‘shtirnoqni dasturlar bir soniyada tekshiradi. Chegirma to‘g‘ri hisoblanadimi, buni faqat Aziza ko‘radi.',
        ),
        makeGap(
          'GitHub yangi versiya chiqqanda testlarni ishga tushiradi. Endi kimdir tarmoqni birlashtirishni so‘raganda ham ishga tushirsin',
          'on: [release, ___]',
          ['pull_request', 'push', 'schedule', 'merge'],
          0,
          'Birlashtirishni so‘rash — pull request ochish degani. push bo‘lsa, testlar serverga kommit kelishi bilan ishlardi, uni birlashtirishga hali erta bo‘lsa ham.',
          true,
        ),
        makeChoice(
          'To‘rtta loyihada GitHub Actions uchun tests.yml fayli bor. cafe loyihasida u .github/ papkasida, shop loyihasida .github/workflows/ papkasida, game loyihasida .git/hooks/ papkasida, blog loyihasida tests/ papkasida turibdi. Qaysi loyihada testlar har bir push da ishga tushadi?',
          ['shop', 'cafe', 'game', 'blog'],
          0,
          'GitHub bunday fayllarni faqat .github/workflows/ papkasidan qidiradi. tests.yml undan bir pog‘ona yuqorida, .github/ ichida tursa, uni sezmaydi.',
        ),
        makeMatch(
          'Har bir so‘zning ma’nosini top',
          [
            ['CI', 'har bir push da testlar ishlaydi'],
            ['CD', 'tayyor versiya saytga o‘zi chiqadi'],
            ['tarmoq himoyasi', 'ma’qullanmasa, main ga kirib bo‘lmaydi'],
            ['linter', 'koddagi chala joylarni topadi'],
          ],
          'Linter kodni o‘qiydi, CI uni ishlatib ko‘radi, tarmoq himoyasi ikkalasini kutadi, CD esa hammasi tekshirilgach boshlaydi.',
        ),
        makeOrder(
          'main tarmog‘i himoyalangan, saytni CD yangilaydi. Bitta o‘zgarishning yo‘lini tartib bilan ter',
          ['O‘z tarmog‘ingda kommit', 'Pull request', 'Ma’qullash va testlardan keyin birlashtirish', 'Saytda yangi versiya'],
          'Himoya o‘zgarishni tekshiruvsiz main tarmog‘iga kiritmaydi, CD esa saytga faqat main dagi narsani oladi.',
        ),
        makeMulti(
          'Temur to‘lov haqidagi pull requestni tekshiryapti. U nimalarga e’tibor beradi?',
          ['Summa to‘g‘ri hisoblanadimi', 'Karta raqami begonaga ko‘rinmaydimi', 'Kod tushunarlimi', 'Muallif muharririning rangi qanaqa'],
          [0, 1, 2],
          'Kodning keyingi taqdirini mantiq, xavfsizlik va tushunarlilik hal qiladi. Muharrir ranglari kommitga tushmaydi.',
        ),
      ],
      'text',
    ),
  ],
  [
    'Rebase o‘z tarmog‘ingning tarixini tekislaydi. Boshqalar ham ishlaydigan tarmoqni qayta yozma.',
    'Stash ishni olib qo‘yadi, cherry-pick kommitdan nusxa oladi, reflog yo‘qolganini topadi.',
    'Sirlarning joyi kommit emas. U yerga tushgan kalitni o‘chirtir va almashtir.',
    'Kichik pull requestni tekshirish oson, testlarni esa har bir push da CI ishga tushiradi.',
  ],
);

const course: Course = { id: 'git', units: [firstCommits, branchesAndTeam, confidentGit] };

export default course;
