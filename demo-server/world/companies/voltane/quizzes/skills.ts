/*
 * Builds the practice questions for talking with customers in a shop, from the first greeting
 * through asking, listening and handling doubts to guarantees, closing, trade-ins and repairs.
 * Each topic title keys a list of five or ten questions. The imported helpers make them while the
 * module loads, so importers get finished data and have no setup call to make first. Where a
 * helper takes wrong answers, they come last, straight after the right ones. A title is both
 * readable text and the property key, so rewording it also changes the name under which other code
 * has to look the list up.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * A choice with one right answer passes a string, and one with several passes an array, as “Which
 * of these questions are open?” does with three. In fill, list positions match the numbered gaps:
 * ['ten', 'nod'] puts ten at #1 and nod at #2, and the wrong words ['sixty', 'shout'] keep that
 * order. In connect, the pairing itself is the solution, so swapping two right-hand sides changes
 * what counts as correct. Wrong chat replies may hold true facts: the greeting with forty hours
 * and 249 euros agrees with the headphone questions in sound.ts, but it recites data instead of
 * opening a talk.
 */
export const skills = {
  'The first ten seconds': [
    choice('What is the trouble with “Can I help you?”', 'It invites a “no, thank you”', [
      'It is impolite',
      'It takes too long',
      'It sounds like a question',
    ]),
    chat(
      'Somebody has been looking at the headphones for a minute. How do you begin?',
      'Those two sound quite different. Would you like to hear it?',
      [
        'Those are on offer until Saturday.',
        'We close in half an hour.',
        'Good morning! Those are the Calm 2, with forty hours of battery and noise cancelling, today at 249 euros.',
      ],
    ),
    isTrue('A nod from afar is a welcome, too: the customer knows that somebody is there.'),
    connect('What does the customer do, and what do you?', [
      ['Looks around', 'Greet, and leave room'],
      ['Picks something up', 'Come closer'],
      ['Looks for your eyes', 'Go there at once'],
    ]),
    fill(
      'A customer should be noticed within #1 seconds, and a #2 is enough for it.',
      ['ten', 'nod'],
      ['sixty', 'shout'],
    ),
    carousel(
      'What tells customers that they are disturbing us?',
      ['📱 A phone in the hand', '🗣️ Two colleagues deep in talk', '🙅 Crossed arms'],
      ['📦 Unpacking goods with a smile'],
    ),
    isFalse('While you serve one customer, it is best not to look at the next one.'),
    choice(
      'You are on the phone, and a customer comes in. What do you do?',
      'Look up, smile and show with a hand that you will be there soon',
      ['Turn away, so as not to be rude on the phone', 'Put the receiver down', 'Speak faster'],
    ),
    choice(
      'Which distance is pleasant between strangers who talk?',
      'About an arm’s length and a half',
      ['As close as possible', 'Four metres', 'It makes no difference'],
    ),
    chat(
      '“I am just looking.”',
      'Do! The new ones are over there, and everything may be touched. I am nearby.',
      [
        'That is what they all say.',
        'Then may I show you our offers of the week meanwhile? We have reduced televisions by up to 20 per cent.',
      ],
    ),
  ],
  'Questions that open': [
    choice(
      'Which of these questions are open?',
      [
        'What do you do with your phone all day?',
        'How do you listen to music?',
        'What annoys you about the old one?',
      ],
      ['Do you want a black one?'],
    ),
    isTrue('Open questions begin with what, how, who, when, where or why.'),
    isFalse('“Do you like it?” opens a conversation.'),
    fill(
      'Questions that begin with “#1” open a talk, and those that begin with “#2” close it.',
      ['What', 'Is it'],
      ['Yes', 'Perhaps'],
    ),
    connect('Make it open:', [
      ['“Is it for you?”', '“Who is going to use it?”'],
      ['“Do you travel?”', '“Where do you take it?”'],
      ['“Is it too old?”', '“What can it no longer do?”'],
    ]),
    chat('“I need a new television.”', 'What do you like to watch, and with whom?', [
      'How much may it cost?',
      'We have just received the new ones with 120 hertz. Would you like 55 or 65 inches, and what may it cost?',
    ]),
    choice('What comes after an open question?', 'Silence, until the answer is there', [
      'The next question',
      'An example of what others say',
      'A product',
    ]),
    carousel(
      'Where do you find something to ask about?',
      ['🎒 The bag that they carry', '👶 The child that they bring', '📄 The note in their hand'],
      ['💳 Their credit card'],
    ),
    choice(
      'Five questions in a row feel like an interrogation. What helps?',
      'Say after each answer why you ask',
      ['Ask faster', 'Write the answers down without a word', 'Ask only questions with yes or no'],
    ),
    fill(
      '“Why?” can sound like a #1; “What for?” asks for the #2.',
      ['reproach', 'purpose'],
      ['price', 'time'],
    ),
  ],
  'The art of listening': [
    choice('The customer speaks. What share of the time should you?', 'Less than half', [
      'Three quarters',
      'All of it',
      'None',
    ]),
    chat(
      '“I want something simple, the last one drove me mad with its menus.”',
      'So: few buttons, and no menus. What should it be able to do in any case?',
      [
        'This one has a very clear menu.',
        'I know exactly what you mean, mine does that, too. Last week I looked for the clock for half an hour, and then…',
      ],
    ),
    fill(
      'Listen until the #1, and then say it again in #2 words.',
      ['end', 'their'],
      ['middle', 'loud'],
    ),
    isTrue('To repeat the customer’s own words shows that one has listened.'),
    connect('What do they say, and what do they mean?', [
      ['“It is for my mother.”', 'It must be easy'],
      ['“We are moving soon.”', 'It must be easy to carry'],
      ['“I work nights.”', 'It must be quiet'],
    ]),
  ],
  'Answer an objection': [
    chat('“That is too expensive.”', 'Too expensive compared with what?', [
      'It is worth its price.',
      'I can give you five per cent.',
      'Quality costs money.',
    ]),
    choice('What is an objection?', 'A question that the customer has not put yet', [
      'An insult',
      'The end of the conversation',
      'A sign that the product is bad',
    ]),
    fill(
      'First #1 the customer out, then ask what is #2 it.',
      ['hear', 'behind'],
      ['talk', 'above'],
    ),
    isFalse('“Yes, but…” shows understanding.'),
    connect('What is behind it?', [
      ['“I must think about it.”', 'Something is still open'],
      ['“My friend has trouble with his.”', 'Fear of a mistake'],
      ['“It is cheaper elsewhere.”', 'What do I get here for it?'],
    ]),
    chat(
      '“I must think about it.”',
      'Of course. What would you like to think about? Perhaps I can give you something for it.',
      [
        'The offer ends today, and there are only two left in the warehouse. I can’t promise you anything for tomorrow.',
        'Here is my card.',
        'What is there to think about?',
      ],
    ),
    isTrue('Divided by the days on which it is used, a price becomes easier to judge.'),
    carousel(
      'What helps against “I can’t imagine it”?',
      ['✋ Holding it', '🏠 A picture of the own living room', '🎧 Hearing it'],
      ['📊 A table with figures'],
    ),
    choice(
      'The customer is right: the product has that weakness. What do you do?',
      'Admit it, and say for whom it matters and for whom it doesn’t',
      ['Talk about something else', 'Deny it', 'Blame the maker'],
    ),
    fill(
      'Not “yes, but”: say “#1, and …”. And divide a price by the #2 on which it is used.',
      ['yes', 'days'],
      ['no', 'people'],
    ),
  ],
  'Offer the guarantee': [
    choice(
      'When is an extended guarantee worth it? Take all.',
      ['A repair would be expensive', 'The thing is used every day', 'It is carried around'],
      ['The thing costs 15 euros'],
    ),
    connect('Who pays when?', [
      ['It stops working after a year', 'The legal guarantee'],
      ['It fell into the sink', 'The protection plan'],
      ['It was stolen from home', 'The household insurance'],
    ]),
    isFalse('The customer has to decide about the guarantee before hearing what it doesn’t cover.'),
    chat(
      '“You only want to earn more with that.”',
      'We do earn something. For a phone I would take it, for the kettle I would not. Would you like to see what a new screen costs without it?',
      [
        'Everybody takes it.',
        'You can also leave it.',
        'No, it is in your own interest. Nine of ten customers take it, and it is only four euros a month.',
      ],
    ),
    fill(
      'The legal guarantee lasts for #1 years and does not cover a #2.',
      ['two', 'fall'],
      ['ten', 'fault'],
    ),
  ],
  'Conclude well': [
    choice(
      'Which signs tell that a customer is ready?',
      ['Asks about delivery', 'Speaks of it as “mine”', 'Calls the partner over'],
      ['Looks at the clock'],
    ),
    chat(
      '“And it would be here by Friday?”',
      'Yes, on Friday morning. Shall I reserve the appointment for you?',
      [
        'That depends on the warehouse.',
        'Usually yes. But before you decide, let me also show you the larger model, which has just come in.',
      ],
    ),
    isTrue(
      'After the question “Shall we do it like this?”, silence helps more than another argument.',
    ),
    fill(
      'Name the #1 choice once more, and give a #2 for it.',
      ['customer’s', 'reason'],
      ['colleague’s', 'discount'],
    ),
    carousel(
      'What belongs to the last minute?',
      ['🙏 A thank-you', '📇 Your name, for questions', '💬 “You have chosen well, because…”'],
      ['🛒 Three more products'],
    ),
    isFalse('If somebody leaves without buying, the conversation was in vain.'),
    connect('How does one help to decide?', [
      ['Two are left', '“Which one would you miss?”'],
      ['Afraid of a mistake', '“You can exchange it.”'],
      ['Alone, though for two', '“Shall we call her?”'],
    ]),
    choice('How many products should lie on the table at the end?', 'Two at the most', [
      'At least five',
      'All that were talked about',
      'None',
    ]),
    choice(
      'Why do you say once more what the customer has chosen and why?',
      'So that they can explain it at home',
      ['So that they can’t return it', 'To gain time for the till', 'Because the law demands it'],
    ),
    fill('When they ask about #1, stop #2.', ['delivery', 'explaining'], ['the toilet', 'smiling']),
  ],
  'Second life': [
    connect('Who takes what?', [
      ['A phone that works', 'Trade-in'],
      ['A coffee machine that leaks', 'The workshop'],
      ['An empty battery', 'The recycling box'],
    ]),
    isTrue('We take back small old devices even if nothing new is bought.'),
    chat(
      '“I have three old phones in a drawer.”',
      'Most people do! Bring them along: we look up together what each is worth, and that comes off the new one.',
      [
        'They are worth nothing today.',
        'You can throw them away at the tip.',
        'They are hardly worth anything today. Keep them as a reserve, in case the new one has to be repaired.',
      ],
    ),
    carousel(
      'What must never go into the household rubbish?',
      ['🔋 Batteries', '📱 Phones', '💡 Energy-saving lamps'],
      ['🍎 An apple core'],
    ),
    fill(
      'An old phone contains #1, and its battery must never go into the #2.',
      ['gold', 'bin'],
      ['water', 'shop'],
    ),
  ],
  'Repair first': [
    choice(
      'What does the repairability score look at?',
      ['Whether one can open it', 'Whether there are spare parts', 'What the spare parts cost'],
      ['How fast it works'],
    ),
    isTrue('The repairability score goes up to 10, and more is better.'),
    fill(
      'The score runs up to #1, and a high one means #2 to repair.',
      ['10', 'easy'],
      ['100', 'expensive'],
    ),
    chat(
      '“Is it still worth repairing?”',
      'As a rule of thumb: yes, if the repair costs less than a third of a new one. Our workshop tells you the price before it begins.',
      [
        'A new one uses less electricity anyway.',
        'That is for you to know.',
        'After five years a new one is always better: it uses less electricity and comes with a guarantee.',
      ],
    ),
    connect('What often mends it?', [
      ['The phone is flat by noon', 'A new battery'],
      ['The cleaner has no power', 'A washed filter'],
      ['The coffee runs slowly', 'Descaling'],
    ]),
  ],
};
