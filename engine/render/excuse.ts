import { FONT } from 'engine/font';

const WORDS = '小剧场的灯打不开：这个浏览器不能画图。\n请打开浏览器设置里的“硬件加速”，或者换一个新一点的浏览器再来。';

/** Tells players whose browser has no WebGL what they can do, on top of whatever the page shows. */
export const excuse = (): void => {
  const note = document.createElement('p');
  note.setAttribute('role', 'alert');
  note.textContent = WORDS;
  Object.assign(note.style, {
    position: 'fixed',
    inset: '0',
    zIndex: '1',
    margin: '0',
    padding: '0 10%',
    display: 'grid',
    placeContent: 'center',
    textAlign: 'center',
    whiteSpace: 'pre-line',
    textWrap: 'balance',
    font: `20px/1.8 ${FONT}, sans-serif`,
    color: '#ffe9c7',
    background: '#35254a',
  });
  document.body.append(note);
};
