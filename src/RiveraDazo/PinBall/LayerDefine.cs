/*
 * Looks up layer numbers by name once; a mask needs them shifted, as in 1 << LAYER_FLAP.
 */
namespace PinBall;

public static class LayerDefine
{
    public static readonly int LAYER_FLAP = LayerMask.NameToLayer("L12"), LAYER_PUSH_PLATE = LayerMask.NameToLayer("L13"),
        LAYER_OBSTACLE = LayerMask.NameToLayer("L14"), LAYER_BALL = LayerMask.NameToLayer("L15");
}
