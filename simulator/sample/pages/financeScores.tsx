/*
 * Draws one gauge for each entry of tovrixBands, scored at the band's upTo value, so the highest
 * score of each band is what is seen.
 */
import '../../host/fonts.css';
import { ScoreGauge } from '../../../src/finance/analysis/score/ScoreGauge';
import { tovrixBands } from '../../../src/finance/analysis/score/scoreBands';
import { Screen } from '../../../src/finance/kit';
import { FinancePage } from '../financePage';

/** A score with each badge. */
function Scores() {
  // The badge is also the React key, so no two bands may share one.
  return (
    <Screen preset="scroll" wallpaper="stretch">
      {tovrixBands.map(({ badge, upTo }) => (
        <ScoreGauge key={badge} score={upTo} text={badge} onPress={() => {}} />
      ))}
    </Screen>
  );
}

export default function FinanceScoresPage() {
  return <FinancePage Page={Scores} />;
}
