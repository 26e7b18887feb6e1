using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A pin that is pulled out by a touch, and never comes back.</summary>
public class KelbrinLevel_SinglePin : KelbrinLevel_Base
{
    /// <summary>Seconds that it takes.</summary>
    public float duration = 1;

    /// <summary>Its back end and its front end, in its own space.</summary>
    public Vector2 pointFrom, pointTo;
    [NotStored] public bool isFuncDone, isFunctioning;
    public UI3D[] ui3dArr = [];
    public Transform piviotTran, pinTran;
    PointerEvent holder;

    public Vector2 offset => pointTo - pointFrom;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        foreach (UI3D handle in ui3dArr)
        {
            handle.onPointerClick.AddListener(OnPointerClick);
            handle.onDrag.AddListener(OnPointerHold);
            handle.ToUI();
        }
    });

    public override void OnDisable() { foreach (UI3D handle in ui3dArr) if (handle != null) handle.ToParent(); }

    /// <summary>Who pulls at it lifts the finger somewhere else, and that is no click: the first touch is enough.</summary>
    void OnPointerHold(PointerEvent finger)
    {
        if (finger == holder) return;
        holder = finger;
        OnPointerClick(finger);
    }

    public override void OnPointerClick(PointerEvent obj)
    {
        ProgressMgr flow = Managers.progress;
        if (flow.state == ProgressMgr.GamePre)
        {
            flow.FireBeginRun();
            flow.qWhenRunning.Enqueue(OnFunc);
        }
        // The same press may have begun the run one frame ago.
        else if (flow.state == ProgressMgr.Transition) flow.qWhenRunning.Enqueue(OnFunc);
        if (VorqGame.Running) OnFunc();
    }

    /// <summary>Pulls it.</summary>
    public void OnFunc()
    {
        if (this == null || isFuncDone || isFunctioning || offset.sqrMagnitude < 1e-10f) return;
        Managers.sounds.PlaySfxForAWhile("PullPin", 2);
        isFunctioning = true;
        // Out there they would lie over those of others.
        foreach (UI3D handle in ui3dArr) Destroy(handle.gameObject);
        transform.TweenPosition(transform.position - (Vector3)offset, duration).OnEnd(() =>
        {
            (isFuncDone, isFunctioning) = (true, false);
            FlyOff();
        });
    }

    /// <summary>Beside the others it would catch coins in mid-air, for good; and one that falls past them looks as if it still held some.</summary>
    void FlyOff()
    {
        const float Seconds = 0.25f;
        foreach (Collider2D solid in GetComponentsInChildren<Collider2D>()) solid.enabled = false;
        transform.TweenPosition(transform.position - (Vector3)offset / 2, Seconds);
        transform.TweenScale(0, Seconds).OnEnd(() => gameObject.SetActive(false));
    }

    /// <summary>Lays its parts out.</summary>
    public void UpdateView()
    {
        BarLayout.Place(piviotTran, transform, pointFrom, offset);
        BarLayout.Place(pinTran, transform, (pointFrom + pointTo) / 2, offset);
        pinTran.localScale = BarLayout.Bar(offset.magnitude);
    }
}
