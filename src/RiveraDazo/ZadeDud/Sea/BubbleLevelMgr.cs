namespace RiveraDazo.ZadeDud;

/// <summary>The levels of the sea.</summary>
public class BubbleLevelMgr : FishLevelMgr;
