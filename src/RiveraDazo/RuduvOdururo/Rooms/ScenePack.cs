namespace RuduvOdururoEnter;

/// <summary>The rooms to build.</summary>
public class ScenePack : Component
{
    public static ScenePack _instance;

    public override void Awake() => _instance = this;

    public void TakeLook() { }
    public void CloseLook() { }
}
