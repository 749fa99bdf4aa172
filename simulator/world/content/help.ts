import { type ContentRecord, record } from './records';

const answered = (question: string, answer: string) => ({ question, answer: `<p>${answer}</p>` });
const topic = (title: string, description: string) => ({ title, description: `<p>${description}</p>` });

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
        { items: [answered('When can I board?', 'At the time on your boarding pass, usually from 11:30.')] },
      ],
    },
    { name: 'Before you go', order: 2 },
  ),
];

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
