// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace YebEscapeAscension;

public class PrefabPoolManager : PrefabPoolManager<PrefabPoolManager>;
