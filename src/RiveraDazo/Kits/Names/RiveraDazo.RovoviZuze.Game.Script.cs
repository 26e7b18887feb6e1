// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace RiveraDazo.RovoviZuze.Game.Script;

public class LevelEnter : TestPanel;
