/** What most courses consist of: a film, a page to read, and a test of two statements, a right and a wrong one. */
type Lesson = {
  film: string;
  page: string;
  paragraphs: string[];
  test: string;
  right: string;
  wrong: string;
};
const lesson = (
  film: string,
  page: string,
  paragraphs: string[],
  test: string,
  [right, wrong]: [string, string],
): Lesson => ({ film, page, paragraphs, test, right, wrong });

/** By course. */
export const lessons: Record<number, Lesson> = {
  103: lesson(
    'A night with Mei',
    'Before, during, after',
    [
      'Sleep for ninety minutes in the late afternoon before your first night. It is one full round of sleep, and you will feel it at four.',
      'Eat warm and light around midnight, and keep something with protein for the early morning. Sweets wake you for twenty minutes and cost you an hour.',
      'Wear sunglasses on the way home. Morning light tells your body that the day begins.',
    ],
    'Are you ready for the night?',
    ['A nap of ninety minutes before the shift helps', 'Coffee at five in the morning does no harm'],
  ),
  104: lesson(
    'Monday, and everybody looks at you',
    'Three conversations for your first week',
    [
      'Ask each of your people what they would change if they could. Write it down, and do not defend anything.',
      'Tell your own manager what you will not do any more. Somebody else has to know.',
      'Praise what you saw with your own eyes, on the same day, in one sentence.',
    ],
    'What would you do?',
    ['Feedback works best on the same day', 'Who leads a team has to know everything'],
  ),
  105: lesson(
    'Five steps for every strip',
    'The six that cannot wait',
    [
      'Rate, rhythm, axis, intervals, waves: always in this order, also when you believe that you see it at once.',
      'Call somebody right away when the complexes are wide and fast, when pauses last longer than three seconds, or when the ST segment rises in neighbouring leads.',
    ],
    'Read two strips',
    ['The order of the steps is always the same', 'Wide and fast complexes can wait until the round'],
  ),
  106: lesson(
    'In the safety cabinet',
    'When something is spilled',
    [
      'Nobody leaves, nobody enters. Put on two pairs of gloves, cover the spill from its edge to its middle, and call the pharmacy.',
      'Everything that touched it goes into the purple bin, your gown too.',
    ],
    'Two questions before you begin',
    ['You wear two pairs of gloves', 'A spill is wiped from its middle to its edge'],
  ),
  107: lesson(
    'The first two minutes',
    'Look, call, help',
    [
      'Look around before you run: who helps must not need help.',
      'Call for somebody by name. "Can anybody…" finds nobody.',
      'Press hard on what bleeds, lay down who faints, and begin with the chest when nobody breathes.',
    ],
    'Still fresh?',
    ['You look around before you help', 'Who faints should sit up at once'],
  ),
  108: lesson(
    'Eight ways to move together',
    'Which aid for whom?',
    [
      'Ask first what the patient can do alone. Most of the weight that we lift would have moved by itself.',
      'A slide sheet for the bed, a belt for the first steps, the hoist whenever you are in doubt.',
    ],
    'Your back will thank you',
    ['The patient helps as far as possible', 'Two strong people never need a hoist'],
  ),
  109: lesson(
    'What helped us',
    'The first three sentences',
    [
      '"I have news that is hard to hear." Then wait.',
      'Say it in one plain sentence, without a number and without a foreign word. Then wait again.',
      '"What would you like to know first?" From there on you are led.',
    ],
    'How would you begin?',
    ['Silence is a part of the conversation', 'Numbers make bad news easier'],
  ),
  110: lesson(
    'Where is the liver?',
    'Black, white and grey',
    [
      'Fluid is black, bone is white with a shadow behind it, and everything else is grey and needs patience.',
      'Move slowly, then more slowly. Your eye needs a second for each picture.',
    ],
    'What do you see?',
    ['Fluid is black in the picture', 'A fast hand sees more'],
  ),
  111: lesson(
    'What you cannot see',
    'Distance, time, shield',
    [
      'Twice the distance means a quarter of the dose. One step back is the cheapest protection that there is.',
      'Stay no longer than you are needed, and behind lead when you are.',
    ],
    'Before you may enter',
    ['Twice the distance leaves a quarter of the dose', 'A lead apron makes a badge needless'],
  ),
  112: lesson(
    'The way out',
    'Who takes whom along',
    [
      'First those in the room, then those next door, then the floor. Close every door behind you.',
      'Lifts stay where they are. Whoever cannot walk waits behind two closed doors, and never alone.',
    ],
    'Could you find it in the dark?',
    ['Doors are closed behind everybody', 'Lifts are the fastest way out'],
  ),
  113: lesson(
    'Premiers mots',
    'Ce qui rassure',
    [
      'Dites votre nom, puis le sien.',
      'Expliquez ce que vous allez faire avant de le faire, et demandez si c’est clair.',
    ],
    'À vous',
    ['On se présente toujours', 'On explique après le geste'],
  ),
  114: lesson(
    'Overheard in the lift',
    'Ten everyday situations',
    [
      'You may read a record when you care for its owner, and only then. Curiosity leaves a trace: every look is logged.',
      'Talk about patients where doors close. The lift, the canteen and the bus have ears.',
    ],
    'Whose data is it?',
    ['Every look into a record is logged', 'A neighbour’s record may be read out of concern'],
  ),
  124: lesson(
    'One minute of coffee',
    'For the next shift',
    ['Empty the tray, fill the water, wipe the nozzle. You know who comes after you.'],
    'One last thing',
    ['The tray is emptied by who sees it full', 'The machine cleans itself'],
  ),
  116: lesson(
    'From bed to scanner',
    'Nothing gets lost',
    [
      'Count the lines before you go and when you arrive.',
      'Tell the patient where you are going, at every door.',
    ],
    'Ready to roll?',
    ['Lines are counted twice', 'Sleeping patients need no explanation'],
  ),
  201: lesson(
    'An invitation to the day',
    'Choose your conversation',
    ['Bring one that you put off. Change the names, and leave the feelings as they are.'],
    'How did it go?',
    ['One prepares the first sentence', 'A difficult conversation should be short'],
  ),
  202: lesson(
    'What a wound tells',
    'Words for wounds',
    ['Size, edge, ground, smell, pain. Five words, and the next shift sees what you saw.'],
    'Which dressing?',
    ['A moist wound heals faster', 'Every wound is cleaned with alcohol'],
  ),
  203: lesson(
    'Sixty signs',
    'Look at me',
    [
      'Stand in the light, keep your mask down as long as you may, and look at the person, not at the interpreter.',
    ],
    'What did I sign?',
    ['One looks at the person', 'Loud speech helps deaf patients'],
  ),
  204: lesson(
    'Between two patients',
    'One minute for your neck',
    [
      'Breathe out longer than in, and let the shoulders fall with it. Nobody will notice, and everybody will benefit.',
    ],
    'Feel it?',
    ['Breathing out calms', 'Good posture means standing still'],
  ),
  205: lesson(
    'Two minutes each',
    'Who does what',
    ['One presses, one breathes, one brings, one writes. Change on the count of two hundred.'],
    'Before the training',
    ['Roles are switched every two minutes', 'Compressions pause while somebody writes'],
  ),
  211: lesson(
    'Last time: eye drops',
    'Your questions, answered',
    ['Opened eye drops last for four weeks. Write the date on the bottle, not on the box.'],
    'What do you remember?',
    ['The date belongs on the bottle', 'Eye drops last until they are empty'],
  ),
  212: lesson(
    'From the fridge to the answer',
    'Who can take part',
    [
      'A study needs those who do not feel special. Tell your patients that there is one, and leave the rest to the research nurse.',
      'Whoever takes part may stop at any time, without a reason and without a frown.',
    ],
    'Would you tell them?',
    ['Patients may leave a study at any time', 'Only doctors may mention a study'],
  ),
  213: lesson(
    'Five people, one table',
    'What they decide, and what you do',
    [
      'The board decides on beds, buildings and budgets. How a ward works is decided by those who work there.',
      'Questions that arrive before Monday are answered on Tuesday, also the sharp ones.',
    ],
    'Who decides?',
    ['A ward decides how it works', 'Questions need a name below them'],
  ),
  214: lesson(
    'The cold months in one minute',
    'Beds, shifts, jabs',
    [
      'From December on, ward 6 keeps eight beds free for those who cannot breathe.',
      'Whoever is vaccinated by the end of October protects the whole team through February.',
    ],
    'Ready for the cold?',
    ['Ward 6 keeps beds free', 'In January it is too late to ask for help'],
  ),
  215: lesson(
    'Ten minutes, standing up',
    'What belongs in it',
    ['Free beds, missing hands, and one thing that went well. All else can wait until the round.'],
    'Short enough?',
    ['It begins with the free beds', 'It ends when everybody has spoken'],
  ),
  216: lesson(
    'Behind the doors',
    'Who stands where',
    [
      'The surgeon sees a hand’s breadth, the anaesthetist sees the patient, and the nurse sees both of them.',
      'Before the first cut all of them say their names. It makes it easier to say “stop”.',
    ],
    'What did you see?',
    ['Everybody says their name first', 'Only the surgeon may say “stop”'],
  ),
  300: lesson(
    'A tour with the caretaker',
    'Whom to call for what',
    [
      'The laundry knows where everything went, the porters know where everybody is. Both like to be greeted.',
    ],
    'Do you find your way?',
    ['The helipad is on the roof', 'The pharmacy is in the tower'],
  ),
  301: lesson(
    'The first knock',
    'Three things before the chart',
    ['Your name, your task, and the question "How would you like to be called?"'],
    'Before you go in',
    ['One knocks, and waits for an answer', 'The chart is read first'],
  ),
};
