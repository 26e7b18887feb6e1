/*
 * Adds only a LayerId to the kit's layer; UIManager itself looks layers up by class.
 */
namespace DovoriDozezoriEnter;

public class BaseLayer : RiveraDazo.Kits.ShownLayer
{
    public LayerId id;
}
