export interface PhoneCall {
  /** Plugin and operation, such as "badge.set". */
  operation: string;
  /** The arguments, without the callbacks. */
  arguments: unknown[];
}

export const calls: PhoneCall[] = [];

/** Only JSON crosses the bridge, so callbacks are dropped, including those inside objects. */
const asPassed = (args: unknown[]): unknown[] =>
  JSON.parse(JSON.stringify(args.filter(argument => typeof argument !== 'function')));

/** Wraps a plugin so that every call is recorded before it runs. */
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

/** A real phone always answers asynchronously. */
export const answer = <Answer>(done: ((answer: Answer) => void) | undefined, value: Answer): void => {
  setTimeout(() => done?.(value));
};
