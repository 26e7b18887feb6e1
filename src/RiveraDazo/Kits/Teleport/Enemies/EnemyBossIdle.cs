namespace RiveraDazo.Kits.Teleport;

/// <summary>Only now he can be hurt again.</summary>
public class EnemyBossIdle(EnemyBossBase boss, EnemyBossStateMachine machine) : State
{
    public override void OnEnter()
    {
        machine.ResetTimer();
        machine.canHurt = true;
        boss.IdleState();
    }
}
