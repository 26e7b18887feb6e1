namespace Engine;

/// <summary>A character as one file of a font has it.</summary>
/// <param name="thickened">The file has no bold characters, so their lines are drawn thicker.</param>
readonly record struct FontGlyph(FontFile file, ushort number, bool thickened);
