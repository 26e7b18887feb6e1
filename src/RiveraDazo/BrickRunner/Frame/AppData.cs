namespace BrickRunnerEnter;

/// <summary>What is kept of the player. One record, read and changed by every part of the game.</summary>
[Serializable]
public class AppData
{
    const string Key = "AppData";

    static AppData _sInstance;

    public bool first;
    public bool firstMain = true;
    public Enums.LanguageType languageType = Enums.LanguageType.English;
    public Language systemLanguage = Language.ChineseSimplified;
    public string id, nickName, avatarUrl;
    public double moneyNum, redPacketNum;
    public int nowPlayerId;
    public List<bool> lockPlayerBool = [true, false, false, false];
    public int nowDimianId;
    public List<bool> lockDimianBool = [true, false, false, false, false];
    public int lv = 1, atk = 135;
    public float maxbloodVolume = 300, volume = 1;
    public bool isEffectOn = true, isMusicOn = true, isVibration = true;
    public int lv_Id = 1, lv_Id_Id = 1;

    /// <summary>The last level with a name of its own.</summary>
    public int maxLv = 10;
    public bool isTutialDailyBonus;

    /// <summary>The day of the last look at the calendar.</summary>
    public string myTime = "myTime";
    public int yesDay;
    public List<bool> dayHaveOk = [false, false, false];
    public bool signInBool;

    /// <summary>The level of the board in each slot of the tray, or -2.</summary>
    public List<int> airIds = [1, .. Enumerable.Repeat(-2, 11)];
    public float quickRate = 1;

    /// <summary>Shown when the tray is full.</summary>
    public string des = "位置已满，请先合成或回收板子";
    public int curMaxTankLevel = 1;

    /// <summary>Boards with which the next run begins.</summary>
    public int curTankCount;
    public List<string> behaviorPathList = new();
    public float automaticTime;

    public static AppData instance => _sInstance ??= Read();
    public static AppData Instance => instance;

    static void Forget() => _sInstance = null;

    static AppData Read()
    {
        // Another client in the same process has a record of its own.
        Host.ended += Forget;
        AppData data = Kept() ?? Fresh();
        data.maxLv = 111;
        // Lists of an older record may be shorter than what is shown by them.
        var fresh = new AppData();
        Fill(data.lockPlayerBool, fresh.lockPlayerBool);
        Fill(data.lockDimianBool, fresh.lockDimianBool);
        Fill(data.dayHaveOk, fresh.dayHaveOk);
        Fill(data.airIds, fresh.airIds);
        return data;
    }

    static void Fill<T>(List<T> list, List<T> defaults) => list.AddRange(defaults.Skip(list.Count));

    static AppData Kept()
    {
        string text = Preferences.GetText(Key);
        if (text == "") return null;
        try
        {
            return RecordJson.Read<AppData>(text);
        }
        catch (Exception e)
        {
            Log.Warning("The kept record can't be read, so a fresh one begins: " + e.Message);
            return null;
        }
    }

    static AppData Fresh()
    {
        Language language = Application.systemLanguage;
        bool isChinese = language is Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional;
        var data = new AppData { id = Device.id, systemLanguage = isChinese ? Language.ChineseSimplified : Language.English, languageType = isChinese ? Enums.LanguageType.Chinese : Enums.LanguageType.English };
        if (data.id == "-1") data.id = Utils.GetMD5((Clock.localNow.Millisecond + Chance.value).ToString());
        if (!isChinese) data.des = "The tray is full: merge two bricks or throw one away";
        return data;
    }

    public void SaveData()
    {
        Preferences.SetText(Key, RecordJson.Write(this));
        Preferences.Save();
    }

    public void OnNextLevel()
    {
        lv_Id++;
        lv_Id_Id = 1;
        SaveData();
    }

    /// <summary>The level of a board that is bought: a little below the best one.</summary>
    public int GetMergeCreateLev() => Chance.Range(Math.Max(curMaxTankLevel - 7, 1), Math.Max(curMaxTankLevel - 4, 1) + 1);
}
