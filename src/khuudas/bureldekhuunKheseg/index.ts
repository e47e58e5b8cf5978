/** The one door to the kit: its components, and the helpers, server calls and list views most screens use. */

export { ilertsShinechlekh } from '#/server_client/jagsaalt/ilerts';
export { BaganiiKhoyorMur, MurniiKhoyorBagana } from './bagana';
export { TovchTootoi } from './doodTovch';
export { DundiinModal, ModalTsonkh } from './doodTsonkh';
export { iconTurluurKharuulakh } from './icon';
export { IkhBieScroll } from './jagsaalt/ikhBieScroll';
export { IkhBieScrollFlashJagsaalt, IkhBieScrollFlatJagsaalt } from './jagsaalt/ikhBieScrollJagsaalt';
export { JagsaaltBeldets } from './jagsaalt/jagsaaltBeldets';
export { KhuudasBeldets_Jagsaalt } from './jagsaalt/khuudasBeldetsJagsaalt';
export { Khuvaagch } from './jagsaalt/khuvaagch';
export { LavlakhBeldets, LavlakhBeldetsSSE } from './jagsaalt/lavlakhBeldets';
export {
  EngiinKhailt,
  EngiinKhailt_gadnaastate,
  RxKhailt,
  RxKhailt_gadnaastate,
  RxKhailtKhuvukh,
} from './khailt';
export { DialogniiAnkhaaruulga, Khairtsag, Khuree, KhureeKhooson } from './khairtsag';
export { JagsaaltKhatuuUgugdulteiBeldets } from './khatuuUgugdultei';
export { KhochNerKharakhZagvar, KhochNerKharuulakhZagvar, khochNerKharuulakhFunc } from './khochNer';
export { LavlakhJagsaalt } from './lavlakhJagsaalt';
export { OgnooSongokh } from './ognoo';
export {
  DelgegddegZagvar,
  TsesniiKhyanaltiinMedeeKharuulakhZagvar,
  TsesniiKhyanaltiinZagvar,
} from './sambar';
export { BulangiinCheck, RadioTovch, SoligddogIconFunc } from './songolt';
export { SwipeUildel } from './swipe';
export { WEMText } from './text';
export { Tolgoi, TolgoiEngiin } from './tolgoi';
export { TooOruulakhDuguiZagvar } from './tooDugui';
export { Tovch } from './tovch';
export { TsesniiKharagdakhZagvar } from './tses';
export { Tsonkh } from './tsonkh';
export { UldegdelKharakhZagvar, UniinMedeelelKharakhZagvar } from './une';
export { UtgaOruuldagDialog } from './utgaOruuldagDialog';
