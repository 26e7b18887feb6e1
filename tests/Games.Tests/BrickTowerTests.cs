using BrickTower;
using Xunit;

namespace Games.Tests;

public class BrickTowerTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 20)]
    public void Somebody_with_a_shaky_hand_wins(int level)
    {
        var carrier = new BrickCarrier(level);
        bool? won = Play("bricktower", level, frame =>
        {
            if (frame % 600 == 0 && TempGameManager.Instance != null) Say(frame);
            return carrier.Touch(frame);
        }, level == 1 ? "bricktower-win" : null, seconds: 300);
        System.IO.File.AppendAllText("/tmp/bt.log", "=== level " + level + " " + won + " " + (TempGameManager.Instance == null ? "" : "") + "\n");
        Say(0);
        Assert.True(won);
    }

    [Theory, MemberData(nameof(Levels), 1)]
    public void Who_runs_round_a_rivals_tower_loses(int level)
    {
        var visitor = new BrickCarrier(1);
        Assert.False(Play("bricktower", level, visitor.Visit, level == 1 ? "bricktower-loss" : null, seconds: 300));
    }

    void Say(int frame) =>
        System.IO.File.AppendAllText("/tmp/bt.log", frame / 60 + " s: life " + TempGameManager.Instance.player.playerHealth + " carries " + TempGameManager.Instance.player.CurrBrickNum + " towers " + string.Join(" ", FindObjects<Tower>().Select(t => t.tag + ":" + t.towerLevel + "/" + t.currBrickNum)) + " bots " +
            string.Join(" ", TempGameManager.Instance.activeEnemies.Select(e => e.GetComponent<EnemyManager>()).Select(e => e.enemyHealth + "(" + e.CurrBrickNum + e.currState + e.transform.position + ")")) + "\n");
}
