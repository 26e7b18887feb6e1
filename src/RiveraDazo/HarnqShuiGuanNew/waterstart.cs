/*
 * Paints a spring's tile in its colour, then updates in each frame whether water runs, by what up
 * to three outlets touch. Start takes the outlets from the children in order; a missing one stays
 * null and goes to Flow.Feel like that.
 */
namespace HarnqShuiGuanNew;

/// <summary>A spring. It runs while its outlet touches a pipe.</summary>
public class waterstart : Component
{
    public Color startcolor;

    [NotStored] public Transform scanner1, scanner2, scanner3;
    [NotStored] public RayHit ray1, ray2, ray3;
    [NotStored] public bool waterinthis;
    [NotStored] public GameObject waterpath;

    public override void Start()
    {
        Transform tile = transform.parent;
        tile.gameObject.name = Flow.Source;
        for (int i = 0; i < 4; i++) tile.GetChild(1).GetChild(i).GetComponent<MeshRenderer>().material.color = startcolor;
        waterpath = tile.GetChild(0).GetChild(0).gameObject;
        waterpath.GetComponent<MeshRenderer>().material.color = startcolor;
        scanner1 = transform.GetChild(0);
        if (transform.childCount > 1) scanner2 = transform.GetChild(1);
        if (transform.childCount > 2) scanner3 = transform.GetChild(2);
    }

    public override void Update()
    {
        (ray1, ray2, ray3) = (Flow.Feel(scanner1), Flow.Feel(scanner2), Flow.Feel(scanner3));
        // Touching nothing turns the water off. Unless there are two outlets, touching only other
        // things leaves waterinthis as it was; with two, ray1 decides whenever it hits anything.
        if (ray1.collider == null && ray2.collider == null && ray3.collider == null) waterinthis = false;
        // Kept: only with two outlets something else than a pipe turns the water off.
        else if (transform.childCount == 2) waterinthis = Flow.IsEnd(ray1.collider != null ? ray1 : ray2);
        else if (Flow.IsEnd(ray1) || Flow.IsEnd(ray2) || Flow.IsEnd(ray3)) waterinthis = true;
    }
}
