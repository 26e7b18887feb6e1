namespace SwordCutRun;

/// <summary>A post that shrinks down to its foot before the runner would run into it.</summary>
public class Bollard : Component
{
    /// <summary>Metres ahead of him.</summary>
    const float Near = 1.5f, Down = 0.5f;

    /// <summary>Metres from where it is held down to its foot.</summary>
    const float Foot = 1;

    public override void Update()
    {
        float share = Maths.Clamp01((transform.position.z - Down) / (Near - Down));
        if (share < 1) (transform.localScale, transform.localPosition) = (Vector3.one * share, new Vector3(0, Foot * (share - 1), 0));
    }
}
