namespace Engine;

/// <summary>One thing that a <see cref="TargetGroup"/> keeps in view.</summary>
[Serializable]
public sealed class GroupMember
{
    public Transform target;

    /// <summary>How strongly it pulls the picture towards it.</summary>
    public float weight = 1;

    /// <summary>Metres around it that shall stay in view.</summary>
    public float radius = 0.5f;

    internal bool counts => target != null && weight > 0.0001f;
}
