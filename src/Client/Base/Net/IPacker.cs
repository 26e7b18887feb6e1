/*
 * Pairs packing from one byte array into another with unpacking that is given a pool, beside a
 * queue of received data.
 */
namespace Ostrel.Base;

public interface IPacker
{
    ThreadQueue<ByteData> RecvQueue { get; }
    int Pack(byte[] inData, int inOffset, int inLen, byte[] outData, int outOffset);
    int Unpack(byte[] inData, int inLen, MemPool pool);
}
