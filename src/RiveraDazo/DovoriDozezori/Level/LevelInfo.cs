/*
 * Holds what limits a level, found by its id as text.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class LevelInfo
{
    public string id;

    /// <summary>Seconds.</summary>
    public int allTime;
    public int steps;
}
