using LastPiecesEnter;
using vusk;
using Xunit;

namespace Games.Tests;

public class LastPiecesTests : ClientTest
{
    static global::LastPiecesEnter.LastPiecesEnter game => global::LastPiecesEnter.LastPiecesEnter.Instance;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    bool? Play(int level, Func<Vector3?> aim, string record = null, int shaking = 2)
    {
        var gunner = new TowerGunner(host, hand, shaking);
        return Play("lastpieces", level, () => gunner.Move(aim), record, seconds: 60);
    }

    static Vector3? Best() => TowerGunner.Choose([.. TowerGunner.standing]);

    /// <summary>In one of three tries, each with a hand that misses otherwise.</summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void Whoever_picks_his_targets_wins(int level) =>
        Assert.Contains([2, 3, 4], shaking => Play(level, Best, level == 1 ? "lastpieces-win" : null, shaking) == true);

    /// <summary>Touches without a drag, and the same shot at the tower's foot or middle again and again.</summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void One_repeated_move_does_not(int level)
    {
        Assert.False(Play(level, () => null, level == 1 ? "lastpieces-loss" : null));
        foreach (float height in new[] { 33f, 45f }) Assert.False(Play(level, () => new Vector3(0, height, -190), shaking: 0));
    }
}
