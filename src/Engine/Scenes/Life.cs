namespace Engine;

/// <summary>Wakes, switches and ends components.</summary>
static class Life
{
    static long lastSequence;
    static readonly Stack<List<Component>> lists = new();
    static readonly List<(EngineObject what, double due)> doomed = new();

    public static GameObject ObjectOf(EngineObject o) => o switch { GameObject g => g, Component c => c.holder, _ => null };

    /// <summary>Brings a whole tree to the state that its flags and its place ask for.</summary>
    public static void RefreshTree(Transform top)
    {
        List<Component> changed = Borrow();
        try
        {
            bool ordered = false;
            Spread(top, changed, ref ordered);
            if (ordered) SortByClass(changed);
            foreach (Component part in changed) Refresh(part);
        }
        finally { Return(changed); }
    }

    /// <summary>The same for several trees that appear at once, such as the roots of a scene.</summary>
    public static void RefreshTrees(IReadOnlyList<GameObject> roots)
    {
        List<Component> changed = Borrow();
        try
        {
            bool ordered = false;
            foreach (GameObject root in roots) Spread(root._transform, changed, ref ordered);
            if (ordered) SortByClass(changed);
            foreach (Component part in changed) Refresh(part);
        }
        finally { Return(changed); }
    }

    static void Spread(Transform t, List<Component> changed, ref bool ordered)
    {
        GameObject o = t.holder;
        bool active = o.activeHere && (t._parent is null ? o.home is not null : t._parent.holder.activeTree);
        if (active == o.activeTree) return;
        o.activeTree = active;
        for (int i = 1; i < o.parts.Count; i++)
        {
            changed.Add(o.parts[i]);
            ordered |= o.parts[i].info.order != 0;
        }
        if (t.children is null) return;
        for (int i = 0; i < t.children.Count; i++) Spread(t.children[i], changed, ref ordered);
    }

    static void SortByClass(List<Component> parts)
    {
        // The list's own sort is not stable, and parents must stay before children.
        var keyed = new (int order, int index, Component part)[parts.Count];
        for (int i = 0; i < keyed.Length; i++) keyed[i] = (parts[i].info.order, i, parts[i]);
        Array.Sort(keyed, static (a, b) => a.order != b.order ? a.order.CompareTo(b.order) : a.index.CompareTo(b.index));
        for (int i = 0; i < keyed.Length; i++) parts[i] = keyed[i].part;
    }

    /// <summary>Brings one component to the state that its switch and its object ask for.</summary>
    public static void Refresh(Component c)
    {
        if (c.destroyed || c.waking) return;
        if (!c.awoken)
        {
            if (!c.holder.activeTree) return;
            c.awoken = true;
            if (c.info.Has(Callback.Awake))
            {
                c.waking = true;
                RunBeginning(c, static c => c.Awake());
                c.waking = false;
                if (c.destroyed) return;
            }
        }
        bool active = c.holder.activeTree;
        if (!active) Tasks.ObjectSwitchedOff(c);
        bool live = active && c.isOn;
        if (live == c.live) return;
        c.live = live;
        if (c.sequence == 0) c.sequence = ++lastSequence;
        c.LiveChanged();
        if (live)
        {
            Phases.Join(c);
            if (c.info.Has(Callback.OnEnable)) RunBeginning(c, static c => c.OnEnable());
        }
        else
        {
            Phases.Leave(c);
            if (c.info.Has(Callback.OnDisable)) Run(c, static c => c.OnDisable());
        }
    }

    /// <summary>Calls into a component: under its own play scope, and an exception ends only this call.</summary>
    public static void Run(Component c, Action<Component> call)
    {
        PlayScope before = PlayScope.current;
        PlayScope.current = c.owner;
        try { call(c); }
        catch (Exception e) { Log.Exception(e, c); }
        finally { PlayScope.current = before; }
    }

    /// <summary>For <c>Awake</c>, <c>OnEnable</c> and <c>Start</c>: what they start lives as long as the component.</summary>
    public static void RunBeginning(Component c, Action<Component> call)
    {
        Component before = PlayScope.beginning;
        PlayScope.beginning = c;
        Run(c, call);
        PlayScope.beginning = before;
    }

    public static void DestroyLater(EngineObject o, float seconds)
    {
        MainThread.Check();
        if (o is null || o.destroyed || !MayDestroy(o)) return;
        doomed.Add((o, seconds <= 0 ? 0 : Clock.exactTime + seconds));
    }

    /// <summary>Ends what is due: after the late phase, and once more at the end of the frame.</summary>
    public static void DestroyDue()
    {
        if (doomed.Count == 0) return;
        var due = new List<EngineObject>();
        double now = Clock.exactTime;
        int kept = 0;
        for (int i = 0; i < doomed.Count; i++)
            if (doomed[i].due <= now) due.Add(doomed[i].what);
            else doomed[kept++] = doomed[i];
        doomed.RemoveRange(kept, doomed.Count - kept);
        foreach (EngineObject o in due) End(o);
    }

    public static void DestroyNow(EngineObject o)
    {
        MainThread.Check();
        if (o is not null && !o.destroyed && MayDestroy(o)) End(o);
    }

    static bool MayDestroy(EngineObject o)
    {
        if (o is Transform t)
        {
            Log.Error("The transform of '" + t.name + "' cannot be destroyed; destroy its gameObject");
            return false;
        }
        return PlayScope.MayDestroy(o);
    }

    /// <summary>Ends an object without asking whether the caller may.</summary>
    public static void EndNow(EngineObject o) => End(o);

    static void End(EngineObject o)
    {
        if (o.destroyed) return;
        switch (o)
        {
            case GameObject g: EndTree(g); break;
            case Component c: EndPart(c); break;
            default: o.destroyed = true; Guard.Run(o.Release); break;
        }
    }

    static void EndPart(Component c)
    {
        if (c.dying) return;
        c.dying = true;
        c.isOn = false;
        Refresh(c);
        if (c.awoken && c.info.Has(Callback.OnDestroy)) Run(c, static c => c.OnDestroy());
        Forget(c);
        c.holder.parts.Remove(c);
    }

    static void EndTree(GameObject top)
    {
        if (top.dying) return;
        List<Component> parts = Borrow();
        try
        {
            Condemn(top._transform, parts);
            SortByClass(parts);
            top.activeHere = false;
            RefreshTree(top._transform);
            foreach (Component c in parts)
                if (c.awoken && !c.destroyed && c.info.Has(Callback.OnDestroy)) Run(c, static c => c.OnDestroy());
            Bury(top._transform);
            Transform parent = top._transform._parent;
            if (parent is null) Scenes.Leave(top);
            else parent.children.Remove(top._transform);
            top._transform._parent = null;
            // Games that are closed hold on to what they destroyed.
            top.Empty();
        }
        finally { Return(parts); }
    }

    static void Condemn(Transform t, List<Component> parts)
    {
        t.holder.dying = true;
        for (int i = 1; i < t.holder.parts.Count; i++) parts.Add(t.holder.parts[i]);
        if (t.children is not null)
            foreach (Transform child in t.children) Condemn(child, parts);
    }

    static void Bury(Transform t)
    {
        if (t.children is not null)
            foreach (Transform child in t.children) Bury(child);
        foreach (Component c in t.holder.parts) Forget(c);
        t.holder.destroyed = true;
    }

    static void Forget(Component c)
    {
        if (c.destroyed) return;
        Tasks.OwnerGone(c);
        DelayedCalls.Cancel(c, null);
        c.destroyed = true;
        Guard.Run(c.Release);
    }

    static List<Component> Borrow() => lists.TryPop(out List<Component> list) ? list : new List<Component>();

    static void Return(List<Component> list)
    {
        list.Clear();
        lists.Push(list);
    }

    internal static void Reset() => doomed.Clear();
}
