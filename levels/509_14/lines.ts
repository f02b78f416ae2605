/*
 * Ties what is said in this level to its speakers, under one shared prefix. The reactions and the
 * garden's targets take single lines from here, while the sounds pass the whole set to voicesOf.
 */
import { script, spokenBy } from 'kits/story/lines';

const [mother, father, boss] = [spokenBy('mother'), spokenBy('father'), spokenBy('boss')];

export const lines = script('lv509_14_', {
  opening: mother('大勇又不起！\n旺财，\n你去上班！'),
  tie: mother('领带一打，比我老公精神！'),
  shades: father('我的墨镜……\n算了，\n我再睡会儿。'),
  pass: mother('工牌照片\n是狗，反正\n没人看！'),
  briefcase: father('它都有公文包，我只有枕头。'),
  wages: boss('旺经理，\n明天我给您开车门！'),
  motherWaits: mother('先别管我，\n狗要迟到了！'),
  fatherWaits: father('给我钱？\n那我更不起了。'),
  kennel: father('狗窝有二楼？我能租吗？'),
  father: father('我也上班了，岗位是遛狗。'),
  mother: mother('我是它经纪人，\n抽一半排骨！'),
  bowl: mother('狗粮换排骨，\n全家沾光！'),
  sign: mother('谁上班\n谁户主，\n门牌换了！'),
});
