using SwordCutRun;

namespace Games.Tests;

public class SwordCutRunTests : ClientTest
{
    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    [Theory, MemberData(nameof(Levels), 2)]
    public void Who_leans_with_the_fruit_wins(int level)
    {
        var player = new Swordsman(new Random(level));
        int length = 0;
        bool? won = Play("swordcutrun", level, frame =>
        {
            length = int.Parse(GameMgr.Instance.levelView.lengthTxt.text);
            return player.Touch(frame);
        }, level == 1 ? "swordcutrun-win" : null);
        Console.WriteLine($"level {level}: {won} {length} after {SwordCutRunEnter.Instance.seconds}");
        Assert.True(won);
    }
}
