// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace LaserBeam3D;

public class LaserBeam3DLevelEnter : TestPanel;
