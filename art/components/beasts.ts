import { find } from 'art/registry';
import type { Thing } from './Thing';

/** All animals can be startled, and nothing else can. */
export const isBeast = ({ of }: Thing): boolean => of !== ('' as string) && 'startled' in find('things', of).looks;
