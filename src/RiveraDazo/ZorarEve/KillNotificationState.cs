/*
 * A kill line passes through these in order; Recycle acts only on a showing one.
 */
namespace ZorarEve;

public enum KillNotificationState { showing, recycling, hiding }
