/*
 * Tests the choice of a stage by its name and the assignment of actors to its places. A side has a
 * front and a back row of three, which makes twelve places, the lower side first. The directory
 * compares the taken places with the descriptors in the names and draws among the best; the
 * descriptor component then maps positions to the places that exist.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests.Stage;

public class LayoutChoiceTests : EngineTest
{
    readonly BattleLayoutDirectory directory = new() { directory = "d", defaultName = "default.prefab" };

    /// <param name="taken">Lower front, lower back, upper front, upper back.</param>
    static bool[] Layout(params int[] taken) => Enumerable.Range(0, 12).Select(i => i % 3 < taken[i / 3]).ToArray();

    /// <summary>
    /// Letter case does not matter, and equal candidates are all returned. S stands for one row
    /// that may be front or back: S3 serves two actors in the back, but S5 is refused when both
    /// rows are taken. If no readable name fits, the readable ones are returned, and if none is
    /// readable, the whole list.
    /// </summary>
    [Theory]
    [InlineData("L_F3B3_F3B3_a L_S3_F3_b L_F2B1_F3_c", 2, 1, 3, 0, "L_F2B1_F3_c")]
    [InlineData("L_F3B3_F3B3_a L_f3b3_f3b3_b", 1, 1, 1, 1, "L_F3B3_F3B3_a L_f3b3_f3b3_b")]
    [InlineData("L_S3_S3_a L_F3B3_F3B3_b", 0, 2, 2, 0, "L_S3_S3_a")]
    [InlineData("L_S5_F3_a L_F3B3_F3B3_b", 1, 1, 1, 0, "L_F3B3_F3B3_b")]
    [InlineData("L_F3B_F3_a L_F3_F3 L_F1_F1_c", 3, 0, 3, 0, "L_F1_F1_c")] // None fits, and two are no names.
    [InlineData("L_F3B_F3_a L_F3_F3", 3, 0, 3, 0, "L_F3B_F3_a L_F3_F3")]
    public void The_stage_with_the_fewest_empty_places_wins(string names, int lowerFront, int lowerBack, int upperFront, int upperBack, string expected)
    {
        directory.names = names.Split(' ').ToList();
        Assert.Equal(expected.Split(' '), directory.GetValidBattleLayout(Layout(lowerFront, lowerBack, upperFront, upperBack)));
    }

    [Fact]
    public void One_draw_of_the_battle_decides_also_over_a_single_candidate()
    {
        directory.names = ["L_F3_F3_a"];
        BattleRandom random = new(5), other = new(5);
        Assert.Equal("d/L_F3_F3_a.prefab", directory.SelectBattleLayout(Layout(1, 0, 1, 0), random));
        other.Range(0, 9);
        // Both generators have the same seed, so they agree here only if the selection consumed
        // exactly one draw, even with nothing to choose.
        Assert.Equal(other.Range(0, 1000), random.Range(0, 1000));
        directory.names.Clear();
        Assert.Equal("default.prefab", directory.SelectBattleLayout(Layout(1, 0, 1, 0), random));
    }

    [Fact]
    public void A_boss_has_the_stages_of_his_number()
    {
        directory.bossNames = ["K_F3B3_8_b", "K_F3B3_7_a"];
        for (int seed = 0; seed < 8; seed++) Assert.Equal("d/K_F3B3_7_a.prefab", directory.SelectBattleBossLayout(Layout(2, 2, 1, 0), 7, new(seed)));
        // No stage carries the number 9, so the draw is among all boss stages; 16 seeds are enough
        // to see both.
        Assert.Equal(2, Enumerable.Range(0, 16).Select(seed => directory.SelectBattleBossLayout(Layout(2, 2, 1, 0), 9, new(seed))).Distinct().Count());
    }

    /// <summary>
    /// The map gives a place index for each position; -1 and indices out of range such as 99 mean
    /// none. In the first case position 2 has no place and takes place 1 from position 1, which is
    /// not taken. In the second nothing is free, so it goes without.
    /// </summary>
    [Theory]
    [InlineData("0 1 -1 3 4 5 6 7 8 9 10 11", "0 2", "0 - 1")]  // The free place serves the actor whom the stage left out.
    [InlineData("0 1 -1 3 4 5 6 7 8 9 10 11", "0 1 2", "0 1 -")]
    [InlineData("2 -1 -1 3 4 5 6 7 8 9 10 11", "1 2", "- - 2")] // At most one moves in each row.
    [InlineData("99 1 2 3 4 5 6 7 8 9 10 11", "1", "- 1 2")]
    public void Actors_get_places_that_the_stage_has(string map, string taken, string expected)
    {
        var places = Enumerable.Range(0, 12).Select(_ => new GameObject("Place").AddComponent<BattleActorNode>()).ToList();
        var descriptor = new GameObject("Stage").AddComponent<BattleLayoutDescriptor>();
        descriptor.nodeMap = map.Split(' ').Select(int.Parse).ToArray();
        int[] positions = taken.Split(' ').Select(int.Parse).ToArray();
        var nodes = new Dictionary<int, BattleActorNode>();
        descriptor.Map(places, Enumerable.Range(0, 12).Select(positions.Contains).ToArray(), nodes);
        Assert.Equal(expected, string.Join(" ", Enumerable.Range(0, 3).Select(i => nodes.TryGetValue(i, out BattleActorNode node) ? places.IndexOf(node).ToString() : "-")));
        // A node must also know the position it serves, which can differ from its index among the
        // places.
        Assert.All(nodes, entry => Assert.Equal(entry.Key, entry.Value.Position));
    }

    /// <summary>
    /// Counts add up over the known letters, so F3B3 gives 6, and X1 adds nothing to s5. A
    /// descriptor that cannot be read gives 1.
    /// </summary>
    [Theory]
    [InlineData("F3B3", 6)]
    [InlineData("s5X1", 5)]
    [InlineData("F3B", 1)]
    public void A_descriptor_tells_its_places(string descriptor, int places) =>
        Assert.Equal(places, new BattleLayoutDescriptor { descriptor = descriptor }.GetMaxSlot());
}
