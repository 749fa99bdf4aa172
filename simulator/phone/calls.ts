export interface PhoneCall {
  /** Plugin and operation, such as "badge.set". */
  operation: string;
  /** What was passed, less the callbacks. */
  arguments: unknown[];
}

export const calls: PhoneCall[] = [];

/** What crosses the bridge is JSON: callbacks, also those inside of records, stay in the app. */
const asPassed = (args: unknown[]): unknown[] =>
  JSON.parse(JSON.stringify(args.filter(argument => typeof argument !== 'function')));

/** Notes every call of a plugin before it is carried out. */
export const noted = <Plugin extends object>(name: string, plugin: Plugin): Plugin =>
  new Proxy(plugin, {
    get: (target, property) => {
      const member = Reflect.get(target, property);
      if (typeof member !== 'function') return member;
      return (...args: unknown[]) => {
        calls.push({ operation: `${name}.${String(property)}`, arguments: asPassed(args) });
        return member.apply(target, args);
      };
    },
  });

/** A phone answers later, never while it is being asked. */
export const answer = <Answer>(done: ((answer: Answer) => void) | undefined, value: Answer): void => {
  setTimeout(() => done?.(value));
};
