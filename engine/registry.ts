import type { ComponentClass } from './Component';

const classes = new Map<string, ComponentClass>();

/** Makes component classes known by name, so that others can ask for them without importing them: `register({ Game })`. */
export const register = (named: Readonly<Record<string, ComponentClass>>): void => {
  for (const [name, kind] of Object.entries(named)) {
    classes.set(name, kind);
    // An alias must not rename the class that it stands for.
    if (!Object.hasOwn(kind, 'registeredName')) Object.defineProperty(kind, 'registeredName', { value: name });
  }
};

export const classNamed = (name: string): ComponentClass | undefined => classes.get(name);
