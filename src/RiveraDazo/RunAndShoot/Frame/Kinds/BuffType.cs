/*
 * Numbers the buffs 1 to 5 by order, so inserting one shifts those after it.
 */
namespace RunAndShootEnter;

public enum BuffType { FireHurt = 1, FireBall, ShockWave, ThreeBullet, AddShootSpeed }
