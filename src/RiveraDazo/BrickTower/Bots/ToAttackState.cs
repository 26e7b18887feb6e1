/*
 * Only marks the bot's state on entry; its steps give no movement or change.
 */
namespace BrickTower;

/// <summary>Kept: no rule leads here.</summary>
public class ToAttackState(EnemyManager enemyManager) : IState
{
    public void OnEnter() => enemyManager.currState = EnemyState.ToAttackPlayer;

    public void OnUpdate() { }

    public void OnExit() { }
}
