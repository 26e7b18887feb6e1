// What this game does in its own way.
using RiveraDazo.Kits;

namespace IslandVaz;

public class CsvUtil : CsvUtil<AllFields>;

public class PrefabPoolManager : PrefabPoolManager<PrefabPoolManager>
{
    protected override bool delaysOnObject => true;
}

