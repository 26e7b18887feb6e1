namespace Ostrel.Base;

/// <summary>Many threads push; one thread switches and then pops without a lock. To keep the order it empties its side first.</summary>
public class SwitchQueue<T>(int capcity = 16)
{
    readonly object gate = new();
    Queue<T> mConsumeQueue = new(capcity), mProduceQueue = new(capcity);

    public void Push(T obj) { lock (gate) mProduceQueue.Enqueue(obj); }
    public T Pop() => mConsumeQueue.Dequeue();
    public bool Empty() => mConsumeQueue.Count == 0;
    public void Switch() { lock (gate) (mConsumeQueue, mProduceQueue) = (mProduceQueue, mConsumeQueue); }

    public void Clear()
    {
        lock (gate)
        {
            mConsumeQueue.Clear();
            mProduceQueue.Clear();
        }
    }
}
