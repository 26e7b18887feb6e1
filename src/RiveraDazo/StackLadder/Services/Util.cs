/*
 * Writes a translated text into a label and leaves key and arguments with its LangProxy, if it has
 * one.
 */
namespace StackLadderEnter;

public partial class Util
{
    /// <summary>In the player's language, and again when that changes.</summary>
    public static void SetText(Label text, string key, params object[] args)
    {
        if (text == null) return;
        LangProxy proxy = text.GetComponent<LangProxy>();
        if (proxy != null) (proxy.langKey, proxy.objs) = (key, args);
        // Without arguments nothing is formatted, so braces in a text do no harm.
        text.text = args is { Length: > 0 } ? RefLanguage.GetValueParam(key, args) : RefLanguage.GetValue(key);
    }
}
