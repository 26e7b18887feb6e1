/*
 * Shows one Link as lines and particles. Setting CurLink stores the link and lays the lines from
 * its start to the point that its factor has reached; Update then looks after the sparks at the
 * far end, once the beam has fully grown. Awake saves the colours and opacities of the template,
 * and Init, Apply, Strike and the fades all reckon from these saved values, so a pooled renderer
 * can be faded out and used again. UpdateFade takes one step at a time and reports when the
 * renderer is done with.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>Draws a beam, with sparks where it begins and where it strikes the back of a mirror or of a divider.</summary>
public class LinkerRenderer : Component
{
    /// <summary>The colours that a line has in the template.</summary>
    public struct LineData
    {
        public bool valid;
        public Color startColor, endColor;

        public void Setup(LineRenderer line)
        {
            // Without a line the entry stays invalid, and Apply then leaves colours alone.
            if (line == null) return;
            (valid, startColor, endColor) = (true, line.startColor, line.endColor);
        }

        public readonly void Apply(LineRenderer line) { if (valid) (line.startColor, line.endColor) = (startColor, endColor); }
    }

    const float StrikeFade = 0.15f, FreeEndAlpha = 0.1f;

    /// <summary>Seconds.</summary>
    public float FadeTime = 0.2f;
    public LineRenderer[] renderers;
    public ParticleSystem fromEffect, cornerEffect, toEffect;
    LineData[] initDatas;
    Link link;
    float fadeTimer, toEffectTimer;
    ParticleSystem[] formEffects, toEffects;
    Gradient.AlphaKey[][] fromAlphas, toAlphas;

    /// <summary>
    /// Setting it stores the link for Update and UpdateFade and redraws at once; calling Apply
    /// directly draws without storing.
    /// </summary>
    public Link CurLink { get => link; set => Apply(link = value); }

    public override void Awake()
    {
        initDatas = new LineData[renderers.Length];
        for (int i = 0; i < renderers.Length; i++) initDatas[i].Setup(renderers[i]);
        (formEffects, fromAlphas) = Saved(fromEffect);
        (toEffects, toAlphas) = Saved(toEffect);
    }

    /// <summary>
    /// ToArray copies the keys, because SetAlpha writes into the live ones: a shared array would
    /// lose the values to return to.
    /// </summary>
    static (ParticleSystem[], Gradient.AlphaKey[][]) Saved(ParticleSystem effect)
    {
        ParticleSystem[] all = effect.GetComponentsInChildren<ParticleSystem>(true);
        return (all, Array.ConvertAll(all, static e => e.colorOverLife.alphaKeys.ToArray()));
    }

    /// <summary>As new, for its next use.</summary>
    public void Init()
    {
        fadeTimer = 0;
        for (int i = 0; i < renderers.Length; i++) initDatas[i].Apply(renderers[i]);
        // A factor of 0 brings back the opacity that UpdateFade took away during the last use.
        SetAlpha(formEffects, fromAlphas, 0);
        fromEffect.Play();
    }

    public override void OnDisable()
    {
        // Release switches the object off and so leads here; clearing keeps old sparks from
        // showing at the next use.
        foreach (ParticleSystem effect in new[] { fromEffect, cornerEffect, toEffect })
        {
            effect.Stop();
            effect.Clear();
        }
    }

    /// <summary>One that meets nothing is drawn up to the wall: a mere stub would look as if the laser were off.</summary>
    static Vector2 Wall(Link link)
    {
        Vector2 way = link.to - link.from;
        // Needs a child "Floor" two levels above the node. A beam going right from (1, 2) with the
        // floor ending at x = 5 is drawn to (5, 2).
        Bounds house = link.fromNode.transform.parent.parent.Find("Floor").GetComponent<SpriteRenderer>().bounds;
        return DirectionUtil.GetApproximateDirection(way) switch
        {
            Direction.Left => new Vector2(house.min.x, link.from.y),
            Direction.Right => new Vector2(house.max.x, link.from.y),
            Direction.Up => new Vector2(link.from.x, house.max.y),
            _ => new Vector2(link.from.x, house.min.y),
        };
    }

    public void Apply(Link link)
    {
        Vector2 to = link.toNode == null && link.fromNode != null ? Wall(link) : link.to;
        // With a factor of 0.25 a beam from (0, 0) to (4, 0) is drawn to (1, 0); the clamp keeps
        // it between its ends.
        Vector2 end = link.from + (to - link.from) * Maths.Clamp01(link.factor);
        for (int i = 0; i < renderers.Length; i++)
        {
            LineRenderer line = renderers[i];
            line.points.Clear();
            line.points.Add(link.from);
            line.points.Add(end);
            if (link.toNode != null) continue;
            initDatas[i].Apply(line);
            line.endColor.a = FreeEndAlpha;
        }
        Place(fromEffect, link.from, link.fromNode is StandardSource);
        Place(cornerEffect, link.from, link.fromNode is Corner or DoubleCorner);
    }

    static void Place(ParticleSystem effect, Vector2 at, bool shown)
    {
        effect.gameObject.SetActive(shown);
        if (shown) effect.transform.position = at;
    }

    public override void Update()
    {
        // Only a fully grown beam that meets a node goes further; otherwise the sparks at the end
        // stay as they are.
        if (link.factor != 1 || link.toNode == null) return;
        if (link.toNode is Corner { PreviousReflecting: false, Rotating: false } or Divider { Splitting: false }) Strike();
        else if (toEffect.gameObject.activeSelf) FadeStrike();
        toEffect.transform.position = link.to;
        bool upright = DirectionUtil.GetApproximateDirection(link.to - link.from) is Direction.Up or Direction.Down;
        toEffect.transform.eulerAngles = new Vector3(0, 0, upright ? 90 : 0);
    }

    void Strike()
    {
        // Opacity is restored only on switching on, as FadeStrike may have left it low.
        if (!toEffect.gameObject.activeSelf)
        {
            toEffect.gameObject.SetActive(true);
            SetAlpha(toEffects, toAlphas, 0);
        }
        if (!toEffect.isPlaying) toEffect.Play();
        toEffectTimer = 0;
    }

    void FadeStrike()
    {
        // After 0.075 of the 0.15 seconds the share is 0.5 and the sparks have half their opacity.
        // Strike sets the timer back, so a new hit ends the fade.
        float share = Maths.Clamp01(toEffectTimer / StrikeFade);
        if (share < 1)
        {
            SetAlpha(toEffects, toAlphas, share);
            toEffectTimer += Clock.deltaTime;
            return;
        }
        toEffect.Stop();
        toEffect.Clear();
        toEffect.gameObject.SetActive(false);
    }

    /// <summary>One step of fading out; true when it is over.</summary>
    public bool UpdateFade(ref GameData gameData)
    {
        fadeTimer += gameData.deltaTime;
        float share = Maths.Clamp01(fadeTimer / FadeTime);
        for (int i = 0; i < renderers.Length; i++)
        {
            bool free = link.toNode == null;
            renderers[i].startColor.a = Maths.Lerp(free ? FreeEndAlpha : initDatas[i].startColor.a, 0, share);
            renderers[i].endColor.a = Maths.Lerp(free ? FreeEndAlpha : initDatas[i].endColor.a, 0, share);
        }
        SetAlpha(formEffects, fromAlphas, share);
        // True only once the timer has passed FadeTime, by which point the share is 1 and the beam
        // invisible.
        return fadeTimer > FadeTime;
    }

    /// <param name="effects">They get the saved opacity, less the factor.</param>
    /// <param name="alphas">As saved.</param>
    /// <param name="factor">0 as saved, 1 invisible.</param>
    public static void SetAlpha(ParticleSystem[] effects, Gradient.AlphaKey[][] alphas, float factor)
    {
        // Reckons from the saved keys and not the current ones, so repeated calls don't add up:
        // 0.8 with a factor of 0.25 gives 0.6 each time.
        for (int i = 0; i < effects.Length; i++)
            for (int j = 0; j < alphas[i].Length; j++)
                effects[i].colorOverLife.alphaKeys[j] = new Gradient.AlphaKey(Maths.Lerp(alphas[i][j].alpha, 0, factor), alphas[i][j].time);
    }
}
