namespace RunAndShootEnter;

/// <summary>Puts the leaping scenery back for the next run.</summary>
public class SceneryCtrl : Component
{
    public static SceneryCtrl Instance;

    public SceneryItem[] itemList = [];

    public override void Awake() => Instance = this;

    public void ResetSceneryItemData()
    {
        foreach (SceneryItem item in itemList) item.InitData();
    }
}
