/*
 * Assembles the whole level as one tree: the controller and the find systems, the scenes under a
 * common node, then the choices, the close-ups and the end. The parts find each other by node
 * name, so a name here is a contract with the code that looks it up.
 */
import { Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { CloseUp } from 'kits/find/CloseUp';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv306_35_LevelCtrl as LevelCtrl } from './controller';
import { badgeLarge, packed, ticketLarge } from './drawings';
import { Beach, Deep, End } from './endings';
import { Doubt, Helper, Offer, Seller, Stall } from './pier';

/**
 * FindSystems is given `scenes`, the name of the node that holds them, and the two must agree.
 * Choices count from 0: finds.ts answers a finger on the seller with `trusts/0` and one on the
 * zombie with `trusts/1`.
 */
export const scene = (
  <LevelRoot name="306_lv_35">
    <LevelCtrl />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <Offer />
      <Stall />
      <Seller />
      <Helper />
      <Doubt />
      <Beach name="holiday" who="heroine" />
      <Beach name="alone" who="charmer" />
      <Deep />
    </node>
    <Choices name="goes" y={-590} of={2} />
    <Choices name="trusts" y={-590} of={2} />
    <CloseUp name="ticketbox">
      <Sprite picture={ticketLarge} />
    </CloseUp>
    <CloseUp name="badgebox">
      <Sprite picture={badgeLarge} />
    </CloseUp>
    <CloseUp name="coffinbox">
      <Sprite picture={packed} />
    </CloseUp>
    <End />
  </LevelRoot>
);
