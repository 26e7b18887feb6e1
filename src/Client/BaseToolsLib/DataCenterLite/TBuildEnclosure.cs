namespace basetools.DataCenterLite;

/// <summary>One step of building a record.</summary>
public struct TBuildEnclosure
{
    public string strFieldName;
    public int iStaticArrayLen;
    public TBuildMethod fnValueBuilder;
}
