/*
 * Turns a BarColorType into its shade, with the grey of Common for None and whatever else has no
 * case of its own.
 */
namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>The shades of bars, heroes and steps. Their names do not describe them.</summary>
public static class DefineColor
{
    /// <summary>
    /// LightRed and DarkGray have equal values, so compare types, not shades, to tell whose a bar
    /// is.
    /// </summary>
    public static readonly Color LightBlue = new(0.105f, 0.516f, 0.981f), LightGreen = new(0.215f, 1, 0.078f), LightRed = new(0.838f, 0.082f, 0.913f),
        LightBlack = new(0.38f, 0.82f, 0.61f), DarkGray = new(0.838f, 0.082f, 0.913f), LightPurple = new(1, 0.727f, 0.078f), Common = new(0.26f, 0.26f, 0.26f);

    public static Color Of(BarColorType type) => type switch
    {
        BarColorType.LightBlue => LightBlue,
        BarColorType.LightGreen => LightGreen,
        BarColorType.LightRed => LightRed,
        BarColorType.LightBlack => LightBlack,
        BarColorType.DarkGray => DarkGray,
        BarColorType.LightPurple => LightPurple,
        _ => Common,
    };
}
