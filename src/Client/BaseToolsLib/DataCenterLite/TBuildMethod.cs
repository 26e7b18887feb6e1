namespace basetools.DataCenterLite;

/// <summary>Reads one field and writes it into the record table.</summary>
public delegate void TBuildMethod(string strFieldName, int iStaticArrayLen);
