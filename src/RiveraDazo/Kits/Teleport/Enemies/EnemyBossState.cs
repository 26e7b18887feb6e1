/*
 * Names the boss's states, by which his machine keys and reports them.
 */
namespace RiveraDazo.Kits.Teleport;

public enum EnemyBossState { Idle, Attack, Hurt, Dead }
