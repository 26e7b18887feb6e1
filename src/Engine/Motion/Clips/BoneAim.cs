namespace Engine;

/// <summary>
/// Turns a chain of bones, after the pose of each frame, until an axis points at a target: a gun that aims, a head that looks.
/// All bones take an equal part. Without a target they go back to their pose.
/// </summary>
[ClassOrder(-100)]
public sealed class BoneAim : Component
{
    /// <summary>The bones that turn, from the body outwards.</summary>
    public List<Transform> bones = new();

    /// <summary>What points at the target, on the last bone or below; none is the last bone itself.</summary>
    public Transform aimed;

    /// <summary>The axis that points there, as <see cref="aimed"/> sees it.</summary>
    public Vector3 axis = Vector3.forward;

    public Transform target;

    /// <summary>The part of the way to the target that it turns, from 0 to 1.</summary>
    public float share = 1;

    /// <summary>The farthest that it turns away from its pose, in degrees.</summary>
    public float limit = 90;

    /// <summary>How long it takes to a target and back to the pose.</summary>
    public float seconds = 0.2f;

    (Rotation pose, Rotation shown)[] turns = [];
    Vector3 point;
    float reached;

    Transform pointer => aimed != null ? aimed : bones[^1];
    Vector3 direction => (pointer.rotation * axis).normalized;

    public override void OnDisable()
    {
        TakePose();
        (reached, turns) = (0, []);
    }

    /// <summary>Bones that no clip has written since still stand as they were turned here.</summary>
    void TakePose()
    {
        for (int i = 0; i < turns.Length; i++)
            if (bones[i] != null && bones[i].localRotation.Equals(turns[i].shown)) bones[i].localRotation = turns[i].pose;
    }

    public override void LateUpdate()
    {
        bool hasTarget = target != null;
        if (bones.Count == 0 || (!hasTarget && reached == 0)) return;
        if (turns.Length == bones.Count) TakePose();
        else turns = new (Rotation, Rotation)[bones.Count];
        for (int i = 0; i < turns.Length; i++) turns[i].pose = bones[i].localRotation;

        if (hasTarget) point = target.position;
        reached = seconds <= 0 ? hasTarget ? 1 : 0 : Maths.MoveTowards(reached, hasTarget ? 1 : 0, Clock.deltaTime / seconds);
        Turn(Maths.SmoothStep(0, 1, reached) * share);
        for (int i = 0; i < turns.Length; i++) turns[i].shown = bones[i].localRotation;
    }

    void Turn(float part)
    {
        Vector3 posed = direction;
        // Turning the bones also moves what points, so the way is looked at anew.
        for (int round = 0; round < 4; round++)
        {
            Rotation whole = Rotation.FromToRotation(posed, point - pointer.position);
            Vector3 wanted = Rotation.Slerp(Rotation.identity, Rotation.RotateTowards(Rotation.identity, whole, limit), part) * posed;
            for (int i = 0; i < bones.Count; i++)
            {
                Rotation left = Rotation.FromToRotation(direction, wanted);
                bones[i].rotation = Rotation.Slerp(Rotation.identity, left, 1f / (bones.Count - i)) * bones[i].rotation;
            }
        }
    }
}
