using TinyStaticData;

namespace DuZhuTa;

/// <summary>Catch the thief with other levels, and a word on the exits.</summary>
public class DuZhuTaVexilEnter : DuZhuTaEntry<DuZhuTaVexilEnter>
{
    protected override string key => "DuZhuTaVexil";

    protected override void TextsArrived(EngineObject asset)
    {
        base.TextsArrived(asset);
        if (asset is TextAsset) GameManager.strEixt = TinyLang.Get(26410003);
        LoadLevel();
    }
}
