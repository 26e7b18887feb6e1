namespace Engine;

/// <summary>What drawn pixels do to the stencil, with the numbers that materials keep.</summary>
public enum StencilOperation { Keep = 0, Zero = 1, Replace = 2 }
