/*
 * Chooses the sprite of an Image by language and, within a language, by gamekey. Awake turns the
 * list set on the component into a dictionary of dictionaries, Start shows the first picture, and
 * CHANGE_LANGUAGE brings a new choice while the component is enabled.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using UrlManager = vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager.UrlManager;

namespace vuskVuduzUzizo.Scripts;

/// <summary>Shows another picture in each language; the first one where a language has none.</summary>
public class I18nImgSwitch : Component
{
    public List<LanguageImgItem> languageList;

    Image _uiImg;
    readonly Dictionary<LanguageType, Dictionary<string, Sprite>> imgDict = new();

    public override void Awake()
    {
        _uiImg = GetComponent<Image>();
        imgDict.Clear();
        foreach (LanguageImgItem item in languageList)
        {
            // A language without a list gets no entry, so it falls back to the first language; an
            // empty list does get one and prevents that.
            if (item.gamekeyList is null) continue;
            if (!imgDict.TryGetValue(item.languageType, out Dictionary<string, Sprite> pictures)) imgDict.Add(item.languageType, pictures = new());
            // Entries of the same language are merged, and for a repeated gamekey the first sprite
            // stays.
            foreach (GamekeyImgItem picture in item.gamekeyList) pictures.TryAdd(picture.gamekey, picture.sprite);
        }
    }

    public override void OnEnable() => EventManager.Instance.AddListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshImg);
    public override void OnDisable() => EventManager.Instance.RemoveListener<LanguageType>(EventDefine.CHANGE_LANGUAGE, RefreshImg);
    public override void Start() => RefreshImg(ResourceLoad.CurLang);

    /// <param name="language">Has no effect: the language in use counts.</param>
    public void RefreshImg(LanguageType language)
    {
        // An empty dictionary would make First throw below.
        if (imgDict.Count == 0 || _uiImg == null) return;
        Dictionary<string, Sprite> pictures = imgDict.GetValueOrDefault(ResourceLoad.CurLang) ?? imgDict.First().Value;
        // A null key would throw, hence the empty text. The picture for this gamekey comes before
        // the one for "all"; with neither, the Image keeps what it shows.
        if (pictures.TryGetValue(UrlManager.Instance.GetGameKey() ?? "", out Sprite picture) || pictures.TryGetValue("all", out picture)) _uiImg.sprite = picture;
    }
}
