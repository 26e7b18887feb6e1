namespace RiveraDazo.Common;

/// <summary>Colours as scripts write them.</summary>
public static class ColorText
{
    /// <param name="htmlStr">Like "#ff8800" or "red"; anything else is invisible.</param>
    public static Color Read(string htmlStr) => Color.TryParse(htmlStr, out Color color) ? color : Color.clear;
}
