namespace DrawBreak;

/// <summary>What falls into the water makes it splash, where it falls.</summary>
public class Splash : Component
{
    public ParticleSystem drops;
    public SoundSource voice;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.body == null || voice.isPlaying) return;
        Vector3 place = other.transform.position;
        drops.transform.position = new Vector3(place.x, drops.transform.position.y, place.z);
        drops.Play();
        voice.Play();
    }
}
