/*
 * Drives three lines by four events: STARTCONNECT picks a line, ONCONNECT stretches it to the
 * pointer, OVERCONNECT joins two ends and judges all lines, and ENDCONNECT collapses a line that
 * found no partner. ralation first holds for each line an unjoined info with only the numbers of
 * its right pair; a join replaces it with the info of the end drawn from, and the pair's numbers
 * are carried over. curLineRenderer and curInfo describe the current drag, and a join sets both to
 * null.
 */
using ConnectInfo = vuskVuduzUzizo.Scripts.ConnectBehavior.ConnectInfo;

namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Three lines join things of two sides. Each turns green or red at once, and three green ones solve the level.</summary>
public class ConnectLevelBehavior0 : LevelBehavior
{
    /// <summary>The right pairs: number on side B, number on side A. The first three count.</summary>
    public List<Vector2> winTable;

    /// <summary>What each line is copied from.</summary>
    public GameObject Line;

    [NotStored] public LineRenderer curLineRenderer;
    /// <summary>
    /// The end where the drag began. Null after a join or a release, which makes OverConnect ignore
    /// what comes later.
    /// </summary>
    [NotStored] public ConnectInfo curInfo;

    /// <summary>Each line, and the end from which it was drawn.</summary>
    [NotStored] public Dictionary<LineRenderer, ConnectInfo> ralation = new();

    /// <summary>The line being drawn has found its partner.</summary>
    [NotStored] public bool onTarget;

    public override void Awake()
    {
        EventManager events = EventManager.Instance;
        events.AddListener<ConnectInfo>(EventDefine.STARTCONNECT, StartConnect);
        events.AddListener<Vector3>(EventDefine.ONCONNECT, OnConnect);
        events.AddListener(EventDefine.ENDCONNECT, EndConnect);
        events.AddListener<ConnectInfo>(EventDefine.OVERCONNECT, OverConnect);
    }

    public override void Start()
    {
        HearDrags();
        for (int i = 0; i < 3; i++)
        {
            GameObject made = Copy(Line, transform);
            made.name = (ralation.Count + 1).ToString();
            made.SetActive(true);
            var line = made.GetComponent<LineRenderer>();
            Collapse(line);
            // winTable needs at least three entries. The entry (2, 0) means thing 2 on side B
            // belongs to thing 0 on side A. With no target yet, the line counts as unjoined.
            ralation.Add(line, new ConnectInfo { initIndex = (int)MathF.Floor(winTable[i].x), initTargetIndex = (int)MathF.Floor(winTable[i].y) });
        }
        base.Start();
    }

    static void Collapse(LineRenderer line)
    {
        // A line keeps exactly two points, because the drag writes points 0 and 1 by index.
        line.points.Clear();
        line.points.AddRange([Vector3.zero, Vector3.zero]);
    }

    static void Mark(GameObject end, bool right, bool wrong)
    {
        // The order of the children matters: the first is the right mark, the second the wrong
        // one.
        end.transform.GetChild(0).gameObject.SetActive(right);
        end.transform.GetChild(1).gameObject.SetActive(wrong);
    }

    /// <summary>
    /// Undoes a join from either end, since both infos hold the line. The end must have a target:
    /// the partner is reached through it, so it is fetched before anything is cleared.
    /// </summary>
    static void Part(ConnectInfo end)
    {
        ConnectInfo partner = end.target.GetComponent<ConnectBehavior>().info;
        Mark(end.owner, false, false);
        Mark(end.target, false, false);
        Collapse(end.line);
        end.Clear();
        partner.Clear();
    }

    void StartConnect(ConnectInfo end)
    {
        curInfo = end;
        if (end.target != null) Part(end);
        // The end where the drag begins decides the line, not the one where it stops. For the pair
        // (2, 0), both thing 0 of side A and thing 2 of side B pick the same line.
        foreach ((LineRenderer line, ConnectInfo pair) in ralation)
            if ((end.aorb ? pair.initTargetIndex : pair.initIndex) == end.index) curLineRenderer = line;
        onTarget = false;
        if (curLineRenderer == null) return;
        // Its line may join two others by now: they would stay joined without one.
        if (ralation[curLineRenderer].target != null) Part(ralation[curLineRenderer]);
        Vector3 from = end.owner.transform.Find("connetPos").position;
        (curLineRenderer.points[0], curLineRenderer.points[1]) = (from, from);
    }

    void OnConnect(Vector3 pointer)
    {
        // Once joined, the line stays at its partner and no longer follows the pointer.
        if (onTarget || curLineRenderer == null) return;
        Vector3 at = Utilities.ScreenToWorldPos(null, pointer);
        curLineRenderer.points[1] = new Vector3(at.x, at.y, 0);
    }

    void OverConnect(ConnectInfo over)
    {
        // Refused without a drag, between two ends of the same type, and where the other end
        // already has a partner.
        if (curInfo is null || curLineRenderer == null || over.type == curInfo.type || over.target != null) return;
        curLineRenderer.points[1] = over.position;
        onTarget = true;
        (curInfo.target, over.target) = (over.owner, curInfo.owner);
        curInfo.line = over.line = curLineRenderer;
        (curInfo.targetIndex, over.targetIndex) = (over.index, curInfo.index);
        // Read before the entry is replaced below; otherwise the line would lose the numbers of
        // its right pair.
        ConnectInfo pair = ralation[curLineRenderer];
        (curInfo.initIndex, curInfo.initTargetIndex) = (pair.initIndex, pair.initTargetIndex);
        ralation[curLineRenderer] = curInfo;
        (curLineRenderer, curInfo) = (null, null);
        // The drag is already forgotten here, so an ENDCONNECT that follows does not collapse the
        // joined line.
        Judge();
    }

    /// <summary>
    /// A line may be drawn from either side. With the pair 2 and 0, from 2 to 0 passes the first
    /// case and from 0 to 2 the second; from 0 to 1 fails.
    /// </summary>
    static bool IsRight(ConnectInfo end) => end.index == end.initIndex
        ? end.targetIndex == end.initTargetIndex
        : end.index == end.initTargetIndex && end.targetIndex == end.initIndex;

    void Judge()
    {
        bool all = true;
        foreach ((LineRenderer line, ConnectInfo end) in ralation)
        {
            // A line that joins nothing is never right, whatever its numbers say.
            bool right = end.target != null && IsRight(end);
            // The loop goes on after a wrong line, so that each line and its ends get their colour
            // and marks.
            all &= right;
            line.startColor = line.endColor = right ? new Color(0, 1, 0, 1) : new Color(1, 0, 0, 1);
            if (end.target == null) continue;
            Mark(end.owner, right, !right);
            Mark(end.target, right, !right);
        }
        if (all) Solve();
    }

    void EndConnect()
    {
        if (!onTarget && curLineRenderer != null) Collapse(curLineRenderer);
        if (curInfo?.frame != null) curInfo.frame.SetActive(false);
        curInfo = null;
    }

    public override void OnMouseUp()
    {
        if (curLineRenderer != null) EndConnect();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        EventManager events = EventManager.Instance;
        events.RemoveListener<ConnectInfo>(EventDefine.STARTCONNECT, StartConnect);
        events.RemoveListener<Vector3>(EventDefine.ONCONNECT, OnConnect);
        events.RemoveListener(EventDefine.ENDCONNECT, EndConnect);
        events.RemoveListener<ConnectInfo>(EventDefine.OVERCONNECT, OverConnect);
        // The infos belong to the ends, so both are cleared; the partner goes first, as it is
        // found through end.target.
        foreach ((LineRenderer line, ConnectInfo end) in ralation)
        {
            if (line != null) DestroyNow(line.gameObject);
            if (end.target != null) end.target.GetComponent<ConnectBehavior>().info.Clear();
            end.Clear();
        }
        ralation.Clear();
    }
}
