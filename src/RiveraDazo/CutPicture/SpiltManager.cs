using System.Collections;

namespace CutPicture;

/// <summary>
/// Cut the picture into equal parts: knows the level's picture, its pieces, and how fair they are. Scripts set it up and hear
/// of the end. (The name, "split manager", is fixed: scripts use it.)
/// </summary>
public class SpiltManager : Component
{
    static readonly string[] sounds = ["cut", "lose", "measure", "perfect", "win"];

    public static SpiltManager instance;
    public static float effectVolume = 1;

    /// <summary>The pictures of all levels.</summary>
    public List<Sprite> levelSprte = new();

    /// <summary>Cuts allowed, and pieces wanted.</summary>
    public int cutCount = 1, spriteCount = 2;

    public Transform meshObjParent;
    public float allArea;

    /// <summary>What the latest stroke made: two neighbours were one.</summary>
    [NotStored] public List<SplitObject> splitList = new();

    /// <summary>Across the latest cut, and across each so far.</summary>
    public Vector3 normal;
    [NotStored] public List<Vector3> normalList = new();

    /// <summary>The pieces that are judged.</summary>
    [NotStored] public List<SplitObject> mesjList = new();

    public Action winCallBack, lossCallBack;

    /// <summary>Scripts may say the reason of a loss in the player's language.</summary>
    public Func<string, string> translate;

    public Camera uiCamera, mainCamera;
    public Canvas uiCanvas;
    public GameObject areaTextPrefab, winDlg, lossDlg, winBg, perfectBg, winEffect, condition, guidDlg;
    public Label lossTips;

    /// <summary>A mark for each cut that is left, and one for each piece.</summary>
    public Transform leftDaoCount, leftKuaiCount;

    /// <summary>The mark of a piece that is still missing, and of one that is there.</summary>
    public Sprite black, yellow;

    /// <summary>Shows the pieces while they are judged.</summary>
    public Material outline;

    public SoundSource effctAudio;
    public List<SoundClip> effctClip = new();

    /// <summary>Whether the line of a stroke stays to be seen; see <see cref="DrawLineUseImage.ShowLine"/>.</summary>
    public bool isLineOk;

    public override void Awake()
    {
        instance = this;
        InitGameData("no", cutCount, spriteCount, 1);
    }

    // They hold this object, and scripts and client don't see through each other's circles.
    public override void OnDestroy()
    {
        winCallBack = lossCallBack = null;
        translate = null;
    }

    public void InitGameData(string spritename, int cutCount, int spriteCount, int level)
    {
        if (spritename == "no") return;
        var picture = GetComponent<SpriteRenderer>();
        Sprite found = levelSprte.Find(sprite => sprite.name == spritename);
        if (found != null)
        {
            picture.sprite = found;
            picture.material.mainTexture = found.texture;
        }
        this.cutCount = cutCount;
        this.spriteCount = spriteCount;
        if (level != 1 || Preferences.GetInt("IsNeedGuid", 1) != 1) return;
        guidDlg.SetActive(true);
        Preferences.SetInt("IsNeedGuid", 0);
    }

    /// <param name="count">Cuts left.</param>
    public void ShowCutAndSpriteCount(int count)
    {
        for (int i = 0; i < leftDaoCount.childCount; i++) leftDaoCount.GetChild(i).gameObject.SetActive(i < count);
        int pieces = meshObjParent.childCount;
        for (int i = 0; i < leftKuaiCount.childCount; i++)
        {
            GameObject mark = leftKuaiCount.GetChild(i).gameObject;
            mark.SetActive(i < Math.Max(pieces, spriteCount));
            mark.GetComponent<Image>().sprite = i < pieces ? yellow : black;
        }
    }

    public void PlayEffectAudio(string name)
    {
        int clip = Array.IndexOf(sounds, name);
        if (clip >= 0) effctAudio.clip = effctClip[clip];
        effctAudio.volume = effectVolume;
        effctAudio.Play();
    }

    /// <summary>Pushes the halves of the latest cut apart.</summary>
    public void PlayMeshMove()
    {
        Log.Info("splitList.Count" + splitList.Count);
        for (int i = 0; i < splitList.Count; i++)
        {
            splitList[i].dir = i % 2 == 0 ? -normal : normal;
            splitList[i].isMove = true;
        }
        splitList.Clear();
    }

    public void ShowAreaAndResult()
    {
        foreach (Transform piece in meshObjParent) mesjList.Add(piece.GetComponent<SplitObject>());
        int[] shares = AreaShares.Percents(mesjList.Select(piece => piece.area), allArea);
        Texture picture = GetComponent<SpriteRenderer>().material.mainTexture;
        for (int i = 0; i < shares.Length; i++)
        {
            mesjList[i].perCount = shares[i];
            var shown = mesjList[i].GetComponent<MeshRenderer>();
            shown.sharedMaterial = outline;
            shown.material.mainTexture = picture;
            StartTask(ShowAreaTextAdd(AddLabel(mesjList[i]), shares[i]));
        }
        StartTask(ShowWinOrLossDlg());
    }

    Label AddLabel(SplitObject piece)
    {
        GameObject label = Copy(areaTextPrefab);
        label.transform.SetParent(uiCanvas.transform, false);
        label.transform.localScale = Vector3.one;
        Vector3 middle = mainCamera.WorldToScreenPoint(piece.GetComponent<MeshCollider>().bounds.center);
        uiCanvas.rectangle.ScreenToLocal(middle, uiCamera, out Vector2 place);
        label.transform.localPosition = place;
        return label.GetComponentInChildren<Label>();
    }

    IEnumerator ShowAreaTextAdd(Label text, int perCount)
    {
        for (int i = 0; i < perCount; i += 3)
        {
            yield return Wait.FrameEnd;
            text.text = i + "%";
        }
        text.text = perCount + "%";
    }

    IEnumerator ShowWinOrLossDlg()
    {
        yield return Wait.Seconds(0.3f);
        condition.SetActive(false);
        int[] shares = [.. mesjList.Select(piece => piece.perCount)];
        string fault = AreaShares.Fault(shares, spriteCount);
        if (fault is null) ShowWin(AreaShares.ArePerfect(shares));
        else ShowLoss(fault);
        yield return Wait.Seconds(1);
        (fault is null ? winCallBack : lossCallBack)?.Invoke();
    }

    void ShowWin(bool isPerfect)
    {
        winDlg.SetActive(true);
        (isPerfect ? perfectBg : winBg).SetActive(true);
        winEffect.SetActive(isPerfect);
        PlayEffectAudio(isPerfect ? "perfect" : "win");
    }

    void ShowLoss(string fault)
    {
        PlayEffectAudio("lose");
        lossDlg.SetActive(true);
        lossTips.text = translate?.Invoke(fault) ?? fault;
        foreach (SplitObject piece in mesjList) piece.GetComponent<MeshRenderer>().material.SetFloat("_isGray", 1);
    }
}
