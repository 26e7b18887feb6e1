namespace RiveraDazo.lib_Fendral;

/// <summary>A mark for tools.</summary>
[Requires(typeof(LuaMono))]
public class LuaShowData : Component;
