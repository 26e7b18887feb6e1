using System.Collections;

namespace Engine;

/// <summary>
/// The place of an object among its neighbours and in the world. World values are computed when read, so that a tree
/// may be written piece by piece for free. Enumerating gives the children.
/// </summary>
public partial class Transform : Component, IEnumerable<Transform>
{
    [Stored("at")] internal Vector3 _localPosition;
    [Stored("turn")] internal Rotation _localRotation = Rotation.identity;
    [Stored("scale")] internal Vector3 _localScale = Vector3.one;

    Matrix world = Matrix.identity;
    Rotation worldRotation = Rotation.identity;
    // Invariant: below a dirty transform all others are dirty too, so marking may stop at the first dirty one.
    bool dirty = true;
    IMoveWatcher[] watchers;
    // Watchers hear of the next move although nobody has read the pose since the last.
    bool isWatchedOn;
    // There is one watcher, and a pose that comes from there concerns nobody else. Kept here, since jobs ask for thousands.
    bool mayTakeAlone;

    /// <summary>While it is set a job may be at work on transforms, so each access asks first.</summary>
    internal static bool jobsRun;

    /// <summary>Lets an interface rectangle bring its local position up to date before somebody reads it.</summary>
    internal virtual void ResolveLocal() { }

    /// <summary>Lets an interface rectangle take over a local position that was written from outside.</summary>
    internal virtual void LocalPositionWritten() { }

    /// <summary>Lets an interface rectangle measure itself against another parent.</summary>
    internal virtual void ParentReplaced() { }

    public Vector3 localPosition
    {
        get { CheckJobs(); ResolveLocal(); return _localPosition; }
        set { CheckWrite(); _localPosition = value; LocalPositionWritten(); MarkMoved(); }
    }

    public Rotation localRotation
    {
        get { CheckJobs(); return _localRotation; }
        set { CheckWrite(); _localRotation = value.normalized; MarkMoved(); }
    }

    public Vector3 localScale
    {
        get { CheckJobs(); return _localScale; }
        set { CheckWrite(); _localScale = value; MarkMoved(); }
    }

    public Vector3 localEulerAngles { get => localRotation.eulerAngles; set => localRotation = Rotation.Euler(value); }

    public Vector3 position
    {
        get { Read(); return world.position; }
        set => localPosition = _parent is null ? value : _parent.InverseTransformPoint(value);
    }

    public Rotation rotation
    {
        get { Read(); return worldRotation; }
        set => localRotation = _parent is null ? value : Rotation.Inverse(_parent.rotation) * value.normalized;
    }

    public Vector3 eulerAngles { get => rotation.eulerAngles; set => rotation = Rotation.Euler(value); }

    /// <summary>The scale that a shape here has in the world; skewed parents give the nearest fit.</summary>
    public Vector3 lossyScale
    {
        get
        {
            Read();
            Rotation back = Rotation.Inverse(worldRotation);
            return new Vector3(
                (back * new Vector3(world.m00, world.m10, world.m20)).x,
                (back * new Vector3(world.m01, world.m11, world.m21)).y,
                (back * new Vector3(world.m02, world.m12, world.m22)).z);
        }
    }

    public Vector3 right { get => rotation * Vector3.right; set => rotation = Rotation.FromToRotation(Vector3.right, value); }
    public Vector3 up { get => rotation * Vector3.up; set => rotation = Rotation.FromToRotation(Vector3.up, value); }
    public Vector3 forward { get => rotation * Vector3.forward; set => rotation = Rotation.LookRotation(value); }

    public Matrix localToWorld { get { Read(); return world; } }
    public Matrix worldToLocal { get { Read(); return world.inverse; } }

    public Vector3 TransformPoint(Vector3 p) { Read(); return world.MultiplyPoint3x4(p); }
    public Vector3 TransformVector(Vector3 v) { Read(); return world.MultiplyVector(v); }
    public Vector3 TransformDirection(Vector3 d) => rotation * d;
    public Vector3 InverseTransformPoint(Vector3 p) => worldToLocal.MultiplyPoint3x4(p);
    public Vector3 InverseTransformVector(Vector3 v) => worldToLocal.MultiplyVector(v);
    public Vector3 InverseTransformDirection(Vector3 d) => Rotation.Inverse(rotation) * d;

    public void SetPose(Vector3 position, Rotation rotation) { this.position = position; this.rotation = rotation; }

    public void SetLocalPose(Vector3 position, Rotation rotation) { localPosition = position; localRotation = rotation; }

    /// <summary>Moves along the object's own axes, or the world's.</summary>
    public void Translate(Vector3 way, bool inWorld = false) => position += inWorld ? way : rotation * way;
    public void Translate(float x, float y, float z, bool inWorld = false) => Translate(new Vector3(x, y, z), inWorld);

    /// <summary>Turns about the object's own axes, or the world's, in degrees.</summary>
    public void Rotate(Vector3 degrees, bool inWorld = false)
    {
        Rotation turn = Rotation.Euler(degrees);
        if (inWorld) rotation = turn * rotation;
        else localRotation = _localRotation * turn;
    }

    public void Rotate(float x, float y, float z, bool inWorld = false) => Rotate(new Vector3(x, y, z), inWorld);

    /// <summary>Turns about one axis, given in the object's own space or in the world's.</summary>
    public void Rotate(Vector3 axis, float degrees, bool inWorld = false)
    {
        Rotation turn = Rotation.AngleAxis(degrees, axis);
        if (inWorld) rotation = turn * rotation;
        else localRotation = _localRotation * turn;
    }

    /// <summary>Goes round a point of the world and turns with it.</summary>
    public void RotateAround(Vector3 point, Vector3 axis, float degrees)
    {
        Rotation turn = Rotation.AngleAxis(degrees, axis);
        position = point + turn * (position - point);
        rotation = turn * rotation;
    }

    public void LookAt(Vector3 point) => LookAt(point, Vector3.up);
    public void LookAt(Vector3 point, Vector3 up) { if (point != position) rotation = Rotation.LookRotation(point - position, up); }
    public void LookAt(Transform target) => LookAt(target.position, Vector3.up);
    public void LookAt(Transform target, Vector3 up) => LookAt(target.position, up);

    static void CheckJobs()
    {
        if (jobsRun) Jobs.BeforeTransform();
    }

    static void CheckWrite()
    {
        if (jobsRun) Jobs.BeforeTransform();
        else MainThread.Check();
    }

    void Read()
    {
        CheckJobs();
        if (dirty) Compute();
    }

    void Compute()
    {
        MainThread.Check();
        ResolveLocal();
        Rotation turn = _localRotation.normalized;
        Matrix local = Matrix.Pose(_localPosition, turn, _localScale);
        if (_parent is null)
        {
            world = local;
            worldRotation = turn;
        }
        else
        {
            _parent.Read();
            world = _parent.world * local;
            worldRotation = (_parent.worldRotation * turn).normalized;
        }
        dirty = false;
    }

    /// <summary>The world pose of this and all below must be computed anew.</summary>
    internal void MarkMoved()
    {
        if (dirty && !isWatchedOn) return;
        bool toldChildren = dirty;
        (dirty, isWatchedOn) = (true, false);
        if (watchers is not null) NotifyWatchers();
        if (children is null || toldChildren) return;
        for (int i = 0; i < children.Count; i++) children[i].MarkMoved();
    }

    /// <summary>Takes over a pose from a watcher, who goes on hearing of other moves without reading this one.</summary>
    internal void Take(in Vector3 position, in Rotation rotation, in Vector3 scale)
    {
        (_localPosition, _localRotation, _localScale) = (position, rotation, scale);
        LocalPositionWritten();
        if (!dirty || watchers.Length > 1) MarkMoved();
        isWatchedOn = true;
    }

    /// <summary>The same from any thread, while the main thread keeps away, where nobody else must hear of it.</summary>
    /// <returns>Whether it was so, and the pose is taken over.</returns>
    internal bool TryTakeAlone(in Vector3 position, in Rotation rotation, in Vector3 scale)
    {
        if (!mayTakeAlone || (!dirty && children is { Count: > 0 })) return false;
        (_localPosition, _localRotation, _localScale) = (position, rotation, scale);
        dirty = isWatchedOn = true;
        return true;
    }

    /// <summary>Takes another pose that nobody shall hear of, for as long as a picture is drawn.</summary>
    internal void Pretend(in Vector3 position, in Rotation rotation)
    {
        (_localPosition, _localRotation) = (position, rotation);
        ComputeAll();
    }

    // Also what was computed: the next true move is told only then.
    void ComputeAll()
    {
        Compute();
        for (int i = 0; i < childCount; i++) children[i].ComputeAll();
    }

    void NotifyWatchers()
    {
        foreach (IMoveWatcher watcher in watchers) watcher.Moved(this);
    }

    /// <summary>Asks to be told of moves. The first call comes when the pose changes after it was next read.</summary>
    internal void Watch(IMoveWatcher watcher) => SetWatchers([.. watchers ?? [], watcher]);

    internal int CountWatchers<T>() where T : IMoveWatcher => watchers is null ? 0 : watchers.Count(w => w is T);

    protected internal override void Release()
    {
        if (watchers is null) return;
        foreach (IMoveWatcher watcher in watchers) watcher.Ended();
    }

    internal void Unwatch(IMoveWatcher watcher)
    {
        if (watchers is null) return;
        IMoveWatcher[] others = Array.FindAll(watchers, w => w != watcher);
        SetWatchers(others.Length == 0 ? null : others);
    }

    void SetWatchers(IMoveWatcher[] all)
    {
        watchers = all;
        // A rectangle has something to do when its position is written.
        mayTakeAlone = all is { Length: 1 } && this is not Rectangle;
    }

    IEnumerator<Transform> IEnumerable<Transform>.GetEnumerator() => new List<Transform>(children ?? []).GetEnumerator();
    public IEnumerator GetEnumerator() => ((IEnumerable<Transform>)this).GetEnumerator();
}
