namespace Ostrel.Base;

/// <summary>A byte buffer and how much of it is in use.</summary>
[ScriptSlots]
public class ByteData
{
    public byte[] data;
    public int nLen;
}
