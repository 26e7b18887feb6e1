using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>What the collection keeps of its player. Each value is stored when it changes.</summary>
public partial class GameDataMgr : BaseManager<GameDataMgr>
{
    public static string AD_Banner01 = "600001", AD_Banner02 = "600002", AD_Banner03 = "600003", AD_Banner04 = "600004", AD_Banner05 = "600005";
    public static string AD_Reward01 = "610001", AD_Reward02 = "610002", AD_Reward03 = "610003", AD_Reward04 = "610004", AD_Reward05 = "610005", AD_Reward06 = "610006", AD_Reward07 = "610007";
    public static string AD_In01 = "620001", AD_In02 = "620002", AD_In03 = "620003", AD_In04 = "620004", AD_In05 = "620005", AD_In06 = "620006", AD_In07 = "620007";

    /// <summary>When a daily prize was taken last.</summary>
    public DateTime dateTime;

    int _passedIndex, _levelIndex, _bulb, _money, _signCount, _signTip, _first, _muteMusic = 1, _muteSound = 1, _shake = 1;

    /// <summary>How many levels are behind the player.</summary>
    public int PassedIndex
    {
        get => _passedIndex;
        set
        {
            Keep("_passedIndex", _passedIndex = Math.Min(value, LevelMgr.Instance.MaxLevel));
            Log.Info("Save Passed: " + _passedIndex);
        }
    }

    /// <summary>The level in play, from 1. All before it count as passed.</summary>
    public int LevelIndex
    {
        get => _levelIndex;
        set
        {
            if (PassedIndex + 1 < value) PassedIndex = value - 1;
            Keep("_levelIndex", _levelIndex = value);
        }
    }

    /// <summary>Hints.</summary>
    public int Bulb { get => _bulb; set => Keep("_bulb", _bulb = value); }
    public int Money { get => _money; set => Keep("_money", _money = value); }

    /// <summary>Days of the calendar whose prize was taken.</summary>
    public int SignCount { get => _signCount; set => Keep("_signCount", _signCount = value); }

    /// <summary>1 once the calendar was shown for the first time.</summary>
    public int SignTip { get => _signTip; set => Keep("_signTip", _signTip = value); }
    public int FIRST { get => _first; set => Keep("_first", _first = value); }

    /// <summary>Kept: 1 means that the music plays.</summary>
    public int MuteMusic { get => _muteMusic; set => Keep("_muteMusic", _muteMusic = value); }

    /// <summary>Kept: 1 means that sounds are heard.</summary>
    public int MuteSound { get => _muteSound; set => Keep("_muteSound", _muteSound = value); }

    /// <summary>1 for the sound of a wrong answer and the confetti.</summary>
    public int Shake { get => _shake; set => Keep("_shake", _shake = value); }

    /// <summary>Null in a language without texts, and for a number without a level.</summary>
    public LevelInfo LevelInfo => LevelConfig.Instance.Infos(ResourceLoad.CurLang)?.ElementAtOrDefault(LevelIndex - 1);

    static void Keep(string key, int value)
    {
        Preferences.SetInt(key, value);
        Save();
    }

    public static void Save() => Preferences.Save();

    static DateTime StoredDate()
    {
        static int Stored(string part, int otherwise = 1) => Preferences.GetInt("signIn" + part, otherwise);
        try { return new DateTime(Stored("Year", 2020), Stored("Month"), Stored("Day"), Stored("Hour"), Stored("Minute"), Stored("second")); }
        // Half written, or by hand.
        catch (ArgumentOutOfRangeException) { return new DateTime(2020, 1, 1, 1, 1, 1); }
    }

    public void Init()
    {
        _passedIndex = Preferences.GetInt("_passedIndex");
        _signTip = Preferences.GetInt("_signTip");
        _first = Preferences.GetInt("_first");
        _levelIndex = Math.Min(_passedIndex + 1, LevelMgr.Instance.MaxLevel);
        _bulb = Preferences.GetInt("_bulb");
        _money = Preferences.GetInt("_money");
        _signCount = Preferences.GetInt("_signCount");
        dateTime = StoredDate();
        _muteMusic = Preferences.GetInt("_muteMusic", 1);
        _muteSound = Preferences.GetInt("_muteSound", 1);
        _shake = Preferences.GetInt("_shake", 1);
    }
}
