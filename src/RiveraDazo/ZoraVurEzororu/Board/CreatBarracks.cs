/*
 * Wraps the barracks that is spawned for a profession and a level. The board takes these holders
 * from a pool, so Creat first clears whatever barracks is still inside.
 */
namespace ZoraVurEzororu;

/// <summary>Holds a barracks: on the board, or where the enemy comes from.</summary>
public class CreatBarracks : Component
{
    [NotStored] public Barracks barracks;
    [NotStored] public Profession profession;
    public Transform creatCharacterPos;

    public Barracks Creat(Profession profession, int level)
    {
        ClearBarracks();
        this.profession = profession;
        barracks = Copy(ZoraVurEzororuEnter.allPrefabs.GetPrefab("Barracks_" + profession), transform).GetComponent<Barracks>();
        barracks.transform.localPosition = Vector3.zero;
        barracks.creatCharacterPos = creatCharacterPos;
        // DragManager and FindPair read the barracks from there, so it has to follow each
        // exchange.
        GetComponent<CanDragGameObject>().barracks = barracks;
        barracks.Init(level);
        return barracks;
    }

    public void ChangeProfession(Profession profession) => Creat(profession, barracks.level);

    public void ClearBarracks()
    {
        if (barracks != null) Destroy(barracks.gameObject);
    }
}
