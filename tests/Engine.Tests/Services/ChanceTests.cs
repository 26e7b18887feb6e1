/*
 * Checks the ranges of the random numbers and that restoring a saved state replays the same
 * sequence.
 */
namespace Engine.Tests;

public class ChanceTests
{
    [Fact]
    public void Random_numbers_stay_in_their_range_and_can_be_played_again()
    {
        Assert.Equal(0, Chance.Range(0, 0));
        Chance.State state = Chance.state;
        int[] first = Enumerable.Range(0, 1000).Select(_ => Chance.Range(-2, 3)).ToArray();
        // The upper bound is excluded: Range(-2, 3) gives five values, and a thousand draws make
        // missing one practically impossible.
        Assert.Equal([-2, -1, 0, 1, 2], first.Distinct().Order());
        Chance.state = state;
        Assert.Equal(first, Enumerable.Range(0, 1000).Select(_ => Chance.Range(-2, 3)));
        Assert.All(Enumerable.Range(0, 1000), _ => Assert.True(Chance.insideUnitSphere.magnitude <= 1.0001f && Chance.insideUnitCircle.magnitude <= 1.0001f));
        Assert.InRange(Chance.onUnitSphere.magnitude, 0.999f, 1.001f);
    }
}
