/**
 * Collects titled pictures and lays them out in a grid on one canvas. Each added picture is scaled
 * to a common width and kept as a finished cell, and the sheet is then composed from those cells
 * in the order they came. Rows take their height from the first cell, so the grid suits pictures
 * of one shape.
 */
const WIDTH = 360;
const TITLE = 40;
const GAP = 8;
const COLUMNS = 4;

/** Small pictures side by side, each below its title. */
export class Sheet {
  private readonly cells: HTMLCanvasElement[] = [];

  add(picture: HTMLCanvasElement, title: string): void {
    const [cell, pen] = canvas(WIDTH, TITLE + Math.round((picture.height / picture.width) * WIDTH));
    pen.font = 'bold 26px sans-serif';
    pen.fillText(title, 4, TITLE - 11, WIDTH - 8);
    pen.drawImage(picture, 0, TITLE, WIDTH, cell.height - TITLE);
    this.cells.push(cell);
  }

  drawn(): HTMLCanvasElement {
    const [width, height] = [WIDTH + GAP, (this.cells[0]?.height ?? 0) + GAP];
    const columns = Math.min(COLUMNS, this.cells.length);
    // Five cells give 4 * 368 - 8 = 1464 pixels across and two rows; the last gap is cut off.
    const [sheet, pen] = canvas(columns * width - GAP, Math.ceil(this.cells.length / COLUMNS) * height - GAP);
    this.cells.forEach((cell, i) => void pen.drawImage(cell, (i % COLUMNS) * width, Math.floor(i / COLUMNS) * height));
    return sheet;
  }
}

const canvas = (width: number, height: number): [HTMLCanvasElement, CanvasRenderingContext2D] => {
  // Sizing a canvas resets its context, so the size comes before any style.
  const made = Object.assign(document.createElement('canvas'), { width, height });
  const pen = made.getContext('2d') as CanvasRenderingContext2D;
  pen.fillStyle = '#222';
  pen.fillRect(0, 0, width, height);
  pen.fillStyle = 'white';
  pen.imageSmoothingQuality = 'high';
  return [made, pen];
};
