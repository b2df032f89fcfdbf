/*
 * Covers a toothbrush, a shaver, a hair dryer, a scale and a massage chair, each with its own list
 * of questions under the product name. Everything is evaluated at import, and the position of an
 * argument alone decides whether an answer counts as right or wrong, so moving a text from one
 * argument to the next reverses its meaning without any type error where both are lists. The
 * subjects touch on health and the body, and the preferred replies stay careful there: bleeding
 * gums that go on for two weeks lead to the dentist, not to a sales argument.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * Related questions must stay in step. A brush head that lasts three months means 12 / 3 = 4
 * purchases a year, which is the “four times” in the isTrue statement, and 'three' is the second
 * word of the fill. Drying from roots to tips is the answer in one fill, while the reverse
 * direction is given to isFalse. Figures are strings, so the comma in '1,600' is part of the
 * displayed text. Apostrophes inside texts are the curly ’, because a straight one would end the
 * single-quoted literal. The word “always” is what makes the massage chair statement false, so
 * softening it would call for another look at the answer.
 */
export const wellbeing = {
  'Glissa Smile': [
    choice('After how long should a brush head be changed?', 'Three months', [
      'A year',
      'Two weeks',
      'When the bristles fall out',
    ]),
    isTrue('Whoever buys the Smile comes back four times a year for brush heads.'),
    chat(
      '“My gums bleed when I brush.”',
      'The Smile lights up when you press too hard. Many people do. If it goes on for two weeks, please show it to your dentist.',
      [
        'Then press harder, to make them stronger.',
        'It makes 31,000 movements a minute.',
        'That comes from the gums and is quite normal. With 31,000 movements a minute the plaque will soon be gone.',
      ],
    ),
    fill(
      'Brush for #1 minutes and change the head every #2 months.',
      ['two', 'three'],
      ['ten', 'nine'],
    ),
    carousel(
      'Who asks for a travel case?',
      ['🧳 Who sleeps in hotels', '🏋️ Who brushes after sport'],
      ['🏠 Who works from home'],
    ),
  ],
  'Glissa Shave': [
    connect('Which skin, which advice?', [
      ['Sensitive', 'Wet, with gel'],
      ['Dry', 'A cream afterwards'],
      ['With spots', 'Short strokes and little pressure'],
    ]),
    isTrue('After changing to another way of shaving, the skin needs about three weeks.'),
    choice('What do you ask first?', 'How do you shave today, and what annoys you about it?', [
      'How often do you shave?',
      'Which brand did you have?',
      'Do you want three heads or five?',
    ]),
    chat(
      '“I bought one for my husband once. It lies in the cupboard.”',
      'Did it pull or scratch? He can try this one for thirty days and bring it back. If he likes it, the old one goes into our recycling box.',
      [
        'Men never know what they want.',
        'That one was surely too cheap.',
        'This is the new generation with five blades and a cleaning station. He will be enthusiastic about it, I promise.',
      ],
    ),
    fill(
      'First #1 with warm water, then shave, and at last use something #2.',
      ['soften', 'cold'],
      ['dry', 'spicy'],
    ),
  ],
  'Glissa Air': [
    chat(
      '“329 euros for a hair dryer? Why?”',
      'Because of the motor: it moves more air, so it needs less heat. Feel this one on your hand, and now an ordinary one. Which would you point at your hair every day?',
      [
        'You will have it for ten years.',
        'There is a cheap one over there.',
        'It has a digital motor with 110,000 turns a minute and an ion generator, and it is very popular with hairdressers.',
      ],
    ),
    choice('What damages hair most while drying?', 'Too much heat', [
      'Too much air',
      'The noise',
      'Drying it too often with cool air',
    ]),
    connect('Which nozzle for what?', [
      ['Curls', 'The wide one with fingers'],
      ['Smooth hair', 'The narrow one'],
      ['Fine hair', 'None, and little heat'],
    ]),
    isTrue('A last minute of cool air makes the hair shine.'),
    fill(
      'Keep the dryer #1 cm away from the hair, and work from the #2 to the tips.',
      ['15', 'roots'],
      ['1', 'middle'],
    ),
    carousel(
      'Who notices the half of the noise most?',
      ['👶 Parents with a sleeping baby', '🌅 Who gets up at five', '🐕 The dog'],
      ['🎧 Who wears headphones'],
    ),
    isFalse('Hair should be dried from the tips up to the roots.'),
    choice(
      'Whom do you ask to try it?',
      'Whoever looks at the price tag for longer than three seconds',
      [
        'Only customers with long hair',
        'Nobody: it would become dirty',
        'Whoever has bought one already',
      ],
    ),
    choice(
      'It has become louder after a year. What do you check?',
      'The filter at the handle: it is full of dust',
      ['The plug', 'The hair', 'The water in the bathroom'],
    ),
    fill(
      'The Air blows with #1 watts, and half a minute of #2 air at the end makes the hair shine.',
      ['1,600', 'cold'],
      ['16', 'hot'],
    ),
  ],
  'Glissa Balance': [
    chat(
      '“I only want to know what I weigh.”',
      'Then it shows you just that. And if you like, the line of the last weeks, because a single day says little.',
      [
        'You should know your body fat, too.',
        'It connects with eleven apps.',
        'This one also shows body fat, muscles, water and bones, and compares you with others of your age.',
      ],
    ),
    isTrue('Weight changes by up to two kilos within a day, through water and food alone.'),
    choice('How do you speak about a scale?', 'About habits and how one feels', [
      'About the customer’s figure',
      'About the summer',
      'About one’s own diet',
    ]),
    fill(
      'Weigh yourself on the same #1 each week, at the same #2.',
      ['day', 'hour'],
      ['foot', 'price'],
    ),
    connect('When does it tell most?', [
      ['Time', 'In the morning'],
      ['Place', 'On a hard floor'],
      ['How often', 'Once a week'],
    ]),
  ],
  'Glissa Relax': [
    choice(
      'Ninety seconds in the chair. What do you do meanwhile?',
      'Nothing: silence is part of the massage',
      [
        'Explain the eight programmes',
        'Talk about paying by instalments',
        'Ask for the e-mail address',
      ],
    ),
    carousel(
      'Whom do you invite to sit down?',
      ['🛍️ Who carries heavy bags', '🥱 Who waits for somebody'],
      ['🏃 Who is in a hurry'],
    ),
    isFalse('After an operation on the back, a massage chair is always a good idea.'),
    fill('The Relax folds up behind the #1 and weighs #2 kilos.', ['sofa', '22'], ['lamp', '2']),
    chat(
      '“Lovely, but we have no room for it.”',
      'May I show you something? Up you get: it folds like this, and now it is as deep as a suitcase. What is behind your sofa?',
      [
        'Then you must clear something out.',
        'It is only 92 centimetres wide, and many of our customers simply put an armchair into the cellar for it.',
      ],
    ),
  ],
};
