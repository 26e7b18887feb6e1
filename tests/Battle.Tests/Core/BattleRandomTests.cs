/*
 * Checks that draws from BattleRandom stay inside their limits, and that loading a saved play
 * state brings the same sequence again.
 */
using Ostrel.Battle;

namespace Battle.Tests.Core;

public class BattleRandomTests
{
    [Fact]
    public void Draws_keep_their_limits_and_come_again_after_loading()
    {
        var random = new BattleRandom(-1);
        int[] Ten() => [.. Enumerable.Range(0, 10).Select(_ => random.Range(0, 1000))];

        random.SavePlayState();
        int[] first = Ten();
        random.LoadPlayState();
        Assert.Equal(5, random.Range(5, 5)); // Draws nothing.
        Assert.Equal(first, Ten());
        Assert.Equal([0, 1, 2], Enumerable.Range(0, 100).Select(_ => random.Range(0, 3)).Distinct().Order());
        // With the limits swapped the second one is still left out: from 3 down to 0 gives 3, 2
        // and 1.
        Assert.Equal([1, 2, 3], Enumerable.Range(0, 100).Select(_ => random.Range(3, 0)).Distinct().Order());
        Assert.InRange(random.Range(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1);
    }
}
