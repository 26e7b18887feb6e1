namespace YebMultiMaze;

/// <summary>Plays short sounds side by side, each no more often than it should be.</summary>
public class SoundMgr : SingletonMonoBehavior<SoundMgr>
{
    /// <summary>Numbers of the clips.</summary>
    public const int Door = 0, Win = 1, Loss = 2;

    public GameObject soundEffectPrefab;
    readonly List<GameObject> m_soundEffectList = new();
    public List<SoundClip> audioClipList = new();

    /// <summary>For each clip the seconds from one start to the next.</summary>
    public List<float> audioTimeList = new();
    readonly Dictionary<int, float> m_audioTimeDic = new();

    /// <returns>What plays it, or null when the clip still rests.</returns>
    public GameObject PlayAudio(int index, float volume, bool isLoop)
    {
        if (m_audioTimeDic.TryGetValue(index, out float last) && Clock.time - last < audioTimeList[index]) return null;
        m_audioTimeDic[index] = Clock.time;
        GameObject player = TakeIdle();
        var source = player.GetComponent<SoundSource>();
        (source.loop, source.clip, source.volume) = (isLoop, audioClipList[index], volume);
        source.Play();
        if (!isLoop) Tweens.Later(source.clip.length, () => PutBack(player)).RealTime().TiedTo(player);
        return player;
    }

    GameObject TakeIdle()
    {
        if (m_soundEffectList.Count == 0) return Copy(soundEffectPrefab, transform);
        GameObject idle = m_soundEffectList[0];
        m_soundEffectList.RemoveAt(0);
        idle.SetActive(true);
        return idle;
    }

    void PutBack(GameObject player)
    {
        player.SetActive(false);
        m_soundEffectList.Add(player);
    }
}
