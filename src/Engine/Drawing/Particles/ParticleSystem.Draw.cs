/*
 * Turns the living particles, the first count entries of alive, into draw items and works out the
 * box around them. Draw picks one of two ways: DrawMeshes adds an item for each particle, while
 * DrawPictures builds one mesh of quads for the camera at hand. Both take the particle's age as a
 * share of its lifetime to look up size and colour. Positions may be in the world or in the
 * system's own space, and placement brings either into the world.
 */
namespace Engine;

public sealed partial class ParticleSystem
{
    readonly CameraMeshes meshes = new();
    Bounds boxOfAll;
    /// <summary>
    /// Code that moves, adds or removes particles must set this to false, or bounds goes on
    /// returning the old box.
    /// </summary>
    bool boxed;

    public override Bounds bounds
    {
        get
        {
            if (!boxed)
            {
                boxOfAll = Box();
                boxed = true;
            }
            // A local box is kept untransformed, so a moving object needs no new pass over its
            // particles.
            return inWorld ? boxOfAll : boxOfAll.Transformed(transform.localToWorld);
        }
    }

    Bounds Box()
    {
        if (count == 0) return new Bounds(inWorld ? transform.position : Vector3.zero, Vector3.zero);
        Vector3 min = alive[0].position, max = min;
        float reach = 0;
        for (int i = 0; i < count; i++)
        {
            ref Particle p = ref alive[i];
            min = Vector3.Min(min, p.position);
            max = Vector3.Max(max, p.position);
            // Positions alone leave out the pictures' extent, so the largest size, plus the streak
            // of stretched ones, widens the box.
            reach = MathF.Max(reach, p.size + (look == ParticleLook.Stretched ? p.velocity.magnitude * stretch : 0));
        }
        var box = Bounds.MinMax(min, max);
        box.Expand(reach * 1.5f);
        return box;
    }

    protected override Material defaultMaterial => look == ParticleLook.Mesh ? null : SpriteMaterials.Material(sprite);

    protected internal override void Draw(DrawCollector into)
    {
        if (count == 0 || drawnMaterial == null) return;
        Matrix placement = inWorld ? Matrix.identity : transform.localToWorld;
        Vector3 scale = transform.lossyScale;
        // The largest scale without its sign: (1, -3, 2) gives 3, so particles keep their
        // proportions and are not mirrored.
        float grow = MathF.Max(MathF.Abs(scale.x), MathF.Max(MathF.Abs(scale.y), MathF.Abs(scale.z)));
        if (look == ParticleLook.Mesh) DrawMeshes(into, placement, grow);
        else DrawPictures(into, placement, grow);
    }

    void DrawMeshes(DrawCollector into, in Matrix placement, float grow)
    {
        Mesh shown = mesh == null ? Shapes.Get(ShapeKind.Cube) : mesh;
        for (int i = 0; i < count; i++)
        {
            ref Particle p = ref alive[i];
            float share = p.age / p.lifetime;
            // Each tumbles around an axis of its own.
            var axis = new Vector3((p.chance & 255) - 127.5f, (p.chance >> 8 & 255) - 127.5f, (p.chance >> 16 & 255) - 127.5f);
            // A byte less 127.5 is never 0 but at least 0.5 away from it, so the axis always has a
            // direction to normalise.
            Matrix pose = Matrix.Pose(placement.MultiplyPoint3x4(p.position), Rotation.AngleAxis(p.turn, axis.normalized), Vector3.one * (p.size * SizeAt(share) * grow));
            into.Add(new DrawItem { renderer = this, mesh = shown, material = drawnMaterial, placement = pose, tint = (Color)p.color * colorOverLife.Evaluate(share) });
        }
    }

    void DrawPictures(DrawCollector into, in Matrix placement, float grow)
    {
        Rotation view = look == ParticleLook.Flat ? transform.rotation : into.camera == null ? Rotation.identity : into.camera.transform.rotation;
        Vector3 right = view * Vector3.right, up = view * Vector3.up, forward = view * Vector3.forward;
        // The corners depend on the camera's rotation, so cameras cannot share one mesh.
        LiveMesh quads = meshes.For(into.camera);
        quads.Begin(count * 4, count * 2);
        for (int i = 0; i < count; i++)
        {
            ref Particle p = ref alive[i];
            float share = p.age / p.lifetime, half = p.size * SizeAt(share) * grow / 2;
            Vector3 at = placement.MultiplyPoint3x4(p.position), x, y;
            if (look == ParticleLook.Stretched)
            {
                Vector3 way = placement.MultiplyVector(p.velocity), along = Vector3.ProjectOnPlane(way, forward).normalized;
                // A particle that flies straight along the view has no direction on the picture
                // plane; without a substitute its quad would collapse.
                if (along == Vector3.zero) along = up;
                x = Vector3.Cross(along, forward) * half;
                // Size 1, speed 4 and stretch 0.1 give 0.5 + 0.2 = 0.7 to each side, a picture 1
                // wide and 1.4 long.
                y = along * (half + way.magnitude * stretch / 2);
            }
            else
            {
                (float sin, float cos) = MathF.SinCos(p.turn * Maths.ToRadians);
                // Turns both half sides in the picture's plane: at 90 degrees x points along up
                // and y against right.
                x = (right * cos + up * sin) * half;
                y = (up * cos - right * sin) * half;
            }
            Color32 color = (Color)p.color * colorOverLife.Evaluate(share);
            Rect uv = PictureAt(share);
            quads.Quad(
                quads.Point(at - x - y, uv.xMin, uv.yMin, color), quads.Point(at - x + y, uv.xMin, uv.yMax, color),
                quads.Point(at + x + y, uv.xMax, uv.yMax, color), quads.Point(at + x - y, uv.xMax, uv.yMin, color));
        }
        // The points are in world space already, hence the identity; the placement here would move
        // them twice.
        into.Add(this, quads.End(bounds), 0, drawnMaterial, Matrix.identity, SpriteMaterials.BlockOf(this, sprite));
    }

    float SizeAt(float share) => sizeOverLife.length == 0 ? 1 : sizeOverLife.Evaluate(share);

    /// <summary>The part of the texture that a particle of this age shows; the first picture of a sheet is its upper left.</summary>
    Rect PictureAt(float share)
    {
        Rect all = sprite == null ? new Rect(0, 0, 1, 1) : sprite.uv;
        int pictures = Math.Max(1, sheet.x * sheet.y);
        // A sheet of 0 by 0 also counts as one picture and leaves here, before the divisions by
        // its sides.
        if (pictures == 1) return all;
        // The remainder wraps further rounds, and a share of exactly 1, back to the start. A sheet
        // of 4 by 2 with one round at share 0.6 gives 4.8, so picture 4.
        int now = (int)(share * sheetRounds * pictures) % pictures;
        float width = all.width / sheet.x, height = all.height / sheet.y;
        // Rows count down from the top while y grows upwards. Picture 4 of a 4 by 2 sheet is
        // column 0, row 1, so its lower edge is yMax - 2 * height.
        return new Rect(all.x + now % sheet.x * width, all.yMax - (now / sheet.x + 1) * height, width, height);
    }
}
