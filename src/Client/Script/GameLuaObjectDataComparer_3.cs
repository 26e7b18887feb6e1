/// <summary>Orders pairs by key, for scripts.</summary>
[ScriptSlots]
public class GameLuaObjectDataComparer_3 : IComparer<GameLuaObjectData_3>
{
    public int Compare(GameLuaObjectData_3 x, GameLuaObjectData_3 y) => string.CompareOrdinal(x.key, y.key);
}
