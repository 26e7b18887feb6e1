using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>All levels in their order, once for each language that was used.</summary>
public class LevelConfig : BaseManager<LevelConfig>
{
    /// <summary>This one is drawn on a dark ground.</summary>
    const int DarkLevel = 13;

    public List<LevelInfo> Zn_LevelInfos = new(), En_LevelInfos = new(), ES_LevelInfos = new(), PT_LevelInfos = new();

    public List<LevelInfo> Infos(LanguageType language) => language switch
    {
        LanguageType.zh_cn => Zn_LevelInfos, LanguageType.en_us => En_LevelInfos, LanguageType.es_es => ES_LevelInfos, LanguageType.pt_pt => PT_LevelInfos, _ => null,
    };

    public void Init() => ChangeLanguage();

    /// <summary>Fills the list of the language in use.</summary>
    public void ChangeLanguage()
    {
        LanguageType language = ResourceLoad.CurLang;
        if (Infos(language) is not { } infos) return;
        Log.Info("get pool " + language.ToString()[..2].Replace("zh", "cn"));
        if (infos.Count > 0) return;
        var table = StaticPool.Get<LevelStatic>();
        for (int row = 1; row <= table.Count; row++)
        {
            LevelStaticItem level = table.GetByKey(row);
            infos.Add(new LevelInfo(level.Level, level.EndTips, level.Tips, level.Title, level.EndEffect) { hintType = KindOf(level.Tips, language) });
        }
        if (infos.Count >= DarkLevel) infos[DarkLevel - 1].TitleColor = Color.white;
    }

    /// <summary>Kept: English has no pictures for hints.</summary>
    static HintType KindOf(string hint, LanguageType language) =>
        hint.Contains("help") ? language == LanguageType.en_us ? HintType.STRING : HintType.IMAGE
        : hint.Contains("other") ? HintType.OTHER : HintType.STRING;
}
