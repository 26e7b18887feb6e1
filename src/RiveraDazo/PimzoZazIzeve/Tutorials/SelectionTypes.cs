namespace ZAZIzeves.Scripts.GUI;

/// <summary>What a window of a tutorial points to.</summary>
public enum SelectionTypes { SelectMatch, SelectBonus, SelectAllBlocks, SelectBlock, DontSelectBlocks, SelectRow, SelectColumn }
