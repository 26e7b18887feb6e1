/*
 * Gives HeroLineupResolve conditions and heroes, asks for a team of a given size, and checks the
 * ids it picks or, when it returns null, the indexes of the conditions left unmet.
 */
using Ostrel.Script;

namespace Battle.Tests.Core;

public class HeroLineupTests
{
    /// <summary>
    /// Rows are kind:value for conditions, and an id with three values for heroes. Hero 13 alone
    /// meets 1:2, 2:3 and 3:5 with 2, 3 and 6, so the third kind is a minimum. Hero 7 has only 3
    /// there, which leaves the condition at index 1 unmet.
    /// </summary>
    [Theory]
    [InlineData("1:2 2:3 3:5", "11:2:1:3 12:1:3:5 13:2:3:6", 2, "12 11", "")]
    [InlineData("1:2 2:3 3:5", "11:2:1:3 12:1:3:5 13:2:3:6", 1, "13", "")]
    [InlineData("1:2 2:3 3:5", "11:2:1:3 12:1:3:5 13:2:3:6", 3, "12 11 13", "")]
    [InlineData("", "4:1:1:1 5:1:1:1 6:1:1:1", 2, "4 5", "")]
    [InlineData("1:2 3:5", "7:2:1:3", 1, null, "1")]
    [InlineData("4:1", "7:2:1:3", 1, null, "0")]
    public void Heroes_meet_all_conditions_together_or_it_says_what_is_unmet(string conditions, string heroes, int size, string expected, string unmet)
    {
        static IEnumerable<int[]> Rows(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(row => row.Split(':').Select(int.Parse).ToArray());
        var solver = new HeroLineupResolve();
        foreach (int[] c in Rows(conditions)) solver.AddCondition(c[0], c[1]);
        foreach (int[] h in Rows(heroes)) solver.AddHero(h[0], h[1], h[2], h[3]);
        List<int> found = solver.Resolve(size);
        Assert.Equal(expected, found is null ? null : string.Join(" ", found));
        Assert.Equal(unmet, string.Join(" ", solver.GetFinalConditionResult()));
    }

    [Fact]
    public void Among_very_many_heroes_it_is_soon_clear_that_a_condition_cannot_be_met()
    {
        var solver = new HeroLineupResolve();
        for (int faction = 1; faction <= 5; faction++) solver.AddCondition(1, faction);
        solver.AddCondition(3, 9);
        // No third value reaches 9. Trying each six of 300 would mean nearly a million million
        // teams, so the search has to see this sooner.
        for (int i = 0; i < 300; i++) solver.AddHero(i, 1 + i % 5, 1, 5);
        Assert.Null(solver.Resolve(6));
        Assert.Equal([5], solver.GetFinalConditionResult());
    }
}
