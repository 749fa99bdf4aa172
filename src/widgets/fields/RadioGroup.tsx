export { RadioGroup } from '@mui/material';
