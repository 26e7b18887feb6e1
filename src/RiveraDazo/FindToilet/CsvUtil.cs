/*
 * Binds the generic CsvUtil to AllFields, so code in this namespace can use it without naming a
 * type argument.
 */
using RiveraDazo.Kits;

namespace FindToilet;

public class CsvUtil : CsvUtil<AllFields>;
