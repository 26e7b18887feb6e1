/*
 * Closes the generic pool over itself and turns delaysOnObject on.
 */
using RiveraDazo.Kits;

namespace IslandVaz;

public class PrefabPoolManager : PrefabPoolManager<PrefabPoolManager>
{
    protected override bool delaysOnObject => true;
}
