namespace Engine;

/// <summary>When a pixel passes the stencil, with the numbers that materials keep.</summary>
public enum StencilCompare { Never = 1, Less, Equal, LessEqual, Greater, NotEqual, GreaterEqual, Always }
