/*
 * Moves its one burst of drops to whoever enters tagged as Player, and plays it with a sound.
 */
namespace DazidAzu;

/// <summary>The sea, where a runner falls into it.</summary>
public class Splash : Component
{
    public ParticleSystem drops;
    public SoundSource sound;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Player") return;
        Vector3 place = other.transform.position;
        // The height is this object's own, however deep he is.
        drops.transform.position = new Vector3(place.x, transform.position.y, place.z);
        drops.Play();
        sound.Play();
    }
}
