/** Trims what the guest has typed before the form is sent. */
export const trimValuesThen =
  <Values extends object, Rest extends unknown[], Result>(
    submit: (values: Values, ...rest: Rest) => Result,
  ) =>
  (values: Values, ...rest: Rest): Result =>
    submit(
      Object.fromEntries(
        Object.entries(values).map(([name, value]) => [
          name,
          typeof value === 'string' ? value.trim() : value,
        ]),
      ) as Values,
      ...rest,
    );
