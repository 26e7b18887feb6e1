namespace DrawPunchEnter;

/// <summary>On effects that the pool lends: the whole picture shakes whenever one begins.</summary>
public class Jolt : Component
{
    public override void OnEnable() => GetComponent<ImpulseSource>().Fire();
}
