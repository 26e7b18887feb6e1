/*
 * Emits particles only in frames whose position differs from that at the previous LateUpdate.
 */
namespace DedoDaDazu;

/// <summary>Rises only behind whoever moves.</summary>
public class Dust : Component
{
    Vector3 last;

    public override void LateUpdate()
    {
        GetComponent<ParticleSystem>().emits = transform.position != last;
        last = transform.position;
    }
}
