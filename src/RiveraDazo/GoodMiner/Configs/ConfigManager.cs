using RiveraDazo.Kits;

namespace GoodMiner;

public class ConfigManager : LazySingleton<ConfigManager>
{
    /// <summary>Each configuration loads itself.</summary>
    public void Init() { }
}
