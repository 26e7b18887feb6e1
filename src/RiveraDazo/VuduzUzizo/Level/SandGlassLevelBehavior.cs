namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One of several things is dragged to the target. There a sand-glass runs before the answer is judged.</summary>
public abstract class SandGlassLevelBehavior : LevelBehavior
{
    public Transform TargetPos;

    /// <summary>The home of each thing.</summary>
    public List<Transform> ResetPos;

    /// <summary>Where the wrong mark shows.</summary>
    public GameObject False;

    /// <summary>Metres a second, and seconds.</summary>
    public float FragSpeed = 2, LoadTime = 2;

    /// <summary>What only shows while the sand runs, such as faces that watch it.</summary>
    public List<GameObject> Watching = new();

    /// <summary>The target while it is free.</summary>
    [NotStored] public List<Transform> tempPoses;
    [NotStored] public Image SandLoading, Handle;
    [NotStored] public float timer;
    [NotStored] public bool isPaused = true, isPassed;

    /// <summary>One thing is at the target, or on its way there, and not judged yet.</summary>
    bool isTaken;

    /// <summary>Of the thing at the target.</summary>
    [NotStored] public TargetController.TargetInfo mInfo;
    [NotStored] public TargetController db;
    readonly List<TargetController> controllers = new();

    protected abstract List<GameObject> things { get; }

    /// <summary>The sand has run out.</summary>
    protected abstract void Judge();

    public override void Start()
    {
        tempPoses = [TargetPos];
        for (int i = 0; i < things.Count; i++)
        {
            var controller = things[i].AddComponent<TargetController>();
            (controller.targetPoses, controller.moveSpeed, controller.Info.id) = (tempPoses, FragSpeed, i);
            (controller.TryToTargetBack, controller.NotTargetBack) = (TryToTarget, NotTarget);
            controllers.Add(controller);
            var mover = things[i].AddComponent<MoveToTarget>();
            mover.StopMove();
            (mover.Target, mover.Speed, mover.CallBack) = (ResetPos[i], FragSpeed, UnlockAll);
        }
        MakeWidget("SandLoading", OnSandGlass);
    }

    void OnSandGlass(GameObject widget)
    {
        SandLoading = widget.GetComponent<Image>();
        Handle = widget.transform.Find("Handle").GetComponent<Image>();
        Vector3 at = Utilities.ScreenToWorldPos(UIManager.Instance.UICamera, Utilities.WorldToScreenPos(null, TargetPos.position));
        widget.transform.position = new Vector3(at.x, at.y, widget.transform.position.z);
        widget.SetActive(false);
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.RESTART_TARGET_MOVE, OnLifted);
        // The title comes with the sand-glass.
        base.Start();
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.RESTART_TARGET_MOVE, OnLifted);
        if (SandLoading != null) Destroy(SandLoading.gameObject);
        SwitchPanel(true);
        base.OnDestroy();
    }

    void TryToTarget(TargetController.TargetInfo info)
    {
        isTaken = true;
        foreach (TargetController controller in controllers) controller.enabled = controller.Info == info;
    }

    void UnlockAll()
    {
        // Another thing has come home meanwhile.
        if (isTaken) return;
        foreach (TargetController controller in controllers) controller.enabled = true;
    }

    void NotTarget(TargetController.TargetInfo info) => things[info.id].GetComponent<MoveToTarget>().StartMove();

    void OnTarget(TargetController.TargetInfo info)
    {
        if (isPassed) return;
        tempPoses.Remove(info.targetPos);
        (mInfo, db) = (info, controllers[info.id]);
        db.enabled = false;
        Run(true);
    }

    void OnLifted(TargetController.TargetInfo info)
    {
        if (!isPassed) FreeTarget();
    }

    void FreeTarget()
    {
        if (!tempPoses.Contains(TargetPos)) tempPoses.Add(TargetPos);
    }

    void Run(bool runs)
    {
        isPaused = !runs;
        timer = Handle.fillAmount = 0;
        SandLoading.gameObject.SetActive(runs);
        foreach (GameObject thing in Watching) thing.SetActive(runs);
        if (runs) SwitchPanel(false);
    }

    public override void Update()
    {
        if (isPaused) return;
        timer += Clock.deltaTime / LoadTime;
        Handle.fillAmount = timer;
        if (timer < 1) return;
        Run(false);
        Judge();
    }

    protected void Refuse() => GameMgr.I.PlayErrorX(false, False.transform.position, 1, true, JudgePass);

    /// <summary>The mark has been seen.</summary>
    protected virtual void JudgePass()
    {
        // The level may have been left meanwhile.
        if (this == null) return;
        False.SetActive(false);
        SwitchPanel(true);
        if (isPassed)
        {
            Solve();
            return;
        }
        isTaken = false;
        db.enabled = true;
        NotTarget(mInfo);
        FreeTarget();
    }
}
