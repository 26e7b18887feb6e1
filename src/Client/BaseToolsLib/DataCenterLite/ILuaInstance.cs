namespace basetools.DataCenterLite;

/// <summary>The script stack that tables are written through. Positions count from the bottom, negative ones from the top.</summary>
public interface ILuaInstance
{
    int lua_gettop();
    void lua_settop(int iTop);
    void lua_newtable();
    void lua_pop(int iNum);
    void lua_gettable(int iTab);
    void lua_settable(int iTab);
    void lua_pushnumber(int iValue);
    void lua_pushnumber(double dValue);
    void lua_pushstring(string strValue);
    bool lua_isnil(int iPos);
    bool lua_istable(int iPos);
}
