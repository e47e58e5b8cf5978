import type { Talbar, Tseg } from './udirdagch/talbar';

interface GazriinZuragTsonkhniiAjillagaaProps {
  /** The field that gets the point. */
  talbar: Talbar;
  showGazriinZuragTsonkh: boolean;
  setShowGazriinZuragTsonkh: (show: boolean) => void;
  utgaUgukh: (talbar: Talbar, bairshil: Tseg) => void;
}

/** Fills a field with a point of the map. */
export function GazriinZuragTsonkhniiAjillagaa(_: GazriinZuragTsonkhniiAjillagaaProps) {
  return null;
}
