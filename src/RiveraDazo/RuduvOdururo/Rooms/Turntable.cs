namespace RuduvOdururoEnter;

/// <summary>The lucky wheel.</summary>
public class Turntable : Component
{
    public static Turntable Instance;

    /// <summary>A chest follows this spin, so the counters stay.</summary>
    public bool isTwo;

    public override void Awake() => Instance = this;
}
