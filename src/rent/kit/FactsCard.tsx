import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';

/** Names and values; one that is undefined has no row. */
export type Facts = readonly (readonly [name: string, value: string | number | undefined])[];

/** What is about to be paid, or was. */
export function FactsCard({ facts }: { facts: Facts }) {
  return (
    <Card>
      {facts.map(([name, value]) =>
        value === undefined ? null : <Fact strong key={name} name={name} value={value} />,
      )}
    </Card>
  );
}
