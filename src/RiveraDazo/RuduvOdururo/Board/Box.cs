namespace RuduvOdururoEnter;

/// <summary>A place on the board: empty, a gift or a gun.</summary>
public class Box : Component;
