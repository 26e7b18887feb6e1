/*
 * Times the engine's search for touching triggers against a Jitter DynamicTree that holds one unit
 * box per collider at the same place. Measure builds both worlds from one list of places, moves
 * the first 1,000 objects in both before each step, then times each side once per step. The best
 * time of each side after the warm-up gives the ratio.
 */
using Jitter2.Collision;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Bench.Physics;

/// <summary>
/// 5,000 colliders of which 1,000 move: finding who is in which trigger, shapes tested exactly, against the bare library's
/// tree looking for overlapping boxes alone.
/// </summary>
sealed class TriggerSearch : Row
{
    const int Count = 5000, Moving = 1000;
    const float Reach = 60;

    public override string name => "triggers among 5,000 colliders, 1,000 moving, against the bare tree's pair search";
    public override double target => 2;

    sealed class Proxy : IDynamicTreeProxy, IUpdatableBoundingBox
    {
        /// <summary>
        /// Centre of the unit box. Writing it leaves WorldBoundingBox as it was until
        /// UpdateWorldBoundingBox runs.
        /// </summary>
        public JVector at;
        public int SetIndex { get; set; } = -1;
        public int NodePtr { get; set; }
        public JVector Velocity => default;
        public JBoundingBox WorldBoundingBox { get; private set; }
        public void UpdateWorldBoundingBox(float dt = 0) => WorldBoundingBox = new JBoundingBox(at - new JVector(0.5f), at + new JVector(0.5f));
    }

    public override double Measure()
    {
        using var host = new HeadlessHost();
        var random = new Random(3);
        var tree = new DynamicTree(static (_, _) => true);
        var objects = new Transform[Count];
        var proxies = new Proxy[Count];
        var places = new Vector3[Count];
        for (int i = 0; i < Count; i++)
        {
            // Fills a flat slab of 60 by 6 by 60.
            places[i] = new Vector3(random.NextSingle(), random.NextSingle() * 0.1f, random.NextSingle()) * Reach;
            var o = new GameObject("o");
            objects[i] = o.transform;
            objects[i].position = places[i];
            if (i < Moving)
            {
                o.AddComponent<SphereCollider>();
                o.AddComponent<Body>().isKinematic = true;
            }
            else o.AddComponent<BoxCollider>().isTrigger = true;
            proxies[i] = new Proxy { at = new JVector(places[i].x, places[i].y, places[i].z) };
            // The box must be set before AddProxy, or the tree would receive an empty box at the
            // origin.
            proxies[i].UpdateWorldBoundingBox();
            tree.AddProxy(proxies[i]);
        }

        int pairs = 0;
        double ours = double.MaxValue, bare = double.MaxValue;
        for (int step = 0; step < 1000; step++)
        {
            for (int i = 0; i < Moving; i++)
            {
                // Sine and cosine give a direction of length 1, so each step is 0.1 long. It turns
                // by 0.01 radians a step, which keeps a mover on a circle of radius about 10
                // instead of drifting away.
                places[i] += new Vector3(MathF.Sin(i + step * 0.01f), 0, MathF.Cos(i + step * 0.01f)) * 0.1f;
                objects[i].position = places[i];
                proxies[i].at = new JVector(places[i].x, places[i].y, places[i].z);
            }
            double one = Seconds(() => { Engine.Physics.world.BeginStep(); Engine.Physics.world.FindTouches(); });
            // The count runs over all 1,000 steps, warm-up included, hence the division by 1000
            // when it is printed.
            double other = Seconds(() => { tree.Update(false, 0.02f); tree.EnumerateOverlaps((_, _) => pairs++); });
            // The first steps are compiled anew again and again.
            if (step < 200) continue;
            ours = Math.Min(ours, one);
            bare = Math.Min(bare, other);
        }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  ours {ours * 1000:0.000} ms, bare {bare * 1000:0.000} ms, {pairs / 1000} pairs of boxes"));
        return ours / bare;
    }
}
