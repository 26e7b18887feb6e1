// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace ThePuppyDeteclive;

public class LevelEnter : TestPanel;
