using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>For testers; the game itself fills no buttons in.</summary>
public class BokraXueRenLevelEnter : TestPanel;
