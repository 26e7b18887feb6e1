/*
 * Changes lights, ambient light, fog, sky and the springUpMat material from one Set to the next.
 * While isLoop is on, Update begins a change whenever loopCD has passed, going round listEnvSet by
 * currentEnvIndex. Both the loop and InitSetEnvironment end in Apply, which either writes the
 * values at once or hands them to tweens. The B key starts the loop by hand.
 */
namespace RunAndShootEnter;

/// <summary>Lets light, fog and sky change on the way.</summary>
public class TestEnvironment : Component
{
    /// <summary>Seconds of a change.</summary>
    const float Change = 5;

    public static TestEnvironment Instance;

    /// <summary>
    /// Apply uses both lights and both materials without a null check, so all four must be
    /// assigned.
    /// </summary>
    public Light light, pointLight;
    /// <summary>
    /// Needs at least one entry before InitSetEnvironment or the loop runs: one takes entry 0, the
    /// other divides by the count.
    /// </summary>
    public List<Set> listEnvSet = new();
    public Material skyBoxMaterial, springUpMat;

    public bool isLoop;

    /// <summary>Changes begun in this run.</summary>
    public int currentEnvIndex;

    /// <summary>When the next change may begin, and seconds from one to the next. (The names are fixed.)</summary>
    public float loopCD, durat = 10;

    /// <summary>To try skies by hand.</summary>
    public float ness = 0.2f;
    public Color skyT = new(214, 20, 129, 1), cround = new(235, 145, 36, 1);
    public float exposure = 1.28531f;

    public override void Awake()
    {
        Instance = this;
        Surroundings.sky = skyBoxMaterial;
    }

    public override void Update()
    {
        // With durat at 5, as long as a change, one follows the other without a rest.
        if (Input.GetKeyDown(Key.B)) (isLoop, loopCD, durat) = (true, 0, 5);
        LoopEnvironment();
    }

    /// <summary>
    /// Bypasses SetTweenEnvironment, so currentEnvIndex does not move.
    /// </summary>
    public void InitSetEnvironment() => Apply(listEnvSet[0], 0);

    public void StartLoopEnvironment() => (currentEnvIndex, isLoop) = (0, true);
    /// <summary>
    /// Only keeps new changes from starting; it does not touch tweens under way.
    /// </summary>
    public void EndLoopEnvironment() => isLoop = false;

    public void LoopEnvironment()
    {
        if (!isLoop || Clock.time < loopCD) return;
        // The index only grows and the remainder wraps it: with three sets it gives 0, 1, 2, 0.
        SetTweenEnvironment(currentEnvIndex % listEnvSet.Count, Change);
        // Counted from the start of a change: with durat 10, five seconds of change leave five of
        // rest.
        loopCD = Clock.time + durat;
    }

    public void SetTweenEnvironment(int iEnvIndex, float duration)
    {
        // Counts calls from elsewhere too, so each of them moves the loop on by one set.
        currentEnvIndex++;
        Apply(listEnvSet[iEnvIndex], duration);
    }

    /// <param name="seconds">0 is at once.</param>
    void Apply(Set set, float seconds)
    {
        Blend(() => light.color, v => light.color = v, set.lightColor);
        Move(() => light.intensity, v => light.intensity = v, set.intensity);
        Move(() => light.shadowStrength, v => light.shadowStrength = v, set.shadowStrength);
        Blend(() => Surroundings.ambientLight, v => Surroundings.ambientLight = v, set.ambientColor);
        Blend(() => Surroundings.fogColor, v => Surroundings.fogColor = v, set.fogColor);
        Move(() => Surroundings.fogStart, v => Surroundings.fogStart = v, set.fogStart);
        Move(() => Surroundings.fogEnd, v => Surroundings.fogEnd = v, set.fogEnd);
        Number("_AtmosphereThickness", set.skyMatiral._AtmosphereThickness);
        Paint(skyBoxMaterial, "_SkyTint", set.skyMatiral._SkyTint);
        Paint(skyBoxMaterial, "_GroundColor", set.skyMatiral._GroundColor);
        Number("_Exposure", set.skyMatiral._Exposure);
        Paint(springUpMat, "_Color", set.springUpMatiral.albedo);
        Paint(springUpMat, "_EmissionColor", set.springUpMatiral.emissionColor);
        Blend(() => pointLight.color, v => pointLight.color = v, set.pointColor);
        Move(() => pointLight.intensity, v => pointLight.intensity = v, set.pointIntensity);

        void Number(string name, float end) => Move(() => skyBoxMaterial.GetFloat(name), v => skyBoxMaterial.SetFloat(name, v), end);
        void Paint(Material material, string name, Color end) => Blend(() => material.GetColor(name), v => material.SetColor(name, v), end);
        // Move and Blend differ only in type; both take seconds from Apply, so one call treats all
        // values alike.
        void Move(Func<float> get, Action<float> write, float end)
        {
            if (seconds > 0) Tweens.To(get, write, end, seconds).TiedTo(gameObject);
            else write(end);
        }
        void Blend(Func<Color> get, Action<Color> write, Color end)
        {
            if (seconds > 0) Tweens.To(get, write, end, seconds).TiedTo(gameObject);
            else write(end);
        }
    }

    /// <summary>
    /// Writes the four trial values straight into the sky material; the next Apply replaces them.
    /// </summary>
    public void UpdateParam()
    {
        skyBoxMaterial.SetFloat("_AtmosphereThickness", ness);
        skyBoxMaterial.SetColor("_SkyTint", skyT);
        skyBoxMaterial.SetColor("_GroundColor", cround);
        skyBoxMaterial.SetFloat("_Exposure", exposure);
    }
}
