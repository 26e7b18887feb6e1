/*
 * Plays the game's sounds through one source and keeps the player's sound switch. Awake publishes
 * the instance and loads the saved data; Start then applies the saved power. Changes of the sound
 * power all pass through SoundPower, which keeps source, DataInGame and Preferences in step.
 */
namespace FallingUnblock;

public class SoundController : Component
{
    public static SoundController instance { get; private set; }

    /// <summary>The second one plays by itself.</summary>
    public SoundSource audioSound, audioMusic;

    /// <summary>Higher with each row of a chain.</summary>
    public List<SoundClip> ClipComboSound = new();
    public SoundClip button, clipGameOver, clipGameWin, clipExplosion, clipBlockBroken, clipBlockPlace, clipBlockMiss;

    public override void Awake()
    {
        instance = this;
        DataInGame.GetData();
    }

    /// <summary>
    /// Start runs after Awake, so GetData has been called before the saved power is read and
    /// written back.
    /// </summary>
    public override void Start() => SoundPower(DataInGame.IsSoundSave);

    public void ExplosionSound() => audioSound.PlayOnce(clipExplosion);
    public void GameWinSound() => audioSound.PlayOnce(clipGameWin);
    public void GameOverSound() => audioSound.PlayOnce(clipGameOver);
    public void BlockBroken() => audioSound.PlayOnce(clipBlockBroken);
    public void BlockPlace() => audioSound.PlayOnce(clipBlockPlace);
    public void BlockMiss() => audioSound.PlayOnce(clipBlockMiss);
    public void OnEventButtonSound() => audioSound.PlayOnce(button);
    /// <summary>
    /// Counts from 0; an index outside ClipComboSound throws.
    /// </summary>
    public void ComboSound(int i) => audioSound.PlayOnce(ClipComboSound[i]);

    public void SoundPlay() => audioSound.Play();

    public void SoundStop()
    {
        if (audioSound.isPlaying) audioSound.Stop();
    }

    public void SoundPower(float power)
    {
        audioSound.volume = DataInGame.IsSoundSave = power;
        Preferences.SetFloat("IsSoundSave", power);
    }

    /// <summary>
    /// A switch, not a slider: a power of 0.4 goes to 0, and from 0 it goes to 1, not back to 0.4.
    /// </summary>
    public void OnEventSound() => SoundPower(DataInGame.IsSoundSave <= 0 ? 1 : 0);

    /// <summary>Kept: the music knows nothing of its switch.</summary>
    public void OnEventMusic()
    {
        DataInGame.IsMusicSave = DataInGame.IsMusicSave <= 0 ? 1 : 0;
        MusicPower(DataInGame.IsMusicSave);
    }

    public void MusicPower(float power) { }
}
