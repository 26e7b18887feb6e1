/*
 * Counts time while the player's gameStart is set, then takes the body off GameInfo's list before
 * destroying it, once, guarded by isDes.
 */
namespace RuduvOdururoEnter;

/// <summary>A corpse lies for three seconds of running.</summary>
public class DeathDes : Component
{
    float t;
    bool isDes;

    public override void OnEnable() => t = 0;

    public override void Update()
    {
        if (isDes || !Player._instance.gameStart || (t += Clock.deltaTime) < 3) return;
        isDes = true;
        GameInfo._instance.deathObjList.Remove(gameObject);
        Destroy(gameObject);
    }
}
