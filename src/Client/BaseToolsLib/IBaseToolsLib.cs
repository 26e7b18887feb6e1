using basetools.DataCenterLite;

namespace basetools;

/// <summary>The entry of the data-table library.</summary>
public interface IBaseToolsLib
{
    IResScript2 CreateResScript(uint dwStartID = 0);
    IDataCenterLite CreateDataCenter();
}
