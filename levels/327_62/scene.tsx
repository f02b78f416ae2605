/*
 * Lays out the level as it stands before play: the rainy square, the wishes, the boy, the purse
 * and the wallet with its notes, and over them the home and the closed fair. Much of it starts
 * inactive and is switched by name: the opening reaction brings out purse, moth and notes, and the
 * kite changes sky, rain and puddle. Renaming a node here therefore means changing the reactions,
 * the wishes and the controller as well.
 */
import { Prop } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { HITS, type Hit } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Longs } from 'kits/drag/Longs';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Boy } from './boy';
import { lv327_62_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Closed, Home } from './home';
import { fan, NOTES } from './reactions';
import { STANDS, Thrift, Wishes } from './wishes';

/**
 * Moves the rain down by exactly one FALL in 0.42 seconds. The picture repeats at that distance,
 * so the jump back to 0 can't be seen; any other distance would make it jerk.
 */
const falls = clip({ y: { 0: 0, 0.42: -art.FALL } }, { onTop: true, loops: true });
/**
 * The moth starts inactive. This clip switches it on at 0 and off again at 1.6, so the reaction
 * has nothing to show or hide itself.
 */
const escapes = clip({ active: { 0: true, 1.6: false }, y: { 0: 60, 0.5: 180, 1: 150, 1.6: 520 }, x: { 0: 0, 0.5: 70, 1: -40, 1.6: 160 } });
const WANTS = { mood: 'love' } as const;
/**
 * Accounts and safe get this smug look, while any other place gets WANTS.
 */
const HOARDS = { mood: 'smug', pose: 'rubBelly' } as const;
/** A wish is glad of every corner of a note. What loses the fair only gets what is let go on it, not what is held out to the boy beside it. */
const lands: Hit = (note, place, finger) =>
  place.get(LevelTargetItem)?.fetches === false ? HITS.middle(note, place) || HITS.finger(note, place, finger) : HITS.boxes(note, place);

/**
 * Later children cover earlier ones. The notes lie between the back and the front of the wallet,
 * so they seem to stick out of it, and the boy comes after the wishes, so he is in front of the
 * horse when he rides.
 */
export const scene = (
  <LevelRoot name="327_lv_62" panel="327_62" shelf={false}>
    <LevelCtrl target="target" startScene="startScene" end="end" music="lv327_62_bgm" />
    <node name="sky">
      <Sprite name="old" picture={art.rainy} />
      <Sprite name="newbg" picture={art.fine} active={false} />
    </node>
    <node name="puddle" x={170} y={-240} width={200} height={50}>
      <Prop name="frog" of="frog" size={84} y={2} active={false} />
    </node>
    <Wishes />
    <Thrift />
    <Boy name="boy" {...STANDS}>
      <Longs takes={{ any: WANTS, accounts: HOARDS, safe: HOARDS }} />
    </Boy>
    <node name="purse" y={90} active={false}>
      <Sprite picture={art.purse} />
      <Sprite name="open" picture={art.openPurse} active={false} />
    </node>
    <Sprite name="moth" picture={art.moth} active={false}>
      <ClipPlayer clips={{ escapes }} />
    </Sprite>
    <Sprite name="rain" picture={art.rain}>
      <ClipPlayer clips={{ falls }} auto />
    </Sprite>
    <Sprite picture={art.walletBack} x={-50} y={-610} />
    <node name="wallet" x={-50} y={-670} width={580} height={200} />
    <node name="target">
      <TokenStack vessel="wallet" spends="touched" isCentred hits={lands} refusedBy={['boy', 'puddle']} />
      {Array.from({ length: NOTES }, (_, i) => (
        <Sprite name={`note${i}`} picture={art.note} {...fan(i)} active={false}>
          <node name="rect" width={30} height={30} />
        </Sprite>
      ))}
    </node>
    <Sprite picture={art.wallet} x={-50} y={-592} />
    <Home />
    <Closed />
  </LevelRoot>
);
