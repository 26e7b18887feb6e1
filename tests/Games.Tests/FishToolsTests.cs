/*
 * Checks four small helpers without opening a level: the message centre, the writing of times, the
 * curve of a rope and the search for a length on a spline.
 */
using Engine.Testing;
using RiveraDazo.ZadeDud;

namespace Games.Tests;

/// <summary>What the three games with a fish share and can be asked alone.</summary>
public class FishToolsTests : EngineTest
{
    [Fact]
    public void Messages_reach_all_listeners_of_a_number_until_one_fails()
    {
        MessageCenter messages = new GameObject("Messages").AddComponent<MessageCenter>();
        var heard = new List<string>();
        void First(Message m) => heard.Add("first " + m.Body);
        // Both names stand for number 0, so First is in that list twice and hears "a" twice.
        messages.RegisterListener(MessageCenter.PRMessageType.RopeChange, First);
        messages.RegisterListener(MessageCenter.BubbleMessageType.DetectItem, First);
        messages.SendMessage(0, "a");
        // Takes out one of the two entries, which is why "b" is heard once.
        messages.RemoveListener(0, First);
        // The exception stops the listeners after it but does not reach the sender, or the test
        // would end here.
        messages.RegisterListener(0, _ => throw new InvalidOperationException());
        messages.RegisterListener(0, _ => heard.Add("never"));
        messages.SendMessage(MessageCenter.BubbleMessageType.DetectItem, "b");
        messages.ClearListener();
        messages.SendMessage(0, "c");
        Assert.Equal(["first a", "first a", "first b"], heard);
    }

    /// <summary>
    /// Minutes appear from 60 seconds on: 125 is 2 minutes and 5 seconds. With hours the parts are
    /// not padded, and a full day starts again at "00".
    /// </summary>
    [Theory]
    [InlineData(0, "00")]
    [InlineData(5, "05")]
    [InlineData(45, "45")]
    [InlineData(125, "2: 05")]
    [InlineData(135, "2: 15")]
    [InlineData(3725, "1: 2: 5")]
    [InlineData(86400, "00")]
    public void Times_are_written_as_short_as_possible(int seconds, string text) => Assert.Equal(text, TimeUtil.ConvertSeconds(seconds));

    [Fact]
    public void A_rope_has_eleven_points_and_ends_where_it_hangs()
    {
        var points = new List<Vector3>();
        BezierUtils.GetBezierCurve(points, Vector3.zero, Vector3.up, new Vector3(1, 1, 0), Vector3.right);
        Assert.Equal(11, points.Count);
        // The middle of a cubic curve is (a + 3b + 3c + d) / 8: x is (3 + 1) / 8 = 0.5 and y is (3
        // + 3) / 8 = 0.75.
        Assert.Equal([Vector3.zero, new Vector3(0.5f, 0.75f, 0), Vector3.right], [points[0], points[5], points[10]]);
    }

    /// <summary>
    /// A length outside the line, here under 0 or over 10, gives -1 from both ends.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 0.25f, 0.75f)]
    [InlineData(10, 1, 0)]
    [InlineData(11, -1, -1)]
    [InlineData(-1, -1, -1)]
    public void A_length_is_found_on_a_spline_from_both_ends(float length, float share, float fromEnd)
    {
        Spline line = new GameObject("Line").AddComponent<Spline>();
        line.points = [Vector3.zero, new Vector3(10, 0, 0)];
        Assert.Equal(share, SplineHelper.SplineLengthToPercent(line, length, 0.0001f), 0.001f);
        Assert.Equal(fromEnd, SplineHelper.SplineLengthToPercentReverse(line, length, 0.0001f), 0.001f);
    }
}
