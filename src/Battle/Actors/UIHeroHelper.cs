/*
 * Pushes three shadow values from its fields into the shadow materials of an actor's mesh, and
 * copies them, with the colours and rotations of a light group, into a config. Start and
 * ChangeShadow take up the card through Find, and ChangeMat and ResumeOriginMaterial rely on the
 * card found there.
 */
using Ostrel.Battle;

/// <summary>Tries shadows on an actor of a screen, and records them with the lights. Nothing of the client calls it.</summary>
public class UIHeroHelper : Component
{
    public LightController controller;
    public int lightGroupIndex = 2;
    public Card uiActorObj;
    public UIActorNode node;
    public UIActorNodeConfig config;
    public SkillEffectConfig bodyEffect;

    /// <summary>Degrees.</summary>
    public float ShadowAngle;
    public float ShadowLength;
    public float ShadowAlpha = 0.6f;
    public Material targetMat;

    // As last written.
    float tempValue_angle = -1, tempValue_length = -1, tempValue_alpha = -1;
    GameObject obj;
    Card objCard;
    SkinnedMeshRenderer meshRender;

    public override void Start() => Find();

    void Find()
    {
        // Does nothing without a card, and keeps the one already taken up while both references
        // live.
        if (uiActorObj == null || (obj != null && objCard != null)) return;
        obj = uiActorObj.gameObject;
        objCard = uiActorObj;
    }

    public void PlayAnimator()
    {
        bodyEffect.transform.SetParent(node.transform, false);
        node.AttachActor(uiActorObj.gameObject, true, false);
    }

    public void ChangeShadow()
    {
        if (uiActorObj == null) return;
        Find();
        // Searched for once and then kept, since the search walks the card's children.
        if (meshRender == null) meshRender = objCard.GetComponentInChildren<SkinnedMeshRenderer>();
        Write(ShadowAngle, ref tempValue_angle, (shadow, value) => shadow.SetFloat("_Shadow_Rotated", value));
        Write(ShadowLength, ref tempValue_length, (shadow, value) => shadow.SetFloat("_Shadow_Length", value));
        Write(ShadowAlpha, ref tempValue_alpha, (shadow, value) => shadow.SetColor("_Shadow_Color", new Color(0, 0, 0, value)));
    }

    /// <summary>
    /// Sets one value on the shadow materials if it differs from the last one written. The
    /// remembered values start at -1, so the first call writes an angle of 0 and an alpha of 0.6
    /// too.
    /// </summary>
    void Write(float value, ref float written, Action<Material, float> write)
    {
        if (value == written) return;
        written = value;
        foreach (Material shadow in meshRender.materials.Where(CardUtility.IsShadow)) write(shadow, value);
    }

    public void SaveData()
    {
        // The index must lie within the controller's groups. The shadow values come from the
        // fields, whether or not ChangeShadow has written them.
        LightGroup group = controller.lightGroup[lightGroupIndex];
        (config.m_mainLightColor, config.m_mainLightRota) = (group.mainLight.color, group.mainLight.transform.rotation);
        (config.m_subLightColor, config.m_subLightRota) = (group.subLight.color, group.subLight.transform.rotation);
        (config.m_shadowAlpha, config.m_shadowLength, config.m_shadowAngle) = (ShadowAlpha, ShadowLength, ShadowAngle);
    }

    public void ChangeMat() => objCard.SetupTempMaterial(targetMat);
    public void ResumeOriginMaterial() => objCard.RestoreOriginMaterial();
}
