namespace vusk.Vantor;

/// <summary>Marks a soldier.</summary>
public class Soldier : Component;
