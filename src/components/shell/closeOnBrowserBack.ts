import { Platform } from 'react-native';

/**
 * Sends the Escape key, which closes the dialog, menu or celebration in front. False when there was nothing to close.
 * An open dialog stops the event on the document, and `useBackHandler` prevents its default.
 */
function pressEscape(): boolean {
  const escape = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true, cancelable: true });
  let isUnused = false;
  const checkLast = () => (isUnused = !escape.defaultPrevented);
  window.addEventListener('keyup', checkLast);
  document.dispatchEvent(escape);
  window.removeEventListener('keyup', checkLast);
  return !isUnused;
}

/** True if something covers the page. A dialog that is still sliding in does not hear the key, and stays. */
const closeCover = () => pressEscape() || document.querySelector('[aria-modal="true"]') !== null;

// The browser's back button first closes what covers the page, like the back button of a phone. Older browsers, without
// the Navigation API, leave the page at once.
if (Platform.OS === 'web' && 'navigation' in globalThis) {
  const getIndex = () => navigation.currentEntry?.index ?? 0;
  /** The place in the browser's history of the page that stays. */
  let stayAt: number | null = null;
  navigation.addEventListener('navigate', ({ navigationType, userInitiated, destination }) => {
    const isBack = navigationType === 'traverse' && destination.index < getIndex();
    // A browser lets a page cancel such a step only once after each tap, so it is taken and then undone.
    if (isBack && userInitiated && destination.sameDocument && closeCover()) stayAt ??= getIndex();
  });
  // It is added before the listener of the router, which therefore notices none of these steps.
  window.addEventListener('popstate', (event) => {
    if (stayAt === null) return;
    event.stopImmediatePropagation();
    // An impatient player may have gone back further meanwhile.
    if (getIndex() === stayAt) stayAt = null;
    else history.go(stayAt - getIndex());
  });
}
