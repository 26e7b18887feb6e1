/*
 * Names the one table to load, which fills RefChance.cacheMap.
 */
using System.Collections;

namespace LastPiecesEnter;

public partial class RefDataMgr
{
    protected override IEnumerable<IEnumerator> tables => [Co_LoadGeneric(RefChance.cacheMap)];
}
