/*
 * Keeps the battle's number, knives, head shots, weapon and guide flag in one shared object, which
 * callers reach through GetInstance. The setters store what they get without checking it.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>What one battle leaves for the next. It outlives the closing of the game.</summary>
public class BattleDataManager
{
    static BattleDataManager instance;

    /// <summary>
    /// Levels are numbered from 1, so this is the first.
    /// </summary>
    int _battleId = 1;

    /// <summary>Knives left.</summary>
    int _bulletCount = 5;
    int _headShotCount;
    BattleWeaponItem _weaponItem;
    bool _isInGuide;

    public static BattleDataManager GetInstance()
    {
        // When the host ends, the instance is dropped, and the next call starts afresh with battle
        // 1 and five knives.
        if (instance is null) Host.ended += static () => instance = null;
        return instance ??= new BattleDataManager();
    }

    public int GetBattleId() => _battleId;
    public void SetBattleId(int id) => _battleId = id;
    public int GetBulletCount() => _bulletCount;
    public void SetBulletCount(int count) => _bulletCount = count;
    public int GetHeadShotCount() => _headShotCount;
    public void SetHeadShotCount(int count) => _headShotCount = count;
    public bool GetIsInGuide() => _isInGuide;
    public void SetIsInGuide(bool isInGuide) => _isInGuide = isInGuide;
    public BattleWeaponItem GetWeaponData() => _weaponItem;

    /// <summary>
    /// Needs an item: with null, marking it as newer throws after the old weapon has already been
    /// replaced.
    /// </summary>
    public void SetWeaponData(BattleWeaponItem item)
    {
        _weaponItem = item;
        _weaponItem.isNewer = true;
    }

    /// <returns>Whether at least one is left.</returns>
    public bool SubOneBullet() => --_bulletCount > 0;
}
