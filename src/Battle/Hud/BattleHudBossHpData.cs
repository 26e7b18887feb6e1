/*
 * Holds a boss's damage segments; IsBoss needs both the flag and a segment.
 */
namespace Ostrel.Battle;

[ScriptSlots]
public class BattleHudBossHpData
{
    public bool isBoss;
    public List<BossHpData> data = new();

    public void AddData(BossHpData hpData) => data.Add(hpData);
    public bool IsBoss() => isBoss && data.Count > 0;
}
