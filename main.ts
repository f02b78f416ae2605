import { FONT } from './engine/font';

await document.fonts.load(`32px ${FONT}`);
