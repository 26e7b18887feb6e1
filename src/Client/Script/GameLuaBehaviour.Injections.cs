public partial class GameLuaBehaviour
{
    // What templates name for the scripts. Filled there: the lists of records; made from them in Awake: the maps.

    public List<Injection_object> obj;
    /// <summary>
    /// Names need to be unique within one list only: "icon" may stand here and in obj, since the
    /// two fill separate maps.
    /// </summary>
    public List<InjectionArray> objAry;
    /// <summary>
    /// Doubles as the sign that the maps were made: Awake makes them when hasWoken is set but this
    /// is null, as in a copy. Values assigns it before adding a record, so even a bad name in obj
    /// doesn't leave it null.
    /// </summary>
    public Dictionary<string, EngineObject> objDic;
    public Dictionary<string, EngineObject[]> objDicAry;

    public List<Injectionlong> longObj;
    public List<InjectionlongArray> longObjAry;
    /// <summary>
    /// Unlike objDic, this map leads to the record, so its reader gets an Injectionlong and not a
    /// bare number.
    /// </summary>
    public Dictionary<string, Injectionlong> longObjDic;
    public Dictionary<string, InjectionlongArray> longObjDicAry;

    public List<Injectionstring> stringObj;
    public List<InjectionstringArray> stringObjAry;
    public Dictionary<string, Injectionstring> stringObjDic;
    public Dictionary<string, InjectionstringArray> stringObjDicAry;

    public List<Injectiondouble> doubleObj;
    public List<InjectiondoubleArray> doubleObjAry;
    public Dictionary<string, Injectiondouble> doubleObjDic;
    public Dictionary<string, InjectiondoubleArray> doubleObjDicAry;

    public List<InjectionAnimator> animatorObj;
    public List<InjectionAnimatorArray> animatorObjAry;
    public Dictionary<string, Animator> animatorObjDic;
    /// <summary>
    /// Ends in ObjAryDicAry, as the dropdowns' array map does, where the other array maps end in
    /// DicAry right after Obj. Code that builds field names from the kind has to allow for both.
    /// </summary>
    public Dictionary<string, Animator[]> animatorObjAryDicAry;

    public List<InjectionDropdown> DropdownObj;
    public List<InjectionDropdownArray> DropdownObjAry;
    public Dictionary<string, Dropdown> DropdownObjDic;
    public Dictionary<string, Dropdown[]> DropdownObjAryDicAry;

    public List<Injectionsprite> spriteObj;
    public List<InjectionspriteArray> spriteObjAry;
    public Dictionary<string, Sprite> spriteObjDic;
    public Dictionary<string, Sprite[]> spriteObjDicAry;

    public List<InjectionTexture2D> Texture2DObj;
    public List<InjectionTexture2DArray> Texture2DObjAry;
    /// <summary>
    /// The values are of type Picture, whatever the list's name suggests, so Values demands that
    /// the records are Injection&lt;Picture&gt;.
    /// </summary>
    public Dictionary<string, Picture> Texture2DObjDic;
    public Dictionary<string, Picture[]> Texture2DObjDicAry;

    public List<InjectionTexture> TextureObj;
    public List<InjectionTextureArray> TextureObjAry;
    public Dictionary<string, Texture> TextureObjDic;
    public Dictionary<string, Texture[]> TextureObjDicAry;

    public List<InjectionMaterial> MaterialObj;
    public List<InjectionMaterialArray> MaterialObjAry;
    public Dictionary<string, Material> MaterialObjDic;
    public Dictionary<string, Material[]> MaterialObjDicAry;

    public List<Injectionimage> imageObj;
    public List<InjectionimageArray> imageObjAry;
    public Dictionary<string, Image> imageObjDic;
    public Dictionary<string, Image[]> imageObjDicAry;

    public List<InjectionText> TextObj;
    public List<InjectionTextArray> TextObjAry;
    public Dictionary<string, Label> TextObjDic;
    public Dictionary<string, Label[]> TextObjDicAry;

    public List<InjectionTextAsset> TextAssetObj;
    public List<InjectionTextAssetArray> TextAssetObjAry;
    public Dictionary<string, TextAsset> TextAssetObjDic;
    public Dictionary<string, TextAsset[]> TextAssetObjDicAry;

    public List<InjectionSlider> SliderObj;
    public List<InjectionSliderArray> SliderObjAry;
    public Dictionary<string, Slider> SliderObjDic;
    public Dictionary<string, Slider[]> SliderObjDicAry;

    public List<InjectionGameLuaBehaviour> GameLuaBehaviourObj;
    public List<InjectionGameLuaBehaviourArray> GameLuaBehaviourObjAry;
    /// <summary>
    /// A component reached through this map has maps of its own only after its own Awake has run.
    /// </summary>
    public Dictionary<string, GameLuaBehaviour> GameLuaBehaviourObjDic;
    public Dictionary<string, GameLuaBehaviour[]> GameLuaBehaviourObjDicAry;

    public List<InjectionGameObject> GameObjectObj;
    public List<InjectionGameObjectArray> GameObjectObjAry;
    public Dictionary<string, GameObject> GameObjectObjDic;
    public Dictionary<string, GameObject[]> GameObjectObjDicAry;

    public List<InjectionTransform> TransformObj;
    public List<InjectionTransformArray> TransformObjAry;
    public Dictionary<string, Transform> TransformObjDic;
    public Dictionary<string, Transform[]> TransformObjDicAry;

    public List<InjectionAudioClip> AudioClipObj;
    public List<InjectionAudioClipArray> AudioClipObjAry;
    public Dictionary<string, SoundClip> AudioClipObjDic;
    public Dictionary<string, SoundClip[]> AudioClipObjDicAry;

    public List<InjectionRawImage> RawImageObj;
    public List<InjectionRawImageArray> RawImageObjAry;
    public Dictionary<string, RawImage> RawImageObjDic;
    public Dictionary<string, RawImage[]> RawImageObjDicAry;

    public List<InjectionButton> ButtonObj;
    public List<InjectionButtonArray> ButtonObjAry;
    public Dictionary<string, Button> ButtonObjDic;
    public Dictionary<string, Button[]> ButtonObjDicAry;

    public List<InjectionToggle> ToggleObj;
    public List<InjectionToggleArray> ToggleObjAry;
    public Dictionary<string, Toggle> ToggleObjDic;
    public Dictionary<string, Toggle[]> ToggleObjDicAry;

    public List<InjectionInputField> InputFieldObj;
    public List<InjectionInputFieldArray> InputFieldObjAry;
    public Dictionary<string, InputField> InputFieldObjDic;
    public Dictionary<string, InputField[]> InputFieldObjDicAry;

    public List<InjectionAnimationCurve> AnimationCurveObj;
    public List<InjectionAnimationCurveArray> AnimationCurveObjAry;
    public Dictionary<string, Curve> AnimationCurveObjDic;
    public Dictionary<string, Curve[]> AnimationCurveObjDicAry;

    /// <summary>
    /// No maps are declared for these lists, so MakeMaps passes them by and a repeated name here
    /// can't end its work.
    /// </summary>
    public List<InjectionTweenAnimation> TweenAnimationObj;
    public List<InjectionTweenAnimationArray> TweenAnimationObjAry;

    /// <summary>Kept: the first name that is missing or there twice ends it, and the later maps stay null.</summary>
    void MakeMaps()
    {
        Values(obj, objAry, out objDic, out objDicAry);
        // Longs, strings and doubles go through Records because their maps are declared with the
        // record types; Values would store only what a record holds.
        Records(longObj, longObjAry, out longObjDic, out longObjDicAry);
        Records(stringObj, stringObjAry, out stringObjDic, out stringObjDicAry);
        Records(doubleObj, doubleObjAry, out doubleObjDic, out doubleObjDicAry);
        Values(animatorObj, animatorObjAry, out animatorObjDic, out animatorObjAryDicAry);
        Values(DropdownObj, DropdownObjAry, out DropdownObjDic, out DropdownObjAryDicAry);
        Values(spriteObj, spriteObjAry, out spriteObjDic, out spriteObjDicAry);
        Values(Texture2DObj, Texture2DObjAry, out Texture2DObjDic, out Texture2DObjDicAry);
        Values(TextureObj, TextureObjAry, out TextureObjDic, out TextureObjDicAry);
        Values(MaterialObj, MaterialObjAry, out MaterialObjDic, out MaterialObjDicAry);
        Values(imageObj, imageObjAry, out imageObjDic, out imageObjDicAry);
        Values(TextObj, TextObjAry, out TextObjDic, out TextObjDicAry);
        Values(TextAssetObj, TextAssetObjAry, out TextAssetObjDic, out TextAssetObjDicAry);
        Values(SliderObj, SliderObjAry, out SliderObjDic, out SliderObjDicAry);
        Values(GameLuaBehaviourObj, GameLuaBehaviourObjAry, out GameLuaBehaviourObjDic, out GameLuaBehaviourObjDicAry);
        Values(GameObjectObj, GameObjectObjAry, out GameObjectObjDic, out GameObjectObjDicAry);
        Values(TransformObj, TransformObjAry, out TransformObjDic, out TransformObjDicAry);
        Values(AudioClipObj, AudioClipObjAry, out AudioClipObjDic, out AudioClipObjDicAry);
        Values(RawImageObj, RawImageObjAry, out RawImageObjDic, out RawImageObjDicAry);
        // An example of a failure: a second "ok" in ButtonObj throws here. ButtonObjDic keeps the
        // records before it, ButtonObjDicAry is empty, and the toggle, input field and curve maps
        // stay null, while the maps made above are whole. Awake logs the exception as a warning
        // and goes on.
        Values(ButtonObj, ButtonObjAry, out ButtonObjDic, out ButtonObjDicAry);
        Values(ToggleObj, ToggleObjAry, out ToggleObjDic, out ToggleObjDicAry);
        Values(InputFieldObj, InputFieldObjAry, out InputFieldObjDic, out InputFieldObjDicAry);
        Values(AnimationCurveObj, AnimationCurveObjAry, out AnimationCurveObjDic, out AnimationCurveObjDicAry);
    }

    /// <summary>
    /// V is inferred from the two map fields, as constraints take no part in inference; the
    /// constraints then hold the records to it. With maps of Label and Label[], R must be an
    /// Injection&lt;Label&gt; and A an Injection&lt;Label[]&gt;. Both maps are assigned straight to
    /// the caller's fields before the first Add, so they aren't null even after a call that throws.
    /// </summary>
    static void Values<R, A, V>(List<R> single, List<A> arrays, out Dictionary<string, V> map, out Dictionary<string, V[]> arrayMap) where R : Injection<V> where A : Injection<V[]>
    {
        (map, arrayMap) = (new(), new());
        // A null list counts as empty. Add throws on a null name or one already present: with "a",
        // "b", "a" the third Add throws, the map keeps two entries and the array loop doesn't run.
        foreach (R record in single ?? []) map.Add(record.name, record.value);
        // The value is read once, here, so giving the record another one later doesn't reach the
        // map.
        foreach (A record in arrays ?? []) arrayMap.Add(record.name, record.value);
    }

    /// <summary>
    /// Treats null lists and bad names as Values does, but needs only an InjectionName: it reads
    /// the name and stores the whole record.
    /// </summary>
    static void Records<R, A>(List<R> single, List<A> arrays, out Dictionary<string, R> map, out Dictionary<string, A> arrayMap) where R : InjectionName where A : InjectionName
    {
        (map, arrayMap) = (new(), new());
        foreach (R record in single ?? []) map.Add(record.name, record);
        // Reached only when the single records are all in, so a repeated name there leaves this
        // map empty, not null.
        foreach (A record in arrays ?? []) arrayMap.Add(record.name, record);
    }
}
