/*
 * Draws the theme's colours and the text sizes as samples. The colour names index the palette that
 * useAppTheme returns, so each swatch shows what the current theme holds, not a copy of it. The
 * two lists at the top decide what appears and in which order, and the component keeps no state of
 * its own.
 */
import { boxCorner } from '@/core/theme';
import { makeStyles, useAppTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { Exhibit } from './Exhibit';

/**
 * The label is also the React key of its sample, since size is undefined for body text, so two
 * entries must not share a label.
 */
const sizes = [
  { size: 'h1', label: 'Heading one' },
  { size: 'h2', label: 'Heading two' },
  { size: 'h3', label: 'Heading three' },
  { size: 'lg', label: 'Large text for what matters' },
  { size: undefined, label: 'Body text, in which most of the bank speaks' },
  { size: 'sm', label: 'Small text for notes' },
];

/**
 * With as const the names stay literal types, so the compiler checks palette[name]. A name added
 * here needs all four shades that are read from its palette entry.
 */
const groups = ['primary', 'secondary', 'callToAction', 'error', 'grey', 'default'] as const;

const useStyles = makeStyles((theme) => ({
  colors: {
    display: 'grid',
    gridTemplateColumns: `repeat(auto-fill, minmax(${theme.pxToRem(150)}, 1fr))`,
    gap: theme.spacing(3),
  },
  color: { overflow: 'hidden', borderRadius: boxCorner, boxShadow: theme.shadows.sm },
  shade: { padding: theme.spacing(3) },
}));

export function FoundationExhibits() {
  const classes = useStyles();
  const { palette } = useAppTheme();
  return (
    <>
      <Exhibit title="Colours">
        <div className={classes.colors}>
          {groups.map((name) => {
            const { main, light, dark, contrastText } = palette[name];
            return (
              <div key={name} className={classes.color}>
                <div className={classes.shade} style={{ backgroundColor: main, color: contrastText }}>
                  {name}
                </div>
                <div className="d-flex" aria-hidden="true">
                  <div className={`flex-grow-1 ${classes.shade}`} style={{ backgroundColor: light }} />
                  <div className={`flex-grow-1 ${classes.shade}`} style={{ backgroundColor: dark }} />
                </div>
              </div>
            );
          })}
        </div>
      </Exhibit>
      <Exhibit title="Type">
        {sizes.map(({ size, label }) => (
          <Text key={label} as="p" size={size} mb={2}>
            {label}
          </Text>
        ))}
        <SecondaryText>Secondary text stands back</SecondaryText>
      </Exhibit>
    </>
  );
}
