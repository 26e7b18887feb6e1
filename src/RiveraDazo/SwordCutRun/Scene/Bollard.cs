namespace SwordCutRun;

/// <summary>A post that sinks into the road before the runner would run into it.</summary>
public class Bollard : Component
{
    /// <summary>Metres ahead of him.</summary>
    const float Near = 1.5f, Down = 0.5f;

    const float Depth = 1.7f;

    public override void Update()
    {
        float ahead = transform.position.z;
        if (ahead < Near) transform.localPosition = new Vector3(0, -Depth * Maths.Clamp01((Near - ahead) / (Near - Down)), 0);
    }
}
