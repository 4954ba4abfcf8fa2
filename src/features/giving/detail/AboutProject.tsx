import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DateFormat,
  formatTimestamp,
  NavigationService,
  scaled,
  scaledSize,
  unknownFigure,
} from '@/core';
import {
  CarouselItemEnum,
  Chevron,
  Image,
  LightTheme,
  Row,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import { ProductDescription } from '@/domain/products/ProductDescription';
import { ProductImageCarousel } from '@/domain/products/ProductImageCarousel';
import { FundingBar } from '../FundingBar';
import { type ProjectDetail, writtenFundingOf } from '../project';
import { translate } from '../texts';

const dayOf = (moment: ProjectDetail['startDate']) =>
  typeof moment === 'boolean' ? '' : formatTimestamp(moment, { format: DateFormat.MMMDDYYYY });

/** "Jan 05, 2024 - Mar 31, 2024"; '' where the server tells neither day. */
function timeOf({ startDate, endDate }: ProjectDetail): string {
  const days = [startDate, endDate].map(dayOf);
  return days.some(Boolean) ? days.map((day) => day || unknownFigure).join(' - ') : '';
}

const Fact = ({ icon, children }: { icon: ReactNode; children?: string | null }) =>
  children ? <Row leading={icon} title={children} titleLines={2} style={styles.fact} /> : null;

const openProtocol = ({ protocolUrl }: ProjectDetail) =>
  NavigationService.navigateWithoutAuthentication('protocolScreen', { pdfUrl: protocolUrl ?? '' });

/** All that there is to know of a project. */
export function AboutProject({ project }: { project: ProjectDetail }) {
  const { albumUrls, programName, programLogoUrl } = project;
  const album = (albumUrls ?? []).flatMap((imageUrl) =>
    imageUrl ? [{ type: CarouselItemEnum.IMAGE, imageUrl }] : [],
  );
  return (
    <>
      {album.length ? (
        <ProductImageCarousel
          listContent={album}
          width={scaledSize.deviceWidth}
          height={albumHeight}
          testID="project_details_album"
        />
      ) : (
        <Image
          source={project.bannerUrl ? { uri: project.bannerUrl } : undefined}
          style={styles.banner}
        />
      )}
      <View style={styles.part}>
        <Text variants="h5" role="heading">
          {project.name ?? ''}
        </Text>
        <FundingBar project={project} />
        <Fact icon={withIconResizeHOC(icons.donate, icon)}>{writtenFundingOf(project)}</Fact>
        <Fact icon={withIconResizeHOC(icons.calendar, icon)}>{timeOf(project)}</Fact>
        <Fact icon={withIconResizeHOC(icons.location, icon)}>{project.location}</Fact>
        <Row
          leading={withIconResizeHOC(icons.document, icon)}
          title={translate('quorra.projectDetails.viewProtocol')}
          trailing={<Chevron />}
          onPress={() => openProtocol(project)}
          style={styles.fact}
          testID="project_details_protocol"
        />
      </View>
      {!!programName && (
        <View style={[styles.part, styles.programme]}>
          <Image
            source={programLogoUrl ? { uri: programLogoUrl } : undefined}
            rounded
            style={styles.logo}
          />
          <Text variants="h6" style={styles.name}>
            {programName}
          </Text>
        </View>
      )}
      {(['summary', 'coBenefit'] as const).map(
        (key) =>
          !!project[key] && (
            <View key={key} style={styles.part}>
              <ProductDescription
                title={translate(`quorra.projectDetails.${titles[key]}`)}
                description={project[key]}
                testID={`project_details_${key}`}
              />
            </View>
          ),
      )}
    </>
  );
}

const titles = { summary: 'projectSummary', coBenefit: 'coBenefits' } as const;

const { colors, components, sizes, space } = LightTheme;
const { icons } = components;
const icon = { s: 24 };
const albumHeight = scaledSize.verticalScale(264);
const logoSide = scaled(56);

const styles = StyleSheet.create({
  banner: { width: '100%', height: albumHeight },
  part: {
    gap: scaled(space[3]),
    padding: scaled(sizes.horizontalPadding),
    borderBottomWidth: scaled(space[2]),
    borderBottomColor: colors.gray,
  },
  fact: { gap: scaled(space[3]), minHeight: 32 },
  programme: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: logoSide, height: logoSide },
  name: { flex: 1 },
});
