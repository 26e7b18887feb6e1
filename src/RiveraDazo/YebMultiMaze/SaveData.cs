/*
 * Keeps the level number in memory only; YebMultiMazeEnter.EnterGame overwrites it with levelId.
 */
namespace YebMultiMaze;

/// <summary>The open level.</summary>
public class SaveData : SingletonMonoBehavior<SaveData>
{
    int m_level;

    public int Level { get => m_level; set => m_level = value; }
    public void AddLevel() => m_level++;
}
