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

const firstCommits = makeUnit('Your first commits', [
  makeLesson(
    'What Git is for',
    [
      'essay, essay-2, essay-final, essay-really-final: sound familiar? Git needs only one folder and remembers its whole history: what changed, when, and who did it. Programs like this are called version control systems. The folder together with its history is a repository, and every saved state of the project is a commit. You can go back to any of them.',
      'Working together is easy too. Everybody has a branch, a separate line of work, and Git joins the results later. What it doesn’t do is repair mistakes in your code. Git runs on your own computer, even offline. GitHub is a site where repositories live online, so that the whole team can see them.',
    ],
    `repository: the project folder and its whole history
commit: a saved state of the project with a message
branch: a separate line of work`,
    [
      makeChoice(
        'Four friends are writing a book. Lola’s program checks the spelling, Temur’s puts the text online, Aziza’s remembers every version of it, and Jasur’s counts the words. Whose program is like Git?',
        ['Aziza’s', 'Lola’s', 'Temur’s', 'Jasur’s'],
        0,
        'Git remembers every version too: it’s a version control system. Putting projects online is the job of GitHub, and Git doesn’t look for mistakes.',
      ),
      makeChoice(
        'There are four USB sticks on Jasur’s desk. The red one has his site as it is today. The blue one has ten copies of it, from site-1 to site-10. The green one has the site and all its commits. The white one has a list of the commits with their dates. Which stick has a repository on it?',
        ['The green one', 'The red one', 'The blue one', 'The white one'],
        0,
        'A repository is a folder with its whole history, so it takes both the files and the commits. Ten copies don’t say what has changed or who did it.',
      ),
      makeTrueFalse(
        'Aziza has Git on her laptop but no account on GitHub. So she can’t make commits yet.',
        false,
        'Commits are saved on the laptop itself. Aziza will need GitHub when she wants to show them to others.',
      ),
      makeMatch(
        'Match each word with its meaning',
        [
          ['repository', 'a project with all its history'],
          ['commit', 'one saved state'],
          ['branch', 'a separate line of work'],
          ['GitHub', 'a site where teams keep projects'],
        ],
        'Commits add up to branches, branches live in a repository, and the repository can be put on GitHub.',
      ),
      makeMulti(
        'Sardor is writing a game and keeps it in Git. What can Git help him with?',
        ['Seeing what changed yesterday', 'Getting last week’s version back', 'Joining his work with a friend’s', 'Correcting mistakes in the rules'],
        [0, 1, 2],
        'Git remembers and joins, but it has no idea how the game should work. It can bring back a version from before the mistake, though.',
      ),
      makeGap(
        'Complete the sentence',
        'On Friday Malika saved her site with the message “Before the sale”, and on Monday she can go back to that state. Git’s word for a saved state like this is ___.',
        ['commit', 'repository', 'archive', 'folder'],
        0,
        'A commit is one saved state. The repository is the folder together with all of them.',
      ),
    ],
  ),
  makeLesson(
    'Your first commit',
    [
      'git init turns an ordinary folder into a repository. A hidden folder called .git appears inside, and that’s where the history lives. git status tells you which files are new and which have changed.',
      'Saving takes two steps, like shopping. First, git add puts changes into your basket, which Git calls the staging area. Then git commit records what’s in the basket, and nothing else. The message comes after -m: say briefly what has changed and why.',
    ],
    `git init
git status
git add index.html
git commit -m "Add the home page"`,
    [
      makeChoice(
        'None of these folders is a repository yet. In photos you type git status, in recipes git commit, in songs git init and in notes git add. Which folder is a repository now?',
        ['songs', 'photos', 'recipes', 'notes'],
        0,
        'init is short for initialize: it gets a folder ready for Git. The other three commands work only where there’s a repository already.',
      ),
      makeOrder(
        'There is a new file in your repository, menu.html. First look at what has changed, then save the file to the history. Put the commands in order',
        ['git status', 'git add menu.html', 'git commit -m Menu'],
        'You look, then you pick, then you record. Until the file is picked, there is nothing to record.',
      ),
      makeChoice(
        'In the last commit, tea costs 4,000. Lola makes it 5,000 and types git add menu.html. She makes it 6,000 and types git add menu.html again. Then she makes it 7,000 and only saves the file. Which price has git add picked for the next commit?',
        ['6,000', '4,000', '5,000', '7,000'],
        0,
        'git add picks the file as it is at that moment, so the second time replaced the first. The price of 7,000 is in the file, but it needs another git add.',
      ),
      makeGap(
        'You’ve staged menu.html with git add. The changes in style.css aren’t ready yet. Record only the menu as a new commit, with a message',
        'git commit ___ "Menu"',
        ['-m', '-am', '--amend -m', '--amend -am'],
        0,
        '-m stands for message. The letter a would take style.css along, and --amend would rewrite the last commit instead of adding a new one.',
        true,
      ),
      makeTrueFalse(
        'Temur corrects a price in menu.html and goes to lunch without a commit. When he’s back, git status will remind him of that file.',
        true,
        'git status lists everything that has changed since the last commit, however long the lunch was.',
      ),
      makeChoice(
        'The total of an order used to include delivery. Now customers pay the driver for it separately. Which message will still make this clear in a year?',
        ['Take delivery out of the total', 'Add delivery to the total', 'Make delivery free of charge', 'Change the total of an order'],
        0,
        'Delivery still costs money, it’s just paid separately. And “change the total” doesn’t say what happened to it.',
      ),
    ],
  ),
  makeLesson(
    'History and files to ignore',
    [
      'Who changed the prices, and when? git log lists the commits with their author, date, message and hash, a number like 4f2a91c. Add --oneline, and each commit fits on one line. git diff shows the changes that aren’t in the history yet: what each line was and what it is now.',
      'Not everything belongs in the history. List passwords, downloaded libraries (node_modules), logs and temporary files in a file called .gitignore in the project’s main folder. Git stops noticing them, and git add . leaves them out. Do this before the first commit.',
    ],
    `git log --oneline
git diff

# The file .gitignore
node_modules/
.env
*.log`,
    [
      makeChoice(
        'Tea has got more expensive in the café. Which command shows who recorded that in the history, and when?',
        ['git log', 'git status', 'git diff', 'git add'],
        0,
        'A log is a diary: it has the author and date of every commit. git status and git diff are about what isn’t in the history yet.',
      ),
      makeChoice(
        'In the menu, you change the price of tea and save the file. Then you change the price of coffee and save again. There’s been no git add and no commit yet. What does git diff show?',
        ['Both prices', 'The price of tea', 'The price of coffee', 'Neither of them'],
        0,
        'The history doesn’t have the new prices yet, so you see both. However often you save a file in your editor, that doesn’t make a commit.',
      ),
      makeTrueFalse(
        'The database password is in a file called .env. Aziza listed .env in .gitignore before her first commit. Now git add . leaves the file out.',
        true,
        'Git doesn’t notice what’s in .gitignore, even if you add everything at once. The password stays on the laptop.',
      ),
      makeSort(
        'This is what’s in a project folder. Which of it belongs in .gitignore, and which in the repository?',
        ['In .gitignore', 'In the repository'],
        [
          ['.env with passwords', 0],
          ['node_modules', 0],
          ['index.html', 1],
          ['README.md', 1],
        ],
        'Passwords are secret, and everybody can download node_modules again. The page and the description exist only because the team wrote them.',
      ),
      makeInput(
        'Git should take no notice of logs and passwords. Which file lists them? Type the file’s name',
        ['.gitignore', 'gitignore'],
        'The name says what it does. The dot at the start belongs to it: without the dot, Git doesn’t read the file.',
      ),
      makeGap(
        'A project has a hundred commits. Show all of them, each on one line',
        'git log ___',
        ['--oneline', '--oneline -1', '--stat', '--stat -1'],
        0,
        'The option says it: one line. -1 would leave only one of the hundred commits, and --stat adds a list of files to each.',
        true,
      ),
    ],
  ),
  makeLesson(
    'How to undo things',
    [
      'You’ve ruined a file but haven’t made a commit? git restore menu.html brings it back as it was in the last commit. If you’ve already picked the file with git add, git restore --staged menu.html takes it out of the next commit and keeps your changes.',
      'The whole team already has a commit with a mistake? git revert adds a new commit that cancels the old one, and the history stays whole. Be careful with git reset --hard: it wipes the unrecorded changes in all your files at once, and Git can’t bring them back. Only what made it into a commit can still be found.',
    ],
    `git restore menu.html            # bring the file back from the last commit
git restore --staged menu.html   # take the file out of the next commit
git revert 4f2a91c               # cancel a commit with a new one`,
    [
      makeChoice(
        'The site’s background is white in the first commit and green in the second. Then you make it red in style.css and save the file. Which command brings the green back?',
        ['git restore style.css', 'git restore --staged style.css', 'git revert HEAD', 'git add style.css'],
        0,
        'git restore brings the file back from the last commit, where the background is green. git revert HEAD cancels that commit itself, not your fresh change.',
      ),
      makeChoice(
        'The history, from old to new: 1d95b60 “Menu”, 4f2a91c “Prices”, 8c03e7b “Address”. The whole team has downloaded it. The prices are wrong, the rest is fine. What do you type?',
        ['git revert 4f2a91c', 'git revert 1d95b60', 'git revert 8c03e7b', 'git reset --hard 1d95b60'],
        0,
        'git revert doesn’t take you back to the commit you name, it cancels that commit. git reset --hard 1d95b60 would remove the address too and change history that others already have.',
      ),
      makeTrueFalse(
        'Jasur worked on index.html for an hour without git add or a commit. Then he typed git reset --hard. Git can’t give him that hour back.',
        true,
        'Git gives back what it was given, and it never saw these changes. With luck, the editor’s own undo still has them.',
      ),
      makeMatch(
        'Match each command with what it does',
        [
          ['git restore menu.html', 'wipes fresh changes in one file'],
          ['git restore --staged menu.html', 'takes a file out of the next commit'],
          ['git revert 4f2a91c', 'cancels an old commit with a new one'],
          ['git reset --hard', 'wipes fresh changes in all files'],
        ],
        'Two of them wipe your work, so look at git diff first. The other two lose nothing.',
      ),
      makeGap(
        'Complete the sentence',
        'After git ___, the history shows both the commit with the mistake and the new commit that cancelled it.',
        ['revert', 'restore', 'reset', 'rebase'],
        0,
        'revert cuts nothing out: it adds the cancellation at the end. reset would remove the faulty commit from the branch’s history.',
      ),
      makeChoice(
        'The cat has walked over your keyboard and ruined style.css. But menu.html holds an hour of good work, not committed either. What do you type?',
        ['git restore style.css', 'git restore menu.html', 'git restore .', 'git restore --staged .'],
        0,
        'The dot means all files: your work would go along with the cat’s. And --staged only changes what’s picked for the next commit, so the file would stay ruined.',
      ),
    ],
  ),
]);

const branchesAndTeam = makeUnit('Branches and teamwork', [
  makeLesson(
    'Branches',
    [
      'Want to try a new design while the site keeps working? Make a branch. git branch design creates it, git switch design moves you there, and git switch -c design does both at once. You don’t like the result? Forget the branch: the main one won’t notice.',
      'You do like it? Go back to the main branch with git switch main. Then type git merge design, and the commits from design arrive in main. GitHub and other services call the main branch main. In older projects you may still meet master.',
    ],
    `git switch -c menu
# edit the files and commit
git switch main
git merge menu`,
    [
      makeChoice(
        'Aziza makes a branch for the site’s new design. What for? Lola says: “So that it goes to the server.” Temur: “So that she needs no commits.” Jasur: “So that the site in main keeps working.” Sardor: “So that we can see who changed what.” Who is right?',
        ['Jasur', 'Lola', 'Temur', 'Sardor'],
        0,
        'Her commits stay on the branch until somebody merges them, so she can try things out in peace. Who changed what, Git shows without a branch too.',
      ),
      makeChoice(
        'You’re on main, and there’s already a branch called menu. Which command makes one more, tea, and moves you there at once?',
        ['git switch -c tea', 'git branch tea', 'git switch -c menu', 'git switch menu'],
        0,
        'switch moves you to a branch, and with -c, short for create, it makes the branch first. git branch tea makes it too, but leaves you on main.',
      ),
      makeOrder(
        'You’ve staged your changes in index.html with git add. Record them on a new branch, menu, then bring them into main. Put the commands in order',
        ['git switch -c menu', 'git commit -m Menu', 'git switch main', 'git merge menu'],
        'Your changes move to the new branch with you. Before a merge, go to the branch that is to receive the commits.',
      ),
      makeTrueFalse(
        'Temur’s branch search has two commits. He goes to main and types git merge search. Now both commits are in the history of main too.',
        true,
        'A merge brings all the commits of a branch, not just the last. The branch search stays as well, until somebody deletes it.',
      ),
      makeInput(
        'Somebody starts a new project on GitHub. What is its main branch usually called? Type one word',
        ['main', 'master'],
        'It’s simply called main. People used to say master, and older projects have kept that name.',
      ),
      makeGap(
        'You’re on main. Bring in the commits from the branch menu',
        'git ___ menu',
        ['merge', 'switch', 'switch -c', 'branch'],
        0,
        'To merge is to join. switch would only take you to menu and leave main as it was.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Conflicts',
    [
      'On your branch the café is called “Teahouse”. On another branch, the same line says “Coffee bar”. Git won’t guess: it stops the merge and marks the place. Above the ======= is the version from your branch, below it the one from the branch you’re merging. This is a conflict, an everyday thing in a team.',
      'Open the file and decide: keep one version, keep the other, or combine them. Delete the lines with <<<<<<<, ======= and >>>>>>>, because Git won’t. Then type git add with the file’s name, and git commit. If both branches changed the line in the same way, or worked in different files, there’s no conflict.',
    ],
    `<<<<<<< HEAD
title = "Teahouse"
=======
title = "Coffee bar"
>>>>>>> menu
# keep what you need, delete the lines with the signs
git add cafe.py
git commit -m "Choose the name"`,
    [
      makeChoice(
        'Lola and Jasur worked on different branches. In menu.txt, both changed “Coffee” to “Tea”. In hours.txt, the café used to open at 9: Lola changed it to 8, Jasur to 10. Only Lola changed price.txt, and only Jasur changed about.txt. Which file has a conflict when the branches are merged?',
        ['hours.txt', 'menu.txt', 'price.txt', 'about.txt'],
        0,
        'One branch says 8 and the other says 10 on the same line, so Git can’t tell which to take. In menu.txt the branches made the same change, so there’s nothing to argue about.',
      ),
      makeTrueFalse(
        'A git merge ended in a conflict. Malika has chosen the lines she needs and deleted the extra signs. With git add and git commit, the merge will be finished.',
        true,
        'git add says that the file is in order, and git commit records the merge. There’s no need to type git merge again.',
      ),
      makeChoice(
        'There’s a conflict in the menu, and the file has five lines: <<<<<<<, Soup, =======, Salad, >>>>>>>. The café needs both dishes. How many of these lines do you delete?',
        ['3', '1', '2', '4'],
        0,
        'All three lines of signs go, ======= as well: Git doesn’t remove them by itself. Soup and salad stay.',
      ),
      makeMulti(
        'One branch has “Tea” on the page, and another has “Coffee” in the same place. How could you settle this conflict?',
        ['Keep “Tea”', 'Keep “Coffee”', 'Write “Tea and coffee”', 'Delete the folder .git'],
        [0, 1, 2],
        'What’s best for the page is for people to decide. But with the folder .git, the whole history would be gone.',
      ),
      makeGap(
        'Complete the sentence',
        'Sardor has corrected the conflict in cafe.txt. First he types git ___ cafe.txt, and then he records the merge.',
        ['add', 'commit', 'merge', 'push'],
        0,
        'git add tells Git that the argument about this file is over. git commit comes after it and records the whole merge, not a single file.',
      ),
      makeTrueFalse(
        'During a merge, Git prints CONFLICT. That means it has damaged the file, and it’s best to download the repository again.',
        false,
        'Git hasn’t damaged anything: it’s asking which line to keep. In a fresh copy, the same question would come up again.',
      ),
    ],
  ),
  makeLesson(
    'A repository on a server',
    [
      'For a team to see a project, it goes to a server such as GitHub. git clone downloads a repository with all its history. git push sends your commits to the server. The server you cloned a project from gets a short name: origin.',
      'git pull brings you the team’s new commits: it downloads them and merges them into your branch straight away. git fetch only downloads and doesn’t touch your files. Start with git pull and then do git push, as other people’s changes are easiest to sort out early.',
    ],
    `git clone https://code.example/lola/cafe.git
cd cafe
git pull
git push origin main`,
    [
      makeChoice(
        'Temur wants to download the team’s new commits but leave his own files alone for now. It’s Lola’s first day in the team, and she needs the whole project from GitHub with its history. What do they type?',
        ['Temur: git fetch, Lola: git clone', 'Temur: git clone, Lola: git pull', 'Temur: git pull, Lola: git push', 'Temur: git push, Lola: git fetch'],
        0,
        'A clone is a full copy with all the history, and you need it just once. For Temur, fetch is enough: pull would merge the new commits into his branch straight away.',
      ),
      makeChoice(
        'From Monday to Thursday, Lola makes a commit every day and then types one more command: on Monday git fetch, on Tuesday git pull, on Wednesday git push and on Thursday git status. When does Monday’s commit get to GitHub?',
        ['On Wednesday', 'On Monday', 'On Tuesday', 'On Thursday'],
        0,
        'Commits wait on the laptop until git push sends them all to the server. git pull works the other way: it brings other people’s commits.',
      ),
      makeMatch(
        'Match each command with what it does',
        [
          ['git clone', 'downloads a repository for the first time'],
          ['git push', 'sends commits to the server'],
          ['git pull', 'downloads what’s new and merges it'],
          ['git fetch', 'downloads what’s new, leaves files alone'],
        ],
        'Only push sends anything. The other three download, and what differs is what happens next.',
      ),
      makeInput(
        'You got a project with git clone. What does Git usually call the server it came from? Type one word',
        ['origin'],
        'The origin is where something comes from. The short name saves you from typing the long address every time.',
      ),
      makeTrueFalse(
        'On the branch main, Aziza types git fetch and then git merge origin/main instead of git pull. She gets the same new commits.',
        true,
        'Those are the two things git pull does: it downloads, then merges. Do them one by one if you’d like a look in between.',
      ),
      makeGap(
        'You got this project from a server with git clone. Send the branch main back there',
        'git push ___ main',
        ['origin', 'origin/main', 'main', 'HEAD'],
        0,
        'There’s a space between the server and the branch: first origin, then main. In git merge, the two are written together: origin/main.',
        true,
      ),
    ],
  ),
  makeLesson(
    'Pull requests',
    [
      'Your branch is ready, but let somebody else see it first: fresh eyes find mistakes that the author no longer notices. For this you open a pull request on GitHub, which asks others to check your branch and merge it. A teammate comments, the author corrects, the teammate approves.',
      'Every task gets its own branch: commits, git push, a pull request, a review, a merge. Keep the pull request small, and let its description say what has changed and why. In forty lines a mistake stands out. In two thousand it can hide.',
    ],
    `1. Create the branch fix-price
2. Correct the price and commit
3. Push the branch to GitHub
4. Open a pull request
5. After the review, merge it into main`,
    [
      makeChoice(
        'Lola would like her finished branch in main, if the team agrees. Temur wants the team’s new commits. Aziza wants the whole project on a new computer. Sardor wants to keep his commits on the server. Who opens a pull request?',
        ['Lola', 'Temur', 'Aziza', 'Sardor'],
        0,
        'A pull request asks the team to check a branch and merge it. Temur needs git pull: the name is similar, but it downloads commits.',
      ),
      makeOrder(
        'There’s a wrong price on the site. Put the steps in order, from a new branch to the finished site',
        ['Create a branch', 'Correct the price and commit', 'Push the branch to GitHub', 'Open a pull request', 'Merge once it’s approved'],
        'A pull request is for a branch that’s already on the server. Before that, the team has nothing to look at.',
      ),
      makeTrueFalse(
        'One pull request has 40 new lines, another has 2,000. Somebody forgot to check the password. In the first one, the team is more likely to notice.',
        true,
        'People read forty lines with care. By the second thousand their eyes are tired, and a mistake slips through.',
      ),
      makeChoice(
        'Lola has opened a pull request, and four teammates answer. Sardor: “Nice, I trust you.” Temur: “If the basket is empty, the page breaks.” Jasur: “I can see the code on the server.” Aziza: “I’ll read it after the merge.” Whose answer shows what a review is for?',
        ['Temur’s', 'Sardor’s', 'Jasur’s', 'Aziza’s'],
        0,
        'A review finds mistakes that the author no longer notices, and it finds them before the merge. Afterwards, they’re in main already.',
      ),
      makeChoice(
        'Customers didn’t notice the grey “Buy” button, so Lola has made it green. So far, the description of her pull request has one sentence: “Customers don’t notice the grey button.” Which one does it still need?',
        ['The button is green now', 'The button is bigger now', 'Grey is hard to see', 'Small is hard to see'],
        0,
        'A description names the change and the reason for it. Lola has given the reason, but she hasn’t mentioned the new colour yet.',
      ),
      makeSort(
        'Lola has written some code, and Sardor reviews it. Who does what?',
        ['Lola', 'Sardor'],
        [
          ['Opens the pull request', 0],
          ['Makes the corrections', 0],
          ['Comments on the code', 1],
          ['Approves the changes', 1],
        ],
        'Corrections are usually the author’s job, because she knows her code best. Approving your own work would be pointless.',
      ),
    ],
  ),
]);

const confidentGit = makeUnit(
  'Git without fear',
  [
    makeLesson(
      'A tidy history',
      [
        'While you work on your branch, main moves on. `git merge` ties the two together with a merge commit. `git rebase` puts your commits after the newest ones in main instead, and the history becomes a straight line. If there’s a conflict, correct the file, use git add and go on with --continue. With --abort, everything is as it was before.',
        '`git rebase -i` opens a list of your commits: pick keeps one as it is, reword changes its message, squash joins it to the one before, and drop throws it out. The new commits have other hashes, so leave branches alone that others work on. Send your own with `git push --force-with-lease`: it refuses if the server has commits you haven’t seen.',
      ],
      `git switch menu
git fetch
git rebase origin/main
# a conflict: correct index.html
git add index.html
git rebase --continue
git push --force-with-lease`,
      [
        makeChoice(
          'In the morning, you commit Tea on the branch menu. At noon, Soup appears in main, and in the evening you commit Cake on menu. git merge main would leave them in this order and add a merge commit. What will the order be after git rebase main?',
          ['Soup, Tea, Cake', 'Tea, Soup, Cake', 'Tea, Cake, Soup', 'Soup, Cake, Tea'],
          0,
          'A rebase puts your commits, Tea and Cake, after the newest ones in main. A merge leaves them where they were and ties the two branches together with a commit of its own.',
        ),
        makeTrueFalse(
          'Lola and Sardor work on the branch menu together, and both have downloaded its commits. Sardor can rebase the branch and push it without getting in Lola’s way.',
          false,
          'After a rebase the commits have new hashes, but Lola still has the old ones. Her next git pull leaves her with a doubled history to untangle.',
        ),
        makeGap(
          'Open a list of the last three commits to tidy them up',
          'git rebase ___ HEAD~3',
          ['-i', '-m', '-c', '-a'],
          0,
          '-i stands for interactive: Git shows you the list and asks what to do with each commit. In git commit, -m is for the message, and in git switch, -c creates a branch.',
          true,
        ),
        makeChoice(
          'After a rebase, you send four branches to the server again: menu with git push, map with --force, news with --force-with-lease and logo with --all. Which one gets there in the safest way?',
          ['news', 'menu', 'map', 'logo'],
          0,
          '--force-with-lease replaces the branch only if there’s nothing new on the server. --force replaces it anyway, and without force the server refuses a branch after a rebase.',
        ),
        makeOrder(
          'You’re on the branch menu. A rebase will run into a conflict in index.html. Put the steps in order',
          ['git rebase main', 'Correct index.html', 'git add index.html', 'git rebase --continue'],
          'The conflict appears only once the rebase has begun. git add tells Git that the file is in order and it can go on.',
        ),
        makeMatch(
          'The list of git rebase -i is open. Match each word with what happens to the commit',
          [
            ['pick', 'it stays as it is'],
            ['reword', 'it gets another message'],
            ['squash', 'it joins the one before'],
            ['drop', 'it disappears from the branch'],
          ],
          'drop takes the commit’s changes away too. squash keeps them, inside the neighbour.',
        ),
        makeChoice(
          'Four friends are stuck in the middle of a rebase and want their branches back as they were before it. To git rebase, Lola adds --continue, Temur --skip, Sardor --abort and Aziza --quit. Who gets the old branch back?',
          ['Sardor', 'Lola', 'Temur', 'Aziza'],
          0,
          'abort gives up and restores the branch. --quit gives up too, but leaves everything half done, and --skip leaves out one commit and goes on.',
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Put aside, copy, find again',
      [
        'Your work is half done, and the site has an urgent problem. `git stash` puts your unrecorded changes aside, so you can go to another branch. Later, `git stash pop` brings them back and takes them off the list, and `git stash list` shows what else is there. Need just one commit from another branch? Give `git cherry-pick` its hash, and your branch gets a copy.',
        'HEAD is where you are in the history. `git reflog` writes down every move it makes. Have commits vanished after git reset --hard? Look in this log for the place before it, such as `HEAD@{2}`, two moves back, and create a branch there. The log exists only on your computer.',
      ],
      `git stash
git switch main
git cherry-pick 4f2a91c
git switch menu
git stash pop

# find lost commits
git reflog
git branch rescue HEAD@{2}`,
      [
        makeChoice(
          'Four friends are halfway through menu.html when main needs an urgent correction. Before git switch main, Lola types git add menu.html, Aziza git restore menu.html, Temur git stash and Sardor git reset --hard. Who gets to main without the half-done changes but can bring them back later?',
          ['Temur', 'Lola', 'Aziza', 'Sardor'],
          0,
          'A stash is a hidden store: Temur’s changes wait there for git stash pop. git restore and git reset --hard wipe them for good, and git add only selects them for a commit.',
        ),
        makeChoice(
          'The branch release has the commit Menu. In main there are three more, from old to new: Soup, Salad and Pizza. The hash of Salad is 4f2a91c. You’re on release and type `git cherry-pick 4f2a91c`. Which of the four commits does release have now?',
          ['Menu and Salad', 'Menu and Soup', 'Salad and Soup', 'Menu, Salad and Soup'],
          0,
          'You pick one cherry, not the whole tree: release gets a copy of Salad and nothing else. Salad itself stays in main.',
        ),
        makeTrueFalse(
          'Yesterday Temur typed git reset --hard HEAD~2, and two finished commits vanished from his branch. Today he can still find them with git reflog.',
          true,
          'The commits stay in the repository for some weeks, only no branch leads to them. Changes that were never committed can’t be found this way.',
        ),
        makeGap(
          'The urgent problem is solved. Bring the changes that you put aside last back into your files',
          'git stash ___',
          ['pop', 'push', 'drop', 'show'],
          0,
          'pop brings the changes back and takes them off the list. drop takes them off as well, but brings nothing back! And push puts new ones aside.',
          true,
        ),
        makeMatch(
          'Match each command with the moment when it helps',
          [
            ['git stash', 'half-done work, but you must switch branches'],
            ['git cherry-pick', 'you need one commit from another branch'],
            ['git reflog', 'a commit vanished after a reset'],
            ['git revert', 'the whole team has a commit with a mistake'],
          ],
          'Put aside, copy, find, cancel: none of these wipes anybody else’s work.',
        ),
        makeChoice(
          'You’ve made four commits one after another: Cake, Milk, Tea and Coffee. Which of them does `HEAD@{2}` in git reflog lead to?',
          ['Milk', 'Cake', 'Tea', 'Coffee'],
          0,
          'HEAD@{0} is where you are now, at Coffee. One move back is Tea, and two moves back is Milk.',
        ),
        makeMulti(
          'Aziza puts changes aside, copies commits and looks for lost ones. What is true?',
          [
            'After a successful git stash pop, those changes are off the list',
            'A copy made by git cherry-pick has another hash',
            'Her teammates can see her git reflog on GitHub',
            'git stash list shows which changes are put aside now',
          ],
          [0, 1, 3],
          'The log of moves never goes to the server. GitHub gets the commits, not the story of how Aziza looked for them.',
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Secrets and versions',
      [
        'Libraries, build results, logs and files with passwords go into `.gitignore`. A line that starts with ! makes an exception: `!.env.example` lets the sample in. Git keeps following a file it already knows until `git rm --cached .env` takes it out of the repository (it stays on your disk). Did a key get into a commit? Switch it off at once and get a new one: even if you delete the file, the history still has it.',
        'A finished version gets a tag: `git tag -a v1.2.0` asks for a message and records the author and date. The number reads `MAJOR.MINOR.PATCH`. The first part goes up if older programs won’t work with the new version, the second if something was added, the third if a mistake was corrected. The parts to the right go back to 0, and after 9 comes 10. rc marks a trial before the release.',
      ],
      `# the file .gitignore
node_modules/
dist/
*.log
.env
.env.*
!.env.example

# commands
git rm --cached .env
git tag -a v1.2.0 -m "Delivery"
git push origin v1.2.0`,
      [
        makeChoice(
          'The file .env has been in the commits for a month. Today Jasur wrote .env into .gitignore, but git status still shows his changes in it. Why? Lola: “Git follows files it already knows.” Temur: “The line needs a ! in front.” Aziza: “.gitignore works only after git push.” Sardor: “It’s only for folders.” Who is right?',
          ['Lola', 'Temur', 'Aziza', 'Sardor'],
          0,
          'A line in .gitignore works only on new files. This one first has to leave the repository, with git rm --cached .env. A ! does the opposite and lets a file in.',
        ),
        makeTrueFalse(
          'The key to a payment service got into a commit and onto GitHub. Sardor deletes the file, commits and pushes. Now he can go on using the key.',
          false,
          'The old commit still shows the key. It has to be switched off and replaced, and only then is it time to clean up the history.',
        ),
        makeChoice(
          'In .gitignore there is .env.*, and on the next line `!.env.demo`. The folder has four new files: .env.local, .env.example, .env.demo and .env.test. Which of them does git add . take?',
          ['.env.demo', '.env.example', '.env.local', '.env.test'],
          0,
          'The exclamation mark lifts the rule for one file, .env.demo. The word example in a name means nothing to Git.',
        ),
        makeMatch(
          'The version is 1.4.2 now. Match each next version with the reason for it',
          [
            ['2.0.0', 'older programs don’t work with it'],
            ['1.5.0', 'there’s a search now, the rest is as before'],
            ['1.4.3', 'a mistake in the total was corrected'],
            ['2.0.0-rc.1', 'a trial before a big release'],
          ],
          'The further left the number, the bigger the change. rc stands for release candidate.',
        ),
        makeGap(
          'Mark a version with a tag that keeps the author, the date and a message. Git will ask for the text in your editor',
          'git tag ___ v1.2.0',
          ['-a', '-m', '-c', '-i'],
          0,
          '-a stands for annotated. After -m comes the text itself, so Git would take v1.2.0 for the message.',
          true,
        ),
        makeMulti(
          'Malika is writing .gitignore for a new site. What usually goes in?',
          ['The folder node_modules', 'Logs such as error.log', 'The site’s code in the folder src', 'The file .env with passwords'],
          [0, 1, 3],
          'The code is what the repository is for. Libraries can be downloaded again, logs are written by the program, and passwords are secret.',
        ),
        makeChoice(
          'Version 2.9.3 is out. Now the program has a dark mode too, and everything old still works. What’s the next version?',
          ['2.10.0', '3.0.0', '3.0.3', '3.0.4'],
          0,
          'Something new raises the middle number, and after 9 comes 10: it isn’t a decimal. The last number starts again from 0.',
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Checked by people and robots',
      [
        'Before a merge, a teammate reads the code. That’s easier if the pull request has one task, at most 400 lines and a description of what has changed and why. The reviewer looks at logic, security, readability and tests. Leave spaces and quotation marks to programs: a linter finds careless code, and a formatter lays it out neatly.',
        'CI runs the tests on every push and pull request. On GitHub, that’s GitHub Actions, and its files live in `.github/workflows/`. Branch protection lets a pull request into main only with an approval and green checks. Then CD puts the checked version on the site, with no work by hand.',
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
          'Four pull requests are waiting for review. Lola’s is a search: 80 lines without a description. Temur’s is a search and a basket: 900 lines with a description. Aziza’s is a discount: 90 lines with a description. Sardor’s is a menu: 900 lines without a description. Which one is easiest to check without missing a mistake?',
          ['Aziza’s', 'Lola’s', 'Temur’s', 'Sardor’s'],
          0,
          'Aziza’s has one task and few lines, and you know what should come out. Lola’s is even shorter, but you’d have to guess what it’s meant to do.',
        ),
        makeTrueFalse(
          'The project has a linter and a formatter. Aziza has twenty minutes for a review, and they’re best spent on spaces and quotation marks.',
          false,
          'Programs check spaces and quotation marks in a second. Whether the discount is right, only Aziza can see.',
        ),
        makeGap(
          'GitHub already runs the tests when a new version comes out. Let it also run them when somebody asks for a branch to be merged',
          'on: [release, ___]',
          ['pull_request', 'push', 'schedule', 'merge'],
          0,
          'Asking for a merge means opening a pull request. push would run the tests whenever commits arrive on the server, even if nobody wants to merge them yet.',
          true,
        ),
        makeChoice(
          'Four projects have a file tests.yml, so that GitHub Actions runs the tests on every push. In cafe it’s in the folder .github/, in shop in .github/workflows/, in game in .git/hooks/, and in blog in tests/. In which project will the tests run?',
          ['shop', 'cafe', 'game', 'blog'],
          0,
          'GitHub looks for such files only in .github/workflows/. One level up, in .github/ itself, it doesn’t notice tests.yml.',
        ),
        makeMatch(
          'Match each word with its meaning',
          [
            ['CI', 'tests run on every push'],
            ['CD', 'a finished version goes online by itself'],
            ['branch protection', 'main takes nothing without approval'],
            ['linter', 'finds careless places in code'],
          ],
          'The linter reads the code, CI runs it, branch protection waits for both, and CD starts when everything is checked.',
        ),
        makeOrder(
          'The branch main is protected, and CD updates the site. Put the steps of one change in order',
          ['A commit on your own branch', 'A pull request', 'A merge after approval and tests', 'A new version on the site'],
          'Protection lets nothing into main unchecked, and CD takes only what is already there.',
        ),
        makeMulti(
          'Temur is reviewing a pull request about payments. What should he look at?',
          ['Whether the total is right', 'Whether card numbers can leak', 'Whether the code is clear', 'Which colours the author’s editor has'],
          [0, 1, 2],
          'Logic, security and clarity decide how the code will live on. The editor’s colours don’t get into a commit.',
        ),
      ],
      'text',
    ),
  ],
  [
    'A rebase straightens the history of your own branch. Never rewrite one that others work on.',
    'Stash puts changes aside, cherry-pick copies a commit, and reflog finds a lost one.',
    'Secrets don’t belong in commits. If a key gets there, switch it off and replace it.',
    'Small pull requests are easier to review, and CI runs the tests on every push.',
  ],
);

const course: Course = { id: 'git', units: [firstCommits, branchesAndTeam, confidentGit] };

export default course;
