namespace DovoriDozezoriEnter;

/// <summary>Numbers by which the game is tuned.</summary>
public class DatasInfo : Component
{
    /// <summary>The layers of what no dash ends at.</summary>
    const int Passed = 1 << 13 | 1 << 14;

    public static DatasInfo instance;

    /// <summary>What the rays of dashes and patrols meet.</summary>
    public int layerMask = 256;
    public List<Color> colorList = new(), textColoList = new();
    public int basicAtk = 25;
    public float addAtkNum = 0.2f;
    public int basicHp = 50;
    public float addHpNum = 0.5f;
    public int basicOffLine = 50;
    public float addOffLineNum = 0.18f;

    /// <summary>Seconds away that earn something.</summary>
    public ulong offLineTimeReward = 600;
    public bool skillChoose = true;

    /// <summary>Of an enemy's jump: seconds, and how fast it falls.</summary>
    public float time = 0.7f, g = -30;
    public float hitAndFlySpeed = 10;
    public float basicUp = 1.45f;
    public int reviveSteps = 5;
    public float rewardNum = 10;

    public override void Awake() => instance = this;
    public override void OnEnable() => layerMask = ~Passed;

    /// <summary>A new day: who took yesterday's reward gets on to the next one.</summary>
    public void TimeInfo(bool dayBool)
    {
        AppData data = AppData.instance;
        DateTime now = Clock.localNow;
        // Kept: 1 November and 11 January have the same key.
        string key = "" + now.Year + now.Month + now.Day;
        if (key != data.myTime)
        {
            if (data.dayHaveOk[data.yesDay])
            {
                data.yesDayAll++;
                data.yesDay++;
            }
            if (data.yesDay >= data.dayHaveOk.Count)
            {
                data.maxBool = true;
                Log.Info("重置...");
                data.yesDay = 0;
                for (int i = 0; i < data.dayHaveOk.Count; i++) data.dayHaveOk[i] = false;
            }
        }
        data.myTime = key;
        data.first = true;
    }
}
