using RiveraDazo.Kits.Teleport;

namespace Games.Tests;

/// <summary>Both games whose hero follows his weapon.</summary>
public class TeleportTests : ClientTest
{
    [Theory]
    [MemberData(nameof(Levels), 15)]
    public void Who_throws_and_follows_wins_the_town_within_three_tries(int level) =>
        Assert.Contains(Enumerable.Range(1, 3), luck => Play("duziravodidedi", level, new KnifeJumper(luck).Touch, record: level == 1 && luck == 1 ? "duziravodidedi-win" : null, luck, seconds: 90) == true);
}
