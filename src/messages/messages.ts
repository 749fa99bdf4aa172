import { fleet } from '~/data/fleet';
import { FLEET_CODE } from '~/settings';
import { commonTexts } from './common/common';
import { placeholders } from './common/placeholders';
import { jexTexts } from './jex';
import { qelTexts } from './qel';
import type { Message } from './types';
import { voqTexts } from './voq';

type FleetKeys = [
  keyof ReturnType<typeof qelTexts>,
  keyof ReturnType<typeof voqTexts>,
  keyof ReturnType<typeof jexTexts>,
];
type KeyOfEveryFleet = FleetKeys[0] & FleetKeys[1] & FleetKeys[2];
type KeyOfSomeFleet = Exclude<FleetKeys[number], KeyOfEveryFleet>;

type KeyOf<Texts> = Texts extends unknown ? keyof Texts : never;
type CommonKey = KeyOf<(typeof commonTexts)[number]>;

/** The texts of one build by key. Those that only some fleets have may be absent. */
export type Messages = Readonly<
  Record<CommonKey | KeyOfEveryFleet, Message> & Partial<Record<KeyOfSomeFleet, Message>>
>;

const catalogue: Record<string, Message> = {};

/** The entries are copied in a loop, because spreading this many takes a phone 15 ms before the first screen. */
const add = (name: string, texts: Readonly<Record<string, string>>) => {
  for (const key in texts) catalogue[key] = { id: `${name}.${key}`, defaultMessage: texts[key] ?? '' };
};

for (const texts of commonTexts) add('common', texts);
// The choice is written so that the bundler leaves the other fleets' texts out of the build.
if (FLEET_CODE === 'VOQ') add('voq', voqTexts(fleet));
else if (FLEET_CODE === 'JEX') add('jex', jexTexts(fleet));
else add('qel', qelTexts(fleet));

/** Every display text of this build: the common ones, overlaid by those of the build's fleet. */
export const messages = catalogue as Messages;

/** Looks up a message by an untrusted key, such as a meal's name or a heritage site's code. */
export const findMessage = (key: string): Message | undefined =>
  Object.hasOwn(catalogue, key) ? catalogue[key] : undefined;

const placeholderIds = new Set(Object.keys(placeholders).map(key => `common.${key}`));

/** Returns the message, or undefined if it is a placeholder that this fleet does not override. */
export const unlessPlaceholder = (message: Message): Message | undefined =>
  placeholderIds.has(message.id) ? undefined : message;
