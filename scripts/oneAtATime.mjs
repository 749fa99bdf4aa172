/**
 * Returns a function that runs the task, but never twice at the same time: a call during a run starts another one after
 * it. A run that has yet to begin serves all calls.
 */
export const oneAtATime = task => {
  let runs = Promise.resolve();
  let isDue = false;
  return () => {
    if (isDue) return;
    isDue = true;
    runs = runs
      .then(() => {
        isDue = false;
        return task();
      })
      .catch(console.error);
  };
};
