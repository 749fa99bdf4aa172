/*
 * Shows a card for each member of the party and lets the guest take or choose a security photo for
 * one of them. A tap on a card selects the member, which opens the drawer. The drawer's answer
 * starts the camera or the library, and the resulting picture is dispatched to be saved. The
 * portrait is drawn from the photos prop, so a new picture appears once the parent passes it in. A
 * member's userID links the card, the stored photo and the focus after sending.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { securityPhotosActions } from '~/core/actions/checkin';
import { formatFullName } from '~/core/helpers/text';
import { logApp } from '~/core/log';
import type { CameraOptions } from '~/core/phone/bridge';
import { getPicture } from '~/core/phone/camera';
import { devicePlatform } from '~/core/phone/device';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import type { SecurityPhoto } from '~/state/types/checkIn';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { DRAWER_POSITIONS } from '~/widgets/dialogs/drawerPositions';
import { ModalDrawer } from '~/widgets/dialogs/ModalDrawer';
import { Icons } from '~/widgets/icons/Icons';
import { keepFocusNearby, takeFocusFromAround } from '~/widgets/page/keepFocusNearby';
import { HorizontalScroll } from '~/widgets/scroll/HorizontalScroll';
import { Body2 } from '~/widgets/typography/Typography';
import {
  CAMERA_DESTINATION_TYPE,
  CAMERA_ENCODING_TYPE,
  CAMERA_MEDIA_TYPE,
  PICTURE_SOURCE_TYPE,
} from './cameraOptions';

/**
 * The picture comes back as base64 text, which is what the action sends and what the portrait puts
 * into its data URL. That URL names JPEG, so the encoding must change together with it. The target
 * of 306 by 480 has nearly the shape of the portrait, 9.375 by 14.688 rem: both ratios are about
 * 0.64, so little is cropped.
 */
const securityPhotoCameraOptions = (sourceType: number): CameraOptions => ({
  quality: 50,
  destinationType: CAMERA_DESTINATION_TYPE.DATA_URL,
  sourceType,
  encodingType: CAMERA_ENCODING_TYPE.JPEG,
  mediaType: CAMERA_MEDIA_TYPE.PICTURE,
  targetWidth: 306,
  targetHeight: 480,
  correctOrientation: true,
  allowEdit: devicePlatform() === 'iOS',
});

/** In the order of the drawer's buttons. */
const SOURCES = [
  { label: messages.takePhoto, sourceType: PICTURE_SOURCE_TYPE.CAMERA },
  { label: messages.choosePhoto, sourceType: PICTURE_SOURCE_TYPE.PHOTOLIBRARY },
];

/** Centers the members where they fit. iOS 17 takes `safe center` for `center`, which hides the first one. */
const Party = styled('div')({
  'li:first-of-type': { marginLeft: 'auto' },
  'li:last-of-type': { marginRight: 'auto' },
});

const MemberButton = styled('button')({
  ...bareButton,
  width: '9.375rem',
  margin: '10px 0',
  // The app gives it the focus after an upload. That shows only to a guest with a keyboard.
  '&&:focus:not(:focus-visible)': { outline: 'none' },
});

/**
 * The relative position anchors the icon to the lower right corner, and the hidden overflow cuts
 * the picture to the rounded corners.
 */
const Portrait = styled('span')({
  position: 'relative',
  display: 'block',
  height: '14.688rem',
  marginBottom: '0.75rem',
  overflow: 'hidden',
  borderRadius: '6px',
  background: theme.lightGray,
  ...theme.boxShadow,
  img: { width: '100%', height: '100%', objectFit: 'cover' },
  svg: { position: 'absolute', right: '10px', bottom: '10px', width: '2.5rem', color: theme.iconGrey },
});

const nameOf = ({ firstName, lastName }: PartyMember) => formatFullName({ firstName, lastName });

interface SecurityPhotoCarouselProps {
  party: readonly PartyMember[];
  photos: readonly SecurityPhoto[];
  /** The `userID` of the guest whose photo was sent last. */
  sentFor?: string;
  /**
   * Called when a picture is ready to be sent, not when the upload has succeeded.
   */
  onSend(userID: string | undefined): void;
}

export const SecurityPhotoCarousel = ({ party, photos, sentFor, onSend }: SecurityPhotoCarouselProps) => {
  const dispatch = useDispatch();
  // Falls back to the user name of the account when the current user has no e-mail address.
  const emailAddress = useSelector(
    (state: RootState) => currentUser(state)?.email ?? userInfoDetails(state)?.userName,
  );
  // Also serves as the drawer's open flag: undefined means closed.
  const [selected, setSelected] = useState<PartyMember>();

  // The second handler deals with getPicture failing: the reason is logged, nothing is sent, and
  // the guest sees no error from here.
  const addPhoto = (member: PartyMember, sourceType: number) =>
    getPicture(securityPhotoCameraOptions(sourceType)).then(
      base64Image => {
        // Reported before the dispatch, so the parent already knows whose photo it is when the
        // save begins.
        onSend(member.userID);
        // The member's userID is sent as fidelioId, the field by which renderMember finds the
        // photo again.
        dispatch(
          securityPhotosActions.setSecurityPhotoAction({
            base64Image,
            emailAddress,
            fidelioId: member.userID,
            fullName: nameOf(member),
            shipCode: member.shipCode,
          }),
        );
      },
      reason => logApp('No security photo was taken', reason),
    );

  // Buttons are counted from 1, so 1 gives SOURCES[0], the camera, and 2 gives the library. A
  // number without a source, such as 0, just closes the drawer.
  const answer = (button: number) => {
    const source = SOURCES[button - 1];
    if (selected && source) addPhoto(selected, source.sourceType);
    // The member was passed to addPhoto as an argument, so clearing the selection does not disturb
    // a picture still being taken.
    setSelected(undefined);
  };

  const renderMember = ({ item: member }: { item: PartyMember }) => {
    // The last entry with an image wins. If a member has a first picture, a second one and then an
    // entry without an image, the second is shown.
    const photo = photos.findLast(({ fidelioId, base64Image }) => fidelioId === member.userID && base64Image);
    // When sentFor comes to match, the ref changes from undefined to a function, and React calls
    // it with the button even though that was mounted long before. The check for an empty sentFor
    // keeps a member without a userID from matching when nothing has been sent.
    return (
      <MemberButton
        ref={sentFor && sentFor === member.userID ? takeFocusFromAround : undefined}
        type="button"
        onClick={() => setSelected(member)}
      >
        <Portrait>
          {photo && (
            <img
              src={`data:image/jpeg;base64,${photo.base64Image}`}
              alt={formatMessage(messages.securityPhoto)}
              draggable={false}
            />
          )}
          <Icons.Photo />
        </Portrait>
        <Body2 component="span" color="secondary">
          {nameOf(member)}
        </Body2>
      </MemberButton>
    );
  };

  // The drawer's buttons are built from SOURCES, so the numbers that answer receives keep fitting
  // the list when it is changed.
  return (
    <Party ref={keepFocusNearby}>
      <HorizontalScroll data={party} uniqueProp="userID" renderItem={renderMember} />
      <ModalDrawer
        open={selected !== undefined}
        position={DRAWER_POSITIONS.BOTTOM}
        title={formatMessage(messages.addSecurityPhoto)}
        buttons={SOURCES.map(({ label }) => ({
          label: formatMessage(label),
          kind: BUTTON_KINDS.PRIMARY_CTA,
        }))}
        onButtonPress={answer}
      />
    </Party>
  );
};
