namespace DrawPunchEnter;

/// <summary>Where the animated copy stands: on the floor below the hips and upright, however the boxer himself lies.</summary>
[ClassOrder(-10)]
public class UprightRoot : Component
{
    public float height = 1.45f;

    public override void Update()
    {
        Transform hips = transform.parent;
        Vector3 ahead = hips.forward with { y = 0 };
        if (ahead.magnitude < 0.1f) ahead = hips.up with { y = 0 };
        transform.SetPose(hips.position with { y = MathF.Max(0, hips.position.y - height) }, Rotation.LookRotation(ahead));
    }
}
