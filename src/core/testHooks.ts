declare global {
  interface Window {
    /** What the app exposes on `window` for tests and developers. */
    testHooks?: Record<string, unknown>;
  }
}

export const registerTestHook = (name: string, value: unknown) => {
  window.testHooks ??= {};
  window.testHooks[name] = value;
};
