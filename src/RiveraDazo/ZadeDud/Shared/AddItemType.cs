namespace RiveraDazo.ZadeDud;

/// <summary>What a number does to that of the fish.</summary>
public enum AddItemType { Add, Multiply, None }
