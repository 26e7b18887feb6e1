// Shared classes under the names that this game knows them by.
using RiveraDazo.Common;

namespace vusk.ZizirEvuvOreravNew;

public static class GameHelp
{
    public static Color HtmlStringToColor(string htmlStr) => ColorText.Read(htmlStr);
}
