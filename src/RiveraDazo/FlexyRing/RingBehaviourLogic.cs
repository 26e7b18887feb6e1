using System.Collections;
using vusk;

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

    /// <summary>Seconds in which no pin takes a touch, until the stuck ends call.</summary>
    const float Stuck = 2.5f;

    FlexyRingLevelEnter levelEnter;
    float stuckTime;

    public override void Start()
    {
        RingNumber = transform.childCount;
        m_camera = transform.parent.GetChild(0).GetComponent<Camera>();
        // Fingers reach pins and stuck ends, through all bands.
        m_camera.eventMask = ~(1 << Layers.Rings);
        levelEnter = GetComponentInParent<FlexyRingLevelEnter>();
        ShowGuidAnimation(clickFingerNum);
    }

    public override void Update()
    {
        Ring[] rings = [.. GetComponentsInChildren<Ring>().Where(ring => !ring.isLeaving)];
        bool isStuck = rings.Length > 0 && FlexyRingEnter.Instance.State() == GAME_STATE.PLAYING && !Input.GetMouseButton(0)
            && !rings.Any(ring => ring.isEnble || ring.isReturning || ring.pins.Any(pin => pin.gameObject.activeInHierarchy && pin.takesTaps));
        stuckTime = isStuck ? stuckTime + Clock.deltaTime : 0;
        if (stuckTime < Stuck) return;
        stuckTime = 0;
        // Pulling one back always helps: no board is lost.
        foreach (DragBox end in GetComponentsInChildren<DragBox>()) end.Call();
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
