using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>A boat in the row that waits; a touch makes it the next to sail. It draws nothing itself.</summary>
public class BoatCardUI : Graphic
{
    /// <summary>Seconds between two hops of the one that sails next.</summary>
    const float HopEvery = 2.72f, FirstHop = 2;

    /// <summary>From face to face.</summary>
    const float Between = 37;

    const float Ground = 17.5f, SmallScale = 0.7f;

    public Image mBoatImg;
    public CanvasGroup mLockGroup;

    /// <summary>Faces of the squads aboard, one for each place.</summary>
    public Image[] mCrewImgArr = [];

    int mIndex;
    Action<int> mOnClick;
    float mFocusTime;

    public bool IsUnlock { get => !mLockGroup.IsGroupVisible(); set => mLockGroup.SetGroupVisible(!value); }
    public Sprite BoatSprite { set => mBoatImg.sprite = value; }

    /// <param name="soldiers">By place, -1 where nobody stands; null for a boat that is gone or empty.</param>
    public void ShowCrew(int[] soldiers)
    {
        int aboard = 0;
        foreach (int id in soldiers ?? [])
            if (id >= 0) mCrewImgArr[aboard++].sprite = InGameUI.Instance.GetSoliderSprite(SoldiresStatic.Find(id).m_picture);
        for (int i = 0; i < mCrewImgArr.Length; i++)
        {
            mCrewImgArr[i].gameObject.SetActive(i < aboard);
            // They stand in the middle of the boat.
            mCrewImgArr[i].rectangle.anchoredPosition = new Vector2((i - (aboard - 1) / 2f) * Between, mCrewImgArr[i].rectangle.anchoredPosition.y);
        }
    }

    public void Init(int index, Action<int> onClick) => (mIndex, mOnClick) = (index, onClick);

    public override void OnPopulateMesh(MeshBuffer mesh) => mesh.Clear();
    public override void OnPointerClick(PointerEvent e) => mOnClick?.Invoke(mIndex);

    void Put(float scale, float y)
    {
        Tweens.Stop(transform);
        rectangle.localScale = Vector3.one * scale;
        rectangle.anchoredPosition = new Vector2(rectangle.anchoredPosition.x, y);
    }

    Tween MoveTo(float y, float seconds) => rectangle.TweenAnchoredPositionAxis(1, y, seconds);

    public void ResetCard()
    {
        Put(SmallScale, Ground);
        mFocusTime = 0;
    }

    public void PlayLight()
    {
        Put(1, 7.5f);
        MoveTo(Ground, 0.2f);
        mFocusTime = FirstHop;
    }

    public void PlayDark()
    {
        Put(SmallScale, 36.8f);
        MoveTo(Ground, 0.2f);
        mFocusTime = 0;
    }

    /// <summary>"Take me!"</summary>
    public void PlayFocus()
    {
        Put(rectangle.localScale.x, Ground);
        Tweens.Sequence().Append(MoveTo(45, 0.24f)).Append(MoveTo(20.5f, 0.15f)).Append(MoveTo(38.5f, 0.12f)).Append(MoveTo(Ground, 0.21f)).TiedTo(transform);
        mFocusTime = HopEvery;
    }

    public override void Update()
    {
        if (mFocusTime > 0 && (mFocusTime -= Clock.deltaTime) <= 0) PlayFocus();
    }

    public override void OnDestroy()
    {
        Tweens.Stop(transform);
        base.OnDestroy();
    }
}
