namespace ZizedOzoziru.QoppGame;

/// <summary>How a target comes into view.</summary>
public enum ShowType { Show, ShowWithEffect, LeftJump, RightJump }
