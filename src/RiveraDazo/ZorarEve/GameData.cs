/*
 * Holds two whole numbers, zero at first, in a serializable object.
 */
namespace ZorarEve;

[Serializable]
public class GameData
{
    public int gold, score;
}
