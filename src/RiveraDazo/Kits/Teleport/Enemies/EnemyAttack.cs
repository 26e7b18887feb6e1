/*
 * Starts the attack clip and restarts the timer that HasStruck reads.
 */
namespace RiveraDazo.Kits.Teleport;

public class EnemyAttack(EnemyBase enemy) : State
{
    public override void OnEnter()
    {
        enemy.EnemyAttack();
        enemy.enemyStateMachine.ResetTimer();
    }
}
