namespace ZorarEve;

/// <summary>Makes a sound softer the farther it is from the player.</summary>
public class AudioController : Component
{
    const float Farthest = 10;

    public SoundSource audioSource;

    /// <summary>Seconds since the volume was set.</summary>
    public float updateInterTime;

    public override void Update()
    {
        updateInterTime += Clock.deltaTime;
        if (updateInterTime <= 1) return;
        updateInterTime = 0;
        float distance = Vector3.Distance(transform.position, GameManager.Instance.player.transform.position);
        audioSource.volume = (1 - Math.Clamp(distance, 0, Farthest) / Farthest) * ZorarEveEnter.soundEffectVolume;
    }
}
