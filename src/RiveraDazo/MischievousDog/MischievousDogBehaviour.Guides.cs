/*
 * Puts hints into the running level and takes them away again. One dragFinger serves the drag
 * guide, the tap guide and the finger under the pointer; Update moves it only in the last case.
 * Start swaps dragFinger and trailObj from templates to hidden copies, so the methods here count
 * on Start having run. The aiming tip is separate: ShowTips draws it through stick, and ClearTips
 * ends it by timer or when a bird flies.
 */
namespace MischievousDog;

/// <summary>What teaches the player: the finger, the ghost of the last shot, and the ghost that shows where to pull.</summary>
public partial class MischievousDogBehaviour
{
    internal const int BombLevel = 33;
    const int LastDragLevel = 2, SliderLevel = 5;
    const float TipSeconds = 5;

    /// <summary>
    /// Added to the resting place: from (1, 1) the finger goes to (-1, 0.6).
    /// </summary>
    static readonly Vector3 taughtPull = new(-2, -0.4f, 0);

    public DragFinger dragFinger;
    public GameObject trailObj;

    // Parts of the band.
    public Transform leftPos, rightPos, ropeNode, ropeTipNode;
    public LineRenderer lr_l, lr_r, lr_tipL, lr_tipR;
    public GameObject tipShadow;

    /// <summary>Where to pull a bird, by the number of those used.</summary>
    public List<Vector3> tipPos = new();
    public bool isOpenTip;

    /// <summary>The finger follows the pointer.</summary>
    public bool isShowGuildFinger;
    public bool isUsingTip, isUsingClickTip;

    /// <summary>Says no to who pulls the wrong way.</summary>
    public GameObject uiBanRight;

    public override void Update()
    {
        if (isShowGuildFinger && dragFinger != null) dragFinger.transform.position = PointerPlace();
    }

    Vector3 PointerPlace()
    {
        Vector2 pointer = Input.mousePosition;
        // The depth is the level camera's distance to the plane z = 0: with that camera at z = -10
        // it is 10.
        return MainPanel.Instance.uiCam.ScreenToWorldPoint(new Vector3(pointer.x, pointer.y, -m_camera.transform.position.z));
    }

    public void ShowTips()
    {
        // The places are counted for five birds, so a shorter level starts further in: with 3
        // birds left, used is 2, the third place.
        int used = MostBirds - bulletCount;
        if (isUsingTip || used < 0 || used >= tipPos.Count || currentBird == null) return;
        isUsingTip = true;
        tipShadow.transform.parent.gameObject.SetActive(true);
        tipShadow.GetComponent<SpriteRenderer>().sprite = currentBird.sr.sprite;
        tipShadow.transform.position = tipPos[used];
        stick.TipLine(tipPos[used]);
        CallLater(nameof(ClearTips), TipSeconds);
    }

    public void ClearTips()
    {
        // The end of this tip must not take away the next one.
        CancelCalls(nameof(ClearTips));
        tipShadow.transform.parent.gameObject.SetActive(false);
        isUsingTip = false;
    }

    /// <summary>
    /// Takes its look from currentBird, so it must run before NextBird replaces that.
    /// </summary>
    public void SetLastTrail(Vector3 pos)
    {
        trailObj.SetActive(true);
        trailObj.transform.position = pos;
        var ghost = trailObj.GetComponent<SpriteRenderer>();
        (ghost.sprite, ghost.color) = (currentBird.sr.sprite, new Color(1, 1, 1, 0.6f));
    }

    public void ShowGuidAnimation(Vector3 startPos, Vector3 endPos) { if (dragFinger != null) dragFinger.ShowGuidAnimation(startPos, endPos); }
    public void HideGuideAnimation() { if (dragFinger != null) dragFinger.HideGuideAnimation(); }

    internal void TeachPull() { if (GetLevelNum() <= LastDragLevel) ShowGuidAnimation(startPos.position, startPos.position + taughtPull); }

    public void ShowGuildFinger()
    {
        isShowGuildFinger = true;
        dragFinger.transform.position = PointerPlace();
        dragFinger.ShowGuildFinger();
    }

    /// <summary>
    /// Also runs through pause, so the finger stops following once the level is decided.
    /// </summary>
    public void HideGuildFinger()
    {
        isShowGuildFinger = false;
        if (dragFinger != null) dragFinger.HideGuildFinger();
    }

    public void ShowGuildClickAnimation()
    {
        if (dragFinger == null || isUsingClickTip) return;
        isUsingClickTip = true;
        // The bird is placed for the level's camera and the finger for the panel's, so the
        // position goes through screen pixels.
        Vector3 at = MainPanel.Instance.uiCam.ScreenToWorldPoint(m_camera.WorldToScreenPoint(lastBird.transform.position));
        dragFinger.ShowGuildClickAnimation(new Vector3(at.x, at.y, 0));
        MainPanel.Instance.bombClickTip.gameObject.SetActive(true);
    }

    public void HideGuildClickAnimation()
    {
        if (dragFinger == null) return;
        isUsingClickTip = false;
        dragFinger.HideGuildClickAnimation();
        MainPanel.Instance.bombClickTip.gameObject.SetActive(false);
    }

    public void ShowBanLeftShoot() => Ban(true);
    public void HideBanLeftShoot() => Ban(false);
    /// <summary>
    /// Outside level 1 both calls do nothing.
    /// </summary>
    void Ban(bool on) { if (GetLevelNum() == 1) uiBanRight.SetActive(on); }
}
