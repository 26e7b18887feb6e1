/*
 * Makes the cameras, lights and coloured bodies of the physics scenes. Box, Ball and their flat
 * versions pass through Draw, which makes the visible object, and then add the collider that fits
 * its shape. They return the object without a Body, so a caller that wants it to move adds one.
 */
namespace Gallery;

/// <summary>What the physics scenes stand on: a camera, a sun, and coloured bodies with colliders.</summary>
static class Stage
{
    public static void Light(Vector3 eye, Vector3 target)
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.position = eye;
        camera.transform.LookAt(target);
        var sun = new GameObject("sun").AddComponent<Light>();
        sun.transform.eulerAngles = new Vector3(50, -30, 0);
    }

    /// <summary>
    /// The mesh gets its size from localScale, so sizes set later on a collider are multiplied by
    /// it. Callers add the collider themselves.
    /// </summary>
    static GameObject Draw(string name, ShapeKind shape, string color, Vector3 at, Vector3 size)
    {
        var o = new GameObject(name);
        o.transform.position = at;
        o.transform.localScale = size;
        var drawn = o.AddComponent<MeshRenderer>();
        drawn.sharedMesh = Shapes.Get(shape);
        // A new material for each object, so that painting one leaves the others as they are.
        drawn.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
        return o;
    }

    public static GameObject Box(string name, string color, Vector3 at, Vector3 size)
    {
        GameObject box = Draw(name, ShapeKind.Cube, color, at, size);
        box.AddComponent<BoxCollider>();
        return box;
    }

    public static GameObject Ball(string name, string color, Vector3 at, float size)
    {
        GameObject ball = Draw(name, ShapeKind.Sphere, color, at, Vector3.one * size);
        ball.AddComponent<SphereCollider>();
        return ball;
    }

    /// <summary>Flat bodies, drawn as thick ones.</summary>
    public static GameObject FlatBox(string name, string color, Vector2 at, Vector2 size)
    {
        // The flat position becomes a point at depth 0; the depth of 0.5 is for the eye, as the
        // collider is two-dimensional.
        GameObject box = Draw(name, ShapeKind.Cube, color, at, new Vector3(size.x, size.y, 0.5f));
        box.AddComponent<BoxCollider2D>();
        return box;
    }

    public static GameObject FlatBall(string name, string color, Vector2 at, float size)
    {
        GameObject ball = Draw(name, ShapeKind.Sphere, color, at, Vector3.one * size);
        ball.AddComponent<CircleCollider2D>();
        return ball;
    }

    /// <summary>
    /// Needs an object with a MeshRenderer, which whatever comes from Draw has.
    /// </summary>
    public static void Paint(GameObject o, string color) => o.GetComponent<MeshRenderer>().material.color = Palette.Get(color);
}
