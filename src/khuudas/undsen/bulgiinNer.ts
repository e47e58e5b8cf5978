import type { Buleg } from '#/server_client/turul';

/** What the role groups are called on the dashboard; the others have no name there. */
export const BULGIIN_NER: { readonly [B in Buleg]?: string } = {
  AguulakhiinNyarav: 'Нярав',
  OronNutgiinNyarav: 'Нярав',
  BorluulaltiinManager: 'Борлуулалтын менежер',
  KhudaldaaniiTuluulugch: 'Худалдааны төлөөлөгч',
  OronNutgiinKHT: 'Худалдааны төлөөлөгч',
  Tugeegch: 'Түгээгч',
  AmbaariinTugeegch: 'Машины борлуулагч',
  TugeeltiinManager: 'Түгээлтийн менежер',
  KhuniiNuutsiinManager: 'Хүний нөөцийн менежер',
};
