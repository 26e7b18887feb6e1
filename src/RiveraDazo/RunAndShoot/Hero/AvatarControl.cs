/*
 * Drives one body of the hero: its clips, its two trails and its skin materials. Awake hands the
 * clips of Launch.Instance to the ClipPlayer, so Launch must be ready by then. The play methods
 * then pick clips by name, and those for a change of role queue Show_01 to follow.
 */
namespace RunAndShootEnter;

/// <summary>A body of the hero.</summary>
public class AvatarControl : Component
{
    public ClipPlayer anim;
    public Transform palmLNode, palmRNode;
    public GameObject trailGoL, trailGoR;
    public AvatarSkin[] avatarSkinArray;

    public override void Awake() => RevertClip(Launch.Instance.aniClips);

    public void RevertClip(Clip[] clips)
    {
        foreach (Clip clip in clips) anim.AddClip(clip);
    }

    public void SetTrailGoState(bool flag)
    {
        trailGoL.SetActive(flag);
        trailGoR.SetActive(flag);
    }

    public void PlayAnimation_ChangingRole(string aniName)
    {
        anim.CrossFade(aniName, 0.3f);
        anim.Queue("Show_01");
    }

    /// <returns>The seconds that it takes.</returns>
    public float PlayAnimation_ChangingRole_UpVersion(string aniName)
    {
        anim.Play(aniName);
        anim.Queue("Show_01");
        // The length is that of aniName alone, without the queued Show_01.
        return anim.LengthOf(aniName);
    }

    public void PlayAnimation_ShowTrailing(string aniName) => anim.Play(aniName);

    /// <param name="isHave">The player owns it; otherwise it is grey.</param>
    public void MaterialControl(bool isHave)
    {
        // A missing array counts as an empty one, so nothing changes.
        foreach (AvatarSkin skin in avatarSkinArray ?? [])
        {
            // An entry that lacks its model, a material or the renderer is logged and passed over;
            // the others still change.
            if (skin.mode == null || skin.originalMat == null || skin.greyMat == null || !skin.mode.TryGetComponent(out SkinnedMeshRenderer shown)) Log.Error("avatarSkinArray is Null!");
            else shown.sharedMaterial = isHave ? skin.originalMat : skin.greyMat;
        }
    }
}
