/*
 * Gives no order to move: an empty hand sends the bot for bricks, otherwise losing touch with the
 * tower sends it back there.
 */
namespace BrickTower;

/// <summary>Stands at its tower, which takes the bricks.</summary>
public class PuttingDownState(EnemyManager enemyManager) : IState
{
    public void OnEnter() => enemyManager.currState = EnemyState.PuttingDownBrick;

    public void OnUpdate()
    {
        if (enemyManager.CurrBrickNum == 0) enemyManager.TransitionToState(EnemyState.ToPickUpBrick);
        else if (!enemyManager.reachTower) enemyManager.TransitionToState(EnemyState.ToPutDownBrick);
    }

    public void OnExit() { }
}
