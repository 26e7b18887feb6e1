/*
 * Hands the boss to BossDead when the last hit has landed.
 */
namespace RiveraDazo.Kits.Teleport;

public class EnemyBossDead(EnemyBossBase boss) : State
{
    public override void OnEnter() => boss.BossDead();
}
