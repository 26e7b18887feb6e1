using vusk.MiniGameBase;

namespace SwordCutRun;

/// <summary>Sounds by number, as the music controller lists them, each not too soon after itself.</summary>
public class SoundMgr : SingletonMonoBehavior<SoundMgr>
{
    /// <summary>Seconds that have to pass before a sound plays again, by its number.</summary>
    public List<float> audioTimeList = new();

    /// <summary>What the sounds are; hides the object's own name.</summary>
    public new static readonly string[] name = ["win", "lose", "slash", "effect", "combo", "prefect", "obstqcle"];

    /// <summary>Of game time, by number.</summary>
    readonly Dictionary<int, float> playedAt = new();

    /// <param name="volume">Kept for callers: a sound is as loud as its clip.</param>
    /// <param name="isLoop">Kept for callers: a sound plays once.</param>
    public void PlayAudio(int index, float volume, bool isLoop)
    {
        float gap = index < audioTimeList.Count ? audioTimeList[index] : 0;
        if (playedAt.TryGetValue(index, out float last) && Clock.time - last < gap) return;
        playedAt[index] = Clock.time;
        MusicController.Instance.UI_AS.PlayOnce(MusicController.Instance.UI[index].audioClip);
    }

    public void Reset() => playedAt.Clear();

    public override void OnDestroy()
    {
        Reset();
        base.OnDestroy();
    }
}
