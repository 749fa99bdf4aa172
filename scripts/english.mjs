/**
 * Makes the tests run in American English, whatever the shell's language is: they check dates and numbers, and type
 * them. Node.js and Chromium take their language from these variables.
 */
Object.assign(process.env, { LC_ALL: 'en_US.UTF-8', LANGUAGE: 'en_US' });
