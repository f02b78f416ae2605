/*
 * Puts the level together: controller, beach, everybody on it, the slips and the closing picture.
 * Later children are drawn over earlier ones, so the slips lie above the people and the ending
 * above all else. The controller finds its nodes by the names given here and in things.tsx.
 */
import { Figure, Nature } from 'art/components';
import { Sprite } from 'engine';
import { HITS, type Hit, Outline } from 'kits/drag/hits';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_509_15 as LevelCtrl } from './controller';
import * as art from './drawings';
import { AllDone } from './ending';
import { Crab, Dog, Father, Girl, Grandpa, Granny, Heroine, Mother, Octopus, Seal, Teacher } from './things';

/** A touch will do, but where a place has an outline the finger decides: somebody else is close by. */
const lands: Hit = (slip, place, finger) => HITS[place.get(Outline) ? 'finger' : 'boxes'](slip, place, finger);

/**
 * Ten slips for ten jobs, five to a row and turned by -3 to 3 degrees. Slip 6, for instance, is at
 * x -70 and y -34, turned by -1.
 */
export const scene = (
  <LevelRoot name="509_lv_15" panel="509_15" shelf>
    <LevelCtrl music="lv509_15_radio" />
    <Sprite picture={art.lowerBeach ?? null} y={-600} />
    <Nature land="beach" light="day" y={260} bare />
    <Octopus />
    <Seal />
    <Heroine />
    <Grandpa />
    <Mother />
    <Father />
    <Granny />
    <Teacher />
    <Crab />
    <Girl />
    <Dog />
    <Figure name="boy" who="boy" costume="seaside" look={{ dyes: { main: 'sky' } }} mood="cheeky" x={-20} y={-456} scale={0.66} />
    <node name="slips" y={-556}>
      <TokenStack isCentred spends="touched" hits={lands} refusedBy={['mother', 'wave', 'tent', 'boy', 'phone']} />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`slip${i}`} picture={art.slip} x={-140 + (i % 5) * 70} y={i < 5 ? 36 : -34} angle={((i * 5) % 7) - 3}>
          <node name="rect" width={40} height={40} />
        </Sprite>
      ))}
    </node>
    <AllDone />
  </LevelRoot>
);
