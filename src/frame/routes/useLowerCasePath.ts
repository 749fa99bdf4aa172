import { useLocation } from 'wouter';

/** The present path for comparisons: like the route table, they must not depend on letter case. */
export const useLowerCasePath = () => useLocation()[0].toLowerCase();
