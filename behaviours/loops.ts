/** Nodes that move again and again by themselves. Times are in seconds, angles in degrees. */
import { type Point, register } from 'engine';
import { moving } from './Moving';

/** Fades to and fro. */
export const Ani_Opacity_224_1 = moving(
  { speed: 0.5, maxValue: 255, minValue: 0 },
  {
    runs: 'shown',
    steps: (t, { speed, maxValue, minValue }) => t.forever((t) => t.to(speed, { opacity: maxValue }).to(speed, { opacity: minValue })),
  },
);

/** Tips to one side and to the other. */
export const Ani_Rock_224_1 = moving(
  { value: 1, speed: 0.075 },
  {
    runs: 'shown',
    at: (_, { angle }) => ({ angle }),
    steps: (t, { value, speed }) =>
      t.forever((t) => t.by(speed, { angle: value }).by(speed, { angle: -value }).by(speed, { angle: -value }).by(speed, { angle: value })),
  },
);

/** Goes to one side and to the other. */
export const Ani_Shake_224_1 = moving(
  { value: { x: 0, y: 0 } as Point, speed: 0.1 },
  {
    runs: 'shown',
    at: (_, { x, y }) => ({ x, y }),
    steps: (t, { value, speed }) => {
      const there = { ...value };
      const back = { x: -value.x, y: -value.y };
      t.forever((t) => t.by(speed, there).by(speed, back).by(speed, back).by(speed, there));
    },
  },
);

/** Is squashed and let go. */
export const Ani_Scale_QOR = moving(
  { scaleX: 0.98, scaleY: 1.05, speed: 0.5 },
  {
    runs: 'shown',
    at: (_, { scaleX, scaleY }) => ({ scaleX, scaleY }),
    steps: (t, { scaleX, scaleY, speed }, first) =>
      t.forever((t) =>
        t.to(speed, { scaleX: first.scaleX * scaleX, scaleY: first.scaleY * scaleY }).to(speed, { scaleX: first.scaleX, scaleY: first.scaleY }),
      ),
  },
);

/** Spins; `speed` is in degrees a second. */
export const UIAni_Rotate = moving({ speed: 120 }, { runs: 'shown', steps: (t, { speed }) => t.forever((t) => t.by(1, { angle: speed })) });

/** Grows a little and shrinks again, as if it breathed. */
export const UIAni_Breathe = moving(
  { durTime: 1.6, scaleX: 1.05, scaleY: 1.05 },
  {
    runs: 'once',
    steps: (t, { durTime, scaleX, scaleY }, first) =>
      t.forever((t) =>
        t
          .to(durTime / 2, { scaleX: first.scaleX * scaleX, scaleY: first.scaleY * scaleY })
          .to(durTime / 2, { scaleX: first.scaleX, scaleY: first.scaleY }),
      ),
  },
);

/** Floats by `moveV2` and back. */
export const UIAni_Float = moving(
  { durTime: 1.6, moveV2: { x: 0, y: 0 } as Point },
  {
    runs: 'once',
    steps: (t, { durTime, moveV2: { x, y } }) => t.forever((t) => t.by(durTime / 2, { x, y }).by(durTime / 2, { x: -x, y: -y })),
  },
);

export const Common_OpacityForever = moving(
  { time: 0.5, opacitymin: 1.2, opacitymax: 1.2, isForever: false },
  {
    runs: 'once',
    at: ({ opacitymin }) => ({ opacity: opacitymin }),
    steps: (t, { time, opacitymin, opacitymax, isForever }) =>
      t.repeat(isForever ? Number.POSITIVE_INFINITY : 1, (t) => t.to(time, { opacity: opacitymax }).to(time, { opacity: opacitymin })),
  },
);

/** Swings between two angles. */
export const Common_angleForever = moving(
  { time: 0.5, startangle: 0, endangle: 30 },
  { runs: 'shown', steps: (t, { time, startangle, endangle }) => t.forever((t) => t.to(time, { angle: endangle }).to(time, { angle: startangle })) },
);

/** Pulses up to `scaleBig` times its size, `time` seconds each way. */
export const Common_scaleForever = moving(
  { scaleBig: 1.2, time: 0.5 },
  {
    runs: 'shown',
    at: (_, { scaleX, scaleY }) => ({ scaleX, scaleY }),
    steps: (t, { scaleBig, time }, { scaleX, scaleY }) =>
      t.forever((t) => t.to(time, { scaleX: scaleX * scaleBig, scaleY: scaleY * scaleBig }, 'sineInOut').to(time, { scaleX, scaleY }, 'sineInOut')),
  },
);

const way = { time: 0.5, startx: 1.2, starty: 1.2, endx: 1, endy: 1.2 };

/** Goes to and fro between two places. */
export const Common_moveBackForever = moving(way, {
  runs: 'once',
  steps: (t, { time, startx, starty, endx, endy }) => t.forever((t) => t.to(time, { x: endx, y: endy }).to(time, { x: startx, y: starty })),
});

/** Goes from one place to another, and begins again at the first. */
export const Common_moveForever = moving(way, {
  runs: 'once',
  at: ({ startx, starty }) => ({ x: startx, y: starty }),
  steps: (t, { time, startx, starty, endx, endy }) => t.forever((t) => t.to(time, { x: endx, y: endy }).set({ x: startx, y: starty })),
});

export const Common_moveOnce = moving(way, {
  runs: 'once',
  at: ({ startx, starty }) => ({ x: startx, y: starty }),
  steps: (t, { time, endx, endy }) => t.to(time, { x: endx, y: endy }),
});

register({
  Ani_Opacity_224_1,
  Ani_Rock_224_1,
  Ani_Shake_224_1,
  Ani_Scale_QOR,
  UIAni_Rotate,
  UIAni_Breathe,
  UIAni_Float,
  Common_OpacityForever,
  Common_angleForever,
  Common_scaleForever,
  Common_moveBackForever,
  Common_moveForever,
  Common_moveOnce,
});
