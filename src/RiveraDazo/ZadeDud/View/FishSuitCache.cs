using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The bodies of all fish, by number.</summary>
public class FishSuitCache : VorqMonoSingleton<FishSuitCache>
{
    /// <summary>Kept for the tools: a picture of each.</summary>
    public UDictionary<int, Sprite> dic = new();

    /// <summary>Each has an <see cref="Animator"/> beside it, which knows "Open", "IsBubble" and the state "Switch".</summary>
    public UDictionary<int, BoneFigure> SkeletonMecanimcDic = new();

    /// <summary>A new body, or null when there is none of this number.</summary>
    public BoneFigure GetMecanimById(int id, Transform parent)
    {
        if (SkeletonMecanimcDic.TryGetValue(id, out BoneFigure body)) return Copy(body, parent);
        Log.Warning(string.Format("not have this id Mecanim: {0}", id));
        return null;
    }
}
