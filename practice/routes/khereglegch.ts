/*
 * Lets employees change their own password and register a signature picture, and answers where
 * that picture is stored. Both routes act for the employee who sent the request. The signature
 * route writes the path into a map kept for the run, and the query reads it back from there by
 * employee code.
 */
import { changePassword } from '../session';
import { perRun } from '../state';
import { type Handler, type QueryHandler, Refusal } from '../types';

/** The stored path of each employee's signature, by employee code. */
const signatures = perRun(() => new Map<string, string>());

interface PasswordChange {
  ajiltniiKhoch: string;
  nevtrekhKhoch: string;
  nevtrekhGerege: string;
}

export const routes: Record<string, Handler> = {
  /** Sets a new password; the next login needs it. */
  'furtg/fex/sbdtamkh': ({ body, employee }) => {
    const [change] = Array.isArray(body) ? (body as PasswordChange[]) : [];
    // A body that is no array, or an empty one, leaves change undefined and is refused here too.
    if (!change?.nevtrekhKhoch || !change.nevtrekhGerege)
      throw new Refusal('Нууц үгийн мэдээлэл дутуу байна');
    if (change.ajiltniiKhoch !== employee.ajiltniiKhoch)
      return { aldaa: 'Зөвхөн өөрийн нууц үгийг солих боломжтой!' };
    changePassword(change.nevtrekhKhoch, change.nevtrekhGerege);
    return { aldaa: '' };
  },

  /** Makes an uploaded picture the employee's signature. */
  'zmstg/fex/tuajguzkhya': ({ body, employee }) => {
    const { gariinUsgiinZam } = (body ?? {}) as { gariinUsgiinZam?: string };
    if (!gariinUsgiinZam) throw new Refusal('Гарын үсгийн зам дутуу байна');
    // The key comes from the request's employee, not from the body; a later picture replaces the
    // earlier one.
    signatures().set(employee.ajiltniiKhoch, gariinUsgiinZam);
    return 'Amjilttai';
  },
};

export const queries: Record<string, QueryHandler> = {
  ajiltniiGariinUseg: ({ ajiltniiKhoch }) => {
    const path = signatures().get(String(ajiltniiKhoch));
    return path ? [{ GARIINUSGIINZAM: path }] : [];
  },
};
