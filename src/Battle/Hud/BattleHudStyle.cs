using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>Templates and speeds that all bars of a stage share.</summary>
[ScriptSlots]
public class BattleHudStyle : DataAsset
{
    /// <summary>What the length of a bar stands for.</summary>
    public enum Direction
    {
        /// <summary>For the style: bars stay as they are. For one HUD: as the style says.</summary>
        Default,
        /// <summary>Its width.</summary>
        Horizontal,
        /// <summary>Its height.</summary>
        Vertical,
        /// <summary>The share of the picture that shows.</summary>
        Fill,
    }

    public SpriteAssets buffIcons;

    /// <summary>For scripts.</summary>
    public float animatHPSpeed = 0.5f;

    /// <summary>Full lengths of a bar a second.</summary>
    public float animatSpeed = 0.5f;

    /// <summary>Opacity a second.</summary>
    public float fadeSpeed = 0.5f;

    /// <summary>Layers a second, as long as that takes no longer than <see cref="bossHpAnimMaxTime"/>.</summary>
    public float bossHpAnimSpeed = 0.5f;
    public float bossHpAnimMaxTime = 1;
    public float bossMpAnimSpeed = 0.5f;
    public float bossMpAnimMaxTime = 1;
    public GameObject buffTemplate;

    /// <summary>Shown while the energy is full.</summary>
    public GameObject mpEffect;
    public Vector3 mpEffectOffset;

    /// <summary>Shown while few hit points are left.</summary>
    public GameObject hpWarningEffect;

    /// <summary>The share of hit points below which an actor is in danger.</summary>
    public float hpWarningMinLimit = 0.3f;
    public Vector3 hpWarningEffectOffset;
    public bool enableHpWarningBlink;

    /// <summary>Hit points and shield together, as a share: above this the shield shows full.</summary>
    public float spAnimateMaxLimit = 2;
    public Direction direction = Direction.Horizontal;
}
