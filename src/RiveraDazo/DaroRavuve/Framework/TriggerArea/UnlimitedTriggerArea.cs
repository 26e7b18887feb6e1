namespace vuskDaroRavuve.Scripts.Framework.UnlimitedTriggerArea;

/// <summary>
/// Tells which cells of a large box hold one of a few moving targets, and which colliders lie in them. An area is a cell, or a grid of areas.
/// A test goes only into areas that hold a target or held one the last time.
/// </summary>
public partial class UnlimitedTriggerArea : Component
{
    /// <summary>Whether this area is a grid; otherwise it is a cell.</summary>
    public bool isCreateTrigger;
    public int xCellCount = 3, yCellCount = 1, zCellCount = 3;
    [NotStored] public UnlimitedTriggerArea[,,] myCells;

    /// <summary>By how much cells overlap.</summary>
    public float offsetLength = 0.15f;

    /// <summary>Seconds between the tests of <see cref="CheckByTime"/>.</summary>
    public float checkTimeSpan = 0.02f;
    public bool isCheckObjsOnAwake;

    BoxCollider _boxCollider;
    public Vector3 size = Vector3.one;

    /// <summary>Colliders, renderers, transforms or <see cref="MyBound"/>s; those of the top area count.</summary>
    public List<Component> targets;

    /// <summary>Of what cells record; that of the top area counts.</summary>
    public LayerMask layerMask;
    [NotStored] public List<Collider> hitColliders;

    /// <summary>Hears at the top area of each cell that changed: its colliders, and whether a target is inside now.</summary>
    [NotStored] public Action<List<Collider>, bool> externalAction;

    /// <summary>The cells stand flush with the edges of this area.</summary>
    public bool isEqualsEdge;

    /// <summary>Tests of the last round, for measuring; counted at the top area.</summary>
    [NotStored] public int updateCheckCountPerFrame;

    readonly List<UnlimitedTriggerArea> InBoxColliders = new(), OutBoxColliders = new();
    bool lastIsInBox, isFirst = true, isStartCheck, knowsParent;
    UnlimitedTriggerArea _parent, _root;
    RunningTask checkCor;
    Vector3 myPos, myScale;
    float xMin, xMax, yMin, yMax, zMin, zMax;
    Bounds myBounds;
    int level;

    public UnlimitedTriggerArea parent
    {
        get
        {
            if (knowsParent) return _parent;
            knowsParent = true;
            return _parent = transform.parent == null ? null : transform.parent.GetComponent<UnlimitedTriggerArea>();
        }
    }

    public UnlimitedTriggerArea root
    {
        get
        {
            if ((object)_root is null)
                for (_root = this; _root.parent != null;) _root = _root.parent;
            return _root;
        }
    }

    public override void Awake()
    {
        _boxCollider = SceneUtil.SafeGetComponent<BoxCollider>(this);
        _boxCollider.isTrigger = true;
        _boxCollider.size = size;
        // Nothing shall meet them: they only give their bounds.
        _boxCollider.enabled = false;
        if (isCreateTrigger) FindChildren();
        if (isCheckObjsOnAwake) CheckObjsInMyBox();
    }

    /// <summary>Each cell notes the colliders in it.</summary>
    public void CheckObjsInMyBox()
    {
        if (isCreateTrigger)
        {
            foreach (UnlimitedTriggerArea cell in myCells) cell.CheckObjsInMyBox();
            return;
        }
        hitColliders = GetObjectsInMyBox();
        root.externalAction?.Invoke(hitColliders, false);
    }

    public List<Collider> GetObjectsInMyBox() =>
        [.. Physics.SweepAll(Probe.Box(transform.position, size / 2), Vector3.down, size.y * 0.1f, root.layerMask).Select(hit => hit.collider)];

    /// <summary>From now on areas stay where they are.</summary>
    public void StartCheck()
    {
        StopCheck();
        InitComputerParams();
        isStartCheck = true;
    }

    public void StopCheck()
    {
        isStartCheck = false;
        StopTask(checkCor);
        checkCor = null;
    }

    /// <summary>The owner calls it on the top area in each physics step.</summary>
    public void MyFixedUpdate()
    {
        if (isStartCheck) UpdateCheck();
    }

    /// <summary>Tests by itself, for owners without a step of their own.</summary>
    public void CheckByTime() => checkCor = StartTask(Check());

    System.Collections.IEnumerator Check()
    {
        object waitForSeconds = Wait.Seconds(checkTimeSpan);
        while (true)
        {
            yield return waitForSeconds;
            root.UpdateCheck();
        }
    }

    void InitComputerParams()
    {
        (myPos, myScale) = (transform.position, transform.lossyScale);
        (xMin, xMax) = (myPos.x - size.x * 0.5f * myScale.x, myPos.x + size.x * 0.5f * myScale.x);
        (yMin, yMax) = (myPos.y - size.y * 0.5f * myScale.y, myPos.y + size.y * 0.5f * myScale.y);
        (zMin, zMax) = (myPos.z - size.z * 0.5f * myScale.z, myPos.z + size.z * 0.5f * myScale.z);
        _boxCollider.enabled = true;
        myBounds = _boxCollider.bounds;
        _boxCollider.enabled = false;
        level = parent == null ? 0 : parent.level + 1;
        if (!isCreateTrigger) return;
        foreach (UnlimitedTriggerArea cell in myCells) cell.InitComputerParams();
    }

    bool isTargetsInMyBox()
    {
        if (root.targets is null) return false;
        foreach (Component target in root.targets)
            if (target != null && Holds(target)) return true;
        return false;
    }

    bool Holds(Component target) => target switch
    {
        MyBound bound => bound.bounds.Intersects(myBounds),
        Collider collider => collider.bounds.Intersects(myBounds),
        Renderer renderer => renderer.bounds.Intersects(myBounds),
        _ => target.transform.position is var p && p.x >= xMin && p.x <= xMax && p.y >= yMin && p.y <= yMax && p.z >= zMin && p.z <= zMax,
    };

    void UpdateCheck()
    {
        bool isRoot = parent == null;
        if (isRoot)
        {
            InBoxColliders.Clear();
            OutBoxColliders.Clear();
            updateCheckCountPerFrame = 0;
        }
        bool inside = isTargetsInMyBox();
        if (isCreateTrigger && (inside || isRoot || lastIsInBox || isFirst))
            foreach (UnlimitedTriggerArea cell in myCells)
            {
                cell.UpdateCheck();
                root.updateCheckCountPerFrame++;
            }
        if (!isCreateTrigger && (inside != lastIsInBox || isFirst)) (inside ? root.InBoxColliders : root.OutBoxColliders).Add(this);
        (isFirst, lastIsInBox) = (false, inside);
        if (!isRoot || externalAction is null) return;
        // A collider may lie in two cells that overlap, so the switching on comes last.
        for (int i = OutBoxColliders.Count - 1; i >= 0; i--) externalAction(OutBoxColliders[i].hitColliders, false);
        for (int i = InBoxColliders.Count - 1; i >= 0; i--) externalAction(InBoxColliders[i].hitColliders, true);
    }
}
