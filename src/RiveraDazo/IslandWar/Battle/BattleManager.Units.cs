/*
 * Keeps the register of units, by camp and by id, and holds the rules for range, damage and the
 * end of the battle. AddBattleUnit and RemoveBattleUnit change both tables together, and the
 * searches read them. A death comes in through OnBattleUnitDead, which leads to CheckBattleResult
 * and from there to victory or defeat.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

public partial class BattleManager
{
    /// <summary>Who stands so much higher is out of reach for everybody.</summary>
    const float MostHeight = 25;

    /// <summary>Attack ranges above this one reach down any cliff.</summary>
    const int RemoteRange = 50;

    readonly Dictionary<ECampType, List<IBattleUnit>> mUnitCampDict = new();
    readonly Dictionary<int, IBattleUnit> mUnitIDDict = new();

    /// <summary>
    /// Call it once for a unit, as the camp list does not check for duplicates. Camp and id must
    /// then stay the same, because RemoveBattleUnit finds the unit by them.
    /// </summary>
    public void AddBattleUnit(IBattleUnit unit)
    {
        if (!mUnitCampDict.TryGetValue(unit.CampType, out List<IBattleUnit> camp)) mUnitCampDict[unit.CampType] = camp = new List<IBattleUnit>();
        camp.Add(unit);
        mUnitIDDict.TryAdd(unit.InstanceID, unit);
    }

    public void RemoveBattleUnit(IBattleUnit unit)
    {
        mUnitIDDict.Remove(unit.InstanceID);
        if (mUnitCampDict.TryGetValue(unit.CampType, out List<IBattleUnit> camp)) camp.Remove(unit);
    }

    public IBattleUnit GetBattleUnitByID(int id) => mUnitIDDict.GetValueOrDefault(id);
    /// <summary>
    /// Null until the camp has had its first unit; an emptied list stays. It is the live list:
    /// whoever may remove units while looping needs a copy, as Burn makes.
    /// </summary>
    public List<IBattleUnit> GetCampList(ECampType camp) => mUnitCampDict.GetValueOrDefault(camp);

    /// <summary>
    /// The unit must already be marked dead, since the check goes by IsDead and not by the
    /// register.
    /// </summary>
    public void OnBattleUnitDead(IBattleUnit unit) => CheckBattleResult();

    /// <summary>
    /// Height limits the reach apart from distance. A target 30 below at range 40 is hit only by a
    /// remote attacker, one 30 above by nobody. Exactly at the range is outside.
    /// </summary>
    public static bool IsInRange(Vector3 atkPos, Vector3 defPos, float range, bool isRemote)
    {
        float above = defPos.y - atkPos.y;
        return above < MostHeight && (isRemote || -above < MostHeight) && (defPos - atkPos).sqrMagnitude < range * range;
    }

    public static bool IsInAtkRange(IBattleUnit atk, IBattleUnit def) => IsInAtkRange(atk, atk.Position, def, def.Position);

    /// <summary>
    /// Range counts from edge to edge: radii 2 and 3 with range 10 allow 15 between the middles.
    /// Reach passes a position of its own to ask about a place not yet walked to.
    /// </summary>
    public static bool IsInAtkRange(IBattleUnit atk, Vector3 atkPos, IBattleUnit def, Vector3 defPos) =>
        !def.IsDead && IsInRange(atkPos, defPos, atk.Radius + def.Radius + atk.AtkRange, atk.AtkRange > RemoteRange);

    /// <summary>
    /// The warning range sets the distance, but the attack range still decides whether height below
    /// matters.
    /// </summary>
    public static bool IsInWarningRange(IBattleUnit atk, IBattleUnit def) =>
        !def.IsDead && IsInRange(atk.Position, def.Position, atk.Radius + def.Radius + atk.WarningRange, atk.AtkRange > RemoteRange);

    public static int CalcuDamage(IBattleUnit atk, IBattleUnit def) => CalcuDamage(atk.AtkVal, def.DefVal);
    public static int CalcuDamage(int atkVal, int defVal) => Math.Max(0, atkVal - defVal);

    public void FindUnitListInRange(Vector3 centre, ECampType targetCamp, float range, ref List<IBattleUnit> list)
    {
        list ??= new List<IBattleUnit>();
        // Emptied before the camp is looked up, so that a missing camp leaves no old finds. Unlike
        // IsInRange, the edge counts as inside and height has no limit of its own.
        list.Clear();
        if (GetCampList(targetCamp) is not { } camp) return;
        foreach (IBattleUnit unit in camp)
            if (!unit.IsDead && Vector3.Distance(centre, unit.Position) <= unit.Radius + range) list.Add(unit);
    }

    public void FindUnitListInRange(SoliderBehaviour soldier, float range, ref List<IBattleUnit> list) =>
        FindUnitListInRange(soldier.Position, soldier.CampType.Opponent(), soldier.Radius + range, ref list);

    /// <summary>Each death asks this. Kept: who is still at sea does not count.</summary>
    public void CheckBattleResult()
    {
        // Only buildings keep the enemy standing, not his soldiers. A camp without a list gives
        // null, which the comparison turns into false.
        bool enemyStands = GetCampList(ECampType.Enemy)?.Exists(u => u is BuildingBehaviour && !u.IsDead) == true;
        bool playerStands = InGameUI.Instance.GetBattleSoliderGroupNum() > 0 || GetCampList(ECampType.Player)?.Exists(u => u is SoliderBehaviour && !u.IsDead) == true;
        if (enemyStands && playerStands) return;
        // If both sides have fallen, the player wins, since only enemyStands is asked.
        // OnBattleResult must not add units, as that would break this loop.
        foreach (IBattleUnit unit in mUnitIDDict.Values)
            if (!unit.IsDead) unit.OnBattleResult(enemyStands ? ECampType.Enemy : ECampType.Player);
        if (enemyStands) WorldManager.Instance.OnFail();
        else WorldManager.Instance.OnSuccess();
    }
}
