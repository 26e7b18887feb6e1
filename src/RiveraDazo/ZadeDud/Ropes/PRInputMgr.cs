/*
 * Turns pointer events into rope moves: an end is taken off its peg, follows the finger and is
 * hung on another peg or put back. OnBeginDrag starts this at once through Take or, when the peg
 * is off or other ends already wait, queues the pull in early. Update later takes queued ends in
 * order and replays them through the same Take, Follow and LetGo. Take fills isDragging and the
 * drag fields, and LetGo empties them. Init has to run before the first pointer event, since
 * finding pegs needs Cam.
 */
using RiveraDazo.ZadeDud.Utilities;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The surface on which the ends of ropes are pulled from peg to peg.</summary>
public partial class PRInputMgr : VorqMonoSingleton<PRInputMgr>
{
    const float Endless = 2147483648;

    [NotStored] public bool isDragging;
    [NotStored] public Camera Cam;
    PRSingleHandle _dragHandle;

    /// <summary>The last peg below the pointer, other than that from which the end was taken.</summary>
    PRSingleNode _currentPointNode;
    PRSingleNode _dragStartNode;

    /// <summary>Kept for the tools.</summary>
    PRPathNode _currentPathNode;
    /// <summary>
    /// While false no pull begins, Update glides the waiting ends back and Drop returns the end to
    /// its first peg, yet a running drag still follows the finger.
    /// </summary>
    [NotStored] public bool CanDrag;

    /// <summary>How a rope looks, and how one that may not be dropped there.</summary>
    public Material defaultRope, errorRope;

    static PRGameMgr referee => (PRGameMgr)Managers.referee;
    static PRTutPanel hints => Managers.ui.PrTutPanel;

    public void Init()
    {
        Cam = Managers.cameras.mainCam;
        CanDrag = true;
    }

    public void SwitchState(bool canDrag) => CanDrag = canDrag;

    // Kept for the tools.
    public void CacheDragCell(PRSingleHandle handle) => _dragHandle = handle;
    public void CachePointCell(PRSingleNode node) => _currentPointNode = node;

    public void ClearCacheData()
    {
        early.Clear();
        ForgetDrag();
    }

    void ForgetDrag()
    {
        _dragHandle = null;
        _currentPointNode = _dragStartNode = null;
    }

    /// <summary>A rope between the two would go through the player.</summary>
    public bool CheckPlayer(PRSingleNode node, PRSingleNode otherNode) =>
        Physics.Linecast(node.transform.position, otherNode.transform.position, out _, LayerUtils.GetFD_PullRope_PlayerMask());

    /// <summary>
    /// Null when the ray meets nothing on the node layer or the collider bears no peg; PegBelow
    /// then widens the search by Finger.
    /// </summary>
    PRSingleNode PegAt(Vector2 position) =>
        Physics.Raycast(Cam.ScreenPointToRay(position), out RayHit hit, layers: LayerUtils.GetNodeLayerMask()) && hit.collider.TryGetComponent(out PRSingleNode peg) ? peg : null;

    /// <summary>The end answers the finger before it moves.</summary>
    public override void OnPointerDown(PointerEvent e)
    {
        if (CanDrag && !isDragging && e.button == PointerEvent.Button.Left && PegBelow(e.position).Exists(out PRSingleNode peg) && peg.CheckNodeCanDrag())
            peg.linkedHandleList[0].transform.PunchScale(Vector3.one * 0.3f, 0.25f);
    }

    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnBeginDrag(PointerEvent e)
    {
        // Where the finger went down: a quick one is beyond the peg by now.
        if (!CanDrag || isDragging || e.button != PointerEvent.Button.Left || !PegBelow(e.pressPosition).Exists(out PRSingleNode peg) || !peg.CheckNodeCanDrag()) return;
        // Leaves at most one waiting pull for each peg and none in the hand, so held below can
        // only be the one just added.
        PutBack(one => one.peg == peg || !one.isLetGo);
        // Even a peg that is on must queue while others wait, or its end would overtake those
        // pulled before it.
        if (peg.isOn && early.Count == 0)
        {
            Take(peg);
            return;
        }
        early.Add(new Early(peg));
        peg.Release(held.end);
        Carry(held, e.position);
    }

    void Take(PRSingleNode peg)
    {
        _dragStartNode = peg;
        _currentPathNode = peg.GetComponentInParent<PRPathNode>();
        _currentPointNode = null;
        // Set before the loop, because MayHang and WayWith work on the end in hand.
        _dragHandle = peg.MoveCurrentHandle();
        Managers.Feel(HapticType.SoftImpact);
        Managers.Play("PullRope_Click");
        isDragging = true;
        foreach (PRSingleNode one in referee.nodeList)
        {
            bool isFree = one != peg && MayHang(one);
            one.Offer(isFree, isFree && referee.WayWith(_dragHandle, one) is not null);
        }
        referee.ShowLesson(false);
    }

    bool MayHang(PRSingleNode peg) => peg.CheckHandleCanLink(_dragHandle) && !CheckPlayer(_dragHandle.otherHandle.linkedFrontNode, peg);

    public override void OnDrag(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left) return;
        if (held != null) Carry(held, e.position);
        else if (isDragging && _dragHandle != null) Follow(e.position);
    }

    void Pull(PRSingleHandle end, PRSingleNode from, Vector2 position)
    {
        // UpdateHandlePos keeps the end within 1.42 of the other end's peg: a finger 3 units off
        // leaves it at 1.42. Where the ray misses the ground, the end stays where it was.
        if (Physics.Raycast(Cam.ScreenPointToRay(position), out RayHit ground, Endless, LayerUtils.GetGroundLayerMask())) end.UpdateHandlePos(ground.point, from.transform.position);
    }

    void Follow(Vector2 position)
    {
        Pull(_dragHandle, _dragStartNode, position);
        PRSingleNode peg = PegAt(position);
        // Rope look and foreseen way change only with the peg, so moving about on one peg costs no
        // new search. The start peg is passed over and leaves both as they were.
        if (peg == _currentPointNode || peg != null && peg == _dragStartNode) return;
        _currentPointNode = peg;
        bool isFree = peg == null || MayHang(peg);
        _dragHandle.SwitchRope(isFree);
        if (peg != null && isFree) referee.Foresee(_dragHandle, peg);
        else referee.way.Show(null);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left) return;
        // A waiting end is only marked here, or put back if no other peg is below; Update drops it
        // once its own peg is on.
        if (held != null) LetGo(held);
        else if (isDragging) LetGo();
    }

    void LetGo()
    {
        // Drop reads the fields that ForgetDrag empties, so it goes first.
        if (_dragHandle != null) Drop();
        isDragging = false;
        ForgetDrag();
        foreach (PRSingleNode one in referee.nodeList) one.Offer(false, false);
        referee.ShowLesson(true);
    }

    void Drop()
    {
        PRSingleHandle end = _dragHandle;
        PRSingleNode peg = _currentPointNode;
        end.SwitchRope(true);
        referee.way.Show(null);
        // Pegs go off when a passing fish is eaten meanwhile.
        if (peg == null || !peg.isOn || !CanDrag) _dragStartNode.AddHandleToNode(end);
        else if (!peg.CheckHandleCanLink(end))
        {
            // The same two tests as in MayHang, made apart so that each refusal shows its own
            // hint.
            hints.DoOverlapRope();
            _dragStartNode.AddHandleToNode(end);
        }
        else if (CheckPlayer(end.otherHandle.linkedFrontNode, peg))
        {
            hints.DoCrossPlayer();
            _dragStartNode.AddHandleToNode(end);
        }
        else
        {
            peg.AddHandleToNode(end);
            // Sent after the end has gone to its new peg; the branches that return it send
            // nothing.
            Managers.messages.SendMessage(MessageCenter.PRMessageType.RopeChange, null);
            Managers.Feel(HapticType.SoftImpact);
            Managers.Play("PullRope_Click");
        }
    }
}
