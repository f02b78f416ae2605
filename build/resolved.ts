/** The id of a module that no file holds. It may come back, and stays the same then. */
export const resolved = (id: string): string => (id.startsWith('\0') ? id : `\0${id}`);
