namespace Ostrel.Battle;

public partial class BattleHud
{
    public void AddBuff(Role role, int buffID, string icon) { }
    public void RemoveBuff(uint roleID, int buffID) { }
    public void AddBuffArray(Role role, int buffID, string icon) { }
    public void RemoveBuffArray(uint roleID, int buffID, string icon) { }
}
