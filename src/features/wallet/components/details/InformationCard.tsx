import { ValueRow } from '@/core/ui/ValueRow';
import { DetailsCard } from './DetailsCard';

type Props = { title: string; rows: [label: string, value: string | null | undefined][] };

/** A card of labels and values. Rows without a value are left out, and so is a card without rows. */
export function InformationCard({ title, rows }: Props) {
  const known = rows.filter(([, value]) => value);
  if (known.length === 0) return null;
  return (
    <DetailsCard title={title}>
      {known.map(([label, value]) => (
        <ValueRow key={label} label={label} value={value} />
      ))}
    </DetailsCard>
  );
}
