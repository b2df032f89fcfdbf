/**
 * Rejects if `work` takes too long. Counts only seconds in which the app is awake: after a phone's
 * sleep, a single long timer would end just before the answer arrives.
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
