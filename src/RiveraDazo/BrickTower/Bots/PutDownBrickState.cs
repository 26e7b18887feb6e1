namespace BrickTower;

/// <summary>Carries its bricks home. One who has lost most of them on the way turns round.</summary>
public class PutDownBrickState(EnemyManager enemyManager) : IState
{
    public void OnEnter() => enemyManager.currState = EnemyState.ToPutDownBrick;

    public void OnUpdate()
    {
        if (enemyManager.reachTower) enemyManager.TransitionToState(EnemyState.PuttingDownBrick);
        if (enemyManager.CurrBrickNum < enemyManager.minBrickResist) enemyManager.TransitionToState(EnemyState.ToPickUpBrick);
        enemyManager.GOTO_SelfTower?.Invoke();
    }

    public void OnExit() { }
}
