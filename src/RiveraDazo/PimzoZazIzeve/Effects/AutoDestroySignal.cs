namespace ZAZIzeves.Scripts.Effects;

/// <summary>Two bombs that go off as one. Its end also serves as that of other effects.</summary>
public class AutoDestroySignal : Component
{
    public SoundSource m_AudioSource;

    /// <summary>The explosion, and the bomb before it.</summary>
    public GameObject Fx, bomb;

    public void PlayBombBombEf(Action callback)
    {
        Tweens.Later(0.1f, () =>
        {
            if (m_AudioSource != null) m_AudioSource.Play();
            if (bomb != null) bomb.SetActive(false);
            callback?.Invoke();
            Fx.SetActive(true);
        }).TiedTo(this);
        Tweens.Later(0.2f, () =>
        {
            Fx.SetActive(false);
            Destroy();
        }).TiedTo(this);
    }

    public void Destroy() => Objects.Destroy(gameObject);
}
