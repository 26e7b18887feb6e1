/// <summary>Turns one entry to the camera, at a size and offset that stay the same on the screen.</summary>
struct HubTransformJob(TransEntityChunk chunk, HudView view, bool cameraMoved) : ITransformJob
{
    readonly NativeArray<Vector3> positions = chunk.positions, scales = chunk.scales;
    readonly NativeArray<Vector2> offsets = chunk.screenOffset;
    readonly NativeArray<bool> canvas = chunk.canvas, dirtys = chunk.dirtys;

    public readonly void Run(int i, ref TransformPose pose)
    {
        if (!cameraMoved && !dirtys[i]) return;
        Vector3 place = positions[i];
        float height = view.HeightAt(place);
        Vector2 offset = view.Metres(offsets[i], height);
        pose.localScale = scales[i] * view.Scale(height, canvas[i]);
        pose.localPosition = new Vector3(place.x + offset.x, place.y + offset.y, place.z);
        pose.localRotation = view.rotation;
        dirtys[i] = false;
    }
}
