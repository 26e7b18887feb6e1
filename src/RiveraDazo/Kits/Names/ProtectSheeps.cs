// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace ProtectSheeps;

public class CsvUtil : CsvUtil<PublicFields>;
