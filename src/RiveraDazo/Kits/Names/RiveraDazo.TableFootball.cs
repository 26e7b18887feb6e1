// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace RiveraDazo.TableFootball;

public class CsvUtil : CsvUtil<PublicFields>;
