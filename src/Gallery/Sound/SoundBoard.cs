/*
 * Builds a small mixer, plays a looping tone through it and draws controls for it. Start makes the
 * groups and exposed volumes first, because the sliders and meters are made by looping over them.
 * Sliders write to the mixer through their listeners, and Update reads the level of each group
 * back into its bar. The widgets are stacked by the field top, which AddSlider and AddMeter move
 * down.
 */
namespace Gallery;

/// <summary>A slider for each volume of a mixer, a meter for each of its groups, and a looping tone in the group of voices.</summary>
public sealed class SoundBoard : Demo
{
    readonly System.Collections.Generic.List<(SoundGroup group, Image bar)> meters = new();
    Canvas canvas;
    /// <summary>
    /// Where the next widget goes, measured from the canvas's top edge with negative values below
    /// it. A slider or meter takes 160, so two of them move it from -120 to -440.
    /// </summary>
    float top = -120;

    public SoundMixer mixer { get; private set; }
    public SoundSource tone { get; private set; }

    /// <summary>Beside the tone, outside its mixer; each press of the button plays half a second on it.</summary>
    public SoundSource idle { get; private set; }

    public SoundClip half { get; private set; }

    public override void Start()
    {
        mixer = new SoundMixer();
        SoundGroup master = mixer.AddGroup("Master"), effects = mixer.AddGroup("SFX", master);
        // Lies below both exposed groups, so either slider bears on the tone. It has no exposed
        // name itself and gets a meter but no slider.
        SoundGroup voices = mixer.AddGroup("CV", effects);
        mixer.Expose("VolumeMaster", master);
        mixer.Expose("VolumeSFX", effects);

        tone = gameObject.AddComponent<SoundSource>();
        tone.group = voices;
        tone.loop = true;
        tone.clip = Tone(440, 1);
        tone.Play();
        idle = gameObject.AddComponent<SoundSource>();
        half = Tone(660, 0.5f);

        new GameObject("events", typeof(EventSystem));
        canvas = new GameObject("board", typeof(Canvas), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        // Made first so that it lies behind the rest, and closed to rays so that it takes no
        // presses.
        Box(canvas.transform, new Color(1, 0.98f, 0.93f), 0, 0, Screen.width, Screen.height).raycastTarget = false;
        foreach (string name in mixer.exposedNames) AddSlider(name);
        foreach (SoundGroup group in mixer.groups) AddMeter(group);
        Image button = Box(canvas.transform, new Color(0.95f, 0.7f, 0.3f), 120, top, 400, 100);
        Write(button.transform, "Half a second", 20, -25);
        button.gameObject.AddComponent<Button>().onClick.AddListener(() => idle.PlayOnce(half));
    }

    public override void Update()
    {
        // The level is held between 0 and 1, so a bar stays within its 800 wide track: 0.25 gives
        // 200.
        foreach ((SoundGroup group, Image bar) in meters) bar.rectangle.sizeDelta = new Vector2(Maths.Clamp01(group.level) * 800, 40);
    }

    /// <summary>A soft tone of whole waves, so that it can loop.</summary>
    internal static SoundClip Tone(int pitch, float seconds)
    {
        const int rate = 44100;
        var samples = new short[(int)(rate * seconds)];
        // Waves are whole only if pitch times seconds is: 440 * 1 = 440 and 660 * 0.5 = 330. The
        // product is a float from the left on, so neither integer overflow nor integer division
        // occurs. The peak of 16000 is about half of what a short can hold.
        for (int i = 0; i < samples.Length; i++) samples[i] = (short)(16000 * MathF.Sin(2 * MathF.PI * pitch * i / rate));
        return new SoundClip(samples, 1, rate) { name = "tone " + pitch };
    }

    void AddSlider(string name)
    {
        Write(canvas.transform, name + ": −80 to 20 dB", 120, top);
        Image track = Box(canvas.transform, new Color(0.8f, 0.82f, 0.88f), 120, top - 60, 800, 40);
        Image knob = Box(track.transform, new Color(0.3f, 0.5f, 0.85f), 0, 0, 40, 40);
        var slider = track.gameObject.AddComponent<Slider>();
        slider.handle = knob.rectangle;
        knob.rectangle.sizeDelta = new Vector2(40, 0);
        // Replaces the top left pivot from Place, so that the knob's middle marks the value.
        knob.rectangle.pivot = new Vector2(0.5f, 0.5f);
        slider.minValue = -80;
        slider.maxValue = 20;
        // Set before the listener is added, so building the slider does not write to the mixer. On
        // a range of -80 to 20 it puts the knob at 80 / 100 of the track.
        slider.value = 0;
        slider.onValueChanged.AddListener(v => mixer.SetFloat(name, v));
        top -= 160;
    }

    void AddMeter(SoundGroup group)
    {
        Write(canvas.transform, group.path, 120, top);
        Box(canvas.transform, new Color(0.9f, 0.9f, 0.92f), 120, top - 60, 800, 40);
        // Same place as the grey track and added after it, so the bar is drawn on top. It starts
        // with no width, and its left pivot makes it grow to the right.
        meters.Add((group, Box(canvas.transform, new Color(0.35f, 0.75f, 0.45f), 120, top - 60, 0, 40)));
        top -= 160;
    }

    static Image Box(Transform parent, Color color, float x, float y, float width, float height)
    {
        Image box = Place<Image>(parent, x, y, width, height);
        box.color = color;
        return box;
    }

    static void Write(Transform parent, string text, float x, float y)
    {
        Label label = Place<Label>(parent, x, y, 800, 50);
        label.text = text;
        label.color = new Color(0.2f, 0.2f, 0.25f);
        // Lets presses through to what lies beneath, such as the button.
        label.raycastTarget = false;
    }

    static T Place<T>(Transform parent, float x, float y, float width, float height) where T : Graphic
    {
        var made = new GameObject(typeof(T).Name, typeof(T)).GetComponent<T>();
        made.transform.SetParent(parent, false);
        Rectangle place = made.rectangle;
        // Anchors and pivot sit at the top left, so x counts from the parent's left edge and y is
        // negative going down.
        place.anchorMin = place.anchorMax = place.pivot = new Vector2(0, 1);
        place.anchoredPosition = new Vector2(x, y);
        place.sizeDelta = new Vector2(width, height);
        return made;
    }
}
