using System.Runtime.CompilerServices;

namespace Bench.Scenes;

/// <summary>
/// One frame's <c>Update</c> of many components against a bare loop over an array that calls the same virtual method on
/// the same objects: what is left is the cost of the engine.
/// </summary>
sealed class ComponentCallbacks : Row
{
    const int Count = 100_000;

    sealed class Counter : Component { int calls; public override void Update() => calls++; }

    public override string name => "per-frame callbacks of 100,000 components, against a loop of virtual calls";
    public override double target => 1.5;

    public override double Measure()
    {
        using var host = new HeadlessHost();
        var all = new Component[Count];
        for (int i = 0; i < Count; i++) all[i] = new GameObject("o").AddComponent<Counter>();
        return Ratio(() => host.Step(1, 0.0001), () => CallEach(all), 60);
    }

    /// <summary>Compiled without a profile: with one, the loop would guess the only class it ever sees, and call nothing virtually.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void CallEach(Component[] all) { foreach (Component one in all) one.Update(); }
}
