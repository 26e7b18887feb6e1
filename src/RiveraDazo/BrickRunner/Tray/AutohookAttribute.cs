namespace BrickRunnerEnter;

/// <summary>For editors: what a field is to be filled with.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AutohookAttribute(HookType hookType = HookType.Component, string prefabPath = "", string targetName = "") : Attribute
{
    public HookType hookType { get; } = hookType;
    public string prefabPath { get; } = prefabPath;
    public string targetName { get; } = targetName;
}
