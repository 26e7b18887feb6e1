// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace YebMultiMaze;

public class CsvUtil : CsvUtil<PublicFields>;

public class LevelEnter : TestPanel;

public interface IStatic : RiveraDazo.Kits.IStatic;

public class StaticPool : StaticPoolComponent<StaticPool>;
