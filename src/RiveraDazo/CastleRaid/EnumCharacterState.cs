/*
 * States that GrassEnemy.ChangeState turns into animator flags; eDie also ends the foe.
 */
namespace CastleRaid;

public enum EnumCharacterState
{
    eIdle = 0,
    eWalk = 1,
    eAttack = 2,
    eDie = 3,
}
