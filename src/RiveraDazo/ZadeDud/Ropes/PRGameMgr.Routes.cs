using System.Collections;
using RiveraDazo.Kits;

namespace RiveraDazo.ZadeDud;

public partial class PRGameMgr
{
    /// <summary>Looking ahead: so many positions a frame, and when it gives up.</summary>
    const int AtOnce = 20, Enough = 6000;
    RunningTask looking;

    Vector2 playerPos => player.transform.position;

    public void UpdateFinderState() => _pathFinder.UpdateAllPathCanPass(playerPos);

    /// <summary>The player's first swim.</summary>
    public List<Vector2> InitMove(out bool found)
    {
        List<Vector2> route = _pathFinder.grid.FirstSwim(playerPos);
        found = route.Count > 0;
        return route;
    }

    /// <summary>Where he swims after a rope has moved.</summary>
    public List<Vector2> GetCurrentPath(out bool found)
    {
        List<Vector2> route = _pathFinder.grid.NextSwim(playerPos, _pathFinder.WasHidden, EndPos);
        found = route is not null;
        return route;
    }

    /// <summary>Shows where he would swim if this end hung there.</summary>
    public void Foresee(PRSingleHandle end, PRSingleNode peg) => way.Show(WayWith(end, peg));

    /// <summary>Where he would swim then; null when he would stay.</summary>
    public List<Vector2> WayWith(PRSingleHandle end, PRSingleNode peg)
    {
        PRSingleNode before = end.linkedFrontNode;
        end.linkedFrontNode = peg;
        List<Vector2> route = Taken(GetCurrentPath(out _));
        end.linkedFrontNode = before;
        return route;
    }

    /// <summary>One that leads through the start he does not take.</summary>
    List<Vector2> Taken(List<Vector2> route) => route?.Exists(p => p == StartPos && p != playerPos) == true ? null : route;

    public void ShowWay(List<Vector2> route) => way.Show(Taken(route));

    /// <returns>Whether the way leads to the end.</returns>
    public bool GetPathForEnemy(Vector2 start, Vector2 end, out List<Vector2> positions)
    {
        (List<Vector2> route, bool reached) = _pathFinder.grid.Towards(start, end);
        positions = route ?? [];
        return reached;
    }

    /// <summary>The level as it is now.</summary>
    public RopePuzzle Puzzle(out RopePuzzle.State now)
    {
        List<PRSingleHandle> ends = [.. _pathFinder.handlePairs.SelectMany(rope => new[] { rope.Item1, rope.Item2 })];
        PRSingleNode[] pegs = [.. nodeList.Where(peg => peg.gameObject.activeSelf)];
        PRBaseFish[] fish = [.. enemyList.Where(one => one.isAlive && one != boss)];
        BubbleAddItem[] pickups = level.GetComponentsInChildren<BubbleAddItem>();
        Vector2[] points = [.. _pathFinder.nodeDict.Keys];
        Vector2 Nearest(Vector2 place) => points.MinBy(p => Vector2.Distance(p, place));
        var puzzle = new RopePuzzle
        {
            points = points,
            pegs = [.. pegs.Select(peg => peg.Pos)],
            fish = [.. fish.Select(one => new RopePuzzle.Fish(Nearest(one.transform.position), one.GetCurrentFight(),
                one.TryGetComponent(out PRPatrol patrol) ? [patrol.startPos, patrol.endPos] : one.TryGetComponent(out PRHurting hurting) ? [hurting.endPos] : []))],
            pickups = [.. pickups.Select(one => new RopePuzzle.Pickup(one.transform.position, one.type, one.Count))],
            start = StartPos,
            exit = EndPos,
            bossPlaces = [.. bossPosList],
            boss = boss == null ? 0 : boss.GetCurrentFight(),
        };
        now = puzzle.At(playerPos, player.GetCurrentFight(), [.. pegs.Select(peg => peg.linkedHandleList.ConvertAll(ends.IndexOf).ToArray())], p => !_pathFinder.WasHidden(p));
        return puzzle;
    }

    /// <summary>Some moves spoil a level for good. Then the way out pulses.</summary>
    public void LookAhead()
    {
        looking?.Stop();
        if (!isProgressFinish && !isEnterBoss) looking = StartTask(Look());
    }

    IEnumerator Look()
    {
        RopePuzzle puzzle = Puzzle(out RopePuzzle.State now);
        // Who lurks may always be slipped past.
        puzzle.isDaring = true;
        foreach ((int i, RopePuzzle.State state) in puzzle.Explore(now).Index())
        {
            if (state.isWon == true || i > Enough) yield break;
            if (i % AtOnce == AtOnce - 1) yield return null;
        }
        AgainButton.Remind();
    }
}
