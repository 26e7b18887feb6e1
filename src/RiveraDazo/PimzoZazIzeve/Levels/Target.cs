using ZAZIzeves.Scripts.Targets;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>A goal of a level: a kind, and how many of each of its sprites.</summary>
[Serializable]
public class Target
{
    public int index;
    public TargetScriptable target;
    public CountArray count = new();
}
