namespace Ostrel.Base;

/// <summary>Datagrams hold whole messages, so there is nothing to pack.</summary>
[ScriptSlots]
public class UDPPacker : IPacker
{
    public ThreadQueue<ByteData> RecvQueue => null;
    public virtual int Pack(byte[] inData, int inOffset, int inLen, byte[] outData, int outOffset) => 0;
    public virtual int Unpack(byte[] inData, int inLen, MemPool pool) => 0;
}
