namespace PimzoParkingMaster;

/// <summary>All levels, in their order.</summary>
public class LevelAssets : Component
{
    public GameObject[] levels;
}
