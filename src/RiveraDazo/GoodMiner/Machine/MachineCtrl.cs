namespace GoodMiner;

/// <summary>The claw with its rope. Its state says what it does, and what a touch does.</summary>
public class MachineCtrl : Component
{
    /// <summary>Where the hook hangs while it swings: canvas units below the pivot.</summary>
    internal const float Rest = -190;

    const float SwingAngle = 60, QuarterSwing = 0.9f;

    public static MachineCtrl instance { get; private set; }

    /// <summary>The pivot that swings.</summary>
    public Rectangle lineRoot;

    /// <summary>The hook and all that hangs on it; its height is the length of the rope.</summary>
    public Rectangle line;

    /// <summary>Below it hangs the catch.</summary>
    public Transform oreHookRoot;

    /// <summary>Where the first throw leads.</summary>
    public GameObject guideLine;
    public Image leftHook, rightHook, centerHook;

    /// <summary>Kept: further pictures of the hook, which nothing uses.</summary>
    public Image hook_left, hook_right;

    MachineStateBase curState;
    Sequence swingSeq;

    /// <summary>Null before the level begins.</summary>
    public MachineStateBase CurState => curState;

    /// <summary>Kept: nothing uses it.</summary>
    public OreCtrl GrabOre { get; set; }

    public bool AnimIsPlaying => swingSeq is { isPlaying: true };

    public override void Awake()
    {
        instance = this;
        if (GI.Data.level != 1) InitSequence(-1, null);
    }

    public override void OnDestroy() => swingSeq?.Stop();

    /// <param name="kind">The class of the new state.</param>
    public void SetState(Type kind) => Begin(kind, this);

    /// <param name="kind">The class of the new state.</param>
    /// <param name="parameter">What it is given besides the claw.</param>
    public void SetState(Type kind, object parameter) => Begin(kind, this, parameter);

    void Begin(Type kind, params object[] given)
    {
        EndState();
        curState = (MachineStateBase)Activator.CreateInstance(kind, given);
        curState.Init();
    }

    /// <summary>Until the next state a touch does nothing.</summary>
    internal void EndState()
    {
        curState?.OnDestory();
        curState = null;
    }

    /// <param name="times">-1 swings without end.</param>
    public void InitSequence(int times, Action callback)
    {
        swingSeq?.Stop();
        swingSeq = Tweens.Sequence();
        foreach (float angle in new[] { -SwingAngle, 0, SwingAngle, 0 })
            swingSeq.Append(lineRoot.TweenLocalRotation(new Vector3(0, 0, angle), QuarterSwing).Ease(Ease.Linear));
        swingSeq.Loop(times).TiedTo(lineRoot);
        if (callback is not null) swingSeq.OnEnd(callback);
    }

    public void PauseSwingAnim() => swingSeq?.Pause();
    public void PlayForwardSwingAnim() => swingSeq?.Resume();

    /// <summary>Another hook, with a rounder or a sharper edge. Nothing in the game changes it so far.</summary>
    public void ChangeHook(bool flag)
    {
        leftHook.sprite = GI.SpriteMgr.GetSprite(flag ? "jz_left" : "jz_gold_left");
        rightHook.sprite = GI.SpriteMgr.GetSprite(flag ? "jz_right" : "jz_gold_right");
        centerHook.sprite = GI.SpriteMgr.GetSprite(flag ? "handle2" : "handle");
        leftHook.transform.parent.GetComponent<BoxCollider2D>().edgeRadius = flag ? 0.3f : 0.5f;
    }
}
