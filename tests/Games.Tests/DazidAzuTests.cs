using DazidAzu;
using Xunit;

namespace Games.Tests;

public class DazidAzuTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 20)]
    public void A_hand_that_is_a_little_late_wins(int level)
    {
        var player = new SizeSlider();
        bool? won = Play("dazidazu", level, player.Touch, level == 1 ? "dazidazu-win" : null);
        Assert.True(won, $"{won}: {GameEnter.Instance.reason} after {Clock.time} s");
    }
}
