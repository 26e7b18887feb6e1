/*
 * Gathers the tables and assets in one place, reached by Instance; UIManager.Start already reads
 * guns and skins here, so they must be filled by then.
 */
namespace RuduvOdururoEnter;

public class ConfigManager : MonoSingleton<ConfigManager>
{
    public TankConfig tankConfig;
    public LevelConfig levelConfig;
    public PointBulletConfig pointBulletConfig;
    public SkinConfig skinConfig;
    public MaskConfig maskConfig;
    public BuildConfig buildConfig;
    public Assets_GunConfig Assets_GunConfig;
    public RustbellSetting RustbellSetting;
}
