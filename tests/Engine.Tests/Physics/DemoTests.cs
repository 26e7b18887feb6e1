/*
 * Opens scenes of the gallery one at a time, lets them play for some seconds and checks that they
 * show what they are meant to show. Demo.Open starts a scene and hands back its component, through
 * whose members the tests read bodies, joints and counters. The waiting times are tied to what
 * happens in the scenes, so several tests look twice: once before the event and once after it.
 */
using Engine.Testing;
using Gallery;

namespace Engine.Tests.Physics;

/// <summary>The gallery's scenes do what they show.</summary>
public class DemoTests : EngineTest
{
    [Fact]
    public void Each_gate_lights_once_while_the_cube_is_inside()
    {
        var demo = Demo.Open<TriggerGates>();
        host.StepSeconds(5);
        // Exact counts: a gate that reports entering or leaving twice fails just like one that
        // stays silent.
        Assert.All(demo.gates, g => Assert.Equal((1, 1), (g.entered, g.left)));
        Assert.All(demo.gates, g => Assert.True(g.stayed > 20));
    }

    [Fact]
    public void The_tower_stands_until_the_ball_comes()
    {
        var demo = Demo.Open<BoxTower>();
        // Ends before the ball arrives. The highest box must still be at 5.5, which shows that the
        // tower stands by itself and that the later collapse is the ball's doing.
        host.StepSeconds(1.4);
        Assert.Equal(5.5f, demo.boxes.Max(b => b.position.y), 0.1f);
        host.StepSeconds(3);
        Assert.True(demo.boxes.Count(b => b.position.y < 1) > 15);
    }

    [Fact]
    public void The_figure_falls_and_comes_to_rest_in_one_piece()
    {
        var demo = Demo.Open<Ragdoll>();
        host.StepSeconds(8);
        Assert.True(demo.hip.position.y < 2 && demo.hip.velocity.magnitude < 0.1f);
        // Lying still isn't enough: each joint must also be within 1 unit of the body it is tied
        // to, or the figure has come apart.
        Assert.All(FindObjects<RagdollJoint>(), j => Assert.True(Vector3.Distance(j.transform.position, j.connectedBody.position) < 1));
    }

    [Fact]
    public void Coins_stay_in_the_bowl()
    {
        Demo.Open<CoinPour>();
        host.StepSeconds(10);
        // Looked up after the pouring, by name. Coins that dropped below y = 0 aren't counted, so
        // more than 80 must have stayed in.
        Body2D[] coins = FindObjects<Body2D>().Where(b => b.name == "coin").ToArray();
        Assert.True(coins.Count(c => c.position.y > 0 && c.position.y < 5) > 80);
    }

    [Fact]
    public void Late_walkers_stop_at_the_closed_wall()
    {
        var demo = Demo.Open<GapInTheWall>();
        host.StepSeconds(12);
        Assert.True(demo.rebuilt.isDone);
        int through = demo.walkers.Count(w => w.transform.position.z > 0);
        // The range includes both ends, so at least one walker got through and at least one
        // didn't.
        Assert.InRange(through, 1, demo.walkers.Length - 1);
        Assert.All(demo.walkers.Where(w => w.transform.position.z < 0), w => Assert.InRange(w.transform.position.z, -4, -0.5f));
    }

    [Fact]
    public void The_beam_breaks_under_the_ball_and_the_rope_stays_among_its_pegs()
    {
        var demo = Demo.Open<StiffChains>();
        // The beam must still lie within 0.001 of its height here; three seconds later its last
        // piece has to be below 0.
        host.StepSeconds(1.9);
        Assert.All(demo.beam, b => Assert.Equal(5, b.position.y, 0.001f));
        host.StepSeconds(3);
        Assert.True(demo.beam[^1].position.y < 0);
        // Both anchors are turned into world points. A joint that holds keeps them together, so
        // their distance is the gap by which the rope has been pulled apart.
        Assert.All(demo.rope, j => Assert.True(Vector2.Distance(j.transform.TransformPoint(j.anchor), j.connectedBody.transform.TransformPoint(j.connectedAnchor)) < 0.1f));
    }

    [Fact]
    public void Loose_parts_swing_after_their_hook_and_around_the_ball()
    {
        var demo = Demo.Open<LooseParts>();
        host.StepSeconds(0.6);
        float behind = demo.hook.position.x - demo.parts[^1].position.x;
        Assert.True(behind > 0.5f, "the tail's end is behind by " + behind);
        // Looks after each frame, since a part could pass through the ball and be outside again by
        // the end. Distances are taken from the world's origin.
        for (int i = 0; i < 120; i++)
        {
            host.Step();
            Assert.All(demo.parts, p => Assert.True(p.position.magnitude > 1.5f, "a part is at " + p.position));
        }
        // Adds up the gaps between neighbours, pairs (0, 1), (1, 2) and so on. The chain must keep
        // its length of 3 however it swings.
        Assert.Equal(3, Enumerable.Range(1, LooseParts.Parts - 1).Sum(i => Vector3.Distance(demo.parts[i - 1].position, demo.parts[i].position)), 0.01f);
    }

    [Fact]
    public void The_car_rides_on_its_springs_turns_right_and_stops()
    {
        var demo = Demo.Open<LittleCar>();
        host.StepSeconds(1);
        Assert.InRange(demo.car.position.y, 0.45f, 0.65f);
        host.StepSeconds(2.5);
        // After 3.5 seconds the car has gone straight on, so x is still near 0. The turn to the
        // right shows in x only later.
        Assert.Equal(0, demo.car.position.x, 0.5f);
        Assert.True(demo.car.velocity.z > 4);
        host.StepSeconds(5);
        // An up.y above 0.99 allows a tilt of about 8 degrees, so the car has neither tipped over
        // nor leans much.
        Assert.True(demo.car.position.x > 4 && demo.car.transform.up.y > 0.99f, "it is at " + demo.car.position);
        Vector3 stood = demo.car.position;
        host.StepSeconds(1);
        Assert.Equal(0, Vector3.Distance(stood, demo.car.position), 0.005f);
        Assert.All(demo.wheels, w => Assert.Equal("floor", w.ground.name));
    }
}
