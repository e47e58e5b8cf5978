/** The one door to the kit: its components, and the helpers, server calls and list views most screens use. */

export { bairshilAvakh, isEmulatorLocation } from '#/server_client/bairshil';
export { dungUguulberluuKhurvuulegch } from '#/server_client/dunUguulberluu';
export { sse_get_kholbolt } from '#/server_client/ilerts';
export { ilertsShinechlekh } from '#/server_client/jagsaalt/ilerts';
export {
  khandakhMedeelelAvakh,
  khandakhMedeelelUgukh,
  khereglegchiinMedeelelAvakh,
  khereglegchiinMedeelelUgukh,
  printeriinMedeelelUgukh,
} from '#/server_client/khadgalalt';
export {
  isNullOrUndefined,
  nullUndefined_baival,
  nullUndefined_baival_talbartai,
} from '#/server_client/khooson';
export { setWaitingTime } from '#/server_client/khuleelt';
export {
  axios_post_kholbolt,
  axios_post_kholbolt_promise,
  fetch_post_kholbolt,
  fetch_post_kholbolt_promise,
} from '#/server_client/khuselt';
export { tusgaiLog } from '#/server_client/log';
export { nevtrekh_suuri } from '#/server_client/nevtrekh';
export { ognooKhoorondokhKhugatsaagAvya } from '#/server_client/ognoo';
export { objectEsekh, shalgaltKiikh, tekstiinTemdegtuudiinShalguur } from '#/server_client/shalguur';
export {
  khochNerKharuulakhFunc,
  printDataReplace,
  replace,
  strAppend,
  strPadStart,
  tovchlokh,
} from '#/server_client/text';
export { formatNumber, khasakhtaiToogTeglekh } from '#/server_client/too';
export { zuragAvya, zuragKhadgalya } from '#/server_client/zurag';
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
export { KhochNerKharakhZagvar, KhochNerKharuulakhZagvar } from './khochNer';
export { Khuudaslagch, type KhuudaslagchiinUdirdlaga } from './khuudaslagch';
export { LavlakhJagsaalt } from './lavlakhJagsaalt';
export { OgnooSongokh } from './ognoo';
export {
  DelgegddegZagvar,
  TsesniiKhyanaltiinMedeeKharuulakhZagvar,
  TsesniiKhyanaltiinZagvar,
} from './sambar';
export { BulangiinCheck, CheckTovch, RadioTovch, SoligddogIconFunc } from './songolt';
export { SwipeUildel } from './swipe';
export { WEMText } from './text';
export { Tolgoi, TolgoiEngiin } from './tolgoi';
export { TooOruulakhDuguiZagvar } from './tooDugui';
export { Tovch } from './tovch';
export { TsesniiKharagdakhZagvar } from './tses';
export { Tsonkh } from './tsonkh';
export { UtgaOruulakhSongolt } from './udirdagch/utgaOruulakhSongolt';
export { UtgaOruulakhText } from './udirdagch/utgaOruulakhText';
export { UtgaOruulakhTsonkhDuudakh } from './udirdagch/utgaOruulakhTsonkhDuudakh';
export { UldegdelKharakhZagvar, UniinMedeelelKharakhZagvar } from './une';
export { UtgaOruuldagDialog } from './utgaOruuldagDialog';
export { ZuragAvakhKharuulakhZagvar, ZuragKharuulakhZagvar } from './zurag';
export { ZuragKharuulakhModalZagvar } from './zuragTomruulakh';
