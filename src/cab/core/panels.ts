import type { LocationField, Panel } from './store';

interface PanelRules {
  /** The fields above the map that can be changed, by a tap or by panning the map. */
  edits: LocationField[];
  /** The button that takes the map and the pickup back to where the phone is. */
  centreButton: 'usable' | 'disabled' | 'hidden';
}

const choosing: PanelRules = { edits: ['pickup', 'dropoff'], centreButton: 'usable' };
const riding: PanelRules = { edits: [], centreButton: 'hidden' };

/** What can be done on the map while a panel shows. */
export const panelRules: Record<Panel, PanelRules> = {
  TAXILIST: choosing,
  FAREVIEW: { edits: ['dropoff'], centreButton: 'disabled' },
  SEARCHDRIVER: riding,
  DRIVERDTL: riding,
  NONE: choosing,
};
