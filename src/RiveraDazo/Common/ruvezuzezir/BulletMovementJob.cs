/*
 * Steps one position per index along its direction, in place: speed 20 for 0.5 seconds moves it 10
 * if the direction has length 1.
 */
namespace ruvezuzezir;

struct BulletMovementJob : IParallelJob
{
    public NativeArray<Vector3> Positions, Forwards;
    public NativeArray<float> Speed;
    public float DeltaTime;

    public readonly void Run(int index) => Positions[index] += Forwards[index] * Speed[index] * DeltaTime;
}
