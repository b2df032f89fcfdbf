/*
 * Builds the sales-training questions for the televisions, the projector, the sound bar and the
 * streaming box, grouped by product. Each product name leads to an array whose items come from the
 * seven imported helpers: a caller picks a product and gets its questions in the order written
 * here. The helper calls run once, when the module is first loaded, so an error thrown in one of
 * them would stop the import and take the other products with it. The exported object is a
 * constant but not frozen, so importers share the same arrays, and a change made by one is seen by
 * the rest.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * The right answer comes before the wrong ones. In fill, the first list puts words into #1 and #2
 * by position: 55 inches × 2.54 = 139.7 cm, hence '139' and '2.54', while ['55', '10'] holds the
 * wrong words for the same gaps. Swapping two words within a list would therefore spoil the
 * sentence. In choice, one right answer is a plain string and several are an array; where the
 * question names a number, as in “Which three questions”, the array must have that length. The
 * 75-inch answer compares areas: (75 / 55)² is about 1.86, so “almost twice”, not a third larger.
 */
export const cinema = {
  'Aurevia Vista 55': [
    choice(
      'A television has 55 inches. What exactly is that long?',
      'The picture, from one corner to the opposite one',
      ['The picture, from left to right', 'The whole set with its frame', 'The box'],
    ),
    chat(
      '“My old one still works. Why should I change?” What do you answer to make the Vista 55 interesting?',
      'What do you like to watch in the evening? Let me show you a night scene from a film, here and on an older set.',
      [
        'Because everybody has 4K now.',
        'This one is 20 % off until Saturday, so you would be saving money.',
        'This one has an OLED panel with 8 million diodes, and the new processor raises every film to 4K while you watch.',
      ],
    ),
    fill(
      'An OLED screen has no lamp behind it: each dot #1 by itself, and black is simply #2.',
      ['shines', 'off'],
      ['cools', 'grey'],
    ),
    carousel(
      'Which of these spoil the picture of any television?',
      ['☀️ A window behind the sofa', '💡 A bare lamp opposite the screen'],
      ['🪴 A plant on the sideboard', '🕯️ A dim light behind the set'],
    ),
    isTrue('For a 55-inch set with a 4K picture, a sofa two metres away is a good place.'),
    connect('What does each socket at the back bring in?', [
      ['HDMI', 'Picture and sound in one cable'],
      ['Aerial', 'Broadcast channels'],
      ['LAN', 'Internet without Wi-Fi'],
      ['USB', 'Holiday pictures from a stick'],
    ]),
    choice(
      'What should you know before you recommend a size? Take all that help.',
      ['How far the sofa stands from the screen', 'How wide the sideboard or the wall is'],
      ['How old the customer is', 'Which colour the old set has'],
    ),
    isFalse('A television that hangs higher than a picture is more comfortable to watch.'),
    chat(
      '“Will it fit on my sideboard?”',
      'The feet of the Vista 55 can stand close together or far apart. How wide is yours? Let us measure it out on this table.',
      [
        'It fits everywhere.',
        'You can always hang it on the wall.',
        'The feet are 86 centimetres apart, so if yours is wider than that, you have nothing to worry about at all.',
      ],
    ),
    fill(
      'A 55-inch picture is #1 cm from corner to corner, and one inch is #2 cm.',
      ['139', '2.54'],
      ['55', '10'],
    ),
  ],
  'Aurevia Vista 75 Pro': [
    choice(
      'How much larger is the picture of a 75-inch set than that of a 55-inch one?',
      'Almost twice as large',
      ['A third larger', 'Twenty inches larger', 'Four times as large'],
    ),
    isTrue('120 images a second help most with sport and games.'),
    chat(
      '“Isn’t 75 inches far too big for us?”',
      'How far away do you sit? From two and a half metres on, most people say after a week that they would not go back.',
      [
        'No, bigger is always better.',
        'It is only 30 cm more than yours.',
        'Most customers take this size today, and in a year there will be even larger ones. Better too big than too small.',
      ],
    ),
    carousel(
      'Who gains most from the 75 Pro?',
      ['⚽ The football friends', '🎮 The family with a new console'],
      ['📻 The lady who listens to the news', '🍳 Somebody who watches while cooking'],
    ),
    fill(
      'The 75 Pro weighs #1 kilos: it always takes #2 people to carry it.',
      ['36', 'two'],
      ['12', 'four'],
    ),
    connect('Which words say the same?', [
      ['120 hertz', '120 images a second'],
      ['4K', 'Eight million dots'],
      ['HDR', 'Brighter lights, darker shadows'],
    ]),
    choice(
      'What do you offer with a 75-inch set? Take the two that prevent a second visit.',
      ['Delivery and installation by two people', 'A wall mount that bears its weight'],
      ['A second remote control', 'A longer aerial cable'],
    ),
    isFalse('A large screen needs a large room: ten metres between sofa and set are the minimum.'),
    choice(
      '“Sound that follows the action.” What does the customer notice?',
      'A car that drives from left to right is heard from left to right',
      [
        'The television turns itself louder at night',
        'Every room plays the same music',
        'The sound comes half a second later',
      ],
    ),
    chat(
      '“I saw it cheaper on the internet.” What is a good first sentence?',
      'Good that you compared. Let us see whether it is the same model, and whether delivery, mounting and taking away the old set are in that price.',
      [
        'The internet never has stock.',
        'I can’t change the price.',
        'We can’t always keep up with the internet, but I could ask the manager whether he gives you something on it.',
      ],
    ),
  ],
  'Aurevia Beam': [
    choice(
      'What decides most whether a projector’s picture looks good at home?',
      'How dark the room is',
      ['How thick the wall is', 'How high the ceiling is', 'How long the cable is'],
    ),
    fill(
      'The further the Beam stands from the wall, the #1 its picture becomes, and the #2.',
      ['larger', 'darker'],
      ['smaller', 'brighter'],
    ),
    isTrue('The Beam fits into a bag with a picnic blanket: it is as small as a lunch box.'),
    carousel(
      'Where does a small projector shine?',
      [
        '🏕️ At the camp site, after sunset',
        '🛏️ On the bedroom ceiling',
        '🎂 At a children’s birthday, curtains closed',
      ],
      ['🏖️ On the beach at noon'],
    ),
    chat(
      '“Can it replace my television?”',
      'For film nights, yes. For the news at breakfast you would have to close the shutters. How do you watch most of the time?',
      [
        'Of course, it is much bigger.',
        'No, it is a toy.',
        'Yes, with 650 lumens and a contrast of 2,000 to 1 you can easily watch everything on it, in daylight as well.',
      ],
    ),
    connect('What solves which problem?', [
      ['The picture is a trapezium', 'Keystone correction'],
      ['The picture is blurred', 'Focus'],
      ['The picture is pale', 'Curtains'],
      ['The sound is thin', 'A wireless speaker'],
    ]),
    isFalse('A white wall with a rough plaster gives a sharper picture than a smooth screen.'),
    choice(
      'What is the strongest demo that takes two minutes?',
      'Dim the corner, point the Beam at the wall and let the customer press “play”',
      [
        'Read out the number of lumens',
        'Show the film on your phone',
        'Open the box and count the parts',
      ],
    ),
    choice('The brightness of projectors is given in…', 'lumens', ['watts', 'decibels', 'inches']),
    fill(
      'At two metres the picture is as wide as a #1, and at four metres as wide as a #2.',
      ['sofa', 'wall'],
      ['book', 'street'],
    ),
  ],
  'Sonelle Bar 300': [
    chat(
      '“I always have to turn it up when they talk, and down again when something explodes.”',
      'That is what the Bar 300 is made for: it brings the voices forward. Shall we listen to the same scene with and without it?',
      [
        'You can switch on the subtitles.',
        'All modern sets are like that.',
        'That is because of the dynamic range. In the menu you can try “night mode”, or film by film the equaliser.',
      ],
    ),
    choice(
      'Which three questions lead to a sound bar? Take them.',
      [
        'Do you understand every word in a film?',
        'Where does your television stand?',
        'Do you listen to music in that room?',
      ],
      ['How many watts do you need?', 'Do you know what a codec is?'],
    ),
    isTrue('Flat televisions sound thin because there is no room for large speakers.'),
    fill(
      'The cable goes into the socket called #1, and then the remote of the #2 sets the volume.',
      ['ARC', 'television'],
      ['LAN', 'lamp'],
    ),
    connect('Where does which sound come from?', [
      ['Voices', 'The middle of the bar'],
      ['Thunder', 'The bass speaker'],
      ['A passing train', 'Left, then right'],
    ]),
    carousel(
      'Where should a sound bar not stand?',
      ['🚪 Behind a closed cupboard door', '🛋️ Behind the sofa'],
      ['📺 Right under the screen', '🧱 On the wall below the set'],
    ),
    isFalse('A sound bar only works with a television of the same brand.'),
    choice(
      'When is the best moment to mention the Bar 300?',
      'When the customer has just chosen a television and asks about sound',
      ['At the till, while paying', 'Before saying hello', 'After the guarantee has ended'],
    ),
    fill(
      'Bass needs #1 and voices need a place in the #2.',
      ['room', 'middle'],
      ['light', 'corner'],
    ),
    chat(
      '“Do I need a whole row of speakers for good sound?”',
      'Not for clear voices and a full sound: one slim bar does that. If you want to sit in the middle of the film, we can add speakers later.',
      [
        'Yes, at least seven.',
        'Nobody hears the difference anyway.',
        'If you want real cinema, you need a receiver and five speakers at least. I can put a set together for you.',
      ],
    ),
  ],
  'Aurevia Play Box': [
    choice(
      'What does an old television need so that the Play Box brings it back to life?',
      'A free HDMI socket',
      ['A camera', 'An aerial on the roof', 'A new remote control'],
    ),
    isTrue('With the Play Box, a ten-year-old set can show the latest series.'),
    chat(
      '“We pay for three services and never find the film.”',
      'The Play Box searches all of them at once. Say the title, and it tells you where it runs.',
      [
        'Then cancel two of them.',
        'You only need a better memory.',
        'We have a film guide in the app of each service. If you search all three one after the other, you will find it.',
      ],
    ),
    carousel(
      'What has to be at home for the Play Box to work?',
      ['🛜 Wi-Fi', '🔌 A socket near the set'],
      ['💿 A disc player', '🖥️ A computer'],
    ),
    fill(
      'The Play Box needs two things: a free #1 socket at the set and #2 in the room.',
      ['HDMI', 'Wi-Fi'],
      ['aerial', 'a dish'],
    ),
  ],

  'Aurevia Vista 43': [
    choice(
      'Where is 43 inches just right?',
      ['In a bedroom', 'In a study of twelve square metres'],
      ['In a living room with the sofa at four metres', 'In a meeting room for twenty'],
    ),
    chat(
      '“Is that the same as the large one, only smaller?”',
      'The dots are the same 4K, but it is an LED panel: in a dark room, black looks a little greyer. For the bedroom most people don’t mind. Shall we look at both?',
      [
        'Exactly the same, only smaller and cheaper. It even uses less electricity, so you save twice.',
        'No, that one is much worse. I would never buy it for myself.',
      ],
    ),
    isTrue('At 9.8 kilos, one person can carry the Vista 43 upstairs.'),
    connect('Which Vista for whom?', [
      ['The study', '43'],
      ['The family sofa', '55'],
      ['The film club', '75 Pro'],
    ]),
    fill(
      'Up to #1 metres to the sofa, 43 inches are enough; the Vista 43 weighs under #2 kilos.',
      ['two', 'ten'],
      ['five', 'twenty'],
    ),
  ],
};
