namespace ZorarEve;

/// <summary>A text of the lesson, on a plate. It hangs at its place, or at the picture's edge on the way there.</summary>
[Requires(typeof(TextMesh))]
public class LessonSign : Component
{
    /// <summary>Around the text, in its own units.</summary>
    static readonly Vector2 margin = new(6, 3);

    /// <summary>Shares of the picture, between the panels above and the controls below.</summary>
    const float Lowest = 0.3f, Highest = 0.78f, Aside = 0.03f;

    public SpriteRenderer plate;

    Vector3 home;

    public override void Awake() => home = transform.localPosition;

    public override void LateUpdate()
    {
        var text = GetComponent<TextMesh>();
        plate.size = ((Vector2)text.localBounds.size + margin) / plate.transform.localScale.x;

        Camera camera = GameManager.Instance.gameCamera;
        Vector3 place = transform.parent.TransformPoint(home), seen = camera.WorldToViewportPoint(place);
        float half = camera.WorldToViewportPoint(place + camera.transform.right * plate.bounds.extents.x).x - seen.x + Aside;
        seen = new Vector3(Math.Clamp(seen.x, half, Math.Max(half, 1 - half)), Math.Clamp(seen.y, Lowest, Highest), seen.z);
        transform.position = camera.ViewportToWorldPoint(seen);
    }
}
