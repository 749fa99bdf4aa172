import { deliverMessage } from '../world/chat';
import { togglesOf } from '../world/ordering';
import type { World } from '../world/world';
import { findAccount, Refusal } from './family';

type Fields = Record<string, string | number | boolean>;

/** A feature's own control request. It is served as `POST /_sim/<name>` and gets a form on the control page. */
interface FeatureControl<Body extends Fields = Fields> {
  name: string;
  /** The text of its button. */
  label: string;
  /** The fields of the request body, with their default values. */
  defaults: Body;
  /** Changes the world. What it returns is the answer; a `Refusal` is shown on the control page. */
  run(world: World, body: Body): unknown;
}

const control = <Body extends Fields>(definition: FeatureControl<Body>): FeatureControl => definition;

export const featureControls: readonly FeatureControl[] = [
  control({
    name: 'chatMessage',
    label: 'Let a fellow guest write',
    defaults: { from: 'Ben', to: 'Ann', text: 'Meet me on deck?' },
    run: ({ chat, clock }, { from, to, text }) => {
      const idOf = (name: string) => {
        const user = [...chat.users.values()].find(one => one.name.replace(' | ', ' ').startsWith(name));
        if (!user) throw new Refusal(404, 'NOT-FOUND', `${name} has not registered for the chat.`);
        return user.id;
      };
      return deliverMessage(chat, idOf(from), idOf(to), text, clock.now().toMillis());
    },
  }),
  control({
    name: 'orderToggle',
    label: 'Switch a venue, an item or an add-on',
    defaults: { id: 'bowlinebean-latte', active: false },
    run: (world, { id, active }) => {
      if (!togglesOf(world).some(toggle => (toggle.deptId ?? toggle.id) === id)) {
        throw new Refusal(404, 'NOT-FOUND', `There is no venue, item or add-on ${id}.`);
      }
      world.ordering.switchedOff[active ? 'delete' : 'add'](id);
      return { switchedOff: [...world.ordering.switchedOff] };
    },
  }),
  control({
    name: 'feedback',
    label: 'Show the feedback received',
    defaults: {},
    run: world => world.feedback,
  }),
  control({
    name: 'expireWebAccess',
    label: 'Ask this guest for the password again',
    defaults: { email: 'ann@example.com' },
    run: (world, { email }) => {
      const account = findAccount(world, email);
      if (!account) throw new Refusal(404, 'NOT-FOUND', `There is no account ${email}.`);
      account.mustConfirmPassword = true;
    },
  }),
];
