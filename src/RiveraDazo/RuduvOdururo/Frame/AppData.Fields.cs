namespace RuduvOdururoEnter;

// Their order is that of the stored record.
public partial class AppData
{
    public string nickName = "-1", deviceID = "-1";
    public int headId = -1;
    public int rankIndex = 999;
    public int collectNum, successNum;
    public float volume = 1;
    public bool isEffectOn = true, isMusicOn = true;

    /// <summary>For each place of the board: a gun, -1 for a gift, -2 for nothing.</summary>
    public List<int> airIds = [1, -2, -2, -2, -2, -2, -2, -2, -2, -2, -2, -2];

    /// <summary>Guns that the board has reached.</summary>
    public List<int> tankIds = [1];
    public int curMaxTankLevel = 1, curMinTankLevel = 1;

    /// <summary>The gun that the hero carries.</summary>
    public int curTank = 1;

    /// <summary>Coins that the board earns in a second.</summary>
    public long averageProfit = 1;

    /// <summary>Of the board.</summary>
    public int playerLevel = 1;
    public double curTankExp, curLevelExp;

    /// <summary>2 while the guns earn twice as fast.</summary>
    public float quickRate = 1;

    /// <summary>Gifts that still wait for a place on the board.</summary>
    public int airdropCount;

    /// <summary>5 while <see cref="ProfitRateTime"/> lasts, in seconds.</summary>
    public int tankProfitRate = 1;
    public float ProfitRateTime;
    public double coinCount, diamonds, reliveCoin;

    /// <summary>Seconds of doubled speed.</summary>
    public float curQuickTime;
    public ulong curTime, outTime, outSpanTime;
    public ulong maxOutSpanTime = 600;
    public ulong beginSwitchTime, endSwitchTime, switchTime;
    [NotStored] public TimeSpan taskSpan;
    public float totalTime = 86400;
    public float curEveryDayCoinTime;
    public bool isShock = true;
    [NotStored] readonly Dictionary<int, int> _coinRatesDic = Enumerable.Range(1, Rates).ToDictionary(i => i, _ => 0);
    public bool attributeTeach;
    public int gailv = 3, index2 = 1;

    /// <summary>By how much a purchase raises the price: of the first gun, and of all others.</summary>
    public float growth1 = 1.09f, growth2 = 1.22f;
    public int scenesId;

    /// <summary>Seconds between two dances of those who show skins.</summary>
    public float dressDanceCd = 7;
    public List<GuideId> completeGuids = [GuideId.None];
    public string myTime = "myTime";
    public int yesDay;
    public bool nowDayHave;

    /// <summary>The gun that the viewers show, from 0.</summary>
    public int nowPlayerID;

    /// <summary>The level that the client has opened.</summary>
    public int CurrentPoint, MaxPoint;

    /// <summary>Save points passed on this road.</summary>
    public int _index;

    /// <summary>For each skin: 1 when it is owned; films seen for it; and the numbers of those that are only won.</summary>
    public List<int> isLock = new(), adLock = new(), tableLock = new();
    public int skinID;

    /// <summary>Set means that the lesson is over.</summary>
    public bool isStartTeach = true, isKillTeach = true;
    public int teachNum;
    public bool isDrumTeach = true;

    /// <summary>The free spin of the day is used.</summary>
    public bool freeBtnBool;
    public int[] maskGot = new int[8];

    /// <summary>From 1.</summary>
    public int loginNum;
    public List<int> maskIndex = new();
    public int bossKill, savePeople, headNum, killNum, lockNum, takeDice, takeHarm, adNum;
    public bool isGot;
    public int daliyNum, passNum, diceNum, tableNum, Multiple, Hammer, KeyNum;
    public bool isGetKey;
    public List<SceneBuildInfo> SceneList = new();
    public List<int> LockSceneIndex = new();
    public List<SceneBuildInfo> LockInfo = new();

    /// <summary>For each gun: 1 when the hero may carry it.</summary>
    public List<int> GunLock = new();
    public int DiceStartIndex;
    public int TotalProgressNum = 25;
    public int NowProgressNum;
    public int DiceNum = 8;
    public int MultiplyNum = 1;

    /// <summary>The day of the tasks, counted from the calendar's first.</summary>
    public int taskDay;

    /// <summary>How often each gun was bought.</summary>
    public Dictionary<int, int> coinRatesDic => _coinRatesDic;
}
