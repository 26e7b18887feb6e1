using System.Collections;
using vuskVuduzUzizo.Scripts.Vusk;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>What puzzles and panels call: how a press is answered, and how a level ends.</summary>
public partial class GameMgr
{
    /// <summary>The marks for a wrong and a right answer.</summary>
    public GameObject errorX, trueAni;

    /// <summary>Set by a level that wants to hear of its own ending: when its effect plays, and again when the result opens.</summary>
    public Action ParticleCallback;

    /// <summary>The level that was reported. Its ending ends with it.</summary>
    GameObject solved;
    FlyAni fly;

    void LoadMarks()
    {
        ResMgr.Instance.LoadAsync<GameObject>("ErrorX", mark => errorX = mark);
        ResMgr.Instance.LoadAsync<GameObject>("Right", mark => trueAni = mark);
    }

    /// <summary>Shows a mark that grows, and shrinks again for an odd <paramref name="count"/>.</summary>
    /// <param name="TorF">Right or wrong.</param>
    /// <param name="count">How often it turns back.</param>
    /// <param name="autoDestory">Otherwise whoever asked for the mark takes it away.</param>
    /// <param name="callBack">It has come to rest.</param>
    public GameObject PlayErrorX(bool TorF, Vector3 pos, int count, bool autoDestory, Action callBack)
    {
        if (!TorF && GameDataMgr.Instance.Shake == 1) PlaySound(false, "Failure", 0);
        // Below this object, so that none outlives the collection.
        GameObject mark = Copy(TorF ? trueAni : errorX, transform);
        mark.SetActive(true);
        mark.transform.position = pos;
        var holder = mark.AddComponent<ComponentMgr>();
        Vector3 size = mark.transform.localScale;
        var growth = new ScaleComp(holder) { ScaleTime = 0.5f };
        growth.SetFromScale(size.x, size.y, size.z);
        growth.SetToScale(1.8f, 1.8f, 1);
        growth.SetCount(count);
        growth.SetCallBack(() =>
        {
            callBack?.Invoke();
            if (autoDestory && mark != null) Destroy(mark);
        });
        holder.AddComponent(growth);
        return mark;
    }

    /// <summary>The level is solved: applause, its effect, and the result. The first report of a level counts.</summary>
    public void PlayEndParticle()
    {
        GameObject level = LevelMgr.Instance.curLevel;
        if (level == null || level == solved) return;
        solved = level;
        VuduzUzizoEnter.Instance.Celebrate();
        int cheer = Chance.Range(0, 5);
        PlaySound(false, "Success0" + (cheer == 0 ? 5 : cheer), 1);
        if (GameDataMgr.Instance.Shake == 1) ParticleMgr.Instance.PlayRandomCaiDai();
        StartTask(EndEffect(level, GameDataMgr.Instance.LevelInfo.EndEffect, 0.5f, null));
        Log.Info("Passed Level: " + GameDataMgr.Instance.LevelIndex);
    }

    IEnumerator EndEffect(GameObject level, string effect, float delay, Action callback)
    {
        yield return Wait.Seconds(delay);
        // Begun anew, skipped or left: what comes next is not solved.
        if (level == null) yield break;
        if (!string.IsNullOrEmpty(effect)) ParticleMgr.Instance.Play(effect, static shown => shown.Play());
        PlaySound(false, "win", 0);
        if (callback is not null)
        {
            callback();
            yield break;
        }
        ParticleCallback?.Invoke();
        StartTask(ShowResult(level, effect, 2));
    }

    IEnumerator ShowResult(GameObject level, string effect, float delay)
    {
        yield return Wait.Seconds(Math.Max(0, delay));
        if (level == null) yield break;
        Log.Info("Stop-->" + effect);
        ParticleMgr.Instance.Stop(effect);
        HideTitle();
        ParticleCallback?.Invoke();
        ParticleCallback = null;
        UIManager.Instance.Hide(UIDefine.GamePanel);
        UIManager.Instance.Open<UI.ResultPanel>(UIDefine.ResultPanel, UILayer.mid, null);
        LevelMgr.Instance.CloseCur();
    }

    /// <param name="replay">Plays what the channel played last.</param>
    /// <param name="channel">0, or any other number for the second one.</param>
    public void PlaySound(bool replay, string sound, int channel)
    {
        SoundSource source = channel == 0 ? Sound : Sound2;
        if (replay)
        {
            source.Play();
            return;
        }
        ResMgr.Instance.LoadAsync<SoundClip>("Audio/" + sound, clip =>
        {
            if (clip == null)
            {
                Log.Info("not find sound: " + sound);
                return;
            }
            source.clip = clip;
            source.Play();
        });
    }

    public void StopMusic(bool mute)
    {
        music.mute = mute;
        GameDataMgr.Instance.MuteMusic = mute ? 0 : 1;
    }

    public void MuteSound(bool mute)
    {
        Sound.mute = Sound2.mute = mute;
        GameDataMgr.Instance.MuteSound = mute ? 0 : 1;
    }

    /// <summary>Blurs the level, for what lies behind a panel.</summary>
    public void GaussianBlur(bool open) => MainCamera.GetComponent<GaussianPost>().enabled = open;

    /// <summary>Lets copies of an icon fly to a place; <paramref name="callback"/> hears of each that arrives.</summary>
    /// <param name="targetPos">Within <paramref name="parent"/>.</param>
    /// <param name="initParent">Where new copies are made.</param>
    public void PlayFlyAni(GameObject obj, Vector3 targetPos, int count, float speed, Action<int> callback, Transform initParent, Transform parent)
    {
        fly = new FlyAni(targetPos, true) { Speed = speed, anis = new(), ReachBack = callback };
        for (int i = 0; i < count; i++)
        {
            GameObject icon = Pool.Instance.Get("", obj.name, obj, initParent);
            icon.transform.position = obj.transform.position;
            icon.transform.SetParent(parent);
            fly.anis.Add(icon);
        }
        fly.Init();
        fly.Burst();
    }

    public void RecoverFly()
    {
        if (fly is null) return;
        fly.Stop();
        foreach (GameObject icon in fly.anis) Pool.Instance.Push(icon);
        fly = null;
    }

    public void ShowTitle()
    {
        // A level that begins anew shows its title before the old one has taken its own away.
        HideTitle();
        UIManager.Instance.Create("Text_Title", UILayer.mid, shown =>
        {
            LevelInfo level = GameDataMgr.Instance.LevelInfo;
            Title = shown.GetComponent<Label>();
            Title.text = level.Title;
            Title.color = level.Index == 9 ? Color.white : level.TitleColor;
            Log.Info("show:" + level.Title);
        });
    }

    public void HideTitle()
    {
        if (Title == null) return;
        Log.Info("hide:" + GameDataMgr.Instance.LevelInfo?.Title);
        UIManager.Instance.Destory(Title.gameObject);
        Title = null;
    }
}
