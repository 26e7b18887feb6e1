/*
 * Carries a shot from setFly, which arms it, through Update, which moves it and feels ahead with a
 * short ray, to End, which switches the object off. It ends at the player, at a wall or when its
 * time has run out.
 */
namespace RirizidOriduv;

/// <summary>Flies until it meets the player or a wall.</summary>
public class Bullet : Component
{
    const float Longest = 10, Feeler = 0.5f;

    public float ShootSpeed = 5;
    float mAtk;
    bool isFly;
    float flyTime;
    Ray tempRay;

    /// <summary>
    /// Clears the flight time so that the same bullet can be shot again. It neither places nor
    /// activates the object, which End has switched off.
    /// </summary>
    public void setFly(float atk) => (mAtk, isFly, flyTime) = (atk, true, 0);

    void End()
    {
        isFly = false;
        gameObject.SetActive(false);
    }

    public override void Update()
    {
        if (!isFly) return;
        if ((flyTime += Clock.deltaTime) > Longest) End();
        transform.position += transform.forward * ShootSpeed * Clock.deltaTime;
        tempRay = new Ray(transform.position, transform.forward);
        if (!Physics.Raycast(tempRay, out RayHit hit, Feeler, LayerMask.GetMask("L12", "L13", "L15"))) return;
        // The floor shares layer L12 with the walls, so the name decides: "Wall" stops the bullet,
        // while "Floor" lets it fly on.
        if (hit.collider.name == "Character") hit.collider.GetComponent<PlayerCtrl>().BeAtk(mAtk, transform.position);
        else if (!hit.collider.name.Contains("Wall")) return;
        End();
    }
}
