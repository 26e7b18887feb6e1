using RiveraDazo.TableFootball;
using vusk;

namespace Games.Tests;

public class TableFootballTests : ClientTest
{
    static TableFootballEnter entry => TableFootballEnter.Instance;

    void Open(int level)
    {
        scripts.Run("require('hub').play('tablefootball', " + level + ")");
        Until("the table", () => entry.State() == GAME_STATE.PLAYING, frameSeconds: 0);
    }

    [Theory]
    [MemberData(nameof(all))]
    public void Survey(int level)
    {
        var told = "";
        for (int seed = 0; seed < 3; seed++)
        {
            Open(level);
            Chance.Seed(seed);
            var hand = new TableFootballHand(() => host.Step(), new Random(seed));
            int frames = 0;
            while (entry.State() == GAME_STATE.PLAYING && frames++ < 2500) hand.Play(4);
            told += " " + entry.state.ToString()[0] + " " + entry.reached + "/" + entry.goal;
            scripts.Run("require('hub').back()");
            host.Step(3);
        }
        System.IO.File.AppendAllText("/tmp/fb-survey.txt", level + ":" + told + " errors " + string.Join("|", errors.Take(3)) + "\n");
    }

    public static TheoryData<int> all => [1, 2, 3, 5, 8, 12, 16];
}
