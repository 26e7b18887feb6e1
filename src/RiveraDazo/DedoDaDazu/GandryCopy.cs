/*
 * Gives the pooling kit this game's root object and end of play, both read afresh from
 * DedoDaDazuEnter on each access.
 */
using RiveraDazo.Kits.Gandry;
using vusk;

namespace DedoDaDazu;

/// <summary>Where the managers of this game hang.</summary>
public class GandryCopy : IGandryCopy
{
    public static GameObject level => DedoDaDazuEnter.Instance.root;
    public static bool isGameOver => DedoDaDazuEnter.Instance.State() == GAME_STATE.FINISH;
    public static bool readsTruthValues => true;
    public static bool tellsWrongNames => false;
}
