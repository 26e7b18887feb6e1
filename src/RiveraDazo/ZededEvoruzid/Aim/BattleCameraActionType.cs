/*
 * Decides what ApplyByActionItem writes to the camera, and how PlayAction prepares it.
 */
namespace ZizedOzoziru.QoppGame;

public enum BattleCameraActionType { Position, Angles, Scale, Field, Shake }
