/*
 * Switches the lamps between a lit and a dark look. LightFlash lights them and starts a countdown,
 * which Update runs down and ends with DisableLight. TriggerController asks for a flash at a
 * basket, Crowd at its jumps after a win.
 */
namespace BasketBallMachine;

/// <summary>The machine's lamps flash with each basket.</summary>
public class LightController : SingletonMono<LightController>
{
    const float Flash = 0.2f;

    public GameObject lightPlate1, lightPlate2;
    public MeshRenderer light1, light2, light3, light4, dengpai;
    /// <summary>
    /// The third is the first with an alpha of 0.
    /// </summary>
    public Color color1 = new(1, 0.9111888f, 0), color2 = Color.black, color3 = new(1, 0.9111888f, 0, 0);
    /// <summary>
    /// Zero or less means that no flash is running.
    /// </summary>
    float intervalTime = -1;
    Material[] m1;

    public override void Start()
    {
        // Entry 0 takes the sign's picture and entry 1 is a lamp, so light1 needs two materials.
        m1 = light1.materials;
        Texture sign = MaterialManager.Instance.texture[MaterialManager.Look];
        foreach (Material shown in new[] { dengpai.material, light4.material, m1[0] }) shown.SetTexture("_MainTex", sign);
    }

    public void LightFlash()
    {
        EnableLight();
        // A flash during another starts the 0.2 seconds over.
        intervalTime = Flash;
    }

    public override void Update()
    {
        if (intervalTime <= 0) return;
        intervalTime -= Clock.deltaTime;
        if (intervalTime > 0) return;
        DisableLight();
        intervalTime = -1;
    }

    void Set(bool isOn)
    {
        // Null until Start has run, and OnDisable can come before that.
        if (m1 is null) return;
        lightPlate1.SetActive(!isOn);
        lightPlate2.SetActive(isOn);
        foreach (Material lamp in new[] { m1[1], light2.material, light3.material }) lamp.SetColor("_Color", isOn ? color1 : color3);
    }

    public void EnableLight() => Set(true);
    public void DisableLight() => Set(false);
    public override void OnDisable() => DisableLight();
}
