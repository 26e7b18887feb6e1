/*
 * Moves the map camera along the list of points that MapBehaviour lays past the markers. Each
 * enabling fetches the points anew, picks the one for the current level and has the markers
 * redraw. Drags then shift curPositionId, from which camTarget follows, and Update glides towards
 * it. None of this moves the camera until SetCameraFollowStatue(true), since enabling turns
 * following off.
 */
namespace RunAndShootEnter;

/// <summary>The camera of the level map: drags lead it along its way.</summary>
public class MapCameraFollow : Component
{
    public static MapCameraFollow Instance;

    public float distance, height, smoothness, rotateX;

    /// <summary>Points of the way for each pixel of a drag.</summary>
    public float speed;
    Vector3 camTarget, velocity, offsetVec, cameraStartPos;
    List<Vector3> routeList;

    /// <summary>It follows drags.</summary>
    public bool isFollow;
    float mouseBegin_Y;
    int curPositionId;

    public override void Awake()
    {
        Instance = this;
        // Taken once, before any drag, so that reopening the map measures from the same place.
        cameraStartPos = transform.position;
    }

    public override void OnEnable()
    {
        InitCameraStatue();
        ActionMgr.Instance.OnSelectLevelAction?.Invoke(false);
    }

    public void InitCameraStatue()
    {
        int lead = MapBehaviour.Instance.GetIntervalLength();
        isFollow = false;
        routeList = MapBehaviour.Instance.GetRoutePosition();
        // The point just after the lead-in thus corresponds to the camera's starting place, and
        // all others keep the same distance.
        offsetVec = cameraStartPos - routeList[lead];
        // With 10 points a stretch and startId 3, level 7 gives 10 * (7 - 3 - 1) = 30, while level
        // 2 gives -20 and is raised to 10. There must be at least startId + 2 markers, or the
        // lower bound would pass the upper one.
        curPositionId = Math.Clamp(MapBehaviour.Instance.GetCurRouteId(GameMgr.Instance.CurLevel), lead, routeList.Count - lead - 1);
        SetCameraTargetVec(0);
    }

    public void SetCameraTargetVec(int addId)
    {
        curPositionId = Math.Clamp(curPositionId + addId, 0, routeList.Count - 1);
        camTarget = routeList[curPositionId] + offsetVec;
    }

    public void SetCameraFollowStatue(bool isFollow) => this.isFollow = isFollow;

    public override void Update()
    {
        if (!isFollow) return;
        float y = Input.mousePosition.y;
        if (Input.GetMouseButtonDown(0)) mouseBegin_Y = y;
        if (Input.GetMouseButton(0))
        {
            // Dragging down leads onwards. Only whole points count: at speed 0.1, 25 pixels down
            // in one frame are 2 points.
            SetCameraTargetVec(-(int)((y - mouseBegin_Y) * speed));
            mouseBegin_Y = y;
        }
        if (Input.GetMouseButtonUp(0)) SpringBack();
        transform.position = Follow.Value(transform.position, new Vector3(camTarget.x, camTarget.y + height, camTarget.z - distance), ref velocity, smoothness);
    }

    /// <summary>Out of the stretches before the first and after the last marker.</summary>
    void SpringBack()
    {
        int lead = MapBehaviour.Instance.GetIntervalLength();
        // One whole lead is enough from anywhere in the stretch: with a lead of 10, point 3 goes
        // to 13. At the far end it works the same way backwards.
        if (curPositionId < lead) SetCameraTargetVec(lead);
        if (curPositionId > routeList.Count - lead - 1) SetCameraTargetVec(-lead);
    }
}
