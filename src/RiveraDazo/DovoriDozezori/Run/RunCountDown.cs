namespace DovoriDozezoriEnter;

/// <summary>Counts the seconds of a level, 60 ticks each.</summary>
public class RunCountDown : CountDown
{
    const int Ticks = 60, Hurry = 10;

    /// <summary>The level's seconds, those that are left, and its ticks.</summary>
    public float allTime1, allTime2, allTime3;

    /// <summary>Ticks of this second, and of all.</summary>
    public int goTime1;
    public float goTime2;
    [NotStored] public bool goTimeBool;
    public ClipPlayer timeOverAnim;

    protected override ClipPlayer banner => timeOverAnim;

    public void Init(bool goTimeBool)
    {
        allTime1 = allTime2 = ScenesInfo.instance.allTime;
        goTime1 = 0;
        goTime2 = 0;
        allTime3 = allTime1 * Ticks;
        Begin(allTime2 + "s");
        countDownImg.fillAmount = 1;
        this.goTimeBool = goTimeBool;
    }

    public override void Update()
    {
        if (stands) return;
        Blink();
        CountDown();
    }

    /// <summary>One tick. It comes from the dial itself: one that is not shown counts nothing.</summary>
    public void CountDown()
    {
        if (goTimeBool)
        {
            goTime1++;
            goTime2++;
            if (goTime1 >= Ticks)
            {
                if (changeBool) Warn();
                goTime1 = 0;
                allTime2--;
            }
            if (allTime2 <= 0 && isLeft)
            {
                goTimeBool = false;
                allTime2 = 0;
                RunOut();
            }
            if (allTime2 <= Hurry) changeBool = true;
            if (allTime2 == Hurry) PlayAnim("Big");
        }
        countDownText.text = allTime2 + "s";
        countDownImg.fillAmount = 1 - goTime2 / Math.Max(allTime3, 1);
    }
}
