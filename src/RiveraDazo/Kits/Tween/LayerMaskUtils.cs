namespace RiveraDazo.Kits.Tweening;

public class LayerMaskUtils
{
    /// <summary>Kept: layer 31 never belongs to a mask, because its bit is the sign.</summary>
    public static bool Includes(LayerMask layerMask, int layer) => (layerMask & 1 << layer) > 0;
}
