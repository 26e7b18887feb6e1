/*
 * Lists the table loads, each given its class's cacheMap: RefUnits, then RefSkin.
 */
using System.Collections;

namespace StackLadderEnter;

public partial class RefDataMgr
{
    protected override IEnumerable<IEnumerator> tables => [Co_LoadGeneric(RefUnits.cacheMap), Co_LoadGeneric(RefSkin.cacheMap)];
}
