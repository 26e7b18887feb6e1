// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace DrawBallWay;

public class CsvUtil : CsvUtil<PublicFields>;
