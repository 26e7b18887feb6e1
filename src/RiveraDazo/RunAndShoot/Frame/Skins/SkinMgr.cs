/*
 * Keeps which bodies, guns and trails are owned and worn, stores both as texts, and works out a
 * gun's strength and price from its level. LoadSkinStatus must come first: it fetches the tables
 * and makes the maps that the other methods use. What is worn is held twice, as three numbers and
 * as the outfit that others read; TakeWorn copies the numbers into the outfit after a change.
 * Adding or switching stores the choice, while a trial changes memory only, until ReturnSkinDataId
 * reads the stored choice again.
 */
using System.Text;
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>What the player owns of bodies, guns and trails, and which of them the hero wears.</summary>
public class SkinMgr : LazySingleton<SkinMgr>
{
    /// <summary>These come only by a way of their own.</summary>
    const int OwnBody = 18, OwnTrail = 11;

    /// <summary>Later guns are not offered one after the other.</summary>
    const int LastOffered = 7;

    public string Key_Skin_PlayerMode_Status = "Key_Skin_PlayerMode_Status";
    public string Key_Skin_GunMode_Status = "Key_Skin_GunMode_Status";
    public string Key_Skin_Trail_Status = "Key_Skin_Trail_Status";

    /// <summary>(The name is fixed.)</summary>
    public static string Key_RunAnndShooting_FirstUnLock = "Key_RunAnndShooting_FirstUnLock";

    /// <summary>What is owned, in the order in which it came; for guns with their level.</summary>
    public Dictionary<int, int> dicPlayerMode, dicGunMode, dicTrail;

    /// <summary>
    /// The numbers are what gets stored and what the gun's values are read from; the outfit follows
    /// them through TakeWorn.
    /// </summary>
    int _curPlayerModeIndex = 1, _curGunModeIndex = 1, _curTrailIndex = 1;
    SkinDataId _curSkinDataID = new(1, 1, 1);

    PlayerModeConfig _playerModeConfig;
    GunConfig _gunConfig;
    TrailConfig _trailConfig;

    /// <summary>Guns that are new: 0, or 1 once they were looked at.</summary>
    Dictionary<int, int> unlockDic;

    public int GetPlayerModeIndex => _curPlayerModeIndex;
    public int GetGunModeIndex => _curGunModeIndex;
    public int GetTrailIndex => _curTrailIndex;

    /// <summary>What the hero wears now, owned or on trial.</summary>
    public SkinDataId GetCurSkinDataID => _curSkinDataID;

    public void LoadSkinStatus()
    {
        // Afresh in each opening: the tables of the last one are gone.
        ScriptableObjectAssetsCtr tables = Launch.Instance.ScriptableObjectAssetsCtr;
        (_playerModeConfig, _gunConfig, _trailConfig) = (tables.playerModeConfig, tables.gunConfig, tables.trailConfig);
        (dicPlayerMode, dicGunMode, dicTrail, unlockDic) = (new(), new(), new(), new());
        (_curPlayerModeIndex, _curGunModeIndex, _curTrailIndex) = (1, 1, 1);
        // Needs the new maps and the numbers set to 1 above, since it fills the maps and leaves a
        // number alone if its text is damaged.
        ParseData();
        ParseDataByString(Preferences.GetText(Key_RunAnndShooting_FirstUnLock), unlockDic);
    }

    public void ParseData()
    {
        // The default text means that number 1 is worn and owned, at level 1. As existing keys are
        // kept, reading again during a run changes what is worn but not the levels in memory.
        ParseSkinByString(Preferences.GetText(Key_Skin_PlayerMode_Status, "1:1,1"), dicPlayerMode, ref _curPlayerModeIndex, true);
        ParseSkinByString(Preferences.GetText(Key_Skin_GunMode_Status, "1:1,1"), dicGunMode, ref _curGunModeIndex, true);
        ParseSkinByString(Preferences.GetText(Key_Skin_Trail_Status, "1:1,1"), dicTrail, ref _curTrailIndex, true);
        TakeWorn();
    }

    /// <summary>Ends a trial.</summary>
    public void ReturnSkinDataId() => ParseData();

    /// <summary>"3:1, 2;3, 1;": the third is worn, the first and the third are owned.</summary>
    public static void ParseSkinByString(string data, Dictionary<int, int> map, ref int curIndex, bool checkExist)
    {
        // An empty text leaves both the map and the worn number as they were.
        if (string.IsNullOrEmpty(data)) return;
        string[] parts = data.Split(':', StringSplitOptions.RemoveEmptyEntries);
        // For "3:1, 2;3, 1;" the parts are "3" and "1, 2;3, 1;", so 3 is worn, and the map gets 1
        // with level 2 and 3 with level 1. A text without a colon is read as pairs alone, and the
        // worn number stays.
        if (parts.Length > 1 && int.TryParse(parts[0], out int kept)) curIndex = kept;
        ParsePairs(parts.Length > 1 ? parts[1] : parts[0], map, checkExist);
    }

    public static void ParseDataByString(string data, Dictionary<int, int> map)
    {
        if (!string.IsNullOrEmpty(data)) ParsePairs(data, map, true);
    }

    static void ParsePairs(string data, Dictionary<int, int> map, bool checkExist)
    {
        foreach (string piece in data.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] pair = piece.Split(',', StringSplitOptions.RemoveEmptyEntries);
            // A damaged pair is lost; the others are not.
            if (pair.Length < 2 || !int.TryParse(pair[0], out int key) || !int.TryParse(pair[1], out int value)) continue;
            // With checkExist the first value of a key wins, be it from the map or from an earlier
            // pair; without it the last one does.
            if (!checkExist || !map.ContainsKey(key)) map[key] = value;
        }
    }

    /// <summary>
    /// Makes a new outfit each time, so one that was handed out before doesn't change under its
    /// reader.
    /// </summary>
    void TakeWorn() => _curSkinDataID = new(_curPlayerModeIndex, _curGunModeIndex, _curTrailIndex);

    public void SavePlayerModeStatus() => Save(Key_Skin_PlayerMode_Status, _curPlayerModeIndex, dicPlayerMode);
    public void SaveGunModeStatus() => Save(Key_Skin_GunMode_Status, _curGunModeIndex, dicGunMode);
    public void SaveTrailStatus() => Save(Key_Skin_Trail_Status, _curTrailIndex, dicTrail);

    /// <summary>
    /// Writes the form that ParseSkinByString reads. The space after the comma does no harm, as
    /// int.TryParse skips it.
    /// </summary>
    static void Save(string key, int worn, Dictionary<int, int> owned) => Preferences.SetText(key, worn + ":" + string.Concat(owned.Select(pair => pair.Key + ", " + pair.Value + ";")));

    /// <summary>
    /// No worn number stands in front, because ParseDataByString doesn't split at a colon.
    /// </summary>
    public void SaveUnLockData() => Preferences.SetText(Key_RunAnndShooting_FirstUnLock, string.Concat(unlockDic.Select(pair => pair.Key + "," + pair.Value + ";")));

    public bool JudgePlayerModeSwitch(int index) => dicPlayerMode.ContainsKey(index);
    public bool JudgeGunSwitch(int index) => dicGunMode.ContainsKey(index);
    public bool JudgeTrailSwitch(int index) => dicTrail.ContainsKey(index);

    /// <summary>The player owns it.</summary>
    public bool JudgeSkinSwitch(int index, SkinBaseItem.SkinType type) => type switch
    {
        SkinBaseItem.SkinType.PlayBody => JudgePlayerModeSwitch(index),
        SkinBaseItem.SkinType.Gun => JudgeGunSwitch(index),
        SkinBaseItem.SkinType.Trailing => JudgeTrailSwitch(index),
        _ => false,
    };

    public int GetPlayerModeCount() => _playerModeConfig.GetCount();
    public int GetGunCount() => _gunConfig.GetCount();
    public int GetTrailCount() => _trailConfig.GetCount();

    public int GetModeCount(SkinBaseItem.SkinType type) => type switch
    {
        SkinBaseItem.SkinType.PlayBody => GetPlayerModeCount(),
        SkinBaseItem.SkinType.Gun => GetGunCount(),
        SkinBaseItem.SkinType.Trailing => GetTrailCount(),
        _ => 0,
    };

    public PlayerModeInfo GetPlayModeInfo(int index) => _playerModeConfig.GetInfo(index);
    public GunInfo GetGunInfo(int index) => _gunConfig.GetInfo(index);
    public TrailInfo GetTrailingInfo(int index) => _trailConfig.GetInfo(index);

    /// <summary>Those that are not owned yet and come by this way.</summary>
    public List<int> GetNotUnlockPlayMode(SkinBaseItem.GetSkinType route) =>
        Missing(GetPlayerModeCount(), dicPlayerMode).Where(i => i != OwnBody && GetPlayModeInfo(i).getSkinType == route).ToList();

    public List<int> GetNotUnlockTrailing(SkinBaseItem.GetSkinType route) =>
        Missing(GetTrailCount(), dicTrail).Where(i => i != OwnTrail && GetTrailingInfo(i).getSkinType == route).ToList();

    /// <summary>
    /// Takes no route, unlike the two above: a gun counts as missing however it is come by.
    /// </summary>
    public List<int> GetNotUnlockGun() => Missing(GetGunCount(), dicGunMode).ToList();

    /// <summary>
    /// Relies on the tables being numbered from 1 without gaps: of 4 rows, with 1 and 3 owned, it
    /// gives 2 and 4.
    /// </summary>
    static IEnumerable<int> Missing(int count, Dictionary<int, int> owned) => Enumerable.Range(1, count).Where(i => !owned.ContainsKey(i));

    /// <summary>
    /// A new list, which the caller may change; it is empty before the first loading.
    /// </summary>
    public List<int> GetUnLockGun() => dicGunMode?.Keys.ToList() ?? new();

    /// <summary>The gun after the best one that the player owns.</summary>
    /// <param name="isHave">It can be offered.</param>
    public int GetHeighGunIndex(out bool isHave)
    {
        isHave = false;
        if (dicGunMode is null) return 1;
        // Owning 1, 3 and 9 gives 4, since 9 is above LastOffered and is passed over. The appended
        // 1 keeps Max from throwing when no owned gun is left to compare.
        int next = dicGunMode.Keys.Where(i => i <= LastOffered).Append(1).Max() + 1;
        // Owning gun 7 gives 8, which is returned but not offered.
        isHave = GetGunInfo(next) is not null && next <= LastOffered && !dicGunMode.ContainsKey(next);
        return next;
    }

    /// <summary>
    /// A gun that isn't owned counts as level 1, so the shop or a trial gets its first values.
    /// </summary>
    public int GetGunLevel(int index) => dicGunMode.GetValueOrDefault(index, 1);

    public GunInfoStruct GetGunInfoStruct(int index)
    {
        // The index must have a row in the table.
        GunInfo gun = GetGunInfo(index);
        (int level, int most) = (GetGunLevel(index), Common.GetHeightestLevelNumber((int)gun.gradeType));
        // Level 1 has no improvement yet, so a gun with 4 of them is full at level 5. If its
        // damage goes from 10 to 50, level 3 gives 40 * 2 / 4 + 10 = 30, and level 5 gives 50. The
        // next improvement costs levelUpPay times levelUpPercent for each level gained: 100 at 1.5
        // makes 225 at level 3.
        return new()
        {
            maxLevel = most, curLevel = level, isFullLevel = level > most, shootSpeed = gun.shootSpeed,
            levelPay = (int)(MathF.Pow(gun.levelUpPercent, level - 1) * gun.levelUpPay), heighestHurt = gun.hurt.heighest,
            // A gun without improvements stays as it is.
            curHurt = most == 0 ? gun.hurt.initial : (int)((float)((gun.hurt.heighest - gun.hurt.initial) * (level - 1)) / most + gun.hurt.initial),
            instanceShoot = gun.instanceShoot, payNumber = gun.pay, passLevel = gun.passLevel,
        };
    }

    /// <summary>Seconds between two shots.</summary>
    public float GetInstanceShootSpeed() => GetGunInfo(_curGunModeIndex).instanceShoot;
    /// <summary>
    /// Goes by the worn number, so a gun on trial counts here as well.
    /// </summary>
    public int GetCurHurt() => GetGunInfoStruct(_curGunModeIndex).curHurt;

    // Kept: true once it was looked at.
    public bool isNotInspect(int index) => unlockDic.TryGetValue(index, out int mark) && mark == 1;

    /// <returns>Whether that is news.</returns>
    public bool AddNewUnlock(int index)
    {
        // TryAdd leaves an existing mark alone, so a gun that was looked at doesn't become new
        // again.
        bool isNew = unlockDic.TryAdd(index, 0);
        SaveUnLockData();
        return isNew;
    }

    public void InspectGun(int index)
    {
        // A gun that was never announced gets no mark, so AddNewUnlock can still report it as
        // news.
        if (!unlockDic.ContainsKey(index)) return;
        unlockDic[index] = 1;
        SaveUnLockData();
    }

    /// <summary>It is owned from now on, and worn.</summary>
    public void AddSkin(int index, SkinBaseItem.SkinType type)
    {
        if (type == SkinBaseItem.SkinType.PlayBody) AddPlayerMode(index);
        else if (type == SkinBaseItem.SkinType.Gun) AddGunMode(index);
        else if (type == SkinBaseItem.SkinType.Trailing) AddTrail(index);
        // The Add methods change only the numbers; without this step the outfit would still show
        // the old look.
        TakeWorn();
    }

    public void AddPlayerMode(int index)
    {
        if (GetPlayModeInfo(index) is null) return;
        // Own changes only the map. The switch after it stores map and worn number together, so it
        // has to come second.
        Own(index, dicPlayerMode);
        SwitchPlayerMode(index);
    }

    public void AddGunMode(int index)
    {
        if (GetGunInfo(index) is null) return;
        Own(index, dicGunMode);
        SwitchGunMode(index);
    }

    public void AddTrail(int index)
    {
        if (GetTrailingInfo(index) is null) return;
        Own(index, dicTrail);
        SwitchTrail(index);
    }

    static void Own(int index, Dictionary<int, int> owned)
    {
        // Something owned already keeps its level, and isn't counted for the task a second time.
        if (owned.TryAdd(index, 1)) TaskMgr.Instance.UpdateTask(4, 1);
    }

    /// <summary>Wears it, owned or not.</summary>
    public void SwitchSkin(int index, SkinBaseItem.SkinType type)
    {
        if (type == SkinBaseItem.SkinType.PlayBody) SwitchPlayerMode(index);
        else if (type == SkinBaseItem.SkinType.Gun) SwitchGunMode(index);
        else if (type == SkinBaseItem.SkinType.Trailing) SwitchTrail(index);
        // As in AddSkin, the outfit must follow the number that was just changed.
        TakeWorn();
    }

    public void SwitchPlayerMode(int index)
    {
        // A number without a row is ignored, so it is neither worn nor stored.
        if (GetPlayModeInfo(index) is null) return;
        _curPlayerModeIndex = index;
        SavePlayerModeStatus();
    }

    public void SwitchGunMode(int index)
    {
        if (GetGunInfo(index) is null) return;
        _curGunModeIndex = index;
        SaveGunModeStatus();
    }

    public void SwitchTrail(int index)
    {
        if (GetTrailingInfo(index) is null) return;
        _curTrailIndex = index;
        SaveTrailStatus();
    }

    /// <summary>
    /// Adds to the level without looking at gold or at the highest level; the caller checks them,
    /// for instance with isFullLevel. Guns that aren't owned are left out.
    /// </summary>
    public void GunLevelUp(int index, int upNum)
    {
        if (!dicGunMode.ContainsKey(index)) return;
        dicGunMode[index] += upNum;
        SaveGunModeStatus();
    }

    /// <summary>For one run; nothing is kept.</summary>
    public void OnTrailBossSuit(SkinDataId id)
    {
        // The numbers must change along with the outfit, because GetCurHurt and
        // GetInstanceShootSpeed read the gun's number and not the outfit.
        _curSkinDataID = id;
        (_curPlayerModeIndex, _curGunModeIndex, _curTrailIndex) = (id.playBodyID, id.gunID, id.trailingID);
    }

    /// <summary>For one run; nothing is kept.</summary>
    public void OnTrailGunSkin(int index)
    {
        // Only the gun changes; body and trail stay as they are worn.
        _curGunModeIndex = index;
        TakeWorn();
    }

    /// <summary>
    /// Each Add also wears what it adds, so the last row of each table would stay on. The three
    /// switches at the end therefore choose the outfit, and they also bring GetCurSkinDataID up to
    /// date, which the Add methods called here don't do.
    /// </summary>
    public void UnlockAllSkin()
    {
        for (int i = 1; i <= GetPlayerModeCount(); i++) AddPlayerMode(i);
        for (int i = 1; i <= GetGunCount(); i++) AddGunMode(i);
        for (int i = 1; i <= GetTrailCount(); i++) AddTrail(i);
        SwitchSkin(7, SkinBaseItem.SkinType.PlayBody);
        SwitchSkin(8, SkinBaseItem.SkinType.Gun);
        SwitchSkin(2, SkinBaseItem.SkinType.Trailing);
    }
}
