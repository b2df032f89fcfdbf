/*
 * Supplies the quiz questions on phones, a watch, a power bank and a landline-style telephone,
 * grouped under the product they train for. The imported helpers turn each text and its answers
 * into a question while the module loads, and the export is the finished record. Two of the
 * products have ten questions and three have five, so code that reads a list should go by its
 * length. Several questions compare one product with another, which ties their facts together
 * across the lists. The chats set a customer's doubt against one reply that takes it up and others
 * that brush it aside or recite data.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * The second argument of choice is a single string for one right answer and an array for several.
 * Where the question names a number, the array has to match it: "Which two things does nearly
 * everybody need next?" goes with exactly a case and a screen glass. Facts are shared between
 * lists, too. Seven years of repairs is an answer for the One and a wrong option in "What does the
 * Mini lack", which works only while both phones have it. Likewise the fill on weights puts 146 in
 * #1 for the Mini and 178 in #2 for the One, so reversing the sentence means reversing the array.
 */
export const phones = {
  'Pixaro One': [
    choice(
      'The Pixaro One has three cameras. What are three good for?',
      'Wide, normal and far away: each has its own lens',
      [
        'Three pictures at once, and the best one stays',
        'One for each person in the picture',
        'Two spare ones, should one break',
      ],
    ),
    fill('The One zooms #1 times, and a full charge takes #2 minutes.', ['5', '55'], ['50', '10']),
    isTrue('A phone that gets repairs for seven years can cost less a year than a cheap one.'),
    chat(
      '“Does it take better pictures than mine?”',
      'Let us find out: take one of that shelf with yours, and I take the same one with the One. Now zoom in on the label.',
      [
        'Which one do you have? Ah, then yes.',
        'The pictures in the brochure are all made with it.',
        'Certainly. It has 50 megapixels, an f/1.8 lens and optical stabilisation, which yours doesn’t have, I think.',
      ],
    ),
    carousel(
      'Which subjects show off the camera right in the shop?',
      ['🪴 A plant from very near', '🏬 The sign across the street', '🌙 A dark corner'],
      ['📄 A white sheet of paper'],
    ),
    connect('Which worry gets which answer?', [
      ['“It will be old in two years.”', 'Repairs for seven years'],
      ['“I am on the road all day.”', 'Two days of battery'],
      ['“All my pictures are on the old one.”', 'We move them together, now'],
    ]),
    isFalse('A battery lasts longest if it is always charged to 100 % and emptied to 0 %.'),
    choice(
      'A customer has bought the One. Which two things does nearly everybody need next?',
      ['A case', 'A glass that protects the screen'],
      ['A second SIM card', 'A tripod'],
    ),
    choice(
      'What should a customer do before handing in the old phone?',
      ['Save the pictures', 'Sign out of the account', 'Delete everything on it'],
      ['Charge it for a night'],
    ),
    chat(
      '“What if I drop it in the first week?”',
      'It happens to many. A case prevents most of it, and with the protection plan we replace the glass here, within a day. Would you like to see both prices?',
      [
        'Then you claim it from the guarantee.',
        'Most people are careful in the first week.',
        'The new glass is four times as strong as the last one. Nobody has ever brought me one of these back broken.',
      ],
    ),
  ],
  'Pixaro One Mini': [
    choice('What does the Mini lack that the One has?', 'The lens for what is far away', [
      'The repairs for seven years',
      'Charging in an hour',
      'The wide lens',
    ]),
    chat(
      '“I don’t know which of the two.”',
      'Take one in each hand and write “hello” with your thumb. Which one reaches the letter p without stretching?',
      [
        'Most people take the large one.',
        'The Mini is 150 euros cheaper, so take that.',
        'The large one has a 6.3-inch screen and the Mini 5.7, otherwise they are the same. It is a matter of taste.',
      ],
    ),
    carousel(
      'Where does the Mini win?',
      ['👖 In a trouser pocket', '🏃 On a run', '🚌 One hand on the pole, one on the phone'],
      ['🎬 At a film on the train'],
    ),
    isTrue(
      'Who reads a lot on the phone and has tired eyes is often happier with the larger screen.',
    ),
    fill('The Mini weighs #1 grams and the One #2.', ['146', '178'], ['89', '320']),
  ],
  'Pixaro Pulse': [
    chat(
      '“I don’t want a watch that scares me about my health.”',
      'It can stay silent: you choose what it tells you. Many begin with the steps alone and look at the rest when they feel like it.',
      [
        'Then a normal watch would be better.',
        'It measures heart, oxygen, temperature and stress around the clock, and warns you at once if a value is strange.',
      ],
    ),
    isFalse('The Pulse replaces a visit to the doctor.'),
    choice(
      'What can the Pulse do without a phone nearby?',
      ['Count steps', 'Measure the heart rate', 'Pay at the till'],
      ['Show a message that has just arrived on the phone'],
    ),
    connect('What does which figure tell?', [
      ['Resting heart rate', 'How fit the heart is'],
      ['Deep sleep', 'How well the night restored you'],
      ['Steps', 'How much you moved'],
    ]),
    fill(
      'Wear it a finger’s width above the #1: tight enough for the sensor and #2 enough to sleep.',
      ['wrist bone', 'loose'],
      ['elbow', 'warm'],
    ),
    carousel(
      'Which straps do you show to whom plays tennis and goes to the office?',
      ['🎾 A rubber one for sport', '👔 A leather one for work'],
      ['🥽 A diving strap', '🎀 Only the one in the box'],
    ),
    isTrue('Wet skin, tattoos and a loose strap can disturb the measurement of the heart rate.'),
    choice(
      'A son buys the Pulse for his father. Which function do you show first?',
      'The call for help after a fall',
      ['The sleep score', 'The running programmes', 'The forty watch faces'],
    ),
    chat(
      '“Who can see my data?”',
      'You, and nobody you did not choose. Here is the page where you switch sharing on or off. Shall we look at it together?',
      [
        'Nobody is interested in your steps.',
        'All this is laid down in the terms of use, and the maker has signed the European data protection rules.',
      ],
    ),
    fill(
      'A resting pulse of #1 is common for adults; athletes often have #2.',
      ['70', '50'],
      ['120', '95'],
    ),
  ],
  'Pixaro PowerCard': [
    choice(
      'When do you offer the PowerCard?',
      'When somebody asks how long a phone’s battery lasts',
      [
        'When somebody returns a phone',
        'Only when asked for it',
        'Before finding out what the customer wants',
      ],
    ),
    isTrue('Power banks belong in the cabin bag, not in the suitcase.'),
    carousel(
      'Who will be glad to have it in the wallet?',
      [
        '🎪 The festival visitor',
        '🗺️ Who follows a map all day',
        '🎟️ Who has the tickets on the phone',
      ],
      ['🏡 Who works from home beside the charger'],
    ),
    fill(
      'In a plane, power banks travel in the #1 and never in the #2.',
      ['cabin', 'hold'],
      ['seat', 'hand'],
    ),
    chat(
      '“I never run out of battery.”',
      'Lucky you! And who calls you when theirs does? It is the present that gets used the same evening.',
      [
        'Everybody runs out sometime.',
        'It costs only 39 euros.',
        'You never know. It charges with 20 watts and has two outputs, so that you can fill a tablet and a phone at once.',
      ],
    ),
  ],
  'Pixaro Heritage': [
    choice(
      'Somebody looks for a telephone for a mother of 86. What do you find out first?',
      'What she finds difficult with the one she has',
      [
        'Which colour her living room has',
        'How much it may cost',
        'Whether she would rather have a smartphone',
      ],
    ),
    connect('Which trouble does which part solve?', [
      ['Weak eyes', 'Big keys'],
      ['Weak ears', 'A bell that means it'],
      ['A weak memory', 'Keys with a photo'],
    ]),
    isFalse('The Heritage has to be charged every evening, like a mobile phone.'),
    chat(
      '“She says she doesn’t need a new telephone.”',
      'Take it as a present from the grandchildren: their pictures are on the keys, and one press calls them.',
      [
        'At that age one has to insist.',
        'You can return it within fourteen days.',
        'At her age one can’t avoid it any more. Take it along, and if she doesn’t like it, you bring it back within 14 days.',
      ],
    ),
    fill(
      'A bell of 80 decibels is as loud as a #1; hearing aids need a phone with a #2.',
      ['vacuum cleaner', 'coil'],
      ['whisper', 'camera'],
    ),
  ],
};
