/*
 * Lets null, empty and blank checks be written on the string itself, which may be null, since
 * extension calls are static.
 */
namespace RiveraDazo.TinyFish.Utilities;

public static class StringExtension
{
    public static bool IsNullOrEmpty(this string text) => string.IsNullOrEmpty(text);
    public static bool IsNotNullOrEmpty(this string text) => !string.IsNullOrEmpty(text);
    public static bool IsNullOrWhiteSpace(this string text) => string.IsNullOrWhiteSpace(text);
    public static bool IsNotNullOrWhiteSpace(this string text) => !string.IsNullOrWhiteSpace(text);
}
