/*
 * Finds the font for texts that name none when standard is first read, in the content or else the
 * system, and keeps it until Reset ends it.
 */
using System.IO;

namespace Engine;

public sealed partial class Font
{
    /// <summary>The packed font for texts that name none.</summary>
    const string StandardPath = "fonts/standard";

    static Font _standard;
    static bool looked;

    /// <summary>What texts without a font use: the content's "fonts/standard", or else fonts of the system.</summary>
    public static Font standard
    {
        get
        {
            if (_standard == null && !looked)
            {
                // Set before the search, so that a failed one is not repeated, nor its error
                // logged again, at each read until Reset.
                looked = true;
                PlayScope.AsHost(static () => _standard = Resources.Load<Font>(StandardPath) is { } packed ? packed : OfSystem());
            }
            return _standard;
        }
        set { if (PlayScope.MayWrite) _standard = value; }
    }

    static Font OfSystem()
    {
        string missing = SystemFonts.Missing();
        if (missing is null) return new Font([.. SystemFonts.Files.Select(Read)], Read(SystemFonts.Bold)) { name = "system" };
        Log.Error("Texts cannot be shown: there is neither a packed font '" + StandardPath + "' nor " + missing);
        return null;

        // Shared files outlive the font, as its release skips them; a search after Reset finds
        // them still open.
        static FontFile Read(string file) => FontFile.Shared(file, () => File.ReadAllBytes(file));
    }

    internal static void Start() => PlayScope.Setting("standard font", () => _standard, v => _standard = v);

    internal static void Reset()
    {
        if (_standard is not null) Life.EndNow(_standard);
        _standard = null;
        looked = false;
        textureRebuilt = null;
    }
}
