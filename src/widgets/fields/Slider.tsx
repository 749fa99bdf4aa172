/*
 * Gives MUI's slider the theme's primary colour.
 */
import { Slider as MuiSlider } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const Slider = styled(MuiSlider)({ color: theme.primary });
