import { Figure, Nature, Thing, Within } from './index';

/** Everything that people can be in, each with somebody who is. */
export const scene = (
  <node name="within">
    <Nature land="beach">
      <Thing of="waterline" x={-120} y={20} scale={0.8}>
        <Within>
          <Figure who="heroine" costume="swim" move="swim" y={-150} />
        </Within>
      </Thing>
      <Thing of="waterline" look="foam" x={90} y={-20} scale={0.8}>
        <Within>
          <Figure who="granny" costume="swim" move="paddle" mood="happy" y={-130} />
        </Within>
      </Thing>
      <Thing of="iceHole" x={280} y={-10} scale={0.8}>
        <Within>
          <Figure who="father" costume="swim" mood="shocked" y={-150} />
        </Within>
      </Thing>
      <Thing of="hotPot" x={-240} y={-310} scale={0.8}>
        <Within>
          <Figure who="boss" pose="splash" mood="angry" y={60} />
        </Within>
      </Thing>
      <Thing of="woodTub" look="foam" x={20} y={-320} scale={0.8}>
        <Within>
          <Figure who="boy" mood="love" x={-56} y={10} />
          <Figure who="girl" pose="cheer" mood="laughing" x={56} y={10} />
        </Within>
      </Thing>
      <Thing of="rowboat" x={270} y={-320} scale={0.8}>
        <Within>
          <Figure who="guard" mood="scared" y={-60} scale={0.8} />
        </Within>
      </Thing>
      <Thing of="bedcover" x={-200} y={-620} scale={0.7}>
        <Within>
          <Figure who="mother" mood="asleep" x={-80} y={30} />
          <Figure who="grandpa" mood="asleep" x={80} y={30} />
        </Within>
      </Thing>
      <Thing of="lowWall" x={60} y={-600} w={180} scale={0.8}>
        <Within>
          <Figure who="neighbour" mood="smug" y={-20} />
        </Within>
      </Thing>
      <Thing of="mound" tone="sand" x={260} y={-610} scale={0.8}>
        <Within>
          <Figure who="charmer" mood="shocked" y={-130} />
        </Within>
      </Thing>
    </Nature>
  </node>
);
