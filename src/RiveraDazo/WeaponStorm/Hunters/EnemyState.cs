/*
 * A hunter's stages; None is the default, so his first switch to Idle counts.
 */
namespace WeaponStormEnter;

public enum EnemyState { None, Idle, ChasePlayer, HitFly, Attack, Dead }
