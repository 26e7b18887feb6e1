namespace AttackHole;

/// <summary>On the bar of the giant's life: it stays in the picture, and as large, when he has come near.</summary>
public class LifeBar : Component
{
    /// <summary>As a share of the picture, from below.</summary>
    const float Highest = 0.85f;

    Vector3 rest;
    float size;

    /// <summary>Between the eye and the bar when he began to walk.</summary>
    float far;

    static GameManager game => GameManager.Getinstance;

    public override void Start() => (rest, size, far) = (transform.localPosition, transform.localScale.x, 0);

    public override void LateUpdate()
    {
        if (!game.monster.bossmove) return;
        transform.localPosition = rest;
        Camera eye = game.cameraChange._camera;
        Vector3 seen = eye.WorldToViewportPoint(transform.position);
        if (far == 0) far = seen.z;
        transform.localScale = Vector3.one * (size * seen.z / far);
        if (seen.y > Highest) transform.position = eye.ViewportToWorldPoint(new Vector3(seen.x, Highest, seen.z));
    }
}
