namespace SwordCutRun;

/// <summary>Things get out of the picture's way once they are behind the runner.</summary>
public class Passing : Component
{
    /// <summary>Metres behind him at which they begin to shrink, and are gone.</summary>
    const float From = 0.4f, Gone = 1.9f;

    public override void Update()
    {
        float behind = -transform.position.z;
        if (behind > From) transform.localScale = Vector3.one * Maths.Clamp01((Gone - behind) / (Gone - From));
    }
}
