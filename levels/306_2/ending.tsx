import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { bathBrush, calendar, newTag, peeks, tail, torso } from './drawings';

/** Whoever is as ill as this can't be bathed. */
export const Sickbed = () => (
  <node name="sickbed" active={false}>
    <Room wall="tiles" tone="teal" floor="tiles" floorTone="pink" light="afternoon" y={190} carpet={null} />
    <Sprite picture={calendar} x={40} y={476} />
    <Thing of="bath" look="foam" tone="sky" x={14} y={70} w={330} h={190} />
    <Figure who="granny" look={{ hold: { R: bathBrush } }} mood="smug" pose="wave" x={-236} y={-30} scale={1.2} />
    <Figure who="grandpa" costume="doctor" mood="happy" pose="point" facing="left" x={262} y={-20} scale={1.1} />
    <Thing of="hospitalBed" look="flat" x={0} y={-350} w={710} h={210} />
    <Sprite name="dogTail" picture={tail} x={286} y={-186}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Sprite picture={torso} x={10} y={-250} />
    <Sprite picture={peeks} x={-222} y={-110} scale={1.5} />
    <Thing of="deskLamp" look="on" x={50} y={-146} scale={1.35} />
    <Prop of="thermometer" size={130} isCentred x={132} y={-70} />
    <Sprite picture={newTag} x={62} y={78} scale={1.1} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
