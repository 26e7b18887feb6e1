namespace DriftPark;

/// <summary>Tyres smoke only while they move.</summary>
public class TyreSmoke : Component
{
    /// <summary>Units a second.</summary>
    const float LeastSpeed = 4;

    public ParticleSystem smoke;

    Vector3 before;

    public override void OnEnable() => before = transform.position;

    public override void Update()
    {
        smoke.emits = Vector3.Distance(before, transform.position) > LeastSpeed * Clock.deltaTime;
        before = transform.position;
    }
}
