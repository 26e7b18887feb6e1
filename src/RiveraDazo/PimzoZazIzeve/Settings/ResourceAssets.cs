using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.GUI;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;
using ZAZIzeves.Scripts.Pool;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Assets;

/// <summary>Where all parts of the game find settings, levels and templates. It stands first in the game's template, since others ask it as they wake.</summary>
public class ResourceAssets : Component
{
    public static ResourceAssets Instance;

    public ShopSettings shopSettings;
    public GameSettings gameSettings;
    public DebugSettings debugSettings;
    public TutorialSettings tutorialSettings;
    public BoostSettings boostSettings;
    public BonusMatchesSettings bonusMatchesSettings;
    public PoolerScriptable poolerScriptable;

    /// <summary>Effects of boosts.</summary>
    public GameObject booster_hammer_effect, rocket_booster, pot_booster;

    /// <summary>Effects of bonuses: two bombs, two rockets, one rocket, rocket and bomb.</summary>
    public GameObject bombBombAnimation, rocketRocketAnimation, rocketEffectAnimation, rocketBombEffect;

    /// <summary>Shows where things leave the board.</summary>
    public GameObject arrow;
    public List<Level> levels = new();

    /// <summary>Templates that tell themselves how they are pooled.</summary>
    public List<PoolBehaviour> pbBlocks = new(), pbPrefabs = new();

    public override void Awake() => Instance = this;
}
