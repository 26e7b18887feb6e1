namespace RiveraDazo.Kits.Teleport;

/// <summary>To one end of his ground, and the next time to the other, even if he was stopped on the way.</summary>
public class EnemyWalk(EnemyBase enemy) : State
{
    /// <summary>Metres a second.</summary>
    const float speed = 1;
    Vector3 dir;

    public override void OnEnter()
    {
        enemy.EnemyWalk();
        dir = enemy.enemyStateMachine.CheckDir();
        enemy.ChangeDir(dir);
    }

    public override void OnLogic() => enemy.transform.position += dir * speed * Clock.deltaTime;
    public override void OnExit() => enemy.enemyStateMachine.OnCurrentIndexChanged();
}
