/*
 * Blends fog, sky, sun and spring colours towards one entry of listEnvSet, at Start and whenever
 * SetEnvironment is called again. currentEnvIndex carries the sequence from call to call, and its
 * remainder by the length of the list picks the entry. Apart from that, Update scrolls the
 * textures of two materials every frame.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Gives each run a look of its own, one set after the other, and lets springs and boosters glide.</summary>
public class EnvironmentMgr : Component
{
    public static EnvironmentMgr Instance;

    /// <summary>
    /// Needs at least one set, because choosing the next one divides by the count.
    /// </summary>
    public List<EnvSet> listEnvSet = new();
    public Material roadMaterial, skyBoxMaterial, jumpBoardMaterial;
    public Light mainLight;
    public ScenerySys scenerySys;

    /// <summary>Sets applied so far.</summary>
    public int currentEnvIndex;
    public int index, currentBossEnvIndex;
    public float tweenTimer = 1;

    /// <summary>Of springs and boosters.</summary>
    public Material bigJumpMaterial, accelerateMaterial;
    public float bigJumpoffset_Y, accelerateOffset_Y, offsetSpeed = 10;

    public static Color fogColor { get => Surroundings.fogColor; set => Surroundings.fogColor = value; }

    public override void Awake() => Instance = this;
    public override void Start() => SetEnvironment();

    /// <summary>Goes on to the next set.</summary>
    public void SetEnvironment() => SetEnvironment(currentEnvIndex % listEnvSet.Count, 1);

    public void SetEnvironment(int iEnvIndex, float duration)
    {
        // Counts up even when the caller names the set. With three sets and the counter going from
        // 4 to 5, the next automatic choice is 5 % 3 = 2, whichever set was named here.
        currentEnvIndex++;
        EnvSet set = listEnvSet[iEnvIndex];
        Tweens.To(() => fogColor, v => fogColor = v, set.fogColor, duration).TiedTo(gameObject);
        skyBoxMaterial.TweenColor(set.skyBoxMaterialInfo.albedo, duration, "_UP").TiedTo(gameObject);
        skyBoxMaterial.TweenColor(set.skyBoxMaterialInfo.emissionColor, duration, "_DOWN").TiedTo(gameObject);
        mainLight.TweenColor(set.lightComponentInfo.lightColor, duration);
        mainLight.TweenIntensity(set.lightComponentInfo.lightIntensity, duration);
        jumpBoardMaterial.TweenColor(set.jumpBoardMaterialInfo.albedo, duration).TiedTo(gameObject);
        jumpBoardMaterial.TweenColor(set.jumpBoardMaterialInfo.emissionColor, duration, "_EmissionColor").TiedTo(gameObject);
    }

    // The arena looks like the road.
    public void SetBossEnviroment() { }
    public void SetBossEnvironment(int iEnvIndex, float duration) { }
    public void TestEnvironment() { }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.L)) SetEnvironment();
        UpdateBigJumpMaterial();
        UpdateAccelerateMaterial();
    }

    public void UpdateBigJumpMaterial() => Glide(bigJumpMaterial, bigJumpoffset_Y += Clock.deltaTime);
    /// <summary>
    /// Scaled by offsetSpeed, unlike the spring's: at 10, half a second adds 5 here and 0.5 there.
    /// </summary>
    public void UpdateAccelerateMaterial() => Glide(accelerateMaterial, accelerateOffset_Y += offsetSpeed * Clock.deltaTime);

    /// <summary>
    /// The way only grows while time runs, and its negation keeps the texture gliding in one
    /// direction.
    /// </summary>
    static void Glide(Material material, float way) => material.SetTextureOffset("_MainTex", new Vector2(0, -way));

    public void TweenColor(Color cur, Color targetColor, float tweenTimer) => StartTask(Tween(cur, targetColor, tweenTimer));

    // Kept: the colour is blended and given to nobody.
    static IEnumerator Tween(Color cur, Color targetColor, float tweenTimer)
    {
        for (float start = Clock.time; Clock.time - start < tweenTimer;)
        {
            // Each step starts from the last result, so the blend runs ahead of a linear one: from
            // 0 to 1, shares of 0.25 and then 0.5 give 0.25 and then 0.625.
            cur = Color.Lerp(cur, targetColor, (Clock.time - start) / tweenTimer);
            yield return null;
        }
    }
}
