namespace RiveraDazo.ZadeDud;

/// <summary>A pickup has done its work.</summary>
public record struct ItemMsgPackage(int totalNum, ItemType type);
