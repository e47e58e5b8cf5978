/*
 * Maps each route to a function that imports the screen's module, so building the map runs none of
 * the screens. The mapped type ties the key to the component: the params that a route declares
 * must be those that the default export takes. The functions have the shape that `khojuuKhuudas`
 * accepts, which keeps the loaded component and throws a failed import while drawing.
 */
import type { ComponentType } from 'react';
import { APPZAM } from '#/server_client/appzam';
import type { KhuudasProps, Zam } from '#/server_client/khudulguun';

/**
 * The type is made anew for each route. For Z = 'log' the default export must accept
 * `KhuudasProps<'log'>`, whose params are `khandakhKhayag` and `baiguullaga`; a component without
 * props fits as well. It has to be a function: a bare `import()` in the map would start loading as
 * soon as the map is evaluated.
 */
type Achaalagch<Z extends Zam> = () => Promise<{ default: ComponentType<KhuudasProps<Z>> }>;

/** Screens by route, each run when it is opened for the first time. */
export type Khuudasnuud = { readonly [Z in Zam]?: Achaalagch<Z> };

/**
 * Every screen but the first two, run when it is opened for the first time. A screen's module exports the
 * component as its default and declares the params of its route (see `KhuudasniiParams`); a component that
 * takes other params than its route gives does not compile here.
 */
export const KHUUDASNUUD: Khuudasnuud = {
  // The paths are written out in full because the bundler finds the modules by reading the text of
  // `import()`. A path put together at run time would not be found, so the entries can't be
  // produced by a loop.
  [APPZAM.KHOLBOKH_TOKHIRGOO]: () => import('./ekhlel/kholboltiinTokhirgoo'),
  // This key is written as plain text, not taken from `APPZAM`. The compiler still checks it,
  // since a name that is no `Zam` is refused in this object.
  AjiltniiNevtrekhUgShalgakh_Khuudas: () => import('./ekhlel/ajiltniiNevtrekhUgShalgakh'),
  // The screen reads both of its params without a fallback, so whoever opens the route has to give
  // the two of them.
  [APPZAM.LOG]: () => import('./log'),
  [APPZAM.TUSGAI]: () => import('./tusgaiUildluud'),
  // `undsen` and `undsen_demo` are two modules behind two routes. The choice between them is made
  // by the route that is opened, not in this map.
  [APPZAM.UNDSEN]: () => import('./undsen'),
  [APPZAM.DEMO.Undsen]: () => import('./undsen_demo'),
  // The modules of the `DEMO` routes end in `_demo`. `Burtgel_Khadgalakh` here and
  // `UILDLUUD.BurtgelKhadgalakh` further down differ by an underscore in the key and lead to
  // different screens.
  [APPZAM.DEMO.Khariltsagch_Jagsaalt]: () =>
    import('./danKhuudas/demo/zakhialgaAvakhKhariltsagchiinJagsaalt_demo'),
  [APPZAM.DEMO.Baraa_Jagsaalt]: () => import('./danKhuudas/demo/baraaniiJagsaalt_demo'),
  [APPZAM.DEMO.Burtgel_Khadgalakh]: () => import('./danKhuudas/demo/burtgelKhadgalakh_demo'),
  [APPZAM.TOKHIRGOO.NuutsUgSolikh]: () => import('./danKhuudas/tokhirgoo/nuutsUgSolikh'),
  [APPZAM.TOKHIRGOO.GariinUsegZurya]: () => import('./danKhuudas/tokhirgoo/gariinUsegZurya'),
  [APPZAM.TOKHIRGOO.GariinUsegTokhiruulakh]: () => import('./danKhuudas/tokhirgoo/gariinUsegTokhiruulakh'),
  // The file name carries a suffix that the key lacks. Key and file name need not agree, as the
  // path alone decides which module runs; search by the path when looking for the users of a
  // screen.
  [APPZAM.UILDLUUD.KhariltsagchiinJagsaalt]: () =>
    import('./danKhuudas/uildluud/khariltsagch/khariltsagchiinJagsaalt_KHT_TUG'),
  [APPZAM.UILDLUUD.KhariltsagchiinMedeelel]: () =>
    import('./danKhuudas/uildluud/khariltsagch/khariltsagchiinMedeelel'),
  [APPZAM.UILDLUUD.KhariltsagchiinTses]: () =>
    import('./danKhuudas/uildluud/khariltsagch/khariltsagchiinTses'),
  [APPZAM.UILDLUUD.AmjiltguiZochlol]: () => import('./danKhuudas/uildluud/khariltsagch/amjiltguiZochlol'),
  [APPZAM.UILDLUUD.ShineKhariltsagch]: () => import('./danKhuudas/uildluud/khariltsagch/shineKhariltsagch'),
  [APPZAM.UILDLUUD.KhariltsagchiinTsegBatlakh]: () =>
    import('./danKhuudas/uildluud/khariltsagch/khariltsagchiinTsegBatlakh'),
  [APPZAM.UILDLUUD.Marshrut]: () => import('./danKhuudas/uildluud/khariltsagch/marshrut'),
  [APPZAM.UILDLUUD.UndsenAlkham]: () => import('./danKhuudas/uildluud/alkham/undsenAlkham'),
  [APPZAM.UILDLUUD.Zaavarchilgaa]: () => import('./danKhuudas/uildluud/khabea/zaavarchilgaa'),
  [APPZAM.UILDLUUD.BaraaniiJagsaalt]: () => import('./danKhuudas/uildluud/baraa/baraaniiJagsaalt'),
  [APPZAM.UILDLUUD.MiniiSags]: () => import('./danKhuudas/uildluud/baraa/miniiSags'),
  [APPZAM.UILDLUUD.BaraaniiAngilalBuleg]: () => import('./danKhuudas/uildluud/baraa/baraaniiAngilalBuleg'),
  [APPZAM.UILDLUUD.ShalguulsanBaraaniiJagsaalt]: () =>
    import('./danKhuudas/uildluud/baraa/shalguulsanBaraaniiJagsaalt'),
  // `UramshuulsanBaraa`, `_nyarav` and `_tugeegch` are three separate modules, not one screen with
  // a param. A change meant for all of them has to be made in each, or in something they share.
  [APPZAM.UILDLUUD.UramshuulsanBaraa]: () => import('./danKhuudas/uildluud/baraa/uramshuulsanBaraa'),
  [APPZAM.UILDLUUD.UramshuulsanBaraa_nyarav]: () =>
    import('./danKhuudas/uildluud/baraa/uramshuulsanBaraa_nyarav'),
  [APPZAM.UILDLUUD.UramshuulsanBaraa_tugeegch]: () =>
    import('./danKhuudas/uildluud/baraa/uramshuulsanBaraa_tugeegch'),
  [APPZAM.UILDLUUD.UramshuulsanBaraaniiJagsaalt]: () =>
    import('./danKhuudas/uildluud/baraa/uramshuulsanBaraaniiJagsaalt'),
  [APPZAM.UILDLUUD.BagtsiinJagsaalt]: () => import('./danKhuudas/uildluud/bagts/bagtsiinJagsaalt'),
  [APPZAM.UILDLUUD.BaraaBagtslakhEkhlel]: () => import('./danKhuudas/uildluud/bagts/baraaBagtslakhEkhlel'),
  [APPZAM.UILDLUUD.BaraaBagtslakhKhadgalakh]: () =>
    import('./danKhuudas/uildluud/bagts/baraaBagtslakhKhadgalakh'),
  [APPZAM.UILDLUUD.BagtsiinMedeelel]: () => import('./danKhuudas/uildluud/bagts/bagtsiinMedeelel'),
  [APPZAM.UILDLUUD.KhariltsagchaarBaraaJagsaalt]: () =>
    import('./danKhuudas/uildluud/burtgel/khariltsagchaarBaraaJagsaalt'),
  [APPZAM.UILDLUUD.KhyamdarsanBaraa]: () => import('./danKhuudas/uildluud/baraa/khyamdarsanBaraa'),
  [APPZAM.UILDLUUD.MatritsSongokh]: () => import('./danKhuudas/uildluud/burtgel/matritsSongokh'),
  // This route and the one ending in `_turuluusKhamaarakh` have nearly the same name and load
  // different modules from the same folder.
  [APPZAM.UILDLUUD.BaraandShaltgaanSongokh]: () =>
    import('./danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh'),
  [APPZAM.UILDLUUD.ShaltgaanSongokhTurul]: () =>
    import('./danKhuudas/uildluud/baraa/shaltgaan/shaltgaanSongokhTurul'),
  [APPZAM.UILDLUUD.BaraandShaltgaanSongokh_turuluusKhamaarakh]: () =>
    import('./danKhuudas/uildluud/baraa/shaltgaan/baraandShaltgaanSongokh_turuluusKhamaarakh'),
  [APPZAM.UILDLUUD.SanalBolgokhToondZuruuteiBaraandShaltgaanSongokh]: () =>
    import('./danKhuudas/uildluud/baraa/sanalBolgokhToondZuruuteiBaraandShaltgaanSongokh'),
  // The routes that begin with `BaraaniiZadargaa_` each have a module of their own, told apart by
  // the ending. The ending of the key is repeated in the file name, which helps to spot an entry
  // that points to the wrong one.
  [APPZAM.UILDLUUD.BaraaniiZadargaa_undsen]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsen'),
  [APPZAM.UILDLUUD.BaraaniiZadargaa_busad]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_busad'),
  [APPZAM.UILDLUUD.BaraaniiZadargaa_duusakhKhugatsaaSavBaglaatai]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_duusakhKhugatsaaSavBaglaatai'),
  [APPZAM.UILDLUUD.BaraaniiZadargaa_aguulakh]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_aguulakh'),
  [APPZAM.UILDLUUD.SavBaglaaZadlajZadgaidShiljuulekh]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/savBaglaaZadlajZadgaidShiljuulekh'),
  [APPZAM.UILDLUUD.BaraaniiZadargaa_undsenBaraandaaUtgatai]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsenBaraandaaUtgatai'),
  [APPZAM.UILDLUUD.BaraaniiZadargaa_shaltgaantai]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_shaltgaantai'),
  // The key starts with a small letter, unlike its neighbours, and has no ending. Copying the
  // spelling of a neighbour would name another property.
  [APPZAM.UILDLUUD.baraaniiZadargaa]: () => import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa'),
  [APPZAM.UILDLUUD.BaraaniiKhusnegtenZadargaa]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/baraaniiKhusnegtenZadargaa'),
  [APPZAM.UILDLUUD.SongosonSavlagaagZadlakh]: () =>
    import('./danKhuudas/uildluud/baraa/zadargaa/songosonSavlagaagZadlakh'),
  [APPZAM.UILDLUUD.BurtgelEkhlekh]: () => import('./danKhuudas/uildluud/burtgel/burtgelEkhlekh'),
  [APPZAM.UILDLUUD.TukhuurumjSongoodKhevlekh]: () =>
    import('./danKhuudas/uildluud/khevlekh/tukhuurumjSongoodKhevlekh'),
  [APPZAM.UILDLUUD.TukhuurumjiinJagsaalt]: () =>
    import('./danKhuudas/uildluud/khevlekh/tukhuurumjiinJagsaalt'),
  [APPZAM.UILDLUUD.PDFUusgejKhevlekh]: () => import('./danKhuudas/uildluud/khevlekh/pdfUusgejKhevlekh'),
  [APPZAM.UILDLUUD.KhariltsagchidUgukhBarimtZagvarKharuulakh]: () =>
    import('./danKhuudas/uildluud/khevlekh/khariltsagchidUgukhBarimtZagvarKharuulakh'),
  [APPZAM.UILDLUUD.TugeegchiinNegtgel]: () =>
    import('./danKhuudas/uildluud/tugeegchiinNegtgel/tugeegchiinNegtgel'),
  [APPZAM.UILDLUUD.AvlagaBaragduulaltiinMedee]: () =>
    import('./danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedee'),
  // The module's name has `Medee` in it where the key has not; the entry above it loads the module
  // without `Zadargaa`.
  [APPZAM.UILDLUUD.AvlagaBaragduulaltiinZadargaa]: () =>
    import('./danKhuudas/uildluud/avlagaBaragduulalt/avlagaBaragduulaltiinMedeeZadargaa'),
  [APPZAM.UILDLUUD.BorluulaltBaraagaar]: () =>
    import('./danKhuudas/uildluud/avlagaBaragduulalt/borluulaltBaraagaar'),
  [APPZAM.UILDLUUD.BorluulaltiinKhyanalt]: () =>
    import('./danKhuudas/uildluud/khyanalt/borluulaltiinKhyanalt'),
  [APPZAM.UILDLUUD.TugeegchBorluulagchiinJagsaalt]: () =>
    import('./danKhuudas/uildluud/khyanalt/tugeegchBorluulagchiinJagsaalt'),
  [APPZAM.UILDLUUD.KhariltsagchiinBaraaniiTooKhemjeeUurchlukh]: () =>
    import('./danKhuudas/uildluud/khariltsagch/khariltsagchiinBaraaniiTooKhemjeeUurchlukh'),
  // The route with `_jagsaalttai` below is a screen of its own, so the two can take different
  // params.
  [APPZAM.UILDLUUD.ZakhialgiinDelgerengui]: () =>
    import('./danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui'),
  [APPZAM.UILDLUUD.ZakhialgiinDelgerengui_jagsaalttai]: () =>
    import('./danKhuudas/uildluud/burtgel/zakhialgiinDelgerengui_jagsaalttai'),
  [APPZAM.UILDLUUD.BurtgelKhadgalakh]: () => import('./danKhuudas/uildluud/burtgel/burtgelKhadgalakh'),
  [APPZAM.UILDLUUD.ZadargaaTuluvluguunuud]: () =>
    import('./danKhuudas/uildluud/tuluvluguu/zadargaaTuluvluguunuud'),
  [APPZAM.UILDLUUD.ShiidverlekhBarimtuud]: () =>
    import('./danKhuudas/uildluud/shiidverlekhBarimtuud/shiidverlekhBarimtuud'),
  [APPZAM.UILDLUUD.KholbooJagsaalt]: () =>
    import('./danKhuudas/uildluud/shiidverlekhBarimtuud/kholbooJagsaalt'),
  [APPZAM.UILDLUUD.MashiniiJagsaalt]: () =>
    import('./danKhuudas/uildluud/shiidverlekhBarimtuud/mashiniiJagsaalt'),
  [APPZAM.UILDLUUD.ZakhialgiinBorluulalt_tms]: () =>
    import('./danKhuudas/uildluud/burtgel/zakhialgiinBorluulalt_tms'),
  [APPZAM.UILDLUUD.ZakhialgiinJagsaalt]: () => import('./danKhuudas/uildluud/burtgel/zakhialgiinJagsaalt'),
  [APPZAM.QOD.GereeniiMedeelel]: () => import('./danKhuudas/qod/geree/gereeKharakh'),
  // From here the `MIP` routes load from one flat folder. Underscores and capitals in the file
  // names follow no single pattern (`tem_zartsuulalt`, `temOrlogodokh`), so copy a path letter by
  // letter: some file systems tell capitals apart.
  [APPZAM.MIP.UildveriinMaster]: () => import('./danKhuudas/mip/uildverMaster'),
  [APPZAM.MIP.UldegdelKharakh]: () => import('./danKhuudas/mip/uldegdelKharakh'),
  [APPZAM.MIP.GuitsetgelOruulakh]: () => import('./danKhuudas/mip/guitsetgelOruulakh'),
  [APPZAM.MIP.Ajilbar_Oruulakh]: () => import('./danKhuudas/mip/ajilbar_Oruulakh'),
  [APPZAM.MIP.TEM_Zartsuulalt]: () => import('./danKhuudas/mip/tem_zartsuulalt'),
  [APPZAM.MIP.KHBB_Orlogodokh]: () => import('./danKhuudas/mip/khbbOrlogodokh'),
  [APPZAM.MIP.TEM_Orlogodokh]: () => import('./danKhuudas/mip/temOrlogodokh'),
  [APPZAM.MIP.TEM_KhuseltUusgekh]: () => import('./danKhuudas/mip/tem_khuseltUusgekh'),
  [APPZAM.MIP.Guitsetgel_Shiljuulekh]: () => import('./danKhuudas/mip/guitsetgel_Shiljuulekh'),
  [APPZAM.Toollogo.ToollogoKhuudas]: () => import('./danKhuudas/toollogo/toollogoKhiikh'),
  // Key and module have unrelated names here: `EngiinJagsaalt` opens `baraaniiUldegdel`.
  [APPZAM.DUNDIIN.EngiinJagsaalt]: () => import('./danKhuudas/dundiin/jagsaalt/baraaniiUldegdel'),
  [APPZAM.DUNDIIN.ZuragAvakh]: () => import('./danKhuudas/dundiin/camera/zuragAvakh'),
  [APPZAM.DUNDIIN.ZuragKharuulakh]: () => import('./danKhuudas/dundiin/camera/zuragKharuulakh'),
};
