using vusk.MiniGameBase;

namespace KnifeKing;

/// <summary>Something of the level that the knife can cut, land on or bounce off.</summary>
public class ColliderThing : Component
{
    public ThingType thingType = ThingType.Cutter;

    /// <summary>Once it is cut its left piece stays where it is.</summary>
    public bool leftStatic;

    /// <summary>It looks inside as it does outside.</summary>
    public bool useDefaultMat;

    /// <summary>Points, before the combo multiplies them.</summary>
    public int thingScore = 1;

    /// <summary>It still answers the knife.</summary>
    [NotStored] public bool addFlag = true;

    /// <summary>Where the knife touched it last.</summary>
    [NotStored] public Vector3 closeVec;

    /// <summary>The last touch has cut it.</summary>
    [NotStored] public bool cutterFlag;

    public override void OnTriggerEnter(Collider other) => Touch(other, () => other.bounds.ClosestPoint(transform.position));

    public override void OnCollisionEnter(Collision touch) => Touch(touch.collider, () => touch.contacts[0].point);

    void Touch(Collider part, Func<Vector3> where)
    {
        if (!addFlag || !KnifeKingLevelEnter.Ins.gameFlag || part.tag is not (Knife.HandleTag or Knife.BladeTag)) return;
        closeVec = where();
        ColliderType type = part.tag == Knife.HandleTag ? ColliderType.Handle : ColliderType.Hilt;
        bool isCut = Knife.Ins.Collider(thingType, type, closeVec, transform);
        if (type == ColliderType.Hilt && !TryGetComponent(out MeshTarget _)) return;
        cutterFlag = isCut;
        if (!isCut) return;
        if (type == ColliderType.Hilt)
        {
            ShowCut();
            addFlag = false;
        }
        if (thingScore > 0) CaromUI.Ins.Hit(transform.position, thingScore);
    }

    void ShowCut()
    {
        var level = KnifeKingLevelEnter.Ins;
        if (tag == "tag28")
        {
            level.InitJuiceEffect(transform.position);
            MusicController.Instance.PlayFX("fruit" + GameData.currentFruitSound);
            GameData.currentFruitSound = GameData.NextSound(GameData.currentFruitSound, GameData.fruitSoundCount);
            return;
        }
        if (tag == "tag27") level.InitStoneEffect(closeVec);
        level.CutSound();
    }
}
