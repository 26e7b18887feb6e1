/*
 * Checks how UpdatePacer turns the time since the last picture into a number of updates at 60 a
 * second.
 */
namespace Engine.Tests;

public class UpdatePacerTests
{
    [Theory]
    [InlineData(30, 2, 2)]
    [InlineData(60, 1, 1)]
    [InlineData(144, 0, 1)]
    public void A_pointer_that_turns_six_degrees_an_update_goes_round_in_a_second_on_every_display(int rate, int least, int most)
    {
        var pacer = new UpdatePacer();
        var uneven = new Random(1);
        // Pictures come up to a tenth early or late, as they do on real displays.
        double last = 0;
        int[] updates = Enumerable.Range(1, rate).Select(picture =>
        {
            // The last picture falls exactly on 1 s, so the uneven gaps add up to one second and
            // 60 updates of 6 degrees make 360.
            double now = (picture + (picture == rate ? 0 : uneven.NextDouble() * 0.2 - 0.1)) / rate;
            int count = pacer.UpdatesFor(now - last);
            last = now;
            return count;
        }).ToArray();
        Assert.Equal(360, updates.Sum() * 6);
        Assert.All(updates, n => Assert.InRange(n, least, most));
    }

    [Fact]
    public void A_slow_machine_runs_four_updates_and_drops_the_rest()
    {
        var pacer = new UpdatePacer();
        Assert.Equal(4, pacer.UpdatesFor(0.5));
        // Half a second is worth 30 updates; the 26 dropped ones must not reappear in the next
        // picture.
        Assert.Equal(1, pacer.UpdatesFor(1 / 60.0));
    }
}
