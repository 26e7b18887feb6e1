namespace vuskPimzoZadiEnter;

/// <summary>The last of a wave, who pushes it along. Once nothing is left to push it bursts.</summary>
public class Pusher : Sphere
{
    /// <summary>Its legs, and itself.</summary>
    public Animator wheel, body;

    protected override void Roll()
    {
        if (wheel != null) wheel.speed = speed / controller.defaultSpeed;
        Vector3 way = Ahead();
        transform.eulerAngles = new Vector3(0, 0, MathF.Atan2(way.y, way.x) * 180 / MathF.PI - 90);
    }
}
