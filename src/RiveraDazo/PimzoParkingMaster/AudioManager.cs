namespace PimzoParkingMaster;

/// <summary>The game's sounds. One stays while levels come and go.</summary>
public class AudioManager : Component
{
    public static AudioManager instance;

    public SoundSource audioSource;
    public SoundClip rotationSound, levelComplete, levelFail, Coinn;

    public override void Awake()
    {
        if (instance != null)
        {
            Destroy(gameObject);
            return;
        }
        instance = this;
        transform.SetParent(null);
        Persist(gameObject);
    }

    /// <summary>The game closes: the next opening makes a new one.</summary>
    public static void End()
    {
        if (instance != null) DestroyNow(instance.gameObject);
        instance = null;
    }

    public void Rotation()
    {
        if (!audioSource.isPlaying) audioSource.PlayOnce(rotationSound);
    }

    public void LevelComplete() => audioSource.PlayOnce(levelComplete);
    public void LevelFail() => audioSource.PlayOnce(levelFail);
    public void Coin() => audioSource.PlayOnce(Coinn);
}
