/*
 * Makes resource scripts and data centers; a center is initialised with this library before the
 * caller gets it.
 */
using basetools.DataCenterLite;

namespace basetools;

public class CBaseToolsLib : IBaseToolsLib
{
    public IResScript2 CreateResScript(uint dwStartID = 0) => new CResScript2(dwStartID);
    public IDataCenterLite CreateDataCenter()
    {
        var center = new CDataCenterLite();
        center.Init(this);
        return center;
    }
}
