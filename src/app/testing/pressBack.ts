/** Presses the phone's Back button. Returns whether the phone would then go back in the history. */
export const pressBack = () => document.dispatchEvent(new Event('backbutton', { cancelable: true }));
