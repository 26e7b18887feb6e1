/*
 * Gives sound players a lazily found SoundSource, an on switch and placement under a parent.
 * Subclasses attach UpdateVolumn to an AudioManager event in OnEnable and detach it in OnDisable.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>A player of sounds that follows the settings.</summary>
public abstract class AudioSubscriber : Component
{
    SoundSource _audioSource;

    /// <summary>Off, it plays nothing.</summary>
    public bool audioOn = true;

    protected SoundSource audioSource
    {
        get
        {
            // Looked up at first use, and again once the kept one equals null.
            if (_audioSource == null) _audioSource = GetComponent<SoundSource>();
            return _audioSource;
        }
    }

    public abstract void Init(Transform parent);
    public abstract override void OnEnable();
    public abstract override void OnDisable();
    public abstract void UpdateVolumn();

    protected void PutBelow(Transform parent)
    {
        name = GetType().FullName;
        transform.SetParent(parent);
        transform.localPosition = Vector3.zero;
    }
}
