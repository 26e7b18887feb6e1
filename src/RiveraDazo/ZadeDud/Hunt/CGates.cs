using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Of the pickups below it the player gets one: then the others burst.</summary>
public class CGates : VorqMono
{
    int count;

    CEatFishGrade[] left => GetComponentsInChildren<CEatFishGrade>();

    public override void Start() => count = left.Length;

    public override void Update()
    {
        if (left.Length == count) return;
        foreach (CEatFishGrade other in left) Managers.effects.PlayVfxForAWhile("ZadeDud_Bubble_chiyu", 1.2f, other.transform.position, Rotation.identity);
        VorqGame.DestroyVorq(gameObject);
    }
}
