/*
 * Keeps a stock of boards that refills one by one, each after a count of resetTimeVal seconds, up
 * to maxCreateCount. Awake reads the record and credits the time since its stored start; from then
 * on the base class calls Update1 by ticks, and CheckTime(false) when focus returns.
 * ReduceCreateCount takes a board and starts a count if none runs. A startMergeRecoveryTime of 0
 * means that no count runs.
 */
namespace BrickRunnerEnter;

/// <summary>How many boards may still be put on the tray. They come back one by one, also while the player is away.</summary>
public class TimeMergeManager : AwayCounter
{
    public static readonly string SaveKey = "TimeMergeManager";
    public static TimeMergeManager Ins;

    public ulong maxCreateCount = 20;
    [NotStored] public TimeMergeData timeMergeData;

    /// <summary>What shows the count. All may be missing.</summary>
    [NotStored] public Button createBtn;
    [NotStored] public Label lCreateCount, lCreateTime;
    [NotStored] public Image createTimePro;

    bool isFull => timeMergeData.curCreateCount >= maxCreateCount;

    public TimeMergeManager() => resetTimeVal = 20;

    public override void Awake()
    {
        Ins = this;
        timeMergeData = Read<TimeMergeData>(SaveKey);
        CheckTime(true);
    }

    public void Init(Button button, Label countText, Label timeText, Image progressImage)
    {
        (createBtn, lCreateCount, lCreateTime, createTimePro) = (button, countText, timeText, progressImage);
        Fresh();
        FreshTime(true);
    }

    public void Off() => (createBtn, lCreateCount, lCreateTime) = (null, null, null);

    public override void CheckTime(bool isFirst)
    {
        if (isFull) return;
        ulong passed = Pass(isFirst ? timeMergeData.startMergeRecoveryTime : null);
        // With 20 seconds a board, 5 already counted and 50 away, passed is 55: two boards come,
        // and the remainder 15 leaves 5 seconds to go.
        if (resetTimeVal > 0) timeMergeData.curCreateCount += passed / resetTimeVal;
        if (isFull)
        {
            // Cuts off what exceeds the limit, as when 19 and 2 make 21.
            SetMaxCount();
            return;
        }
        timeMergeData.startMergeRecoveryTime = endSwitchTime;
        curTimeCount = resetTimeVal - (resetTimeVal > 0 ? passed % resetTimeVal : 0);
        Fresh();
        FreshTime(false);
        TickLater();
    }

    public override void Update1()
    {
        if (isFull) return;
        if (timeMergeData.startMergeRecoveryTime == 0)
        {
            timeMergeData.startMergeRecoveryTime = now;
            curTimeCount = resetTimeVal;
            FreshTime(false);
        }
        else
        {
            // Unsigned, so it must be at least 1 here; a 0 is dealt with at once below.
            curTimeCount--;
            FreshTime(false);
            if (curTimeCount == 0)
            {
                timeMergeData.curCreateCount++;
                Fresh();
                timeMergeData.startMergeRecoveryTime = isFull ? 0 : now;
                if (isFull) return;
                // The next tick shows all of them.
                curTimeCount = resetTimeVal + 1;
            }
        }
        TickLater();
    }

    /// <returns>False when none is left.</returns>
    public bool ReduceCreateCount()
    {
        // Below 0 the unsigned count would wrap to a huge number.
        if (timeMergeData.curCreateCount == 0) return false;
        timeMergeData.curCreateCount--;
        Fresh();
        // A running count goes on undisturbed; when none runs, the first branch of Update1 begins
        // one.
        if (timeMergeData.startMergeRecoveryTime == 0) Update1();
        return true;
    }

    /// <summary>
    /// A tick still waiting ends by itself, since Update1 stops when full.
    /// </summary>
    public void SetMaxCount()
    {
        (timeMergeData.curCreateCount, timeMergeData.startMergeRecoveryTime, curTimeCount) = (maxCreateCount, 0, 0);
        Fresh();
        FreshTime(false);
    }

    public void Fresh()
    {
        if (lCreateCount != null) lCreateCount.text = timeMergeData.curCreateCount + "/" + maxCreateCount;
    }

    public void FreshTime(bool isFirst)
    {
        if (lCreateTime != null) lCreateTime.text = $"00:{curTimeCount:D2}";
        if (createTimePro == null) return;
        // Fills as time runs out: of 20 seconds, 20 left give 0 and 5 left give 0.75.
        float share = 1 - (float)curTimeCount / resetTimeVal;
        if (isFirst) createTimePro.fillAmount = share;
        else createTimePro.TweenFill(share, curTimeCount == resetTimeVal ? 0.2f : 1).Ease(Ease.Linear);
    }

    public void FreshBtn() { }

    public override void SaveData() => Write(SaveKey, timeMergeData);
}
