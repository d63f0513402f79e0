/*
 * Supplies the longer explanatory texts for a Git course in Russian, Uzbek and English, as plain
 * data with no logic of its own. The texts are grouped by topic first and by language second, so
 * the three versions of a passage sit side by side and can be edited together. When the module
 * loads, the whole object goes once through `transposeOverlay`, and importers receive that call's
 * result, not the literal written here. The topics build up from snapshots and staging through
 * undoing, branches, conflicts and remotes to pull requests, leaked secrets and team rules.
 */
import { transposeOverlay } from '../../app/content/explain';

/**
 * Entries under `deep` carry no id or title, so only their position identifies them: inserting one
 * at the front moves the snapshot text from index 0 to 1. Each entry holds two paragraphs per
 * language, on the same subjects in the same order, though not word for word. Backticks inside the
 * quotes are literal characters marking commands, not template strings; apostrophes are
 * typographic because a straight one would end the string. Some facts recur and must change
 * together: the fourth entry's 90-day reflog reappears in the tenth beside 30 days for lost
 * commits. Bisect's ten checks follow from 2^10 = 1024, just over a thousand.
 */
export default transposeOverlay({
  deep: [
    {
      ru: [
        'Git хранит не разницу между версиями, а снимки всего проекта. У каждого коммита есть хеш, посчитанный из файлов и хеша предыдущего коммита, поэтому правка старого коммита меняет хеши всех следующих. Полная история лежит у каждого разработчика, так что работать можно и без сети.',
        'Изменения проходят через три места: рабочую папку, индекс и сам репозиторий в `.git`. Почти любую команду легко понять, если спросить себя, откуда и куда она переносит изменения.',
      ],
      uz: [
        'Git versiyalar orasidagi farqni emas, har safar butun loyihaning holatini saqlaydi. Kommitning xeshi fayllar va oldingi kommitning xeshidan hisoblab chiqariladi, shuning uchun eski kommitni o‘zgartirsangiz, undan keyingi hamma xeshlar ham o‘zgaradi. To‘liq tarix har bir dasturchining kompyuterida turadi, internetsiz ham ishlayverasiz.',
        'O‘zgarish uch joydan o‘tadi: ish papkasi, indeks va `.git` ichidagi repozitoriy. Buyruqni tushunmasangiz, o‘zingizdan so‘rang: u o‘zgarishni qayerdan qayerga ko‘chiradi? Deyarli har doim shu savol yetadi.',
      ],
      en: [
        'Git stores snapshots of the whole project, not the differences between versions. Each commit has a hash worked out from its files and the hash of the commit before, so changing an old commit changes the hashes of all that follow. Every developer has the full history and can work offline.',
        'Changes pass through three places: the working folder, the staging area and the repository itself in `.git`. Almost any command makes sense once you ask where it takes changes from and where it puts them.',
      ],
    },
    {
      ru: [
        'Если в одном файле перемешались две правки, `git add -p` покажет их по кускам и спросит, какие взять в коммит. Имя и почту задают один раз: `git config --global user.name` и так же `user.email`. Они попадут в каждый ваш коммит.',
        'Удобный формат сообщения: первая строчка до 50 символов, как команда («Исправить сумму заказа»), затем пустая строчка и объяснение причины. Один коммит — одно законченное изменение: такой легко проверить и легко отменить.',
      ],
      uz: [
        'Bitta faylda ikki xil ish aralashib ketsa, `git add -p` ularni bo‘lak-bo‘lak ko‘rsatib, qaysi birini kommitga olishni so‘raydi. Ism va elektron pochtani bir marta yozib qo‘yasiz: `git config --global user.name` va xuddi shunday `user.email`. Ular har bir kommitingizda turadi.',
        'Izohni shunday yozish qulay: birinchi qator 50 belgidan oshmaydi va buyruqqa o‘xshaydi («Buyurtma summasini tuzat»), keyin bo‘sh qator, so‘ng sababi. Bitta kommitda bitta tugallangan ish bo‘lsin: uni tekshirish ham, bekor qilish ham oson.',
      ],
      en: [
        'If two different changes have got mixed up in one file, `git add -p` shows them piece by piece and asks which to take. You set your name and email once, with `git config --global user.name` and the same for `user.email`. They go into every commit you make.',
        'A handy form for messages: a first line of up to 50 characters that reads like an order (“Correct the total”), an empty line, then the reason. Keep to one complete change per commit, as that’s easy to review and easy to undo.',
      ],
    },
    {
      ru: [
        'Историю можно смотреть по-разному: `git log --graph --oneline --all` рисует все ветки, `git log -p` добавляет сами правки, `git blame` называет автора каждой строчки файла, а `git show` открывает один коммит. Перед коммитом полезен `git diff --staged`: он покажет, что именно туда войдёт.',
        'Запись в `.gitignore` не действует на файл, который уже есть в коммитах: сначала его нужно убрать командой `git rm --cached`. Если это был пароль, считайте его украденным и замените. Новый коммит удалит файл, но не его следы в истории.',
      ],
      uz: [
        'Tarixni har xil ko‘rsa bo‘ladi: `git log --graph --oneline --all` hamma tarmoqlarni chizib beradi, `git log -p` o‘zgarishlarning o‘zini ham ko‘rsatadi, `git blame` har bir qatorni kim yozganini aytadi, `git show` bitta kommitni ochadi. Kommitdan oldin `git diff --staged` yozib ko‘ring: kommitga aynan nima tushishi ko‘rinadi.',
        'Fayl kommitga tushib bo‘lgan bo‘lsa, `.gitignore` unga ta’sir qilmaydi: avval uni `git rm --cached` bilan repozitoriydan chiqarish kerak. Faylda parol bo‘lsa, uni o‘g‘irlangan deb biling va almashtiring: yangi kommit faylni o‘chiradi, lekin izi tarixda qoladi.',
      ],
      en: [
        'There are other views of the history: `git log --graph --oneline --all` draws all the branches, `git log -p` adds the changes themselves, `git blame` names the author of each line, and `git show` opens a single commit. Before you commit, `git diff --staged` shows exactly what will go in.',
        'A line in `.gitignore` has no effect on a file that’s already in your commits: take it out with `git rm --cached` first. If it held a password, treat that as stolen and replace it. A new commit deletes the file, but not its traces in the history.',
      ],
    },
    {
      ru: [
        'Старая команда `git checkout` и возвращает файлы, и переключает ветки. Теперь для файлов есть `git restore`, а для веток `git switch`. Отмена коммитов тоже бывает разной: `git reset --soft` оставит их правки в индексе, `--mixed` — в рабочей папке, а `--hard` не оставит ничего.',
        'Коммит, потерянный после сброса, найдёт `git reflog`: он помнит, где был HEAD, около 90 дней. Долго не ждите, следы потерянных коммитов стираются раньше. А то, что уже на сервере, отменяйте через `revert`, а не `reset`.',
      ],
      uz: [
        'Eski `git checkout` buyrug‘i faylni ham qaytaradi, boshqa tarmoqqa ham o‘tkazadi. Endi fayllar uchun `git restore`, tarmoqlar uchun `git switch` bor. Kommitlarni bekor qilish ham har xil: `git reset --soft` ulardagi o‘zgarishlarni indeksda, `--mixed` ish papkasida qoldiradi, `--hard` esa hech narsani qoldirmaydi.',
        'reset dan keyin yo‘qolgan kommitni `git reflog` topadi: u HEAD qayerda bo‘lganini 90 kuncha eslab turadi. Lekin cho‘zmang, yo‘qolgan kommitlarning izi ertaroq o‘chadi. Serverga ketib bo‘lgan kommitni esa `reset` emas, `revert` bilan bekor qiling.',
      ],
      en: [
        'The old command `git checkout` handles both files and branches. Now there’s `git restore` for files and `git switch` for branches. Resets differ as well: `git reset --soft` leaves the changes of the undone commits staged, `--mixed` leaves them in the working folder, and `--hard` leaves nothing.',
        'If a reset has lost you a commit, `git reflog` finds it: for about 90 days it remembers where HEAD was. Don’t wait that long: the traces of lost commits go sooner. And for anything already on the server, use `revert`, not `reset`.',
      ],
    },
    {
      ru: [
        'Ветка — это просто подвижный указатель на коммит, поэтому создаётся она мгновенно. `HEAD` показывает, на какой ветке вы сейчас. Если main не менялась, при слиянии указатель лишь передвинется вперёд (fast-forward), а если ветки разошлись, появится коммит слияния.',
        'Чем дольше живёт ветка, тем вероятнее конфликты. Поэтому разработчики держат ветки короткими и часто сливают их в главную (trunk-based development) или открывают пул-реквест на каждую задачу (GitHub Flow). В имени ветки пишут вид задачи и суть: `feature/login-form`, `fix/typo-in-readme`.',
      ],
      uz: [
        'Tarmoq aslida bitta kommitni ko‘rsatib turadigan ko‘chma belgi, xolos, shuning uchun bir zumda yaratiladi. Qaysi tarmoqda ekaningizni `HEAD` bildiradi. main hali o‘zgarmagan bo‘lsa, Git birlashtirganda faqat belgini oldinga suradi (fast-forward). Ikkala tarmoqda ham yangi kommitlar bo‘lsa, birlashtirish kommiti paydo bo‘ladi.',
        'Tarmoq qancha uzoq yashasa, ziddiyat chiqish ehtimoli shuncha katta. Shuning uchun jamoalar tarmoqni cho‘zmay, tez-tez asosiysiga qo‘shadi (trunk-based development) yoki har bir vazifaga alohida pull request ochadi (GitHub Flow). Tarmoq nomiga vazifaning turi va mazmuni yoziladi: `feature/login-form`, `fix/typo-in-readme`.',
      ],
      en: [
        'A branch is just a movable pointer to a commit, which is why creating one takes no time. `HEAD` marks the branch you’re on. If main hasn’t changed, a merge only moves the pointer forward (a fast-forward). If the two have diverged, you get a merge commit.',
        'The longer a branch lives, the likelier the conflicts. So teams keep branches short and merge them often (trunk-based development), or open a pull request for every task (GitHub Flow). A good name gives the kind of task and its point: `feature/login-form`, `fix/typo-in-readme`.',
      ],
    },
    {
      ru: [
        'Слияние можно прервать: `git merge --abort` вернёт всё, как было. Файлы с конфликтами назовёт `git status`, а только их — `git diff --name-only --diff-filter=U`. `git mergetool` откроет рядом три версии: вашу, чужую и общего предка.',
        'Конфликтов меньше, если ветки короткие, `git pull --rebase origin main` часто приносит в них свежую `main`, а чужой код никто не переформатирует без нужды. После слияния запустите тесты: даже без конфликтов две верные правки вместе могут сломать программу.',
      ],
      uz: [
        'Birlashtirishdan qaytsa bo‘ladi: `git merge --abort` hammasini avvalgi holiga keltiradi. Ziddiyatli fayllarni `git status` ko‘rsatadi, faqat o‘shalarning ro‘yxatini esa `git diff --name-only --diff-filter=U`. `git mergetool` uchta versiyani yonma-yon ochadi: sizniki, qo‘shilayotgan tarmoqniki va ikkalasidan oldingi umumiysi.',
        'Ziddiyat kam bo‘lsin desangiz, tarmoqni cho‘zmang, `git pull --rebase origin main` bilan unga yangi `main` ni tez-tez olib turing, birovning kodini bekorga qayta formatlamang. Birlashtirgach, testlarni ishga tushiring: ziddiyat chiqmasa ham, ikkita to‘g‘ri o‘zgarish birga dasturni buzib qo‘yishi mumkin.',
      ],
      en: [
        'You can call a merge off: `git merge --abort` puts everything back. `git status` names the files in conflict, and `git diff --name-only --diff-filter=U` lists nothing but them. `git mergetool` opens three versions side by side: yours, theirs and their common ancestor.',
        'For fewer conflicts, keep branches short, use `git pull --rebase origin main` often to bring them the newest `main`, and don’t reformat other people’s code for no reason. Run the tests after a merge: even without a conflict, two correct changes can break a program together.',
      ],
    },
    {
      ru: [
        '`git pull` — это `fetch` и затем `merge`, а с `--rebase` вместо слияния будет `rebase`. Надёжнее сначала набрать `git fetch` и посмотреть новые коммиты: `git log HEAD..origin/main`. Переписанную ветку отправляет `git push --force-with-lease`: он не сотрёт чужие коммиты, которые вы ещё не скачали, а `--force` сотрёт.',
        'Вместо пароля от аккаунта для Git используют SSH-ключ или личный токен доступа. Ключи сервисов держите в переменных окружения, а не в коде. И включите защиту при отправке: GitHub остановит push, если узнает в коммите секрет.',
      ],
      uz: [
        '`git pull` ikki ish qiladi: avval `fetch`, keyin `merge`. `--rebase` qo‘shsangiz, birlashtirish o‘rniga `rebase` bo‘ladi. Avval `git fetch` yozib, yangi kommitlarni ko‘rib olgan xotirjamroq: `git log HEAD..origin/main`. Qayta yozilgan tarmoqni `git push --force-with-lease` bilan yuboring: u boshqalarning siz hali yuklab olmagan kommitini o‘chirmaydi, `--force` esa o‘chiradi.',
        'Git serverga akkaunt paroli bilan emas, SSH kaliti yoki shaxsiy token bilan kiradi. Servislarning kalitlarini kodda emas, muhit o‘zgaruvchilarida saqlang. Push himoyasini (push protection) ham yoqib qo‘ying: GitHub kommitda kalit borligini sezsa, uni qabul qilmaydi.',
      ],
      en: [
        '`git pull` is `fetch` followed by `merge`, or by `rebase` if you add `--rebase`. It’s safer to start with `git fetch` and look at what’s coming: `git log HEAD..origin/main`. To push a rewritten branch, use `git push --force-with-lease`: it won’t wipe other people’s commits that you haven’t fetched yet, while `--force` will.',
        'Git doesn’t use your account password: you sign in with an SSH key or a personal access token. Keep the keys to services in environment variables, not in code. And turn on push protection, so that GitHub stops a push when it recognises a secret in a commit.',
      ],
    },
    {
      ru: [
        'Хороший пул-реквест — до 300–400 изменённых строчек, с описанием причины, ссылкой на задачу и снимком экрана, если изменился интерфейс. Для каждого пул-реквеста CI запускает тесты, линтер и сборку. Ветка `main` защищена: без проверки коллеги и зелёных тестов в неё не попасть.',
        'На проверке смотрите на логику, безопасность и понятность, а стиль оставьте линтеру. И договоритесь всей командой, как сливать ветки: коммитом слияния, одним общим коммитом (squash) или через rebase. Иначе историю будет трудно читать.',
      ],
      uz: [
        'Yaxshi pull requestda ko‘pi bilan 300–400 ta qator o‘zgaradi. Tavsifida sababi va vazifaga havola bo‘ladi, interfeys o‘zgargan bo‘lsa, skrinshot ham. Har safar CI testlar va linterni ishga tushiradi, dasturni yig‘ib ko‘radi. `main` tarmog‘i himoyalangan: hamkasb ko‘rmaguncha va testlar o‘tmaguncha unga hech narsa qo‘shilmaydi.',
        'Tekshirayotganda mantiq, xavfsizlik va tushunarlilikka qarang, uslubni linterga qo‘yib bering. Tarmoqlarni qanday birlashtirishni ham butun jamoa bilan kelishib oling: birlashtirish kommiti bilanmi, bitta umumiy kommit (squash) bilanmi yoki rebase bilanmi. Bo‘lmasa, tarixni o‘qish qiyin bo‘ladi.',
      ],
      en: [
        'A good pull request changes at most 300 to 400 lines and comes with the reason, a link to the task and, if the interface has changed, a screenshot. For every pull request, CI runs tests, a linter and a build. `main` is protected: nothing gets in without a review and green checks.',
        'In a review, look at logic, security and readability, and leave style to the linter. Agree as a team on one way to merge: with a merge commit, as a single commit (squash) or by rebase. Otherwise the history becomes hard to read.',
      ],
    },
    {
      ru: [
        'На GitHub у пул-реквеста три способа слияния: обычный коммит слияния, squash и rebase. Squash превращает ветку в один коммит: история main чистая, но промежуточные шаги теряются. Свою ветку обновляйте без лишних коммитов слияния: `git pull --rebase` или настройка `pull.rebase=true`.',
        'При долгом rebase один и тот же конфликт возвращается снова и снова. Включённый `git rerere` запомнит ваше решение и повторит его. А `git bisect` ищет коммит, который сломал программу: он делит историю пополам, и из тысячи коммитов хватит проверить около десяти.',
      ],
      uz: [
        'GitHubda pull requestni uch xil birlashtirsa bo‘ladi: oddiy birlashtirish kommiti bilan, squash yoki rebase bilan. Squash tarmoqni bitta kommitga aylantiradi: main tarixi toza bo‘ladi, lekin oraliq qadamlar yo‘qoladi. O‘z tarmog‘ingizni yangilaganda ortiqcha birlashtirish kommiti chiqmasin desangiz, `git pull --rebase` yozing yoki `pull.rebase=true` sozlamasini yoqing.',
        'Rebase cho‘zilsa, bir ziddiyatning o‘zi qayta-qayta chiqaveradi. Yoqib qo‘yilgan `git rerere` uni qanday hal qilganingizni eslab qoladi va takrorlaydi. `git bisect` esa dasturni buzgan kommitni topadi: har safar tarixni teng ikkiga bo‘ladi, shuning uchun mingta kommitdan o‘ntachasini tekshirsangiz bo‘ldi.',
      ],
      en: [
        'GitHub can merge a pull request in three ways: an ordinary merge commit, squash, or rebase. Squash turns a branch into one commit: main stays tidy, but the steps in between are lost. To update your own branch without extra merge commits, use `git pull --rebase` or the setting `pull.rebase=true`.',
        'In a long rebase, the same conflict may come back again and again. Once enabled, `git rerere` remembers your solution and repeats it. `git bisect` looks for the commit that broke something: it halves the history each time, so a thousand commits take about ten checks.',
      ],
    },
    {
      ru: [
        '`git stash -u` отложит и новые файлы, которых Git ещё не знает, а `git stash push` — только файлы, перечисленные в самой команде, со своим сообщением. Если нужны две ветки сразу, откладывать не обязательно: `git worktree add ../hotfix main` откроет main в соседней папке, а репозиторий останется один.',
        'Журнал reflog есть только в вашей копии, на сервер он не уходит. Старое со временем убирает `git gc`: обычно записи о потерянных коммитах живут 30 дней, остальные 90. Если удалить папку проекта, вместе с ней пропадёт и журнал.',
      ],
      uz: [
        '`git stash -u` Git hali bilmaydigan yangi fayllarni ham olib qo‘yadi, `git stash push` bilan esa faqat kerakli fayllarni tanlab, izoh yozib qo‘yasiz. Bir vaqtda ikkita tarmoq kerak bo‘lsa, hech narsani olib qo‘ymasangiz ham bo‘ladi: `git worktree add ../hotfix main` shu repozitoriyning main tarmog‘ini qo‘shni papkada ochadi.',
        'Reflog jurnali faqat sizning nusxangizda bor, serverga ketmaydi. Eski yozuvlarni vaqti kelib `git gc` tozalaydi: odatda yo‘qolgan kommitlarniki 30 kun, qolganlari 90 kun turadi. Loyiha papkasini o‘chirsangiz, jurnal ham birga ketadi.',
      ],
      en: [
        '`git stash -u` also puts aside new files that Git doesn’t know yet, and `git stash push` lets you choose the files and add a message. If you need two branches at once, you don’t have to stash: `git worktree add ../hotfix main` opens main in a folder next door, from the same repository.',
        'The reflog exists only in your own copy and never goes to the server. `git gc` clears old entries away in time: by default, those about lost commits last 30 days and the others 90. If you delete the project folder, the log goes with it.',
      ],
    },
    {
      ru: [
        'Секреты в истории ищут программы gitleaks и trufflehog, а GitHub проверяет репозитории и останавливает push с ключом. Если ключ утёк, сначала отзовите его, а уже потом чистите историю через `git filter-repo`: хеши сменятся, и всей команде придётся скачать репозиторий заново.',
        'Простой тег — лишь имя коммита, а тег с пояснением хранит автора, дату и сообщение, поэтому он лучше для выпусков. Ещё надёжнее подписанный: `git tag -s`. Обычный `git push` теги не отправляет, нужен `git push origin v1.2.0` или сразу все: `--tags`.',
      ],
      uz: [
        'Tarixdagi sirlarni gitleaks va trufflehog dasturlari qidiradi, GitHub ham repozitoriylarni tekshiradi, ichida kalit bor kommitni qabul qilmaydi. Kalit begonalarga yetib borgan bo‘lsa, avval uni bekor qildiring. Tarixni `git filter-repo` bilan tozalash keyingi ish: xeshlar o‘zgaradi, butun jamoa repozitoriyni qaytadan yuklab olishiga to‘g‘ri keladi.',
        'Oddiy teg kommitning nomi, xolos. Izohli teg muallif, sana va izohni ham saqlaydi, shuning uchun chiqadigan versiyaga shunisi ma’qul. Imzolangani (`git tag -s`) yanada ishonchli. Oddiy `git push` teglarni yubormaydi: `git push origin v1.2.0` yoki hammasi uchun `--tags` kerak.',
      ],
      en: [
        'gitleaks and trufflehog search a history for secrets, and GitHub scans repositories and stops a push with a key in it. If a key has leaked, revoke it first. Cleaning up with `git filter-repo` comes second: it changes the hashes, and the whole team has to clone again.',
        'A plain tag is only a name for a commit. An annotated one keeps the author, date and message, so it’s better for releases, and a signed one (`git tag -s`) is better still. An ordinary `git push` doesn’t send tags: use `git push origin v1.2.0`, or `--tags` for all of them.',
      ],
    },
    {
      ru: [
        'Правила репозитория на GitHub могут требовать одобрения, зелёных проверок и прямой истории, а файл CODEOWNERS назначает проверяющих по папкам. Секреты для CI храните в хранилище секретов, токену дайте наименьшие права (`permissions:`), а версии чужих actions закрепите.',
        'Насколько хорошо команда выпускает программы, видно по четырём классическим метрикам DORA: как часто выходят версии, сколько времени занимает путь от коммита до пользователей, какая доля выпусков ломается и как быстро это чинят. Маленькие пул-реквесты и быстрый CI помогают всем четырём.',
      ],
      uz: [
        'GitHubda repozitoriyga qoida qo‘ysa bo‘ladi: ma’qullanmagan, testdan o‘tmagan yoki tarixi tekis bo‘lmagan ish qo‘shilmaydi. CODEOWNERS fayli esa har bir papkaga tekshiruvchi tayinlaydi. CI ga kerak parol va kalitlarni maxsus omborda (secrets) saqlang, tokenga eng kam huquq bering (`permissions:`), boshqalar yozgan amallarning (actions) aniq versiyasini ko‘rsating.',
        'Jamoa dasturni qanchalik yaxshi chiqarayotgani to‘rtta klassik DORA metrikasidan bilinadi: yangi versiya qanchalik tez-tez chiqadi, kommit foydalanuvchiga qancha vaqtda yetib boradi, versiyalarning qancha qismi nosoz chiqadi va nosozlik qancha vaqtda tuzatiladi. Kichik pull requestlar va tez CI to‘rttalasini ham yaxshilaydi.',
      ],
      en: [
        'A repository’s rules on GitHub can ask for approval, green checks and a straight history, and a file called CODEOWNERS assigns reviewers by folder. Keep the secrets for CI in the secret store, give its token as few rights as possible (`permissions:`), and pin the versions of other people’s actions.',
        'Four classic DORA metrics show how well a team delivers: how often it releases, how long a commit takes to reach users, what share of releases fail, and how fast the team recovers. Small pull requests and fast CI help with all four.',
      ],
    },
  ],
});
