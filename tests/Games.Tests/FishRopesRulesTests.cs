using RiveraDazo.ZadeDud;

namespace Games.Tests;

/// <summary>Where a fish swims between ropes, and which walls stand around its channels.</summary>
public class FishRopesRulesTests
{
    /// <summary>Points on the grid: one for each "." of the rows, the first of which is at the top. Places are in cells from the lower left.</summary>
    static RopeGrid Grid(string[] rows, params (float, float, float, float)[] ropes) =>
        new([.. rows.Reverse().SelectMany((row, y) => row.Index().Where(cell => cell.Item == '.').Select(cell => At(cell.Index, y)))])
        {
            ropes = [.. ropes.Select(r => (At(r.Item1, r.Item2), At(r.Item3, r.Item4)))],
        };

    static Vector2 At(float x, float y) => new(x / 2, y / 2);
    static string Text(IEnumerable<Vector2> route) => route is null ? "none" : string.Join(" ", route.Select(p => $"{p.x * 2}{p.y * 2}"));

    [Theory]
    [InlineData(0, 0, 2, 0, 1, -1, 1, 1, 1)]
    [InlineData(0, 0, 2, 0, 2, -1, 2, 1, 1)]    // touches its end
    [InlineData(0, 0, 2, 0, 3, -1, 3, 1, -1)]   // only the lines meet
    [InlineData(0, 0, 2, 0, 1, 0, 3, 0, 0)]     // on one line
    [InlineData(1, 1, 1, 1, 0, 0, 2, 2, 0)]     // no length
    public void Stretches_cross_touch_or_miss(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, int expected) =>
        Assert.Equal(expected, RopeGrid.GetIntersection(new(ax, ay), new(bx, by), new(cx, cy), new(dx, dy), out _));

    static readonly string[] fork = ["..#..", "#.#.#", "....."];

    [Fact]
    public void The_first_swim_takes_the_longest_way_and_stops_before_a_rope()
    {
        Assert.Equal("00 10 20 30 31 32 42", Text(Grid(fork).FirstSwim(At(0, 0))));
        Assert.Equal("00 10 11 12 02", Text(Grid(fork, (2, -1, 2, 1)).FirstSwim(At(0, 0))));
        Assert.Equal("", Text(Grid(fork, (1, -1, 1, 1)).FirstSwim(At(0, 0))));
        // Of equal ways the straight one wins.
        Assert.Equal("01 11 21 31", Text(Grid(["#.##", "....", "#.##"]).FirstSwim(At(0, 1))));
    }

    [Fact]
    public void A_goal_behind_a_rope_gives_the_longest_way_instead()
    {
        Assert.Equal(("00 10 11 12", true), Told(Grid(fork).Towards(At(0, 0), At(1, 2))));
        Assert.Equal(("00 10 20 30 31 32 42", false), Told(Grid(fork, (0, 1, 2, 1)).Towards(At(0, 0), At(1, 2))));
        Assert.Equal(("none", false), Told(Grid(fork).Towards(At(0, 0), At(9, 9))));

        static (string, bool) Told((List<Vector2> route, bool reached) way) => (Text(way.route), way.reached);
    }

    [Fact]
    public void What_comes_into_view_draws_him_if_a_way_leads_there()
    {
        RopeGrid before = Grid(fork, (1, -1, 1, 1), (2, 2, 0, 2)), after = Grid(fork, (1, 1, 2, 1), (2, 2, 0, 2));
        bool WasHidden(Vector2 p) => !p.Equals(At(0, 0)) && !before.CanPass(At(0, 0), p);
        Assert.Null(before.NextSwim(At(0, 0), WasHidden));
        Assert.Equal("00 10 10 20 30 31 32 42", Text(after.NextSwim(At(0, 0), WasHidden)));
        // An open exit draws him however long he has seen it.
        Assert.Equal("00 10 11 12", Text(Grid(fork).NextSwim(At(0, 0), _ => false, At(1, 2))));
        Assert.Null(Grid(fork, (0, 1, 2, 1)).NextSwim(At(0, 0), _ => false, At(1, 2)));
        // The upper left can be seen over the wall, but a rope holds the way there.
        RopeGrid island = Grid(["..", "##", ".."]);
        Assert.Null(island.NextSwim(At(0, 0), p => p.y > 0));
    }

    [Fact]
    public void Walls_turn_with_their_channel_and_stay_thin_between_two()
    {
        Func<int, int> one = _ => 0;
        var bend = new Walls([(At(0, 0), At(4, 0)), (At(4, 0), At(4, 4))]);
        WallPiece[] pieces = [.. bend.Find(run => run.Divide(one))];
        Assert.Equal(10, bend.points.Count);
        Assert.Equal(["dl", "dr", "lu", "ur"], pieces.Select(p => p.type).Where(type => type is not ("lr" or "du")).Distinct().Order());
        Assert.Equal(pieces.Length, pieces.Select(p => p.place).Distinct().Count());

        // Two channels with one row of points between them.
        pieces = [.. new Walls([(At(0, 0), At(4, 0)), (At(0, 2), At(4, 2))]).Find(run => run.Divide(one))];
        Assert.Equal(["du01", "du01", "du01", "du01"], pieces.Where(p => p.height < 1 && p.place.x is > 0 and < 2).Select(p => p.skin));

        int left = 3;
        WallPiece[] cut = [.. new Walls([(At(0, 0), At(6, 0))]).Find(run => run.Divide(_ => left = (left + 1) % 4))];
        Assert.Equal(2 * 9 + 2 * 3, cut.Sum(p => p.width) - 0);
    }
}
