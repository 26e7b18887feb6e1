/// <summary>Orders pairs by key, for scripts.</summary>
[ScriptSlots]
public class GameLuaObjectDataComparer : IComparer<GameLuaObjectData>
{
    public int Compare(GameLuaObjectData x, GameLuaObjectData y) => string.CompareOrdinal(x.key, y.key);
}
