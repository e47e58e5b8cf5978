/** The one door to the kit: its components, and the helpers, server calls and list views most screens use. */

export { iconTurluurKharuulakh } from './icon';
export {
  EngiinKhailt,
  EngiinKhailt_gadnaastate,
  RxKhailt,
  RxKhailt_gadnaastate,
  RxKhailtKhuvukh,
} from './khailt';
export { DialogniiAnkhaaruulga, Khairtsag, Khuree, KhureeKhooson } from './khairtsag';
export { WEMText } from './text';
export { Tolgoi, TolgoiEngiin } from './tolgoi';
export { Tovch } from './tovch';
