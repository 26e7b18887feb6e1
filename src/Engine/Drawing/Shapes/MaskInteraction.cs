namespace Engine;

/// <summary>Where a sprite shows when there are sprite masks.</summary>
public enum MaskInteraction { None, Inside, Outside }
