/*
 * Lends byte buffers in queue nodes; Recycle takes the node by reference, so the caller's variable
 * can be cleared.
 */
namespace Ostrel.Base;

public interface IMemPool
{
    void Create();
    void Release();
    QueueNode<ByteData> Aloc(int nSize);
    void Recycle(ref QueueNode<ByteData> node);
    void SetMaxQueueSize(int nSize);
}
