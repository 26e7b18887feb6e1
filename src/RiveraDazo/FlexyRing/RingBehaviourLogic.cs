using System.Collections;

namespace FlexyRing;

/// <summary>The rings of the open level. Each of its children holds one.</summary>
public class RingBehaviourLogic : BaseManager<RingBehaviourLogic>
{
    /// <summary>Rings still on the board.</summary>
    public static int RingNumber;

    public Camera m_camera;
    public GameObject starVFX, dragFinger;

    /// <summary>The template of the finger that taps; once it is copied, the copy.</summary>
    public GameObject ClickFinger;
    public GameObject clickFingerClone;

    /// <summary>The ring that the finger points at. Below 0 there is no hint.</summary>
    public int clickFingerNum = 1;

    FlexyRingLevelEnter levelEnter;

    public override void Start()
    {
        RingNumber = transform.childCount;
        m_camera = transform.parent.GetChild(0).GetComponent<Camera>();
        // Fingers reach pins and stuck ends, through all bands.
        m_camera.eventMask = ~(1 << Layers.Rings);
        levelEnter = GetComponentInParent<FlexyRingLevelEnter>();
        ShowGuidAnimation(clickFingerNum);
    }

    public int GetLevelNum()
    {
        const int Prefix = 5; // "level"
        return int.Parse(transform.parent.name.Replace("(Clone)", "")[Prefix..]);
    }

    public void ShowGuidAnimation(int ring)
    {
        if (GetLevelNum() > 1 || clickFingerNum < 0) return;
        Ring[] rings = GetComponentsInChildren<Ring>();
        if (ring < rings.Length && !rings[ring].isLeaving) rings[ring].ClickGuideAnimationShow(rings[ring].pedestalHead.transform.position);
    }

    public void StartCloseCurLevel() => StartTask(nameof(DelayCloseCurrentLevel));

    IEnumerator DelayCloseCurrentLevel()
    {
        yield return Wait.FrameEnd;
        Log.Info("Com");
        levelEnter.OnWin();
    }

    public override void OnDestroy() => StopTasks();
}
