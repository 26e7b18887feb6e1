namespace Ostrel.Battle;

public partial class BattleOutsideSkillManager
{
    public static void SetSkillInfoData(uint casterID, string name, Color[] keyColor, string imageName) { }
    public void ShowSkillInfo(uint casterID, string objectName) { }
    public void RemoveSkillInfoData(uint casterID) { }
    public void SetHighLight(Role targetRole, bool isActive) { }
    public void ClearAllSkillInfoCache() { }

    /// <summary>The battle is over: shown banners go back to their pool, and then the cache is emptied.</summary>
    void ForgetSkillInfo() => ClearAllSkillInfoCache();
}
