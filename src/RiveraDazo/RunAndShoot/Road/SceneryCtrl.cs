namespace RunAndShootEnter;

/// <summary>Scenery that leaps ahead of him.</summary>
public class SceneryCtrl : Component
{
    public static SceneryCtrl Instance;

    public override void Awake() => Instance = this;

    public void ResetSceneryItemData() { }
}
