/// <summary>How large the picture is. Kept: the middle one is the smallest.</summary>
public enum eResolution { Low, Medium, Src }
