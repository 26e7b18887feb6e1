namespace StackLadderEnter;

/// <summary>A short text that pops up, rises and fades, always turned to the camera.</summary>
[Requires(typeof(TextMesh))]
public class LadderSign : Component
{
    public const float Seconds = 1;

    /// <summary>Units a second.</summary>
    const float Rise = 1.6f;

    float age;

    public override void OnEnable() => age = 0;

    public override void LateUpdate()
    {
        age += Clock.deltaTime;
        transform.position += Vector3.up * (Rise * Clock.deltaTime);
        if (Camera.main != null) transform.rotation = Camera.main.transform.rotation;
        transform.localScale = Vector3.one * Math.Clamp(0.4f + age * 6, 0, 1);
        TextMesh text = GetComponent<TextMesh>();
        text.color = text.color with { a = Maths.Clamp01((Seconds - age) * 3) };
    }
}
