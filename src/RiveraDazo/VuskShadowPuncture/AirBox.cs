namespace VuskShadowPuncture;

/// <summary>Marks a box that guards must not fall into; they themselves know it by its name.</summary>
public class AirBox : Component;
