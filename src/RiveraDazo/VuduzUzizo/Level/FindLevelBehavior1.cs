namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>The same without marks: a hint shows nothing.</summary>
public class FindLevelBehavior1 : FindLevelBehavior0
{
    protected override bool hasMarks => false;
}
