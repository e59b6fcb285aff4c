const LOCK = 'lumora';

function sayOpenElsewhere() {
  const notice = document.getElementById('loading');
  if (notice?.dataset.elsewhere) notice.textContent = notice.dataset.elsewhere;
}

/**
 * Resolves once no other tab runs the application. Tabs share the saved state and the session, and two of them would
 * overwrite each other's. The browser frees the lock when its page ends.
 */
export function onlyTab(): Promise<void> {
  // Pages without a secure origin have no locks.
  if (!navigator.locks) return Promise.resolve();
  return new Promise(resolve => {
    const hold = () => {
      resolve();
      return new Promise<never>(() => {});
    };
    void navigator.locks.request(LOCK, { ifAvailable: true }, lock => {
      if (lock) return hold();
      sayOpenElsewhere();
      return navigator.locks.request(LOCK, hold);
    });
  });
}
