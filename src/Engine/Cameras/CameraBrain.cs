namespace Engine;

/// <summary>
/// Moves its object's camera: to the enabled <see cref="RigCamera"/>, else softly with a <see cref="TargetGroup"/>. The place
/// and the size that others give the camera are its rest, and it comes back to them.
/// </summary>
[Requires(typeof(Camera))]
public sealed class CameraBrain : Component
{
    static readonly List<CameraBrain> working = new();

    public Vector3 defaultUp = Vector3.up;

    /// <summary>None takes the group that was enabled last, wherever it lives.</summary>
    public TargetGroup group;

    /// <summary>Shares of what the group asks for; 0 for both leaves the framing out.</summary>
    public float lean = 0.5f, widen = 0.12f;

    /// <summary>About how long the framing takes.</summary>
    public float framingSeconds = 0.3f;

    /// <summary>How long the camera takes from one rig to the next, and back to its rest.</summary>
    public float changeSeconds = 0.4f;

    Camera camera;
    CameraPose rest, shown, before;
    RigCamera rig;
    Vector3 shift, shiftSpeed;
    float widening = 1, wideningSpeed, sinceChange = float.MaxValue;

    /// <summary>The rig where the camera stands now, or null.</summary>
    public RigCamera current => rig;

    public override void OnEnable()
    {
        camera = GetComponent<Camera>();
        rest = shown = CameraPose.Of(camera);
        (rig, shift, shiftSpeed, widening, wideningSpeed, sinceChange) = (null, default, default, 1, 0, float.MaxValue);
        working.Add(this);
    }

    public override void OnDisable()
    {
        working.Remove(this);
        if (camera == null) return;
        TakeRest();
        rest.Show(camera);
    }

    internal static void StepAll()
    {
        Vector3 shock = ImpulseSource.Now();
        for (int i = 0; i < working.Count; i++)
        {
            try { working[i].Step(Clock.deltaTime, shock); }
            catch (Exception e) { Log.Exception(e, working[i]); }
        }
    }

    internal static void Forget() => working.Clear();

    /// <summary>Whatever somebody else wrote since the last frame is the new rest.</summary>
    void TakeRest()
    {
        CameraPose now = CameraPose.Of(camera);
        if (now.position != shown.position) rest = rest with { position = now.position };
        if (now.rotation != shown.rotation) rest = rest with { rotation = now.rotation };
        if (now.size != shown.size) rest = rest with { size = now.size };
    }

    void Step(float seconds, Vector3 shock)
    {
        TakeRest();
        RigCamera wanted = RigCamera.For(camera.cullingMask);
        if (wanted != rig)
        {
            (rig, before, sinceChange) = (wanted, shown, 0);
            if (wanted != null) wanted.Refresh(defaultUp, 0);
        }
        else if (rig != null) rig.Refresh(defaultUp, seconds);
        CameraPose pose = rig != null ? At(rig) : Framed(seconds);
        sinceChange += seconds;
        if (sinceChange < changeSeconds) pose = CameraPose.Between(before, pose, Maths.SmoothStep(0, 1, sinceChange / changeSeconds));
        (pose with { position = pose.position + pose.rotation * shock }).Show(camera);
        // Read back: what was written may come out a little rounded.
        shown = CameraPose.Of(camera);
    }

    CameraPose At(RigCamera rig)
    {
        Transform parent = transform.parent;
        Vector3 place = rig.transform.position;
        Rotation turn = rig.transform.rotation;
        if (parent != null) (place, turn) = (parent.InverseTransformPoint(place), Rotation.Inverse(parent.rotation) * turn);
        return new CameraPose(place, turn, rig.size > 0 ? rig.size : rest.size);
    }

    CameraPose Framed(float seconds)
    {
        TargetGroup framed = group != null ? group : TargetGroup.newest;
        Transform parent = transform.parent;
        Rotation turn = parent != null ? parent.rotation * rest.rotation : rest.rotation;
        Vector3 forward = turn * Vector3.forward;
        Framing asked = framed == null ? Framing.rest : Framing.Of(framed, turn * Vector3.right, turn * Vector3.up);
        Vector3 aside = (asked.shift - forward * Vector3.Dot(asked.shift, forward)) * lean;
        float wider = 1 + (asked.widening - 1) * widen;
        shift = Follow.Value(shift, aside, ref shiftSpeed, framingSeconds);
        widening = Follow.Value(widening, wider, ref wideningSpeed, framingSeconds, seconds);

        Vector3 moved = shift;
        float size = rest.size;
        if (camera.orthographic) size *= widening;
        // Going back shows more without bending the picture.
        else if (framed != null && !framed.isEmpty)
        {
            Vector3 here = parent != null ? parent.TransformPoint(rest.position) : rest.position;
            moved -= forward * (Vector3.Dot(framed.Middle() - here, forward) * (widening - 1));
        }
        return new CameraPose(rest.position + (parent != null ? parent.InverseTransformVector(moved) : moved), rest.rotation, size);
    }
}
