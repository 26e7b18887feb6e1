/// <summary>Lets script functions hear what a bone figure plays, and leave again.</summary>
public static class Vusk_SkeletonCallEvents
{
    // By script function: what was last made for it. Kept: one that was added twice can be removed once.
    static readonly Dictionary<Action<string>, Action<string>> startTrackEntryList = new(), interruptTrackEntryList = new(), endTrackEntryList = new(),
        disposeTrackEntryList = new(), completeTrackEntryList = new();
    static readonly Dictionary<Action<string, ClipEvent>, Action<ClipEvent>> eventTrackEntryList = new();

    static bool forgets;

    /// <param name="function">Takes the name of the clip.</param>
    public static void StartTrackEntryDele(BoneFigure state, Action<string> function, bool isRemove) =>
        Change(startTrackEntryList, function, isRemove, () => entry => function(entry), made => state.began += made, made => state.began -= made);

    public static void InterruptTrackEntryDele(BoneFigure state, Action<string> function, bool isRemove) =>
        Change(interruptTrackEntryList, function, isRemove, () => entry => function(entry), made => state.interrupted += made, made => state.interrupted -= made);

    public static void EndTrackEntryDele(BoneFigure state, Action<string> function, bool isRemove) =>
        Change(endTrackEntryList, function, isRemove, () => entry => function(entry), made => state.ended += made, made => state.ended -= made);

    /// <summary>The last word on a clip, after its end.</summary>
    public static void DisposeTrackEntryDele(BoneFigure state, Action<string> function, bool isRemove) =>
        Change(disposeTrackEntryList, function, isRemove, () => entry => function(entry), made => state.released += made, made => state.released -= made);

    public static void CompleteTrackEntryDele(BoneFigure state, Action<string> function, bool isRemove) =>
        Change(completeTrackEntryList, function, isRemove, () => entry => function(entry), made => state.completed += made, made => state.completed -= made);

    /// <param name="function">Takes the name of the clip and the event that is keyed in it.</param>
    public static void EventTrackEntryDele(BoneFigure state, Action<string, ClipEvent> function, bool isRemove) =>
        Change(eventTrackEntryList, function, isRemove, () => e => function(state.speaking, e), made => state.keyed += made, made => state.keyed -= made);

    static void Change<TFunction, THandler>(Dictionary<TFunction, THandler> known, TFunction function, bool isRemove, Func<THandler> make, Action<THandler> add, Action<THandler> remove)
    {
        if (function is null) return;
        if (!forgets) Host.ended += Forget;
        forgets = true;
        if (!isRemove) add(known[function] = make());
        else if (known.TryGetValue(function, out THandler made)) remove(made);
    }

    static void Forget()
    {
        foreach (Dictionary<Action<string>, Action<string>> known in new[] { startTrackEntryList, interruptTrackEntryList, endTrackEntryList, disposeTrackEntryList, completeTrackEntryList })
            known.Clear();
        eventTrackEntryList.Clear();
        forgets = false;
    }
}
