namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>A text in all languages.</summary>
[Serializable]
public class LocalizationItem
{
    public string key = "", zh_cn = "", zh_tw = "", en_us = "", es_es = "", pt_pt = "", ja_jp = "", hi_in = "";
}
