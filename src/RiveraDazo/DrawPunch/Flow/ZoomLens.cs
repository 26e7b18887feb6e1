namespace DrawPunchEnter;

/// <summary>The lower the camera comes, the closer it looks.</summary>
public class ZoomLens : Component
{
    /// <summary>Heights in metres, and the field of view there in degrees.</summary>
    public float near = 22.37f, far = 35.73f, nearView = 35, farView = 43;

    public override void LateUpdate() =>
        GetComponent<Camera>().fieldOfView = Maths.Lerp(nearView, farView, Maths.Clamp01((transform.position.y - near) / (far - near)));
}
