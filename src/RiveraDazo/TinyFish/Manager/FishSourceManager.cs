/*
 * Loads the shared assets through the caller's loader, keeps them in fields and hands them out by
 * name or by getter. Init asks for seven assets without waiting in between; each arrival stores
 * its own and raises _loadCount, and the seventh runs the callback. The lookups and getters read
 * those fields, so they belong after that callback.
 */
namespace RiveraDazo.TinyFish.Manager;

/// <summary>Fetches what all levels share, and finds pictures, sounds and fish by name.</summary>
public class FishSourceManager : Singleton<FishSourceManager>
{
    /// <summary>
    /// Must equal the number of Ask calls in Init: if it is lower, the callback runs too early, if
    /// higher, never.
    /// </summary>
    const int All = 7;

    FishFactory _fishFactory;
    FishBgImage _fishBgImage;
    FishAudio _fishAudio;

    /// <summary>The number over a fish, the ring of a tap, and the burst of a new body. (The names are fixed.)</summary>
    GameObject _fishGarade, _clickRipple, _changeEffect;

    /// <summary>
    /// Init does not fetch gamePath: TinyFishEnter uses it as its template.
    /// </summary>
    public string bgPath = Config.AssetUtility.GetPrefabPath("fishbgimage"), fishPath = Config.AssetUtility.GetPrefabPath("fishfactory"),
        audioPath = Config.AssetUtility.GetPrefabPath("fishaudio"), gamePath = Config.AssetUtility.GetPrefabPath("fishgame"),
        textPath = Config.AssetUtility.GetPrefabPath("fishtextview"), ripplePath = Config.AssetUtility.GetPrefabPath("ripple"),
        changeEffect = Config.AssetUtility.GetPrefabPath("changeeffect");

    int _loadCount;

    public void Init(Action<string, Action<EngineObject>> loader, Action then)
    {
        if (_fishBgImage != null && _loadCount >= All)
        {
            then();
            return;
        }
        // After a load that stopped at 5, counting on would reach 7 with only two of the new
        // answers.
        _loadCount = 0;
        void Ask(string path, Action<EngineObject> take) => loader(path, asset =>
        {
            if (asset == null)
            {
                Log.Error(path + " is missing");
                return;
            }
            // Stored before it is counted, so the callback finds the seventh asset in place.
            take(asset);
            if (++_loadCount == All) then();
        });
        Ask("riveradazo/tinyfish/csv/csv.json", table => DataManager.Instance.Init(((TextAsset)table).text));
        Ask(bgPath, holder => _fishBgImage = ((GameObject)holder).GetComponent<FishBgImage>());
        Ask(fishPath, holder => _fishFactory = ((GameObject)holder).GetComponent<FishFactory>());
        Ask(audioPath, holder => _fishAudio = ((GameObject)holder).GetComponent<FishAudio>());
        Ask(textPath, template => _fishGarade = (GameObject)template);
        Ask(ripplePath, template => _clickRipple = (GameObject)template);
        Ask(changeEffect, template => _changeEffect = (GameObject)template);
    }

    public GameObject GetFishGameObject(string name)
    {
        // The shared template itself, switched on, not a copy; null if no fish has this name.
        GameObject template = _fishFactory.fishLists.Find(fish => fish.name == name);
        if (template != null) template.SetActive(true);
        return template;
    }

    public Sprite GetBgSprite(string name) => _fishBgImage.fishBg.Find(picture => picture.name == name);
    public SoundClip GetAudioClip(string name) => _fishAudio.fishAuido.Find(clip => clip.name == name);
    public GameObject GetFishTextGrade() => _fishGarade;
    public GameObject GetFishEffect() => _changeEffect;
    public GameObject getRippleGameObject() => _clickRipple;
}
