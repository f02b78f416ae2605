/** Told while a load goes on. */
export type Progress = (done: number, total: number) => void;

/** Code comes compressed: how long it is, one only knows at its end. */
const USUAL = 60_000;
/** What the module imports in its turn comes unseen: for so many seconds it is trusted to be on its way. */
const TRUSTED = 20;

/**
 * Loads a module that isn't part of the first download. Its text is fetched first. So one sees it coming, and a load that was broken off
 * can be tried again: browsers may remember that a module has failed.
 */
export const loadModule = async <M>(url: string, progress: Progress = () => {}): Promise<M> => {
  const answer = await fetch(url);
  if (!answer.ok || !answer.body) throw new Error(`${url}: ${answer.status}`);
  let got = 0;
  const reader = answer.body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    got += part.value.length;
    progress(got, Math.max(USUAL, got));
  }
  let seconds = 0;
  const sign = setInterval(() => ++seconds <= TRUSTED && progress(got, Math.max(USUAL, got)), 1000);
  return import(/* @vite-ignore */ url).finally(() => clearInterval(sign));
};
