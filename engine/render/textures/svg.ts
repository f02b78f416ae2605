import type { Picture } from 'engine';

/** Names inside a picture are its own: in a document with others each gets an ending. */
const ownNames = (svg: string, ending: string): string =>
  svg.includes('id="') ? svg.replace(/\bid="(?!same-)|url\(#(?!same-)|href="#(?!same-)/g, (before) => `${before}${ending}-`) : svg;

/** A gradient whose name begins with "same-" is the same in all pictures: the document needs it only once. */
const SAME = /<linearGradient id="(same-[^"]*)".*?<\/linearGradient>/g;

export interface Place {
  readonly picture: Picture;
  /** Pixels for a unit. */
  readonly scale: number;
  /** In pixels; what sticks out is cut off. */
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** One document with many pictures; `rim` pixels around each frame show what goes on beyond it. */
export const documentOf = (places: readonly Place[], width: number, height: number, rim: number): string => {
  // Slices of one large drawing: it is read once.
  const known = new Map<string, number>();
  const same = new Map<string, string>();
  const keep = (gradient: string, name: string): string => {
    same.set(name, gradient);
    return '';
  };
  const parts = places.map(({ picture, scale, ...at }, i) => {
    const art = picture.svg();
    const first = known.get(art) ?? i;
    known.set(art, first);
    const shown = first === i ? `<g id="p${i}">${ownNames(art.replace(SAME, keep), `p${i}`)}</g>` : `<use href="#p${first}"/>`;
    const { x, y } = picture.frame;
    const view = [x - rim / scale, y - rim / scale, at.width / scale, at.height / scale].join(' ');
    return `<svg x="${at.x}" y="${at.y}" width="${at.width}" height="${at.height}" viewBox="${view}">${shown}</svg>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}">${[...same.values()].join('')}${parts.join('')}</svg>`;
};

const load = async (svg: string): Promise<HTMLImageElement> => {
  const image = new Image();
  const url = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
  image.src = url;
  await image.decode().finally(() => URL.revokeObjectURL(url));
  return image;
};

/** The processor draws it: that takes as long everywhere, and a copy of it goes to the graphics card at once. */
export const drawn = async (svg: string): Promise<HTMLCanvasElement> => {
  const image = await load(svg);
  const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
  canvas.getContext('2d', { willReadFrequently: true })?.drawImage(image, 0, 0);
  return canvas;
};
