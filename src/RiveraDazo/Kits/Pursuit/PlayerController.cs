using vusk.MiniGameBase;

namespace RiveraDazo.Kits.Pursuit;

/// <summary>A police: touched to choose, dragged or sent to a neighbouring point.</summary>
public abstract class PlayerController : BaseController
{
    /// <summary>How near to a point the police must be dropped, in units of the canvas.</summary>
    const float Near = 60;

    /// <summary>The sound of a move that cannot be.</summary>
    const int Refused = 4;

    [NotStored] public bool isChoose;

    /// <summary>The finger holds it.</summary>
    [NotStored] public bool isMouseChoose;
    [NotStored] public EventTrigger eventTrigger;

    protected abstract Camera UICamera { get; }
    protected abstract bool isGameOver { get; }
    protected virtual bool CanChoose => true;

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

    internal void Press()
    {
        if (isChoose || isGameOver) return;
        if (!CanChoose)
        {
            Shake();
            PlayMusic(Refused);
            return;
        }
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
        // Who cannot be chosen does not come along.
        if (isGameOver || !isChoose) return;
        Touched();
        Arrive();
        if (((Rectangle)transform.parent).ScreenToLocal(position, UICamera, out Vector2 local)) transform.localPosition = local;
    }

    void Drop()
    {
        bool wasHeld = isMouseChoose;
        isMouseChoose = false;
        if (isGameOver)
        {
            if (wasHeld) transform.localPosition = place;
            return;
        }
        MovePoint near = NowPoint.canMovePointList.Find(p => Away(p) < Near);
        if (near != null)
        {
            MovePolice(near);
            return;
        }
        MovePoint meant = PointManager.Instance.allPoint.MinBy(Away);
        transform.localPosition = place;
        if (isChoose && (meant != NowPoint || meant.canMovePointList.Count == 0)) Refuse(meant);
    }

    float Away(MovePoint point) => Vector2.Distance(transform.parent.InverseTransformPoint(point.transform.position), transform.localPosition);

    /// <summary>Shows why this police does not go there. It may just have been dropped too early.</summary>
    internal void Refuse(MovePoint point)
    {
        if (isGameOver) return;
        PlayMusic(Refused);
        if (NowPoint.canMovePointList.Contains(point)) point.Pop();
        else Refusal.Instance.Show(point);
    }

    /// <summary>Hops, to be touched.</summary>
    internal void Call()
    {
        if (!isGameOver && CanChoose && isThere) transform.PunchPosition(new Vector3(0, 46, 0), 0.7f, 4, 0);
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
