/*
 * Holds the questions about audio products: headphones, a radio, a karaoke microphone, a desk
 * microphone, a keyboard and earbuds. Every product name leads to a list that mixes technical
 * facts with customer scenes, where the better reply lets people hear or try something and the
 * weaker ones recite data or brush them off. The lists are plain arrays built once at import and
 * shared by whoever imports them. Nothing freezes them, so code that wants another order should
 * sort or shuffle a copy, or the change shows up for the other users of the module too.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * Some answers are calculated from figures in the question, so both sides must move together.
 * Forty hours of battery at two hours a day for five days is 10 hours a week, hence “about every
 * four weeks”. The earbuds play 8 hours and the case recharges them three times: 8 + 3 × 8 = 32
 * hours, and the 'three' in their fill has to agree with that. The keyboard’s 61 keys are 5 × 12 +
 * 1, which gives five octaves, while 88 keys are seven octaves and a little more. The forty hours
 * also return in several headphone questions, once as digits and elsewhere as words.
 */
export const sound = {
  'Sonelle Calm 2': [
    choice(
      'How do headphones like the Calm 2 make the train disappear?',
      'They hear the noise and play its exact opposite',
      ['They turn the music up', 'They press on the ear more tightly', 'They filter the air'],
    ),
    chat(
      '“249 euros for headphones? I had some for 30.” What do you say first?',
      'Put these on for a moment, without any music. Now I switch the silence on. Where would you use that?',
      [
        'You get what you pay for.',
        'We have some for 30 as well, over there.',
        'They have forty hours of battery, version 5.4 and two microphones on each side.',
      ],
    ),
    isTrue('Noise cancelling works best against even sounds: engines, fans, the hum of a plane.'),
    fill(
      'Ten minutes of charging are #1 hours of music with the Calm 2, and a full charge is #2.',
      ['5', '40'],
      ['1', '8'],
    ),
    carousel(
      'Who is happiest with the Calm 2?',
      ['🚆 The commuter', '✈️ The frequent flyer', '📚 The student in a shared flat'],
      ['🏊 The swimmer'],
    ),
    connect('Which customer needs which answer?', [
      ['“I wear glasses.”', 'Soft pads: try them with your glasses on'],
      ['“I forget to charge.”', 'Forty hours, more than a week of commuting'],
      ['“I must hear my stop.”', 'One touch lets the voices in'],
    ]),
    isFalse('With noise cancelling on, one hears absolutely nothing of what others say.'),
    choice(
      'One charge lasts forty hours. Somebody rides the train for an hour, twice a day. How often do they charge?',
      'About every four weeks, if they work five days a week',
      ['Every evening', 'Every second day', 'Once a year'],
    ),
    choice(
      'Before you hand over headphones that others have tried on, you…',
      'wipe the pads where the customer can see it',
      ['say that they are almost new', 'turn the volume to the maximum', 'take the pads off'],
    ),
    chat(
      '“Can I wear them on my bike?”',
      'Better not: you would miss the car behind you. For the bike there are models that leave the ears open. Shall I show you?',
      [
        'Of course, they don’t fall off.',
        'Only in the evening.',
        'With the ambient mode at half power you hear enough of the traffic. Many of my customers ride like that.',
      ],
    ),
  ],
  'Sonelle Retro': [
    choice(
      'What does a listener gain from digital radio?',
      ['More stations', 'No hissing between them'],
      ['A longer aerial', 'Stations from all over the world without internet'],
    ),
    isFalse('Digital radio needs a Wi-Fi connection.'),
    chat(
      '“I only want a radio that I can understand.”',
      'Then turn this dial. That is all there is to it. Which station do you listen to in the morning?',
      [
        'It has a 2.4-inch display with 40 presets and multi-room support.',
        'Radio? You can do that on your phone.',
        'It receives DAB+, FM and internet radio, and you can store forty stations. The manual explains it quite well.',
      ],
    ),
    connect('Who is moved by what?', [
      ['The designer', 'The walnut case'],
      ['The grandfather', 'The big dial'],
      ['The news fan', 'Stations without hiss'],
    ]),
    fill(
      'Digital radio is called #1, and the old one with the hiss is called #2.',
      ['DAB+', 'FM'],
      ['USB', 'LTE'],
    ),
  ],
  'Sonelle Party Mic': [
    carousel(
      'For which occasions do people buy the Party Mic?',
      ['🎂 A birthday', '🎄 Christmas with the family', '💍 A wedding'],
      ['🎓 An oral exam'],
    ),
    choice(
      'What is the best way of selling a karaoke microphone?',
      'Say one sentence into it, with echo, and hand it over',
      ['Show the packaging', 'Explain the frequency range', 'Wait until somebody asks'],
    ),
    isTrue('The Party Mic needs no other speaker: it carries one in its handle.'),
    chat(
      '“My daughter will drive the neighbours mad.”',
      'There is a limit for the volume: set it once, and the neighbours can sleep. How old is she?',
      [
        'That is what children are for.',
        'Buy the neighbours one, too.',
        'Karaoke is very popular at the moment, and it sings in stereo up to 95 decibels. For children that is a lot of fun.',
      ],
    ),
    fill('The Party Mic sings for #1 hours and weighs #2 grams.', ['6', '360'], ['24', '36']),
  ],
  'Sonelle Studio One': [
    choice(
      'Who records at a desk today? Take all who might need the Studio One.',
      ['The teacher with online lessons', 'The podcast duo', 'The colleague who works from home'],
      ['The neighbour who collects stamps'],
    ),
    fill(
      'A hand’s width between #1 and microphone: closer, and one hears the #2.',
      ['mouth', 'breath'],
      ['desk', 'price'],
    ),
    isFalse('A good microphone makes an echoing bathroom sound like a studio.'),
    connect('What helps against what?', [
      ['Popping “p” and “b”', 'A foam cover'],
      ['Echo', 'Curtains and carpets'],
      ['Knocks on the desk', 'An arm that holds the microphone'],
    ]),
    chat(
      '“Isn’t the microphone in my laptop good enough?”',
      'Let us record one sentence with each and listen to both. You decide.',
      [
        'No.',
        'For you, probably yes.',
        'This one records with 24 bits and 96 kilohertz in a cardioid pattern. A laptop can’t do anything like that.',
      ],
    ),
  ],
  'Sonelle Keys 61': [
    choice(
      'A beginner asks how many keys are enough. What is true?',
      '61 are enough for almost everything in the first years',
      [
        'Nobody can play with fewer than 88',
        '25 are enough for a concert',
        'The number does not matter at all',
      ],
    ),
    isTrue('With headphones plugged in, one can practise at midnight.'),
    chat(
      '“We don’t know whether he will stick with it.”',
      'That is why the lessons in the Keys 61 listen and praise: a first song works on the first evening. What does he like to hear?',
      [
        'Then wait until he is older.',
        'If not, you can sell it.',
        'Our music teacher says that everybody can learn it with half an hour a day. He only has to be a little disciplined.',
      ],
    ),
    carousel(
      'What do you lay next to the Keys 61 at the till?',
      ['🎧 Headphones', '🪑 A bench of the right height'],
      ['🥁 A drum kit', '🎻 A violin bow'],
    ),
    fill(
      'The Keys 61 have #1 octaves; a concert piano has a little more than #2.',
      ['five', 'seven'],
      ['two', 'twenty'],
    ),
  ],

  'Sonelle Calm Buds': [
    choice(
      'The Buds play for 8 hours and the case recharges them. How long do they last in all?',
      '32 hours',
      ['8 hours', '16 hours', '40 hours'],
    ),
    isTrue('With the right tips, in-ear headphones sound fuller and sit better.'),
    carousel(
      'Who should take the Buds rather than the large Calm 2?',
      ['🏃 Who runs in the rain', '👖 Who carries no bag'],
      ['✈️ Who flies for twelve hours at a stretch', '👂 Who hates anything in the ears'],
    ),
    chat(
      '“Those always fall out of my ears.”',
      'Then it was probably the size: there are four pairs of tips in the box. Try the smaller ones, shake your head, and tell me what you feel.',
      [
        'These have an ergonomic shape that was developed with 1,200 scans of ears. They can’t fall out.',
        'Some people simply have the wrong ears.',
        'You can buy hooks for that.',
      ],
    ),
    fill(
      'The Buds play for 8 hours, and then their #1 charges them #2 more times.',
      ['case', 'three'],
      ['bag', 'ten'],
    ),
  ],
};
