/*
 * Runs a single countdown of resetTimeVal seconds and shows it on a label and in a button's
 * colour. A startMergeRecoveryTime of 0 means idle: Update1 then begins a count, otherwise it
 * takes a second off and asks for the next tick until none is left. CheckTime catches up on time
 * spent away, after Awake has read the record or when focus returns.
 */
namespace BrickRunnerEnter;

/// <summary>The seconds until the next red packet. Kept: nothing begins a count, and none brings anything.</summary>
public class TimeRedPacketManager : AwayCounter
{
    public static readonly string SaveKey = "TimeRedPacketManager";
    public static TimeRedPacketManager Ins;

    [NotStored] public TimeRedPacketData timeData;

    /// <summary>Either may be missing.</summary>
    [NotStored] public Button createBtn;
    [NotStored] public Label lCreateTime;

    public TimeRedPacketManager() => resetTimeVal = 10;

    public override void Awake()
    {
        Ins = this;
        timeData = Read<TimeRedPacketData>(SaveKey);
        CheckTime(true);
    }

    public void Init(Button button, Label text)
    {
        (createBtn, lCreateTime) = (button, text);
        FreshTime();
        FreshBtn();
    }

    /// <summary>
    /// Counting can go on without them, as FreshTime and FreshBtn skip what is null.
    /// </summary>
    public void Off() => (createBtn, lCreateTime) = (null, null);

    public override void CheckTime(bool isFirst)
    {
        if (timeData.startMergeRecoveryTime == 0) return;
        // With 4 of 10 seconds left and 3 spent away, passed is 9 and 1 remains; 5 away give 11,
        // and the count is over.
        ulong passed = Pass(isFirst ? timeData.startMergeRecoveryTime : null);
        bool isOver = passed >= resetTimeVal;
        if (isOver) timeData.startMergeRecoveryTime = 0;
        curTimeCount = isOver ? 0 : resetTimeVal - passed;
        FreshBtn();
        FreshTime();
        if (!isOver) TickLater();
    }

    public override void Update1()
    {
        if (timeData.startMergeRecoveryTime == 0) (timeData.startMergeRecoveryTime, curTimeCount) = (now, resetTimeVal);
        else curTimeCount--;
        FreshTime();
        if (curTimeCount > 0)
        {
            TickLater();
            return;
        }
        FreshBtn();
        // Back to idle, so the next Update1 starts afresh instead of taking 1 from an unsigned 0.
        timeData.startMergeRecoveryTime = 0;
    }

    public void FreshTime()
    {
        if (lCreateTime == null) return;
        lCreateTime.gameObject.SetActive(curTimeCount != 0);
        lCreateTime.text = $"{curTimeCount / 60:D2}:{curTimeCount % 60:D2}";
    }

    public void FreshBtn()
    {
        if (createBtn != null) createBtn.GetComponent<Image>().color = curTimeCount != 0 ? grayColor : normalColor;
    }

    public override void SaveData() => Write(SaveKey, timeData);

    public void Fresh() { }
    public void ReduceCreateCount() { }
}
