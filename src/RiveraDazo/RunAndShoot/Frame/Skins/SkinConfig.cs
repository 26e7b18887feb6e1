namespace RunAndShootEnter;

/// <summary>An empty place among the tables.</summary>
public class SkinConfig : DataAsset;
