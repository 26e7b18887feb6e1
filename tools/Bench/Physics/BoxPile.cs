/*
 * Lets 500 boxes fall for 150 timed steps, with the engine's components and with the bare library,
 * and returns the ratio of the two times. In each of 24 rounds Ours and Bare build a fresh world,
 * and Time keeps the least time seen for each step number. Best then adds up these minima. This
 * holds only while step n means the same moment in each pile, so places, step length and settings
 * must not differ between rounds.
 */
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Bench.Physics;

/// <summary>The same 500 boxes fall into the same pile, once as objects with components and once in the bare library.</summary>
sealed class BoxPile : Row
{
    const int Boxes = 500, Steps = 150;
    const float Step = 1 / 60f;

    public override string name => "500 boxes in a pile, against bare Jitter2";
    public override double target => 1.2;

    /// <summary>
    /// Layers of 5 by 5 boxes, 20 in all, shifted sideways by 0, 0.3 or 0.6 in turn. Box 57 is in
    /// layer 2, at x = 2.2 + 0.6 = 2.8, y = 3.4 and z = 1.1. The boxes have an edge of 1, so they
    /// start with gaps between them.
    /// </summary>
    static IEnumerable<Vector3> Places()
    {
        for (int i = 0; i < Boxes; i++) yield return new Vector3(i % 5 * 1.1f + i / 25 % 3 * 0.3f, 1 + i / 25 * 1.2f, i / 5 % 5 * 1.1f);
    }

    /// <summary>
    /// The sum of each step's best time over several piles. All piles fall alike, and on a busy machine no whole one goes
    /// undisturbed.
    /// </summary>
    static double Best(double[] best)
    {
        double sum = 0;
        foreach (double step in best) sum += step;
        return sum;
    }

    static void Time(Action step, double[] best)
    {
        for (int i = 0; i < Steps; i++) best[i] = Math.Min(best[i], Seconds(step));
    }

    static void Ours(double[] best)
    {
        using var host = new HeadlessHost();
        Clock.fixedDeltaTime = Step;
        // As in a window with real time.
        Engine.Physics.solver.solver.SolveMode = Jitter2.SolveMode.Regular;
        var floor = new GameObject("floor", typeof(BoxCollider));
        floor.transform.localScale = new Vector3(100, 1, 100);
        foreach (Vector3 place in Places())
        {
            var box = new GameObject("box");
            box.transform.position = place;
            box.AddComponent<BoxCollider>();
            box.AddComponent<Body>();
        }
        // The first step, with all boxes new, is not timed. Bare does the same, so that both sides
        // time the same steps.
        host.Step(1, Step);
        Time(() => host.Step(1, Step), best);
    }

    static void Bare(double[] best)
    {
        // No component sets up these bodies, so gravity, mass, friction and damping are given by
        // hand. If they drift from what the engine uses, the piles fall differently and the ratio
        // compares unlike work.
        using var world = new Jitter2.World { SubstepCount = 1, Gravity = new JVector(0, -9.81f, 0) };
        RigidBody floor = world.CreateRigidBody();
        floor.AddShape(new BoxShape(100, 1, 100));
        floor.MotionType = MotionType.Static;
        floor.Friction = 0.5f;
        foreach (Vector3 place in Places())
        {
            RigidBody box = world.CreateRigidBody();
            box.AddShape(new BoxShape(1));
            box.SetMassInertia(1);
            box.Position = new JVector(place.x, place.y, place.z);
            box.Friction = 0.5f;
            box.Damping = (0, 0);
        }
        // The false keeps the library on the calling thread.
        world.Step(Step, false);
        Time(() => world.Step(Step, false), best);
    }

    public override double Measure()
    {
        double[] oursBest = new double[Steps], bareBest = new double[Steps];
        // Zeros would win every Math.Min, so the arrays must start at the largest value.
        Array.Fill(oursBest, double.MaxValue);
        Array.Fill(bareBest, double.MaxValue);
        for (int round = 0; round < 24; round++)
        {
            Ours(oursBest);
            Bare(bareBest);
        }
        double ours = Best(oursBest), bare = Best(bareBest);
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  a step: ours {ours / Steps * 1000:0.000} ms, bare {bare / Steps * 1000:0.000} ms"));
        return ours / bare;
    }
}
