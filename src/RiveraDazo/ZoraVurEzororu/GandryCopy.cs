/*
 * Answers for the kit where the level's root is and whether it has finished, both asked of the
 * running entry, and adds fixed settings.
 */
using RiveraDazo.Kits.Gandry;
using vusk;

namespace ZoraVurEzororu;

/// <summary>Where the managers of this game hang.</summary>
public class GandryCopy : IGandryCopy
{
    public static GameObject level => ZoraVurEzororuEnter.Instance.root;
    public static bool isGameOver => ZoraVurEzororuEnter.Instance.State() == GAME_STATE.FINISH;
    public static bool tellsMissingLevel => true;
    public static bool delaysOnlyActive => true;
    public static (float widestEnd, float usualFrom) shapes => (1.6f, 1.6f);
}
