import { umnukhBaidaldButsaakh } from '#/goods_rows/baraaniiTsonkh/durem';
import { DuusakhKhugatsaaTsonkhniiAjillagaa } from '#/goods_rows/duusakhKhugatsaaTsonkh';
import { DuusakhOgnooKhuvaarilakhTsonkh } from '#/goods_rows/khuvaarilakhTsonkh';
import { SavBaglaaniiTsonkhniiAjillagaa } from '#/goods_rows/savBaglaaTsonkh';
import { TsonkhniiKhashaa } from '#/platform/davkhraga';
import { KhyamdralUramshuulalTsonkhniiAjillagaa } from '../khyamdralUramshuulal';
import { TooOruulakhTsonkh } from '../tooOruulakhTsonkh';
import type { TsugluulgiinTuluv } from './turul';
import type { Tsugluulga } from './useTsugluulga';

/** The windows that every collecting screen has: packages, bands, quantity, allocation, discounts and promotions. */
export function TsugluulgiinTsonkhnuud({ tsugluulga }: { tsugluulga: Tsugluulga }) {
  const { tuluv, tuluvUgukh, tokhirgoo, setTsugluulsanBaraa } = tsugluulga;
  const { tsugluulsanBaraa, songogdsonBaraa, songogdsonMushgult, songogdsonSavlagaa } = tuluv;
  const ugukh =
    <T extends keyof TsugluulgiinTuluv>(talbar: T) =>
    (utga: TsugluulgiinTuluv[T]) =>
      tuluvUgukh({ [talbar]: utga });
  const setShowSavBaglaa = ugukh('showSavBaglaa');
  const setShowDuusakhKhugatsaa = ugukh('showDuusakhKhugatsaa');
  const setSongogdsonBaraa = ugukh('songogdsonBaraa');

  const ezen = {
    songogdsonBaraa,
    setSongogdsonBaraa,
    tsugluulsanBaraa,
    setTsugluulsanBaraa,
    tsugluulsanBaraa_Umnukh: tuluv.tsugluulsanBaraa_Umnukh,
    mushgultiinJagsaalt_Umnukh: tuluv.mushgultiinJagsaalt_Umnukh,
    setmushgultiinJagsaalt: ugukh('mushgultiinJagsaalt'),
    setdialogKharuulakh_duusakhOgnooKhuvaarilakh: ugukh('dialogKharuulakh_duusakhOgnooKhuvaarilakh'),
    setkharuulakhDuusakhOgnoonuud: ugukh('kharuulakhDuusakhOgnoonuud'),
    sanalBolgokhiinShaltgaanKhadgalakh: tsugluulga.sanalBolgokhiinShaltgaanKhadgalakh,
    ajillakhGorim: tokhirgoo.tsonkhniiUtguud?.ajillakhGorim,
    ankhniiBaraanuud: tokhirgoo.tsonkhniiUtguud?.ankhniiBaraanuud,
  };

  /** Closes the window that could not be shown, without what it may have changed. */
  function bolikh() {
    if (tuluv.showSavBaglaa || tuluv.showDuusakhKhugatsaa) umnukhBaidaldButsaakh(ezen);
    tuluvUgukh({
      showSavBaglaa: false,
      showDuusakhKhugatsaa: false,
      dialogKharuulakh_too: false,
      dialogKharuulakh_duusakhOgnooKhuvaarilakh: false,
    });
    tsugluulga.khyamdUramshTsonkh.setShowKhyamdUramsh(false);
  }

  return (
    <TsonkhniiKhashaa khaakh={bolikh}>
      <SavBaglaaniiTsonkhniiAjillagaa
        {...ezen}
        showSavBaglaa={tuluv.showSavBaglaa}
        setShowSavBaglaa={setShowSavBaglaa}
        setsongogdsonSavlagaa={ugukh('songogdsonSavlagaa')}
      />
      <DuusakhKhugatsaaTsonkhniiAjillagaa
        {...ezen}
        showDuusakhKhugatsaa={tuluv.showDuusakhKhugatsaa}
        setShowDuusakhKhugatsaa={setShowDuusakhKhugatsaa}
        setsongogdsonMushgult={ugukh('songogdsonMushgult')}
        tulburiinKhelber={tokhirgoo.tsonkhniiUtguud?.tulburiinKhelber}
        DKH_SB_shuudBor_duudya={tsugluulga.DKH_SB_shuudBor_duudya}
      />
      <KhyamdralUramshuulalTsonkhniiAjillagaa {...tsugluulga.khyamdUramshTsonkh} />
      <TooOruulakhTsonkh
        tooUurchlukhTurul="baraaniiJagsaalt"
        dialogKharuulakh={tuluv.dialogKharuulakh_too}
        setdialogKharuulakh={ugukh('dialogKharuulakh_too')}
        songogdsonBaraa={songogdsonBaraa}
        setsongogdsonBaraa={setSongogdsonBaraa}
        songogdsonBaraaniiZurgiinMedeelel={songogdsonBaraa?.zurag}
        ajillakhGorim={tokhirgoo.params.ajillakhGorim}
        nemeltMedeelel={{
          khadgalakhFunc: tsugluulga.baraaTsugluulakh,
          uurchlultteiBaraanuud: tsugluulsanBaraa,
          setuurchlultteiBaraanuud: setTsugluulsanBaraa,
          uurchlultteiBaraanuudDelgerengui: tsugluulsanBaraa,
        }}
      />
      <DuusakhOgnooKhuvaarilakhTsonkh
        dialogKharuulakh={tuluv.dialogKharuulakh_duusakhOgnooKhuvaarilakh}
        setdialogKharuulakh={ugukh('dialogKharuulakh_duusakhOgnooKhuvaarilakh')}
        uurDialogUdirdakh={
          songogdsonMushgult ? setShowDuusakhKhugatsaa : songogdsonSavlagaa ? setShowSavBaglaa : null
        }
        uildel={tsugluulga.savBaglaaniiDuusakhOgnoogBurtgekh}
        kharuulakhDuusakhOgnoonuud={tuluv.kharuulakhDuusakhOgnoonuud}
        setkharuulakhDuusakhOgnoonuud={ugukh('kharuulakhDuusakhOgnoonuud')}
        uurchlultteiBaraanuud={tsugluulsanBaraa}
        songogdsonMushgult={songogdsonMushgult}
        songogdsonSavlagaa={songogdsonSavlagaa}
        songogdsonBaraa={songogdsonBaraa}
        songogdsonBaraaniiTurul={tuluv.songogdsonBaraaniiTurul}
        mushgultiinJagsaalt={tuluv.mushgultiinJagsaalt}
        ajillakhBuleg={tokhirgoo.ajillakhBuleg}
        ajillakhGorim={ezen.ajillakhGorim}
      />
    </TsonkhniiKhashaa>
  );
}
