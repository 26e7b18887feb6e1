using TinyStaticData;

namespace IslandVaz;

/// <summary>The game's texts as they are shown: in the player's language where the client has them, else from the game's own table.</summary>
static class Words
{
    public static string Of(int id) => TinyLang.LangCompleted && TinyLang.Get(id) is { Length: > 0 } known ? known : LevelStatic.GetLangById(id);
}
