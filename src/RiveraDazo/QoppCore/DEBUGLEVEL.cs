namespace ZizedOzoziru.QoppCore;

/// <summary>The least that is logged.</summary>
public enum DEBUGLEVEL { DEBUG, INFO, WARNING, ERROR, NOLOG }
