/*
 * Turns a wall piece's neighbours, height and width into a key, and shows a picture that
 * PrMapTileSkinMgr finds under it.
 */
using System.Globalization;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Gives a piece of wall its picture.</summary>
public class PrMapTileSkin : VorqMono
{
    const float Thin = 0.2f;

    /// <summary>The last key.</summary>
    public string str;
    public SpriteRenderer render;

    /// <summary>
    /// Examples: "lr", 1, 3 gives "lr3"; "du", 0.2, 1 gives "du01".
    /// </summary>
    public static string Key(string type, float height, float width) => type + (height == Thin ? "01" : "") + (width == 1 ? "" : width.ToString(CultureInfo.InvariantCulture));

    public void UpdateSkin(string type, float height, float width)
    {
        str = Key(type, height, width);
        render.sprite = VorqGame.GetMgr<PrMapTileSkinMgr>().GetSkinByType(str);
    }
}
