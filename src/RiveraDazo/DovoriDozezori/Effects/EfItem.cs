/*
 * Runs one effect from its creation to its Destroy, counting updates rather than seconds. Init
 * comes first, as it resets the counters and flags; Init2 may then send a coin of index 2 towards
 * the hero. After that OnUpdate drives the flight, the life time, the span in which the collider
 * hurts, and the wait before a number fades. These run side by side, each with its own flag, and
 * the flight, the life time or the fade may destroy the object.
 */
using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>One effect: it ends by itself, may hurt who comes near in its first frames, and may be a number or a coin.</summary>
public class EfItem : Pooled_BehaviorUnit
{
    /// <summary>
    /// Init copies it into goTime, so false switches off the end by allTime.
    /// </summary>
    public bool yesTime = true;

    /// <summary>Frames that it lasts.</summary>
    public int allTime = 150;
    [NotStored] public bool goTime = true;
    public int time;

    /// <summary>A coin on its way to the hero.</summary>
    [NotStored] public bool huishouBool;
    public int index;
    public Action ac;

    /// <summary>The coins of its shower, and what they are worth together.</summary>
    public double count, num;
    public float huishouTime;
    public Vector3 endPoint;

    public TextMesh bloodLossItem;
    public Color startColor = Color.white, endColor = new(1, 1, 1, 0.4f);

    /// <summary>What hurts, for so many frames.</summary>
    public Collider box;
    /// <summary>
    /// With 10, the collider goes off in the tenth update after Init, unless a touch does it
    /// earlier.
    /// </summary>
    public int boxTime1 = 10, boxTime2;
    public int bloodNum;
    [NotStored] public bool outTimeBool;

    /// <summary>Frames before a number fades.</summary>
    public int time1 = 15, time2;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Init(int index, int bloodNum, bool addBloodNum)
    {
        (this.index, this.bloodNum) = (index, bloodNum);
        time = time2 = 0;
        outTimeBool = huishouBool = false;
        goTime = yesTime;
        if (bloodLossItem != null && index is 4 or 5) ShowNumber(addBloodNum);
        if (box != null)
        {
            box.enabled = true;
            boxTime2 = 0;
        }
        // Index 22 passes the hero's whole current bloodVolume as damage, at once and whatever
        // bloodNum says.
        if (index == 22) PlayerControl.instance.ReduceBloodVolume(PlayerControl.instance.bloodVolume);
    }

    /// <summary>
    /// Red for index 4, white for 5, but a gain replaces both with the first two of colorList. A
    /// loss of 3 reads -3, a gain +3.
    /// </summary>
    void ShowNumber(bool isGain)
    {
        (startColor, endColor) = index == 4 ? (Color.red, new Color(1, 0, 0, 0.2f)) : (Color.white, new Color(1, 1, 1, 1.2f));
        if (isGain) (startColor, endColor) = (DatasInfo.instance.colorList[0], DatasInfo.instance.colorList[1]);
        bloodLossItem.color = startColor;
        bloodLossItem.text = (isGain ? "+" : "-") + bloodNum;
        outTimeBool = true;
    }

    public void Init2(double count, double num, Action callback)
    {
        ac = callback ?? ac;
        if (index != 2) return;
        // Taken once: the coin flies to where the hero is at this moment and does not follow him.
        endPoint = PlayerControl.instance.rayPoint.transform.position;
        (this.count, this.num) = (count, num);
        huishouBool = true;
        // A speed in units per second, drawn for each coin so that they arrive at different
        // moments.
        huishouTime = Chance.Range(7f, 15.5f);
    }

    protected override void OnUpdate()
    {
        if (huishouBool) FlyHome();
        if (goTime && ++time >= allTime)
        {
            goTime = false;
            time = 0;
            Destroy(gameObject);
        }
        if (box != null && box.enabled && ++boxTime2 >= boxTime1)
        {
            boxTime2 = 0;
            box.enabled = false;
        }
        if (outTimeBool && ++time2 >= time1)
        {
            time2 = 0;
            outTimeBool = false;
            Tweens.To(() => bloodLossItem.color, c => bloodLossItem.color = c, endColor, 0.5f).TiedTo(gameObject).OnEnd(() => Destroy(gameObject));
        }
    }

    void FlyHome()
    {
        transform.position = Vector3.MoveTowards(transform.position, endPoint, huishouTime * Clock.deltaTime);
        if (Vector3.Distance(transform.position, endPoint) > 0.1f) return;
        // Each coin pays its share: with num 50 and count 10 that is 5, and ten arrivals make 50.
        RunDlg.instance.AddTopMoneyNum(num / count);
        huishouBool = false;
        Destroy(gameObject);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != nameof(Obst.Player)) return;
        // Off at the first touch, so that he is not hurt again before the next Init.
        if (box != null) box.enabled = false;
        PlayerControl.instance.ReduceBloodVolume(bloodNum);
    }
}
