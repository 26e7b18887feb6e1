/*
 * Moves the registered clip players on, one after another, while others may join or leave during
 * the pass.
 */
namespace Engine;

/// <summary>All components that play clips, in the order of their switching on.</summary>
static class Animated
{
    static readonly List<IAnimated> all = new();

    public static void Add(IAnimated one) => all.Add(one);

    public static void Remove(IAnimated one)
    {
        int i = all.IndexOf(one);
        // Only blanked, so that the indexes of a running Advance stay valid; it drops the nulls at
        // its end.
        if (i >= 0) all[i] = null;
    }

    public static void Advance()
    {
        // Those added during the pass wait for the next one.
        int count = all.Count;
        for (int i = 0; i < count; i++)
        {
            if (all[i] is not { } one) continue;
            var part = (Component)one;
            PlayScope before = PlayScope.current;
            PlayScope.current = part.owner;
            try { one.Advance(Clock.deltaTime, Clock.unscaledDeltaTime); }
            catch (Exception e) { Log.Exception(e, part); }
            finally { PlayScope.current = before; }
        }
        all.RemoveAll(static a => a is null);
    }

    internal static void Reset() => all.Clear();
}
