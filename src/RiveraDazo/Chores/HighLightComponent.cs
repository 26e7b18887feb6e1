namespace Chores;

/// <summary>Marks what shines, for templates.</summary>
public class HighLightComponent : Component;
