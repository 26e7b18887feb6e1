namespace RiveraDazo.ZadeDud;

/// <summary>The levels with ropes.</summary>
public class PRLevelMgr : FishLevelMgr;
