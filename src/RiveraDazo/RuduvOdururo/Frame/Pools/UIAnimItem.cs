/*
 * Ends icons that don't fly and helps diamonds to their goal. Icons 0 to 2 are moved and given
 * back by the tweens of UIAnimPool; higher numbers count updates here and give themselves back at
 * the 120th. Info clears that count for each new use.
 */
namespace RuduvOdururoEnter;

/// <summary>An icon that flies to its counter.</summary>
public class UIAnimItem : Pooled_BehaviorUnit
{
    /// <summary>Frames that one without a way to go is shown.</summary>
    const int Shown = 120;

    public int index;
    public Vector3 end;
    public int time1;
    public ClipPlayer anim;
    public Vector3 v3;
    public float reduceValue;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Info(int index, Vector3 end, bool hit, bool big)
    {
        time1 = 0;
        if (index <= 2) this.end = end;
        this.index = index;
    }

    protected override void OnUpdate()
    {
        if (index <= 2)
        {
            // A diamond as high as its counter is set right on it, however far it still is
            // sideways.
            if (index == 0 && transform.position.y >= end.y) transform.position = end;
            return;
        }
        if (++time1 < Shown) return;
        time1 = 0;
        UIAnimPool._instance.DropFirst();
        restore();
    }
}
