namespace ruvezuzezir;

/// <summary>Marks the scene object that a layout of plants was made on. It does nothing in the game.</summary>
public class VegetationExporter : Component;
