namespace Ostrel.Common;

/// <summary>What native screens ask of the scripts, which own the game's languages.</summary>
[ScriptSlots]
public static class GameSchemeProxy
{
    public delegate string GetLangHandler(int langId, string lang, string defaultString);
    public delegate string GetUseLangHandler();

    /// <summary>The result does not count.</summary>
    public delegate string TranslateHandler(GameObject gameObject);

    public static GetLangHandler OnGetLang;

    /// <summary>The code of the language in use.</summary>
    public static GetUseLangHandler OnGetUseLang;
    public static TranslateHandler OnTranslateGameObject, OnSetFontSize;

    /// <summary>The handlers end with the scripts that gave them.</summary>
    internal static void Forget() => (OnGetLang, OnGetUseLang, OnTranslateGameObject, OnSetFontSize) = (null, null, null, null);

    [ScriptSlots]
    public static class Lang
    {
        /// <summary>Null without a handler. Kept: not the default text.</summary>
        public static string Get(int key, string lang, string defaultString) => OnGetLang?.Invoke(key, lang, defaultString);
        public static string GetUseLang() => OnGetUseLang?.Invoke();
    }

    [ScriptSlots]
    public static class LangUtil
    {
        public static void TranslateGameObject(GameObject gameObject) => OnTranslateGameObject?.Invoke(gameObject);
        public static void SetFontSize(GameObject gameObject) => OnSetFontSize?.Invoke(gameObject);
    }
}
