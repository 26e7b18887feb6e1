using vusk.MiniGameBase;

namespace RiveraDazo.Kits.Pursuit;

/// <summary>A police: touched to choose, dragged or sent to a neighbouring point.</summary>
public abstract class PlayerController : BaseController
{
    /// <summary>How near to a point the police must be dropped, in units of the canvas.</summary>
    const float Near = 60;

    [NotStored] public bool isChoose;

    /// <summary>The finger holds it.</summary>
    [NotStored] public bool isMouseChoose;
    [NotStored] public EventTrigger eventTrigger;

    protected abstract Camera UICamera { get; }
    protected abstract bool isGameOver { get; }
    protected virtual bool CanChoose => !isGameOver;

    /// <summary>It must stay this turn.</summary>
    protected virtual bool isStopped => false;

    protected abstract void ShowChosen();
    protected abstract void PlayMusic(int index);
    protected abstract void ChangeChoose();
    protected abstract void MovePolice(MovePoint point);
    protected virtual void Touched() { }

    public override void Awake()
    {
        base.Awake();
        eventTrigger = GetComponent<EventTrigger>();
        eventTrigger.Add(Callback.OnPointerDown, _ => Press());
        eventTrigger.Add(Callback.OnDrag, e => Drag(((PointerEvent)e).position));
        eventTrigger.Add(Callback.OnPointerUp, _ => Drop());
    }

    void Press()
    {
        if (isChoose || !CanChoose) return;
        Touched();
        Arrive();
        if (!isStopped) NowPoint.GetCanMovePoint();
        ChangeChoose();
        NowPoint.ChangeBKPoint(true);
        isMouseChoose = true;
        MiniVibration.PlayPreset(MiniVibration.PresetType.LightImpact);
        PlayMusic(1);
    }

    void Drag(Vector2 position)
    {
        if (isGameOver) return;
        Touched();
        Arrive();
        if (((Rectangle)transform.parent).ScreenToLocal(position, UICamera, out Vector2 local)) transform.localPosition = local;
    }

    void Drop()
    {
        if (isGameOver) return;
        isMouseChoose = false;
        MovePoint near = NowPoint.canMovePointList.Find(p => Vector2.Distance(transform.parent.InverseTransformPoint(p.transform.position), transform.localPosition) < Near);
        if (near != null) MovePolice(near);
        else transform.localPosition = place;
    }

    /// <summary>Chosen, or no longer.</summary>
    public void Choose(bool on)
    {
        if (!on) NowPoint.ChangeBKPoint(false);
        isChoose = on;
        ShowChosen();
    }

    public override void move(MovePoint point)
    {
        Step(point);
        MiniVibration.PlayPreset(MiniVibration.PresetType.LightImpact);
        PlayMusic(0);
    }

    /// <summary>For joy.</summary>
    protected void Hop(Action done = null) => Tweens.Sequence().Wait(0.5f).Append(transform.TweenLocalPositionAxis(1, place.y + 15, 0.1f))
        .Append(transform.TweenLocalPositionAxis(1, place.y, 0.5f)).OnEnd(done).TiedTo(gameObject);
}
