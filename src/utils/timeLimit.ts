/**
 * Ends a wait for something that may never answer. Only seconds in which the app was awake count:
 * a phone that slept through one long timer would give up on an answer that is just arriving.
 */
export function withTimeLimit<T>(seconds: number, work: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    let left = seconds;
    const timer = setInterval(() => {
      left -= 1;
      if (left <= 0) settle(() => reject(new Error(`No answer within ${seconds} seconds`)));
    }, 1000);
    function settle(end: () => void) {
      clearInterval(timer);
      end();
    }
    work.then(
      (value) => settle(() => resolve(value)),
      (error) => settle(() => reject(error)),
    );
  });
}
