/*
 * Plays the knife game with scripted touches and checks which ways of playing win. Play takes a
 * function from the frame to a touch, either a KnifeFlipper seeded with luck or a plain beat, and
 * its bool? result is what most tests judge. Two tests open the game themselves, to tap quickly or
 * to feed cuts straight to the score, and the last needs no game, for it only asks KnifeTurn about
 * angles.
 */
using KnifeKing;

namespace Games.Tests;

/// <summary>The knife that somersaults.</summary>
public class KnifeKingTests : ClientTest
{
    /// <summary>
    /// Where a method has a parameter named level, that number hides this property; only the test
    /// of the points means the property.
    /// </summary>
    static KnifeKingLevelEnter level => KnifeKingLevelEnter.Ins;

    static readonly Vector2 anywhere = new(540, 700);

    /// <summary>
    /// Assert.Contains stops at the first luck that wins, so the second and third games are played
    /// only after a failed one.
    /// </summary>
    [Theory]
    [MemberData(nameof(Levels), 48)]
    public void Who_looks_ahead_wins_within_three_tries(int level) =>
        Assert.Contains(Enumerable.Range(1, 3), luck => Play("knifeking", level, new KnifeFlipper(luck).Touch, record: level == 1 && luck == 1 ? "knifeking-win" : null, luck) == true);

    /// <summary>Up to a third of a second late, in eight tries.</summary>
    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 4)]
    public void A_slow_hand_wins_the_first_levels(int level, int least) =>
        Assert.InRange(Enumerable.Range(1, 8).Count(luck => Play("knifeking", level, new KnifeFlipper(luck, late: 20).Touch, luck: luck) == true), least, 8);

    /// <summary>Quick taps lead to nothing, and he who does it sees that.</summary>
    [Fact]
    public void The_tables_stay_in_the_picture_however_quickly_somebody_taps()
    {
        Open("knifeking");
        for (int i = 0; i < 40; i++)
        {
            // The height is checked after each tap and not just at the end, since a later tap
            // could bring the knife back into the range.
            Tap(anywhere, after: 10);
            Assert.InRange(Knife.Ins.transform.position.y, -1, 9.1f);
        }
    }

    /// <summary>From level 10 on: a tap whenever the knife lies still, and a second one over each gap.</summary>
    [Theory]
    [MemberData(nameof(LaterLevels))]
    public void Who_never_looks_up_loses(int level)
    {
        // Only true is refused here, so a game that yields null passes too; Assert.False in the
        // test of the even beat would fail on null.
        bool?[] won = [.. Enumerable.Range(1, 3).Select(luck => Play("knifeking", level, new KnifeFlipper(luck, looksUp: false).Touch, luck: luck))];
        Assert.DoesNotContain(true, won);
    }

    /// <summary>
    /// Range takes a start and a count: 39 numbers from 10 on end at 10 + 39 - 1 = 48.
    /// </summary>
    public static TheoryData<int> LaterLevels => [.. Enumerable.Range(10, 39)];

    /// <summary>At 65 to 73 frames the knife would never land, but skim over all gaps. Level 1 is easy enough for a calm beat.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(20)]
    [InlineData(48)]
    public void An_even_beat_does_not_win(int level)
    {
        // Level 1 is tried with 15 and 45 only, the other levels with all six beats. A touch lasts
        // one frame: at a beat of 45 it comes at frames 45, 90, 135.
        foreach (int frames in level == 1 ? [15, 45] : new[] { 15, 45, 65, 66, 73, 108 })
            Assert.False(Play("knifeking", level, frame => frame % frames == 0 ? anywhere : null, record: level == 1 && frames == 45 ? "knifeking-loss" : null), "won by a tap every " + frames + " frames");
    }

    [Fact]
    public void Cuts_in_a_row_multiply_their_points_until_one_comes_too_late()
    {
        Open("knifeking");
        int Points(int cuts)
        {
            // Each hit is worth 1, so the gain divided by the number of cuts is the factor in
            // force.
            int before = level.currentScore;
            for (int i = 0; i < cuts; i++) CaromUI.Ins.Hit(Vector3.zero, 1);
            return level.currentScore - before;
        }
        // The row goes on from batch to batch. The batches end after 1, 30, 70 and 150 cuts, and
        // the factor rises by one with the cut that follows each of these: the 31st counts three
        // times, the 151st five times.
        Assert.Equal([1, 29 * 2, 40 * 3, 80 * 4, 20 * 5], new[] { 1, 29, 40, 80, 20 }.Select(Points));
        // After 290 frames without a cut the factor of 5 still holds; after the next cut and 310
        // frames more it is back at 1.
        host.Step(290);
        Assert.Equal(5, Points(1));
        host.Step(310);
        Assert.Equal(1, Points(1));
    }

    /// <summary>
    /// The expected names stand in the order of the table below, not in that of the alphabet, and
    /// an empty string means that no range holds the angle. Each angle is tried again with 360
    /// added.
    /// </summary>
    [Theory]
    [InlineData(-50, "CutsThrough")]
    [InlineData(-90, "CutsThrough Flat")]
    [InlineData(20, "")]
    [InlineData(40, "SlowDown")]
    [InlineData(60, "Stops")]
    [InlineData(90, "Brake Stops High")]
    [InlineData(172, "NextSpin Stops")]
    public void What_the_blade_does_depends_on_its_turn(float degrees, string expected)
    {
        (string name, KnifeTurn turn)[] all =
        [
            ("SlowDown", KnifeTurn.SlowDown), ("Brake", KnifeTurn.Brake), ("NextSpin", KnifeTurn.NextSpin), ("CutsThrough", KnifeTurn.CutsThrough),
            ("Stops", KnifeTurn.Stops), ("Flat", KnifeTurn.Flat), ("High", KnifeTurn.High),
        ];
        // A rotation may come with either sign.
        foreach (float whole in new[] { 0, 360 })
            Assert.Equal(expected, string.Join(" ", all.Where(t => t.turn.Contains(Rotation.AngleAxis(degrees + whole, Vector3.right))).Select(t => t.name)));
    }
}
