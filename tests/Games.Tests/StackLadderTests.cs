using StackLadderEnter;

namespace Games.Tests;

/// <summary>The ladder over the abyss, steered in the whole client.</summary>
public class StackLadderTests : ClientTest
{
    const string Name = "stackladder";

    /// <summary>Beyond them roads are drawn by chance.</summary>
    const int Written = 21;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    [Theory, MemberData(nameof(Levels), Written + 4)]
    public void Who_looks_ahead_wins(int level) => Assert.True(Play(Name, level, new LadderRider().Touch, level == 1 ? "stackladder-win" : null, seconds: 90));

    /// <summary>The first roads leave a newcomer time. On the first the hand may follow two seconds after the rails before are over, later, where rails drift, half a second.</summary>
    [Theory, InlineData(1, 30, 120, 4), InlineData(2, 12, 24, 2), InlineData(3, 12, 24, 2)]
    public void A_late_hand_wins_the_first_roads(int level, int look, int ahead, int late) => Assert.True(Play(Name, level, new LadderRider(look: look, ahead: ahead, late: late).Touch, seconds: 90));

    [Theory, MemberData(nameof(Levels), Written + 4)]
    public void Neither_idle_hands_nor_legs_held_wide_win(int level)
    {
        Assert.False(Play(Name, level, frame => new Fingers(frame == 10 ? new Vector2(540, 500) : null), level == 1 ? "stackladder-loss" : null, seconds: 90));
        Assert.False(Play(Name, level, frame => new Fingers(frame < 10 ? null : new Vector2(Math.Min(1000, 300 + frame * 10), 500)), seconds: 90));
    }

    [Theory, MemberData(nameof(Levels), Written + 4)]
    public void No_single_width_fits_all_rails(int level)
    {
        Open(Name, level);
        host.Step(5);
        Assert.DoesNotContain(LadderRider.Widths, x => LadderRider.LongestGap(x) < 5);
    }
}
