/*
 * Start calls Show nine times for figures and Glow twice for effects, then adds one blinking bar.
 * Show hands a figure's body and shadow materials to the given actions, which set what the label
 * names. One action stores its material in burning, and Update moves that one's dissolve on.
 * Figures and labels are placed separately, so world and canvas positions must be kept in step.
 */
namespace Gallery;

/// <summary>What materials of battle figures, effects and bars can be told, each beside its names.</summary>
public sealed class FigureSwitches : Demo
{
    /// <summary>
    /// Turns both camera and positions, so x and y given before the turn are x and y on the screen.
    /// </summary>
    static readonly Rotation down = Rotation.Euler(24, 0, 0);

    Sheet sheet;
    Material burning;
    int count;

    public override void Start()
    {
        sheet = new Sheet();
        // Needs a camera in the scene by now. Start does not add one directly, so the sheet stays
        // ahead of this.
        var camera = FindObject<Camera>();
        (camera.orthographic, camera.orthographicSize) = (true, 9.6f);
        camera.transform.SetPose(down * new Vector3(0, 0, -30), down);

        Show("bram", "as it is", null);
        Show("fenn", "_Grayness 1\nGRAY_ON", m => Switch(m, "GRAY_ON", "_Grayness", 1));
        Show("toro", "_SelfLightness 0.6\nSELF_LIGHT_ON", m => Switch(m, "SELF_LIGHT_ON", "_SelfLightness", 0.6f));
        // Update relies on this being stored; without it there is no material to dissolve.
        Show("ilva", "_SliceAmount, _BurnSeed\nDISSOLVE_ON", m => burning = m);
        Show("kip", "_TintColor", m => m.SetColor("_TintColor", new Color(1, 0.2f, 0.25f, 0.55f)));
        Show("mia", "_Color, half clear", m => m.color = new Color(1, 1, 1, 0.5f));
        Show("bram", "_StencilComp 1\nno shadow", null, m => m.SetInt("_StencilComp", 1));
        Show("fenn", "_Shadow_Rotated, _Length\n_Shadow_Color", null, m =>
        {
            m.SetFloat("_Shadow_Rotated", -70);
            m.SetFloat("_Shadow_Length", 1.1f);
            m.SetColor("_Shadow_Color", new Color(0.35f, 0.1f, 0.6f, 0.5f));
        });
        Show("grum", "_ZWrite 0, queue 3000\nfading", m =>
        {
            (m.color, m.renderQueue) = (new Color(1, 1, 1, 0.5f), 3000);
            m.SetInt("_ZWrite", 0);
        });

        Glow(-3.4f, 10, "_DstBlend 10: covers");
        Glow(0, 1, "_DstBlend 1: adds light");
        Image bar = sheet.Picture(sheet.canvas, "pill", "red", 340, -700, 260, 60);
        // A copy of its own, so that other pictures using the same material do not blink too.
        bar.material = (Material)Copy(bar.material);
        bar.material.SetFloat("_UseUIBlink", 1);
        bar.material.EnableKeyword("UI_BLINK");
        Sheet.Text(sheet.canvas, "_UseUIBlink\nUI_BLINK", 27, "slate", 340, -820, 340, 80);
    }

    /// <summary>
    /// Sets both the keyword and the number, as the labels show them in pairs.
    /// </summary>
    static void Switch(Material material, string keyword, string value, float amount)
    {
        material.EnableKeyword(keyword);
        material.SetFloat(value, amount);
    }

    void Show(string hero, string told, Action<Material> body, Action<Material> shadow = null)
    {
        // Cells go by the order of calls: the fifth, with count 4, lands at x 0, y 1.
        float x = (count % 3 - 1) * 3.4f, y = 5.6f - count / 3 * 4.6f;
        count++;
        GameObject one = HeroStage.Make(hero, null);
        one.transform.SetPose(down * new Vector3(x, y, 0), Rotation.Euler(0, 165, 0));
        one.transform.localScale = Vector3.one * (hero == "grum" ? 0.85f : 1.4f);
        // Index 0 is the body and 1 the shadow, so a figure needs at least two materials. They are
        // this renderer's own, which lets two figures of the same hero differ.
        Material[] own = one.GetComponentInChildren<SkinnedMeshRenderer>().materials;
        body?.Invoke(own[0]);
        // Figures stand at different heights, so each shadow is told its own ground before the
        // caller's changes.
        own[1].SetFloat("_GroundY", one.transform.position.y);
        shadow?.Invoke(own[1]);
        // Takes 100 canvas units as one world unit; changing the camera's size would move the
        // labels off their figures.
        Sheet.Text(sheet.canvas, told, 27, "slate", x * 100, y * 100 - 70, 340, 80);
    }

    void Glow(float x, int blend, string told)
    {
        // Two colours 0.8 apart overlap, which is where the blend modes look different.
        foreach ((string color, float aside) in new[] { ("blue", -0.4f), ("orange", 0.4f) })
        {
            var light = new GameObject("glow").AddComponent<SpriteRenderer>();
            (light.sprite, light.color) = (sheet.Sprite("glow"), Palette.Get(color));
            light.sharedMaterial = new Material("Effect");
            light.material.SetInt("_DstBlend", blend);
            light.transform.SetPose(down * new Vector3(x + aside, -7, -5), down);
            light.transform.localScale = Vector3.one * 2.4f;
        }
        var ground = new GameObject("ground").AddComponent<SpriteRenderer>();
        (ground.sprite, ground.color, ground.sortingOrder) = (sheet.Sprite("panel"), Palette.Get("ink"), -1);
        ground.transform.SetPose(down * new Vector3(x, -7, 0), down);
        ground.transform.localScale = new Vector3(4, 2.4f, 1);
        Sheet.Text(sheet.canvas, told, 27, "slate", x * 100, -890, 340, 80);
    }

    /// <summary>
    /// Goes from 0 to 1 in two seconds and back in two more.
    /// </summary>
    public override void Update() => Switch(burning, "DISSOLVE_ON", "_SliceAmount", Maths.PingPong(Clock.time * 0.5f, 1));
}
