namespace RiveraDazo.Kits.Launch;

/// <summary>A screen of a game. Its manager copies it when it is first asked for, and keeps it to the end of the game.</summary>
public abstract class BaseWindow<TCopy> : Component where TCopy : ILaunchCopy
{
    const float ANIMATION_TIME = 0.5f;

    WindowInfo m_windowInfo;
    GameObject emptyClose;
    MaskItemView mask;
    Tween tweener;

    public WindowInfo windowInfo => m_windowInfo != null ? m_windowInfo : m_windowInfo = GetComponent<WindowInfo>();

    /// <summary>From the beginning of its opening to the beginning of its closing.</summary>
    public bool hasOpen { get; private set; }

    protected CanvasGroup canvasGroup => gameObject.AddCompIfNull<CanvasGroup>();

    /// <summary>The game ends, in games that don't close their windows then.</summary>
    public virtual void Clear() => ClearMsg();

    /// <summary>Once, when it is first shown.</summary>
    protected virtual void InitCtrl() { }

    protected virtual void DestroyUI() { }
    protected virtual void OnPreOpen() { }
    protected virtual void OnOpen() { }
    protected virtual void OnPreClose() { }

    protected virtual void OnClose()
    {
        mask?.ClearData();
        mask = null;
        gameObject.SetActive(false);
    }

    /// <summary>Registers for messages, at each opening.</summary>
    protected virtual void InitMsg() { }

    /// <summary>Takes back what <see cref="InitMsg"/> registered, at each closing.</summary>
    protected virtual void ClearMsg() { }

    /// <summary>In games with old windows: it has come to rest.</summary>
    protected virtual void InitBtn() { }

    public virtual void CloseWindow() => WindowMgr<TCopy>.Instance.CloseWindow(GetType().Name);

    /// <summary>For games that destroy a window themselves. (The name is fixed; the engine doesn't call it.)</summary>
    protected void OnDestory() => DestroyUI();

    public override void Awake()
    {
        if (windowInfo.closeOnEmpty && emptyClose == null) AddClose();
        if (TCopy.hasOldWindows && windowInfo.mask) AddPart(TCopy.windowMask, "Mask");
        InitCtrl();
    }

    void AddClose()
    {
        emptyClose = AddPart("WindowClose", "EmptyClose");
        if (emptyClose == null) return;
        BoundEvent click = emptyClose.GetComponent<Button>().onClick;
        click.RemoveAllListeners();
        click.AddListener(CloseWindow);
    }

    /// <summary>Puts something behind all other parts of the window.</summary>
    GameObject AddPart(string template, string name)
    {
        GameObject found = LocalAssetMgr<TCopy>.Instance.Load_UIPrefab(template);
        if (found == null) return null;
        GameObject part = Copy(found, transform);
        (part.name, part.layer) = (name, gameObject.layer);
        part.transform.SetAsFirstSibling();
        return part;
    }

    public void DoOpen()
    {
        if (hasOpen) return;
        hasOpen = true;
        if (!TCopy.hasOldWindows)
        {
            transform.localPosition = windowInfo.openPos;
            transform.localScale = Vector3.one;
            canvasGroup.alpha = 1;
        }
        OnPreOpen();
        InitMsg();
        gameObject.SetActive(true);
        if (TCopy.hasOldWindows) OnOpen();
        Animate(windowInfo.animType, true, TCopy.hasOldWindows ? InitBtn : OnOpen);
        // A window without an animation may have closed itself already.
        if (TCopy.hasOldWindows || !windowInfo.mask || !hasOpen) return;
        // One that is opened again while it closes still has its mask.
        if (mask is null) mask = WindowMgr<TCopy>.Instance.GetMaskView(transform);
        else mask.SetData(transform);
    }

    /// <param name="needPlay">Shows how it goes; otherwise it is gone at once.</param>
    public void DoClose(bool needPlay)
    {
        if (!hasOpen) return;
        hasOpen = false;
        ClearMsg();
        OnPreClose();
        if (needPlay) Animate(TCopy.hasOldWindows ? windowInfo.animType : windowInfo.closeAnimType, false, OnClose);
        else OnClose();
    }

    /// <summary>A closing that still shows how it goes is over now.</summary>
    internal void EndClosing()
    {
        if (hasOpen || tweener is null) return;
        tweener.Stop();
        tweener = null;
        OnClose();
    }

    void Animate(OpenAnimType type, bool opens, Action done)
    {
        // Kept: a window that opens while it closes never hears that it was closed.
        tweener?.Stop();
        tweener = null;
        if (type is OpenAnimType.None or OpenAnimType.Custom)
        {
            done();
            if (type == OpenAnimType.Custom) Log.Error("未实现");
            return;
        }
        float seconds = TCopy.hasOldWindows ? ANIMATION_TIME : windowInfo.animTime, end = opens ? 1 : 0;
        Sequence all = Tweens.Sequence();
        if (type == OpenAnimType.Position)
        {
            transform.localPosition = opens ? windowInfo.defaultPos : windowInfo.openPos;
            all.Join(transform.TweenLocalPosition(opens ? windowInfo.openPos : windowInfo.defaultPos, seconds));
        }
        if (type is OpenAnimType.Scale or OpenAnimType.ScaleAndAlpha)
        {
            if (opens) transform.localScale = Vector3.zero;
            all.Join(transform.TweenScale(end, seconds));
        }
        if (type is OpenAnimType.Alpha or OpenAnimType.ScaleAndAlpha)
        {
            if (opens) canvasGroup.alpha = 0;
            all.Join(canvasGroup.TweenAlpha(end, seconds));
        }
        // In real time, so that windows move while the game is paused.
        tweener = all.RealTime().TiedTo(gameObject).OnEnd(() =>
        {
            tweener = null;
            done();
        });
    }
}
