/// <summary>Plays a row of meshes, by itself or in step with a group.</summary>
[ScriptSlots]
public partial class ActionInfoList : Component
{
    /// <summary>A named row of meshes, for scripts.</summary>
    [Serializable]
    public struct ActionInfo
    {
        public string name;
        public List<EngineObject> frameList;
    }

    /// <summary>The clock that a group shares.</summary>
    public class ActionFrameInfo
    {
        public float groupId;

        /// <summary>The engine's frame in which the clock last went on.</summary>
        public float frameCount;
        public int frameIndex;
        public float spaceTime;
    }

    public static Dictionary<int, ActionFrameInfo> staticActionInfoSet = new();

    public ActionInfo[] actionList;
    public MemberEventHandler OnMemberEvent;
    public bool isPlayInMono;
    public List<EngineObject> playingFrames;

    /// <summary>Where the present mesh shows; the object's own when it is not set.</summary>
    public MeshRenderer filter;

    /// <summary>Seconds a mesh shows; 0 stands still.</summary>
    public float perFrameTime;
    public float spaceTime;
    public int frameIndex;
    public int groupId = -1;
    public bool enableGroupAction;

    /// <summary>For scripts to override.</summary>
    public override void Start() { }

    public override void Update()
    {
        if (!isPlayInMono || playingFrames is null) return;
        if (filter == null) filter = GetComponent<MeshRenderer>();
        if (enableGroupAction && staticActionInfoSet.TryGetValue(groupId, out ActionFrameInfo group))
        {
            // The first member of a frame moves the group on, the others follow.
            if (group.frameCount != Clock.frameCount)
            {
                group.frameCount = Clock.frameCount;
                UpdateFrameIndex(ref group.spaceTime, ref group.frameIndex, perFrameTime);
            }
            if (frameIndex == group.frameIndex) return;
            frameIndex = group.frameIndex;
        }
        else if (UpdateFrameIndex(ref spaceTime, ref frameIndex, perFrameTime) == frameIndex) return;
        if (filter != null) filter.sharedMesh = frameIndex < playingFrames.Count ? playingFrames[frameIndex] as Mesh : null;
    }

    /// <summary>Moves an index on by the time of this frame and returns the old one. What is left over of a step is dropped.</summary>
    public int UpdateFrameIndex(ref float spaceTime, ref int currentFrameIndex, float perFrameTime)
    {
        int before = currentFrameIndex;
        spaceTime += Clock.deltaTime;
        float steps = MathF.Floor(spaceTime / perFrameTime);
        if (!(steps >= 1) || float.IsPositiveInfinity(steps)) return before;
        spaceTime = 0;
        if (currentFrameIndex >= playingFrames.Count) return before;
        currentFrameIndex = steps < playingFrames.Count - currentFrameIndex ? currentFrameIndex + (int)steps : 0;
        return before;
    }

    public static void AddGroupId(int groupId) => staticActionInfoSet.TryAdd(groupId, new ActionFrameInfo());
    public static void ClearGroup() => staticActionInfoSet.Clear();
}
