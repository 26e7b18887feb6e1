namespace vusk.MiniGameBase;

/// <summary>What a <see cref="LuaContainer"/> calls; a script table with these functions will do.</summary>
public interface ILuaGameObject
{
    void OnEnable();
    void OnDisable();
    void Update();
    void FixedUpdate();
    void LateUpdate();
    void OnDestroy();
}
