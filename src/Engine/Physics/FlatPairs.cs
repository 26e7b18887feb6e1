using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;
using SolverBody2D = nkast.Aether.Physics2D.Dynamics.Body;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>
/// Finds the flat shapes that may touch. The library's own way does the same, but also sorts and refuses all pairs within a
/// body and between bodies that stand still: for ground of a thousand pieces that is nearly all it does.
/// </summary>
sealed class FlatPairs : IBroadPhase
{
    const int Gone = -1;

    readonly DynamicTree<FixtureProxy> tree = new();
    readonly List<int> moved = new();
    readonly List<long> pairs = new();
    readonly BroadPhaseQueryCallback found;
    SolverBody2D[] bodies = new SolverBody2D[64];
    int asking;

    public FlatPairs() => found = Found;

    public int ProxyCount { get; private set; }

    public int AddProxy(ref AABB box)
    {
        int proxy = tree.AddProxy(ref box);
        ProxyCount++;
        moved.Add(proxy);
        return proxy;
    }

    public void RemoveProxy(int proxy)
    {
        for (int i = 0; i < moved.Count; i++)
            if (moved[i] == proxy) moved[i] = Gone;
        ProxyCount--;
        tree.RemoveProxy(proxy);
        bodies[proxy] = null;
    }

    public void MoveProxy(int proxy, ref AABB box, SolverVector way)
    {
        if (tree.MoveProxy(proxy, ref box, way)) moved.Add(proxy);
    }

    public void TouchProxy(int proxy) => moved.Add(proxy);

    public void SetProxy(int proxy, ref FixtureProxy shape)
    {
        tree.SetUserData(proxy, shape);
        if (proxy >= bodies.Length) Array.Resize(ref bodies, Math.Max(proxy + 1, bodies.Length * 2));
        bodies[proxy] = shape.Fixture.Body;
    }

    public FixtureProxy GetProxy(int proxy) => tree.GetUserData(proxy);
    public void GetFatAABB(int proxy, out AABB box) => tree.GetFatAABB(proxy, out box);
    public bool TestOverlap(int a, int b) => tree.TestFatAABBOverlap(a, b);
    public void Query(BroadPhaseQueryCallback callback, ref AABB box) => tree.Query(callback, ref box);
    public void RayCast(BroadPhaseRayCastCallback callback, ref RayCastInput ray) => tree.RayCast(callback, ref ray);
    public void ShiftOrigin(SolverVector to) => tree.ShiftOrigin(to);

    /// <summary>Tells of each pair once, in the order of the larger number and then of the smaller: the outcome of a step depends on it.</summary>
    public void UpdatePairs(BroadphaseDelegate callback)
    {
        pairs.Clear();
        foreach (int proxy in moved)
        {
            if (proxy == Gone) continue;
            asking = proxy;
            tree.GetFatAABB(proxy, out AABB box);
            tree.Query(found, ref box);
        }
        moved.Clear();
        pairs.Sort();
        long last = -1;
        foreach (long pair in pairs)
        {
            if (pair != last) callback((int)pair, (int)(pair >> 32));
            last = pair;
        }
    }

    bool Found(int other)
    {
        SolverBody2D one = bodies[asking], second = bodies[other];
        if (one != second && (one.BodyType != BodyType.Static || second.BodyType != BodyType.Static))
            pairs.Add((long)Math.Max(asking, other) << 32 | (uint)Math.Min(asking, other));
        return true;
    }
}
