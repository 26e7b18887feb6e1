/*
 * Keeps the levels of hit points, damage and income, and turns them into values, texts and prices
 * by way of three tables. LoadPlayerData must run first, as it fetches both the tables and the
 * stored levels; the getters then look up the row of the current level at each call. A level-up
 * raises one level in memory and stores all three through SavaData. Gold and the table's end are
 * for the caller to check beforehand, with the NeedCoin and Full methods.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>The hero's three upgrades: what each level gives, and what the next one costs.</summary>
public class PlayerDataMgr : LazySingleton<PlayerDataMgr>
{
    /// <summary>
    /// Read and SavaData share these keys; with another text, levels stored earlier would no longer
    /// be found and would start from 1.
    /// </summary>
    public string Key_CurHpLevel = "Key_CurHpLevel", Key_CurDamageLevel = "Key_CurDamageLevel", Key_CurCoinLevel = "Key_CurCoinLevel";

    HealthValueConfig _healthValueConfig;
    DamageGrowthConfig _damageGrowthConfig;
    CoinIncomeGrowthConfig _coinInComeGrowthConfig;

    /// <summary>From 1.</summary>
    public int curHpLevel = 1, curDamageLevel = 1, curCoinLevel = 1;

    public void LoadPlayerData()
    {
        ScriptableObjectAssetsCtr tables = Launch.Instance.ScriptableObjectAssetsCtr;
        (_coinInComeGrowthConfig, _damageGrowthConfig, _healthValueConfig) = (tables.coinInComeGrowthConfig, tables.damageGrowthConfig, tables.healthValueConfig);
        (curHpLevel, curDamageLevel, curCoinLevel) = (Read(Key_CurHpLevel), Read(Key_CurDamageLevel), Read(Key_CurCoinLevel));
    }

    // Kept as texts.
    static int Read(string key) => int.TryParse(Preferences.GetText(key), out int level) ? level : 1;

    public int CurHealthLevel => curHpLevel;
    public int CurDamageLevel => curDamageLevel;
    public int CurCoinLevel => curCoinLevel;

    /// <summary>Levels past the table's last row count as that one.</summary>
    public float GetHpByLevel(int level) => _healthValueConfig.GetInfo(Math.Min(level, _healthValueConfig.GetCount())).hp;

    /// <summary>
    /// Looked up anew at each use, so that a level-up shows in the very next text or price.
    /// </summary>
    HealthValueInfo health => _healthValueConfig.GetInfo(curHpLevel);
    DamageGrowthInfo power => GetDamageGrowthInfo(curDamageLevel);
    CoinIncomeGrowthInfo income => _coinInComeGrowthConfig.GetInfo(curCoinLevel);

    public float GetCurHp() => GetHpByLevel(curHpLevel);
    public string GetCurHpMessage() => health.message;
    public int GetLevelUpHpNeedCoin() => health.spend;
    /// <summary>
    /// The last row is already full: with 50 rows, level 49 can still rise and level 50 can't.
    /// </summary>
    public bool IsFullHpCheck() => curHpLevel >= _healthValueConfig.GetCount();

    public DamageGrowthInfo GetDamageGrowthInfo(int level) => _damageGrowthConfig.GetInfo(level);
    public int GetCurDamage() => power.damage;
    public string GetCurDamagePercent() => power.message;
    public int GetLevelUpDamageNeedCoin() => power.spend;
    public bool IsFullDamageCheck() => curDamageLevel >= _damageGrowthConfig.GetCount();

    /// <summary>Gold an hour without playing.</summary>
    public int GetMultiplierByLevel() => income.coinIncome;
    public string GetMultiplierPercent() => income.message;
    public int GetLevelUpCoinMultiplierNeedCoin() => income.spend;
    public bool IsFullCoinMultiplierCheck() => curCoinLevel >= _coinInComeGrowthConfig.GetCount();

    public void LevelUpHealthLevel() => Save(ref curHpLevel);
    public void LevelUpDamageLevel() => Save(ref curDamageLevel);
    public void LevelUpCoinMultiplier() => Save(ref curCoinLevel);

    /// <summary>
    /// Taken by reference, so that the field itself goes up; it must do so before SavaData, which
    /// writes the fields.
    /// </summary>
    void Save(ref int raised)
    {
        raised++;
        SavaData();
    }

    public void SavaData()
    {
        Preferences.SetText(Key_CurHpLevel, curHpLevel.ToString());
        Preferences.SetText(Key_CurDamageLevel, curDamageLevel.ToString());
        Preferences.SetText(Key_CurCoinLevel, curCoinLevel.ToString());
    }
}
