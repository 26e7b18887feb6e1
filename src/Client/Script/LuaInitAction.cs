namespace Ostrel.Script;

/// <summary>A module's function that takes the module, then each argument by itself.</summary>
public delegate void LuaInitAction(ScriptTable luaModule, params object[] arguments);
