import { Component, register } from 'engine';

/** Why a promise was cancelled that has ended with its owner: no error. */
export const cancelKey = '可忽略错误，用于销毁时消除promise的等待,防止内存泄漏';

type Cancellable<T> = Promise<T> & { readonly cancel: () => void };
type Executor<T> = (resolve: (value: T | PromiseLike<T>) => void, reject: (reason?: unknown) => void) => void;

/**
 * Makes promises that end with its node: whoever waits for one is told, and can clean up.
 * Who has nothing to clean up waits with `wait`, and simply doesn't go on.
 */
export class PromiseCom extends Component {
  private readonly _promiseArr: Cancellable<unknown>[] = [];

  promise<T>(executor: Executor<T>): Cancellable<T> {
    let cancel = (): void => {};
    const promise = new Promise<T>((resolve, reject) => {
      cancel = () => reject(cancelKey);
      executor(resolve, reject);
    });
    // That nobody waits for it is no error either.
    promise.catch(() => {});
    const made = Object.assign(promise, { cancel });
    this._promiseArr.push(made);
    return made;
  }
  override unload(): void {
    for (const promise of this._promiseArr.splice(0)) promise.cancel();
  }
}
register({ '316_PromiseCom': PromiseCom });
