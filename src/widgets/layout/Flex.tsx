import { type SystemProps, unstable_extendSxProp as styleFromProps } from '@mui/system';
import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';

const FlexBox = styled('div')({ display: 'flex' });

type FlexStyle = Omit<SystemProps, 'color'>;
type FlexProps = FlexStyle & Omit<ComponentProps<typeof FlexBox>, keyof FlexStyle>;

/** A flex box that takes its style as props: `<Flex alignItems="center" ml="8px">`. */
export const Flex = (props: FlexProps) => <FlexBox {...styleFromProps(props)} />;
