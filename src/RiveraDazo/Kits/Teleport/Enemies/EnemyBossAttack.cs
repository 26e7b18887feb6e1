/*
 * Starts the boss's attack and restarts the timer that its end waits for.
 */
namespace RiveraDazo.Kits.Teleport;

public class EnemyBossAttack(EnemyBossBase boss, EnemyBossStateMachine machine) : State
{
    public override void OnEnter()
    {
        boss.AttackPlayer();
        machine.ResetTimer();
    }
}
