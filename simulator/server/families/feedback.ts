/** What guests tell the ship: written feedback, and their choice of crew appreciation. */
import { postCharge } from '../../world/statement';
import { itinerary } from '../../world/voyages';
import { bookingOf, createFamily, Refusal, signedIn } from '../family';

const EU_COUNTRIES = ['AT', 'DE', 'ES', 'FR', 'IT', 'NL'];

export const feedback = createFamily()
  .post('/comms/v1.0.0/email/companyCode/:fleet', async c => {
    const { templateName, templateData } = await c.req.json();
    // The optional chaining lets a body without templateData reach this refusal instead of failing
    // on the property access.
    if (templateName !== 'feedback' || !templateData?.feedback) {
      throw new Refusal(400, 'PORTA-9997', 'The e-mail has no text.');
    }
    c.var.world.feedback.push(templateData);
    return c.body(null, 204);
  })

  .get('/guest/v1.0.0/crewAppreciationSelection/:userID', c => {
    const { world } = c.var;
    const userID = c.req.param('userID');
    // The number of days is one less than the entries of the itinerary, so 8 entries give 7.
    return c.json({
      euResident: EU_COUNTRIES.includes(signedIn(c).person.countryCode),
      selectionMade: world.crewAppreciation.has(userID),
      numberDaysOnShip: itinerary(bookingOf(world, userID).voyage).length - 1,
    });
  })

  .post('/guest/v1.0.0/addCrewAppreciation', async c => {
    const { world } = c.var;
    const { amount, fidelioId: userID } = await c.req.json();
    // The id in the body must be the signed-in guest's principal, because the choice can put a
    // charge on that guest's statement.
    if (userID !== signedIn(c).principal) throw new Refusal(403, 'PORTA-3000', 'This is another guest.');
    // Tests for the entry, not its amount: a guest who chose 0 has no charge posted but has still
    // chosen, and cannot choose again.
    if (world.crewAppreciation.has(userID))
      throw new Refusal(409, 'PORTA-9997', 'The guest has chosen already.');
    world.crewAppreciation.set(userID, amount);
    if (amount > 0) postCharge(world, { userID, location: 'Crew Appreciation', amount });
    return c.body(null, 204);
  });
