export interface PhoneCall {
  /** Plugin and operation, such as "badge.set". */
  operation: string;
  /** What was passed, less the callbacks. */
  arguments: unknown[];
}

export const calls: PhoneCall[] = [];

/** Notes every call of a plugin before it is carried out. */
export const noted = <Plugin extends object>(name: string, plugin: Plugin): Plugin =>
  new Proxy(plugin, {
    get: (target, property) => {
      const member = Reflect.get(target, property);
      if (typeof member !== 'function') return member;
      return (...args: unknown[]) => {
        const passed = args.filter(argument => typeof argument !== 'function');
        calls.push({ operation: `${name}.${String(property)}`, arguments: structuredClone(passed) });
        return member.apply(target, args);
      };
    },
  });

/** A phone answers later, never while it is being asked. */
export const answer = <Answer>(done: ((answer: Answer) => void) | undefined, value: Answer): void => {
  setTimeout(() => done?.(value));
};
