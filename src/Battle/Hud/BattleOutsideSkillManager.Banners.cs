namespace Ostrel.Battle;

public partial class BattleOutsideSkillManager
{
    /// <summary>Whose banner shows in the skill preview; 100 is nobody's.</summary>
    public uint skillEditorCaster = 100;

    public static void SetSkillInfoData(uint casterID, string name, Color[] keyColor, string imageName) { }
    public void ShowSkillInfo(uint casterID, string objectName) { }
    public void RemoveSkillInfoData(uint casterID) { }
    public void SetHighLight(Role targetRole, bool isActive) { }
    public void ClearAllSkillInfoCache() { }
}
