namespace Ostrel.Base;

/// <summary>A piece of a body, at the start of a buffer that is valid only during the call.</summary>
[ScriptSlots]
public class VelderWebRequestReceiveArgs(byte[] data, int length) : EventArgs
{
    public byte[] data = data;
    public int length = length;
}
