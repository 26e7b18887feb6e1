using RiveraDazo.TinyFish;

namespace Games.Tests;

/// <summary>Who eats the small ones and keeps away from the large ones wins; who does not is eaten.</summary>
public class TinyFishTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 10)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("tinyfish", level, new FishEater().Touch, record: level == 1 ? "tinyfish-win" : null), "he has " + TinyFishEnter.Instance.reached + " of " + TinyFishEnter.Instance.goal);

    [Theory, MemberData(nameof(Levels), 10)]
    public void Idle(int level)
    {
        bool? r = Play("tinyfish", level, _ => null, seconds: 180);
        System.IO.File.AppendAllText("/tmp/tf/idle", level + " " + r + " " + Clock.time + " " + TinyFishEnter.Instance.reached + "\n");
    }
    [Theory, MemberData(nameof(Levels), 10)]
    public void Bot(int level)
    {
        for (int luck = 1; luck < 5; luck++) {
        float t = Clock.time;
        bool? r = Play("tinyfish", level, new FishEater().Touch, luck: luck);
        System.IO.File.AppendAllText("/tmp/tf/bot", level + " " + r + " " + (Clock.time - t) + " " + TinyFishEnter.Instance.reached + "/" + TinyFishEnter.Instance.goal + "\n"); }
    }
}
