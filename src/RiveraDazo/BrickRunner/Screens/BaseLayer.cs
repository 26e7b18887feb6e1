/*
 * Gives a screen layer its LayerId on top of ShownLayer.
 */
namespace BrickRunnerEnter;

public class BaseLayer : RiveraDazo.Kits.ShownLayer
{
    public LayerId id;
}
