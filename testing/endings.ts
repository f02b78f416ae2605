/** What is to be done after a test, the newest first. Each tells what it has found wrong. */
export const endings: (() => readonly string[] | Promise<readonly string[]>)[] = [];
