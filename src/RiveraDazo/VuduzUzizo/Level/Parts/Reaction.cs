namespace vuskVuduzUzizo.Scripts;

/// <summary>Answers the finger at once: its object hops, and for a moment shows another face.</summary>
public class Reaction : Component
{
    const float Length = 0.9f, Hop = 0.25f;

    /// <summary>Shown for the moment.</summary>
    public GameObject shown;

    Vector3 size;
    float left;

    public override void Awake() => size = transform.localScale;

    public override void OnMouseDown()
    {
        left = Length;
        if (shown != null) shown.SetActive(true);
    }

    public override void Update()
    {
        if (left <= 0) return;
        left = Math.Max(0, left - Clock.deltaTime);
        float hop = MathF.Sin(Math.Min(1, (Length - left) / Hop) * MathF.PI) * 0.12f;
        transform.localScale = new Vector3(size.x * (1 + hop), size.y * (1 - hop), size.z);
        if (left == 0 && shown != null) shown.SetActive(false);
    }
}
