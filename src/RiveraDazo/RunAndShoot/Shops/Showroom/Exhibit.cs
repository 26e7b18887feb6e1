namespace RunAndShootEnter;

/// <summary>Bodies, guns and trails that screens show.</summary>
static class Exhibit
{
    static ScriptableObjectAssetsCtr tables => Launch.Instance.ScriptableObjectAssetsCtr;

    /// <summary>In place of <paramref name="shown"/>. A holder with a stage shows it there.</summary>
    public static void Put(ref GameObject shown, GameObject made, Transform holder)
    {
        if (shown != null) Destroy(shown);
        shown = made;
        if (made == null) return;
        made.transform.SetParent(holder.gameObject.TryGetComponent(out ModelStage stage) ? stage.stage : holder, false);
        made.transform.localPosition = Vector3.zero;
        made.transform.localRotation = Rotation.identity;
        made.transform.localScale = Vector3.one;
    }

    /// <summary>At ease, with its face to the viewer.</summary>
    public static GameObject Body(int index)
    {
        GameObject body = tables._playerModeListConfig.GetMode(SkinMgr.Instance.GetPlayModeInfo(index).modeName);
        body.GetComponent<AvatarControl>().PlayAnimation_ShowTrailing("Show_01");
        return body;
    }

    public static GameObject Gun(int index) => tables._gunListConfig.GetGunMode(SkinMgr.Instance.GetGunInfo(index).gunName);
    public static GameObject Trail(int index) => tables._trailListConfig.GetMode(SkinMgr.Instance.GetTrailingInfo(index).trailName);
    public static Sprite GunIcon(int index) => tables._gunIconListConfig.GetObject(SkinMgr.Instance.GetGunInfo(index).gunName);
    public static Sprite TrailIcon(int index) => tables._trailIconListConfig.GetSprite(SkinMgr.Instance.GetTrailingInfo(index).trailName);

    /// <summary>One in each hand.</summary>
    public static void Trails(ref GameObject left, ref GameObject right, int index, AvatarControl body)
    {
        Put(ref left, Trail(index), body.palmLNode);
        Put(ref right, Trail(index), body.palmRNode);
    }

    /// <summary>One in each hand; the left one is turned over.</summary>
    public static void Guns(ref GameObject left, ref GameObject right, int index, AvatarControl body)
    {
        Put(ref left, Gun(index), body.palmLNode);
        Put(ref right, Gun(index), body.palmRNode);
        if (left != null) left.transform.localEulerAngles = new Vector3(180, 0, 0);
    }
}
