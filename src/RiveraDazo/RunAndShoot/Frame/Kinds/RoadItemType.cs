namespace RunAndShootEnter;

/// <summary>How hard a segment is. (The names are fixed.)</summary>
public enum RoadItemType { Normal, Middle = 5, Hight = 10, Guide = 1000 }
