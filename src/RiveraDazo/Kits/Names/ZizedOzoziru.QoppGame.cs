// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace ZizedOzoziru.QoppGame;

public class LevelEnter : TestPanel;
