using RiveraDazo.Kits;
using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>The right rope at the right time leads him to the exit, or to a boss whom he can eat.</summary>
public class FishRopesTests : ClientTest
{
    const int Count = 11;

    static PRGameMgr referee => VorqGame.GetMgr<ZadeDudGameMgr>() as PRGameMgr;
    static PRBaseFish player => referee.player;
    static bool isResting => referee != null && player != null && !referee.isProgressFinish && referee.nodeList.Exists(peg => peg.isOn);

    readonly System.Random chance = new(5);

    /// <summary>On the screen, as well as a hand hits it.</summary>
    Vector2 Near(Vector2 place)
    {
        Vector2 point = VorqGame.GetMgr<CameraMgr>().mainCam.WorldToScreenPoint(place);
        return point + new Vector2((float)chance.NextDouble() - 0.5f, (float)chance.NextDouble() - 0.5f) * 50;
    }

    void Pull(Vector2 from, Vector2 to, Func<bool> isTime = null)
    {
        hand.Press(Near(from));
        host.Step(2);
        Vector2 goal = Near(to);
        for (int i = 1; i <= 10; i++)
        {
            hand.Move(Vector2.Lerp(Near(from), goal, i / 10f));
            host.Step();
        }
        for (int i = 0; i < 1800 && isTime?.Invoke() == false; i++) host.Step();
        hand.Lift();
        host.Step(2);
    }

    /// <summary>Looks for the shortest way to win, and takes its first step.</summary>
    void Think()
    {
        host.Step(20);
        if (!isResting) return;
        RopePuzzle puzzle = referee.Puzzle(out RopePuzzle.State now);
        RopePuzzle.State won = puzzle.Explore(now).Take(60000).FirstOrDefault(state => state.isWon == true);
        Assert.True(won is not null, "he cannot win any more; he is at " + now.player + " with " + now.fight);
        RopePuzzle.State next = won.Course().First();
        PRBaseFish[] others = [.. referee.enemyList.Where(fish => fish.isAlive && fish != referee.boss)];
        Pull(puzzle.pegs[next.from], puzzle.pegs[next.to], () => puzzle.IsTime(next, [.. others.Select(fish => puzzle.points.MinBy(p => Vector2.Distance(p, fish.transform.position)))]));
    }

    void Swim(int level)
    {
        Open("fishropes", level);
        Until("his first swim", () => isResting);
    }

    [Theory, MemberData(nameof(Levels), Count)]
    public void A_player_who_thinks_wins(int level) => Assert.True(Play("fishropes", level, Think, record: level == 2 ? "fishropes-win" : null), "he has " + VorqGame.Instance.reached);
}
