namespace DovoriDozezoriEnter;

/// <summary>What is kept of the player. One record, read and changed by every part of the game.</summary>
[Serializable]
public class AppData
{
    /// <summary>Another game keeps other fields under "AppData".</summary>
    const string Key = "DovoriDozezori.AppData";

    static AppData _sInstance;

    public bool first;
    public bool firstMain = true;
    public LanguageType languageType;
    public string id = "", nickName = "", avatarUrl = "";
    public double moneyNum;
    public int atk = 1;
    public float maxbloodVolume = 2;
    public bool firstGame;
    public int atkLv, hpLv, offLineLv;

    /// <summary>When the player last looked elsewhere.</summary>
    public string beginSwitchTime = "";

    /// <summary>Seconds away, gathered so far.</summary>
    public ulong switchTime;
    public float volume = 1;
    public bool isEffectOn = true, isMusicOn = true, isVibration = true;

    /// <summary>The client's number of the level; once it runs, its number within the scene.</summary>
    public int lv_Id = 1;
    public int killNum, totaldamage;

    /// <summary>The day of the last look at the calendar.</summary>
    public string myTime = "myTime";
    public int yesDay, yesDayAll;
    public List<bool> dayHaveOk = [false, false, false, false, false, false];
    public bool signInBool, maxBool;
    public int nowPlayerId;
    public List<bool> lockPlayerBool = [true, true, true, true, true, true];
    public int tailId;
    public List<bool> unLockTailBool = [true, true, true, true, true, true];
    public List<bool> unLockScenesBool = [true, false, false, false];
    public List<int> scenesLevelAll = [60, 60, 60, 60];
    public List<int> grasslandBoss = [10, 20], snowBoss = [10, 20], OfficeBoss = [10, 20];

    /// <summary>Levels reached. Kept: from the start these are all of them, so every win counts as the scene's last.</summary>
    public List<int> scenesLevelOK = [60, 60, 60, 60];
    public List<bool> unLockWeaponBool = [true, true, true, true, true];
    public int weaponId;

    /// <summary>The lesson that runs; from 4 on there is none.</summary>
    public int teaching = 1;
    public bool teachingBool = true;
    public bool haveInterBool;
    public TryType tryType;
    public int tryId, adNum;
    public bool useTryBool, fourBool;

    /// <summary>From 0 to 100.</summary>
    public float rewardNum;
    public int stopClickNum;
    public int stopClickIn = 2;

    public static AppData instance => _sInstance ??= Read();

    static void Forget() => _sInstance = null;

    static AppData Read()
    {
        // Another client in the same process has a record of its own.
        Host.ended += Forget;
        string text = Preferences.GetText(Key);
        if (text != "")
            try
            {
                return RecordJson.Read<AppData>(text);
            }
            catch (Exception e)
            {
                Log.Warning("The kept record can't be read, so a fresh one begins: " + e.Message);
            }
        string id = Device.id;
        return new AppData { id = id == "-1" ? Utils.GetMD5((Chance.value + Clock.localNow.Millisecond).ToString()) : id };
    }

    public void SaveData()
    {
        Preferences.SetText(Key, RecordJson.Write(this));
        Preferences.Save();
    }
}
