/* The native shell puts its bridge to the phone in place of this file. */
console.info('No phone: running in a plain browser.');
