namespace ruvezuzezir;

/// <summary>Marks the scene object that a layout of plants was made on. It does nothing in the game.</summary>
/// <remarks>What else such layouts are made with, sampling and views of their detail, belongs to the editor: no template or script names it.</remarks>
public class VegetationExporter : Component;
