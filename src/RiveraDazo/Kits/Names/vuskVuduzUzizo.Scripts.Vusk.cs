// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Scripts.Vusk;

public class LevelEnter : TestPanel;
