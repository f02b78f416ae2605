import { CurrencyBar } from 'art/components/ui/CurrencyBar';
import { Align, type Markup } from 'engine';
import { FullScreen } from 'shell/FullScreen';
import { EnergyBar, GoldBar, fieehitBar as HintBar } from './bars';

/** What the player has, along the upper edge of all screens but the level's own. */
export const Purse = (): Markup => (
  <node name="purse">
    <FullScreen />
    <node name="bars" height={0}>
      <Align top={52} />
      <CurrencyBar name="goldBar" kind="gold" x={-248}>
        <GoldBar />
      </CurrencyBar>
      <CurrencyBar name="energyBar" kind="energy" x={-64}>
        <EnergyBar />
      </CurrencyBar>
      <CurrencyBar name="freehintBar" kind="hints" x={120} more={false}>
        <HintBar />
      </CurrencyBar>
    </node>
  </node>
);
