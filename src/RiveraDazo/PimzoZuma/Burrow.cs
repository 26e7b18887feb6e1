namespace vuskPimzoZadiEnter;

/// <summary>The hole at the end of a path. It swallows visibly.</summary>
public class Burrow : Component
{
    static readonly List<Burrow> all = new();

    public override void OnEnable() => all.Add(this);
    public override void OnDisable() => all.Remove(this);

    /// <summary>The one that a ball has just fallen into.</summary>
    public static void Swallow(Vector3 ball)
    {
        Burrow nearest = all.MinBy(one => (one.transform.position - ball).sqrMagnitude);
        if (nearest == null) return;
        Tweens.Stop(nearest.transform, jumpToEnd: true);
        nearest.transform.PunchScale(new Vector3(0.3f, -0.16f, 0), 0.35f);
        Sound.Play(Sound.Others.Hit, 0.5f);
    }
}
