/*
 * Keeps the tweens of the host and its games in one list and moves them on a frame at a time.
 * `To`, `Sequence` and `Later` build a tween and put it in through `Enlist`; `Advance` then runs
 * each under its own play scope and clears out what is over. The public calls that stop, pause,
 * resume or ask see only tweens whose scope is the current one.
 */
namespace Engine;

/// <summary>The one tween service. "All" always means the tweens of the game that asks, or the host's own.</summary>
public static class Tweens
{
    /// <summary>
    /// May hold null: `TakeOut` empties a slot instead of removing it, so each reader has to expect
    /// gaps.
    /// </summary>
    static readonly List<Tween> all = new();

    public static ValueTween<float> To(Func<float> get, Action<float> set, float end, float seconds) => Start(get, set, end, seconds, Blends.Float);
    public static ValueTween<int> To(Func<int> get, Action<int> set, int end, float seconds) => Start(get, set, end, seconds, Blends.Int);
    public static ValueTween<long> To(Func<long> get, Action<long> set, long end, float seconds) => Start(get, set, end, seconds, Blends.Long);
    public static ValueTween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) => Start(get, set, end, seconds, Blends.V2);
    public static ValueTween<Vector3> To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float seconds) => Start(get, set, end, seconds, Blends.V3);
    public static ValueTween<Vector4> To(Func<Vector4> get, Action<Vector4> set, Vector4 end, float seconds) => Start(get, set, end, seconds, Blends.V4);
    public static ValueTween<Color> To(Func<Color> get, Action<Color> set, Color end, float seconds) => Start(get, set, end, seconds, Blends.Tint);
    public static ValueTween<Rotation> To(Func<Rotation> get, Action<Rotation> set, Rotation end, float seconds) => Start(get, set, end, seconds, Blends.Turn);

    /// <summary>
    /// The target comes from the getter's delegate: a method of an engine object gives that object,
    /// while a static getter, or a lambda that captures locals, gives null.
    /// </summary>
    static ValueTween<T> Start<T>(Func<T> get, Action<T> set, T end, float seconds, Blend<T> blend)
    {
        var tween = new ValueTween<T>(get, set, end, seconds, blend) { target = get.Target as EngineObject };
        Enlist(tween);
        return tween;
    }

    public static Sequence Sequence()
    {
        var sequence = new Sequence();
        Enlist(sequence);
        return sequence;
    }

    /// <summary>A call after some seconds, with the options of a tween.</summary>
    public static Tween Later(float seconds, Action call) => Sequence().Wait(seconds).OnEnd(call);

    /// <summary>
    /// The thread check comes before the add, because the list has no lock.
    /// </summary>
    internal static void Enlist(Tween tween)
    {
        MainThread.Check();
        all.Add(tween);
    }

    /// <summary>
    /// Removing the entry would shift the later ones down, and an `Advance` under way would skip
    /// one.
    /// </summary>
    internal static void TakeOut(Tween tween)
    {
        int i = all.IndexOf(tween);
        if (i >= 0) all[i] = null;
    }

    /// <summary>One that runs, or null.</summary>
    internal static T Find<T>(Predicate<T> which) where T : Tween => all.Find(tween => tween is T { isEnded: false } one && which(one)) as T;

    static bool Mine(Tween tween) => tween is not null && tween.scope == PlayScope.current;

    /// <summary>
    /// Walks a copy, since stopping may change the list, and a foreach over a changed list throws.
    /// </summary>
    static void Stop(Predicate<Tween> which, bool jumpToEnd)
    {
        foreach (Tween tween in all.ToArray())
            if (Mine(tween) && which(tween)) tween.Stop(jumpToEnd);
    }

    /// <summary>
    /// The cast compares references, past any equality operator of the type; null matches tweens
    /// without a target.
    /// </summary>
    public static void Stop(EngineObject target, bool jumpToEnd = false) => Stop(t => (object)t.target == target, jumpToEnd);
    public static void Stop(string id, bool jumpToEnd = false) => Stop(t => t.id == id, jumpToEnd);
    public static void StopAll(bool jumpToEnd = false) => Stop(static _ => true, jumpToEnd);

    public static void PauseAll() => all.ForEach(static t => { if (Mine(t)) t.Pause(); });
    public static void ResumeAll() => all.ForEach(static t => { if (Mine(t)) t.Resume(); });

    /// <summary>Whether a tween of this object runs.</summary>
    public static bool IsPlaying(EngineObject target) => all.Exists(t => Mine(t) && (object)t.target == target && t.isPlaying);

    /// <summary>
    /// Goes by who started a tween, not by the current scope as `Mine` does.
    /// </summary>
    internal static void DropOwnedBy(PlayScope scope)
    {
        foreach (Tween tween in all)
            if (tween?.startedBy.EndsWith(scope) == true) tween.Drop();
    }

    internal static void Advance()
    {
        // Taken before the loop: with 3 tweens listed, a fourth started by one of them sits at
        // index 3 and first moves in the next call.
        int count = all.Count;
        PlayScope before = PlayScope.current;
        for (int i = 0; i < count; i++)
        {
            // A pause holds back only tweens with a scope; those without one go on.
            if (all[i] is not { } tween || (Application.isPaused && tween.scope is not null)) continue;
            // Calls made from inside the tween, such as `StopAll`, thus reach the tweens of its
            // own game.
            PlayScope.current = tween.scope;
            try { tween.Advance(Clock.deltaTime, Clock.unscaledDeltaTime); }
            catch (Exception e)
            {
                Log.Exception(e, tween.target);
                // One that throws is dropped, and the rest still get their turn.
                tween.Drop();
            }
        }
        PlayScope.current = before;
        // Gaps close only here, when no index is in use.
        all.RemoveAll(static t => t is null || t.isEnded);
    }

    /// <summary>
    /// Empties the list without stopping the tweens first.
    /// </summary>
    internal static void Reset() => all.Clear();
}
