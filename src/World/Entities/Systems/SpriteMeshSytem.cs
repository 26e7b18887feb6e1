using Entities;

/// <summary>
/// Places the sprites of the map. A flat thing needs only a part of its matrix; the other entries carry how it looks, as
/// whole numbers that only the shader unpacks. (The name is fixed: scripts ask for it.)
/// </summary>
[RunAfter(typeof(LuaEntityTransformUpdate)), RunBefore(typeof(RenderMeshSystem))]
public class SpriteMeshSytem : SystemBase
{
    public override JobHandle ScheduleUpdate(JobHandle dependOn) =>
        MeshPlaces.Schedule(GetEntityManager().spriteMeshChunkList, static c => new PlaceJob { sprites = c.spriteRenderDataArr, localToWorldArr = c.localToWorldArr }, dependOn);

    struct PlaceJob : ITransformJob
    {
        public GpuSpriteRenderData[] sprites;
        public Matrix[] localToWorldArr;

        public readonly void Run(int index, ref TransformPose pose)
        {
            if (index < sprites.Length) Place(sprites[index], pose.localToWorld, out localToWorldArr[index]);
        }
    }

    internal static void Place(in GpuSpriteRenderData sprite, in Matrix localToWorld, out Matrix placed)
    {
        float unit = 1 / sprite.spritePixelsPerUnit;
        placed = localToWorld * Matrix.Pose(new Vector3(-sprite.spritePivot.x * unit, -sprite.spritePivot.y * unit, 0), Rotation.identity,
            new Vector3(sprite.spriteRectWidth * unit, sprite.spriteRectHeight * unit, 1));
        placed.m30 = EncodeColorToFloat(sprite.color);
        placed.m31 = EncodeSpriteMetadata(sprite);
        placed.m22 = EncodeRectXY(sprite);
        placed.m32 = EncodeTileSize(sprite.tileSize);
        placed.m33 = EncodeAnimationSpeed(sprite.animationSpeed);
    }

    static float Bits(uint word) => BitConverter.UInt32BitsToSingle(word);

    /// <summary>What is no number counts as too much.</summary>
    static uint Share(float value, float most, float steps) => (uint)((value <= most ? MathF.Max(value, 0) : most) * steps);

    public static float EncodeColorToFloat(Color c) => Bits((uint)(c.r * 255) << 24 | (uint)(c.g * 255) << 16 | (uint)(c.b * 255) << 8 | (uint)(c.a * 255));

    public static float EncodeRectXY(in GpuSpriteRenderData sprite) =>
        Bits(Share(sprite.spriteTextureRect.x / sprite.spriteTextureWidth, 1, 65535) << 16 | Share(sprite.spriteTextureRect.y / sprite.spriteTextureHeight, 1, 65535));

    public static float EncodeSpriteMetadata(in GpuSpriteRenderData sprite) =>
        Bits((uint)sprite.drawMode << 30 | (uint)sprite.flip.x << 29 | (uint)sprite.flip.y << 28
            | Share(sprite.spriteTextureRect.width / sprite.spriteTextureWidth, 1, 16383) << 14 | Share(sprite.spriteTextureRect.height / sprite.spriteTextureHeight, 1, 16383));

    // Kept: a height above 327.67 loses its upper bits.
    public static float EncodeTileSize(Vector2 size) => Bits(Share(size.x, 1000, 100) << 15 | (Share(size.y, 1000, 100) & 0x7FFF));

    public static float EncodeAnimationSpeed(Vector4 speed) =>
        Bits(Share(speed.x, 10, 12.7f) << 24 | Share(speed.y, 10, 12.7f) << 16 | Share(speed.z, 10, 12.7f) << 8 | Share(speed.w, 10, 12.7f));
}
