import { Drawing } from '../kit/drawings';
import { EnrollCard } from '../kit/EnrollCard';

/** How many of the customer's properties something is true of. */
export function PropertyCount({ count, all, what }: { count: number; all: number; what: string }) {
  return (
    <EnrollCard
      header="Properties"
      title={`${count}/${all}`}
      subHeading={what}
      imageUrl={<Drawing name="homes" size={48} />}
    />
  );
}
