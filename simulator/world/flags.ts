/** The flags that are on for everyone. Switch on what a new feature needs when it can be tried out. */
const SWITCHED_ON = [
  'CHAT',
  'DAILY_PLANNER',
  'DINING_PURCHASE',
  'FCM_PUSH_NOTIFICATION',
  'FEEDBACK',
  'FOOD_DRINK',
  'INVOICE_SHOW_NONREFUNDABLE',
  'ORDERING',
  'ORDER_STATUS',
  'PAST_STATEMENTS',
  'SMART_BANNER',
  'SURVEY',
  'WALLET',
  'X_DINING',
];

const FOR_CREW = ['CREW_HELMCAST', 'CREW_SHOREX_BOOKING'];

const titleOf = (key: string) => key.toLowerCase().replaceAll('_', ' ');

/** The flag file. The app takes a key that it does not list as off. */
export const createFlags = () => [
  ...SWITCHED_ON.map(key => ({ key, active: true, name: titleOf(key) })),
  ...FOR_CREW.map(key => ({ key, active: false, name: titleOf(key), on: { role: 'CREW' } })),
];

export type Flag = ReturnType<typeof createFlags>[number];
