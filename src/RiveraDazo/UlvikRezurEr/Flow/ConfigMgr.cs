using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>The game's settings, and what it could keep of its player.</summary>
public class ConfigMgr : ConfigMgr<Copy, ConfigMgr>
{
    /// <summary>The volume of every sound effect. (The name is fixed.)</summary>
    public static float effectVoulme = 1;

    public override void Start() => Vorrik.VorqGame.RegisterOnAsyncInited(InitConfig);

    // Kept for the tools that call it.
    public void GetAllLevels() { }
}
