/// <summary>
/// Succeeds when Value is below Target; 3 against 3 fails.
/// </summary>
[Serializable]
public class JudgeNumberLessThan : JudgeNumber
{
    protected override bool Holds(int value, int target) => value < target;
}
