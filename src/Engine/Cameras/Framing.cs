namespace Engine;

/// <summary>How far a group wants its picture moved and widened, against the same group at rest.</summary>
/// <param name="shift">Metres in the world.</param>
/// <param name="widening">1 at rest, 2 when twice as much has to be seen.</param>
readonly record struct Framing(Vector3 shift, float widening)
{
    public static readonly Framing rest = new(default, 1);

    /// <summary>
    /// At rest are all members that have the same weight and radius, whatever these are. Where one has more, it pulls by
    /// both, and the view grows as far as its radius reaches beyond what is seen anyway.
    /// </summary>
    public static Framing Of(TargetGroup group, Vector3 right, Vector3 up)
    {
        List<GroupMember> members = group.members;
        Vector3 middle = group.Middle(), pulled = default;
        float pulls = 0, least = float.MaxValue;
        foreach (GroupMember member in members)
        {
            if (!member.counts) continue;
            float pull = member.weight * MathF.Max(member.radius, 0.01f);
            pulled += member.target.position * pull;
            pulls += pull;
            least = MathF.Min(least, member.radius);
        }
        if (pulls == 0) return rest;
        Vector2 wanted = default, usual = default;
        foreach (GroupMember member in members)
        {
            if (!member.counts) continue;
            Vector3 way = member.target.position - middle;
            var far = new Vector2(MathF.Abs(Vector3.Dot(way, right)), MathF.Abs(Vector3.Dot(way, up)));
            wanted = Vector2.Max(wanted, far + Vector2.one * member.radius);
            usual = Vector2.Max(usual, far + Vector2.one * least);
        }
        float widening = usual.x <= 0 || usual.y <= 0 ? 1 : MathF.Max(wanted.x / usual.x, wanted.y / usual.y);
        return new Framing(pulled / pulls - middle, widening);
    }
}
