namespace vuskVuduzUzizo.Scripts;

/// <summary>A wrong answer where the right one is no press: it gets its mark, and may set something moving in vain.</summary>
public class RefusedBehavior : Component
{
    /// <summary>May be left out.</summary>
    public TweenPlayer moved;

    GameObject mark;

    public override void OnMouseDown()
    {
        if (mark != null) return;
        mark = GameMgr.I.PlayErrorX(false, transform.position, 1, true, null);
        if (moved != null) moved.Restart();
    }
}
