namespace Engine;

/// <summary>A line of a laid-out text.</summary>
/// <param name="first">Its first piece.</param>
/// <param name="end">The piece after its last.</param>
readonly record struct TextLine(int first, int end, float width, float height, float size);
