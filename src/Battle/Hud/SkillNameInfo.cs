namespace Ostrel.Battle;

/// <summary>What the banner says when a caster uses a skill.</summary>
[ScriptSlots]
public class SkillNameInfo
{
    public uint casterID;
    public string name;

    /// <summary>The picture behind the name, or null.</summary>
    public string imageStr;
    public Sprite background;
    public Color upColor, downColor, outlineColor;

    /// <summary>The one that shows now.</summary>
    public BattleSkillName ui;

    /// <param name="colors">The outline's, the upper and the lower one.</param>
    public void SetColor(Color[] colors) => (outlineColor, upColor, downColor) = (colors[0], colors[1], colors[2]);
}
