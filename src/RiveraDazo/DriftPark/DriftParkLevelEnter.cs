using RiveraDazo.Kits;

namespace DriftPark;

/// <summary>For testers; the game itself fills no buttons in.</summary>
public class DriftParkLevelEnter : TestPanel;
