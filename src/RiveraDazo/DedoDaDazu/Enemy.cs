/*
 * Sets up the red side's unit: its team, a red number, and a log line and sound when it fails.
 */
namespace DedoDaDazu;

/// <summary>The giant.</summary>
public class Enemy : Character
{
    public override void Start()
    {
        base.Start();
        SetTeam(Team.Red);
        propBase.atkText.color = new Color(1, 0, 0);
        onFail += () =>
        {
            Log.Info("敌人死亡");
            GameManager.PlaySound("EnemyDie");
        };
    }
}
