/*
 * Holds two bounds as given, without checking that min is below max.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

[Serializable]
public struct RangeFloat(float min, float max)
{
    public float min = min, max = max;
}
