/*
 * Provides the quiz questions on cameras and a lamp, one list per product, created through the
 * shared question helpers as the module loads. The first product has ten questions and the other
 * four have five each. Inside a list the kinds alternate, so technical terms, typical uses and
 * replies to a hesitant customer come up side by side. The questions do not refer to one another
 * in code: each call carries its own text and answers, so one can be added, moved or dropped
 * without touching its neighbours. Only the facts they have in common need to be kept in step by
 * hand.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * Product names serve as keys, and a key written twice would leave only the later list, so
 * questions for an existing product belong in its array. Each fill here has two markers, two right
 * words in marker order and two decoys. In the slow-motion one, 120 images a second played at the
 * usual 24 last 120 / 24 = 5 times as long, hence "120" and "five"; the decoy "24" is that
 * playback rate. Counts in the wording bind the answers as well: "Take the three that are needed
 * on day one" needs exactly three entries in the second argument, here card, battery and bag.
 */
export const photo = {
  'Pixaro Frame X': [
    chat(
      '“Why a camera, if my phone takes pictures?”',
      'Does it ever disappoint you? Birds, concerts, children who run: that is where a real lens and a large sensor begin.',
      [
        'Phones take bad pictures.',
        'Then you don’t need one.',
        'Because it has 33 megapixels and a full-frame sensor with eye tracking. No phone can do that, whatever they say.',
      ],
    ),
    connect('What does the photographer set with what?', [
      ['Aperture', 'How blurred the background is'],
      ['Shutter time', 'Whether movement is sharp'],
      ['ISO', 'How sensitive to light it is'],
    ]),
    choice(
      'What makes the soft background that everybody loves in portraits?',
      'A wide open aperture',
      ['A flash', 'More megapixels', 'A tripod'],
    ),
    isTrue('A camera’s lens often outlives two or three cameras.'),
    carousel(
      'Which subjects make a phone sweat and the Frame X smile?',
      ['🦅 A bird of prey in flight', '🎤 A singer on a dark stage', '🏇 A galloping horse'],
      ['🍝 A plate of pasta on the table'],
    ),
    fill(
      'A small f-number means a #1 opening: more light and a #2 background.',
      ['wide', 'soft'],
      ['narrow', 'sharp'],
    ),
    isFalse('Twice as many megapixels make a picture twice as sharp.'),
    choice(
      'What do you lay beside the Frame X? Take the three that are needed on day one.',
      ['A memory card', 'A second battery', 'A bag'],
      ['A studio lamp', 'A printer'],
    ),
    chat(
      '“It looks complicated.”',
      'Turn this wheel to the green field and it does everything by itself. When you want to know more, come to our course on Saturday.',
      [
        'The manual has 400 pages, but a good index.',
        'Professionals find it easy.',
        'Everything is explained in the manual, and on the internet you find hundreds of videos for each function.',
      ],
    ),
    fill(
      'For children who run, #1 of a second is better than #2.',
      ['1/1000', '1/30'],
      ['1/2', '5'],
    ),
  ],
  'Pixaro Insta': [
    choice(
      'A picture of the Insta comes out white. What do you tell the customer?',
      'Wait: it develops within a minute or two',
      ['Shake it hard', 'Hold it under the lamp', 'The film is broken'],
    ),
    isTrue('Each picture of the Insta exists only once.'),
    carousel(
      'Where are ten pictures gone in an hour?',
      ['💒 At a wedding', '🎉 At a birthday', '🏕️ At a summer camp'],
      ['🛂 At the passport office'],
    ),
    fill(
      'Ten pictures are in a pack of #1, and they develop in #2 seconds.',
      ['film', '90'],
      ['paper', '5'],
    ),
    chat(
      '“I have thousands of pictures on my phone.”',
      'And how many hang on your wall? May I take one of you two? You can keep it.',
      [
        'Those could be lost any time.',
        'This one has no memory card.',
        'Phones can break or be stolen, and then all of them are gone. A picture on paper lasts for a hundred years.',
      ],
    ),
  ],
  'Pixaro Move': [
    choice(
      'How do you show that the Move stays level?',
      'Hand it to the customer and say: shake it!',
      ['Put it on the tripod', 'Show the data sheet', 'Film the price tag'],
    ),
    connect('Where does the Move go?', [
      ['Skiing', 'On the helmet'],
      ['Cycling', 'On the handlebar'],
      ['Swimming', 'On a float that can’t sink'],
    ]),
    isTrue('With the Move one can run and film at the same time: it levels the steps out.'),
    chat(
      '“I would only use it on holiday.”',
      'Where are you going? For the sea I would add the float: cameras sink faster than one can dive.',
      [
        'Then it is not worth it.',
        'On holiday one uses it most.',
        'You can use it at home, too, for instance as a webcam or in the car. Then it pays for itself very quickly.',
      ],
    ),
    fill(
      'The Move dives to #1 metres and stays level even #2 down.',
      ['10', 'upside'],
      ['100', 'half'],
    ),
  ],
  'Pixaro Studio 4K': [
    choice(
      'Somebody films weddings. What counts most?',
      ['It sees well in dark churches', 'Two cards record at the same time'],
      ['It fits into a trouser pocket', 'It has filters for funny faces'],
    ),
    isTrue('Viewers forgive a shaky picture sooner than bad sound.'),
    chat(
      '“I am a beginner. Is it too much for me?”',
      'What would you like to film first? If it is your documentary, you will grow into it. If it is your holidays, I would show you something smaller.',
      [
        'You can’t have too much camera.',
        'Yes, that one is for professionals.',
        'If you learn, learn it on a professional camera straight away. You can sell the small one only at a loss.',
      ],
    ),
    connect('Which part for which trouble?', [
      ['One hears the wind', 'A fur on the microphone'],
      ['The picture shakes', 'A tripod'],
      ['Faces are dark', 'A lamp beside the camera'],
    ]),
    fill(
      '4K with #1 images a second can be slowed down #2 times.',
      ['120', 'five'],
      ['24', 'ninety'],
    ),
  ],
  'Pixaro Light': [
    choice(
      'What is the secret of a face that looks rested?',
      'Soft light from the front, a little above the eyes',
      ['A strong lamp from below', 'As much light as possible', 'No light at all'],
    ),
    isTrue('The larger the lamp looks from the face, the softer the shadows.'),
    carousel(
      'Who needs the Light on the desk?',
      ['💼 Who has video calls in winter', '💄 Who films make-up', '🍰 Who photographs cakes'],
      ['🔭 Who watches the stars'],
    ),
    fill('Warm light has about #1 kelvin and daylight #2.', ['2700', '5500'], ['500', '20000']),
    chat(
      '“I have a lamp on my desk.”',
      'Does it shine on your papers or on your face? Look into this camera, once with your kind of lamp and once with the Light.',
      [
        'Desk lamps are too weak.',
        'Then point that one at your face.',
        'This one has 96 diodes and changes from 3,000 to 6,500 kelvin, with a colour rendering of more than 95.',
      ],
    ),
  ],
};
