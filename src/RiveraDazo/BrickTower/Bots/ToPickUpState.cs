namespace BrickTower;

/// <summary>Runs from brick to brick until it carries enough.</summary>
public class ToPickUpState(EnemyManager enemyManager) : IState
{
    public void OnEnter() => enemyManager.currState = EnemyState.ToPickUpBrick;

    public void OnUpdate()
    {
        if (enemyManager.CurrBrickNum > enemyManager.maxBrickCarry) enemyManager.TransitionToState(EnemyState.ToPutDownBrick);
        // Kept: a last step, in the same frame.
        enemyManager.GOTO_TargetBrick?.Invoke();
    }

    public void OnExit() { }
}
