/*
 * Takes all its behaviour from TestPanel and adds none of its own.
 */
using RiveraDazo.Kits;

namespace LaserBeam3D;

public class LaserBeam3DLevelEnter : TestPanel;
