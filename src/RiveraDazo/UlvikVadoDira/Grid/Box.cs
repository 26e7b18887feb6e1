using System.Collections;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>A crate: the worm pushes it, and it falls until something holds it.</summary>
public class Box : GridMono
{
    /// <summary>One that finds nothing below falls so many cells, out of the level.</summary>
    const int Out = GridMgr.Depth;
    const float LineWidth = 0.05f;

    public MeshRenderer render;

    /// <summary>A template of a line; without it no edges are drawn.</summary>
    public LineRenderer lineRendererPrefab;
    Transform renderParent;
    Glide glide;

    [NotStored] public bool isDroping;
    bool isDrawn;

    public override void Awake()
    {
        glide = new Glide(this);
        renderParent = render.transform.parent;
    }

    /// <summary>A row of crates moves when the first cell behind it is free.</summary>
    public bool CanMove(Vector2Int dir) => !GridMgr.TryGet(gridIndex + dir, out GridMono other) || (other is Box next && next.CanMove(dir));

    public void Move(Vector2Int dir)
    {
        // The one in front goes first.
        if (GridMgr.TryGet(gridIndex + dir, out GridMono other) && other is Box next) next.Move(dir);
        GridMgr.Remove(gridIndex);
        RenderMoveTo(gridIndex + dir, 0, 0.1f);
        GridMgr.TryAdd(gridIndex, this, true);
        StartTask(Drop());
    }

    /// <summary>How many cells it would fall.</summary>
    int FreeBelow()
    {
        for (int depth = 1; depth <= Out; depth++)
            if (GridMgr.TryGet(gridIndex + new Vector2Int(0, -depth), out GridMono below) && below is not Dici) return depth - 1;
        return Out;
    }

    public IEnumerator Drop()
    {
        if (isDroping) yield break;
        isDroping = true;
        yield return Wait.Seconds(0.1f);
        int distance = FreeBelow();
        if (distance > 0)
        {
            GridMgr.Remove(gridIndex);
            RenderMoveTo(gridIndex - new Vector2Int(0, distance), 0, distance * 0.05f, Ease.InFlash);
            yield return Wait.Seconds(distance * 0.05f + 0.05f);
            GridMgr.TryAdd(gridIndex, this, false);
            if (distance == Out) render.enabled = false;
            else Land();
        }
        isDroping = false;
        GridMgr.UpdateDici();
    }

    static void Land()
    {
        Managers.Feel(HapticType.MediumImpact);
        Managers.Play("Body Drop {0}", 1, 5);
    }

    /// <summary>Falls at once, with the crates on it.</summary>
    public void Drop2()
    {
        // One that is lost would fall on for ever, and keep the others waiting.
        if (isDroping || gridIndex.y < GridMgr.lowestRow) return;
        int distance = FreeBelow();
        if (distance > 0) DropTo2(this, distance);
        GridMgr.UpdateDici();
    }

    static void DropTo2(Box part, int offset)
    {
        Log.Info("DropTo2");
        GridMono above = part;
        while (above is Box one)
        {
            Vector2Int cell = one.gridIndex;
            GridMgr.TryGet(cell + new Vector2Int(0, 1), out above);
            GridMgr.Remove(cell);
            Log.Info("DropTo 2");
            one.RenderMoveTo(cell - new Vector2Int(0, offset), 0, offset * 0.05f, Ease.InFlash);
            GridMgr.TryAdd(one.gridIndex, one, false);
            if (one.gameObject.activeInHierarchy) one.StartTask(one.Falling(offset));
        }
        if (part.gameObject.activeInHierarchy && offset != Out) part.StartTask(LandAfter(offset));
    }

    IEnumerator Falling(int offset)
    {
        isDroping = true;
        yield return Wait.Seconds(offset * 0.05f + 0.05f);
        isDroping = false;
    }

    static IEnumerator LandAfter(int offset)
    {
        yield return Wait.Seconds(offset * 0.05f + 0.05f);
        Land();
    }

    public void RenderMoveTo(Vector2Int cell, float delay, float duration, Ease ease = Ease.QuadOut) => glide.To(renderParent, cell, delay, duration, ease);

    public void KillCo()
    {
        StopTasks();
        glide.Stop();
        isDroping = false;
    }

    public override void TakeSnapshot(int index) => snapshotList.Add(new Snapshot(index, render.enabled, gridIndex));

    public override void RevertSnapshot()
    {
        KillCo();
        base.RevertSnapshot();
    }

    public override void RevertSnapshotToIndex0()
    {
        KillCo();
        base.RevertSnapshotToIndex0();
    }

    protected override void Restore(Snapshot before)
    {
        render.enabled = before.isActive;
        RenderMoveTo(before.gridIndex, 0, 0.05f);
    }

    /// <summary>Edges of the front and of the back, and of the depth on two sides.</summary>
    public void DrawLine()
    {
        if (lineRendererPrefab == null || isDrawn) return;
        isDrawn = true;
        const float Back = 4.01f;
        void Line(float x, float z, Vector3 from, Vector3 to) => Outline.Draw(lineRendererPrefab, renderParent, new Vector3(x, -0.68f, z), LineWidth, from, to);
        Line(-0.5f, -1.01f, new(0, 0, 0), new(1, 0, 0));
        Line(-0.52f, 0, new(-0.01f, 0, -1.06f), new(-0.01f, 0.001f, Back));
        Line(-0.52f, Back, new(0, 0, 0), new(0, 1, 0));
        Line(-0.52f, Back, new(0, 1, 0), new(1, 1, 0));
        Line(-0.52f, 0, new(1.01f, 1, -1.06f), new(1.01f, 1.001f, Back));
        Line(-0.5f, -1.01f, new(1, 1, 0), new(1, 0, 0));
    }
}
