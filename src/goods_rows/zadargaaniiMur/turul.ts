import type { RefObject } from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';
import type { Baraa, Savlagaa } from '#/goods_model/turul';
import type { MuriinMedeelel } from '#/goods_model/zadargaa/uurchlult';

export type Oruulguud = readonly RefObject<TextInput | null>[];

/** The record a row of a breakdown is drawn from. */
export interface ZadargaaniiMur extends MuriinMedeelel {
  khevShinj?: StyleProp<ViewStyle>;
  /** A tap on the row puts the cursor into its quantity. */
  khairtsagniiUildelAshiglakh?: boolean;
  /** The row is the head of a section: a tap opens and closes it. */
  buleg?: { neelttei: boolean; darakh: () => void };
  /** The balance is on its way: nothing can be entered yet. */
  uldegdelIreegui?: boolean;
}

export interface SavlagaaniiZadargaaniiMur extends ZadargaaniiMur {
  /** The balance of the package in the lot it stands under. */
  uldegdeltei?: Savlagaa | null;
}

export interface SongokhTsuvraliinMur extends ZadargaaniiMur {
  songogdsonBaraa: Baraa;
}
