/*
 * Binds the generic CSV reader to AllFields, so callers need not.
 */
using RiveraDazo.Kits;

namespace IslandVaz;

public class CsvUtil : CsvUtil<AllFields>;
