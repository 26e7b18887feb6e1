/*
 * Shows one arrow for each angle that comes with ShowNearEnemy, and listens only while it is
 * enabled. PlayerMgr measures the angles; ShowDir takes arrows from a list that only grows, turns
 * each one and pushes its picture out to the edge by Distance. An empty list or HideNearEnemy
 * hides them all.
 */
namespace DrawPunchEnter;

/// <summary>Arrows at the edge of the screen, towards opponents that it does not show.</summary>
public class DirProxy : Component
{
    /// <summary>Of the canvas that the arrows were drawn for.</summary>
    const float CanvasWidth = 750, Margin = 50;

    readonly List<DirItemView> itemProxyList = new();
    GameObject itemPrefab;
    Transform transListParent;

    /// <summary>Half of the area that the arrows keep to. (The name is fixed.)</summary>
    float wide, heigh;

    public override void Awake()
    {
        transListParent = transform;
        itemPrefab = transform.Find("dir").gameObject;
        itemPrefab.SetActive(false);
        // The screen's width cancels out, so half the width is 750 / 2 - 50 = 325 on every screen.
        // Only the height varies: 1080 by 1920 gives about 617.
        float scale = CanvasWidth / Screen.width;
        wide = scale * Screen.width * 0.5f - Margin;
        heigh = scale * Screen.height * 0.5f - Margin;
    }

    public override void OnEnable() => Listen(true);

    public override void OnDisable() => Listen(false);

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.GameWin, OnGameWin), (SendType.GameLoss, OnGameLoss), (SendType.ShowNearEnemy, OnShowNearEnemy), (SendType.HideNearEnemy, OnHideNearEnemy));

    void OnGameWin(object[] _) { }
    void OnGameLoss(object[] _) { }
    void OnHideNearEnemy(object[] _) => ClearData();

    void OnShowNearEnemy(object[] args)
    {
        var angles = (List<float>)args[0];
        if (angles.Count == 0) ClearData();
        else ShowDir(angles);
    }

    public void ShowDir(List<float> angles)
    {
        for (int i = 0; i < angles.Count; i++)
        {
            // Arrows are made one at a time, as the index reaches the end of the list; surplus
            // ones are hidden below and kept for later.
            if (i == itemProxyList.Count) itemProxyList.Add(new DirItemView(Copy(itemPrefab, transListParent)));
            itemProxyList[i].SetData();
            SetPos(itemProxyList[i], angles[i]);
        }
        for (int i = angles.Count; i < itemProxyList.Count; i++) itemProxyList[i].ClearData();
    }

    void SetPos(DirItemView arrow, float angle)
    {
        arrow.dirRT.localEulerAngles = new Vector3(0, 0, angle);
        // The picture moves along the y axis of its turned parent, so one length is enough. The
        // sign matters only to the turn, since both sides are equally wide.
        arrow.iconRT.anchoredPosition = arrow.iconRT.anchoredPosition with { y = MathF.Abs(Distance(MathF.Abs(angle), wide, heigh)) };
    }

    /// <summary>From the middle to the edge, towards an angle from the top.</summary>
    internal static float Distance(float angle, float wide, float heigh)
    {
        static float Sin(float degrees) => MathF.Sin(degrees * Maths.ToRadians);
        static float Cos(float degrees) => MathF.Cos(degrees * Maths.ToRadians);
        // With wide at 325, 60 degrees gives 325 / sin 60 = 375, and 120 gives 325 / cos 30, the
        // same again below the middle.
        return angle switch
        {
            <= 0 or >= 180 => heigh, <= 30 => heigh / Sin(90 - angle), <= 90 => wide / Sin(angle), <= 150 => wide / Cos(angle - 90), _ => heigh / Sin(angle - 90),
        };
    }

    public void ClearData()
    {
        foreach (DirItemView arrow in itemProxyList) arrow.ClearData();
    }
}
