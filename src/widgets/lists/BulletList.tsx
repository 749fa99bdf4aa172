/*
 * A bulleted list without outer margin, indented by 1.2em to leave room for the discs.
 */
import { styled } from '~/theme/styled';

export const BulletList = styled('ul')({ listStyle: 'disc', margin: 0, paddingLeft: '1.2em' });
