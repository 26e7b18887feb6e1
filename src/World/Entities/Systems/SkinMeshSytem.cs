using Entities;

/// <summary>Finds out where the skinned meshes of the map stand. (The name is fixed: scripts ask for it.)</summary>
[RunAfter(typeof(LuaEntityTransformUpdate)), RunBefore(typeof(RenderMeshSystem))]
public class SkinMeshSytem : SystemBase
{
    public override JobHandle ScheduleUpdate(JobHandle dependOn) =>
        MeshPlaces.Schedule(GetEntityManager().skinMeshChunkList, static c => new TransformAccessJob { localToWorldArr = c.localToWorldArr }, dependOn);

    struct TransformAccessJob : ITransformJob
    {
        public Matrix[] localToWorldArr;

        public readonly void Run(int index, ref TransformPose pose) => localToWorldArr[index] = pose.localToWorld;
    }
}
