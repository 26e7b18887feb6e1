/*
 * Queues a side's resting balls, oldest out first; Dequeue throws when empty, so ask Count before.
 */
namespace PinBall;

public class BallPool
{
    readonly Queue<Transform> pool = new();

    public int Count => pool.Count;
    public Transform Dequeue() => pool.Dequeue();
    public void Enqueue(Transform ball) => pool.Enqueue(ball);
    public void Clear() => pool.Clear();
}
