namespace ZAZIzeves.Scripts;

/// <summary>Gives a game template the number of its level.</summary>
public class LevelID : Component
{
    public int ID = 1;
    public GameObject prefab;

    public override void Awake()
    {
        if (prefab != null) prefab.GetComponentInChildren<LevelManager>(inactiveToo: true).levelNum = ID;
    }
}
