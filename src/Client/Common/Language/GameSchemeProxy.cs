namespace Ostrel.Common;

/// <summary>What native screens ask of the scripts, which own the game's languages. A handler that fails counts as none.</summary>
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
        public static string Get(int key, string lang, string defaultString) => Guard.Ask(() => OnGetLang?.Invoke(key, lang, defaultString), null);
        public static string GetUseLang() => Guard.Ask(static () => OnGetUseLang?.Invoke(), null);
    }

    [ScriptSlots]
    public static class LangUtil
    {
        public static void TranslateGameObject(GameObject gameObject) => Guard.Each(OnTranslateGameObject, one => one(gameObject), gameObject);
        public static void SetFontSize(GameObject gameObject) => Guard.Each(OnSetFontSize, one => one(gameObject), gameObject);
    }
}
