// Shared classes under the names that this game knows them by.
using RiveraDazo.Common;

namespace vusk.ZizirEvuvOrerav;

public static class GameHelp
{
    public static Color HtmlStringToColor(string htmlStr) => ColorText.Read(htmlStr);
}

/// <summary>Kept for the scripts that name it.</summary>
public class ZizirEvuvOreravGameHelp;
