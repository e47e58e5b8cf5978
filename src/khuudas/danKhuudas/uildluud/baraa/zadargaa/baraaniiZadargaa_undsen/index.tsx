/*
 * Turns the route params into one breakdown screen. The rules and a copied row list are built once
 * per mount, edited inside MuriinZadargaa, and reach the caller's line only through the save
 * callback.
 */
import { useState } from 'react';
import type { BarimtiinZadargaaParams } from '#/goods_model/khuudasNeekh';
import type { KhuudasProps } from '#/server_client/khudulguun';
import { baraanaasZadargaagAvya, nukhtsulAvya } from './durem';
import { MuriinZadargaa } from './muriinZadargaa';

/** Says which packages, lots and serials the quantity of a document line is made of. */
export default function BaraaniiZadargaaUndsen({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_undsen'>) {
  // Opened anew it starts anew.
  return <Zadargaa key={params.sergeekh.getTime()} params={params} />;
}

function Zadargaa({ params }: { params: BarimtiinZadargaaParams }) {
  const { etsegIndex, uurchlultteiBaraanuud } = params;
  const [nukhtsul] = useState(() => nukhtsulAvya(params));
  const [jagsaalt] = useState(() => baraanaasZadargaagAvya(nukhtsul));
  const etsegBaraa = uurchlultteiBaraanuud[etsegIndex];
  return (
    <MuriinZadargaa
      nukhtsul={nukhtsul}
      ekhniiJagsaalt={jagsaalt}
      etsegBaraa={etsegBaraa}
      shaltgaanKhadgalakh={params.shaltgaanKhadgalakh}
      khadgalakh={(utguud) => {
        // The assertion holds because MuriinZadargaa returns before this call when etsegBaraa is
        // missing. The line is changed in place, so the setter gets a new array.
        Object.assign(etsegBaraa!, utguud);
        params.setuurchlultteiBaraanuud([...uurchlultteiBaraanuud]);
      }}
    />
  );
}
