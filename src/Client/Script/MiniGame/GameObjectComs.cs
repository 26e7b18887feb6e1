/*
 * Looks components up or adds them, on the object itself or on the one that Transform.Find reaches
 * by path; a path that leads nowhere gives null and adds nothing.
 */
namespace vusk.MiniGameBase;

/// <summary>Finds and adds components for scripts. Paths lead down from the object: "Panel/Button".</summary>
[ScriptSlots]
public static class GameObjectComs
{
    /// <summary>
    /// Only looks up, despite its name: nothing is added when the component is missing.
    /// </summary>
    public static Component RegisterCom(GameObject obj, Type type) => obj.GetComponent(type);

    public static Component RegisterCom(GameObject obj, Type type, string path)
    {
        Transform below = obj.transform.Find(path);
        return below == null ? null : below.GetComponent(type);
    }

    public static Component AddCom(GameObject obj, Type type) => obj.AddComponent(type);

    public static Component AddCom(GameObject obj, Type type, string path)
    {
        Transform below = obj.transform.Find(path);
        return below == null ? null : below.gameObject.AddComponent(type);
    }

    public static LuaContainer GetLuaContainer(GameObject obj) => obj.GetComponent<LuaContainer>();

    public static LuaContainer AddOrGetLuaContainer(GameObject obj)
    {
        LuaContainer container = GetLuaContainer(obj);
        // A second call gets the container that the first one added, so its bound script object
        // stays.
        return container != null ? container : obj.AddComponent<LuaContainer>();
    }
}
