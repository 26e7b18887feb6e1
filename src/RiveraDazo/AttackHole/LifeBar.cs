namespace AttackHole;

/// <summary>On the bar of the giant's life: it stays in the picture when he has come near.</summary>
public class LifeBar : Component
{
    /// <summary>As a share of the picture, from below.</summary>
    const float Highest = 0.9f;

    float height;

    static GameManager game => GameManager.Getinstance;

    public override void Start() => height = transform.localPosition.y;

    public override void LateUpdate()
    {
        if (!game.monster.bossmove) return;
        Vector3 place = transform.localPosition;
        transform.localPosition = new Vector3(place.x, height, place.z);
        Camera eye = game.cameraChange._camera;
        Vector3 seen = eye.WorldToViewportPoint(transform.position);
        if (seen.y <= Highest) return;
        float above = eye.ViewportToWorldPoint(seen).y - eye.ViewportToWorldPoint(new Vector3(seen.x, Highest, seen.z)).y;
        transform.position -= new Vector3(0, above, 0);
    }
}
