/*
 * Holds two plain integers, gold and score, which both start at 0.
 */
namespace WexloShadowTrick;

public class GameData
{
    public int gold, score;
}
