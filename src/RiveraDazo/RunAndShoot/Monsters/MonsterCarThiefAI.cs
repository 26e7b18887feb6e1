namespace RunAndShootEnter;

/// <summary>A car that flees when it is shot, then waits.</summary>
public class MonsterCarThiefAI : AbstractMonsterAI
{
    public override void EndAccelerate() => Rest();
}
