/*
 * Checks the tower's arithmetic on Tower alone, by dropping blocks at chosen places and reading
 * the landing, width, middle and count of floors.
 */
using Sample;

namespace Games.Tests;

/// <summary>The rule of the tower.</summary>
public class SampleTests
{
    [Fact]
    public void What_hangs_over_is_cut_off()
    {
        var tower = new Tower(2);
        Assert.Equal(Landing.Exact, tower.Drop(0.1f));
        Assert.Equal(Landing.Cut, tower.Drop(-0.5f));
        // The exact drop left the middle at 0, so -0.5 cuts 0.5 off the width of 2 and moves the
        // middle by half of that.
        Assert.Equal((1.5f, -0.25f, 2, 0), (tower.width, tower.middle, tower.floors, tower.streak));
        // From -0.25 to 1.25 is 1.5, the whole width, so nothing overlaps.
        Assert.Equal(Landing.Missed, tower.Drop(1.25f));
        Assert.Equal(2, tower.floors);
    }

    [Fact]
    public void A_sliver_tips_over_and_exact_drops_win_width_back()
    {
        var tower = new Tower(2);
        // Only 0.15 would overlap, which is too little to stand on.
        Assert.Equal(Landing.Missed, tower.Drop(1.85f));
        tower.Drop(0.2f);
        Assert.Equal(1.8f, tower.width, 3);
        // Each exact drop gives back 0.15, but never more than the starting width of 2.
        foreach (float wanted in new[] { 1.95f, 2, 2 })
        {
            Assert.Equal(Landing.Exact, tower.Drop(tower.middle));
            Assert.Equal(wanted, tower.width, 3);
        }
    }
}
