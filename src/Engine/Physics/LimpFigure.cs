namespace Engine;

/// <summary>
/// A figure whose bones are bodies, tied to each other by joints: stiff while its animation moves it, limp once it falls. If
/// it has a collider of its own, that one is touched while it is stiff, and those of the bones afterwards.
/// </summary>
public sealed class LimpFigure : Component
{
    Body[] _bones = [];
    Collider[] _colliders = [];
    (Transform bone, Vector3 position, Rotation rotation)[] pose;

    public bool isLimp { get; private set; }

    /// <summary>The bodies of its bones, from the hips on.</summary>
    public IReadOnlyList<Body> bones => _bones;

    public IReadOnlyList<Collider> colliders => _colliders;

    /// <summary>The first bone, where the others hang on.</summary>
    public Body root => _bones[0];

    public override void Awake()
    {
        _bones = [.. GetComponentsInChildren<Body>(true).Where(b => b.gameObject != gameObject)];
        _colliders = [.. _bones.SelectMany(b => b.GetComponents<Collider>())];
        // Animations move only some of the bones.
        pose = [.. GetComponentsInChildren<Transform>(true).Skip(1).Select(b => (b, b.localPosition, b.localRotation))];
        SetLimp(false);
    }

    void SetLimp(bool limp)
    {
        isLimp = limp;
        Collider own = GetComponent<Collider>();
        if (own != null) own.enabled = !limp;
        foreach (Collider one in _colliders) one.enabled = limp || own == null;
        foreach (Body bone in _bones) bone.isKinematic = !limp;
        if (GetComponent<Animator>() is { } animator) animator.enabled = !limp;
    }

    /// <summary>It goes limp and falls on as its own body moved.</summary>
    public void Fall() => Fall(GetComponent<Body>() is { } own ? own.velocity : Vector3.zero);

    /// <param name="velocity">Of the whole figure, in units a second.</param>
    /// <param name="spin">The axis it turns about, as long as the speed in radians a second.</param>
    public void Fall(Vector3 velocity, Vector3 spin = default)
    {
        if (GetComponent<Body>() is { } own) own.isKinematic = true;
        SetLimp(true);
        foreach (Body bone in _bones)
        {
            bone.velocity = velocity + Vector3.Cross(spin, bone.centerOfMass - root.centerOfMass);
            bone.angularVelocity = spin;
        }
    }

    /// <summary>Back into the pose that it woke in, where its object is. Its own body stays as still as it is until somebody moves it.</summary>
    public void Stand()
    {
        SetLimp(false);
        foreach ((Transform bone, Vector3 position, Rotation rotation) in pose)
            if (bone != null) bone.SetLocalPose(position, rotation);
    }
}
