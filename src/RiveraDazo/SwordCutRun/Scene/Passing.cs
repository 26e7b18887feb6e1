namespace SwordCutRun;

/// <summary>Things get out of the picture's way once they are behind the runner.</summary>
public class Passing : Component
{
    /// <summary>Metres behind him at which they begin to shrink, and are gone.</summary>
    const float From = 0, Gone = 0.8f;

    /// <summary>How steeply a dragon that was missed flies off, over the player's head.</summary>
    const float Steep = 0.5f;

    public bool flies;

    /// <summary>Metres.</summary>
    float height;

    public override void Start() => height = transform.localPosition.y;

    public override void Update()
    {
        float passed = -transform.position.z - From;
        if (passed <= 0) return;
        if (flies) transform.localPosition = new Vector3(0, height + Steep * passed * passed, 0);
        else transform.localScale = Vector3.one * Maths.Clamp01(1 - passed / (Gone - From));
    }
}
