/*
 * Builds the English text of a web development course as one nested value, from first HTML tags to
 * web security and page speed. Builder calls nest from the inside out: exercises are made first,
 * then collected by a lesson, and lessons by a unit. The four units are then joined into a course
 * object, which is the default export. All of this happens once, when the module is loaded, and no
 * state is kept beyond those constants. Correct answers sit beside the questions as positions,
 * lists or pairs, so an edit to the options has to keep them in step.
 */
import {
  type Course,
  makeBuild,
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
} from '../../../app/content/dsl';

/**
 * The number after a list of options is the zero-based position of the right one. In the photo
 * question it is 0, which picks 200px: border-box counts the padding inside the width, while 240px
 * is the sum 200 + 20 + 20 without it. Moving an option therefore means changing that number too,
 * or the answer will contradict the explanation. makeOrder has no such number, because its steps
 * are written in the right order already. makeMatch takes pairs, so both halves of a pair have to
 * move together. makeInput takes a list of accepted spellings, such as the four for Grid.
 */
const pageUnit = makeUnit('What a page is made of', [
  makeLesson(
    'How a website works',
    [
      'A page is written in three languages. HTML says what is on it: a heading, some text, a button. CSS decides how it looks: colours, sizes, positions. JavaScript brings it to life, for example by adding up your order when you press the button.',
      'The files of a site live on a server, a computer that is always online. When you open an address, your browser sends it a request. The server replies with HTML, CSS, JavaScript and pictures, and the browser puts the page together.',
    ],
    '// HTML+CSS+JavaScript = a site',
    [
      makeChoice(
        'The “Buy” button works, but it is grey and should be green. What do you change?',
        ['CSS', 'HTML', 'JavaScript', 'The site’s address'],
        0,
        'Colours and sizes are the job of CSS. HTML puts the button there, and JavaScript decides what it does.',
      ),
      makeChoice(
        'Lola opens a shop’s page for the first time. Where do the photos come from?',
        ['From her browser’s memory', 'From the shop’s server', 'From a search engine’s server', 'From the seller’s phone'],
        1,
        'Pictures are kept on the server with the other files of the site. The browser asks for them and shows them.',
      ),
      makeOrder(
        'You open a website. Put what happens in order',
        ['You type the address', 'The browser sends a request', 'The server sends the files', 'The browser builds the page'],
        'Until the server sends its files, the browser has nothing to show.',
      ),
      makeTrueFalse(
        'A site’s server is off. New visitors can’t see the site, even if they are online.',
        true,
        'The request goes out, but nobody is there to answer it. That is why servers run day and night.',
      ),
      makeMatch(
        'What is each of them in charge of?',
        [
          ['HTML', 'which words are on the page'],
          ['CSS', 'what colour those words are'],
          ['JavaScript', 'what happens when you press a button'],
          ['server', 'keeping the files of the site'],
        ],
        'The three languages share the work: content, looks and behaviour. The server stores the files and hands them out.',
      ),
    ],
    'js',
  ),
  makeLesson(
    'Your first HTML tags',
    [
      'A page is made of elements. An element usually has an opening tag, some content and a closing tag with a slash: <p>Hello!</p>. Forget the closing tag, and the browser may think that the element goes on.',
      'A tag says what a thing is: <h1> is the main heading, <p> a paragraph, <button> a button, <nav> a menu. That way even a program that reads the page aloud can find its way. A link is an <a> tag, and its address goes into the href attribute.',
    ],
    '<a href="https://cat.example">Cats</a>',
    [
      makeChoice(
        'The end of a paragraph is ready: Cats sleep a lot.</p> What is missing at the start?',
        ['</p>', '<p>', '</h1>', '<h1>'],
        1,
        'The opening tag has the same name, but no slash: <p>. The slash says that the element ends here.',
      ),
      makeInput(
        'One word is missing in this link: <a …="https://shop.example">. Which one?',
        ['href'],
        'The href attribute holds the address that the link leads to. Without it there is nothing to click.',
        'name of the attribute',
      ),
      makeChoice(
        'A program reads the page aloud and looks for the menu. Which tag should the menu be in?',
        ['<p>', '<h1>', '<nav>', '<button>'],
        2,
        'nav is short for navigation. The program jumps straight to it instead of going through every paragraph.',
      ),
      makeGap(
        'Make “My drawings” the main heading',
        '<___>My drawings</h1>',
        ['h1', '/h1', 'p', 'title'],
        0,
        'Both ends carry the same name: <h1> opens the heading and </h1> closes it.',
        true,
      ),
      makeTrueFalse(
        'An <h1> was opened but never closed. The text after the heading may turn large as well.',
        true,
        'The browser can’t tell where the heading ends, so it treats what follows as part of it.',
      ),
    ],
    'html',
  ),
  makeLesson(
    'Colours and spacing in CSS',
    [
      'A CSS rule has a selector and some properties. The selector picks elements: p means every paragraph, and .sale, with a dot, means everything marked class="sale". The properties stand in curly brackets: color changes the letters, background what is behind them.',
      'Every element is a box. padding is the space inside it, between the text and the border. margin is the space outside, up to the neighbours. Normally padding is added to the width. With box-sizing: border-box it is part of the width, which is easier to work with.',
    ],
    `.card {
  padding: 16px;
  margin: 8px;
  border-radius: 12px;
}`,
    [
      makeChoice(
        'The words on a button touch its edges. What gives them more room inside?',
        ['margin', 'padding', 'color', 'border-radius'],
        1,
        'padding is the room inside, around the words. margin would push the button’s neighbours away.',
      ),
      makeChoice(
        'What turns green with the rule p { color: green; }?',
        ['The background of all paragraphs', 'The letters of all paragraphs', 'The background of the first paragraph', 'The letters of the first paragraph'],
        1,
        'color is for letters; the background has a property of its own. And p picks all the paragraphs at once.',
      ),
      makeInput(
        'The HTML says class="buy". Type the selector for that class',
        ['.buy'],
        'A class selector starts with a dot. Without it, the browser would look for a tag called buy.',
        'selector',
      ),
      makeChoice(
        'How much width does an element with class="photo" take up?',
        ['200px', '220px', '240px', '160px'],
        0,
        'border-box keeps the padding inside the width. Without that line it would be 200 + 20 + 20 = 240.',
        `.photo {
  box-sizing: border-box;
  width: 200px; padding: 20px;
}`,
        'css',
      ),
      makeTrueFalse(
        'Two photos touch. A larger margin moves them apart without making them any bigger.',
        true,
        'margin is space outside the box. The photo itself stays the same size.',
      ),
    ],
    'css',
  ),
  makeLesson(
    'A page for every screen',
    [
      'A phone is narrow and a laptop is wide, so sizes are often given in per cent: 50% is half of the space. And max-width: 100% keeps a picture from sticking out. Flexbox puts elements in one line; Grid arranges them in rows and columns at once.',
      '@media is a condition for the screen. The rules inside it only work when it holds: (max-width: 600px) means screens up to 600 pixels, (min-width: 600px) means 600 and wider. That is how three columns on a laptop become one on a phone.',
    ],
    `@media (max-width: 600px) {
  .cards { grid-template-columns: 1fr; }
}`,
    [
      makeChoice(
        'On a phone, a large photo sticks out over the edge. Which line keeps it inside?',
        ['max-width: 100%', 'min-width: 100%', 'display: flex', 'box-sizing: border-box'],
        0,
        'max-width: 100% means “no wider than your place”. min-width would stop the photo from shrinking.',
      ),
      makeInput(
        'Flexbox puts cards in one line. Which CSS layout has both rows and columns?',
        ['Grid', 'CSS Grid', 'Grid Layout', 'CSS Grid Layout'],
        'A grid has rows as well as columns, like a sheet of squared paper.',
      ),
      makeChoice(
        'A rule stands inside @media (max-width: 600px). How wide is a screen on which it works?',
        ['480px', '640px', '768px', '1024px'],
        0,
        'max-width: 600px means “six hundred or less”. Even 601 is too much.',
      ),
      makeGap(
        'Put the menu in one line, but only on screens at least 900 pixels wide',
        `@media (___: 900px) {
  .menu { display: flex; }
}`,
        ['min-width', 'max-width', 'min-height', 'max-height'],
        0,
        'min-width means “at least”: 900 and wider. max-width would do it on phones, of all places.',
        true,
      ),
      makeMatch(
        'What does each of these do?',
        [
          ['Flexbox', 'puts elements in one line'],
          ['Grid', 'divides the space into rows and columns'],
          ['@media', 'switches rules on for certain screens'],
          ['width: 50%', 'takes half of the space'],
        ],
        'A line, a grid, a condition and a share of the space: that is what a page for every screen is built from.',
      ),
    ],
    'css',
  ),
]);

/**
 * Code samples sit in backtick strings, so their line breaks and leading spaces are part of the
 * text; indenting them to match the surrounding code would change the sample. A question may carry
 * its own sample and language after the explanation, and the answer has to follow from running it.
 * With lives at 3, the check 3 > 3 fails, the assignment to 10 is skipped and 3 is printed, which
 * is option 0. In a makeGap text, three underscores mark the blank: option 0, querySelector, turns
 * the heading line into document.querySelector("h1"). The words accepted by makeInput include
 * variants with quotes or brackets, as for click and if.
 */
const scriptUnit = makeUnit('JavaScript on the page', [
  makeLesson(
    'Variables and conditions',
    [
      'A variable keeps a value under a name. For a value that may change, use let: let score = 0, and later score = 5. Use const for what stays the same. A function is a set of commands under one name. They wait until you call it: showMenu().',
      'An if checks the condition in round brackets and runs a command when it holds. You compare with three equals signs: === looks at the value and at its type. To it, the number 5 and the text "5" are different. console.log prints a value in the browser’s console.',
    ],
    `const stars = 5;
if (stars === 5) console.log("Hooray!");`,
    [
      makeChoice(
        'A ticket costs 500, and for 3D the script adds 100 to the price. How do you create the variable?',
        ['let price = 500;', 'const price = 500;', 'let price = "500";', 'const price = "500";'],
        0,
        'The script changes the price, so it needs let. In quotes it would be text: "500" and 100 make "500100".',
      ),
      makeChoice(
        'What do 5 === "5" and "5" === "5" give, in this order?',
        ['true, true', 'false, true', 'true, false', 'false, false'],
        1,
        'To ===, a number and a text are different things, even if they look alike. Two equal texts are equal.',
      ),
      makeInput(
        'Orders over 100,000 get a gift. Which word starts this check in the code?',
        ['if', 'if()', 'if ('],
        'It is the plain English word “if”. The condition follows it in brackets.',
      ),
      makeChoice(
        'What does this code print?',
        ['3', '10', '13', 'false'],
        0,
        'Three isn’t more than three: the condition doesn’t hold, and the number of lives stays the same.',
        `let lives = 3;
if (lives > 3) lives = 10;
console.log(lives);`,
        'js',
      ),
      makeTrueFalse(
        'The function sayHello was written, but nothing calls it. Its commands run anyway.',
        false,
        'A function waits to be called. Without sayHello() somewhere in the code, nothing happens.',
      ),
    ],
    'js',
  ),
  makeLesson(
    'A page that responds',
    [
      'The browser turns HTML into a tree of elements, the DOM. A script can find any of them: document.querySelector("h1") returns the first heading. Change an element in the tree, and the page changes at once. There is no need to reload it.',
      'addEventListener waits for an event, such as a click, and then runs a function. Use textContent to change a text. It shows every letter as it is, even if there are tags among them. innerHTML makes tags work, so never give it text from strangers.',
    ],
    `button.addEventListener("click", () => {
  title.textContent = "Pressed!";
});`,
    [
      makeChoice(
        'A click changed the heading “Hi” to “Bye” in the DOM. What is there after a reload?',
        ['Hi', 'Bye', 'Nothing', 'Hi and Bye'],
        0,
        'The script changed only the tree in the browser. A reload brings the file from the server again, and there the heading is still “Hi”.',
      ),
      makeInput(
        'Which event do you pass to addEventListener to notice that a button was pressed?',
        ['click', "'click'", '"click"'],
        'A click is a press of the mouse or a tap of the finger. Its name goes into addEventListener.',
      ),
      makeChoice(
        'Which property puts your text “<b>New</b> books” on the page with “New” in bold?',
        ['innerHTML', 'textContent', 'className', 'querySelector'],
        0,
        'innerHTML makes tags work. That’s fine for your own text, but text from strangers goes into textContent.',
      ),
      makeGap(
        'Find the heading on the page',
        'document.___("h1")',
        ['querySelector', 'addEventListener', 'getElementById', 'textContent'],
        0,
        'querySelector takes a selector, just like CSS. getElementById would look for an element with id="h1".',
        true,
      ),
      makeTrueFalse(
        'A script waits for a click on “Surprise”. Its function runs when the page opens.',
        false,
        'The function runs after the click. No click, no surprise.',
      ),
    ],
    'js',
  ),
  makeLesson(
    'Forms',
    [
      'A field of a form is an <input> tag, and its caption is a <label>. If the label’s for attribute equals the field’s id, a click on the caption puts the cursor in the field. Its type says what goes in: email, date, password, or checkbox for a tick.',
      'A field marked required can’t be sent empty. But a check in the browser is easy to get round, so the server checks everything again. Normally the browser sends the form and reloads the page. A script can stop both with event.preventDefault().',
    ],
    `<label for="email">Email</label>
<input id="email" type="email" required>
<button>Send</button>`,
    [
      makeChoice(
        'You click the caption “Name”, but no cursor appears in the field. What do you check?',
        ['Whether the for and the id match', 'Whether the field is required', 'Whether the field has the right type', 'Whether preventDefault is called'],
        0,
        'The label’s for attribute has to repeat the field’s id. required and type are about something else: what has to go into the field.',
      ),
      makeTrueFalse(
        'The “Email” field is required. So the server needn’t check whether it was filled in.',
        false,
        'A form can also be sent without a browser, by any program. The server always has the last word.',
      ),
      makeGap(
        'Don’t let the form reload the page',
        `form.onsubmit = (event) => {
  event.___();
};`,
        ['preventDefault', 'addEventListener', 'querySelector', 'reload'],
        0,
        'The default is what the browser would do by itself: reload the page. This call prevents it.',
        true,
      ),
      makeMatch(
        'What will people enter in each field?',
        [
          ['type="email"', 'lola@mail.example'],
          ['type="date"', '12.05.2014'],
          ['type="password"', '••••••••'],
          ['type="checkbox"', 'a tick beside “I agree”'],
        ],
        'The type tells the browser what to offer: a calendar, dots instead of letters, or a keyboard with an @ sign.',
      ),
      makeInput(
        'Which tag holds the caption of a form field?',
        ['label'],
        'A label says what a thing is, as on a jar. Programs for blind people read it together with the field.',
        'name of the tag',
      ),
    ],
    'html',
  ),
  makeLesson(
    'Data from a server',
    [
      'An API is a set of addresses where a program asks a server for data instead of a page. The method GET means “give me”, and POST means “take this, it’s new”. The data comes as JSON: {"city": "Bukhara", "temp": 31}. Almost every programming language can read it.',
      'fetch sends a request, and await waits for the reply. The reply has a code: 200 means that all went well, 404 that there is nothing at this address. If the network is down, there is no reply at all and fetch raises an error. Catch it with catch and tell people what happened.',
    ],
    `const reply = await fetch("/songs");
const songs = await reply.json();`,
    [
      makeChoice(
        'An app asks an API how warm it is in Bukhara. What does the server send?',
        ['{"temp": 31}', '<p>31</p>', 'let temp = 31;', 'temp: 31px;'],
        0,
        'An API sends data as JSON. <p>31</p> is already a piece of a page, and the app draws its pages itself.',
      ),
      makeMatch(
        'What does each of them say?',
        [
          ['GET', '“Give me the list of songs”'],
          ['POST', '“Take this new song”'],
          ['200', '“All went well”'],
          ['404', '“There is nothing here”'],
        ],
        'GET and POST are said by the browser; 200 and 404 are the server’s answers.',
      ),
      makeChoice(
        'At /cats the server has a list of cats, still empty. What does this code print?',
        ['200', '404', '0', '/cats'],
        0,
        'The code tells how the request went, and it went well: there is a list, though it’s empty. 404 would mean that there is nothing at this address.',
        `const reply = await fetch("/cats");
console.log(reply.status);`,
        'js',
      ),
      makeTrueFalse(
        'The internet went down, and fetch got no reply. catch can deal with this error.',
        true,
        'Without catch, people would stare at an empty page. With it you can tell them to check their connection.',
      ),
      makeInput(
        'What is this format of data called: {"name": "Lola"}?',
        ['json', '.json'],
        'Curly brackets, keys in quotes and colons: this is JSON.',
        'four letters',
      ),
    ],
    'js',
  ),
]);

/**
 * Unlike the two units above, this one passes a third argument: four closing sentences, one for
 * each lesson and in lesson order, so adding or moving a lesson affects that list as well. Its
 * paragraphs also put code words between backticks, which is why they are quoted with apostrophes.
 * makeBuild takes the right pieces in order, then the pieces that don't belong: git, switch, -c
 * and search form the command, while commit and -m are left over. In the photo question, six
 * photos in repeat(3, 1fr) fill 6 / 3 = 2 rows; two columns would give three. The last lesson
 * names no language, as its sample is a plain list of settings.
 */
const siteUnit = makeUnit(
  'From a page to a site',
  [
    makeLesson(
      'Flexbox and Grid',
      [
        '`display: flex` puts elements in a line. `justify-content` moves them along the line, and `align-items` moves them across it. `flex-direction: column` turns the line into a stack. Menus, toolbars and rows of buttons are made with flex.',
        '`display: grid` divides the space into columns and rows. Columns are given as shares: `1fr 2fr` makes two, the second twice as wide. `repeat(3, 1fr)` makes three equal ones. `gap` sets the space between. Grid is perfect for photos or product cards.',
      ],
      `.cards {
  display: grid;
  grid-template-columns: repeat(3, 1fr);
  gap: 16px;
}
.toolbar {
  display: flex;
  justify-content: space-between;
  align-items: center;
}`,
      [
        makeChoice(
          'Three buttons stand at the left end of a flex line. What moves them to its middle?',
          ['justify-content: center', 'align-items: center', 'justify-content: space-between', 'flex-direction: column'],
          0,
          'justify-content works along the line. align-items: center would only move the buttons up or down.',
        ),
        makeGap(
          'Put six photos in two rows, all equally wide',
          `grid-template-columns:
  ___;`,
          ['repeat(3, 1fr)', 'repeat(2, 1fr)', 'repeat(6, 1fr)', '1fr 2fr 1fr'],
          0,
          'You count columns here, not rows: three photos stand in each row. Two columns would make three rows.',
          true,
        ),
        makeMatch(
          'What does each property change?',
          [
            ['justify-content', 'places along the line'],
            ['align-items', 'places across the line'],
            ['flex-direction', 'a line or a stack'],
            ['gap', 'the space between elements'],
          ],
          'Along the line it’s justify; across it, align. No pair is mixed up more often.',
        ),
        makeTrueFalse(
          'The columns are set to 2fr 1fr. The first is twice as wide as the second.',
          true,
          'fr is a share of the free space: the first column gets two shares, the second gets one.',
        ),
        makeChoice(
          'Buttons stand in a line with display: flex. How do you stack them?',
          ['flex-direction: column', 'justify-content: center', 'align-items: flex-end', 'justify-content: space-between'],
          0,
          'A column goes from top to bottom. The other lines would leave the buttons side by side.',
        ),
        makeBuild(
          'Build the line that puts cards side by side',
          ['display:', 'flex;'],
          ['block;', 'gap:'],
          'flex puts elements next to each other. With block, every card starts on a new line.',
          {
            code: true,
          },
        ),
      ],
      'css',
    ),
    makeLesson(
      'The browser’s memory',
      [
        '`localStorage` is a site’s memory in the browser. `setItem("theme", "dark")` saves a value under a name, `getItem("theme")` fetches it, and `removeItem` deletes it. What you saved will still be there tomorrow, while `sessionStorage` forgets everything when the tab is closed.',
        'Both hold nothing but text: put in the number 5, and `"5"` comes back. `JSON.stringify` turns an object into text, and `JSON.parse` turns it back. Passwords and sign-in keys don’t belong here: any script on the page can read them.',
      ],
      `const game = { level: 7 };
const text = JSON.stringify(game);
localStorage.setItem("game", text);
const saved = localStorage.getItem("game");
console.log(JSON.parse(saved).level); // 7`,
      [
        makeChoice(
          'An order should survive a reload, but not the closing of the tab. Where do you keep it?',
          ['sessionStorage', 'localStorage', 'const order', 'console.log'],
          0,
          'sessionStorage remembers as long as the tab is open. localStorage would still have the order tomorrow, and a const doesn’t even survive a reload.',
        ),
        makeTrueFalse(
          'A password in localStorage is protected: the scripts on the page can’t read it.',
          false,
          'Any script on that page can read it, even a stranger’s script that has sneaked in.',
        ),
        makeGap(
          'A variable called saved holds a shopping basket as text. Turn it back into a list',
          'const cart = JSON.___(saved);',
          ['parse', 'stringify', 'setItem', 'log'],
          0,
          'parse reads a text and returns the data. stringify goes the other way, from data to text.',
          true,
        ),
        makeChoice(
          'A site saves the volume in localStorage: first 7, then 5. What does getItem return?',
          ['"5"', '5', '"7"', '7'],
          0,
          'The new value replaces the old one. And only text is kept here, so the five comes back in quotes.',
        ),
        makeMulti(
          'What can safely be kept in localStorage?',
          ['The language chosen on the site', 'A half-written book review', 'The password of an account', 'The number of a bank card'],
          [0, 1],
          'A language and a draft can’t hurt anybody. A password or a card number could be stolen by a stranger’s script.',
        ),
        makeMatch(
          'What does each command do?',
          [
            ['setItem', 'saves a value'],
            ['getItem', 'fetches a value'],
            ['removeItem', 'deletes a value'],
            ['JSON.stringify', 'makes a text out of an object'],
          ],
          'The names say it: set, get, remove. And stringify gets an object ready to be stored.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'Git: working in a team',
      [
        'Git keeps the history of a project. `git add` picks the changes, and `git commit` records them as a snapshot with a message. So far the commit is on your computer only. `git push` sends it to the server, where your team can see it.',
        'New work happens on a branch of its own: `git switch -c menu` creates a branch called menu and moves you there. The main branch keeps working meanwhile. All done? Open a pull request: your teammates read the changes and, if they are happy, merge them into the main branch.',
      ],
      `git switch -c menu
git add .
git commit -m "New menu"
git push -u origin menu`,
      [
        makeOrder(
          'You changed a page and want to show it to your team. Put the commands in order',
          ['git add .', 'git commit -m "New menu"', 'git push'],
          'First you pick, then you record, then you send. Only a finished commit can be sent.',
        ),
        makeChoice(
          'The finished menu is on the server in its own branch. How does it reach the main one?',
          ['You open a pull request', 'You send the branch to the server', 'You commit the menu', 'You create a branch for it'],
          0,
          'In a pull request your teammates check the menu and merge it. The branch, the commit and the push are done already.',
        ),
        makeInput(
          'Which word sends your commits to the server: git …?',
          ['push', 'git push'],
          'You push the commits from your computer to the server. pull would bring other people’s commits to you.',
          'one word',
        ),
        makeTrueFalse(
          'Temur made a commit on a plane, offline. His team will see it after git push.',
          true,
          'A commit needs no network: it is stored on the computer. Only sending it takes a connection.',
        ),
        makeMatch(
          'Match each word with its meaning',
          [
            ['commit', 'a snapshot of the project with a message'],
            ['branch', 'a place to work, apart from the main one'],
            ['pull request', 'asking others to check and accept changes'],
            ['git add', 'picking the changes for a snapshot'],
          ],
          'Commits pile up on a branch, and a pull request asks for them to be merged into the main one.',
        ),
        makeBuild(
          'Build the command: create a branch called search and move to it',
          ['git', 'switch', '-c', 'search'],
          ['commit', '-m'],
          'switch moves you to a branch, and -c (create) makes it first.',
          { code: true },
        ),
      ],
      'bash',
    ),
    makeLesson(
      'Your site goes online',
      [
        'For everybody to see a site, its files go to a hosting service: a server that runs day and night. A domain is the name of the site: `orvix.example`. DNS is the address book of the internet, which finds the server’s number by that name. A new entry takes a while to spread, sometimes a day.',
        'HTTPS encrypts everything between the browser and the site. The site needs a certificate for it, and an organisation called Let’s Encrypt gives them away. Pages that are only ready-made files (HTML, CSS, JavaScript) can go to static hosting, which is often free as well.',
      ],
      `Domain: cafe.orvix.example
DNS: cafe → 203.0.113.10
Server: hosting, folder site/
Certificate: Let’s Encrypt`,
      [
        makeMatch(
          'Match each word with its meaning',
          [
            ['domain', 'the name of a site'],
            ['DNS', 'finds a server’s number by name'],
            ['hosting', 'the place for a site’s files'],
            ['certificate', 'needed to encrypt the connection'],
          ],
          'A name, an address book, a home and a lock: a site needs all four.',
        ),
        makeTrueFalse(
          'An hour ago a domain moved to a new server. Some people may still get the old site.',
          true,
          'A new DNS entry spreads over the internet little by little. Wait; there is nothing to repair.',
        ),
        makeChoice(
          'A café’s site runs on the owner’s laptop. At night it is gone. What does the café need?',
          ['Hosting', 'A domain', 'A certificate', 'A DNS record'],
          0,
          'Hosting goes on working when the laptop is off. A domain and a DNS record only show the way to it.',
        ),
        makeOrder(
          'You open https://orvix.example. Put the browser’s steps in order',
          ['It asks DNS for the server’s number', 'It connects to that server', 'It checks the server’s certificate', 'It receives the page'],
          'Without the number it has nowhere to go, and it asks for the page only when the connection is safe.',
        ),
        makeChoice(
          'A cinema’s site has http://, a taxi’s https://. Which password can others on your Wi-Fi read?',
          ['Only the cinema’s', 'Only the taxi’s', 'Both', 'Neither'],
          0,
          'With http:// nothing is encrypted on the way, so others on the same Wi-Fi can read everything. https:// hides the taxi’s password from them.',
        ),
        makeInput(
          'Who gives away free certificates? One word is missing: Let’s …',
          ['Encrypt', 'Let’s Encrypt', 'Lets Encrypt'],
          'The name Let’s Encrypt is also its goal. Its certificates can be renewed automatically.',
          'one word',
        ),
      ],
    ),
  ],
  [
    'Flexbox puts elements in a line; Grid divides the space into rows and columns.',
    'localStorage still knows your text tomorrow, but it is no place for secrets.',
    'Work on a branch, send it with push and show it in a pull request.',
    'A site needs hosting, a domain, a DNS record and a certificate.',
  ],
);

/**
 * Several answers here are results worked out from the numbers in the question, so changing a
 * number means working out the answer again. Promise.all takes as long as its slowest request, so
 * 2 s and 3 s cost 3, and the songs add 4, which makes 7. In the orders sample, filter keeps 30
 * and 20, and reduce gives 50. makeMulti lists every right position, as in [0, 1, 3], and makeSort
 * gives each item the position of its group: 0 for Safe, 1 for Dangerous. The undefined in the
 * stars question fills the place of the hint, so that the code sample lands in the argument after
 * it.
 */
const deeperUnit = makeUnit(
  'JavaScript in depth',
  [
    makeLesson(
      'map, filter and reduce',
      [
        '`map` makes a new element out of each old one: `[1, 2].map((n) => n * 10)` gives `[10, 20]`. `filter` keeps only those for which the condition holds. Both return a new array and leave the old one as it was.',
        '`reduce` boils a whole array down to one value, such as a total: `(sum, n) => sum + n` adds up the numbers one by one. After this function you write the starting number, usually `0`. Leave that number out, and an empty array causes an error.',
      ],
      `const orders = [
  { price: 30, paid: true },
  { price: 90, paid: false },
  { price: 20, paid: true },
];
const total = orders
  .filter((order) => order.paid)
  .map((order) => order.price)
  .reduce((sum, price) => sum + price, 0);
console.log(total); // 50`,
      [
        makeChoice(
          'What does this code print?',
          ['[3, 4, 5]', '[2, 4, 6]', '[1, 2, 3]', '[1, 4, 9]'],
          0,
          'map adds two to every number and collects them in a new array. Doubling each would give [2, 4, 6].',
          `const nums = [1, 2, 3];
console.log(nums.map((n) => n + 2));`,
          'js',
        ),
        makeChoice(
          'A film is for people aged 12 and over. What does this code print?',
          ['1', '3', '2', '4'],
          1,
          'The ages 14, 12 and 17 pass, because >= means “this or more”. With > the 12-year-old would stay at home.',
          `const ages = [9, 14, 12, 17];
const guests = ages
  .filter((age) => age >= 12);
console.log(guests.length);`,
          'js',
        ),
        makeTrueFalse(
          'prices.map() worked out the sale prices. Now prices itself holds the new ones too.',
          false,
          'map returns a new array. The old prices are still there, ready to be shown crossed out.',
        ),
        makeGap(
          'Keep only the prices below 100',
          'prices.___((n) => n < 100)',
          ['filter', 'find', 'some', 'map'],
          0,
          'filter lets through everything that meets the condition. find would stop at the first such price.',
          true,
        ),
        makeMatch(
          'Which tool fits which task?',
          [
            ['map', 'double every number'],
            ['filter', 'keep only the new books'],
            ['reduce', 'add up all the prices'],
            ['length', 'count the books'],
          ],
          'map makes a new one from each, filter picks some, reduce makes one out of many, and length just counts.',
        ),
        makeInput(
          'What does this code print? Type only the number',
          ['8'],
          'Counting started at zero, and reduce added all three numbers: 0 + 3 + 1 + 4.',
          undefined,
          `const stars = [3, 1, 4];
const total = stars
  .reduce((sum, n) => sum + n, 0);
console.log(total);`,
        ),
        makeChoice(
          'The basket is empty. What total does `[].reduce((sum, n) => sum + n, 0)` give?',
          ['undefined', '[]', '0', 'null'],
          2,
          'There is nothing to add, so the starting value comes back. Without the zero at the end it would be an error.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'async and await',
      [
        'JavaScript does one thing at a time. It hands long jobs, such as a request or a timer, to the browser and carries on. Instead of the reply to a request it gets a promise straight away. Later the promise is either kept or ends in an error.',
        'Inside a function marked `async`, `await` waits for a promise, and the page doesn’t freeze. Errors are caught with `try` and `catch`. But for `fetch`, a 404 is no error, so check `reply.ok`. Send independent requests together: `Promise.all` waits for them all.',
      ],
      `async function loadSongs() {
  try {
    const reply = await fetch("/songs");
    if (!reply.ok) throw new Error("Code " + reply.status);
    return await reply.json();
  } catch (error) {
    console.log("The songs didn’t load:", error.message);
    return [];
  }
}`,
      [
        makeChoice(
          'In which order do the letters appear?',
          ['B, C, A', 'A, B, C', 'A, C, B', 'B, A, C'],
          0,
          'Even a timer of zero seconds waits until the rest of the code is done. That is why A comes last.',
          `setTimeout(() => {
  console.log("A");
}, 0);
console.log("B");
console.log("C");`,
          'js',
        ),
        makeTrueFalse(
          'A function waits for the server with await. The buttons on the page still work.',
          true,
          'Only that function is waiting. The browser looks after the rest of the page.',
        ),
        makeGap(
          'Wait for the server’s reply',
          'const news = ___ fetch("/news");',
          ['await', 'async', 'catch', 'try'],
          0,
          'await means “wait for”. async goes elsewhere: in front of the function that does the waiting.',
          true,
        ),
        makeChoice(
          'Weather (2 s) and news (3 s) load with Promise.all, then songs (4 s). How many seconds?',
          ['7', '9', '6', '4'],
          0,
          'The weather and the news travel together and take 3 seconds, then the songs add 4. One after the other, all three would take 9.',
        ),
        makeChoice(
          'The server answers a fetch request with the code 404. What happens in the program?',
          [
            'A reply comes, and reply.ok is false',
            'A reply comes, and reply.ok is true',
            'No reply comes, and catch runs',
            'No reply comes, and await keeps waiting',
          ],
          0,
          'The server did answer, so fetch is happy. That is why reply.ok needs a check of its own.',
        ),
        makeOrder(
          'A page loads some songs. Put the steps in order',
          ['fetch sends the request', 'await waits for the reply', 'The script checks reply.ok', 'The songs appear on the page'],
          'You can only check what has arrived, and you should only show what has been checked.',
        ),
        makeMulti(
          'On the bus the internet comes and goes. What helps an app to cope?',
          ['Catching request errors with catch', 'Checking reply.ok before showing data', 'Not waiting: leaving out await', 'Offering a “Try again” button'],
          [0, 1, 3],
          'Without await the variable holds a promise, not the reply, and even what used to work would break.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'A stranger’s code on your page',
      [
        'XSS means that somebody else’s code got into your page. It usually hides in text from visitors: a review, a name, the page’s address. `innerHTML` runs such code, while `textContent` shows it as plain letters. And remember that everybody can read your code, so keep secret keys out of it.',
        'There is a second line of defence. The header `Content-Security-Policy` (CSP) lists where scripts may come from, and the browser refuses all others. A cookie remembers that you are signed in. `HttpOnly` hides it from scripts, and `Secure` never lets it travel without HTTPS.',
      ],
      `const review = '<img src="x" onerror="alert(1)">';

// Dangerous: the code runs
box.innerHTML = review;

// Safe: people see plain text
box.textContent = review;`,
      [
        makeChoice(
          'A stranger’s script is on your page. What hides the sign-in cookie from it?',
          ['HttpOnly', 'textContent', 'HTTPS', 'innerHTML'],
          0,
          'No script can read an HttpOnly cookie. textContent would have kept the stranger’s code out, but now it’s already in.',
        ),
        makeTrueFalse(
          'The site uses HTTPS, so code in a stranger’s review can’t run on it.',
          false,
          'HTTPS protects the road between browser and site. The review is already on the site itself.',
        ),
        makeMatch(
          'What does each of these do?',
          [
            ['innerHTML', 'makes tags in a text work'],
            ['textContent', 'shows tags as letters'],
            ['CSP', 'decides whose scripts may run'],
            ['HttpOnly', 'hides a cookie from scripts'],
          ],
          'textContent is the first defence. CSP and HttpOnly help if it was forgotten somewhere.',
        ),
        makeMulti(
          'Which texts could bring a stranger’s code to your page?',
          ['A customer’s review', 'The name in somebody’s profile', 'Words from the page’s address', 'A heading in your own HTML'],
          [0, 1, 2],
          'Whatever a stranger can write must be inserted as text. Even a name: it has room for tags too.',
        ),
        makeGap(
          'Complete the CSP rule: scripts may come from your own site only',
          'script-src ___',
          ["'self'", "'none'", 'maps.example', "'self' maps.example"],
          0,
          'self is your own site. Add maps.example, and its scripts come in as well; the word none forbids even your own.',
          true,
        ),
        makeChoice(
          'The key to a paid map service was written into script.js. Who can see it?',
          ['Anybody who visits the site', 'Only the person who wrote it', 'Only the server that keeps the file', 'Only people who are signed in'],
          0,
          'The browser downloads all of script.js, and anybody can open and read it. Secrets belong on the server.',
        ),
        makeSort(
          'name holds what a visitor typed. Where is it inserted safely?',
          ['Safe', 'Dangerous'],
          [
            ['box.textContent = name', 0],
            ['box.innerHTML = name', 1],
            ['box.outerHTML = name', 1],
            ['box.innerText = name', 0],
          ],
          'HTML in the property’s name means that tags will work. With Text they stay letters.',
        ),
      ],
      'js',
    ),
    makeLesson(
      'Fast and easy for everybody',
      [
        'Some people use a site with a keyboard alone, and some listen to it. A real `<button>` works for both; a `<div>` doesn’t. A picture needs `alt`, a few words about what it shows. And text needs contrast: dark on light, or light on dark.',
        'Speed is measured by three numbers. LCP tells when the main thing appeared, INP how soon the page responds to a press, CLS how much everything jumps about. Small image files with `width` and `height` help, and `loading="lazy"` leaves the distant ones for later.',
      ],
      `<!-- Bad: this is not a button -->
<div onclick="buy()">Buy</div>
<img src="cap.jpg">

<!-- Good -->
<button onclick="buy()">Buy</button>
<img src="cap.jpg" alt="Blue cap"
  width="400" height="300" loading="lazy">`,
      [
        makeChoice(
          'The keyboard can’t reach “Add to basket”, because it is a <div>. What should it be?',
          ['<button>', '<a>', '<label>', '<h2>'],
          0,
          'The keyboard finds a <button> by itself, and Enter presses it. An <a> is for going to another page.',
        ),
        makeMatch(
          'Which question does each of them answer?',
          [
            ['LCP', 'Does the main thing appear soon?'],
            ['INP', 'Does the page respond quickly to a press?'],
            ['CLS', 'Does everything stay in its place?'],
            ['alt', 'What is in this picture?'],
          ],
          'LCP, INP and CLS measure how fast and steady a page is. alt is for people who can’t see the picture.',
        ),
        makeTrueFalse(
          'A photo loads, and the text jumps down. The photo’s width and height would help.',
          true,
          'If the browser knows the size, it keeps the place free in advance, and the text doesn’t move.',
        ),
        makeGap(
          'Load this picture only when somebody scrolls to it',
          '<img ___ src="map.png">',
          ['loading="lazy"', 'fetchpriority="high"', 'width="600"', 'alt=""'],
          0,
          'Lazy loading means that the picture waits until it is needed. A high priority would do the opposite: hurry it up.',
          true,
        ),
        makeChoice(
          'Which alt text helps a customer who listens to the page?',
          ['Blue cap with a white star', 'Beautiful product picture', 'cap-final-2.jpg', 'Press here to enlarge'],
          0,
          'alt replaces the picture with words, so it says what is there. “Product picture” would fit any photo.',
        ),
        makeMulti(
          'A page full of photos opens slowly. What makes it faster?',
          ['Compressing the photos', 'Removing scripts it doesn’t need', 'Using photos larger than the screen', 'Loading distant photos later'],
          [0, 1, 3],
          'The less there is to download at first, the faster it goes. The extra dots of a huge photo can’t be seen anyway.',
        ),
        makeChoice(
          'Dark grey letters on black can’t be read in the sun. What helps?',
          ['Making the letters lighter', 'Making the letters darker', 'Making the background dark grey', 'Choosing a thinner font'],
          0,
          'Letters need contrast, a clear difference from the background. A grey background would leave even less of it.',
        ),
      ],
      'html',
    ),
  ],
  [
    'map makes a new element from each, filter picks some, reduce makes one value of them all.',
    'await waits for the reply; the checks with reply.ok and catch are up to you.',
    'Insert visitors’ text with textContent.',
    'Real buttons, words for pictures and light files are good for everybody.',
  ],
);

/**
 * The units are listed from basic to advanced, and later ones build on earlier ones: textContent
 * and innerHTML are introduced in scriptUnit and come back in deeperUnit as a defence against a
 * stranger's code, and Flexbox and Grid appear in pageUnit before siteUnit goes into their
 * properties. Changing the order would ask learners about things they haven't met yet. The id has
 * the same value, web, as the catalogue entry for this course. This line has to stay below the
 * four units, because a const can't be read before its own line has run.
 */
const course: Course = { id: 'web', units: [pageUnit, scriptUnit, siteUnit, deeperUnit] };

/**
 * Only the finished course leaves the module; the four unit constants stay private, so they can be
 * renamed or split without touching any importer. As a default export it has no fixed name
 * outside, and the importing code chooses one.
 */
export default course;
