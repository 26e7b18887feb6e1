/*
 * Replaces the board's target list with what TargetSprite.Of gives for a level.
 */
using ZAZIzeves.Scripts.Targets;

namespace ZAZIzeves.Scripts.LevelHandle;

public partial class Field
{
    public void PrepareTargets(Level level)
    {
        targets.Clear();
        targets.AddRange(TargetSprite.Of(level));
    }
}
