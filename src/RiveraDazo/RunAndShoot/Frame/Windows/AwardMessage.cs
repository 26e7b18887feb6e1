namespace RunAndShootEnter;

/// <summary>What the award tip shows.</summary>
public class AwardMessage(int t, int i)
{
    public AwardType awardType = (AwardType)t;

    /// <summary>An amount, or the number of a thing.</summary>
    public int number = i;
}
