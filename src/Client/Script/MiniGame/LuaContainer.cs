namespace vusk.MiniGameBase;

/// <summary>Passes the calls of a component on to an object of the scripts.</summary>
[ScriptSlots]
public class LuaContainer : Component
{
    public ILuaGameObject luaGameObject;

    public void BindLuaGameObject(ILuaGameObject obj) => luaGameObject = obj;

    public override void OnEnable() => luaGameObject?.OnEnable();
    public override void Update() => luaGameObject?.Update();
    public override void FixedUpdate() => luaGameObject?.FixedUpdate();
    public override void LateUpdate() => luaGameObject?.LateUpdate();

    // The scripts may be gone already when objects end, so what fails from here on is not told.
    public override void OnDisable()
    {
        try { luaGameObject?.OnDisable(); }
        catch (Exception) { }
    }

    public override void OnDestroy()
    {
        try { luaGameObject?.OnDestroy(); }
        catch (Exception) { }
        luaGameObject = null;
    }
}
