/*
 * Pairs one language with its sprites by gamekey, for I18nImgSwitch.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts;

[Serializable]
public class LanguageImgItem
{
    public LanguageType languageType;
    public List<GamekeyImgItem> gamekeyList;
}
