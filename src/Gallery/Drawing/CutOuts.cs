/*
 * For each name Start takes a sprite from the atlas, makes an outlined one from the same part of
 * the texture, and reads back the mesh its renderer builds. Each triangle of that mesh becomes a
 * closed line. It all happens once, so lines would not follow a sprite changed later.
 */
namespace Gallery;

/// <summary>Sprites whose meshes follow their pictures, with the triangles drawn over them.</summary>
public sealed class CutOuts : Demo
{
    static readonly string[] names = ["star", "heart", "key", "hand", "sword", "gear", "flame", "clock", "ring", "question", "music", "shield"];

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        (camera.orthographic, camera.orthographicSize, camera.clearFlags, camera.backgroundColor) = (true, 9.6f, CameraClear.Color, Palette.Get("sky-light"));
        camera.transform.position = new Vector3(0, 0, -10);
        var atlas = Resources.Load<SpriteAtlas>("gallery/sprites");
        for (int i = 0; i < names.Length; i++)
        {
            Sprite plain = atlas.GetSprite(names[i]);
            var shown = new GameObject(names[i]).AddComponent<SpriteRenderer>();
            // Dividing the width by 3 as pixels per unit makes each sprite 3 units wide, whatever
            // its size: 96 pixels at 32 per unit. A new sprite leaves the atlas's own without the
            // outline.
            shown.sprite = new Sprite(plain.texture, plain.rect, plain.pivot, plain.rect.width / 3) { outlined = true };
            shown.transform.position = new Vector3(i % 3 * 3.4f - 3.4f, 6.4f - i / 3 * 4.2f, 0);
            Vector3[] points = shown.mesh.vertices;
            int[] corners = shown.mesh.triangles;
            // Three indices make one triangle, so k = 3 reads corners 3, 4 and 5. An edge between
            // two triangles is drawn twice.
            for (int k = 0; k < corners.Length; k += 3)
            {
                var line = new GameObject("triangle").AddComponent<LineRenderer>();
                line.transform.SetParent(shown.transform, false);
                (line.inWorld, line.closed, line.startWidth, line.endWidth, line.sortingOrder) = (false, true, 0.025f, 0.025f, 1);
                line.startColor = line.endColor = Palette.Get("ink");
                line.points.AddRange([points[corners[k]], points[corners[k + 1]], points[corners[k + 2]]]);
            }
        }
    }
}
