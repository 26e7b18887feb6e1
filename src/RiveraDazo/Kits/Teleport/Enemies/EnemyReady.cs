namespace RiveraDazo.Kits.Teleport;

/// <summary>Draws breath before he strikes.</summary>
public class EnemyReady(EnemyBase enemy) : State
{
    public override void OnEnter() => enemy.enemyStateMachine.ResetTimer();
}
