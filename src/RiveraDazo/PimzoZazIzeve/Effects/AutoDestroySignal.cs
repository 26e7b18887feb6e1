using System.Collections;

namespace ZAZIzeves.Scripts.Effects;

/// <summary>Two bombs that go off as one. Its end also serves as that of other effects.</summary>
public class AutoDestroySignal : Component
{
    public SoundSource m_AudioSource;

    /// <summary>The explosion, and the bomb before it.</summary>
    public GameObject Fx, bomb;

    public void PlayBombBombEf(Action callback) => StartTask(Explode(callback));

    IEnumerator Explode(Action callback)
    {
        yield return Wait.Seconds(0.1f);
        if (m_AudioSource != null) m_AudioSource.Play();
        if (bomb != null) bomb.SetActive(false);
        callback?.Invoke();
        Fx.SetActive(true);
        yield return Wait.Seconds(0.1f);
        Fx.SetActive(false);
        Destroy();
    }

    public void Destroy() => Objects.Destroy(gameObject);
}
