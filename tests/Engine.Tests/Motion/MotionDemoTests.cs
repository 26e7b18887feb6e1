/*
 * Opens the demo scenes, lets them run for some seconds and reads what they publish about
 * themselves.
 */
using Engine.Testing;
using Gallery;

namespace Engine.Tests;

/// <summary>The gallery's scenes of motion do what they show.</summary>
public class MotionDemoTests : EngineTest
{
    [Fact]
    public void Each_stroke_sounds_the_gong_once_and_turns_the_lamps_on()
    {
        var demo = Demo.Open<GongStriker>();
        host.StepSeconds(4.5);
        string[] stroke = ["exit idle", "enter strike", "gong", "exit strike", "enter idle"];
        // Two full strokes fit into 4.5 s. Comparing the whole journal also catches a gong that
        // sounds twice or a state left without its exit.
        Assert.Equal(["enter idle", .. stroke, .. stroke], demo.journal);
        Assert.Equal("green", demo.lamp);
    }

    [Fact]
    public void Puppets_play_their_clips_in_turn()
    {
        var demo = Demo.Open<Puppets>();
        host.StepSeconds(5.5);
        // Both puppets, in the world and on the canvas, must have reached the same clip.
        Assert.Equal(("hop", "hop", 6), (demo.inWorld.current, demo.onCanvas.current, demo.steps));
    }

    [Fact]
    public void The_board_counts_and_fills()
    {
        var demo = Demo.Open<TweenBoard>();
        host.StepSeconds(3.1);
        Assert.Equal("1000", demo.number.text);
        Assert.InRange(demo.ring.fillAmount, 0, 0.1f);
    }
}
