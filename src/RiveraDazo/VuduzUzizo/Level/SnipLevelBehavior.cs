namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One cut has to go through the right place; what is cut off falls, and then the picture changes.</summary>
public class SnipLevelBehavior : LevelBehavior
{
    /// <summary>Draws the cut; on the same object.</summary>
    public LineControll lines;

    /// <summary>The cut has to pass it from top to bottom without leaving it sideways.</summary>
    public BoxCollider2D gap;

    /// <summary>Falls off: its animator knows the trigger "Fall".</summary>
    public AniCallBack loose;

    /// <summary>Answer a cut through their pictures.</summary>
    public List<Reaction> others;

    public override void Start()
    {
        base.Start();
        loose.DeadEndCallback = _ => Solve();
    }

    public override void OnMouseUp()
    {
        if (isStopped) return;
        if (Passes(gap.bounds, lines.start, lines.end))
        {
            isStopped = true;
            loose.GetComponent<Animator>().SetTrigger("Fall");
            GameMgr.I.PlaySound(false, "Click", 0);
            return;
        }
        foreach (Reaction other in others)
        {
            Bounds box = other.GetComponentInChildren<SpriteRenderer>().bounds;
            var rect = new Rect(box.center.x, box.center.y, box.size.x, box.size.y);
            if (Utilities2D.DividedRectArea(out _, rect, lines.start, lines.end) <= 0) continue;
            other.OnMouseDown();
            GameMgr.I.PlayErrorX(false, box.center, 1, true, null);
            return;
        }
    }

    static bool Passes(Bounds gap, Vector3 start, Vector3 end)
    {
        if (MathF.Min(start.y, end.y) > gap.min.y || MathF.Max(start.y, end.y) < gap.max.y) return false;
        return IsInside(gap.min.y) && IsInside(gap.max.y);

        bool IsInside(float y)
        {
            float x = start.x + (end.x - start.x) * (y - start.y) / (end.y - start.y);
            return x >= gap.min.x && x <= gap.max.x;
        }
    }
}
