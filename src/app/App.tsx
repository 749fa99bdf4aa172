import type { History } from 'history';

export function App({ history }: { history: History }) {
  return <main>{history.location.pathname}</main>;
}
