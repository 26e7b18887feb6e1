using System.Collections;

namespace FindToilet;

/// <summary>As long as one is closed, the toilet is.</summary>
public class Lock : ObjectBase
{
    [NotStored] public Animator m_animtor;
    [NotStored] public Image image;

    public override void Awake()
    {
        m_animtor = GetComponent<Animator>();
        image = GetComponent<Image>();
    }

    public override void Start() => Init();

    public void Init()
    {
        // A lock that was opening when the level began anew stays closed.
        StopTasks();
        m_animtor.Play("lock_idle");
        image.enabled = true;
    }

    public void Hide() => image.enabled = false;

    public void Unlock(Action onComplete) => StartTask(StartUnlckAnim(onComplete));

    IEnumerator StartUnlckAnim(Action onComplete)
    {
        m_animtor.Play("lock_open");
        foreach (Clip clip in m_animtor.clips)
        {
            if (clip.name != "lock_open") continue;
            yield return Wait.Seconds(clip.length);
            Level level = game.csLevel;
            if (!level.isGameReset && !level.isGameEnd) onComplete?.Invoke();
        }
    }
}
