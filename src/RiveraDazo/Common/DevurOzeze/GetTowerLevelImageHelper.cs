namespace vusk.DevurOzeze;

public class GetTowerLevelImageHelper : Component
{
    /// <summary>One for each level of a tower.</summary>
    public List<Sprite> LvImageList = new();
}
