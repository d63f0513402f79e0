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

const accounts = makeUnit(
  'Your accounts and devices',
  [
    makeLesson(
      'Strong passwords',
      [
        'Passwords are guessed by programs, not by people. A program gets through every six-digit number in a second, and it starts with the favourites: names, dates, repeats and keyboard rows. So a strong password has at least 12 characters and nothing about you in it. A long one is easy to remember if you build it from random words: Samovar-Zebra-Radio-47.',
        'Passwords also get stolen. If thieves break into one site, they try the same password on others, so every site needs its own. You don’t have to remember them all: a password manager (Bitwarden, KeePassXC or the one in your browser) keeps them behind one main password. It also fills them in for you, so nobody can watch you type.',
      ],
      `Bad: 123456, qwerty, Lola2012
Good: samovar-zebra-radio-47
Best: a different password from a manager for every site, plus two-step sign-in`,
      [
        makeChoice(
          'Each of these passwords has at least 12 characters. Which one will a guessing program find last?',
          ['samovar-zebra-radio-47', 'Muhammadali2012', 'qwertyqwerty', 'hello-hello-hello'],
          0,
          'Names with years, keyboard rows and repeats are tried first, and their length doesn’t save them. Random words appear together nowhere else.',
        ),
        makeTrueFalse(
          'One long, random password is safe to use for your email, a game and a shop.',
          false,
          'If someone breaks into the shop’s site, they don’t have to guess. They’ll try the same password on your email.',
        ),
        makeInput(
          'How many characters does this course ask for in a strong password, at least? Type only the number',
          ['12', 'twelve', 'at least 12'],
          'Every extra character multiplies the number of guesses. If the password is random, twelve are enough.',
          'a number',
        ),
        makeMulti(
          'Which of these pieces make a long password weaker?',
          ['Your sister’s birthday', 'Your dog’s name', 'Your old phone number', 'A word from a random dictionary page'],
          [0, 1, 2],
          'Dates, names and numbers can be found on social networks or learned from friends. A random word has nothing to do with anybody.',
        ),
        makeChoice(
          'What’s the safest place for thirty different passwords?',
          ['A password manager', 'The notes on your phone', 'An email to yourself', 'A file on your laptop'],
          0,
          'A manager locks them all behind one main password. The notes, the email and the file can be read by anybody who opens your phone or laptop.',
        ),
        makeMatch(
          'Match each danger with the defence that was made for it',
          [
            ['A program tries one password after another', 'A password of 12 characters or more'],
            ['Your password is stolen from another site', 'A different password for every site'],
            ['Someone is looking over your shoulder', 'A password manager types for you'],
            ['A thief already knows your password', 'Two-step sign-in'],
          ],
          'No single defence stops everything, so use them together.',
        ),
      ],
    ),
    makeLesson(
      'Two-step sign-in',
      [
        'A password can be stolen, so important accounts get a second lock. After the password, the site also asks for a code from a text message, a code from an app such as Google Authenticator, or a security key. This is two-step sign-in, or 2FA: with the password alone, a thief stays outside.',
        'Start with your email, because that is where all your other passwords are reset. Then do your chat app, your bank, Click and Payme. An app or a key is safer than text messages: a scammer can trick the phone company into moving your number to his own SIM card. In Telegram, the second lock is called a “cloud password”.',
      ],
      `Telegram: Settings → Privacy and Security → Two-Step Verification
Google: Account → Security → 2-Step Verification`,
      [
        makeChoice(
          'Your email has two-step sign-in. Who can still read it?',
          ['Someone with your unlocked phone', 'Someone with your email password', 'Someone who saw yesterday’s code', 'Someone who knows your phone number'],
          0,
          'The second lock guards the sign-in, but on your phone the email is already open. The password alone or a code alone is no use to a thief.',
        ),
        makeSort(
          'Which of these make a safer second step, and which a weaker one?',
          ['Safer', 'Weaker'],
          [
            ['A code from an app', 0],
            ['A security key', 0],
            ['A code in a text message', 1],
            ['Your mother’s maiden name', 1],
          ],
          'If a thief moves your number to his SIM card, he gets your text messages, and a name is easy to find out. But even a weak second step is better than none.',
        ),
        makeTrueFalse(
          'Your bank really did send the code. So the caller who asks for it is from the bank too.',
          false,
          'The bank sent the code because someone is trying to sign in right now. That someone is the caller.',
        ),
        makeInput(
          'Telegram’s second lock is called a “cloud …”. Type the missing word',
          ['password', 'cloud password'],
          'You choose the cloud password yourself. Without it, nobody gets into your Telegram, even with a stolen code.',
          'a word',
        ),
        makeOrder('Lola signs in to her email, which has two-step sign-in. Put the steps in order', [
          'Type the email address',
          'Enter the password',
          'Copy the code from the app',
          'Read the new messages',
        ]),
        makeChoice(
          'Which of your accounts lets a thief reset the passwords of almost all the others?',
          ['Your email', 'Your Telegram', 'Your bank', 'Your favourite game'],
          0,
          'Tap “Forgot your password?”, and the message goes to your email. That’s why email gets the second lock first.',
        ),
      ],
    ),
    makeLesson(
      'How to spot phishing',
      [
        'A phishing message is bait. A scammer pretends to be your bank, Click, Payme, a government service or a friend to get a code, a password or your card details. What gives him away is the hurry, a prize out of nowhere, a threat to block something, and an odd link.',
        'Don’t open the link: check in the service’s own app. Enter your details only where the address is right: payme.uz, not payme-bonus.example. If a friend asks for money, call them, because a thief may be writing in their name. And never tell anybody a code from a text message, even someone who knows your name and card number.',
      ],
      `You have won 5,000,000 UZS! Check your card within 10 minutes: http://payme-bonus.example
What’s wrong: a prize out of nowhere, the hurry, someone else’s address`,
      [
        makeChoice(
          'Which of these messages is phishing?',
          [
            'Your account closes in an hour. Sign in at this link',
            'Your sign-in code is 4821. Don’t share it with anyone',
            'Bus ticket paid: 2,000 UZS',
            'Your order has arrived. Please collect it by Friday',
          ],
          0,
          'A threat and a deadline push you to the link, where your password gets stolen. The order won’t wait for ever either, but nobody is frightening you.',
        ),
        makeMulti(
          'You are promised a gift from Payme at `http://payme-bonus.example`. What is suspicious about this link?',
          ['The address isn’t payme.uz', 'It starts with http, not https', 'The word “bonus” is there as bait', 'There’s no www before the name'],
          [0, 1, 2],
          'Honest sites do without www too, and payme.uz is one of them. But a wrong address gives a fake away, even if everything else looks fine.',
        ),
        makeTrueFalse(
          'A caller knows your name and your card number. That proves he’s from your bank.',
          false,
          'Scammers find names and card numbers in stolen databases and chats. What they don’t have is the code, and that’s why they call.',
        ),
        makeOrder('A message says: “Your Payme is blocked, open this link.” Put the steps in order', [
          'Leave the link alone',
          'Open the Payme app',
          'See that everything works there',
          'Report the message as a scam',
        ]),
        makeChoice(
          'Your friend’s account asks you for money. How do you find out if it’s really your friend?',
          ['Call your friend', 'Ask in the same chat', 'Look at the name and photo', 'See if others have sent money'],
          0,
          'If the account has been stolen, the thief answers in the chat, and the name and photo haven’t changed. Others may have believed him too.',
        ),
        makeSort(
          'Which of these look like a scam, and which are ordinary messages?',
          ['Looks like a scam', 'Ordinary'],
          [
            ['Card blocked! Open the link', 0],
            ['You’ve won a phone. Pay for delivery', 0],
            ['A receipt for the bread you’re buying', 1],
            ['A new timetable in the school channel', 1],
          ],
          'A scam wants you to do something: open, pay, tell. The receipt and the timetable only tell you what you expect anyway.',
        ),
      ],
    ),
    makeLesson(
      'Keep your phone safe',
      [
        'Programs have holes, and viruses crawl in through them. Updates close the holes, so let your system and apps update by themselves. Get apps from the official store or their maker’s site: an APK file from a stranger’s channel may steal your messages and card details. And don’t give permissions that an app doesn’t need: for a torch, the flash is enough.',
        'Your phone itself can be stolen too. A screen lock and encryption keep strangers from reading what’s on it. If your phone has been stolen, go step by step: lock the phone from another device, change your important passwords, call the bank, and get your data back from a copy.',
      ],
      `My phone
✓ updates itself
✓ opens with a PIN or a fingerprint
✓ apps come from the official store
✓ permissions it doesn’t need are off`,
      [
        makeChoice(
          'When does an update close a hole in your phone?',
          ['When it’s installed', 'When it comes out', 'When it’s downloaded', 'When you hear about it'],
          0,
          'Only an installed update closes the hole, and downloading it isn’t enough. Attackers know about the hole too, so don’t wait.',
        ),
        makeTrueFalse(
          'If a channel has 50,000 followers, its APK files are safe to install.',
          false,
          'Followers can’t see what’s inside a file, and followers can be bought. The official store at least checks its apps.',
        ),
        makeMulti(
          'A new torch app asks for permissions. Which ones should make you suspicious?',
          ['Read text messages', 'See your contacts', 'Record sound', 'Turn on the flash'],
          [0, 1, 2],
          'To give light, it needs only the flash. Codes, phone numbers and conversations are useful to a scammer, not to a torch.',
        ),
        makeOrder('Your phone has been stolen. Secure the phone first, then your accounts, money and photos. Put the steps in order', [
          'Lock the phone from a laptop',
          'Change your email password',
          'Call the bank',
          'Get the photos from a copy',
        ]),
        makeChoice(
          'What keeps a thief from reading the messages on your stolen phone?',
          ['Encryption and a screen lock', 'A cloud password in Telegram', 'A copy of the messages online', 'The latest system update'],
          0,
          'Without the PIN, encrypted data can’t be read. Telegram asks for the cloud password at sign-in, but on your phone it’s already open.',
        ),
        makeGap(
          'Complete the advice',
          'Get your bank’s app only from ___ source.',
          ['an official', 'a popular', 'a free', 'a familiar'],
          0,
          'A popular channel can send you a fake, and so can somebody you know. An official source is the app store or the bank’s own site.',
        ),
      ],
    ),
  ],
  [
    'A strong password has at least 12 characters, and every site has its own.',
    'Two-step sign-in stops a thief who knows your password. Start with your email.',
    'Being rushed, a surprise prize, a threat or an odd link: that’s how you spot phishing.',
    'Updates close holes, and apps come from the official store.',
  ],
);

const networks = makeUnit(
  'Networks, tricks and copies',
  [
    makeLesson(
      'Wi-Fi and VPN',
      [
        'Anybody can join the open Wi-Fi in a café or an airport, and the person at the next table may see whatever isn’t encrypted. So don’t enter your bank password or card details there unless the address starts with https. At home, turn on WPA2 or WPA3 in the router, choose a long network password, change the factory admin password, and install updates.',
        'A VPN encrypts the connection from your device to the VPN’s server, so nobody on a shared network can read it. But the VPN’s owner can see which sites you open. If a VPN is free and you can’t tell whose it is, it may be selling what it sees.',
      ],
      `The router at home
— change the factory sign-in admin / admin
— turn on WPA2 or WPA3
— install the update`,
      [
        makeChoice(
          'You’re paying on payme.uz over a café’s open Wi-Fi. Which address is safe?',
          ['https://payme.uz', 'http://payme.uz', 'https://payme-bonus.example', 'http://payme-bonus.example'],
          0,
          'With https, your card details are encrypted, and nobody nearby can read them. At payme-bonus.example a scammer gets them, with https or without.',
        ),
        makeTrueFalse(
          'Even if your Wi-Fi password is strong, the router’s factory password needs changing.',
          true,
          'These are two different passwords. The factory one is printed in the manual, and any guest who knows it could change the router’s settings.',
        ),
        makeMulti(
          'Which of these really protect the Wi-Fi at home?',
          ['Turning on WPA3 in the router', 'Choosing a long network password', 'Installing the router’s update', 'Turning on a VPN on your phone'],
          [0, 1, 2],
          'A VPN encrypts the connection of your phone alone. Strangers can still join your network.',
        ),
        makeChoice(
          'You use a VPN to open a site without https. How far is the connection encrypted?',
          ['As far as the VPN’s server', 'All the way to the site', 'As far as your router', 'It isn’t encrypted at all'],
          0,
          'A VPN encrypts the connection only up to its own server. From there to the site, https would protect it, but this site doesn’t have that.',
        ),
        makeTrueFalse(
          'A free VPN encrypts your connection, so even its owner can’t tell which sites you open.',
          false,
          'Everything passes through his server. A VPN hides you from others on your network, not from the VPN’s owner.',
        ),
        makeMatch(
          'Match each word with its meaning',
          [
            ['WPA3', 'Protection for your home Wi-Fi'],
            ['VPN', 'An encrypted path to a server'],
            ['Router', 'The box that shares the internet'],
            ['Open network', 'Wi-Fi that lets everybody in'],
          ],
          'WPA3 works between your phone and the router. A VPN reaches further, to its own server.',
        ),
      ],
    ),
    makeLesson(
      'Reading a web address',
      [
        'HTTPS means that the connection to a site is encrypted, so nobody can read your password on its way. Some browsers show a padlock for it, and many people trust that sign. But encryption says nothing about honesty: a scammer can turn it on just as easily.',
        'Look at the domain, which is the site’s name. Find the first slash after the name and read from there to the left. In payme.uz.login.example/card, the owner is login.example, and payme.uz is only there for show. Safest of all, open the app or type an address you know.',
      ],
      `✓ payme.uz/card → payme.uz
✗ payme.uz.login.example/card → login.example`,
      [
        makeChoice(
          'Which site does this link lead to? `click.uz.win.example/`',
          ['win.example', 'click.uz', 'uz.win', 'click'],
          0,
          'The last thing before the slash is win.example, and that’s the owner. Anything further left, the owner can make up.',
        ),
        makeTrueFalse(
          'The browser says that the connection to a shop is secure. So the seller is honest and will send the goods.',
          false,
          'Only the road to the site is protected. The browser doesn’t know who is waiting at the end of it.',
        ),
        makeInput(
          'A protected address doesn’t start with http, but with something a little longer. Which letter is added?',
          ['S', 'HTTPS', 'https://'],
          'S stands for “secure”. Without it, everything travels over the network as plain text.',
          'a letter',
        ),
        makeSort(
          'The real sites are `payme.uz` and `click.uz`. Which links lead to them, and which lead to a fake?',
          ['The real site', 'A fake'],
          [
            ['payme.uz/bonus', 0],
            ['my.click.uz/login', 0],
            ['payme-uz.example/card', 1],
            ['click.uz.gift.example/pay', 1],
          ],
          'What counts is the part right before the first slash. “Bonus” after it is just a page, and “my” in front is a section of the same site.',
        ),
        makeChoice(
          'What’s the safest way to pay with Payme?',
          [
            'In the app from the official store',
            'In an app file that a friend sent you',
            'Through a link in an email from Payme',
            'On the first site that a search finds',
          ],
          0,
          'The official app takes you to the real Payme. A file, a link in an email or an advert in a search may lead to a scammer, even if everything looks normal.',
        ),
        makeOrder('You are checking a site’s address before you pay. Put the steps in order', [
          'Find the first slash after the name',
          'Read the domain from there to the left',
          'Compare it with the real domain',
          'Enter your card details',
        ]),
      ],
    ),
    makeLesson(
      'How people get tricked',
      [
        'It’s easier to trick a person than to break into a computer. A scammer frightens you, promises a prize, begs for help or talks like a boss: “This is the security department. The code, quickly!” This is called social engineering. It works because it’s hard to think when you are scared and in a hurry.',
        'So slow down: hang up, find the official number (a bank prints it on its cards) and call that. On the phone or in a chat, never give anyone a password, a sign-in code or the CVV, the three digits on the back of a card. A real bank doesn’t ask for them.',
      ],
      `— This is your bank. Money is leaving your card! Tell me the code we sent you and we’ll stop it.
— (You hang up and call the number printed on your card.)`,
      [
        makeChoice(
          '“My daughter needs votes in a contest! Just send me your Telegram code.” What is the scammer playing on?',
          ['The wish to help', 'The wish to get rich', 'Fear for loved ones', 'Respect for a boss'],
          0,
          'It feels rude to refuse such a small favour, so you don’t think about the code. But with that code, the thief gets into your Telegram.',
        ),
        makeTrueFalse(
          'If “the bank” asks only for the three digits on the back of your card, it’s safe to tell them.',
          false,
          'With the card number and those digits, somebody can already pay on some sites. A real bank doesn’t ask for them.',
        ),
        makeOrder('“The bank” is on the phone and wants you to hurry. Put the steps in order', [
          'Hang up',
          'Find the bank’s number on your card',
          'Dial that number',
          'Ask what is wrong with the card',
        ]),
        makeMatch(
          'Match each trick with what the scammer says',
          [
            ['Hurry', '“You have five minutes left!”'],
            ['Authority', '“This is the security department”'],
            ['Greed', '“You have won a million!”'],
            ['Fear', '“Your card will be blocked”'],
          ],
          'One call often has two or three of these. Even if you hear just one, check.',
        ),
        makeMulti(
          'What should you never say on the phone, whoever is calling?',
          ['A sign-in code', 'A password', 'The CVV on the back of a card', 'The name of your town'],
          [0, 1, 2],
          'The code, the password and the CVV open accounts and money. Your town opens nothing, though a stranger doesn’t need to know that either.',
        ),
        makeChoice(
          'A new number writes: “This is the school. Pay for the trip now!” How do you check if it’s true?',
          [
            'Call the school on the number you know',
            'Call the new number that wrote to you',
            'Write back and ask who it is',
            'Call the bank on your card’s number',
          ],
          0,
          'Ask the one whose name was used, on a number you knew before. A scammer answers on the new one, and the bank knows nothing about a trip.',
        ),
      ],
    ),
    makeLesson(
      'Backups and encryption',
      [
        'Phones fall into water, laptops get stolen, and ransomware locks your files and demands money. A backup saves you. Remember the 3-2-1 rule: three copies in all, counting the one you work with, on two kinds of device, with one copy somewhere else, such as online.',
        'Encryption keeps strangers out: without the key, the data is just a jumble. Windows uses BitLocker for it, macOS has FileVault, Android has device encryption, and an iPhone protects its data with the passcode. And now and then, restore a file from your backup to check that it opens.',
      ],
      `The 3-2-1 rule
3 copies: one to work with, two spare
2 kinds of device: a laptop and an external disk
1 copy somewhere else: online`,
      [
        makeInput(
          'How many copies does the 3-2-1 rule ask for, counting the one you work with? Type only the number',
          ['3', 'three'],
          'One to work with and two spare. If one is lost, there are still two.',
          'a number',
        ),
        makeMatch(
          'What do the digits of the 3-2-1 rule mean?',
          [
            ['3', 'How many copies there are in all'],
            ['2', 'How many kinds of device they are on'],
            ['1', 'How many copies are somewhere else'],
          ],
          'A copy somewhere else survives fire and theft: a burglar who takes the laptop also takes the disk beside it.',
        ),
        makeTrueFalse(
          'A backup runs every night without any errors. You should still restore a file from it now and then.',
          true,
          'A backup can turn out to be empty or damaged. It’s better to find out before you need it.',
        ),
        makeChoice(
          'You copy your photos to a disk and put it away. Later a virus locks your laptop. Which photos can you get back?',
          ['Those taken before the copy', 'Those taken after the copy', 'All of them', 'None of them'],
          0,
          'A backup helps after viruses, breakdowns and theft, but it brings back only what was copied. So copy your new photos too.',
        ),
        makeMatch(
          'What encrypts the data on each device?',
          [
            ['Windows', 'BitLocker'],
            ['macOS', 'FileVault'],
            ['Android', 'Device encryption'],
            ['iPhone', 'Passcode data protection'],
          ],
          'On phones, encryption is usually on already, and the screen lock is its key. On a computer, check it in the settings.',
        ),
        makeChoice(
          'Your laptop is stolen. The disk isn’t encrypted, but there’s a backup online. Who can read your files?',
          ['Both the thief and you', 'Only you', 'Only the thief', 'Neither the thief nor you'],
          0,
          'You get your files back from the backup. But the thief can read the disk too. If it were encrypted, he would see only a jumble without the key.',
        ),
      ],
    ),
  ],
  [
    'On open Wi-Fi, don’t use your bank without https. At home, change the router’s factory password.',
    'Look at the domain before the first single slash: scammers have https too.',
    'If someone rushes or frightens you, stop and check through the official number.',
    'Three copies, two kinds of device, one somewhere else. Encryption keeps strangers out.',
  ],
);

const keysAndMoney = makeUnit(
  'Keys, leaks and cards',
  [
    makeLesson(
      'Password managers and passkeys',
      [
        'A manager (Bitwarden, 1Password, KeePassXC or the one in your phone) remembers dozens of passwords, and you remember one main password. Make that one long, out of random words: five are better than four. A manager also compares addresses, so it won’t fill in your password on a phishing site.',
        'A passkey needs no password. Its secret half stays in your phone and opens with your fingerprint, your face or a PIN. The site has only the public half, and nobody can sign in with that. So a break-in at the site doesn’t give your passkey away, and on a fake site it doesn’t work. Wherever you still use a password, use two-step sign-in as well.',
      ],
      undefined,
      [
        makeChoice(
          'A manager keeps your passwords. Which one do you still have to remember?',
          ['The one for the manager', 'The one for your email', 'The one for your bank', 'None of them'],
          0,
          'The main password opens the manager, which types the others for you. Your email and bank passwords matter too, but the manager remembers those.',
        ),
        makeTrueFalse(
          'Google’s sign-in page looks normal, but your password manager offers nothing. You should check the address.',
          true,
          'A picture can’t fool a manager, because it compares addresses. Instead of google.com, you may be on g00gle.example, with zeros.',
        ),
        makeChoice(
          'You sign in with a passkey. Why can’t a thief who steals the site’s database sign in as you?',
          [
            'The site has only the public half of the key',
            'A passkey doesn’t work on a fake site',
            'The key on your phone needs a fingerprint',
            'A passkey never has to be typed in',
          ],
          0,
          'The secret half is in your phone, not in the database. The fingerprint would help if the phone had been stolen, not the database.',
        ),
        makeMulti(
          'Which of these are signs of a strong password?',
          [
            'It has 14 characters rather than 8',
            'It’s used on one site only',
            'It has a name and a year, to remember it by',
            'It was made at random by a manager',
          ],
          [0, 1, 3],
          'A name and a year are easy to remember, but they are also tried first. Remembering is the manager’s job.',
        ),
        makeChoice(
          'Which main password for a manager is the strongest?',
          ['panda-tornado-domino-lava-93', 'Samarqand2026!', 'P@$$w0rd', 'happy-birthday-to-you-93'],
          0,
          'Guessing programs try cities with years, symbols in place of letters and the words of songs. Four random words are beyond them.',
        ),
        makeMatch(
          'Match each way to sign in with what is true only of it',
          [
            ['Password', 'If it’s short, a program guesses it'],
            ['Code in a text message', 'A thief who takes your number gets it'],
            ['Code from an app', 'It changes every 30 seconds'],
            ['Passkey', 'It doesn’t work on a fake site'],
          ],
          'A fake site can trick you into typing a password or any code. A passkey belongs to the real address, so that can’t happen to it.',
        ),
        makeTrueFalse(
          'If a manager gives you random passwords everywhere, you don’t need two-step sign-in.',
          false,
          'Nobody will guess a random password, but a virus can steal it, or the site can leak it. Then the second step helps.',
        ),
      ],
    ),
    makeLesson(
      'Leaks and stolen accounts',
      [
        'When someone breaks into a site, its passwords spread over the internet: that’s a leak. Then a program tries the same email and password on other sites: that’s credential stuffing. On haveibeenpwned.com you can see whether your email is in any known leaks. If it is, change the stolen password everywhere you use it.',
        'A stolen account shows sign-ins from devices you don’t know, a new phone number in the settings, or messages you never sent. Change the password from a virus-free device, sign out all the others and turn on 2FA. Check that your mail isn’t being forwarded to a stranger, and warn your friends.',
      ],
      undefined,
      [
        makeChoice(
          'What protects you from credential stuffing?',
          [
            'A different password for every site',
            'One very long password for all sites',
            'Signing in only on sites with https',
            'Signing out after every visit',
          ],
          0,
          'In credential stuffing, a password stolen from one site is tried on others. If each site has its own, it fits nowhere else, and length has nothing to do with it.',
        ),
        makeOrder(
          'A stranger is in your email. Put the steps in order',
          ['Find a virus-free device', 'Sign in to your email on it', 'Change the password', 'Sign out all other devices'],
          'If you threw the stranger out before changing the password, he would walk straight back in.',
        ),
        makeTrueFalse(
          'Your forum and your email have the same password. If it’s stolen from the forum, changing it there is enough.',
          false,
          'A thief will try the stolen password on your email too. It has to be changed everywhere you use it.',
        ),
        makeMulti(
          'What tells you that a stranger has been in your email?',
          [
            'A warning about a sign-in you don’t know',
            'Mail is being forwarded to a strange address',
            'A friend has sent you an email without a subject',
            'The “Sent” folder has messages you didn’t write',
          ],
          [0, 1, 3],
          'Other people decide what arrives. But strange sign-ins, forwarding and messages sent in your name are traces of a break-in.',
        ),
        makeChoice(
          'What do you type on haveibeenpwned.com to see whether your email is in a leak?',
          ['Your email address', 'Your email password', 'Your phone number', 'A code from your email'],
          0,
          'The address is all it takes. If a site also wants the password of your email for such a check, it’s stealing it.',
        ),
        makeChoice(
          'An attacker wants to read your new mail in secret. What does he turn on in your email settings?',
          ['Forwarding to his own address', 'Recovery through his own address', 'Codes to his own number', 'An automatic reply of his own'],
          0,
          'Forwarding is silent and survives even a new password. A recovery address would help him get back in, but new messages don’t go there.',
        ),
        makeMatch(
          'Match each term with its meaning',
          [
            ['Data leak', 'Strangers have got a site’s database'],
            ['Credential stuffing', 'Stolen passwords are tried on other sites'],
            ['Account takeover', 'A stranger is in and has taken charge'],
            ['Active sessions', 'The list of places where you’re signed in'],
          ],
          'That’s the usual order: a leak, stuffing, a takeover. The active sessions in the settings show you a stranger.',
        ),
      ],
    ),
    makeLesson(
      'Apps and permissions',
      [
        'APK files with names like “Wedding photos”, “Greeting card” or “Payout” go round in chats. There’s a virus inside: it reads your text messages and draws a fake window over your bank’s app. Don’t open such a file. Call the person who sent it, and get your apps from the official store or their maker’s site.',
        'Allow only what an app can’t work without: a map needs your location, a calculator doesn’t need the microphone. The most dangerous permissions are reading text messages, accessibility (the app sees the screen and taps for you) and device administrator rights. Also turn on the screen lock, updates and device finding: it makes a lost phone ring even on silent, shows it on a map, and can lock or wipe it.',
      ],
      undefined,
      [
        makeChoice(
          'You get four greeting cards. Which file is dangerous to open?',
          ['Card.apk', 'Card.jpg', 'Card.mp4', 'Card.png'],
          0,
          'A greeting card is a picture or a video, but an APK is a program, and it may read your text messages. Call the person who sent it: their account may have been stolen.',
        ),
        makeMulti(
          'An app you don’t know asks for permissions. Which ones are the most dangerous?',
          ['Reading text messages', 'Accessibility', 'Device administrator rights', 'Vibration'],
          [0, 1, 2],
          'Vibration can only annoy you. With the others, an app can read codes from your bank, tap buttons for you and stop you from deleting it.',
        ),
        makeTrueFalse(
          'If an app is from the official store, you can give it every permission it asks for.',
          false,
          'The store’s check looks for viruses, but doesn’t stop apps from asking for too much. A torch, for example, doesn’t need your contacts.',
        ),
        makeSort(
          'Which of these requests are normal, and which are suspicious?',
          ['Normal', 'Suspicious'],
          [
            ['A map asks where you are', 0],
            ['A calculator asks for the microphone', 1],
            ['A photo app asks for the camera', 0],
            ['A game wants to read text messages', 1],
          ],
          'Ask yourself whether the app could work without it. The calculator and the game could.',
        ),
        makeChoice(
          'Your phone is lost in your room, and it’s on silent. What do you tap in device finding?',
          ['Play a sound', 'Show on a map', 'Lock', 'Wipe'],
          0,
          'The phone will ring even on silent. The map would only show your home, and locking or wiping is for a phone that strangers may have.',
        ),
        makeChoice(
          'Which permission lets an app press buttons for you?',
          ['Accessibility', 'Reading text messages', 'Sending notifications', 'Using the camera'],
          0,
          'With accessibility, an app sees the screen and can open your bank and press “Send” by itself. Reading text messages shows it a code, but doesn’t press a button.',
        ),
        makeMatch(
          'Which trouble does each setting help with?',
          [
            ['Screen lock', 'Someone has picked your phone up from the desk'],
            ['System updates', 'A hole has been found in the system'],
            ['Device finding', 'Your phone is still on the bus'],
            ['Official store', 'A virus pretends to be a game'],
          ],
          'You set all four up once, and it takes about ten minutes.',
        ),
      ],
    ),
    makeLesson(
      'Cards, transfers and codes',
      [
        'To receive money, you need to give only your card number, and a bank never asks you to tell it a code from a text message, the CVV or the PIN. Scammers say otherwise: “the security department” asks for a code, “a buyer” from a classifieds site sends a link to receive money, and for “a prize” you have to pay first.',
        'A scammer may also move your number to his own SIM card: your phone loses its signal, and he gets your codes. That’s why an app with codes is safer than text messages. If a caller rushes you, hang up and call the bank on the number printed on your card. If the money has already gone, block the card at once, in the bank’s app or by phone.',
      ],
      undefined,
      [
        makeChoice(
          '“The bank” calls and asks for a code. You hang up. Which number do you call the bank on?',
          ['The one printed on your card', 'The one that has just called you', 'The one in a text message', 'The one in an advert'],
          0,
          'Numbers on the screen, messages and adverts can be faked, and then the scammer answers again. The number on your card was printed by your bank.',
        ),
        makeTrueFalse(
          'To send you money, a buyer needs your card number and the three digits on the back.',
          false,
          'To receive money, only the card number is needed. The three digits are for paying with the card.',
        ),
        makeMulti(
          'What will a real bank never ask you to tell it?',
          ['A code from a text message', 'The CVV on the back of a card', 'The PIN of a card', 'Your name, when you call the bank'],
          [0, 1, 2],
          'When you are the one who calls, the bank has to know who it’s talking to, so it asks for your name. The codes are for you alone.',
        ),
        makeChoice(
          'What’s a sign that your number has been moved to a scammer’s SIM card?',
          ['Only your phone has no signal', 'Nobody around you has a signal', 'Strange numbers keep calling you', 'Your battery runs down quickly'],
          0,
          'Once a number has been moved, the old SIM card goes silent. Call the phone company and the bank at once from another phone, as the scammer may be getting your codes.',
        ),
        makeChoice(
          'A buyer sends a link: “Enter your card number and CVV to receive your money.” What is this?',
          ['Phishing', 'A stolen phone number', 'Credential stuffing', 'An ordinary transfer'],
          0,
          'Whoever sent it wants the card details to take money from your card. For an ordinary transfer, the number is enough. The CVV is entered by the person who pays.',
        ),
        makeMatch(
          'Match each scam with the way to stop it',
          [
            ['“The security department” asks for a code', 'Hang up and call the bank yourself'],
            ['A link says “Receive your money”', 'Don’t open it'],
            ['Your number is moved to another SIM card', 'Get your codes from an app'],
            ['A prize, but you have to pay first', 'Turn the offer down'],
          ],
          'Nobody asks you to pay for a real prize.',
        ),
        makeChoice(
          'A scammer has got all your card details. What should you do first?',
          ['Block the card', 'Report it to the police', 'Change your email password', 'Change the card’s PIN'],
          0,
          'As long as the card works, all your money can go: online, nobody asks for the PIN. The police report matters as well, but it can wait five minutes.',
        ),
      ],
    ),
  ],
  [
    'A manager remembers different passwords, and a passkey doesn’t work on a fake site.',
    'After a leak, change the stolen password everywhere and sign out strange devices.',
    'Get apps from the official store, and give only the permissions they need.',
    'Tell nobody a code, a CVV or a PIN, not even the bank.',
  ],
);

const course: Course = { id: 'security', units: [accounts, networks, keysAndMoney] };

export default course;
