/*
 * Renders the demo's control page from the present state of the world. Buttons and forms carry the
 * name of a control request in data-request, and the page's script posts it with a JSON body under
 * /_sim/. The script then fetches the page again and swaps in the new main element, so everything
 * that depends on the world has to be rendered inside main. Its listeners sit on the window and
 * therefore survive the swap.
 */
import { html, raw } from 'hono/html';
import { DateTime } from 'luxon';
import { evaluateFeatureFlags } from '~/core/flags/evaluateFeatureFlags';
import { getShipName } from '~/data/ships';
import { type Account, DEMO_PASSWORD } from '../world/accounts';
import { activeBooking } from '../world/bookings';
import { isoDate } from '../world/clock';
import { isUnderWay, itinerary, type Voyage, voyageUnderWay } from '../world/voyages';
import { PLACES, type Place, type World } from '../world/world';
import { featureControls } from './featureControls';

/**
 * Inserted with raw, as is the script, because the html helper would escape its quotes and angle
 * brackets.
 */
const STYLE = `
  body { max-width: 60rem; margin: 0 auto; padding: 1rem; background: #f3f5f8; color: #17263a; font: 15px/1.45 system-ui }
  h1 { margin: .5rem 0 0 } h2 { margin: 0 0 .5rem; font-size: 1.1rem } h3 { margin: 1rem 0 .4rem; font-size: .95rem }
  a { color: #14599c } small { display: block; opacity: .8; font-weight: 400 }
  section { margin: 1rem 0; padding: 1rem 1.25rem; border-radius: 12px; background: #fff; box-shadow: 0 1px 3px #0002; overflow-x: auto }
  button, input { padding: .45rem .75rem; border: 1px solid #b9c4d2; border-radius: 8px; background: #fff; color: inherit; font: inherit }
  button { font-weight: 600; cursor: pointer } button:hover { border-color: #14599c }
  button[aria-pressed=true] { border-color: #14599c; background: #14599c; color: #fff }
  .choices { display: grid; grid-template-columns: repeat(auto-fit, minmax(6.4rem, 1fr)); gap: .4rem }
  .choices button { padding-inline: .25rem }
  .flags { columns: 22rem; font-size: .85rem } .flags label { display: block }
  form { display: flex; flex-wrap: wrap; align-items: end; gap: .5rem; margin-top: .75rem }
  table { width: 100%; border-collapse: collapse } th, td { padding: .4rem .75rem .4rem 0; text-align: left; vertical-align: top }
  td { border-top: 1px solid #e3e8ee }
  output:not(:empty) { position: fixed; inset: auto 1rem 1rem auto; padding: .75rem 1rem; border-radius: 8px; background: #17263a; color: #fff }`;

/** Sends a control request, then reloads the page's content from the server. */
const SCRIPT = `
  const send = async (request, body) => {
    const output = document.querySelector('output');
    try {
      const reply = await fetch('/_sim/' + request, { method: 'POST', body: JSON.stringify(body) });
      const { message } = await reply.json();
      const page = new DOMParser().parseFromString(await (await fetch('/_sim')).text(), 'text/html');
      document.querySelector('main').replaceWith(page.querySelector('main'));
      output.value = reply.ok ? 'Done.' : message;
    } catch {
      output.value = 'The simulator does not answer. Is npm start still running?';
    }
    clearTimeout(output.timer);
    output.timer = setTimeout(() => { output.value = ''; }, 4000);
  };
  const valueOf = input => ({ checkbox: input.checked, number: input.valueAsNumber })[input.type] ?? input.value;
  addEventListener('click', ({ target }) => {
    const button = target.closest('button[data-request]');
    if (button) send(button.dataset.request, JSON.parse(button.dataset.body));
  });
  addEventListener('change', ({ target }) => {
    if (target.matches('.flags input')) send('flags', { [target.name]: target.checked });
  });
  addEventListener('submit', event => {
    event.preventDefault();
    const inputs = [...event.target.querySelectorAll('input')];
    send(event.target.dataset.request, Object.fromEntries(inputs.map(input => [input.name, valueOf(input)])));
  });`;

/**
 * The Record type makes the compiler demand a text for each place. The pairs are spread into the
 * last two parameters of choice.
 */
const PLACE_TEXTS: Record<Place, [label: string, hint: string]> = {
  aboard: ['Aboard', 'on the ship’s Wi-Fi'],
  ashore: ['Ashore', 'reaches the cloud'],
  offline: ['Offline', 'reaches nothing'],
};

/**
 * The body travels as JSON in an attribute, where html escapes its quotes, and the script parses
 * it again on a click. aria-pressed marks the present choice for assistive technology and is also
 * what the style colours.
 */
const choice = (request: string, body: object, isChosen: boolean, label: string, hint: string) =>
  html`<button data-request="${request}" data-body="${JSON.stringify(body)}" aria-pressed="${String(isChosen)}">
    ${label}<small>${hint}</small></button>`;

/**
 * Draws a button for each day of the itinerary, which sets the ship's clock to 09:00 on that date.
 * The day is counted from the voyage's first day, with the date read in the same time zone: a date
 * two days after the first gives a difference of 2 and the label "Day 3". The hint is the port up
 * to its first comma, so "Bergen, Norway" becomes "Bergen".
 */
const voyageDays = ({ clock }: World, voyage: Voyage) => html`
  <h3>${voyage.name}, ${getShipName(voyage.shipCode)}, from ${voyage.firstDay.toFormat('d MMM yyyy')}</h3>
  <div class="choices">${itinerary(voyage).map(({ date, portDescription }) =>
    choice(
      'clock',
      { shipTime: `${date}T09:00` },
      date === isoDate(clock.now()),
      `Day ${DateTime.fromISO(date, { zone: voyage.firstDay.zone }).diff(voyage.firstDay, 'days').days + 1}`,
      portDescription.replace(/,.*/, ''),
    ),
  )}</div>`;

/**
 * Shows one account with its active booking. A guest without one still gets a row, with the
 * booking's cells left empty.
 */
const guestRow = (
  world: World,
  { userName, person, roles, bookingNumbers, mustConfirmPassword }: Account,
) => {
  const booking = activeBooking(world, person.userID);
  // Conditions that do not hold leave false or undefined in this list, and the filter below
  // removes them before the notes are joined with semicolons.
  const notes = [
    booking &&
      (isUnderWay(booking.voyage, world.clock.now())
        ? 'sailing now'
        : `sails on ${booking.voyage.firstDay.toFormat('d MMM yyyy')}`),
    booking && !bookingNumbers.includes(booking.bookingNumber) && 'the account misses this booking',
    mustConfirmPassword && 'has to confirm the password',
    roles.includes('CREW') && 'works on the ship',
  ];
  return html`<tr>
    <td>${userName}<small>${person.firstName} ${person.lastName}, born ${person.birthDate}</small></td>
    <td>${booking?.voyage.name}<small>${notes.filter(Boolean).join('; ')}</small></td>
    <td>${booking?.bookingNumber}</td><td>${booking?.cabin}</td><td>${person.resBoardCC}</td>
  </tr>`;
};

/**
 * Shows the flags as evaluated for one fleet and ship, not as they are stored. A change of a box
 * sends just that flag, as in {"name": true}, and the rest keep their state.
 */
const flagBoxes = (world: World) => {
  // The ship is that of the voyage under way, so moving the clock to another voyage can change
  // which boxes are ticked.
  const values = evaluateFeatureFlags({
    featureFlags: world.flags,
    fleetID: process.env.FLEET_CODE ?? 'QEL',
    shipCode: voyageUnderWay(world).shipCode,
  });
  // Sorting by name keeps each box in its place when the page is drawn again.
  return Object.entries(values)
    .sort(([one], [other]) => one.localeCompare(other))
    .map(
      ([key, isOn]) =>
        html`<label><input type="checkbox" name="${key}" ${isOn ? 'checked' : ''}> ${key}</label>`,
    );
};

/**
 * The type of the default value picks the input, and the script reads the value back by the
 * input's type. So true comes back as a boolean and 500 as a number, while other values come back
 * as text.
 */
const field = ([name, value]: [string, string | number | boolean]) =>
  html`<label><small>${name}</small>${
    typeof value === 'boolean'
      ? html`<input type="checkbox" name="${name}" ${value ? 'checked' : ''}>`
      : html`<input type="${typeof value === 'number' ? 'number' : 'text'}" name="${name}" value="${value}">`
  }</label>`;

/**
 * The field names become the keys of the JSON body, so they have to match what the control request
 * reads. The lone button submits the form, which the script intercepts.
 */
const form = (request: string, label: string, fields: Record<string, string | number | boolean>) =>
  html`<form data-request="${request}">${Object.entries(fields).map(field)}<button>${label}</button></form>`;

/** The page from which a person controls the demo. */
export const controlPage = (world: World, appAddress?: string) => {
  // Read once, so that the heading and the date field show the same moment.
  const now = world.clock.now();
  // The place buttons use the place itself as the request and send an empty body. Accounts without
  // a password are left out of the guest table, since nobody could log in with them there. The
  // clock field needs its value in the form 2024-05-01T09:00, which the clock request then takes
  // as shipTime. Both "next" forms plan an answer, one with a status of 500 and the other with
  // lose switched on. The output element stands outside main, so its message is still there after
  // the swap.
  return html`<!doctype html>
<html lang="en">
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>Demo controls</title><link rel="icon" href="data:,"><style>${raw(STYLE)}</style>
<main>
  <h1>Demo controls</h1>
  ${
    appAddress &&
    html`<p>Open <a href="${appAddress}" target="app">the app</a>, or
    <a href="${appAddress}?phone" target="app">the app with simulated phone functions</a> such as notifications and the
    camera, in a window as narrow as a phone. It follows what you change here.</p>`
  }
  <section>
    <h2>Where the phone is</h2>
    <div class="choices">${PLACES.map(place => choice(place, {}, place === world.place, ...PLACE_TEXTS[place]))}</div>
  </section>
  <section>
    <h2>Guests</h2>
    <p>Everyone’s password is <code>${DEMO_PASSWORD}</code></p>
    <table>
      <tr><th>Log in as</th><th>Cruise</th><th>Booking</th><th>Stateroom</th><th>Keycard</th></tr>
      ${world.accounts.filter(({ password }) => password).map(account => guestRow(world, account))}
    </table>
  </section>
  <section>
    <h2>The ship’s clock: ${now.toFormat('ccc d MMM yyyy, HH:mm')}</h2>
    ${[world.voyages.current, world.voyages.next].map(voyage => voyageDays(world, voyage))}
    <form data-request="clock">
      <label><small>Any date and time</small>
      <input type="datetime-local" name="shipTime" value="${now.toFormat("yyyy-MM-dd'T'HH:mm")}" required></label>
      <button>Set the clock</button>
    </form>
  </section>
  <section>
    <h2>Make something happen</h2>
    ${featureControls.map(({ name, label, defaults }) => form(name, label, defaults))}
    ${form('next', 'Fail the next request', { path: '/schedule', status: 500 })}
    ${form('next', 'Lose the next answer', { path: '/order', method: 'POST', lose: true })}
  </section>
  <section><h2>Feature flags</h2><div class="flags">${flagBoxes(world)}</div></section>
  <section>
    <h2>Start over</h2>
    <p>Bookings, orders, the clock and the flags go back to the beginning. Guests stay logged in.</p>
    <button data-request="reset" data-body="{}">Reset the demo</button>
  </section>
</main>
<output></output>
<script>${raw(SCRIPT)}</script>
</html>`;
};
