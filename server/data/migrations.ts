/**
 * Each entry brings the data from one version of the schema to the next. What has been released
 * is never changed: a new version is a new entry.
 */
export const migrations = [
  `
  CREATE TABLE schools (
    id TEXT PRIMARY KEY,
    name TEXT NOT NULL
  ) STRICT;

  CREATE TABLE classes (
    id TEXT PRIMARY KEY,
    schoolId TEXT NOT NULL REFERENCES schools ON DELETE CASCADE,
    name TEXT NOT NULL
  ) STRICT;

  CREATE TABLE users (
    id TEXT PRIMARY KEY,
    role TEXT NOT NULL,
    name TEXT NOT NULL,
    phone TEXT UNIQUE,
    phoneVerified INTEGER NOT NULL DEFAULT 0,
    login TEXT UNIQUE,
    password TEXT,
    birthDate TEXT,
    guardianAt INTEGER,
    ageGroup TEXT,
    goal INTEGER,
    course TEXT,
    courses TEXT NOT NULL DEFAULT '[]',
    locale TEXT NOT NULL,
    referralCode TEXT NOT NULL UNIQUE,
    invitedBy TEXT REFERENCES users ON DELETE SET NULL,
    schoolId TEXT REFERENCES schools ON DELETE SET NULL,
    classId TEXT REFERENCES classes ON DELETE SET NULL,
    blocked INTEGER NOT NULL DEFAULT 0,
    parentToken TEXT UNIQUE,
    createdAt INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX usersInvitedBy ON users (invitedBy);
  CREATE INDEX usersSchool ON users (schoolId);
  CREATE INDEX usersClass ON users (classId);

  -- The token itself is known to its device only.
  CREATE TABLE sessions (
    tokenHash TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    device TEXT,
    createdAt INTEGER NOT NULL,
    seenAt INTEGER NOT NULL
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX sessionsUser ON sessions (userId);

  CREATE TABLE progress (
    userId TEXT PRIMARY KEY REFERENCES users ON DELETE CASCADE,
    state TEXT NOT NULL,
    form TEXT NOT NULL,
    stamp TEXT NOT NULL
  ) STRICT;

  -- What became of an event, so that it counts once however often it is sent.
  CREATE TABLE events (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    id TEXT NOT NULL,
    accepted INTEGER NOT NULL,
    receivedAt INTEGER NOT NULL,
    PRIMARY KEY (userId, id)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE eventDays (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    day TEXT NOT NULL,
    events INTEGER NOT NULL,
    PRIMARY KEY (userId, day)
  ) STRICT, WITHOUT ROWID;

  -- Progress taken over from a device: \`taken\` is what the device held then, xp and coins are
  -- what the account got for it.
  CREATE TABLE imports (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    id TEXT NOT NULL,
    madeAccount INTEGER NOT NULL,
    taken TEXT NOT NULL,
    xp INTEGER NOT NULL,
    coins INTEGER NOT NULL,
    PRIMARY KEY (userId, id)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE codes (
    phone TEXT NOT NULL,
    purpose TEXT NOT NULL,
    hash TEXT NOT NULL,
    sentAt INTEGER NOT NULL,
    tries INTEGER NOT NULL DEFAULT 0,
    used INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (phone, purpose)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE smsDays (
    day TEXT PRIMARY KEY,
    sent INTEGER NOT NULL
  ) STRICT, WITHOUT ROWID;

  -- Without the user: deleting an account doesn't give the device another one.
  CREATE TABLE deviceAccounts (
    device TEXT NOT NULL,
    createdAt INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX deviceAccountsDevice ON deviceAccounts (device, createdAt);

  CREATE TABLE consents (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    doc TEXT NOT NULL,
    version INTEGER NOT NULL,
    method TEXT NOT NULL,
    ip TEXT NOT NULL,
    at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX consentsUser ON consents (userId, doc, version);

  CREATE TABLE clientErrors (
    id INTEGER PRIMARY KEY,
    day TEXT NOT NULL,
    msg TEXT NOT NULL,
    count INTEGER NOT NULL,
    lastAt INTEGER NOT NULL,
    stack TEXT NOT NULL,
    url TEXT NOT NULL,
    ver TEXT NOT NULL,
    platform TEXT NOT NULL,
    ua TEXT NOT NULL,
    UNIQUE (day, msg)
  ) STRICT;
  `,
  `
  CREATE TRIGGER codesOfUser AFTER DELETE ON users BEGIN
    DELETE FROM codes WHERE phone = OLD.phone;
  END;

  -- What was counted by day stays as a row that is named without an hour.
  ALTER TABLE smsDays RENAME TO smsHours;
  ALTER TABLE smsHours RENAME COLUMN day TO hour;
  `,
  `
  -- Who has come from where; \`network\` is a keyed hash.
  CREATE TABLE signIns (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    device TEXT,
    network TEXT NOT NULL,
    at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX signInsUser ON signIns (userId, at);
  CREATE INDEX signInsDevice ON signIns (device, at);
  CREATE INDEX signInsNetwork ON signIns (network, at);
  CREATE INDEX signInsAt ON signIns (at);

  -- Name, age group and hours as they were on the day of the exam.
  CREATE TABLE certificates (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    course TEXT NOT NULL,
    name TEXT NOT NULL,
    ageGroup TEXT,
    hours REAL NOT NULL,
    score REAL NOT NULL,
    issuedAt INTEGER NOT NULL,
    revoked INTEGER NOT NULL DEFAULT 0,
    UNIQUE (userId, course)
  ) STRICT;

  CREATE TABLE studyDays (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    day TEXT NOT NULL,
    course TEXT NOT NULL,
    lessons INTEGER NOT NULL,
    xp INTEGER NOT NULL,
    PRIMARY KEY (userId, day, course)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- A paper keeps what it asks, with the right answers, until it is graded.
  CREATE TABLE exams (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    course TEXT NOT NULL,
    startedAt INTEGER NOT NULL,
    keys TEXT,
    total INTEGER NOT NULL,
    correct INTEGER,
    passed INTEGER,
    certificate TEXT,
    gradedAt INTEGER
  ) STRICT;
  CREATE INDEX examsUser ON exams (userId);

  -- Who wants to hear when an announced course opens.
  CREATE TABLE courseWishes (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    course TEXT NOT NULL,
    at INTEGER NOT NULL,
    PRIMARY KEY (userId, course)
  ) STRICT, WITHOUT ROWID;

  -- Films watched for hearts. \`hearts\` is what was promised, and once it is claimed what was given.
  CREATE TABLE adRewards (
    token TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    source TEXT NOT NULL,
    creative TEXT,
    startedAt INTEGER NOT NULL,
    seconds REAL NOT NULL,
    hearts INTEGER NOT NULL,
    claimedAt INTEGER
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX adRewardsUser ON adRewards (userId, claimedAt);

  -- Pictures that pages show, named by a hash of their bytes.
  CREATE TABLE pictures (
    id TEXT PRIMARY KEY,
    type TEXT NOT NULL,
    bytes BLOB NOT NULL
  ) STRICT;

  CREATE TABLE sponsors (
    id TEXT PRIMARY KEY,
    sponsor TEXT NOT NULL,
    title TEXT NOT NULL,
    text TEXT NOT NULL,
    cta TEXT NOT NULL,
    url TEXT NOT NULL,
    picture TEXT REFERENCES pictures,
    video TEXT NOT NULL,
    color TEXT NOT NULL,
    placement TEXT NOT NULL,
    courses TEXT NOT NULL,
    startsAt INTEGER,
    endsAt INTEGER,
    weight INTEGER NOT NULL,
    active INTEGER NOT NULL,
    createdAt INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE sponsorDays (
    sponsorId TEXT NOT NULL REFERENCES sponsors ON DELETE CASCADE,
    day TEXT NOT NULL,
    impressions INTEGER NOT NULL,
    clicks INTEGER NOT NULL,
    PRIMARY KEY (sponsorId, day)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE offers (
    id TEXT PRIMARY KEY,
    partner TEXT NOT NULL,
    title TEXT NOT NULL,
    text TEXT NOT NULL,
    cta TEXT NOT NULL,
    courses TEXT NOT NULL,
    audience TEXT NOT NULL,
    priceNote TEXT NOT NULL,
    active INTEGER NOT NULL,
    sort INTEGER NOT NULL,
    createdAt INTEGER NOT NULL
  ) STRICT;

  -- Whoever asked for something. They stay when the offer that brought them is gone.
  CREATE TABLE leads (
    id TEXT PRIMARY KEY,
    createdAt INTEGER NOT NULL,
    kind TEXT NOT NULL,
    offerId TEXT,
    partner TEXT,
    name TEXT NOT NULL,
    phone TEXT NOT NULL,
    org TEXT,
    size TEXT,
    course TEXT,
    city TEXT,
    message TEXT,
    status TEXT NOT NULL DEFAULT 'new',
    note TEXT NOT NULL DEFAULT ''
  ) STRICT;
  CREATE INDEX leadsPhone ON leads (phone, offerId);
  CREATE INDEX leadsAt ON leads (createdAt);
  -- Where a device takes messages, and when it wants its daily one. \`doneOn\` is the last local day
  -- on which nothing more is to be sent.
  CREATE TABLE reminders (
    endpoint TEXT PRIMARY KEY,
    session TEXT NOT NULL REFERENCES sessions ON DELETE CASCADE,
    p256dh TEXT NOT NULL,
    auth TEXT NOT NULL,
    isOn INTEGER NOT NULL,
    minute INTEGER NOT NULL,
    tz TEXT NOT NULL,
    doneOn TEXT NOT NULL
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX remindersSession ON reminders (session);
  CREATE INDEX remindersDue ON reminders (tz, minute) WHERE isOn;

  -- \`telegram\` is the linked account as it is shown.
  ALTER TABLE users ADD COLUMN telegramId TEXT;
  ALTER TABLE users ADD COLUMN telegram TEXT;
  CREATE UNIQUE INDEX usersTelegram ON users (telegramId);
  `,
  `
  -- Who has come by whose link. A row outlives both accounts: by the keyed hash of the friend's
  -- number, whoever deletes an account and makes it anew is known again.
  CREATE TABLE invitations (
    id INTEGER PRIMARY KEY,
    inviterId TEXT REFERENCES users ON DELETE SET NULL,
    friendId TEXT UNIQUE REFERENCES users ON DELETE SET NULL,
    phone TEXT,
    device TEXT,
    network TEXT NOT NULL,
    at INTEGER NOT NULL,
    lessons INTEGER NOT NULL DEFAULT 0,
    days INTEGER NOT NULL DEFAULT 0,
    status TEXT NOT NULL DEFAULT 'pending',
    reasons TEXT NOT NULL DEFAULT '[]',
    rewardedAt INTEGER
  ) STRICT;
  CREATE INDEX invitationsInviter ON invitations (inviterId, at);
  CREATE INDEX invitationsPhone ON invitations (phone);
  CREATE INDEX invitationsDevice ON invitations (device);

  -- What was bought and for how much, as it was at the checkout. An order outlives its buyer's account.
  -- \`amount\` is in whole sums, here and below.
  CREATE TABLE orders (
    id TEXT PRIMARY KEY,
    userId TEXT REFERENCES users ON DELETE SET NULL,
    product TEXT NOT NULL,
    coins INTEGER NOT NULL,
    amount INTEGER NOT NULL,
    provider TEXT NOT NULL,
    platform TEXT NOT NULL,
    createdAt INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX ordersUser ON orders (userId);
  CREATE INDEX ordersAt ON orders (createdAt);

  -- Each attempt to pay an order: \`created\`, \`paid\` or \`cancelled\`. \`externalId\` and \`time\` are the
  -- provider's own, and \`document\` is the number that the payer sees.
  CREATE TABLE payments (
    id INTEGER PRIMARY KEY,
    orderId TEXT NOT NULL REFERENCES orders,
    provider TEXT NOT NULL,
    externalId TEXT NOT NULL,
    document TEXT,
    amount INTEGER NOT NULL,
    state TEXT NOT NULL,
    time INTEGER,
    createdAt INTEGER NOT NULL,
    paidAt INTEGER,
    cancelledAt INTEGER,
    reason INTEGER,
    UNIQUE (provider, externalId)
  ) STRICT;
  CREATE INDEX paymentsOrder ON payments (orderId);
  CREATE INDEX paymentsOpen ON payments (provider, time) WHERE state = 'created';

  -- What somebody earns in a week, and against whom. From \`rank\` on it is the result, once there is
  -- one; hero and outfit are what others see.
  CREATE TABLE leagueWeeks (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    week TEXT NOT NULL,
    tier INTEGER NOT NULL,
    groupNo INTEGER NOT NULL,
    xp INTEGER NOT NULL,
    reachedAt INTEGER NOT NULL,
    hero TEXT NOT NULL,
    outfit TEXT,
    rank INTEGER,
    size INTEGER,
    newTier INTEGER,
    coins INTEGER,
    claimed INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (userId, week)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX leagueWeeksGroup ON leagueWeeks (week, tier, groupNo);

  -- When everybody was learning.
  CREATE TABLE leagueSessions (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    startedAt INTEGER NOT NULL,
    endedAt INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX leagueSessionsUser ON leagueSessions (userId, endedAt);

  -- What the arena knows of a learner.
  CREATE TABLE arenaRecords (
    userId TEXT PRIMARY KEY REFERENCES users ON DELETE CASCADE,
    record TEXT NOT NULL
  ) STRICT, WITHOUT ROWID;

  -- A match with its right answers, until it is over. The reply to the last answer stays until the
  -- next match, for whoever has lost it.
  CREATE TABLE arenaMatches (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    match TEXT,
    answered INTEGER NOT NULL,
    reply TEXT
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX arenaMatchesUser ON arenaMatches (userId);

  CREATE TABLE tourneyScores (
    day TEXT NOT NULL,
    course TEXT NOT NULL,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    score INTEGER NOT NULL,
    correct INTEGER NOT NULL,
    ms INTEGER NOT NULL,
    hero TEXT NOT NULL,
    outfit TEXT,
    PRIMARY KEY (day, course, userId)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX tourneyScoresPlace ON tourneyScores (day, course, score DESC, ms, userId);
  CREATE INDEX tourneyScoresUser ON tourneyScores (userId);
  `,
  `
  ALTER TABLE schools ADD COLUMN city TEXT;

  -- A class may be in no school, which SQLite can only allow by building the table anew.
  CREATE TABLE newClasses (
    id TEXT PRIMARY KEY,
    schoolId TEXT REFERENCES schools ON DELETE CASCADE,
    teacherId TEXT REFERENCES users ON DELETE SET NULL,
    name TEXT NOT NULL,
    ageGroup TEXT NOT NULL DEFAULT 'teens',
    note TEXT NOT NULL DEFAULT '',
    courses TEXT NOT NULL DEFAULT '[]',
    createdAt INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  INSERT INTO newClasses (id, schoolId, name) SELECT id, schoolId, name FROM classes;
  DROP TABLE classes;
  ALTER TABLE newClasses RENAME TO classes;
  CREATE INDEX classesSchool ON classes (schoolId);
  CREATE INDEX classesTeacher ON classes (teacherId);

  -- \`searchName\` is the name as it is searched. \`activeAt\` is when somebody last learnt, and
  -- \`lastSeen\` when they last used the application.
  ALTER TABLE users ADD COLUMN searchName TEXT NOT NULL DEFAULT '';
  ALTER TABLE users ADD COLUMN activeAt INTEGER;
  ALTER TABLE users ADD COLUMN lastSeen INTEGER;
  UPDATE users SET
    searchName = searchable(name),
    activeAt = (SELECT unixepoch(max(day)) * 1000 FROM studyDays WHERE userId = users.id),
    lastSeen = (SELECT max(seenAt) FROM sessions WHERE userId = users.id);

  -- Whoever has passed a course's exam has done it.
  CREATE TABLE doneCourses (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    course TEXT NOT NULL,
    PRIMARY KEY (userId, course)
  ) STRICT, WITHOUT ROWID;
  INSERT INTO doneCourses SELECT userId, course FROM certificates;

  -- What staff have done. A row outlives everybody it is about, so it holds no name, number, date of
  -- birth, note or password.
  CREATE TABLE staffLog (
    id INTEGER PRIMARY KEY,
    at INTEGER NOT NULL,
    actorId TEXT NOT NULL,
    action TEXT NOT NULL,
    targetType TEXT,
    targetId TEXT,
    detail TEXT NOT NULL,
    ip TEXT NOT NULL
  ) STRICT;

  -- The accounts that a request of staff has made, for whoever has lost the answer.
  CREATE TABLE issuedAccounts (
    actorId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    request TEXT NOT NULL,
    at INTEGER NOT NULL,
    users TEXT NOT NULL,
    PRIMARY KEY (actorId, request)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX issuedAccountsAt ON issuedAccounts (at);

  -- The last number given to a login that begins with this prefix.
  CREATE TABLE loginNumbers (
    prefix TEXT PRIMARY KEY,
    number INTEGER NOT NULL
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- \`kind\` is school, center or company. From \`listed\` on it is the card that a public site shows.
  ALTER TABLE schools ADD COLUMN createdAt INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE schools ADD COLUMN kind TEXT NOT NULL DEFAULT 'school';
  ALTER TABLE schools ADD COLUMN contact TEXT;
  ALTER TABLE schools ADD COLUMN listed INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE schools ADD COLUMN picture TEXT REFERENCES pictures;
  ALTER TABLE schools ADD COLUMN website TEXT;

  -- The administrator who has decided about it, where one had to.
  ALTER TABLE invitations ADD COLUMN decidedBy TEXT;

  CREATE INDEX staffLogTarget ON staffLog (targetId);

  -- What is known of the networks that people come from, by the same keyed hash as in signIns.
  CREATE TABLE networks (
    network TEXT PRIMARY KEY,
    vpn INTEGER NOT NULL,
    country TEXT,
    at INTEGER NOT NULL
  ) STRICT, WITHOUT ROWID;

  -- Accounts that are gone: only that they were there.
  CREATE TABLE deletedAccounts (
    at INTEGER NOT NULL
  ) STRICT;

  -- The platform's figures are counted by day.
  CREATE INDEX studyDaysDay ON studyDays (day, course, lessons);

  -- Wrong answers of everybody together.
  CREATE TABLE missedExercises (
    day TEXT NOT NULL,
    exercise TEXT NOT NULL,
    wrong INTEGER NOT NULL,
    PRIMARY KEY (day, exercise)
  ) STRICT, WITHOUT ROWID;

  -- What administrators have set, as JSON; secrets are locked. It lies over the operator's settings.
  CREATE TABLE settings (
    key TEXT PRIMARY KEY,
    value TEXT NOT NULL
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- What an author teaches, and whether they may: \`pending\`, \`approved\` or \`rejected\`.
  CREATE TABLE authors (
    userId TEXT PRIMARY KEY REFERENCES users ON DELETE CASCADE,
    status TEXT NOT NULL,
    spec TEXT NOT NULL,
    bio TEXT NOT NULL,
    experience TEXT NOT NULL,
    sample TEXT NOT NULL,
    city TEXT NOT NULL,
    tax TEXT NOT NULL,
    note TEXT,
    appliedAt INTEGER NOT NULL,
    decidedAt INTEGER
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX authorsStatus ON authors (status, appliedAt);

  -- Where an author wants the money.
  CREATE TABLE payoutInfos (
    userId TEXT PRIMARY KEY REFERENCES users ON DELETE CASCADE,
    info TEXT NOT NULL
  ) STRICT, WITHOUT ROWID;

  -- Courses of authors. \`hiddenBy\` is \`author\` or \`admin\`, while the course isn't offered.
  CREATE TABLE studioCourses (
    id TEXT PRIMARY KEY,
    authorId TEXT REFERENCES users ON DELETE SET NULL,
    state TEXT NOT NULL,
    approvedPublic INTEGER NOT NULL DEFAULT 0,
    hiddenBy TEXT,
    reviewNote TEXT NOT NULL DEFAULT '',
    submittedAt INTEGER,
    createdAt INTEGER NOT NULL,
    updatedAt INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX studioCoursesAuthor ON studioCourses (authorId);
  CREATE INDEX studioCoursesState ON studioCourses (state);

  -- The copies of a course: the \`draft\`, what was \`sent\` for review, and what is \`live\`. \`langs\`
  -- are the languages in which learners get it, \`films\` the uploaded ones that it shows.
  CREATE TABLE studioVersions (
    courseId TEXT NOT NULL REFERENCES studioCourses ON DELETE CASCADE,
    kind TEXT NOT NULL,
    lessons INTEGER NOT NULL,
    langs TEXT NOT NULL,
    films TEXT NOT NULL,
    meta TEXT NOT NULL,
    doc TEXT NOT NULL,
    tr TEXT NOT NULL,
    PRIMARY KEY (courseId, kind)
  ) STRICT;

  -- They outlive their courses: lessons learnt offline still count.
  CREATE TABLE studioOutlines (
    courseId TEXT PRIMARY KEY,
    outline TEXT NOT NULL
  ) STRICT, WITHOUT ROWID;

  -- Uploaded films. \`address\` is all that somebody needs to play one, and \`unusedSince\` says for how
  -- long no version has shown it.
  CREATE TABLE studioFilms (
    id TEXT PRIMARY KEY,
    courseId TEXT NOT NULL REFERENCES studioCourses ON DELETE CASCADE,
    address TEXT NOT NULL UNIQUE,
    name TEXT NOT NULL,
    type TEXT NOT NULL,
    size INTEGER NOT NULL,
    received INTEGER NOT NULL,
    touchedAt INTEGER NOT NULL,
    unusedSince INTEGER
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX studioFilmsCourse ON studioFilms (courseId);

  -- Whoever deletes an account takes along what learners never got. The rest is offered to nobody new.
  CREATE TRIGGER studioCoursesOfUser BEFORE DELETE ON users BEGIN
    DELETE FROM studioVersions WHERE kind != 'live'
      AND courseId IN (SELECT id FROM studioCourses WHERE authorId = OLD.id);
    DELETE FROM studioCourses WHERE authorId = OLD.id
      AND id NOT IN (SELECT courseId FROM studioVersions);
    UPDATE studioCourses SET state = 'approved', reviewNote = '', hiddenBy = 'author'
      WHERE authorId = OLD.id;
    UPDATE studioFilms SET unusedSince = 0
      WHERE courseId IN (SELECT id FROM studioCourses WHERE authorId = OLD.id)
        AND NOT EXISTS (
          SELECT 1 FROM studioVersions, json_each(films)
          WHERE studioVersions.courseId = studioFilms.courseId AND value = studioFilms.id
        );
  END;

  -- What authors have earned: a row for each credit or debit, never changed. It keeps the course's
  -- title, and stays without a name when its author or learner has gone.
  CREATE TABLE authorLedger (
    id INTEGER PRIMARY KEY,
    at INTEGER NOT NULL,
    authorId TEXT REFERENCES users ON DELETE SET NULL,
    learnerId TEXT REFERENCES users ON DELETE SET NULL,
    courseId TEXT NOT NULL,
    title TEXT NOT NULL,
    source TEXT NOT NULL,
    lessons INTEGER,
    pct INTEGER,
    gross INTEGER NOT NULL,
    amount INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX authorLedgerAuthor ON authorLedger (authorId, at);
  CREATE INDEX authorLedgerLearner ON authorLedger (learnerId);
  CREATE INDEX authorLedgerCourse ON authorLedger (courseId, source);

  CREATE TABLE authorPayouts (
    id INTEGER PRIMARY KEY,
    at INTEGER NOT NULL,
    authorId TEXT REFERENCES users ON DELETE SET NULL,
    amount INTEGER NOT NULL,
    note TEXT NOT NULL
  ) STRICT;
  CREATE INDEX authorPayoutsAuthor ON authorPayouts (authorId, at);
  `,
  `
  -- Since when learners can begin it; null before it is published, and after a rejection.
  ALTER TABLE studioCourses ADD COLUMN offeredAt INTEGER;
  UPDATE studioCourses SET offeredAt = coalesce(submittedAt, createdAt)
    WHERE id IN (SELECT courseId FROM studioVersions WHERE kind = 'live');

  -- What the market shows of a published course in each of its languages, and the same as it is
  -- searched: its list never reads whole courses.
  CREATE TABLE marketTexts (
    courseId TEXT NOT NULL REFERENCES studioCourses ON DELETE CASCADE,
    lang TEXT NOT NULL,
    title TEXT NOT NULL,
    description TEXT NOT NULL,
    searchText TEXT NOT NULL,
    PRIMARY KEY (courseId, lang)
  ) STRICT, WITHOUT ROWID;
  INSERT INTO marketTexts
    SELECT courseId, lang, title, description, searchable(title || char(10) || description)
    FROM (
      SELECT courseId, value AS lang,
        coalesce(nullif(trim(tr ->> value ->> 'title'), ''), meta ->> 'title') AS title,
        coalesce(nullif(trim(tr ->> value ->> 'description'), ''), meta ->> 'description')
          AS description
      FROM studioVersions, json_each(langs) WHERE kind = 'live'
    );

  -- A subscriber's month: what was paid for it, and on which terms authors get a part of it.
  CREATE TABLE authorPools (
    id INTEGER PRIMARY KEY,
    learnerId TEXT REFERENCES users ON DELETE SET NULL,
    startsAt INTEGER NOT NULL,
    endsAt INTEGER NOT NULL,
    paid INTEGER NOT NULL,
    rate INTEGER NOT NULL,
    pct INTEGER NOT NULL,
    settledAt INTEGER
  ) STRICT;
  CREATE INDEX authorPoolsLearner ON authorPools (learnerId, endsAt);
  CREATE INDEX authorPoolsOpen ON authorPools (endsAt) WHERE settledAt IS NULL;

  -- The lessons of authors' courses that were learnt in it. They are paid for when a course has been
  -- deleted, too.
  CREATE TABLE authorPoolLessons (
    poolId INTEGER NOT NULL REFERENCES authorPools ON DELETE CASCADE,
    courseId TEXT NOT NULL,
    authorId TEXT REFERENCES users ON DELETE SET NULL,
    title TEXT NOT NULL,
    lessons INTEGER NOT NULL,
    PRIMARY KEY (poolId, courseId)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX authorPoolLessonsAuthor ON authorPoolLessons (authorId);

  -- The id of the request that made it: sent again, it counts once.
  ALTER TABLE authorPayouts ADD COLUMN request TEXT;
  CREATE UNIQUE INDEX authorPayoutsRequest ON authorPayouts (request);

  -- What a certificate says of an author's course, as JSON: the course may change or go.
  ALTER TABLE exams ADD COLUMN authorsCourse TEXT;
  ALTER TABLE certificates ADD COLUMN authorsCourse TEXT;
  `,
  `
  -- Accounts that staff have made speak the language of the page on which their owner signs in first.
  ALTER TABLE users ADD COLUMN localeKnown INTEGER NOT NULL DEFAULT 1;
  UPDATE users SET localeKnown = 0 WHERE lastSeen IS NULL;
  `,
  `
  -- Who has learnt in which course, and on which day the last time: counting them from all their days
  -- would hold everybody up.
  CREATE TABLE courseLearners (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    course TEXT NOT NULL,
    lastDay TEXT NOT NULL,
    PRIMARY KEY (userId, course)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX courseLearnersCourse ON courseLearners (course, lastDay);
  INSERT INTO courseLearners
    SELECT userId, course, max(day) FROM studyDays GROUP BY userId, course;

  -- A school's pupils are counted without reading their rows.
  DROP INDEX usersSchool;
  CREATE INDEX usersSchool ON users (schoolId, role);

  CREATE INDEX usersCreated ON users (createdAt);
  `,
  `
  -- A name is found in either alphabet: \`searchName\` ends with it in Latin letters.
  UPDATE users SET searchName = searchName || char(10) || inLatin(name);
  `,
  `
  -- Several codes for one number are valid side by side.
  CREATE TEMP TABLE sentCodes AS SELECT * FROM codes;
  DROP TABLE codes;
  CREATE TABLE codes (
    phone TEXT NOT NULL,
    purpose TEXT NOT NULL,
    hash TEXT NOT NULL,
    sentAt INTEGER NOT NULL,
    tries INTEGER NOT NULL DEFAULT 0,
    used INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (phone, purpose, hash)
  ) STRICT, WITHOUT ROWID;
  INSERT INTO codes SELECT * FROM sentCodes;
  DROP TABLE sentCodes;
  `,
  `
  -- No reminder comes for a time before \`quietUntil\`: when it was set, or the end of a day that had one.
  ALTER TABLE reminders ADD COLUMN quietUntil INTEGER NOT NULL DEFAULT 0;
  UPDATE reminders SET quietUntil = unixepoch(rtrim(doneOn, '+'), '+1 day', '-5 hours') * 1000;
  ALTER TABLE reminders DROP COLUMN doneOn;
  `,
  `
  -- When each of the latest pages has saved the course, as JSON: the answer may have got lost.
  ALTER TABLE studioCourses ADD COLUMN savedBy TEXT NOT NULL DEFAULT '{}';
  `,
  `
  -- A name is found by any of its spellings.
  UPDATE users SET searchName = searchable(name) || char(10) || inLatin(name);
  `,
  `
  -- A name is found without its accents, too.
  UPDATE users SET searchName = searchable(name) || char(10) || inLatin(name);
  `,
];
