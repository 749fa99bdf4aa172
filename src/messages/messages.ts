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

/** The texts of one build by key. Those that only some fleets have may be absent. */
export type Messages = Readonly<
  Record<keyof typeof commonTexts | KeyOfEveryFleet, Message> & Partial<Record<KeyOfSomeFleet, Message>>
>;

const catalogue = (name: string, texts: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(texts).map(([key, defaultMessage]) => [key, { id: `${name}.${key}`, defaultMessage }]),
  );

// The choice is written so that the bundler leaves the other fleets' texts out of the build.
const fleetMessages =
  FLEET_CODE === 'VOQ'
    ? catalogue('voq', voqTexts(fleet))
    : FLEET_CODE === 'JEX'
      ? catalogue('jex', jexTexts(fleet))
      : catalogue('qel', qelTexts(fleet));

/** Every display text of this build: the common ones, overlaid by those of the build's fleet. */
export const messages = { ...catalogue('common', commonTexts), ...fleetMessages } as Messages;

/** The message under a key that came from outside: a meal's name, a heritage site's code. */
export const findMessage = (key: string): Message | undefined =>
  Object.hasOwn(messages, key) ? (messages as Record<string, Message>)[key] : undefined;

const placeholderIds = new Set(Object.keys(placeholders).map(key => `common.${key}`));

/** The message, or nothing where this fleet has no words of its own in place of a stand-in. */
export const unlessPlaceholder = (message: Message): Message | undefined =>
  placeholderIds.has(message.id) ? undefined : message;
