/*
 * Rebuilds the mesh of the graphic beside it as a frame of four rectangles around the hole.
 * LateUpdate works out the hole in local coordinates and asks for a new mesh only when it has
 * changed; ModifyMesh then reads it from cut. A default cut means no hole, and the mesh stays as
 * it was.
 */
namespace ZAZIzeves.Scripts.Popups;

/// <summary>Leaves a hole in the darkness beside it while the hole's object is switched on.</summary>
public class DarknessHole : MeshEffect
{
    public Rectangle hole;
    Rect cut;

    public override void LateUpdate()
    {
        Rect wanted = default;
        if (hole.gameObject.activeInHierarchy)
        {
            Vector3 middle = transform.InverseTransformPoint(hole.TransformPoint(hole.rect.center));
            wanted = new Rect((Vector2)middle - hole.rect.size / 2, hole.rect.size);
        }
        if (wanted == cut) return;
        cut = wanted;
        GetComponent<Graphic>().SetVerticesDirty();
    }

    public override void ModifyMesh(MeshBuffer mesh)
    {
        if (cut == default || mesh.vertexCount == 0) return;
        Color color = GetComponent<Graphic>().color;
        Rect all = ((Rectangle)transform).rect;
        mesh.Clear();
        // Left and right take the full height, the other two only the hole's width, so nothing
        // overlaps. With all from 0 to 100 and cut from 40 to 60 both ways, they are x 0-40, x
        // 60-100, and between them y 60-100 and y 0-40.
        Add(Rect.MinMax(all.xMin, all.yMin, cut.xMin, all.yMax));
        Add(Rect.MinMax(cut.xMax, all.yMin, all.xMax, all.yMax));
        Add(Rect.MinMax(cut.xMin, cut.yMax, cut.xMax, all.yMax));
        Add(Rect.MinMax(cut.xMin, all.yMin, cut.xMax, cut.yMin));

        void Add(Rect part)
        {
            // Indices count through the whole mesh: the second part starts at 4 and gets the
            // triangles 4, 5, 6 and 6, 7, 4.
            int first = mesh.vertexCount;
            mesh.AddVertex(new Vector3(part.xMin, part.yMin), color);
            mesh.AddVertex(new Vector3(part.xMin, part.yMax), color);
            mesh.AddVertex(new Vector3(part.xMax, part.yMax), color);
            mesh.AddVertex(new Vector3(part.xMax, part.yMin), color);
            mesh.AddTriangle(first, first + 1, first + 2);
            mesh.AddTriangle(first + 2, first + 3, first);
        }
    }
}
