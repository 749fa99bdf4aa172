/*
 * Handles online check-in for a booking: the check-in data, who pays for whom, security photos and
 * boarding passes, plus a small page for the health questionnaire. The booking routes begin with
 * open, which refuses a booking that is not on the signed-in account and returns its check-in,
 * which the handlers then change in place. Changes to data and payers end in saved, which raises
 * synchronizationID, and the next update of the data must quote that number. Payers and covered
 * guests take their ids from one shared counter, lastId.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { getShipName } from '~/data/ships';
import type { CheckInPayer, CheckInRecord, OnboardAccounts, SecurityPhoto } from '~/state/types/checkIn';
import type { Booking } from '../../world/bookings';
import {
  type Checkin,
  checkinData,
  checkinOf,
  hasPayment,
  isCheckedIn,
  passengerGuestId,
  withTransportations,
} from '../../world/checkin';
import { isoDate } from '../../world/clock';
import { lastDay } from '../../world/voyages';
import { bookingOf, createFamily, findBooking, Refusal, type SimulatorEnv, signedIn } from '../family';
import { spendSession } from './gateway';
import { TIER_CODES } from './wallet';

/**
 * The leading slash lets a route put a prefix directly in front, as the boarding pass route does.
 */
const BOOKING = '/companyCode/:fleet/booking/:booking';

/** The signed-in guest's booking of that number, with its check-in. */
const open = (c: Context<SimulatorEnv>, bookingNumber = c.req.param('booking')) => {
  const account = signedIn(c);
  const booking = findBooking(c.var.world, bookingNumber);
  // The booking is looked up first, so an unknown number fails in findBooking and only an existing
  // one can be refused as somebody else's.
  if (!account.bookingNumbers.includes(booking.bookingNumber)) {
    throw new Refusal(400, 'PORTA-9998', 'This booking belongs to somebody else.');
  }
  return { booking, checkin: checkinOf(c.var.world, booking) };
};

/** Every save makes the documents that were handed out before it outdated. */
const saved = (c: Context, checkin: Checkin) => c.json({ synchronizationID: ++checkin.synchronizationID });

/**
 * Guards both ways of settling a guest's bill, so nobody ends up with two payers. The stored
 * sequence is converted to a number but the argument is not, so a request that sends "1" instead
 * of 1 finds no guest.
 */
const unpaidPassenger = (checkin: Checkin, paxSequence: number) => {
  const passenger = checkin.checkinPassengers.find(entry => Number(entry.paxSequence) === paxSequence);
  if (!passenger) throw new Refusal(400, 'PORTA-9998', 'There is no such guest.');
  if (hasPayment(checkin, passenger)) throw new Refusal(409, 'PORTA-9998', 'This guest has a payer already.');
  return passenger;
};

/**
 * Turns a payment session into the card fields of a payer. A session without an expiry leaves
 * month and year undefined.
 */
const cardOf = (c: Context<SimulatorEnv>, sessionId?: string): CheckInPayer => {
  const { brand, lastFour, expiry } = spendSession(c.var.world, sessionId);
  return {
    creditCardType: brand,
    creditCardLastFour: lastFour,
    creditCardExpireMonth: expiry?.month,
    creditCardExpireYear: expiry?.year,
  };
};

/**
 * Builds one pass for each guest of the booking, whether checked in or not. The first and last
 * calls of the voyage supply the ports and times, and the nights are the calls less one: eight
 * calls give "7".
 */
const boardingPasses = (booking: Booking, checkin: Checkin) => {
  const { voyage, cabin } = booking;
  const [first, last] = [voyage.calls[0], voyage.calls.at(-1)];
  // The order of the guests matters: the guest at index 0 has sequence number "1", while
  // isCheckedIn takes the index itself.
  return booking.guests.map((guest, index) => ({
    checkinComplete: isCheckedIn(checkin, index),
    bookingNumber: booking.bookingNumber,
    paxSequenceNumber: String(index + 1),
    title: guest.title.toUpperCase(),
    firstName: guest.firstName.toUpperCase(),
    lastName: guest.lastName.toUpperCase(),
    corvelId: guest.corvelId,
    corvelLevel: TIER_CODES[guest.loyaltyLevel],
    glacenId: guest.glacenId,
    priorityBoarding: ['OBERANS_CLUB', 'DIAMONDELITE'].includes(guest.loyaltyLevel),
    shipName: getShipName(voyage.shipCode),
    voyageName: voyage.name.toUpperCase(),
    voyageNumber: voyage.id,
    stateroomNumber: cabin,
    stateroomCategory: 'VB',
    stateroomDeck: `DECK ${cabin[0]}`,
    numberCruiseNights: String(voyage.calls.length - 1),
    numberFormalNights: '2',
    diningDescription: 'Late seating',
    embarkDateTime: `${isoDate(voyage.firstDay)}T11:30:00`,
    sailDateTime: `${isoDate(voyage.firstDay)}T${first?.leaves}:00`,
    embarkPort: first?.name,
    embarkPortCode: first?.port,
    embarkPier: 'Pier 4',
    disembarkDateTime: `${isoDate(lastDay(voyage))}T${last?.arrives}:00`,
    disembarkPort: last?.name,
    disembarkPortCode: last?.port,
    disembarkPier: 'Pier 4',
    preCruiseTransferIncluded: true,
    preCruiseTransferDescription: 'Coach from the airport to the pier',
    postCruiseTransferIncluded: false,
    agencyInfo: 'Tern & Tide Travel',
  }));
};

export const checkin = createFamily()
  .get(`${BOOKING}/country/:country`, c => {
    const { booking, checkin } = open(c);
    return c.json(checkinData(booking, checkin));
  })

  .put(`${BOOKING}/country/:country`, async c => {
    const { checkin } = open(c);
    const sent = await c.req.json<CheckInRecord & OnboardAccounts>();
    // This keeps one device from overwriting the changes of another. If both loaded number 4, the
    // first save is accepted and answers 5, and the second, still sending 4, is refused.
    if (sent.synchronizationID !== checkin.synchronizationID) {
      throw new Refusal(400, 'PORTA-9998', 'Exception occurred trying to update check-in data');
    }
    // What was sent comes back to the letter, and what was not sent stays.
    checkin.checkinGuests = checkin.checkinGuests.map(stored => {
      // Guests are matched by sequence number, so the request may list them in any order or only
      // some of them. The sent number has to be numeric, as only the stored one is converted.
      const guest = sent.checkinGuests?.find(({ seqNumber }) => seqNumber === Number(stored.seqNumber));
      return withTransportations({ ...stored, ...guest });
    });
    // Contacts are replaced as a whole list, not merged one by one; an empty list therefore clears
    // them, while a missing one changes nothing.
    checkin.emergencyContacts = [...(sent.emergencyContacts ?? checkin.emergencyContacts)];
    // Passengers, unlike guests, are matched by their position, so the request must list them in
    // the stored order.
    checkin.checkinPassengers = checkin.checkinPassengers.map((stored, index) => ({
      ...stored,
      ...sent.checkinPassengers?.[index],
    }));
    return saved(c, checkin);
  })

  .post(`${BOOKING}/country/:country/payer`, async c => {
    const { checkin } = open(c);
    const { cash, checkinPayer, paxSequence, masterCardSessionId } = await c.req.json();
    // This comes before the card is read, so that a guest who already has a payer is refused
    // without spendSession being called.
    const { idCheckin } = unpaidPassenger(checkin, paxSequence);
    const card = cash ? { creditCardLastFour: null } : cardOf(c, masterCardSessionId);
    // The card fields are spread after checkinPayer and so win over whatever the app sent for
    // them. With lastId at 7 the payer gets 8, and a guest covered next gets 9.
    checkin.checkinPayers.push({ ...checkinPayer, ...card, idCheckin, idCheckinPayer: ++checkin.lastId });
    return saved(c, checkin);
  })

  .delete(`${BOOKING}/country/:country/payer/:id`, c => {
    const { checkin } = open(c);
    const isOther = ({ idCheckinPayer }: CheckInPayer) => idCheckinPayer !== Number(c.req.param('id'));
    // On an empty list "every" is true, so a check-in without payers also answers 404.
    if (checkin.checkinPayers.every(isOther)) throw new Refusal(404, 'PORTA-9998', 'There is no such payer.');
    checkin.checkinPayers = checkin.checkinPayers.filter(isOther);
    // Guests covered by this payer lose their cover too; otherwise they would point to a payer
    // that is gone. They can then be given a new one.
    checkin.coveredPassengers = checkin.coveredPassengers.filter(isOther);
    return saved(c, checkin);
  })

  .post(`${BOOKING}/countryCode/:country/covered`, async c => {
    const { checkin } = open(c);
    const { checkinCovered, paxSequence } = await c.req.json();
    const { idCheckinPayer } = checkinCovered;
    if (!checkin.checkinPayers.some(payer => payer.idCheckinPayer === idCheckinPayer)) {
      throw new Refusal(404, 'PORTA-9998', 'There is no such payer.');
    }
    // A guest who pays or is covered already is refused here, before anything is added.
    const guestId = passengerGuestId(unpaidPassenger(checkin, paxSequence));
    checkin.coveredPassengers.push({ guestId, idCheckinPayer, idCheckinCovered: ++checkin.lastId });
    return saved(c, checkin);
  })

  .delete(`${BOOKING}/countryCode/:country/covered/:id`, c => {
    const { checkin } = open(c);
    // An unknown id removes nothing and is not refused, yet the synchronization number still
    // rises.
    checkin.coveredPassengers = checkin.coveredPassengers.filter(
      ({ idCheckinCovered }) => idCheckinCovered !== Number(c.req.param('id')),
    );
    return saved(c, checkin);
  })

  .get(`/boardingPass${BOOKING}/country/:country`, c => {
    const { booking, checkin } = open(c);
    const passes = boardingPasses(booking, checkin);
    // One checked-in guest is enough to get the passes of the whole party, with checkinComplete
    // telling them apart. Until then the answer is an empty 204.
    return passes.some(({ checkinComplete }) => checkinComplete) ? c.json(passes) : c.body(null, 204);
  })

  .get('/companyCode/:fleet/photo/booking', c => c.json(open(c, c.req.query('booking')).checkin.photos))

  .post('/companyCode/:fleet/photo', async c => {
    const { fidelioId, base64Image } = await c.req.json<SecurityPhoto>();
    // The body names only a guest, so the booking is found through that guest and then checked
    // against the account. Guests can thus send pictures for others in their booking.
    const { checkin } = open(c, bookingOf(c.var.world, fidelioId).bookingNumber);
    if (!base64Image) throw new Refusal(400, 'PORTA-9998', 'The picture is missing.');
    // A new picture replaces the guest's earlier one, so each guest has at most one. The
    // synchronization number stays as it is, so check-in data already loaded can still be saved.
    checkin.photos = [
      ...checkin.photos.filter(photo => photo.fidelioId !== fidelioId),
      { fidelioId, base64Image },
    ];
    return c.json({});
  });

/** Stands in for the cruise line's web page that `HEALTH_QUESTIONNAIRE_URL` names. */
export const questionnaire = createFamily().get('/', c =>
  c.html(html`<!doctype html>
    <html lang="en">
      <meta name="viewport" content="width=device-width" />
      <title>Health questionnaire</title>
      <body style="font-family: sans-serif; margin: 2rem">
        <h1>Health questionnaire</h1>
        <p>This page stands in for the questionnaire of booking ${c.req.query('booking')}.</p>
        <p>The guest's token ${c.req.query('id') ? 'has arrived' : 'is missing'}.</p>
      </body>
    </html>`),
);
