namespace Engine;

/// <summary>What a ".tree" file says. Each <see cref="BehaviourTree"/> plays a copy of its own.</summary>
public sealed class TreePlan : EngineObject
{
    /// <summary>By name, with the value that each begins with: null for an object, a whole number or a real one.</summary>
    public readonly Dictionary<string, object> variables = new();
    public TreeNode root;
}
