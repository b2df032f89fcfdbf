import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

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
    fill('Two #1 twice a #2.', ['minutes', 'day'], ['hours', 'week']),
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
    fill('Close and #1 and fine under the #2.', ['gentle', 'shower'], ['loud', 'sun']),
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
    fill('Half the #1 and half the #2.', ['time', 'noise'], ['hair', 'air']),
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
    fill('Explain the #1 with the #2 on the customer’s hand.', ['price', 'air'], ['time', 'cable']),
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
    fill('Look at the #1 and not at the #2.', ['trend', 'day'], ['mirror', 'price']),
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
    fill('It folds behind the #1 and is out of the #2.', ['sofa', 'way'], ['wall', 'box']),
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
