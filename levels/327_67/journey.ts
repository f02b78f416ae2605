import type { Reaction } from 'kits/story/cues';

/** How the same question is asked, again and again. */
export const journey: readonly Reaction[] = [
  // Whoever jumps in there puts his head through the roof.
  [{ who: 'car/girl', mood: 'happy', clip: 'nod' }],
  [{ who: 'car/girl', mood: 'laughing', clip: 'wobble' }],
  [{ who: 'car/boy', mood: 'stuffed', clip: 'wobble' }],
  [{ who: 'car/girl', mood: 'cheeky', clip: 'nod' }],
  [
    { who: 'megaphone', shown: true, clip: 'jelly', meanwhile: true },
    { who: 'car/boy', mood: 'angry', clip: 'shake', meanwhile: true },
    { who: 'car/roof/load', to: { angle: -9, x: 14 }, seconds: 0.3, sound: 'lv327_67_fall' },
  ],
  [{ who: 'car/boy', mood: 'asleep' }],
  [{ who: 'car/roof/dog', seems: 'startled', clip: 'jump' }],
  [{ who: 'car/mother', mood: 'bored', clip: 'nod' }],
  [
    { who: 'call', shown: true, clip: 'jelly', meanwhile: true },
    { who: 'car/father', mood: 'scared', clip: 'shake' },
  ],
  [{ who: 'neighbour', shown: true, from: { y: -60 }, mood: 'cheeky' }],
  [{ who: 'car/father', mood: 'puzzled', clip: 'nod' }],
  [{ who: 'grandpa', mood: 'crying' }],
  [
    { who: 'grandpa', mood: 'shocked', strikes: 'hush' },
    { who: 'grandpa', mood: 'scared' },
  ],
];
