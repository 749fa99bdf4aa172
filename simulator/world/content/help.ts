/*
 * Holds the questions and answers and the guide to life on board. The questions are the same for
 * every ship and are built once, while `helpContent` makes the guide anew under the code of the
 * given ship. Questions sit in categories; the guide nests topics in sections within sections.
 */
import { type ContentRecord, record } from './records';

/**
 * The answer goes into the paragraph as it is, without escaping, so a `<` or `&` in it would count
 * as markup.
 */
const answered = (question: string, answer: string) => ({ question, answer: `<p>${answer}</p>` });
/**
 * Like `answered`, this wraps only the longer text; the title stays plain.
 */
const topic = (title: string, description: string) => ({ title, description: `<p>${description}</p>` });

/**
 * The title of a category is optional: 'on-board' has two categories and names them, the other
 * records have a single one without a title. The `order` runs from 1 to 3, so a new record needs a
 * number of its own. The passport rule of six months also stands in the `cruise101` cards, and
 * both must change together.
 */
const questions = [
  record(
    'faq',
    'on-board',
    {
      categories: [
        {
          title: 'Money',
          items: [
            answered(
              'How do I pay on board?',
              'With your stateroom keycard. You settle the account at the end.',
            ),
            answered('Can I see what I spent?', 'Yes: open your statement in this app.'),
          ],
        },
        {
          title: 'Internet',
          items: [answered('Does this app need an internet plan?', 'No. On the ship it is free to use.')],
        },
      ],
    },
    { name: 'On board', order: 1 },
  ),
  record(
    'faq',
    'before-you-go',
    {
      categories: [
        {
          items: [
            answered('When can I board?', 'At the time on your boarding pass, usually from 11:30.'),
            answered(
              'Do I need a passport?',
              'Yes. It must be valid for six months after the last day of your cruise.',
            ),
            answered(
              'How much luggage may I bring?',
              'As much as fits your stateroom, in pieces of up to 23 kg (50 lbs).',
            ),
          ],
        },
      ],
    },
    { name: 'Before you go', order: 2 },
  ),
  record(
    'faq',
    'in-port',
    {
      categories: [
        {
          items: [
            answered(
              'When must I be back on board?',
              'Half an hour before the ship sails. The itinerary shows the time for each port.',
            ),
            answered(
              'What if my excursion is late?',
              'The ship waits for every excursion that you booked with us.',
            ),
          ],
        },
      ],
    },
    { name: 'In port', order: 3 },
  ),
];

/**
 * The texts do not vary by ship; only the id, in lower case, and the name do. Inner sections may
 * lack a title, as the one with the stateroom topics does. Deck 3 for Guest Services is also
 * written in the opening hours.
 */
export const helpContent = (shipCode: string): ContentRecord[] => [
  ...questions,
  record(
    'lifeonboard',
    shipCode.toLowerCase(),
    {
      sections: [
        {
          title: 'Your stateroom',
          sections: [
            {
              topics: [
                topic('Housekeeping', 'Your steward looks after your stateroom twice a day.'),
                topic('Electricity', '110 volts, with American and European sockets.'),
              ],
            },
          ],
        },
        {
          title: 'Services',
          sections: [
            { topics: [topic('Guest Services', 'On deck 3, day and night.')] },
            {
              title: 'Laundry',
              topics: [topic('Washing and pressing', 'Hand in by 9:00, and it is back the next evening.')],
            },
            { title: 'Post', topics: [topic('Postcards', 'We stamp them and post them in the next port.')] },
          ],
        },
        {
          title: 'Safety',
          sections: [
            {
              title: 'Drills',
              topics: [topic('Muster drill', 'Every guest takes part before the ship sails.')],
            },
            { title: 'Health', topics: [topic('Medical centre', 'Deck 1, open around the clock.')] },
          ],
        },
      ],
    },
    { name: shipCode },
  ),
];
