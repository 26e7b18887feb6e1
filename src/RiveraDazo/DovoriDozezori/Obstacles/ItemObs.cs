/*
 * Drives pooled traps and pads, which share one set of fields. Init has to run before the first
 * update, and again for a reused copy: it puts the parts back and sets the first target or phase,
 * or starts a task for a pad. From then on OnUpdate calls Shuttle for a saw and Spike for moving
 * spikes, and does nothing for pads or still spikes. A saw's progress lives in pointIndex and
 * _item0End, that of spikes in four phase flags and diciTime.
 */
using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>What moves on a board by itself: saws and spikes; and pads that send the hero on.</summary>
public partial class ItemObs : Pooled_BehaviorUnit
{
    const float Close = 0.01f;

    public ItemObsType itemObsType;
    public ItemObs0 itemObs0 = new();
    public ItemObs1 itemObs1 = new();

    /// <summary>The saw, or the spikes' head.</summary>
    public GameObject moveObj;

    /// <summary>What kills; spikes that rest below have none.</summary>
    public Collider mCollider;
    public GameObject rotateObj;
    public Rotation quStart = Rotation.identity;
    public Vector3 item0Start, item0End, direction, rotateN = Vector3.up, _rotateN = Vector3.down, _item0End;

    /// <summary>0 on its way there, 1 on its way back.</summary>
    public int pointIndex;
    public Vector3 diciUp = new(0, 0.25f, 0), diciDown = new(0, -0.25f, 0);

    /// <summary>Frames.</summary>
    public float topStopTime, downStopTime;
    [NotStored] public bool diciUpBool, diciUpStopBool, diciDownBool, diciDownStopBool;
    public int diciTime;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    protected override void OnUpdate()
    {
        // In a pause the hero may stand in the middle of a dash.
        if (PlayerControl.instance.stopBool) return;
        if (itemObsType == ItemObsType.ItemObs0) Shuttle();
        else if (itemObsType == ItemObsType.ItemObs1 && itemObs1.upDownBool) Spike();
    }

    public void ShowHideBox(bool show)
    {
        if (mCollider != null) mCollider.enabled = show;
    }

    public void Init()
    {
        // Spikes that were last down left their collider off, so a reused copy needs it on again.
        ShowHideBox(true);
        switch (itemObsType)
        {
            case ItemObsType.ItemObs0:
                moveObj.transform.localPosition = Vector3.zero;
                rotateObj.transform.localRotation = quStart;
                // World places are read only once the saw is back at its local zero; read earlier,
                // a reused saw would start its path where it last was. Without an endObj both ends
                // are one place.
                item0Start = moveObj.transform.position;
                _item0End = item0End = itemObs0.endObj != null ? itemObs0.endObj.transform.position : item0Start;
                pointIndex = 0;
                direction = itemObs0.direction ? rotateN : _rotateN;
                break;
            case ItemObsType.ItemObs1:
                moveObj.transform.localPosition = diciUp;
                (topStopTime, downStopTime) = (itemObs1.topStopTime * 60, itemObs1.downStopTime * 60);
                diciUpBool = diciDownBool = diciDownStopBool = false;
                diciUpStopBool = itemObs1.upDownBool;
                diciTime = 0;
                break;
            case ItemObsType.ItemObs2:
                StartTask(FindExitSoon());
                break;
        }
    }

    /// <summary>
    /// With the default speeds the saw turns 100 degrees and goes 1.5 units a second; without
    /// moveBool it only turns.
    /// </summary>
    void Shuttle()
    {
        rotateObj.transform.Rotate(direction * (Clock.deltaTime * itemObs0.rotateSpeed * 10));
        if (!itemObs0.moveBool) return;
        Transform saw = moveObj.transform;
        saw.position = Vector3.MoveTowards(saw.position, _item0End, Clock.deltaTime * itemObs0.moveSpeed * 0.3f);
        if (Vector3.Distance(saw.position, _item0End) > Close) return;
        pointIndex = 1 - pointIndex;
        _item0End = pointIndex == 0 ? item0End : item0Start;
    }

    /// <summary>A phase that begins here runs in the same frame already.</summary>
    void Spike()
    {
        // The phases form a ring: rest above, sink, rest below, rise. A rest of 2 seconds is 120
        // counted frames; one of 0 ends at its first check.
        if (diciUpStopBool && ++diciTime >= topStopTime) (diciTime, diciUpStopBool, diciDownBool) = (0, false, true);
        if (diciDownBool && Reach(diciDown))
        {
            // The collider goes off only at the bottom, so sinking spikes still kill, and rising
            // ones do from their first frame.
            ShowHideBox(false);
            (diciTime, diciDownBool, diciDownStopBool) = (0, false, true);
        }
        if (diciDownStopBool && ++diciTime >= downStopTime) (diciTime, diciDownStopBool, diciUpBool) = (0, false, true);
        if (!diciUpBool) return;
        ShowHideBox(true);
        if (Reach(diciUp)) (diciTime, diciUpBool, diciUpStopBool) = (0, false, true);
    }

    /// <summary>
    /// Takes one step and tells whether the head has arrived. At speed 1 the 0.5 between top and
    /// bottom takes about a second.
    /// </summary>
    bool Reach(Vector3 place)
    {
        Transform head = moveObj.transform;
        head.localPosition = Vector3.MoveTowards(head.localPosition, place, Clock.deltaTime * itemObs1.speed * 0.5f);
        return Vector3.Distance(head.localPosition, place) <= Close;
    }
}
