namespace DrawPunchEnter;

/// <summary>Figures that call for a special blow.</summary>
public enum DrawType { None, Circle, Triangle, TriangleDown }
