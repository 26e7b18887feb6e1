namespace Engine;

/// <summary>The effects that move on in each frame: particles and trails.</summary>
static class FrameSteps
{
    static readonly List<IFrameStep> steps = new();

    public static void Add(IFrameStep one) => steps.Add(one);

    /// <summary>Leaves a gap, since callbacks switch effects off while the list is run.</summary>
    public static void Remove(IFrameStep one)
    {
        int at = steps.IndexOf(one);
        if (at >= 0) steps[at] = null;
    }

    public static void Run()
    {
        for (int i = 0, before = steps.Count; i < before; i++) steps[i]?.Step();
        steps.RemoveAll(static s => s is null);
    }

    public static void Forget() => steps.Clear();
}
