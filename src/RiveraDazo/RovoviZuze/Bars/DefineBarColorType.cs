namespace RiveraDazo.RovoviZuze.Game.Script;

public static class DefineBarColorType
{
    /// <summary>Of heroes, in the order in which areas count them.</summary>
    public static readonly BarColorType[] ColorTypes =
        [BarColorType.LightBlue, BarColorType.LightGreen, BarColorType.LightBlack, BarColorType.LightRed, BarColorType.LightPurple, BarColorType.DarkGray];
}
