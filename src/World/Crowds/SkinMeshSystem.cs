/*
 * Brings each unit's transform and its animator's pose together in one matrix, then hands these
 * matrices to UnitDrawing. Schedule chains two jobs: the first reads the transforms into a
 * temporary array, the second copies them from there into the rows of meshes. Draw reads the same
 * rows and waits for nothing itself, so the handle that Schedule returns has to be completed
 * before it.
 */
namespace GPUAnimationBaker.Engine;

/// <summary>Places and draws the meshes of units that live in an <see cref="EntityWorld"/>.</summary>
public sealed unsafe class SkinMeshSystem
{
    internal struct Row
    {
        public Mesh mesh;
        public int part, layer;
        public Material material;
        public TransformAccessEntity place;

        /// <summary>The animator that poses it.</summary>
        public Entity parent;

        /// <summary>Where it stands; the lowest row is its animator's, for the shader.</summary>
        public Matrix localToWorld;
    }

    internal readonly EntityTable<Row> meshes = new();
    readonly UnitDrawing units = new();

    public TransformAccessChunk transformAccessChunk { get; } = TransformAccessChunk.Create(64);

    struct SkinMeshUpdateJob : IParallelJob, IDisposable
    {
        public EntityTable<Row> meshes;
        public EntityTable<GpuAnimatorSystem.Row> animators;
        public NativeArray<Matrix> accessLocalToWorlds;
        public (int place, int version)* entityToArrayIndices;

        public readonly void Run(int index)
        {
            ref Row row = ref meshes.slots[index].row;
            (int place, int version) = entityToArrayIndices[row.place.Index];
            // A row whose place or animator is gone keeps its last matrix.
            if (version != row.place.Version || !animators.Has(row.parent)) return;
            row.localToWorld = accessLocalToWorlds.pointer[place];
            // Comes after the whole matrix is copied, which would otherwise wipe the pose. A pose
            // of (1, 0.25, 12, 0) ends up in m30 to m33.
            Vector4 shown = animators[row.parent].shown;
            (row.localToWorld.m30, row.localToWorld.m31, row.localToWorld.m32, row.localToWorld.m33) = (shown.x, shown.y, shown.z, shown.w);
        }

        public readonly void Dispose() => accessLocalToWorlds.Dispose();
    }

    internal JobHandle Schedule(GpuAnimatorSystem animators, JobHandle after)
    {
        var places = new NativeArray<Matrix>(transformAccessChunk.Count);
        JobHandle placed = transformAccessChunk.transformAccessArray.Schedule(new TransformAccessMatrixJob { localToWorlds = places.pointer }, after);
        return Jobs.Schedule(new SkinMeshUpdateJob { meshes = meshes, animators = animators.animators, accessLocalToWorlds = places, entityToArrayIndices = transformAccessChunk.GetEntityToArrayIndices() },
            meshes.slots.Length, 128, placed);
    }

    internal void Draw()
    {
        foreach (ref EntityTable<Row>.Slot slot in meshes.slots)
        {
            ref Row row = ref slot.row;
            // GetRow(3) takes the pose out again; Add resets that row to 0, 0, 0, 1 in its own
            // copy.
            if (slot.isOn) units.Add(row.mesh, row.part, row.material, row.layer, row.localToWorld, row.localToWorld.GetRow(3));
        }
        units.Draw();
    }
}
