namespace ZoraVurEzororu;

/// <summary>A place on the board, or on the table for cards.</summary>
public class BoxArea : Component
{
    const int PutSound = 5;

    public BoxAreaType boxAreaType;

    /// <summary>Who stands here.</summary>
    [NotStored] public CanDragGameObject canDragGameObject;
    [NotStored] public bool isUnlock = true;

    /// <summary>Squads of a barracks here set out from it.</summary>
    public Transform creatCharacterPos;

    public bool isFree => isUnlock && canDragGameObject == null;

    public void Init() { }

    public void AddGameObject(CanDragGameObject obj)
    {
        AudioManager.Instance.PlayAudio(transform, PutSound, 1);
        obj.transform.SetParent(transform, true);
        obj.transform.TweenLocalPosition(Vector3.zero, 0.2f);
        obj.ChangeBoxArea(this);
        if (obj.TryGetComponent(out CreatBarracks holder)) holder.creatCharacterPos = creatCharacterPos;
        if (obj.barracks != null) obj.barracks.creatCharacterPos = creatCharacterPos;
        canDragGameObject = obj;
    }

    /// <summary>Whoever stood here is left as he is.</summary>
    public void RemoveAnimal() => canDragGameObject = null;
}
