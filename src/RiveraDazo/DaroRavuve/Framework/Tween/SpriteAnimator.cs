using vuskDaroRavuve.Scripts.Framework.Tools.UI;

namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>Shows one picture after the other on the image of its object.</summary>
public class SpriteAnimator : BaseAnimator
{
    public bool playAwake;
    public Sprite[] frames = [];

    /// <summary>Seconds for each frame.</summary>
    public float speed = 0.2f;

    /// <summary>Kept: the frames stand in the template, with an atlas too.</summary>
    public bool findAtlas = true;
    public SceneUiAtlas sceneUiAtlas;
    public string prefix = "";
    [NotStored] public bool isLoop;

    /// <summary>Passes; 0 or less: without end.</summary>
    public int loopCount = -1;

    /// <summary>Seconds before the first frame goes on, and whether it shows meanwhile.</summary>
    public float delay;
    public bool isShowBeforeDelay = true;

    /// <summary>The most steps from frame to frame; 0 or less: as many as there are.</summary>
    public int maxCount = int.MaxValue;

    Image container;

    /// <summary>The present frame, steps since the start, and passes.</summary>
    int ticked, m_TickedCount, currentLoopCount;

    /// <summary>Seconds: on the present frame, and when the first step may come.</summary>
    float time, delayTime;
    bool doAnim;

    public override void Awake()
    {
        container = GetComponent<Image>();
        if (!findAtlas || sceneUiAtlas == null) Init();
    }

    public override void OnEnable()
    {
        base.OnEnable();
        Play();
    }

    public void Init() => Rewind(playAwake);

    void Rewind(bool isPlaying)
    {
        (ticked, time, m_TickedCount, doAnim) = (0, 0, 0, isPlaying);
        Show();
    }

    void Show()
    {
        if (ticked < frames.Length) container.sprite = frames[ticked];
    }

    public void Play()
    {
        Rewind(true);
        delayTime = Clock.time + delay;
        currentLoopCount = 0;
        if (!isShowBeforeDelay) container.enabled = false;
    }

    public void Pause() => doAnim = false;
    public void Resume() => doAnim = true;

    public void Stop()
    {
        Rewind(false);
        currentLoopCount = 0;
    }

    public override void Update()
    {
        if (!isEnable || !doAnim || Clock.time < delayTime) return;
        if (!container.enabled)
        {
            container.enabled = true;
            time = 0;
            return;
        }
        if (frames.Length == 0)
        {
            Log.Error("frames.Length 是零！无可播放的sprite");
            doAnim = false;
            time = 0;
            return;
        }
        time += Clock.deltaTime;
        if (time > speed) Advance();
    }

    void Advance()
    {
        m_TickedCount++;
        if (++ticked == frames.Length) EndPass();
        time = 0;
        Show();
        bool isCounted = maxCount >= 1 ? m_TickedCount >= maxCount : ticked >= frames.Length;
        if (!isCounted && (loopCount < 1 || currentLoopCount < loopCount)) return;
        doAnim = false;
        Complete();
    }

    void EndPass()
    {
        if (loopCount >= 1 && currentLoopCount >= loopCount && frames.Length >= maxCount) return;
        ticked = 0;
        if (loopCount >= 1) currentLoopCount++;
    }
}
