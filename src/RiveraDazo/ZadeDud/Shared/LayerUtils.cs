/*
 * Keeps the layer numbers in one place and builds from them the masks that physics queries take. A
 * mask has one bit for each layer, so several layers are joined with |.
 */
namespace RiveraDazo.ZadeDud.Utilities;

/// <summary>Layers, mostly as masks. Each game has its own things on them.</summary>
public static class LayerUtils
{
    const int Field = 12, Fish = 13, Detectors = 14, Enemies = 16;

    public static int GetNodeLayerMask() => 1 << Field;
    /// <summary>
    /// Bits 13 and 14 together: 8192 + 16384 = 24576.
    /// </summary>
    public static int GetDetectPathLayerMask() => 1 << Fish | 1 << Detectors;
    public static int GetGroundLayerMask() => 1 << Fish;
    public static int GetEnemyLayerMask() => 1 << Enemies;
    public static int GetFD_Bubble_FishMask() => 1 << Fish;
    public static int GetFD_Bubble_BubbleMask() => 1 << Field;
    public static int GetFD_PullRope_PlayerMask() => 1 << Detectors;
    public static int GetEnemyAOELayerMask() => 1 << Fish | 1 << Enemies;
    public static int GetForceAOELayerMask() => 1 << Fish | 1 << Enemies;

    // Numbers of layers, no masks.
    public static int GetEnemyHitBoxLayer() => Enemies;
    /// <summary>
    /// Gives 13 itself, for places that want a layer's number; as a mask it would mean layers 0, 2
    /// and 3.
    /// </summary>
    public static int GetForceHitBoxLayer() => Fish;
}
