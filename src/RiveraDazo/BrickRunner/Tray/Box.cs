namespace BrickRunnerEnter;

/// <summary>A place of the tray: empty, or with a board.</summary>
public class Box : Component
{
    const float Parting = 1.5f, Clack = 0.2f;

    /// <summary>Shown while a board is dragged that could merge with the one here.</summary>
    public GameObject highlight;

    /// <summary>Its only child is the board.</summary>
    public GameObject airPort;

    /// <summary>The halves that fly apart and together.</summary>
    public Image img1, img2;
    public ParticleSystem particle;

    /// <summary>Copied for each board.</summary>
    public GameObject tankeObj;
    public Sprite airDrop;

    /// <summary>A merged board pops up here.</summary>
    public bool isScale;

    /// <summary>All levels look alike; a number tells them apart.</summary>
    static Sprite picture => Resources.Load<Sprite>("HechengSprites/1");

    Transform slot => airPort.transform;

    /// <summary>Two boards are just becoming one.</summary>
    public bool isMerging => isScale || img1.gameObject.activeSelf;

    public bool IsEmpty() => slot.childCount == 0;
    public bool IsNotEmpty() => !IsEmpty();

    /// <summary>The board's level, or -2; also while the tray is hidden during a run. Two that fly together are already one.</summary>
    public int GetId() => airPort.GetComponentInChildren<DragOnPic>(true).Exists(out DragOnPic tile) ? tile.id + (img1.gameObject.activeSelf ? 1 : 0) : -2;

    /// <summary>The same, or -1.</summary>
    public int PlaneID() => IsNotEmpty() && airPort.GetComponentInChildren<BaseImage>().Exists(out BaseImage tile) ? tile.id : -1;

    /// <summary>Whatever lay here is gone.</summary>
    /// <param name="id">A board's level; -1 and -2 leave the place empty.</param>
    public void SetId(int id)
    {
        foreach (Transform old in slot) Destroy(old.gameObject);
        if (id < 0) return;
        DragOnPic tile = Copy(tankeObj, slot).GetComponent<DragOnPic>();
        tile.id = id;
        tile.GetComponent<Image>().sprite = picture;
        tile.Refresh();
        tile.transform.localPosition = tile.transform.localScale = Vector3.zero;
        tile.gameObject.SetActive(true);
        tile.transform.TweenScale(1, 0.3f);
    }

    /// <summary>Two boards have met here: they part, clack together, and are one.</summary>
    /// <param name="go">The one that stays.</param>
    /// <param name="yes">Not used.</param>
    /// <param name="id">The level of both.</param>
    public void ShowMerge(GameObject go, bool yes, int id)
    {
        Fly(img1, Parting);
        Fly(img2, -Parting).OnEnd(() => Merge(go.GetComponent<DragOnPic>()));
    }

    static Tween Fly(Image half, float aside)
    {
        half.sprite = picture;
        half.gameObject.SetActive(true);
        half.transform.localPosition = Vector3.zero;
        Vector3 here = half.transform.position;
        return half.transform.TweenPath([here, here + new Vector3(aside, 0, 0), here], Clack).Ease(Ease.QuadIn);
    }

    void Merge(DragOnPic tile)
    {
        img1.gameObject.SetActive(false);
        img2.gameObject.SetActive(false);
        particle.Play();
        if (isScale || tile == null) return;
        isScale = true;
        SoundManager.instance.Play(SoundId.Merge);
        particle.Play();
        tile.GetComponent<Image>().sprite = picture;
        tile.UpdateId();
        Tweens.Sequence().Append(tile.transform.TweenScale(1.5f, Clack)).Append(tile.transform.TweenScale(1, Clack)).Call(() =>
        {
            isScale = false;
            AirportManager.Instance.SaveAirInfo();
        }).TiedTo(this);
        if (AppData.instance.curMaxTankLevel < tile.id) AppData.instance.curMaxTankLevel++;
        Vector2 place = ((Rectangle)transform).anchoredPosition + ((Rectangle)transform.parent).anchoredPosition;
        MainLayer.instance.AddMergeCount(place.x, place.y);
    }
}
