namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Marks a method that a button calls. Nothing reads it.</summary>
public sealed class ButtonCallAttribute : Attribute;
