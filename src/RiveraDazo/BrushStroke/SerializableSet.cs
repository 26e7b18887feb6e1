/*
 * Carries the levels as one asset, with an empty array by default.
 */
namespace BrushStrokeEnter;

/// <summary>All levels.</summary>
public class SerializableSet : DataAsset
{
    public MapSheet[] Maps = [];
}
