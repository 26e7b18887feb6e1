/*
 * Checks the calculations behind the ball chain by calling them directly: smoothing and walking a
 * path, turning a wave into tokens, and choosing praise for a hit. No level is opened, so inputs
 * are plain points and numbers, and the draws by chance are seeded first.
 */
using vuskPimzoZadiEnter;

namespace Games.Tests;

/// <summary>Ball chain: paths, waves and praise, without a scene.</summary>
public class PimzoZumaRuleTests
{
    [Fact]
    public void Paths_run_through_their_nodes_and_can_be_measured()
    {
        List<Vector3> line = Paths.Smooth([new(0, 0, 0), new(2, 0, 0), new(4, 0, 0)]);
        Assert.Equal(25, line.Count);
        // The smoothed line begins a little past the first node but ends exactly on the last one.
        Assert.True(line[0].x > 0);
        Assert.Equal(new Vector3(4, 0, 0), line[^1]);
        Assert.Equal([new Vector3(1, 2, 0)], Paths.Smooth([new(1, 2, 0)]));

        // A closed one comes round without a corner.
        List<Vector3> ring = Paths.Smooth([new(1, 0, 0), new(0, 1, 0), new(-1, 0, 0), new(0, -1, 0), new(1, 0, 0)]);
        Assert.True(ring[0].x > 0.9f && ring[0].y > 0 && ring[^2].y < 0);

        // Point i lies at x = i, so a walk of 2.5 from 4.5 ends at 7. The index stays at 6, the
        // start of the stretch on which that point lies.
        List<Vector3> straight = [.. Enumerable.Range(0, 11).Select(i => new Vector3(i, 0, 0))];
        var marker = new Vector3(4.5f, 0, 0);
        Assert.Equal(new Vector3(7, 0, 0), PathWalk.Point(straight, marker, 4, 1, 2.5f, out int ahead));
        Assert.Equal(new Vector3(2.2f, 0, 0), PathWalk.Point(straight, marker, 4, -1, 2.3f, out int behind));
        Assert.Equal((6, 2), (ahead, behind));
        // Going back 4.6 from 4.5 would pass the beginning of the path, and the answer is null
        // instead of a clamped point.
        Assert.Null(PathWalk.Point(straight, marker, 4, -1, 4.6f, out _));
        Assert.Equal(3.3f, PathWalk.Distance(straight, new Vector3(2.2f, 0, 0), 2, new Vector3(5.5f, 0, 0), 5), 4);
    }

    [Fact]
    public void Waves_by_chance_have_what_they_promise()
    {
        Chance.Seed(3);
        List<string> tokens = SphereController.Tokens(new Attack { ballFrom = 10, ballTo = 10, numHidden = 2, numBlack = 1, numIce = 3 });
        // Ten balls and the closing "p" make 11 tokens. Two hidden, one black and three iced balls
        // leave 10 - 6 = 4 plain ones, written as "-".
        Assert.Equal((11, 2, 1, 3, 4, "p"), (tokens.Count, tokens.Count(t => t == "h"), tokens.Count(t => t == "b"), tokens.Count(t => t[0] == 'i'), tokens.Count(t => t == "-"), tokens[^1]));
        Assert.Equal(["1", "2i1", "p"], SphereController.Tokens(new Attack { listBalls = " 1  2i1 " }));

        Sphere.Type[] colors = [.. Enumerable.Range(0, 400).Select(_ => SphereController.GetNormalRandom(100000, 2))];
        // Two equal colours in a row are allowed, a third is not.
        for (int i = 2; i < colors.Length; i++) Assert.False(colors[i] == colors[i - 1] && colors[i] == colors[i - 2]);
    }

    /// <summary>
    /// Twelve balls earn 8000 with a run of 1 but only 500 with a run of 5, so the result is not
    /// the better of two rewards, and the order of the rules matters.
    /// </summary>
    [Theory]
    [InlineData(1, 3, null, 0)]
    [InlineData(3, 3, Compliment.Type.Threehit, 0)]
    [InlineData(4, 4, Compliment.Type.Fourhit, 0)]
    [InlineData(1, 5, Compliment.Type.GoodJob, 500)]
    [InlineData(5, 12, Compliment.Type.GoodJob, 500)]
    [InlineData(1, 12, Compliment.Type.Awesome, 8000)]
    [InlineData(7, 3, Compliment.Type.Great, 2000)]
    public void Praise_follows_the_first_rule_that_fits(int run, int balls, Compliment.Type? type, int bonus) => Assert.Equal((type, bonus), MainController.Praise(run, balls));
}
