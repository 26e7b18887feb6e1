namespace basetools.DataCenterLite;

/// <summary>Where the entries of one index lie, and how long each is.</summary>
public struct TDataIndexHead
{
    public uint dwStartByte, dwLen, dwKeyLen;
}
