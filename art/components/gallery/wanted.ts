/** `&find=apple` in the address shows only what has this in its name. */
const words = new URLSearchParams(globalThis.location?.search).get('find') ?? '';
export const wanted = (name: string): boolean => name.includes(words);
