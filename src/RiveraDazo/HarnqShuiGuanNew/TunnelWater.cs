/*
 * Reads the state of the bridge above it in each frame and opens or closes its own ShuiDao to
 * match. The water is shown only once the provider looks filled.
 */
namespace HarnqShuiGuanNew;

/// <summary>Shows the water of a bridge, which itself only passes it on.</summary>
public class TunnelWater : Component
{
    tunnel bridge;
    ShuiDao path;
    Material shown;

    public override void Start()
    {
        bridge = GetComponentInParent<tunnel>();
        path = GetComponent<ShuiDao>();
        shown = GetComponent<MeshRenderer>().material;
    }

    public override void Update()
    {
        if (!bridge.waterinthis) path.CloseWater();
        else if (Flow.IsFilled(bridge.watercameinbecause))
        {
            shown.color = bridge.watercolor;
            Vector3 from = bridge.watercameinbecause.transform.position, a = bridge.scanner1.position, b = bridge.scanner2.position;
            // It spreads from the end nearer to the provider; squared distances suffice to
            // compare.
            path.OpenWater((a - from).sqrMagnitude < (b - from).sqrMagnitude ? a : b);
        }
    }
}
