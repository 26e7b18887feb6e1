using System.Collections;

namespace RunAndShootEnter;

/// <summary>Covers the screen between two of them, or keeps touches from it.</summary>
public class MaskDynamicMgr : Component
{
    public static MaskDynamicMgr Instance;

    /// <summary>What covers it, by its clip "heart_mask", and what only takes the touches.</summary>
    public GameObject maskGo, eventMaskGo;

    /// <summary>Seconds of that clip.</summary>
    float effectTimer;

    public override void Awake() => Instance = this;

    public override void Start()
    {
        maskGo.SetActive(false);
        effectTimer = maskGo.GetComponent<ClipPlayer>().LengthOf("heart_mask");
        eventMaskGo.SetActive(false);
    }

    /// <returns>Seconds until all is covered.</returns>
    public float ShowMaskEffect()
    {
        StartTask(MaskCorotinue());
        return WaitTimer();
    }

    public float WaitTimer() => effectTimer * 0.5f;

    public IEnumerator MaskCorotinue() => Show(maskGo, effectTimer);
    public IEnumerator EventMaskCorotinue(float interval) => Show(eventMaskGo, interval);

    public void SetEventMaskActive(bool isActive) => eventMaskGo.SetActive(isActive);

    // Kept: of two that overlap the first one to end uncovers.
    public void SetEventMaskActive(float intervalTime) => StartTask(EventMaskCorotinue(intervalTime));

    static IEnumerator Show(GameObject mask, float seconds)
    {
        mask.SetActive(true);
        yield return Wait.Seconds(seconds);
        mask.SetActive(false);
    }
}
