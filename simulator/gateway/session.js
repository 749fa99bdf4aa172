/*
 * The stand-in for the payment gateway's session script. The app runs it as the body of a function and takes
 * `PaymentSession` from it. A real gateway would put frames of its own in place of the fields. Like a strict one, this
 * refuses fields that are not read-only.
 */
// biome-ignore lint/correctness/noUnusedVariables: the app appends the statement that returns it.
const PaymentSession = (() => {
  const UPDATE_ADDRESS = '%CLOUD%/ds-public/api/mastercard/hosted/session';
  const FIELD_NAMES = ['number', 'securityCode', 'expiryMonth', 'expiryYear'];

  const fields = {};
  const changeHandlers = {};
  const validityHandlers = {};
  let options;
  let latestUpdate = 0;

  const digitsIn = name => fields[name].value.replace(/\D/g, '');

  const hasValidCheckDigit = number => {
    const digits = [...number].reverse().map((digit, place) => digit * (place % 2 ? 2 : 1));
    return digits.reduce((sum, digit) => sum + (digit > 9 ? digit - 9 : digit), 0) % 10 === 0;
  };

  const isExpired = () =>
    new Date(Number(digitsIn('expiryYear')), Number(digitsIn('expiryMonth'))) <= new Date();

  const isValid = {
    number: () =>
      /^(3\d{13,14}|[4-6]\d{15})$/.test(digitsIn('number')) && hasValidCheckDigit(digitsIn('number')),
    securityCode: () => digitsIn('securityCode').length === (/^3[47]/.test(digitsIn('number')) ? 4 : 3),
    expiryMonth: () => digitsIn('expiryMonth') !== '' && (digitsIn('expiryYear') === '' || !isExpired()),
    expiryYear: () => digitsIn('expiryYear') !== '',
  };

  const takeOver = name => {
    const field = document.querySelector(options.fields.card[name]);
    if (!field.hasAttribute('readonly')) throw new Error(`The field ${name} must be read-only`);
    field.removeAttribute('readonly');
    fields[name] = field;
    field.value = '';
    field.onchange = () => changeHandlers[`card.${name}`]?.();
    if (field.tagName !== 'INPUT') return;

    let wasValid = false;
    field.inputMode = 'numeric';
    field.oninput = () => {
      field.value =
        name === 'number'
          ? digitsIn(name)
              .slice(0, 16)
              .replace(/(.{4})(?=.)/g, '$1 ')
          : digitsIn(name).slice(0, 4);
      if (isValid[name]() === wasValid) return;
      wasValid = !wasValid;
      validityHandlers[`card.${name}`]?.();
    };
  };

  /** Fields that the guest has not reached yet block the update, but are not marked as invalid. */
  const fieldErrors = () => {
    const reached = FIELD_NAMES.slice(0, FIELD_NAMES.findLastIndex(digitsIn) + 1);
    const faulty = reached.filter(name => !isValid[name]());
    return Object.fromEntries(faulty.map(name => [name === 'number' ? 'cardNumber' : name, 'invalid']));
  };

  const askGateway = () => {
    const card = Object.fromEntries(FIELD_NAMES.map(name => [name, digitsIn(name)]));
    return fetch(UPDATE_ADDRESS, {
      method: 'POST',
      body: JSON.stringify({ sessionId: options.session, card }),
    })
      .then(response => (response.ok ? response.json() : { status: 'system_error' }))
      .catch(() => ({ status: 'request_timeout' }));
  };

  const registerIn = handlers => (names, handler) => {
    for (const name of names) handlers[name] = handler;
  };

  return {
    configure(given) {
      options = given;
      for (const name of FIELD_NAMES) takeOver(name);
      setTimeout(() => options.callbacks.initialized({ status: 'ok' }));
    },
    onChange: registerIn(changeHandlers),
    onValidityChange: registerIn(validityHandlers),
    async updateSessionFromForm() {
      const thisUpdate = ++latestUpdate;
      const isComplete = FIELD_NAMES.every(name => isValid[name]());
      const update = isComplete ? await askGateway() : { status: 'fields_in_error', errors: fieldErrors() };
      if (thisUpdate === latestUpdate) options.callbacks.formSessionUpdate(update);
    },
  };
})();
