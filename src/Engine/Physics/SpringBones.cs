namespace Engine;

/// <summary>Lets everything below its object swing after it: each bone is a <see cref="Swing"/> that points to its first child.</summary>
public sealed class SpringBones : Component
{
    /// <summary>Swings a second, and what is left of one after the next.</summary>
    public float pace = 2.2f, bounce = 0.35f;

    /// <summary>The farthest that each bone turns, in degrees.</summary>
    public float limit = 50;

    /// <summary>What the bones stay outside of, and how thick they are.</summary>
    public List<Collider> solids = new();
    public float radius = 0.05f;

    readonly List<Swing> bones = new();

    public override void Awake() => AddBelow(transform);

    void AddBelow(Transform parent)
    {
        foreach (Transform bone in parent)
        {
            if (bone.childCount == 0) continue;
            var swing = bone.gameObject.AddComponent<Swing>();
            (swing.along, swing.pace, swing.bounce, swing.limit, swing.solids, swing.radius) = (bone.GetChild(0).localPosition, pace, bounce, limit, solids, radius);
            bones.Add(swing);
            AddBelow(bone);
        }
    }

    public override void OnEnable() => SetAll(true);
    public override void OnDisable() => SetAll(false);

    void SetAll(bool on)
    {
        foreach (Swing bone in bones)
            if (bone != null) bone.enabled = on;
    }
}
