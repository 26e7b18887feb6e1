/*
 * Looks texts up in TinyLang anew at each read, so a change of GameLangTitle takes effect with the
 * next one.
 */
using System.Globalization;
using TinyStaticData;

namespace ThePuppyDeteclive;

/// <summary>The game's texts, in the language that the player reads now.</summary>
public static class LangToString
{
    public static string GameLangTitle = "286";

    public static string NewDogReminder => Text(10001);
    public static string PropDescFreeze => Text(10002);
    public static string PropDescErase => Text(10003);
    public static string PropDescResetTimer => Text(10004);

    /// <summary>
    /// Joins digits, it doesn't add: "286" and 10001 give 28610001. A prefix that isn't numeric
    /// makes int.Parse throw.
    /// </summary>
    static string Text(int number) => TinyLang.Get(int.Parse(GameLangTitle + number.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture));
}
