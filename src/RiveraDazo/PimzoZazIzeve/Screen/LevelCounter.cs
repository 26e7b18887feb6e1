/*
 * Writes the running level's number once at start, or the map progress's current level when no
 * LevelManager exists.
 */
namespace ZAZIzeves.Scripts;

/// <summary>Writes the level's number.</summary>
public class LevelCounter : Component
{
    public override void Start() =>
        GetComponent<Label>().text = (LevelManager.Instance != null ? LevelManager.Instance.levelNum : GameManager.Instance._mapProgressManager.CurrentLevel).ToString();
}
