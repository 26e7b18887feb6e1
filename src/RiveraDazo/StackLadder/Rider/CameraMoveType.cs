/*
 * Tells CameraCtrl whether to follow the rider or circle a point.
 */
namespace StackLadderEnter;

public enum CameraMoveType { Follow, Rot }
