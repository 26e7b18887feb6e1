namespace vuskDaroRavuve.Scripts.Framework.Tools.TweenEx;

/// <summary>An object that an animation switches when it starts or ends.</summary>
[Serializable]
public class AnimEventObject
{
    /// <summary>Seconds.</summary>
    public float delay;
    public GameObject switchObject;
    public AnimEventType animEventType;

    /// <summary>On or off.</summary>
    public bool isEnable = true;
}
