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
  let hiddenSteps = 0;
  navigation.addEventListener('navigate', ({ navigationType, userInitiated, destination }) => {
    const isBack = navigationType === 'traverse' && destination.index < (navigation.currentEntry?.index ?? 0);
    // A browser lets a page cancel such a step only once after each tap, so it is taken and then undone.
    if (isBack && userInitiated && destination.sameDocument && closeCover()) hiddenSteps = 2;
  });
  // It is added before the listener of the router, which therefore notices neither step.
  window.addEventListener('popstate', (event) => {
    if (hiddenSteps === 0) return;
    event.stopImmediatePropagation();
    hiddenSteps -= 1;
    if (hiddenSteps === 1) history.forward();
  });
}
