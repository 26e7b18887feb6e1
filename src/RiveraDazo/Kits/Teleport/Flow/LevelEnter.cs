namespace RiveraDazo.Kits.Teleport;

/// <summary>On the root: hands the level on to its manager.</summary>
public class LevelEnter : Component
{
    /// <param name="levelObject">The level's own copy; none where the manager makes it.</param>
    public void Init(int levelId, Dictionary<string, Action> btnNames, GameObject levelObject = null) => GameManager.Instance.Init(levelId, btnNames, levelObject);
}
