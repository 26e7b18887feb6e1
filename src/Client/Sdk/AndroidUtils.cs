/*
 * Serves both clipboard calls from Application.clipboard, so the activity that copyTextToClipboard
 * takes plays no part.
 */
namespace Ostrel.Sdk;

/// <summary>The system's clipboard.</summary>
[PhoneClass("com.korvath.androidtools.AndroidUtils")]
public sealed class AndroidUtils
{
    public void copyTextToClipboard(GameActivity activity, string text) => Application.clipboard = text;
    public string getTextFromClipboard() => Application.clipboard;
}
