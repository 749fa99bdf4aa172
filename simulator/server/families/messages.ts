/*
 * Lists the inbox for the signed-in guest and records which messages were read. The messages are
 * shared by all guests; readAt holds the guest's own mark under principal and message id, and the
 * list merges the two.
 */
import { createFamily, Refusal, signedIn } from '../family';

export const messages = createFamily()
  .get('/', c => {
    const { principal } = signedIn(c);
    const { inbox, flags } = c.var.world;
    // Without this active flag the messages asking for crew appreciation are left out.
    const asksForAppreciation = flags.some(({ key, active }) => key === 'CREW_APPRECIATION' && active);
    const listed = inbox.messages.filter(
      ({ type }) => asksForAppreciation || type !== 'eu_crew_appreciation',
    );
    return c.json(
      listed.map(message => {
        // The key must be built exactly as in the read route, or the mark is not found.
        const modified = inbox.readAt.get(`${principal} ${message.id}`);
        return modified ? { ...message, read: true, modified } : message;
      }),
    );
  })

  .post('/read/:id', c => {
    const { inbox, clock } = c.var.world;
    const message = inbox.messages.find(({ id }) => id === c.req.param('id'));
    if (!message) throw new Refusal(404, 'PORTA-9998', 'There is no such message.');
    inbox.readAt.set(`${signedIn(c).principal} ${message.id}`, clock.now().toJSDate().toISOString());
    return c.body(null, 204);
  });
