using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.EatFish;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>Who eats in the right order grows large enough for the boss; who does not is eaten.</summary>
public class FishHuntTests : ClientTest
{
    const int Count = 10;

    static EatFishGameMgr referee => (EatFishGameMgr)VorqGame.GetMgr<ZadeDudGameMgr>();
    static CEatFishFish player => referee.player;

    [Theory, MemberData(nameof(Levels), Count)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("fishhunt", level, new HuntSwimmer().Touch, record: level == 1 ? "fishhunt-win" : null), "he has " + VorqGame.Instance.reached + " of " + VorqGame.Instance.goal);

    [Theory, MemberData(nameof(Levels), Count)]
    public void Sweep(int level)
    {
        string text = "";
        for (int luck = 1; luck <= 4; luck++)
        {
            var bot = new HuntSwimmer(luck: luck);
            text += Play("fishhunt", level, bot.Touch) + " " + VorqGame.Instance.reached + "/" + VorqGame.Instance.goal + " " + bot.note + "\n   ";
        }
        text += " greedy " + Play("fishhunt", level, new HuntSwimmer(isGreedy: true).Touch) + " " + VorqGame.Instance.reached;
        System.IO.File.AppendAllText("/tmp/sweep.txt", level + ": " + text + "\n");
    }
}
