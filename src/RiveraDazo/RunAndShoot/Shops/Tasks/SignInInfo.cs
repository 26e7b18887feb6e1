namespace RunAndShootEnter;

[Serializable]
public class SignInInfo : IRow<SignInInfo>
{
    /// <summary>The day, from 1.</summary>
    public int index;
    public AwardType awardType = AwardType.Gold;

    /// <summary>An amount, or the number of a thing.</summary>
    public int number;

    public int key => index;

    public static SignInInfo Parse(List<string> cells) => new() { index = int.Parse(cells[0]), awardType = (AwardType)int.Parse(cells[1]), number = int.Parse(cells[2]) };
}
