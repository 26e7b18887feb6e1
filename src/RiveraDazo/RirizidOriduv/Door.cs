/*
 * Opens when "Character" enters the trigger with a key, which is used up and hidden. openDoor can
 * also be called directly and then asks for no key; nothing here closes the door again.
 */
namespace RirizidOriduv;

/// <summary>Opens for whoever has a key.</summary>
public class Door : Component
{
    internal bool isOpen { get; private set; }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.name != "Character" || !other.TryGetComponent(out PlayerCtrl player) || !player.haskey) return;
        player.haskey = false;
        player.keyObj.SetActive(false);
        openDoor();
    }

    public void openDoor()
    {
        isOpen = true;
        // Pieces are found by name or path below this object, so the template has to keep these
        // names. No longer kinematic, they now obey physics.
        foreach (string piece in new[] { "Well_p2", "Well_p1" }) transform.Find(piece).GetComponent<Body>().isKinematic = false;
        transform.Find("FX_Open-Lock").GetComponent<ParticleSystem>().Play();
        GetComponent<Animator>().Play("Door");
        // Both boxes go, the object's own and that of the leaf, so that neither stands in the
        // opened way.
        GetComponent<BoxCollider>().enabled = false;
        transform.Find("DoorLeaf/Door").GetComponent<BoxCollider>().enabled = false;
    }
}
