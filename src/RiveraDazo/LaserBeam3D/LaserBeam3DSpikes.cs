/*
 * Hands whatever enters the trigger to the inherited Kill, with sinks set.
 */
namespace LaserBeam3D;

public class LaserBeam3DSpikes : LaserBeam3DHazard
{
    public override void OnTriggerEnter2D(Collider2D other) => Kill(other, sinks: true);
}
