namespace Ostrel.Battle;

/// <summary>A move to a place of the stage, as scripts note it down.</summary>
[ScriptSlots]
public class BattleActorMoveAttackCfg
{
    public int targetLayoutPos;
    public MoveAttackConfig moveAttackConfig;
}
