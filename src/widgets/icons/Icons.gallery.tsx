/*
 * Renders two samples of the icons. `Family` reads its names from the keys of `Icons`, so a new
 * drawing appears there without a change here, while `Boxes` is a fixed set of looks for `Icon`.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Flex } from '../layout/Flex';
import { Body4 } from '../typography/Typography';
import { Icon, IconAccent, IconGray } from './Icon';
import { type IconKey, Icons } from './Icons';

/**
 * Icons without a colour of their own inherit this one.
 */
const Sheet = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(110px, 1fr))',
  gap: '0.75rem 0.5rem',
  color: theme.primary,
  overflowWrap: 'anywhere',
});

export const Family = () => (
  <Sheet>
    {(Object.keys(Icons) as IconKey[]).sort().map(name => {
      // JSX takes a lower-case tag for an HTML element, so the component needs a capitalised name.
      const Drawing = Icons[name];
      return (
        <div key={name}>
          {[16, 24, 48].map(size => (
            <Drawing key={size} width={size} height={size} />
          ))}
          <Body4>{name}</Body4>
        </div>
      );
    })}
  </Sheet>
);

export const Boxes = () => (
  <Flex gap="1rem" alignItems="start">
    <Icon IconComponent={<Icons.Wallet />} color="primary" />
    <Icon IconComponent={<Icons.Checkmark />} color="toast" background="secondary" />
    <Icon IconComponent={<Icons.Spa />} color="primary" background="gray" square />
    <IconAccent IconComponent={<Icons.User2 />} value={3} label="Guests" />
    <IconGray IconComponent={<Icons.Close />} width={24} height={24} label="Close" srOnly />
    <Icon IconComponent={<Icons.Heart />} color={theme.errorColor} />
  </Flex>
);
