namespace Engine;

/// <summary>What a camera keeps in view together. A <see cref="CameraBrain"/> leans and widens with its weights and radii.</summary>
public sealed class TargetGroup : Component
{
    static readonly List<TargetGroup> working = new();

    /// <summary>In the order in which they were added. Weights and radii may be written at any time.</summary>
    public List<GroupMember> members = new();

    /// <summary>The one that was enabled last, or null.</summary>
    internal static TargetGroup newest => working.Count == 0 ? null : working[^1];

    /// <summary>Whether nothing in it lives and has a weight.</summary>
    public bool isEmpty
    {
        get
        {
            foreach (GroupMember member in members)
                if (member.counts) return false;
            return true;
        }
    }

    public void Add(Transform target, float weight, float radius) => members.Add(new GroupMember { target = target, weight = weight, radius = radius });

    /// <summary>Takes the first member with this target away, if there is one.</summary>
    public void Remove(Transform target)
    {
        int place = Find(target);
        if (place >= 0) members.RemoveAt(place);
    }

    /// <summary>The place among the members, or -1.</summary>
    public int Find(Transform target) => members.FindIndex(m => m.target == target);

    internal Vector3 Middle()
    {
        Vector3 sum = default;
        int count = 0;
        foreach (GroupMember member in members)
            if (member.counts) (sum, count) = (sum + member.target.position, count + 1);
        return count == 0 ? transform.position : sum / count;
    }

    public override void OnEnable() => working.Add(this);
    public override void OnDisable() => working.Remove(this);
    internal static void Forget() => working.Clear();
}
