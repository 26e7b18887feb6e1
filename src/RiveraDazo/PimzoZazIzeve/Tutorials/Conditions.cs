namespace ZAZIzeves.Scripts.GUI;

/// <summary>How large a group must be, compared with a number.</summary>
public enum Conditions { Equals, MoreOrEquals, More, Less, LessOrEquals }
