/**
 * The outside service that lets guests sign in with a passkey. Its script puts `window.passkeyProvider` in place;
 * a plain browser and the demo do without.
 */
export interface PasskeyProvider {
  /** Draws the provider's button into the container and ties it to the form's inputs. */
  showWidget(widget: PasskeyWidget): void;
  /** Draws the button of that kind anew, so that the guest can try once more. */
  redrawWidget(kind: PasskeyWidgetKind): void;
  /** Lets the phone create a passkey for the address. An answer with neither `data` nor `error`: the guest cancelled. */
  enrollCredential?(
    email: string,
    token: string,
  ): Promise<{ data?: unknown; error?: unknown; message?: string }>;
}

export type PasskeyWidgetKind = 'login' | 'recover' | 'register';

export interface PasskeyWidget {
  kind: PasskeyWidgetKind;
  container: HTMLElement;
  emailInput: HTMLInputElement;
  passwordInput?: HTMLInputElement;
  /** Whether a hint shows by itself when the page opens. */
  showsHint?: boolean;
  onLogin?(login: PasskeyLogin): void;
  /** `data` goes into the registration as it is. */
  onRegister?(registration: { data: unknown }): void;
  onError(error: unknown): void;
}

/** Proves to our servers who the guest is. */
export interface PasskeyLogin {
  jwtId: string;
  token: string;
  metadata: { loginId: string };
}

declare global {
  interface Window {
    passkeyProvider?: PasskeyProvider;
  }
}

export const passkeyProvider = (): PasskeyProvider | undefined => globalThis.window?.passkeyProvider;
