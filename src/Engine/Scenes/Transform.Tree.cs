/*
 * Holds the tree side of a transform: the links between parent and children, sibling order, lookup
 * by path and the messages about changes. A transform without a parent is a root, and its place is
 * kept by Scenes through its holder. SetParent is the full way to move a transform: it checks,
 * relinks, marks the pose as moved, restores the world pose if asked, and only then tells
 * components. AddBareChild and ReplaceWith edit the links directly and send no such messages.
 */
namespace Engine;

public partial class Transform
{
    /// <summary>
    /// Each link is stored twice, here and in the parent's children list, and both must change
    /// together. The list's order is the sibling order, and it stays null until the first child.
    /// </summary>
    internal Transform _parent;
    internal List<Transform> children;

    /// <summary>Setting it keeps the world pose.</summary>
    public Transform parent { get => _parent; set => SetParent(value); }

    public Transform root
    {
        get
        {
            Transform t = this;
            while (t._parent is not null) t = t._parent;
            return t;
        }
    }

    public int childCount => children?.Count ?? 0;

    public Transform GetChild(int index) => index >= 0 && index < childCount
        ? children[index]
        : throw new ArgumentOutOfRangeException(nameof(index), index, "'" + name + "' has " + childCount + " children");

    /// <summary>Puts the object below another, or at the top of its scene with null.</summary>
    /// <param name="parent">The new parent.</param>
    /// <param name="keepWorldPose">True keeps the place in the world, false the local values.</param>
    public void SetParent(Transform parent, bool keepWorldPose = true)
    {
        MainThread.Check();
        if (parent is not null && parent.destroyed) parent = null;
        if (parent == _parent) return;
        // Starts at the new parent itself, so putting a transform below itself fails too. With B
        // below A, A.SetParent(B) visits B, then A, and throws before anything has changed.
        for (Transform t = parent; t is not null; t = t._parent)
            if ((object)t == this) throw new InvalidOperationException("'" + name + "' cannot be put below '" + parent.name + "', which is part of it");

        Vector3 position = default, scale = default;
        Rotation rotation = default;
        // World values are computed through _parent, so they must be read before the link changes.
        if (keepWorldPose) { position = this.position; rotation = this.rotation; scale = lossyScale; }

        Transform old = _parent;
        Scene oldScene = holder.scene;
        if (old is null) Scenes.Leave(holder);
        else old.children.Remove(this);
        _parent = parent;
        if (parent is null) Scenes.Enter(holder, oldScene);
        else (parent.children ??= new List<Transform>()).Add(this);
        ParentReplaced();
        // MarkMoved may return at once on a dirty transform. Clearing the flag first makes it tell
        // the watchers and mark the children.
        dirty = false;
        MarkMoved();

        if (keepWorldPose)
        {
            this.position = position;
            this.rotation = rotation;
            localScale = parent is null ? scale : Divide(scale, parent.lossyScale);
        }
        Life.RefreshTree(this);
        TellParentChanged();
        old?.TellChildrenChanged();
        parent?.TellChildrenChanged();
    }

    /// <summary>
    /// A world scale of 2 below a parent of 4 gives 0.5; on an axis where the parent has 0, the
    /// world value is kept instead of dividing.
    /// </summary>
    static Vector3 Divide(Vector3 a, Vector3 b) => new(b.x == 0 ? a.x : a.x / b.x, b.y == 0 ? a.y : a.y / b.y, b.z == 0 ? a.z : a.z / b.z);

    /// <summary>Links a bare child, for readers and copies.</summary>
    internal void AddBareChild(Transform child)
    {
        // Nothing is unlinked or marked as moved here, so the child must not sit in another list
        // or have a computed pose.
        child._parent = this;
        (children ??= new List<Transform>()).Add(child);
        child.ParentReplaced();
    }

    /// <summary>Takes the place of this transform in the tree, with its pose. Components that need a rectangle ask for it.</summary>
    internal void ReplaceWith(Transform other)
    {
        other.holder = holder;
        holder._transform = other;
        holder.parts[holder.parts.IndexOf(this)] = other;
        // Read through the property, so that a rectangle resolves its position first; the other
        // two have no such step.
        other._localPosition = localPosition;
        other._localRotation = _localRotation;
        other._localScale = _localScale;
        other._parent = _parent;
        other.children = children;
        if (_parent is not null) _parent.children[_parent.children.IndexOf(this)] = other;
        if (children is not null) foreach (Transform child in children) { child._parent = other; child.ParentReplaced(); }
        other.SetWatchers(watchers);
        other.LocalPositionWritten();
        _parent = null;
        children = null;
        destroyed = true;
        // Were it still dirty, MarkMoved would not go down to the children, whose computed poses
        // came through the old transform.
        other.dirty = false;
        other.MarkMoved();
    }

    /// <summary>The place among its siblings.</summary>
    public int siblingIndex
    {
        get => (_parent is null ? Scenes.IndexOf(holder) : _parent.children.IndexOf(this));
        set
        {
            MainThread.Check();
            if (_parent is null) { Scenes.Reorder(holder, value); return; }
            List<Transform> all = _parent.children;
            all.Remove(this);
            // The count is taken after the removal: with three children, any value from 2 up puts
            // this one last, which SetAsLastSibling relies on.
            all.Insert(Math.Clamp(value, 0, all.Count), this);
            _parent.TellChildrenChanged();
        }
    }

    public void SetAsFirstSibling() => siblingIndex = 0;
    public void SetAsLastSibling() => siblingIndex = int.MaxValue;

    public bool IsChildOf(Transform other)
    {
        // Starts with this, so a transform counts as a child of itself.
        for (Transform t = this; t is not null; t = t._parent)
            if ((object)t == other) return true;
        return false;
    }

    /// <summary>A descendant by path, inactive ones too: "Panel/Button (1)".</summary>
    public Transform Find(string path)
    {
        Transform at = this;
        foreach (string step in path.Split('/'))
        {
            // Empty steps are skipped, so "/A//B" equals "A/B" and an empty path gives this
            // transform.
            if (step.Length == 0) continue;
            // Takes the first child of that name and does not go back: a later sibling with the
            // same name is not searched.
            at = step == ".." ? at._parent : at.Child(step);
            if (at is null) return null;
        }
        return at;
    }

    Transform Child(string name)
    {
        if (children is not null)
            foreach (Transform child in children)
                if (child.name == name) return child;
        return null;
    }

    /// <summary>Puts all children at the top of the scene.</summary>
    public void DetachChildren()
    {
        while (childCount > 0) children[0].SetParent(null);
    }

    void TellParentChanged()
    {
        holder.Send(Callback.OnTransformParentChanged, 0, static (c, _) => c.OnTransformParentChanged(), disabledToo: true);
        // Reads childCount anew on each turn, because a callback may change the children.
        for (int i = 0; i < childCount; i++) children[i].TellParentChanged();
    }

    internal void TellChildrenChanged()
    {
        if (!holder.destroyed) holder.Send(Callback.OnTransformChildrenChanged, 0, static (c, _) => c.OnTransformChildrenChanged(), disabledToo: true);
    }
}
