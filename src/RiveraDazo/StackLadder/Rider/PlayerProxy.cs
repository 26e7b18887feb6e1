namespace StackLadderEnter;

/// <summary>Rolls along a road, piece by piece.</summary>
public class PlayerProxy : Component
{
    /// <summary>How far behind him the camera's place is.</summary>
    const float CameraBehind = 15;

    /// <summary>Lifts him on the stairs; the figures that he may wear; what he rides on.</summary>
    public Transform ctrlParent, human, itemParent;

    public RoadProxy roadProxy;
    public PlayerState playerState;

    /// <summary>Where a run starts on the first piece.</summary>
    public float startDis = 15;

    /// <summary>The length of the present piece, how far he is on it, what lies behind him, and the whole road.</summary>
    public float maxDis = 1, curDis, curTotalDis, totalDis;

    /// <summary>Units a second.</summary>
    public float speed = 20;

    public int curRoadID;
    public Spline curSpline;

    public virtual void Init()
    {
        ctrlParent = transform.Find("Ctrl");
        human = transform.Find("Ctrl/model/human");
        itemParent = transform.Find("Ctrl/model/item");
    }

    public virtual void Spawn()
    {
        SetPlayerPos();
        SetCameraPos();
    }

    public void SetPlayerPos()
    {
        PointData point = RoadCtrl.Instance.GetSplinePoint(curSpline, curDis / maxDis);
        transform.SetPose(point.pos, Rotation.Euler(point.euler));
    }

    public virtual void Reset()
    {
        curRoadID = 0;
        curDis = startDis;
        curTotalDis = 0;
        ctrlParent.localPosition = Vector3.zero;
        SwitchState(PlayerState.Idle);
    }

    public virtual void SetRoad(RoadProxy road)
    {
        roadProxy = road;
        curRoadID = 0;
        ChangeSpline();
        totalDis = RoadCtrl.Instance.GetTotalLength(road.roadList);
    }

    public virtual void ChangeSpline()
    {
        curDis = 0;
        curSpline = roadProxy.roadList[curRoadID];
        maxDis = curSpline.length;
    }

    /// <param name="input">How far the finger went to the right, in widths of the screen.</param>
    public virtual void Ctrl(float input) { }

    public virtual void SwitchState(PlayerState state) => playerState = state;

    public virtual void m_Update() { }
    public virtual void ChangeSkin() { }

    public virtual void Move()
    {
        curDis = Math.Clamp(curDis + Clock.fixedDeltaTime * speed, 0, maxDis);
        SetPlayerPos();
        SetCameraPos();
        if (curDis >= maxDis)
        {
            curRoadID++;
            curTotalDis += maxDis;
            if (curRoadID < roadProxy.roadList.Count) ChangeSpline();
            else Complete();
        }
        float share = (curTotalDis + curDis) / totalDis;
        (StackLadderEnter.Instance.reached, StackLadderEnter.Instance.goal) = ((int)(100 * share), 100);
        Send.SendMsg(SendType.LevelProgress, share);
    }

    public virtual void Complete()
    {
        curDis = 0;
        SwitchState(PlayerState.Complete);
    }

    public virtual void SetCameraPos()
    {
        Vector3 forward = transform.forward;
        Send.SendMsg(SendType.SetCameraPos, new PointData(transform.position - forward * CameraBehind, transform.localEulerAngles) { dir = forward }, ctrlParent.localPosition.y);
    }
}
