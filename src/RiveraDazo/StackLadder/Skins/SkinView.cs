/*
 * Fills one tile of the skin room: the constructor looks up the tile's parts and hooks its button,
 * SetData shows a SkinInfo on it, and a click hands the skin to SkinMgr. The preview models come
 * from ObjectPool and stay on the tile from then on.
 */
namespace StackLadderEnter;

/// <summary>A tile of the skin room.</summary>
public class SkinView
{
    public GameObject go, txtLock, imgSelect, imgIcon, model, playerModel;
    public SkinInfo info;
    public int skinID;
    public SkinType skinType;
    public Button btnClick;
    public Transform skinPoint_wheel, skinPoint_char;

    public SkinView(GameObject go)
    {
        this.go = go;
        btnClick = go.GetComponent<Button>();
        (txtLock, imgSelect, imgIcon) = (go.transform.Find("Text").gameObject, go.transform.Find("outline").gameObject, go.transform.Find("icon").gameObject);
        (skinPoint_wheel, skinPoint_char) = (go.transform.Find("skinPoint_wheel"), go.transform.Find("skinPoint_char"));
        btnClick.onClick.AddListener(OnClick);
    }

    /// <summary>
    /// Returns null when the pool gives nothing, so callers check before use. Pose and scale are
    /// set anew because the object gets a new parent.
    /// </summary>
    static GameObject Show(GameType type, int id, Transform place)
    {
        GameObject made = ObjectPool.Instance.GetObj(type + "/SkinModel/" + id);
        if (made == null) return null;
        made.transform.SetParent(place, false);
        made.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        made.transform.localScale = Vector3.one;
        return made;
    }

    public void SetData(SkinInfo info)
    {
        this.info = info;
        (skinID, skinType) = (info.refSkin.SkinId, info.refSkin.SkinType);
        txtLock.SetActive(!info.IsUnlock);
        imgIcon.SetActive(false);
        Select(false);
        // Select(false) has just set the scale back to 1, so the worn skin gets its outline here
        // without growing to 1.2.
        imgSelect.SetActive(SkinMgr.Instance.GetCurUseSkin(info.gameType, skinType) == skinID);
        // Models are fetched only while there is none, so a tile has to keep its skin: later calls
        // just switch them on or off.
        if (model == null)
        {
            model = Show(info.gameType, skinID, skinType == SkinType.Item ? skinPoint_wheel : skinPoint_char);
            if (info.refSkin.OtherID != 0) playerModel = Show(info.gameType, info.refSkin.OtherID, skinPoint_char);
        }
        if (model != null) model.SetActive(info.IsUnlock);
        if (playerModel != null) playerModel.SetActive(info.IsUnlock && skinID != StackRollerPlayer.LonelyWheels);
    }

    public void Select(bool on)
    {
        imgSelect.SetActive(on);
        Util.SetScale(go.transform, on ? 1.2f : 1);
    }

    public void OnClick()
    {
        // The pattern also fails on null, so a click before SetData does nothing, like one on a
        // locked skin.
        if (info is { IsUnlock: true }) SkinMgr.Instance.UseSkin(info.gameType, skinType, skinID);
    }
}
