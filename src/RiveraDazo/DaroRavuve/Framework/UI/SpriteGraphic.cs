/*
 * Builds one mesh from a list of placed pictures, textured from the atlas. Show takes the list and
 * marks the graphic dirty; OnPopulateMesh later reads it and writes the vertex numbers back into
 * each picture.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Draws the pictures of the text above it.</summary>
public class SpriteGraphic : Graphic
{
    public SceneUiAtlas m_spriteAsset;
    List<InlineSpriteInfor> pictures = new();

    public override Texture mainTexture => m_spriteAsset != null ? m_spriteAsset.mainTexture : null;

    /// <summary>The pictures lie where the text says.</summary>
    public override void OnRectangleChanged() { }

    public void Show(List<InlineSpriteInfor> pictures)
    {
        // The list itself is kept, not a copy, so a change made to it afterwards shows in the next
        // build.
        this.pictures = pictures;
        SetVerticesDirty();
        SetMaterialDirty();
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        for (int i = 0; i < pictures.Count; i++)
        {
            InlineSpriteInfor picture = pictures[i];
            int first = 4 * i;
            for (int k = 0; k < 4; k++) mesh.AddVertex(picture.vertices[k], color, new Vector4(picture.uv[k].x, picture.uv[k].y, 0, 0));
            // Corners 0 and 1 are the diagonal that both triangles share. The second picture has
            // first = 4 and gets 4, 5, 6 and 5, 4, 7.
            picture.triangles = [first, first + 1, first + 2, first + 1, first, first + 3];
            mesh.AddTriangle(first, first + 1, first + 2);
            mesh.AddTriangle(first + 1, first, first + 3);
        }
    }
}
