/*
 * Reads LuaMono components and hands out the script objects they hold in luaComp. The searches by
 * name go through Find, and the single forms take the first entry of the list forms. A match whose
 * luaComp is not set yet stays in the list as null, so a null result doesn't tell a missing
 * component from one whose script object is still to be made.
 */
using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>Finds script objects from any object or component.</summary>
public static class LuaMonoExt
{
    public static LuaMono GetLuaMono(GameObject x) => x.GetComponent<LuaMono>();
    public static LuaMono GetLuaMono(Component x) => x.GetComponent<LuaMono>();
    public static LuaData GetLuaData(GameObject go) => go.GetComponent<LuaData>();
    public static LuaData GetLuaLuaData(Component component) => component.GetComponent<LuaData>();
    public static VorqReferCollection GetVorqReferCollection(GameObject x) => x.GetComponent<VorqReferCollection>();
    public static VorqReferCollection GetVorqReferCollection(Component x) => x.GetComponent<VorqReferCollection>();

    /// <summary>The searches below and above pass over the component that asks.</summary>
    internal static List<ScriptTable> Find(IEnumerable<LuaMono> all, string name, Component asking = null) =>
        all.Where(m => m != asking && m.luaName == name).Select(m => m.luaComp).ToList();

    /// <summary>
    /// Without a name the first LuaMono decides, even if its luaComp is still null and a later one
    /// has a script object.
    /// </summary>
    public static ScriptTable GetLuaComp(GameObject x) => x.GetComponents<LuaMono>().Select(m => m.luaComp).FirstOrDefault();
    public static ScriptTable GetLuaComp(Component x) => GetLuaComp(x.gameObject);
    public static ScriptTable GetLuaComp(GameObject x, string name) => GetLuaComps(x, name).FirstOrDefault();
    public static ScriptTable GetLuaComp(Component x, string name) => GetLuaComp(x.gameObject, name);
    public static List<ScriptTable> GetLuaComps(GameObject x, string name) => Find(x.GetComponents<LuaMono>(), name);
    /// <summary>
    /// Goes through the object, so a LuaMono that asks here can find itself, unlike in LuaMono's
    /// own GetLuaComps.
    /// </summary>
    public static List<ScriptTable> GetLuaComps(Component x, string name) => GetLuaComps(x.gameObject, name);

    public static ScriptTable GetLuaCompInChildren(GameObject x, string name) => GetLuaCompsInChildren(x, name).FirstOrDefault();
    public static ScriptTable GetLuaCompInChildren(Component x, string name) => GetLuaCompsInChildren(x, name).FirstOrDefault();
    public static List<ScriptTable> GetLuaCompsInChildren(GameObject x, string name) => Find(x.GetComponentsInChildren<LuaMono>(), name);
    /// <summary>
    /// Hands x on as the one to skip. Only that component is left out, not others with the same
    /// name; if x is no LuaMono, nothing is.
    /// </summary>
    public static List<ScriptTable> GetLuaCompsInChildren(Component x, string name) => Find(x.GetComponentsInChildren<LuaMono>(), name, x);
    public static ScriptTable GetLuaCompInParent(GameObject x, string name) => GetLuaCompsInParent(x, name).FirstOrDefault();
    public static ScriptTable GetLuaCompInParent(Component x, string name) => GetLuaCompsInParent(x, name).FirstOrDefault();
    public static List<ScriptTable> GetLuaCompsInParent(GameObject x, string name) => Find(x.GetComponentsInParent<LuaMono>(), name);
    /// <summary>
    /// Skips x as the search below does, while the form for a GameObject has no asking component to
    /// skip.
    /// </summary>
    public static List<ScriptTable> GetLuaCompsInParent(Component x, string name) => Find(x.GetComponentsInParent<LuaMono>(), name, x);
}
