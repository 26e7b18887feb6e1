/*
 * Builds a still scene of five particle emitters, two drawn lines and a moving ball. Start loads
 * the atlas first, since Emitter and Comet take their sprites from it, then sets up the camera and
 * the effects. Emitter gives each particle system a common base, and the method that receives it
 * overrides what it needs. Only the ball is moved from here: Update sets its position from the
 * clock, and its trail follows.
 */
namespace Gallery;

/// <summary>Particles, lines and trails at work: fountain, smoke, sparks, burst of stars, a drawn path and a comet.</summary>
public sealed class EffectGallery : Demo
{
    SpriteAtlas kit;
    Transform comet;

    public override void Start()
    {
        kit = Resources.Load<SpriteAtlas>("gallery/sprites");
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.orthographic = true;
        // Half the visible height, so y runs from -9.6 to 9.6; the lowest line, at -8.8, still
        // fits.
        camera.orthographicSize = 9.6f;
        camera.transform.position = new Vector3(0, 0, -20);
        camera.clearFlags = CameraClear.Color;
        camera.backgroundColor = Palette.Get("ink");

        Smoke(Emitter("smoke", "glow", -3.4f, 4.6f));
        Sparks(Emitter("sparks", "glow", 0, 5.2f));
        Stars(Emitter("stars", "star", 3.4f, 6));
        Fountain(Emitter("fountain", "circle", -3.2f, -2.6f));
        Magic(Emitter("magic", "glow", 3.2f, -0.6f));
        Path();
        Comet();
    }

    /// <summary>
    /// Values set here are only a base: Fountain and Magic overwrite the radius afterwards, and
    /// Stars the rotation.
    /// </summary>
    ParticleSystem Emitter(string name, string sprite, float x, float y)
    {
        var holder = new GameObject(name);
        // Emitters send forward; this one sends up.
        holder.transform.SetPose(new Vector3(x, y, 0), Rotation.Euler(-90, 0, 0));
        var made = holder.AddComponent<ParticleSystem>();
        made.sprite = kit.GetSprite(sprite);
        made.radius = 0.2f;
        return made;
    }

    static void Smoke(ParticleSystem p)
    {
        p.rate = 14;
        p.lifetime = new Vector2(1.6f, 2.4f);
        p.speed = new Vector2(0.9f, 1.4f);
        p.size = new Vector2(1, 1.5f);
        p.angle = 12;
        p.startColor = Palette.Get("grey");
        p.colorOverLife = new Gradient(new Color(1, 1, 1, 0.7f), Color.clear);
        // Each puff grows fourfold, from 0.4 to 1.6, while its colour fades out, so it thins away
        // instead of vanishing at full size.
        p.sizeOverLife = Curve.Linear(0, 0.4f, 1, 1.6f);
    }

    static void Sparks(ParticleSystem p)
    {
        p.look = ParticleLook.Stretched;
        p.rate = 60;
        p.lifetime = new Vector2(0.4f, 0.9f);
        p.speed = new Vector2(3, 6);
        p.size = new Vector2(0.12f, 0.2f);
        p.angle = 40;
        p.gravity = 1;
        p.colorOverLife = new Gradient(Palette.Get("yellow-light"), Palette.Get("red"));
    }

    static void Stars(ParticleSystem p)
    {
        // With no steady rate, the burst of 14 at time 0 is the only source. The longest lifetime
        // equals the duration of 0.9, so a burst is gone when its cycle ends.
        p.rate = 0;
        p.duration = 0.9f;
        p.bursts.Add(new ParticleBurst(0, 14));
        p.shape = EmitterShape.Circle;
        // Undoes the upward tilt from Emitter, so that the circle lies flat in the picture and the
        // stars spread sideways and not in depth.
        p.transform.rotation = Rotation.identity;
        p.lifetime = new Vector2(0.7f, 0.9f);
        p.speed = new Vector2(1.5f, 2.4f);
        p.size = new Vector2(0.3f, 0.55f);
        p.turn = new Vector2(0, 360);
        p.spin = new Vector2(-200, 200);
        // Full size is reached at 30 % of the life, and both ends are zero, so stars neither
        // appear nor vanish abruptly.
        p.sizeOverLife = new Curve(new Curve.Key(0, 0, 0, 8), new Curve.Key(0.3f, 1), new Curve.Key(1, 0, -2, 0));
    }

    static void Fountain(ParticleSystem p)
    {
        p.rate = 120;
        p.lifetime = new Vector2(1.2f, 1.5f);
        p.speed = new Vector2(6, 7);
        p.size = new Vector2(0.1f, 0.24f);
        p.angle = 14;
        p.radius = 0.05f;
        p.gravity = 1;
        p.colors = [Palette.Get("sky"), Palette.Get("sky-light"), Palette.Get("blue")];
    }

    static void Magic(ParticleSystem p)
    {
        p.shape = EmitterShape.Sphere;
        p.radius = 1.2f;
        p.rate = 40;
        p.lifetime = new Vector2(0.8f, 1.4f);
        // Negative speeds pull the particles inwards. The longest way is 0.7 * 1.4 = 0.98, less
        // than the radius of 1.2.
        p.speed = new Vector2(-0.7f, -0.2f);
        p.size = new Vector2(0.2f, 0.6f);
        p.colors = [Palette.Get("violet"), Palette.Get("pink"), Palette.Get("sky")];
        p.sizeOverLife = new Curve(new Curve.Key(0, 0), new Curve.Key(0.5f, 1), new Curve.Key(1, 0));
    }

    static void Path()
    {
        var line = new GameObject("path").AddComponent<LineRenderer>();
        // 61 points from x = -4.5 to 4.5. The sine runs to 19.2 radians, about three waves,
        // between y = -5.4 and -3.8.
        for (int i = 0; i <= 60; i++) line.points.Add(new Vector3(-4.5f + i * 0.15f, -4.6f + MathF.Sin(i * 0.32f) * 0.8f, 0));
        line.startWidth = 0.1f;
        line.endWidth = 0.5f;
        line.gradient = new Gradient(Palette.Get("yellow"), Palette.Get("red"));
        var corner = new GameObject("corners").AddComponent<LineRenderer>();
        // A narrow peak, right angles and a slope at one constant width show how the line joins
        // its corners.
        corner.points = [new(-4, -8.8f), new(-3, -6.8f), new(-2, -8.8f), new(0, -8.8f), new(0, -6.9f), new(2, -6.9f), new(4, -8.8f)];
        corner.startWidth = corner.endWidth = 0.3f;
        corner.startColor = corner.endColor = Palette.Get("teal");
    }

    void Comet()
    {
        var ball = new GameObject("comet").AddComponent<SpriteRenderer>();
        ball.sprite = kit.GetSprite("circle");
        ball.transform.localScale = Vector3.one * 0.5f;
        // Keeps the ball in front of its own trail.
        ball.sortingOrder = 1;
        comet = ball.transform;
        var trail = ball.gameObject.AddComponent<TrailRenderer>();
        trail.time = 0.7f;
        trail.startWidth = 0.45f;
        trail.endWidth = 0;
        trail.startColor = Palette.Get("sky-light");
        trail.endColor = new Color(0.2f, 0.4f, 1, 0);
        // Puts the ball on its course at once; otherwise it would wait at the origin, and the
        // trail could begin with a streak from there.
        Update();
    }

    public override void Update()
    {
        float t = Clock.time * 3;
        // The height swings twice as fast as the width, which draws a lying figure eight around y
        // = 2.6. One round takes 2π / 3, about 2.1 seconds, so the trail of 0.7 covers a third of
        // it.
        if (comet != null) comet.position = new Vector3(MathF.Sin(t) * 3.6f, 2.6f + MathF.Sin(t * 2) * 0.9f, 0);
    }
}
