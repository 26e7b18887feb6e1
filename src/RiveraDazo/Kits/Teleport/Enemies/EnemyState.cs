/*
 * Names a guard's states; Begin makes a state object for each.
 */
namespace RiveraDazo.Kits.Teleport;

public enum EnemyState { Idle, Walk, Attack, Die, Ready }
