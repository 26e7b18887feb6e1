using System.Collections;

namespace Ostrel.Battle;

/// <summary>
/// Shows ultimate skills: a scene of its own, drawn by its own camera into a picture that lies over the battle while the
/// scene's timeline plays.
/// </summary>
[ScriptSlots]
public partial class BattleOutsideSkillManager : BattleComponent
{
    public delegate void ResLoadedCallback(Timeline skill);
    public enum PlayState { loading, playing, exiting, unloaded }

    /// <summary>Seconds in which the picture fades at the end.</summary>
    const float FadeSeconds = 0.05f;

    /// <summary>The scenes' cameras draw into what this shows.</summary>
    public RawImage image;

    /// <summary>Covers the battle while a scene that was started from a template is up.</summary>
    public GameObject mask;

    /// <summary>For scripts: true when such a scene starts, false at every stop.</summary>
    public static Action<bool> sceneSwitchCall;
    [NotStored] public TimelineDirector director;
    ResLoadedCallback callback;
    RenderTarget _sceneTexture;
    public float alphaSmooth = 10;
    public CanvasGroup _canvasGroup;

    /// <summary>Kept for scripts; <see cref="graphicsFormat"/> is the one that counts.</summary>
    public TargetFormat RTFormat = TargetFormat.Color;

    /// <summary>Holds more than white, for lights that shine beyond it.</summary>
    public TargetFormat graphicsFormat = TargetFormat.Half;

    /// <summary>Kept for scripts: every target has a stencil.</summary>
    public int stencilFormat;
    PlayState state;

    /// <summary>Written before a load; nothing here reads it.</summary>
    public float pretemp = 0.7f;

    public override void Awake()
    {
        base.Awake();
        Host.ended += ForgetScripts;
    }

    static void ForgetScripts() => sceneSwitchCall = null;

    void PrepareTexture()
    {
        if (_sceneTexture != null) return;
        _sceneTexture = RenderTarget.Borrow(Screen.width, Screen.height, graphicsFormat);
        if (image != null) image.texture = _sceneTexture;
    }

    /// <summary>Shows the scene from a bundle, once that is loaded. It neither covers the battle nor tells the scripts.</summary>
    public void TryLoadSkill(string path, ResLoadedCallback func)
    {
        Log.Error(string.Format("Screen >>>> {0}/{1}", Screen.width, Screen.height));
        PrepareTexture();
        StopPlay();
        callback = func;
        if (!HasHolder()) return;
        BattleOutsideScene.instance.LoadSkill(path, LoadComplite);
        state = PlayState.loading;
    }

    /// <summary>Calls back before it returns when the instance has a director and a camera.</summary>
    public void TryLoadSkill(GameObject obj, ResLoadedCallback func)
    {
        PrepareTexture();
        if (state != PlayState.unloaded) StopPlay();
        callback = func;
        if (!HasHolder()) return;
        BattleOutsideScene.instance.SetInfo(obj, LoadComplite);
        if (director == null)
        {
            StopPlay(); // Nothing will play, so nothing would take the mask away.
            return;
        }
        state = PlayState.loading;
        if (mask != null) mask.SetActive(true);
        Guard.Each(sceneSwitchCall, tell => tell(true));
    }

    static bool HasHolder()
    {
        if (BattleOutsideScene.instance != null) return true;
        Log.Error("the battle's scene has no BattleOutsideScene, so no ultimate skill can show");
        return false;
    }

    public void LoadComplite(TimelineDirector dir, Camera cam)
    {
        if (dir == null || cam == null)
        {
            Log.Error(string.Format("[Outside Skill] Load faild!!!! camer=[{0}]，dir=[{1}]", cam != null, dir != null));
            return;
        }
        cam.targetTexture = _sceneTexture;
        director = dir;
        if (callback is not null)
        {
            try { callback(dir.timeline); }
            catch when (state != PlayState.playing)
            {
                StopPlay(); // Nobody will begin it.
                throw;
            }
            return;
        }
        Log.Error("回调参数缺失。");
        StopPlay();
    }

    public void BegainPlay()
    {
        if (director == null)
        {
            Log.Error("没有文件，停止播放");
            StopPlay();
            return;
        }
        director.wrapMode = TimelineWrap.Hold;
        state = PlayState.playing;
        StopTasks();
        if (gameObject.activeInHierarchy) StartTask(AlphaChange());
    }

    /// <summary>Plays the scene and fades it out at its very end.</summary>
    IEnumerator AlphaChange()
    {
        yield return null;
        director.enabled = true;
        director.Play();
        SetAlpha(1);
        double max = director.duration, cur = director.time;
        while (director != null && max - cur > FadeSeconds)
        {
            cur = director.time;
            yield return null;
        }
        state = PlayState.exiting;
        while (director != null && max - cur > 0.001)
        {
            SetAlpha((float)Math.Clamp((max - cur) / FadeSeconds, 0, 1));
            cur = director.time;
            yield return null;
        }
        StopPlay();
    }

    void SetAlpha(float alpha) { if (_canvasGroup != null) _canvasGroup.alpha = alpha; }

    public bool IsPlaying()
    {
        if (director != null) return state != PlayState.unloaded;
        Log.Error("找不到Director，跳过动画");
        return false;
    }

    public void StopPlay()
    {
        StopTasks();
        TimelineDirector ended = director;
        // First: what its clips do at the stop may ask for the next scene.
        director = null;
        if (ended != null) ended.Stop();
        if (BattleOutsideScene.instance != null) BattleOutsideScene.instance.UnloadSkill();
        SetAlpha(0);
        state = PlayState.unloaded;
        if (_sceneTexture != null) _sceneTexture.DiscardContents();
        if (hub != null && hub.player != null && hub.player.lightController != null) hub.player.lightController.TurnOffLight(0);
        if (mask != null) mask.SetActive(false);
        Guard.Each(sceneSwitchCall, tell => tell(false));
    }

    public override void Reset()
    {
        if (state != PlayState.unloaded) StopPlay();
    }

    public override void Clear()
    {
        StopPlay();
        GiveTextureBack();
        ForgetSkillInfo();
    }

    /// <summary>A stage may go without being cleared.</summary>
    public override void OnDestroy() => GiveTextureBack();

    void GiveTextureBack()
    {
        if (_sceneTexture == null) return;
        if (image != null) image.texture = null;
        RenderTarget.GiveBack(_sceneTexture);
        _sceneTexture = null;
    }
}
