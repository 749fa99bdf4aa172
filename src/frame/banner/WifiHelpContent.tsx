interface WifiHelpContentProps {
  closeHandler(): void;
}

/** How to get online, aboard and ashore. */
export const WifiHelpContent = (_props: WifiHelpContentProps) => null;
