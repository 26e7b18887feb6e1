namespace Engine;

/// <summary>Shader values for everything that is drawn, where neither renderer nor material nor shader has its own.</summary>
public sealed class GlobalValues : ValueSetOwner;
