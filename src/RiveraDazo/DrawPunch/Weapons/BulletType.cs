/*
 * Names the kinds of shot, from which BulletMgr builds template names such as "bullet_Arrow".
 */
namespace DrawPunchEnter;

public enum BulletType { None, Gun, Arrow, Cannon }
