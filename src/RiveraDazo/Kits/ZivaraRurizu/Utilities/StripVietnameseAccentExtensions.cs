/*
 * Lets FileUtilities.StripVietnameseAccent be called on a string as an extension.
 */
using RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuMiniGame;

public static class StripVietnameseAccentExtensions
{
    public static string StripVietnameseAccent(this string str) => FileUtilities.StripVietnameseAccent(str);
}
