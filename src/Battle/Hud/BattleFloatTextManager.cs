namespace Ostrel.Battle;

/// <summary>The numbers and words that rise from actors.</summary>
[ScriptSlots]
public class BattleFloatTextManager : BattleComponent
{
    /// <returns>What <see cref="FindFloatText"/> finds the text by.</returns>
    public int FloatTextFromEpisode(string style, string text, Role role, float delay, bool revert, Vector2 offset, Role caster, string colors) => -1;
    public int FloatText(string style, string text, Transform space, float delay, bool revert, Vector2 offset, Role caster, string colors) => -1;
    public int FloatText(string style, string text, Transform space, float delay, bool revert, Vector2 offset, Role caster, BattleFloatText floatText, string multiSegmentStyle, int segment, string colors) => -1;
    public BattleFloatText FindFloatText(int uuid) => null;
}
