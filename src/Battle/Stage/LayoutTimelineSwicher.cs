using Ostrel.Battle;

/// <summary>
/// A short ride of the camera before a skill: a timeline moves rig cameras when the skill's own timeline says so, and is cut
/// short when that says that the ride is over.
/// </summary>
public class LayoutTimelineSwicher : Component
{
    /// <summary>Seconds past the end of every ride.</summary>
    const double Over = 30;

    /// <summary>The ride for a caster at one position.</summary>
    [Serializable]
    public class SkillFollowCamera
    {
        public int Position;
        public RigCamera FollowVirtualCamera;
        public Timeline SkillPre;
        public Spline PreSmoothPath;
    }

    public CameraBrain FightCameraBrain;
    public Camera fightCamera;

    // Templates carry these, and nothing reads them.
    public Timeline SkillPre, SkillLeft, SkillRight, SkillEnd;
    public Spline PreSmoothPath, PreSmoothPathLeft, PreSmoothPathRight;
    public RigCamera FollowVirtualCamera, FollowVirtualCameraLeft, FollowVirtualCameraRight;
    public bool UseCameraY = true;

    /// <summary>Keeps pace with the fight camera, so that the way back begins where that is.</summary>
    public Spline EndSmoothPath;
    public RigCamera EndVirtualCamera;

    /// <summary>Without one that of this object counts.</summary>
    public TimelineDirector timelineDirector;
    public string EventPreCamera = "PreCamera";
    public string ParamNamePreCameraNoFollow = "NoFollow";
    public string EventEndCamera = "EndCamera";

    /// <summary>Casters that get a ride; an empty list becomes the lower side.</summary>
    public List<int> ListCameraPos = new();

    /// <summary>A ride is on.</summary>
    [NotStored] public bool PreViewStart;

    /// <summary>Of two for one position the later one counts.</summary>
    public List<SkillFollowCamera> listFollowCameraInfo = new();

    BattlePlayer player;

    // Stages lie in a pool between battles, and each battle may have another player.
    public override void OnEnable()
    {
        player = BattlePlayer.Instance;
        if (player == null || player.internalHandlers is not { } handlers) return;
        handlers[EventPreCamera] = handlers.GetValueOrDefault(EventPreCamera) + OnPreCameraHandler;
        handlers[EventEndCamera] = handlers.GetValueOrDefault(EventEndCamera) + OnEndCameraHandler;
    }

    public override void OnDisable()
    {
        PreViewStart = false;
        if (player == null || player.internalHandlers is not { } handlers) return;
        Leave(handlers, EventPreCamera, OnPreCameraHandler);
        Leave(handlers, EventEndCamera, OnEndCameraHandler);
    }

    static void Leave(Dictionary<string, BattlePlayer.InternalEventHandler> handlers, string name, BattlePlayer.InternalEventHandler handler)
    {
        if (!handlers.TryGetValue(name, out BattlePlayer.InternalEventHandler all)) return;
        if (all - handler is { } others) handlers[name] = others;
        else handlers.Remove(name);
    }

    /// <param name="param">"NoFollow" lets the ride go without following the caster.</param>
    public void OnPreCameraHandler(string param, Episode ep, EngineObject bindObject)
    {
        if (ep is not EpisodeAction skill) return;
        if (skill.GetRole(true) is not { } caster)
        {
            Log.Error("OnPreCameraHandler sourceRole == null", this);
            return;
        }
        if (ListCameraPos.Count == 0) ListCameraPos.AddRange([0, 1, 2, 3, 4, 5]);
        if (!ListCameraPos.Contains(caster.position)) return;
        SkillFollowCamera ride = listFollowCameraInfo.FindLast(one => one.Position == caster.position);
        if (ride is null || ride.FollowVirtualCamera == null || ride.PreSmoothPath == null)
        {
            Log.Error("chooseFollowVirtual || choosePreSmoothPath || chooseFollowVirtual == null, Pos=" + caster.position, this);
            return;
        }
        RigCamera camera = ride.FollowVirtualCamera;
        camera.follow = caster.roleGO != null ? caster.roleGO.transform : null;
        camera.enabled = false;
        camera.enabled = true;
        camera.Refresh(FightCameraBrain != null ? FightCameraBrain.defaultUp : Vector3.up, 0);
        if (ride.PreSmoothPath.points.Count > 0) ride.PreSmoothPath.SetPoint(ride.PreSmoothPath.points.Count - 1, camera.transform.position);
        if (param == ParamNamePreCameraNoFollow)
        {
            camera.follow = null;
            camera.enabled = false;
        }
        if (timelineDirector == null) timelineDirector = GetComponent<TimelineDirector>();
        timelineDirector.timeline = ride.SkillPre;
        timelineDirector.time = timelineDirector.initialTime = 0;
        timelineDirector.Play();
        PreViewStart = true;
        if (EndVirtualCamera != null) EndVirtualCamera.pathPosition = 0;
    }

    public void OnEndCameraHandler(string param, Episode ep, EngineObject bindObject)
    {
        if (ep is not EpisodeAction skill) return;
        if (skill.GetRole(true) is null) Log.Error("OnEndCameraHandler sourceRole == null", this);
        if (!PreViewStart) return;
        PreViewStart = false;
        timelineDirector.time = timelineDirector.initialTime = Over;
    }

    public override void Update()
    {
        if (!PreViewStart || EndVirtualCamera == null) return;
        if (EndSmoothPath != null && EndSmoothPath.points.Count > 1 && fightCamera != null)
        {
            EndSmoothPath.SetPoint(0, fightCamera.transform.position);
            EndVirtualCamera.transform.position = fightCamera.transform.position;
        }
        EndVirtualCamera.pathPosition = 0;
    }

    /// <summary>Kept for those who call it.</summary>
    public void PlaySkillPreTimeline(GameObject sourceCarad) { }
}
