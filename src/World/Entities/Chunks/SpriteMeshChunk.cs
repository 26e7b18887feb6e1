namespace Entities;

/// <summary>Sprites that are drawn together. What each looks like travels in its matrix; see <see cref="SpriteMeshSytem"/>.</summary>
public class SpriteMeshChunk : MeshChunk
{
    /// <summary>One by one, from the lower left corner.</summary>
    public static readonly Mesh Quad = new()
    {
        name = "SpriteQuad",
        vertices = [new(1, 1, 0), new(1, 0, 0), new(0, 0, 0), new(0, 1, 0)],
        uv = [new(1, 1), new(1, 0), new(0, 0), new(0, 1)],
        triangles = [0, 1, 2, 2, 3, 0],
    };

    static Shader shader;

    public readonly Material material;
    public GpuSpriteRenderData[] spriteRenderDataArr = [];

    public SpriteMeshChunk(Texture texture)
    {
        if (shader == null) shader = Resources.Load<Shader>("effects/sprites");
        material = new Material(shader) { mainTexture = texture };
    }

    public override void SetCapacity(int newCapacity)
    {
        Array.Resize(ref spriteRenderDataArr, newCapacity);
        base.SetCapacity(newCapacity);
    }

    public override void RemoveAtSwapBack(int index)
    {
        spriteRenderDataArr[index] = spriteRenderDataArr[count - 1];
        base.RemoveAtSwapBack(index);
    }
}
