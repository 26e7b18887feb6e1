/// <summary>
/// Succeeds when Value exceeds Target; 3 against 3 fails.
/// </summary>
[Serializable]
public class JudgeNumberGreaterThan : JudgeNumber
{
    protected override bool Holds(int value, int target) => value > target;
}
