namespace PinBall;

/// <summary>Dots before a cannon. They end where a ball would first be turned.</summary>
public class AimLine : Component
{
    public override void LateUpdate()
    {
        bool isHit = Physics.Raycast(transform.position, transform.up, out RayHit hit, layers: 1 << LayerDefine.LAYER_FLAP | 1 << LayerDefine.LAYER_OBSTACLE);
        foreach (Transform dot in transform) dot.gameObject.SetActive(!isHit || dot.localPosition.y < hit.distance);
    }
}
