using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>The languages that the game offers.</summary>
public class Language : LazySingleton<Language>
{
    readonly List<Engine.Language> languages = [Engine.Language.English];

    public List<Engine.Language> GetLanguageConfig() => languages;
}
