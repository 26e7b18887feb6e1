// The named values that templates give to a script-bound component: for each kind a record of one value and one of an array.
// All in one file, since they differ in their names alone; scripts and templates use those.

[Serializable, ScriptSlots] public class Injection_object : Injection<EngineObject>;
/// <summary>
/// The array partner of Injection_object, though its name tells no kind. One name stands for the
/// whole array, so its elements have no names of their own and are reached through value.
/// </summary>
[Serializable, ScriptSlots] public class InjectionArray : Injection<EngineObject[]>;
/// <summary>
/// Keeps whole numbers exact over the full 64 bits: 9007199254740993 stays as it is here, while the
/// double in Injectiondouble would round it to 9007199254740992.
/// </summary>
[Serializable, ScriptSlots] public class Injectionlong : Injection<long>;
[Serializable, ScriptSlots] public class InjectionlongArray : Injection<long[]>;
/// <summary>
/// In a new instance value is null, not 0 as in Injectionlong and Injectiondouble, so a reader must
/// be ready for null until something has been assigned.
/// </summary>
[Serializable, ScriptSlots] public class Injectionstring : Injection<string>;
[Serializable, ScriptSlots] public class InjectionstringArray : Injection<string[]>;
[Serializable, ScriptSlots] public class Injectiondouble : Injection<double>;
[Serializable, ScriptSlots] public class InjectiondoubleArray : Injection<double[]>;
[Serializable, ScriptSlots] public class InjectionAnimator : Injection<Animator>;
[Serializable, ScriptSlots] public class InjectionAnimatorArray : Injection<Animator[]>;
[Serializable, ScriptSlots] public class InjectionDropdown : Injection<Dropdown>;
[Serializable, ScriptSlots] public class InjectionDropdownArray : Injection<Dropdown[]>;
/// <summary>
/// The small first letter belongs to the name that templates and scripts use. Changing it to match
/// InjectionTexture2D would cut them off from the type.
/// </summary>
[Serializable, ScriptSlots] public class Injectionsprite : Injection<Sprite>;
[Serializable, ScriptSlots] public class InjectionspriteArray : Injection<Sprite[]>;
/// <summary>
/// The name says Texture2D, but the field's type is Picture; code that reads value has to go by the
/// field.
/// </summary>
[Serializable, ScriptSlots] public class InjectionTexture2D : Injection<Picture>;
[Serializable, ScriptSlots] public class InjectionTexture2DArray : Injection<Picture[]>;
/// <summary>
/// Injection&lt;Texture&gt; and Injection&lt;Picture&gt; are unrelated types to the compiler,
/// whatever their values have in common, so this record cannot stand in for InjectionTexture2D.
/// </summary>
[Serializable, ScriptSlots] public class InjectionTexture : Injection<Texture>;
[Serializable, ScriptSlots] public class InjectionTextureArray : Injection<Texture[]>;
[Serializable, ScriptSlots] public class InjectionMaterial : Injection<Material>;
[Serializable, ScriptSlots] public class InjectionMaterialArray : Injection<Material[]>;
[Serializable, ScriptSlots] public class Injectionimage : Injection<Image>;
[Serializable, ScriptSlots] public class InjectionimageArray : Injection<Image[]>;
/// <summary>
/// Holds a Label, an element of a screen. For a text file see InjectionTextAsset.
/// </summary>
[Serializable, ScriptSlots] public class InjectionText : Injection<Label>;
[Serializable, ScriptSlots] public class InjectionTextArray : Injection<Label[]>;
[Serializable, ScriptSlots] public class InjectionTextAsset : Injection<TextAsset>;
[Serializable, ScriptSlots] public class InjectionTextAssetArray : Injection<TextAsset[]>;
[Serializable, ScriptSlots] public class InjectionSlider : Injection<Slider>;
[Serializable, ScriptSlots] public class InjectionSliderArray : Injection<Slider[]>;
[Serializable, ScriptSlots] public class InjectionGameLuaBehaviour : Injection<GameLuaBehaviour>;
[Serializable, ScriptSlots] public class InjectionGameLuaBehaviourArray : Injection<GameLuaBehaviour[]>;
[Serializable, ScriptSlots] public class InjectionGameObject : Injection<GameObject>;
[Serializable, ScriptSlots] public class InjectionGameObjectArray : Injection<GameObject[]>;
[Serializable, ScriptSlots] public class InjectionTransform : Injection<Transform>;
[Serializable, ScriptSlots] public class InjectionTransformArray : Injection<Transform[]>;
/// <summary>
/// Another record whose name differs from the type of its value, which is SoundClip.
/// </summary>
[Serializable, ScriptSlots] public class InjectionAudioClip : Injection<SoundClip>;
[Serializable, ScriptSlots] public class InjectionAudioClipArray : Injection<SoundClip[]>;
[Serializable, ScriptSlots] public class InjectionRawImage : Injection<RawImage>;
[Serializable, ScriptSlots] public class InjectionRawImageArray : Injection<RawImage[]>;
[Serializable, ScriptSlots] public class InjectionButton : Injection<Button>;
[Serializable, ScriptSlots] public class InjectionButtonArray : Injection<Button[]>;
[Serializable, ScriptSlots] public class InjectionToggle : Injection<Toggle>;
[Serializable, ScriptSlots] public class InjectionToggleArray : Injection<Toggle[]>;
[Serializable, ScriptSlots] public class InjectionInputField : Injection<InputField>;
[Serializable, ScriptSlots] public class InjectionInputFieldArray : Injection<InputField[]>;
/// <summary>
/// The value is a Curve, so a script gets the curve itself and not an Animator that plays
/// something.
/// </summary>
[Serializable, ScriptSlots] public class InjectionAnimationCurve : Injection<Curve>;
[Serializable, ScriptSlots] public class InjectionAnimationCurveArray : Injection<Curve[]>;

// Kept for templates that still name such values: there is no component of this kind any more.
[Serializable, ScriptSlots] public class InjectionTweenAnimation : InjectionName;
/// <summary>
/// Derives from InjectionName directly and so has a name but no value. Code that goes through
/// Injection&lt;T&gt; does not meet it.
/// </summary>
[Serializable, ScriptSlots] public class InjectionTweenAnimationArray : InjectionName;

// For the component that mini-game scripts are bound to.
[Serializable, ScriptSlots] public class Injectionlong_3 : Injection<long>;
/// <summary>
/// A sibling of Injectionstring, not a subclass. A variable of type Injection&lt;string&gt; takes
/// either, but a list of Injectionstring does not take this one.
/// </summary>
[Serializable, ScriptSlots] public class Injectionstring_3 : Injection<string>;
/// <summary>
/// Single values end the _3 records here; an array for that component would need a record of its
/// own over Injection&lt;double[]&gt;.
/// </summary>
[Serializable, ScriptSlots] public class Injectiondouble_3 : Injection<double>;
