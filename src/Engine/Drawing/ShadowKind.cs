/*
 * Says which shadows a light throws; SceneLight takes over the sun's.
 */
namespace Engine;

public enum ShadowKind { None = 0, Hard = 1, Soft = 2 }
