using Ostrel.Base;
using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>The banners with the names of skills. While one shows, everybody but the caster is grey, and the background dark.</summary>
public partial class BattleOutsideSkillManager
{
    /// <summary>The <see cref="skillEditorCaster"/> of real battles.</summary>
    const uint NoEditor = 100;
    const string SmallName = "skillinfo_small";

    /// <summary>Ordinary casters at these places always get the banner <see cref="followName"/>.</summary>
    public List<int> listFollowPos = [6, 7, 8, 9, 10, 11];
    public string followName = "skillinfo_follow";

    /// <summary>Any other number is the caster of a preview, whose banner needs no data.</summary>
    public uint skillEditorCaster = NoEditor;
    public SpriteAssets backgrounds;
    public PrefabAssets skillNamePrefabs;

    /// <summary>Small banners hang on the caster's bars.</summary>
    public bool smallSkillConnect2RoleHud;
    static readonly Dictionary<uint, SkillNameInfo> skillInfoCache = new();

    /// <summary>The first data for a caster hold for the whole battle.</summary>
    /// <param name="casterID">Whose skills they are.</param>
    /// <param name="name">What the banner says.</param>
    /// <param name="keyColor">The outline's, the upper and the lower one.</param>
    /// <param name="imageName">The picture behind it; may be empty.</param>
    public static void SetSkillInfoData(uint casterID, string name, Color[] keyColor, string imageName)
    {
        if (skillInfoCache.ContainsKey(casterID)) return;
        var info = new SkillNameInfo { casterID = casterID, name = name, imageStr = string.IsNullOrEmpty(imageName) ? null : imageName };
        info.SetColor(keyColor);
        skillInfoCache[casterID] = info;
        Host.ended += skillInfoCache.Clear;
    }

    internal static void ForgetSkillInfoData() => skillInfoCache.Clear();

    /// <param name="casterID">Who uses a skill.</param>
    /// <param name="objectName">The banner's template; ordinary casters of the upper side do not get to choose.</param>
    public void ShowSkillInfo(uint casterID, string objectName)
    {
        BattlePlayer player = hub.player;
        Role role = player == null ? null : player.GetRole(casterID, true);
        if (player != null && (role is null || (!role.isBoss && !role.isPvpEnemy && listFollowPos.Contains(role.position)))) objectName = followName;
        if (!skillInfoCache.TryGetValue(casterID, out SkillNameInfo info))
        {
            ShowWithoutData(casterID, objectName);
            return;
        }
        if (string.IsNullOrEmpty(objectName)) objectName = SmallName;
        GameObject template = skillNamePrefabs == null ? null : skillNamePrefabs.GetPrefabByName(objectName);
        if (template == null || role is null) return;
        Transform parent = transform;
        if (smallSkillConnect2RoleHud && objectName == SmallName && role.node != null && role.node.Hud != null) parent = role.node.Hud.transform;
        TakeAway(info);
        GameObject banner = GameObjectPool.GetPrefabPoolGameObject(template, PoolType.IntroductionBubble, parent, false);
        if (banner == null) return;
        banner.transform.localScale = Vector3.one;
        info.ui = banner.GetComponent<BattleSkillName>();
        info.background = info.imageStr is null || backgrounds == null ? null : backgrounds.GetSpriteByName(info.imageStr);
        info.ui.Init(info, RemoveSkillInfoData, role);
        // Under bars that are hidden it can't run, so it would never end.
        if (!banner.activeInHierarchy) RemoveSkillInfoData(casterID);
        else if (skillEditorCaster == NoEditor) SetHighLight(role, true);
    }

    void ShowWithoutData(uint casterID, string objectName)
    {
        if (skillEditorCaster == NoEditor)
        {
            Log.Error(string.Format("[SkillNameInfo] Can't find id={0} cache SkillInfo, skill name showen failed!", casterID));
            return;
        }
        SetSkillInfoData(skillEditorCaster, "测试技能名", [Color.black, Color.white, Color.blue], objectName == SmallName ? "ribbon" : null);
        ShowSkillInfo(skillEditorCaster, objectName);
    }

    public void RemoveSkillInfoData(uint casterID)
    {
        if (!skillInfoCache.TryGetValue(casterID, out SkillNameInfo info)) return;
        TakeAway(info);
        if (skillEditorCaster != NoEditor) skillInfoCache.Remove(skillEditorCaster);
        else if (hub.player != null && hub.player.GetRole(casterID, true) is { } role) SetHighLight(role, false);
    }

    static void TakeAway(SkillNameInfo info)
    {
        if (info.ui == null) return;
        BattleSkillName banner = info.ui;
        info.ui = null;
        banner.Reset();
        GameObjectPool.ReleasePrefabPoolGameObject(PoolType.IntroductionBubble, banner.gameObject);
    }

    /// <summary>Greys everybody but one, and darkens the background; or undoes it.</summary>
    public void SetHighLight(Role targetRole, bool isActive)
    {
        if (hub.player == null) return;
        float grey = isActive ? 1 : 0, light = 1 - 0.5f * grey;
        foreach (Role role in hub.player.roles.Values)
            if (role != targetRole && role.node != null && role.node.card != null) role.node.card.SetGrayness(grey);
        hub.player.backgroundLoader.SetColor(new Color(light, light, light, 1));
    }

    /// <summary>Takes every banner away; the data stay.</summary>
    public void ClearAllSkillInfoCache()
    {
        foreach (uint id in skillInfoCache.Keys.ToArray()) RemoveSkillInfoData(id);
    }

    /// <summary>The battle is over: shown banners go back to their pool, and then the cache is emptied.</summary>
    void ForgetSkillInfo()
    {
        foreach (SkillNameInfo info in skillInfoCache.Values.Where(info => info.ui != null).ToArray()) RemoveSkillInfoData(info.casterID);
        skillInfoCache.Clear();
    }
}
