using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The bar over whoever has just been hit.</summary>
public class SoliderHeadUI : Component
{
    /// <summary>Seconds that it stays, and that it takes to go.</summary>
    const float Stay = 3, FadeTime = 0.1f;

    /// <summary>A share: with less the player's bar warns.</summary>
    const float Low = 0.2f;

    public CanvasGroup mContentGroup;
    public Canvas mUICanvas;
    public Image mHpProImg;

    /// <summary>The player's, the same when it is low, and the enemy's.</summary>
    public Sprite[] mProSpriteArr = [];

    float mHideTime;
    ECampType mCampType;

    /// <summary>Shows a loss. The first hit brings the bar, unless it was the last one too.</summary>
    public static void Show(ref SoliderHeadUI bar, Transform above, float height, ECampType camp, int hp, int maxHp)
    {
        if (bar == null)
        {
            if (hp == 0) return;
            bar = PrefabPoolManager.Instance.Get(KEY_SOLIDER_HEAD_UI).GetComponent<SoliderHeadUI>();
            bar.transform.SetParent(above);
            bar.transform.localPosition = Vector3.up * height;
            bar.Init(WorldManager.Instance.BattleMgr.Camera, camp);
            bar.UpdateHpVal(maxHp, maxHp, false);
        }
        bar.UpdateHpVal(hp, maxHp, true);
    }

    public static void Recycle(ref SoliderHeadUI bar)
    {
        if (bar != null) PrefabPoolManager.Instance.Recycle(bar.gameObject);
        bar = null;
    }

    public void Init(Camera camera, ECampType campType)
    {
        mUICanvas.worldCamera = camera;
        mCampType = campType;
        UpdateHpProSprite();
    }

    public void UpdateHpVal(int curHp, int maxHp, bool isTween)
    {
        Tweens.Stop(mHpProImg);
        float fill = (float)curHp / maxHp;
        if (isTween) mHpProImg.TweenFill(fill, (mHpProImg.fillAmount - fill) * 0.5f).OnUpdate(UpdateHpProSprite);
        else
        {
            mHpProImg.fillAmount = fill;
            UpdateHpProSprite();
        }
        mHideTime = Stay;
        Tweens.Stop(mContentGroup);
        if (mContentGroup.alpha < 0.01f) mContentGroup.alpha = 1;
    }

    public void UpdateHpProSprite()
    {
        if (mCampType == ECampType.Enemy) mHpProImg.sprite = mProSpriteArr[2];
        else if (mCampType == ECampType.Player) mHpProImg.sprite = mProSpriteArr[mHpProImg.fillAmount > Low ? 0 : 1];
    }

    public override void Update()
    {
        if (mHideTime > 0 && (mHideTime -= Clock.deltaTime) <= 0) mContentGroup.TweenAlpha(0, FadeTime);
    }

    public override void LateUpdate()
    {
        if (mUICanvas.worldCamera != null) transform.rotation = mUICanvas.worldCamera.transform.rotation;
    }
}
