/*
 * Starts the idle clip and restarts the timer for timed ways out.
 */
namespace RiveraDazo.Kits.Teleport;

public class EnemyIdle(EnemyBase enemy) : State
{
    public override void OnEnter()
    {
        enemy.EnemyIdle();
        enemy.enemyStateMachine.ResetTimer();
    }
}
