/**
 * Defers loading the confirmation screen's module until the function is called.
 */
export const loadPurchaseConfirmation = () => import('./PurchaseConfirmation');
