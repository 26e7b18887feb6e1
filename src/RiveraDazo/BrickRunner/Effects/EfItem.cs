using Pellmark.Pool;

namespace BrickRunnerEnter;

/// <summary>An effect that ends by itself: after some frames, when its number has faded, or where it flies.</summary>
public class EfItem : Pooled_BehaviorUnit
{
    const int Usual = 150, Long = 300;
    const float Arrived = 0.1f;

    /// <summary>Its frames are counted.</summary>
    [NotStored] public bool goTime = true;
    [NotStored] public int time, allTime = Usual;

    /// <summary>It flies back to the runner, so many units a second.</summary>
    [NotStored] public bool huishouBool;
    [NotStored] public float huishouTime;
    [NotStored] public Vector3 endPoint;
    [NotStored] public int index;

    /// <summary>What it came with. Kept: nothing comes of it when it arrives.</summary>
    [NotStored] public Action ac;
    [NotStored] public double count, num;

    /// <summary>Only numbers have one.</summary>
    public TextMesh bloodLossItem;
    public Color startColor = Color.white, endColor = new(1, 1, 1, 0.4f);

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    protected override void OnUpdate()
    {
        Collect();
        Restore();
    }

    /// <param name="addBloodNum">The number is a gain.</param>
    public void Init(int index, int bloodNum, bool addBloodNum)
    {
        (time, this.index, huishouBool) = (0, index, false);
        if (index is 0 or 1 or 6) (goTime, allTime) = (true, index == 6 ? Long : Usual);
        else if (index <= 5) goTime = false;
        if (index is not (4 or 5) || bloodLossItem == null) return;
        (startColor, endColor) = index == 4 ? (Color.red, new Color(1, 0, 0, 0.2f)) : (Color.white, new Color(1, 1, 1, 1.2f));
        if (addBloodNum) (startColor, endColor) = (DatasInfo.instance.colorList[0], DatasInfo.instance.colorList[1]);
        bloodLossItem.color = startColor;
        bloodLossItem.text = (addBloodNum ? "+" : "-") + bloodNum;
        Tweens.To(() => bloodLossItem.color, c => bloodLossItem.color = c, endColor, 0.5f).Delay(0.25f).TiedTo(this).OnEnd(End);
    }

    public void Init2(double count, double num, Action ac)
    {
        (this.count, this.num, this.ac) = (count, num, ac);
        endPoint = PlayerControl.instance.rayPoint.position;
        huishouTime = Chance.Range(7, 15.5f);
        huishouBool = true;
    }

    public void Collect()
    {
        if (!huishouBool) return;
        transform.position = Vector3.MoveTowards(transform.position, endPoint, huishouTime * Clock.deltaTime);
        if (Vector3.Distance(transform.position, endPoint) > Arrived) return;
        huishouBool = false;
        End();
    }

    public void Restore()
    {
        if (!goTime || ++time < allTime) return;
        (goTime, time) = (false, 0);
        End();
    }

    void End() => EfPool.instance.Remove(this);
}
