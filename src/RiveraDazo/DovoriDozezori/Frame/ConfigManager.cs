/*
 * Gathers references to the game's tables on one component, reached through the static instance
 * that MonoSingleton sets on waking.
 */
namespace DovoriDozezoriEnter;

public class ConfigManager : MonoSingleton<ConfigManager>
{
    public SignInConfig SignInConfig;
    public SkinConfig SkinConfig;
    public SkillConfig skillConfig;
    public SkillDetailedConfig skillDetailedConfig;
    public TailConfig tailConfig;
    public WeaponConfig weaponConfig;
    public LevelInfoConfig levelInfoConfig;
}
