/*
 * Sets out tweens, looping curves, sounds, lights and an explosion, driven by timed calls and
 * pointer events. The Add methods build the parts, and whatever has two sides adds its toggle to
 * the delegate change, which Switch calls on a timer and at each touch. Stack and Blast take turns
 * at one interval, so the boxes are piled up before they are blown apart. The sparks, the flash
 * and the force all belong to the ring, which a drag moves. Update keeps the sound meters in line
 * with their sources.
 */
using RiveraDazo.Kits.Tweening;

namespace Gallery;

/// <summary>
/// What games on the tween kit show and hide things with. All go to their other side again and again, and at each touch; a drag
/// moves the ring in which the boxes are blown up.
/// </summary>
public sealed class TweenKit : Demo
{
    /// <summary>
    /// A tween made by Tween gets 0.8 seconds for its way, so at 1.6 seconds a side it rests as
    /// long as it moves, unless a touch comes between.
    /// </summary>
    const float SideSeconds = 1.6f, BlastSeconds = 4.8f, RingRadius = 1.5f;

    sealed class Signals : NamedEvents<Signals>;
    sealed class Pointer : InputManager<Signals>;

    readonly List<Body> boxes = new();
    /// <summary>
    /// Each value is read anew every frame as a share of the full bar: 1 stands for a width of 260.
    /// </summary>
    readonly List<(Image bar, Func<float> value)> meters = new();
    Sheet sheet;
    Camera camera;
    /// <summary>
    /// Null until the first toggle is added, so the Add methods must run before Switch can.
    /// </summary>
    Action change;
    FXExplosion blast;
    FXUtils sparks;

    public override void Start()
    {
        Quality.shadows = true;
        Quality.antiAliasing = 4;
        Stage.Light(new Vector3(0, 8.5f, -14), new Vector3(0, 2.75f, 0));
        camera = Camera.main;
        camera.fieldOfView = 44;
        camera.clearFlags = CameraClear.Color;
        camera.backgroundColor = Palette.Get("sky-light");
        camera.gameObject.AddComponent<CameraBrain>();
        Stage.Box("floor", "cream", new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));

        sheet = new Sheet(camera);
        // Clear, yet as large as the canvas, so that the Pointer on it can take touches anywhere.
        Image touched = sheet.Picture(sheet.canvas, "", "white", 0, 0, 1080, 1920);
        touched.color = Color.clear;
        touched.gameObject.AddComponent<Pointer>();
        AddPictures();
        AddSounds();
        AddThings();
        AddBlast();

        Signals.StartListening(Events.INPUT_POINTER_DOWN, Switch, nameof(Switch));
        Signals.StartListening(Events.INPUT_POINTER_MOVE, MoveRing, nameof(MoveRing));
        CallLater(nameof(Switch), 0.5f, SideSeconds);
        // Stack runs at 0.1, 4.9 and 9.7 seconds and Blast at 2, 6.8 and 11.6. The pile thus has
        // 1.9 seconds to settle, and the boxes have 2.9 to fly.
        CallLater(nameof(Stack), 0.1f, BlastSeconds);
        CallLater(nameof(Blast), 2, BlastSeconds);
    }

    public override void OnDestroy()
    {
        // The listeners are held outside this object and would stay registered after it is gone.
        // They are removed by the names given in Start.
        Signals.StopListening(Events.INPUT_POINTER_DOWN, nameof(Switch));
        Signals.StopListening(Events.INPUT_POINTER_MOVE, nameof(MoveRing));
    }

    /// <summary>Adds a tween that takes its time both ways and changes sides with the others.</summary>
    T Tween<T, TValue>(Component on, TValue shown, TValue hidden, Ease ease = Ease.CubicOut) where T : StateTween<TValue>
    {
        var tween = on.gameObject.AddComponent<T>();
        (tween.valueIn, tween.valueOut, tween.timeIn, tween.timeOut, tween.easeIn) = (shown, hidden, 0.8f, 0.8f, ease);
        // Flips the tween's own State and sets no common one, so the tweens keep together only if
        // they start on the same side.
        change += () => tween.State = !tween.State;
        return tween;
    }

    void AddPictures()
    {
        Image card = sheet.Card(sheet.canvas, 0, 560, 1000, 720);
        // The values are shifts of 45 up and down, not places on the card, hence relative.
        Tween<TweenPosition, Vector3>(Picture(card, 0, "gem", "Position"), new Vector3(0, 45, 0), new Vector3(0, -45, 0), Ease.BackOut).relative = true;
        Tween<TweenRotation, Vector3>(Picture(card, 1, "key", "Rotation"), new Vector3(0, 0, 180), Vector3.zero);
        Tween<TweenScale, Vector3>(Picture(card, 2, "star", "Scale"), new Vector3(1, 1, 0), Vector3.zero, Ease.BackOut);
        Tween<TweenSize, Vector2>(Picture(card, 3, "panel", "Size", "sky"), new Vector2(150, 60), new Vector2(60, 150));
        // Has no pair of values, so it bypasses Tween and must add its own Switch to change.
        TweenActive active = Picture(card, 4, "heart", "Active").gameObject.AddComponent<TweenActive>();
        active.timeIn = active.timeOut = 0.4f;
        change += active.Switch;

        // These curves loop, so their ends have to meet: the beat begins and ends at 0.7, the
        // alpha at 0, and a turn from 0 to 360 comes back to the same angle.
        Curve beat = new(new Curve.Key(0, 0.7f), new Curve.Key(0.2f, 1.2f), new Curve.Key(0.5f, 0.9f), new Curve.Key(1, 0.7f));
        Play<FXAlphaCurve>(Picture(card, 5, "drop", "Alpha curve"), new Curve(new Curve.Key(0, 0), new Curve.Key(0.5f, 1), new Curve.Key(1, 0)));
        Play<FXRotationCurve>(Picture(card, 6, "clock", "Turning curve"), Curve.EaseInOut(0, 0, 1, 360)).z = true;
        Play<FXScaleCurve>(Picture(card, 7, "coin", "Scale curve"), beat);
    }

    Image Picture(Image card, int place, string sprite, string name, string color = "white")
    {
        // Four pictures to a row, by whole-number division: place 6 gives x = 2 * 240 - 360 = 120
        // and y = 235 - 255 = -20.
        float x = place % 4 * 240 - 360, y = 235 - place / 4 * 255;
        Sheet.Text(card, name, 30, "slate", x, y - 120, 240, 40);
        return sheet.Picture(card, sprite, color, x, y, 120, 120);
    }

    static T Play<T>(Component on, Curve curve) where T : CurvePlayer
    {
        var player = on.gameObject.AddComponent<T>();
        (player.curve, player.duration, player.loop) = (curve, 1.6f, true);
        return player;
    }

    void AddSounds()
    {
        SoundSource Source(string name, float x)
        {
            Sheet.Text(sheet.canvas, name, 30, "slate", x - 150, 285, 140, 40);
            sheet.Picture(sheet.canvas, "panel-small", "grey", x + 65, 285, 260, 24);
            var source = new GameObject(name).AddComponent<SoundSource>();
            (source.clip, source.loop, source.volume) = (SoundBoard.Tone(220, 1), true, 0.1f);
            source.Play();
            return source;
        }
        SoundSource high = Source("Pitch", -230), loud = Source("Volume", 250);
        Tween<TweenAudioPitch, float>(high, 2, 1);
        Tween<TweenAudioVolume, float>(loud, 0.2f, 0);
        // The bars start at the left edges of the grey tracks: for x = -230 the track's middle is
        // -165, less half of 260 makes -295. Whoever moves a source must move its meter too.
        // Dividing by the tween's upper value, 2 or 0.2, makes a full bar 1.
        AddMeter("violet", -295, () => high.pitch / 2);
        AddMeter("green", 185, () => loud.volume / 0.2f);
    }

    void AddMeter(string color, float left, Func<float> value)
    {
        Image bar = sheet.Picture(sheet.canvas, "panel-small", color, left, 285, 24, 24);
        // With the pivot at the left edge, a change of width in Update moves only the right end.
        bar.rectangle.pivot = new Vector2(0, 0.5f);
        meters.Add((bar, value));
    }

    void AddThings()
    {
        GameObject Thing(string name, ShapeKind shape, string color, float x)
        {
            GameObject thing = Stage.Ball(name, color, new Vector3(x, 0.5f, -3), 0.95f);
            // Only the mesh of the ball is swapped, so the things share one way of being placed,
            // sized and coloured.
            thing.GetComponent<MeshRenderer>().sharedMesh = Shapes.Get(shape);
            // Projects a point on the floor before the thing and turns pixels into canvas units,
            // whose origin is the middle: half the screen's width gives 540 - 540 = 0. The
            // camera's pose and field of view must be final by now.
            Vector3 below = camera.WorldToScreenPoint(new Vector3(x, 0, -3.9f));
            Sheet.Text(sheet.canvas, name, 30, "ink", below.x / Screen.width * 1080 - 540, below.y / Screen.height * 1920 - 960, 240, 40);
            return thing;
        }
        Light Lamp(GameObject over)
        {
            var lamp = new GameObject("lamp").AddComponent<Light>();
            (lamp.kind, lamp.color, lamp.range, lamp.intensity) = (LightKind.Point, Palette.Get("yellow"), 2, 3);
            lamp.transform.position = over.transform.position + new Vector3(0, 0.9f, -0.8f);
            return lamp;
        }

        // The tween carries a Vector4, to which the colours convert; the type and name set next
        // direct it to the colour property.
        var color = Tween<TweenMPB, Vector4>(Thing("Property", ShapeKind.Gem, "white", -1.95f).transform, Palette.Get("pink"), Palette.Get("teal"));
        (color.valueType, color.valueName) = (TweenMPB.ValueType.Color, "_Color");
        var material = Thing("Material", ShapeKind.Star, "white", -0.65f).AddComponent<TweenMaterial>();
        (material.valueIn, material.valueOut) = (new Material("Lit") { color = Palette.Get("yellow") }, new Material("Lit") { color = Palette.Get("blue") });
        change += material.Switch;
        Tween<TweenIntensity, float>(Lamp(Thing("Light", ShapeKind.Sphere, "blue", 0.65f)), 4, 0);
        // Two flashes a round, at 0.2 and 0.5, with a dip between them; both ends are 0, so the
        // loop doesn't jump.
        Play<FXIntensityCurve>(Lamp(Thing("Light curve", ShapeKind.Sphere, "blue", 1.95f)), new Curve(new Curve.Key(0, 0), new Curve.Key(0.2f, 1), new Curve.Key(0.4f, 0.2f), new Curve.Key(0.5f, 1), new Curve.Key(1, 0)));
    }

    void AddBlast()
    {
        var ring = new GameObject("ring");
        ring.transform.position = new Vector3(0, 0.05f, 0.8f);
        var line = ring.AddComponent<LineRenderer>();
        line.startWidth = line.endWidth = 1;
        line.startColor = line.endColor = Palette.Get("red");
        var circle = ring.AddComponent<FXLineRendererCircle>();
        (circle.Radius, circle.LineWitdh) = (RingRadius, 0.12f);

        ring.AddComponent<ImpulseSource>();
        blast = ring.AddComponent<FXExplosion>();
        (blast.radius, blast.forceRange, blast.layerMask) = (RingRadius * 1.6f, new Vector2(350, 500), 1 << 8);
        for (int i = 0; i < 9; i++)
        {
            // The nine boxes share the origin until Stack first places them. Palette.hues must
            // hold at least nine colours.
            GameObject box = Stage.Box("box", Palette.hues[i], Vector3.zero, Vector3.one * 0.6f);
            // Has to agree with the blast's layerMask, 1 << 8.
            box.layer = 8;
            boxes.Add(box.AddComponent<Body>());
        }

        var stars = new GameObject("sparks").AddComponent<ParticleSystem>();
        stars.transform.SetParent(ring.transform, false);
        // Turns the forward axis upward, so that the sparks rise from the ring.
        stars.transform.localEulerAngles = new Vector3(-90, 0, 0);
        (stars.playOnStart, stars.loop, stars.rate, stars.duration) = (false, false, 0, 0.2f);
        stars.Stop();
        // With a rate of 0, this burst of 40 is the whole supply of sparks.
        stars.bursts.Add(new ParticleBurst(0, 40));
        (stars.sprite, stars.angle, stars.gravity, stars.spin) = (sheet.Sprite("star"), 50, 1, new Vector2(-300, 300));
        (stars.lifetime, stars.speed, stars.size) = (new Vector2(0.5f, 1), new Vector2(4, 9), new Vector2(0.2f, 0.45f));
        stars.sizeOverLife = Curve.Linear(0, 1, 1, 0);
        sparks = ring.AddComponent<FXUtils>();
        sparks.particleSystems.Add(stars);
        GameObject flash = Stage.Ball("flash", "white", ring.transform.position, RingRadius);
        // The flash is only for show; with a collider it would push the boxes about.
        DestroyNow(flash.GetComponent<Collider>());
        flash.transform.SetParent(ring.transform);
        sparks.sceneObjects.Add(flash);
        sparks.IsPlaying = false;
    }

    void Switch() => change();

    void MoveRing()
    {
        // The event's data must be a Vector2, or the cast fails. A step of 0.05 moves the ring by
        // 1, with up and down on the screen becoming far and near, and the clamps keep it on the
        // stage.
        var step = (Vector2)Signals.GetData(Events.INPUT_POINTER_MOVE);
        Vector3 at = blast.transform.position + new Vector3(step.x, 0, step.y) * 20;
        blast.transform.position = new Vector3(Math.Clamp(at.x, -2, 2), at.y, Math.Clamp(at.z, -1.5f, 3));
    }

    /// <summary>Piles the boxes up in the ring.</summary>
    void Stack()
    {
        for (int i = 0; i < boxes.Count; i++)
        {
            // Without this the boxes would carry the speed of the last blast into the new pile.
            boxes[i].velocity = boxes[i].angularVelocity = Vector3.zero;
            boxes[i].transform.rotation = Rotation.identity;
            // Three columns and three rows: i = 5 gives (1, 1.5, 0) * 0.62 = (0.93, 0.93, 0). The
            // boxes measure 0.6, which leaves a gap of 0.02.
            boxes[i].transform.position = blast.transform.position + new Vector3(i % 3 - 1, i / 3 + 0.5f, 0) * 0.62f;
        }
    }

    void Blast()
    {
        sparks.IsPlaying = true;
        sparks.PlayOnce();
        blast.Explode();
        // Ends the flash after a tenth of a second, long before the next blast.
        CallLater(nameof(EndFlash), 0.1f);
    }

    void EndFlash() => sparks.IsPlaying = false;

    public override void Update()
    {
        foreach ((Image bar, Func<float> value) in meters) bar.rectangle.sizeDelta = new Vector2(260 * value(), 24);
    }
}
