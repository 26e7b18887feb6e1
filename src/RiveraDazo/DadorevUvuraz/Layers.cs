/*
 * Mask turns a layer's number into the bit that raycasts filter by: 12 gives 4096.
 */
namespace DadorevUvurazEnter;

static class Layers
{
    public const int Free = 0, Bubbles = 12, Cells = 13, Borders = 14;

    public static int Mask(int layer) => 1 << layer;
}
