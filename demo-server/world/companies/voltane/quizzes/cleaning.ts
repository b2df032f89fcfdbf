/*
 * Holds the sales-training questions for the vacuum cleaners, the washing machine, the steamer and
 * the fan, as one object from product name to an ordered array. Nothing is computed here beyond
 * the helper calls: they turn the texts into question values at load time, and the export hands
 * these on unchanged. The first three products have ten questions and the last two have five, so
 * code that walks an array should go by its length. Several questions about one product rest on
 * the same fact, which means that a changed product detail has to be followed through the whole
 * array.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * Facts recur within a product and must stay in step. The Stick’s filter dries for a whole day in
 * the fill, which is why the isFalse statement about damp filters is false; its “max” level of 8
 * minutes backs the isTrue line about a few minutes. The Breeze’s 22 decibels stand both in a fill
 * and in a weaker chat reply. For the Wash 9, 9,000 g / 200 g = 45 shirts, so a new load or shirt
 * weight changes the second gap too. In its spin-speed pairs only the first names the unit, so 800
 * and 400 depend on “turns a minute” standing above them.
 */
export const cleaning = {
  'Brizea Stick V8': [
    choice(
      'What do you do first with a cordless vacuum cleaner?',
      'Put it into the customer’s hand',
      ['Name its suction power', 'Empty the dust box', 'Show the charging station'],
    ),
    chat(
      '“Is it strong enough to replace our big one?”',
      'Let us find out. I pour some rice and cat hair onto this carpet, and you vacuum.',
      [
        'You can keep the big one.',
        'For a small flat it will do.',
        'Yes, it has 115 air watts and a motor with 125,000 turns a minute. That is more than most with a cable have.',
      ],
    ),
    connect('Which head for which place?', [
      ['Parquet', 'The soft roller'],
      ['Carpet', 'The brush with bristles'],
      ['Sofa and car', 'The small motor brush'],
      ['Behind the radiator', 'The crevice tool'],
    ]),
    isTrue('Battery times are measured on the lowest level: on “max” it is a few minutes.'),
    carousel(
      'Who is glad about a light vacuum cleaner?',
      ['🪜 Who lives on two floors', '🤰 Who mustn’t carry much', '🐕 Who vacuums every day'],
      ['🏭 Who cleans a hall of 500 square metres'],
    ),
    fill(
      'On its normal level the Stick lasts #1 minutes, and on “max” about #2.',
      ['45', '8'],
      ['5', '90'],
    ),
    isFalse('Washed filters may go back into the machine while they are still a little damp.'),
    choice(
      'After a year it has become weak. What do you ask first?',
      'When did you last wash the filter?',
      [
        'Do you still have the receipt?',
        'Did you drop it?',
        'Would you like to see the new model?',
      ],
    ),
    choice('How large is the flat? Why do you ask?', 'To find out whether one charge is enough', [
      'To guess what they can afford',
      'To offer a second one',
      'To pass the time',
    ]),
    fill(
      'The filter is washed once a #1 and must dry for a whole #2.',
      ['month', 'day'],
      ['year', 'minute'],
    ),
  ],
  'Brizea Robi': [
    carousel(
      'What does Robi not like on the floor?',
      ['🧦 Socks', '🔌 Loose cables', '🧶 Fringes of a rug'],
      ['🍞 Crumbs'],
    ),
    choice(
      'Which questions show whether a flat is robot-ready?',
      [
        'Is there room under the sofa?',
        'Are there steps between the rooms?',
        'What lies on the floor during the day?',
      ],
      ['In which year was the house built?'],
    ),
    isTrue('Robi notices stairs and turns round.'),
    chat(
      '“I don’t trust it. What if it gets stuck while I am at work?”',
      'Then it calls for help on your phone. Most people let it run at home for the first week and pick up what it finds.',
      [
        'Then you free it in the evening.',
        'It has a bumper, four cliff sensors and a laser on top, so that in principle it can’t get stuck anywhere.',
      ],
    ),
    fill(
      'Robi draws a #1 of the flat, and with a finger one marks where it must not #2.',
      ['map', 'go'],
      ['picture', 'sleep'],
    ),
    isFalse('Who has a robot never needs another vacuum cleaner.'),
    connect('Which trouble, which setting?', [
      ['The dog is afraid', 'Quiet mode'],
      ['Toys everywhere', 'A no-go zone'],
      ['Visitors at six', 'Clean this room now'],
    ]),
    choice(
      'How often does the bag in Robi’s station have to be changed?',
      'About every two months',
      ['Every day', 'After each room', 'Never'],
    ),
    choice(
      'What is the nicest demo?',
      'Scatter some oats and go on talking while Robi deals with them',
      [
        'Let it drive over the customer’s shoes',
        'Turn it over and count the brushes',
        'Show the app’s settings',
      ],
    ),
    fill(
      'Robi climbs thresholds of up to #1 cm and cleans for #2 minutes.',
      ['2', '150'],
      ['20', '5'],
    ),
  ],
  'Brizea Wash 9': [
    choice(
      'What does a higher spin speed bring?',
      ['Drier laundry', 'A tumble dryer that runs for less time'],
      ['Cleaner laundry', 'Softer laundry'],
    ),
    connect('How fast for what?', [
      ['Towels', '1,400 turns a minute'],
      ['Shirts', '800'],
      ['Wool', '400'],
    ]),
    fill(
      'A shirt weighs about #1 grams, so nine kilos are about #2 of them.',
      ['200', '45'],
      ['20', '9'],
    ),
    isTrue(
      'The eco programme takes longer and still uses less electricity, because the water is less hot.',
    ),
    chat(
      '“We live on the third floor, with thin walls.”',
      'Then listen: it is running over there. At full spin it is quieter than the two of us now.',
      [
        'All of them are loud when they spin.',
        'Your neighbours surely have one, too.',
        'It has 49 decibels, measured by the standard, which is four less than the class average. Your neighbours can live with it.',
      ],
    ),
    isFalse('The transport bolts at the back should stay in when the machine runs.'),
    carousel(
      'What may go into the drum?',
      ['🧸 A teddy bear in a pillow case', '👟 Canvas shoes'],
      ['🔑 Keys in a pocket', '🧥 A leather jacket'],
    ),
    choice(
      'It smells musty after some months. What do you advise?',
      ['Leave the door open after washing', 'Wash at 60 degrees once a month'],
      ['Use more softener', 'Wash everything cold'],
    ),
    choice(
      'What is the right amount of laundry?',
      'So much that a hand still fits between it and the drum’s top',
      ['As much as one can press in', 'Half a drum, always', 'Nine pieces'],
    ),
    fill(
      'Too much detergent makes more #1, and the clothes come out #2.',
      ['foam', 'grey'],
      ['water', 'warm'],
    ),
  ],
  'Brizea Steam': [
    choice('What do you bring to the demo?', 'A creased shirt', [
      'An ironing board',
      'A bottle of perfume',
      'A new shirt in its packaging',
    ]),
    isTrue('Steam also takes smells out of a jacket.'),
    carousel(
      'What can be steamed without an iron?',
      ['👗 A dress with pleats', '🪟 Curtains that hang', '🧥 A wool coat'],
      ['🧴 A raincoat with a wax coating'],
    ),
    fill(
      'Steam from the #1 down, and hold the fabric #2 with your other hand.',
      ['top', 'tight'],
      ['back', 'wet'],
    ),
    chat(
      '“Does it make as sharp a crease as an iron?”',
      'No, for a sharp crease the iron is better. For everything else you need just this: may I have your sleeve for a moment?',
      [
        'Nobody wears creases any more.',
        'If you press long enough.',
        'Yes, if you go over it several times on the highest level and stretch the fabric well with your other hand.',
      ],
    ),
  ],
  'Brizea Breeze': [
    choice(
      'When does one prepare the stand with the fans?',
      'In the week before the first hot day',
      ['On the first hot day', 'In August', 'When the first customer asks'],
    ),
    isFalse('A fan lowers the temperature of the room.'),
    connect('Where do you place it?', [
      ['In the evening', 'At the open window'],
      ['At noon', 'In the closed room'],
      ['At night', 'Away from the bed'],
    ]),
    fill(
      'At night the Breeze has #1 decibels, about as many as a #2.',
      ['22', 'whisper'],
      ['80', 'dog'],
    ),
    chat(
      '“Can one sleep with it?”',
      'On the first level one hardly hears it. Shall we switch off the others for a moment? And it stops by itself after two hours.',
      [
        'You get used to the noise.',
        'Buy ear plugs as well.',
        'It has 22 decibels on the first of its ten speeds and 54 on the last, with a direct-current motor and nine blades.',
      ],
    ),
  ],
};
