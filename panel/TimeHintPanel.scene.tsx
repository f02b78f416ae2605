import { Tray } from 'art/components/ui/surfaces';
import { picture, propPicture } from 'art/pictures';
import { drawPlace, room } from 'art/places';
import { Sprite } from 'engine';
import { LevelCtrl_CommonResult } from 'services';
import { PanelBar, TimeHintPanel } from './TimeHintPanel';

const place = room({
  wall: 'stripes',
  floor: 'planks',
  window: { x: 180, view: 'city', curtain: 'coral' },
  furniture: [{ is: 'sofa', x: 480, tone: 'teal' }],
});

/** A level that is empty but for its panel, and three things on the bar. */
export const scene = (
  <node name="level" width={720} height={1280}>
    <LevelCtrl_CommonResult />
    <Sprite name="place" picture={picture(drawPlace(place))} x={-360} y={640} />
    <PanelBar />
    <Tray y={-553} w={320} h={116} />
    <Sprite name="duck" picture={propPicture('duck', 76)} x={-96} y={-553} />
    <Sprite name="soap" picture={propPicture('soap', 76)} y={-553} />
    <Sprite name="key" picture={propPicture('key', 76)} x={96} y={-553} />
    <node name="ui">
      <node name="dd" />
      <node name="xx" />
    </node>
    <TimeHintPanel level="327_56" />
  </node>
);
