import { fleet } from '~/data/fleet';
import { FLEET_CODE } from '~/settings';
import { commonTexts } from './common/common';
import { createMessages } from './createMessages';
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

const fleetTexts = { QEL: qelTexts, VOQ: voqTexts, JEX: jexTexts }[FLEET_CODE];

/**
 * Every display text of this build: the common ones, overlaid by those of the build's fleet. The first screen's code
 * gets only the texts that it names (`scripts/build/firstScreenTexts.ts`).
 */
export const messages = createMessages([
  ...commonTexts.map(texts => ['common', texts] as const),
  [FLEET_CODE.toLowerCase(), fleetTexts(fleet)],
]) as Messages;
