import { useLocation } from 'wouter';

/** The current path in lower case. Like the route table, comparisons must ignore letter case. */
export const useLowerCasePath = () => useLocation()[0].toLowerCase();
