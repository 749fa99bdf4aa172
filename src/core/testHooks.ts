declare global {
  interface Window {
    /** What tests and developers reach from outside. */
    testHooks?: Record<string, unknown>;
  }
}

export const registerTestHook = (name: string, value: unknown) => {
  window.testHooks ??= {};
  window.testHooks[name] = value;
};
