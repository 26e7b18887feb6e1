/*
 * Passes the stack calls of a data center on to one ScriptState. GameSchemeMgr.Export makes an
 * instance for each export, and the tables are written straight into the script's own stack.
 */
using basetools.DataCenterLite;

namespace Ostrel.Script;

public partial class GameSchemeMgr
{
    /// <summary>The script stack, as the data tables are written through it.</summary>
    public class LuaInstance(ScriptState state) : ILuaInstance
    {
        ScriptState L_ = state;

        public int lua_gettop() => L_.top;
        public void lua_settop(int iTop) => L_.top = iTop;
        public void lua_newtable() => L_.PushNewTable();
        public void lua_pop(int iNum) => L_.Pop(iNum);
        public void lua_gettable(int iTab) => L_.GetField(iTab);
        public void lua_settable(int iTab) => L_.SetField(iTab);
        public void lua_pushnumber(int iValue) => L_.PushNumber(iValue);
        public void lua_pushnumber(double dValue) => L_.PushNumber(dValue);
        public void lua_pushstring(string strValue) => L_.PushText(strValue);
        public bool lua_isnil(int iPos) => L_.IsNil(iPos);
        public bool lua_istable(int iPos) => L_.IsTable(iPos);

        public void lua_pushuint(uint i) => L_.PushNumber(i);
        /// <summary>
        /// Goes through Push and not PushNumber: as a double, a value above 2^53 could lose its
        /// last digits.
        /// </summary>
        public void lua_pushuint64(ulong i) => L_.Push(i);
        public void lua_pushint64(long i) => L_.Push(i);
    }
}
