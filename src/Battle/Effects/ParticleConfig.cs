namespace Ostrel.Battle;

/// <summary>
/// Places the parts of an effect between the caster and a target, by ten slots that each hold one part. It wins over a
/// <see cref="SkillEffectConfig"/> on the same effect.
/// </summary>
[ScriptSlots]
public partial class ParticleConfig : Component
{
    [Flags]
    public enum EffectTypeFlag { Source = 1, SourceRow = 2, SourceArea = 4, Flying = 8, Dest = 16, DestRow = 32, DestArea = 64, Center = 128, CenterFliped = 256, Body = 512 }

    /// <summary>Which axes grow with the way. Kept: the default one is y.</summary>
    public enum StretchMode { Stretch_Default, Stretch_XYZ, Stretch_X, Stretch_Y, Stretch_Z, Stretch_None }

    /// <summary>An authored place.</summary>
    public struct TransformInfo
    {
        public Vector3 localPosition;
        public Rotation localRotation;
        public Vector3 localScale;
    }

    /// <summary>Follows the caster.</summary>
    public GameObject bodyEffect;
    public GameObject sourceEffect, sourceRowEffect, sourceAreaEffect;

    /// <summary>Reaches from the caster to the target.</summary>
    public GameObject flyingEffect;

    /// <summary>Flies backwards: its authored end lies at the caster.</summary>
    public bool flipFlying;
    public GameObject destEffect, destRowEffect;

    /// <summary>When there is one, the target point is the place of the target's side.</summary>
    public GameObject destAreaEffect;
    public GameObject centerEffect;

    /// <summary>In the middle of the stage, upside down when the caster is the higher one.</summary>
    public GameObject centerFlipedEffect;

    readonly Dictionary<string, TransformInfo> effectTransformSet = new();

    /// <summary>What other targets than the first get too.</summary>
    public EffectTypeFlag cloneFlag = EffectTypeFlag.Flying | EffectTypeFlag.Dest;

    /// <summary>The slots that hold a part.</summary>
    [NotStored] public EffectTypeFlag visibleFlag;

    /// <summary>Where the flying part was drawn from and to, in the template.</summary>
    public Vector3 sourcePoint, destPoint;
    Transform bodyTrans;
    public StretchMode stretch;

    /// <summary>Takes the node's own place, not the point of its card.</summary>
    public bool overrideSourcePoint, overrideDestPoint, forceDestGround;

    [NotStored] public Vector3 oriPos;
    [NotStored] public Rotation oriQuat;
    [NotStored] public Vector3 oriScale;
    [NotStored] public Matrix oriWorld2LocalMat;

    IEnumerable<(GameObject part, EffectTypeFlag flag)> slots =>
    [
        (sourceEffect, EffectTypeFlag.Source), (sourceRowEffect, EffectTypeFlag.SourceRow), (sourceAreaEffect, EffectTypeFlag.SourceArea), (flyingEffect, EffectTypeFlag.Flying),
        (destEffect, EffectTypeFlag.Dest), (destRowEffect, EffectTypeFlag.DestRow), (destAreaEffect, EffectTypeFlag.DestArea),
        (centerEffect, EffectTypeFlag.Center), (centerFlipedEffect, EffectTypeFlag.CenterFliped), (bodyEffect, EffectTypeFlag.Body),
    ];

    public override void Awake()
    {
        if (flyingEffect != null)
        {
            Transform part = flyingEffect.transform;
            (oriPos, oriQuat, oriScale, oriWorld2LocalMat) = (part.localPosition, part.localRotation, part.localScale, part.worldToLocal);
        }
        foreach ((GameObject part, EffectTypeFlag flag) in slots) CombineVisibleFlag(part, flag);
        if (centerFlipedEffect == null) return;
        Transform center = centerFlipedEffect.transform;
        effectTransformSet[nameof(centerFlipedEffect)] = new TransformInfo { localPosition = center.localPosition, localRotation = center.localRotation, localScale = center.localScale };
    }

    public void CombineVisibleFlag(GameObject obj, EffectTypeFlag flag) { if (obj != null) visibleFlag |= flag; }
    public void ResetVisible(GameObject obj, EffectTypeFlag flag) { if (obj != null) obj.SetActive((visibleFlag & flag) != 0); }

    /// <summary>Shows all parts again, each where the template has it.</summary>
    public void Reset()
    {
        foreach ((GameObject part, EffectTypeFlag flag) in slots) ResetVisible(part, flag);
        foreach ((GameObject part, EffectTypeFlag flag) in slots)
            if (flag != EffectTypeFlag.Flying) ResetEffect(part);
        ResetTransform(nameof(centerFlipedEffect), centerFlipedEffect);
        ResetFlyingEffect(flyingEffect);
    }

    public void ResetEffect(GameObject go) { if (go != null) go.transform.localPosition = Vector3.zero; }
    public void ResetFlyingEffect(GameObject go) => Restore(go, new TransformInfo { localPosition = oriPos, localRotation = oriQuat, localScale = oriScale });

    public void ResetTransform(string effectName, GameObject go) { if (!string.IsNullOrEmpty(effectName) && effectTransformSet.TryGetValue(effectName, out TransformInfo authored)) Restore(go, authored); }

    static void Restore(GameObject go, TransformInfo authored)
    {
        if (go == null) return;
        go.transform.SetLocalPose(authored.localPosition, authored.localRotation);
        go.transform.localScale = authored.localScale;
    }

    /// <param name="isMain">The instance of the first target, which shows all parts.</param>
    /// <param name="node">Not used.</param>
    public void Initialize(bool isMain, BattleActorNode node)
    {
        if (isMain) return;
        foreach ((GameObject part, EffectTypeFlag flag) in slots) ActiveEffect(part, (int)flag);
    }

    public void ActiveEffect(GameObject go, int flag) { if (go != null && ((int)cloneFlag & flag) == 0) go.SetActive(false); }
}
