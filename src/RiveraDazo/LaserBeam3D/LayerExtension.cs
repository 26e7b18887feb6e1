/*
 * Tests a layer mask by its bit: layer 3 gives 1 << 3 = 8, so a mask of 12 (8 + 4) holds it.
 */
namespace LaserBeam3D;

static class LayerExtension
{
    public static bool Holds(this LayerMask layers, Component found) => (layers & (1 << found.gameObject.layer)) != 0;
}
