import { Box } from '../../kit/base';

/** How far the customer has come. */
export const Dots = ({ count, current }: { count: number; current: number }) => (
  <Box
    flexDirection="row"
    justifyContent="center"
    gap={8}
    accessible
    role="progressbar"
    aria-label={`Question ${current + 1} of ${count}`}
  >
    {Array.from({ length: count }, (_, place) => (
      <Box
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={place}
        height={8}
        width={place === current ? 22 : 8}
        borderRadius="m"
        backgroundColor={place === current ? 'primary' : 'border'}
      />
    ))}
  </Box>
);
