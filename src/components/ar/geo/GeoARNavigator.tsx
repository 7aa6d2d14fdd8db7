import {
  Viro3DObject,
  ViroAmbientLight,
  ViroARScene,
  ViroARSceneNavigator,
  ViroDirectionalLight,
  ViroNode,
  ViroText,
  ViroTrackingStateConstants,
} from '@reactvision/react-viro';
import { useRef } from 'react';

import type { GeospatialSession } from '@/rules/placement';

import type { GeoARNavigator as NavigatorType, GeoARProps } from './GeoARNavigator.types';
import { useModelPlacement } from './useModelPlacement';

type SceneProps = { sceneNavigator: GeospatialSession & { viroAppProps: GeoARProps } };

function GeoARSceneInner({ sceneNavigator }: SceneProps) {
  const { modelUrl, title, scale = [1, 1, 1] } = sceneNavigator.viroAppProps;
  const scene = useRef<ViroARScene>(null);
  const getCameraForward = async () =>
    (await scene.current!.getCameraOrientationAsync()).forward as [number, number, number];
  const { position, status, track } = useModelPlacement(
    { ...sceneNavigator, getCameraForward },
    sceneNavigator.viroAppProps,
  );
  return (
    <ViroARScene
      ref={scene}
      onTrackingUpdated={(state) => state === ViroTrackingStateConstants.TRACKING_NORMAL && track()}
    >
      <ViroAmbientLight color="#ffffff" intensity={600} />
      <ViroDirectionalLight
        color="#ffffff"
        direction={[0, -1, -0.5]}
        intensity={800}
        castsShadow
        shadowOpacity={0.4}
      />
      {position ? (
        <ViroNode position={position}>
          <Viro3DObject
            source={{ uri: modelUrl }}
            type="GLB"
            scale={[...scale]}
            rotation={[0, 0, 0]}
            lightReceivingBitMask={3}
            shadowCastingBitMask={2}
          />
          <ViroText
            text={title}
            position={[0, 1.2 * scale[1], 0]}
            width={4}
            outerStroke={{ type: 'Outline', width: 2, color: '#000000' }}
            style={{ fontSize: 10, fontWeight: 'bold', color: '#C8A84E', textAlign: 'center' }}
          />
        </ViroNode>
      ) : (
        <ViroText
          text={status}
          position={[0, 0, -3]}
          width={2}
          style={{ fontSize: 14, color: '#ffffff', textAlign: 'center' }}
        />
      )}
    </ViroARScene>
  );
}

/** The only file that uses the AR library. The position is computed in `rules/placement`. */
export const GeoARNavigator: NavigatorType = (props) => (
  <ViroARSceneNavigator
    style={{ flex: 1 }}
    initialScene={{ scene: GeoARSceneInner as never }}
    viroAppProps={props}
    worldAlignment="GravityAndHeading"
    provider="reactvision"
    autofocus
    hdrEnabled
    pbrEnabled
    bloomEnabled
    shadowsEnabled
  />
);
