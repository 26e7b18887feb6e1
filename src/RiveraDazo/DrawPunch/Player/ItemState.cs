namespace DrawPunchEnter;

/// <summary>Free, or in use.</summary>
public enum ItemState { None, Use }
