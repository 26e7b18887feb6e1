namespace RunAndShootEnter;

/// <summary>A line of the award tip.</summary>
public class AwardTypeItem : Component
{
    public AwardType awardType = AwardType.Gold;
}
