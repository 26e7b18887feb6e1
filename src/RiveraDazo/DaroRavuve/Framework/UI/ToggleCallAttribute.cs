namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Marks a method that a toggle calls. Nothing reads it.</summary>
public sealed class ToggleCallAttribute : Attribute;
