/*
 * Gives the crew a list of the people on board and lets them start a password reset for a guest.
 */
import { randomInt } from 'node:crypto';
import { partyMembers } from '../../world/bookings';
import { voyageUnderWay } from '../../world/voyages';
import { createFamily, findAccount, Refusal, readBody, signedIn } from '../family';

export const crew = createFamily()
  .use(async (c, next) => {
    // This runs ahead of the routes below, so none of them has to check the role itself.
    if (!signedIn(c).roles.includes('CREW')) throw new Refusal(403, 'PORTA-3001', 'For the crew only.');
    await next();
  })

  .get('/users', c => {
    const { world } = c.var;
    const guests = world.bookings
      .filter(({ voyage }) => voyage === voyageUnderWay(world))
      .flatMap(partyMembers);
    // Crew members come from the accounts, as they need no booking to be listed.
    const crewMembers = world.accounts
      .filter(({ roles }) => roles.includes('CREW'))
      .map(({ person, principal }) => ({ ...person, userID: principal, crewId: `C${principal}` }));
    return c.json([...guests, ...crewMembers]);
  })

  .post('/companyCode/:fleet/user/resetPassword', async c => {
    const account = findAccount(c.var.world, (await readBody(c)).email);
    if (!account) throw new Refusal(404, 'PORTA-1003', 'No guest has an account with this email address.');
    // The upper bound is exclusive, so the code runs from 100000 to 999999 and always has six
    // digits.
    account.resetCode = String(randomInt(100_000, 1_000_000));
    return c.json({ data: { confirmationResetCode: account.resetCode } });
  });
