namespace Games.Tests;

public class RovoviZuzeTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 20)]
    public void Whoever_carries_and_builds_wins(int level)
    {
        float start = Clock.time;
        bool? won = Play("rovovizuze", level, new BridgeRunner().Touch, level == 1 ? "rovovizuze-win" : null);
        System.IO.File.AppendAllText("/tmp/br/times.txt", $"level {level}: {won} {Clock.time - start:0}\n");
        Assert.True(won);
    }
}
