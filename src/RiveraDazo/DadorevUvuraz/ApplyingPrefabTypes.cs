namespace DadorevUvurazEnter;

/// <summary>Where a kind's decoration goes: in place of the picture, over it, or behind it.</summary>
public enum ApplyingPrefabTypes { Replace, Apply, Behind }
