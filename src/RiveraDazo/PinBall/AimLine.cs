namespace PinBall;

/// <summary>Dots before a cannon. They end where a ball would first be turned.</summary>
public class AimLine : Component
{
    /// <summary>Of a ball: one that only grazes a bumper is turned, too.</summary>
    const float Radius = 0.24f;

    public override void LateUpdate()
    {
        bool isHit = Physics.Sweep(Probe.Sphere(transform.position, Radius), transform.up, out RayHit hit, layers: 1 << LayerDefine.LAYER_FLAP | 1 << LayerDefine.LAYER_OBSTACLE);
        foreach (Transform dot in transform) dot.gameObject.SetActive(!isHit || dot.localPosition.y < hit.distance);
    }
}
