namespace Engine;

/// <summary>Fades everything below it, and says whether it takes the pointer.</summary>
public sealed class CanvasGroup : Component, IRaycastFilter
{
    [Stored("alpha")] float _alpha = 1;
    [Stored("interactable")] bool _interactable = true;
    [Stored("ignoreParentGroups")] bool _ignoreParentGroups;

    /// <summary>Off: the pointer reaches what lies behind.</summary>
    public bool blocksRaycasts = true;

    internal CanvasGroup above;

    /// <summary>Multiplied down the tree.</summary>
    public float alpha { get => _alpha; set => _alpha = value; }

    /// <summary>Off: all widgets below are switched off.</summary>
    public bool interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            Tell(transform);
        }
    }

    /// <summary>What the groups above say does not hold here.</summary>
    public bool ignoreParentGroups
    {
        get => _ignoreParentGroups;
        set
        {
            if (_ignoreParentGroups == value) return;
            _ignoreParentGroups = value;
            Changed();
        }
    }

    internal float totalAlpha
    {
        get
        {
            float total = 1;
            for (CanvasGroup g = this; g is not null; g = g.above) total *= g._alpha;
            return total;
        }
    }

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) => blocksRaycasts;

    public override void OnEnable() => Changed();
    public override void OnDisable() => Changed();

    void Changed()
    {
        Canvas.OrderChangedBelow(transform);
        Tell(transform);
    }

    static void Tell(Transform t)
    {
        t.holder.Send(Callback.OnCanvasGroupChanged, 0, static (c, _) => c.OnCanvasGroupChanged());
        for (int i = 0; i < t.childCount; i++) Tell(t.children[i]);
    }

    /// <summary>The nearest working group here or above.</summary>
    internal static CanvasGroup Nearest(Transform t)
    {
        for (; t is not null; t = t._parent)
            foreach (Component part in t.holder.parts)
                if (part is CanvasGroup { live: true } group) return group;
        return null;
    }

    /// <summary>Whether all groups here and above let widgets work.</summary>
    internal static bool Allow(Transform t)
    {
        for (CanvasGroup g = Nearest(t); g is not null; g = g._ignoreParentGroups ? null : Nearest(g.transform.parent))
            if (!g._interactable) return false;
        return true;
    }
}
