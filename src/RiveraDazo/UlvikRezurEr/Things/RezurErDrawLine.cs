using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Draws the string of a balloon.</summary>
public class RezurErDrawLine : VorqMono
{
    const float Width = 0.05f;

    /// <summary>The fixed end, and what is tied to it by a distance joint.</summary>
    public GameObject gameObject1, balloon;

    /// <summary>The one beside it, unless it is set.</summary>
    public LineRenderer line;

    public override void Start()
    {
        if (line == null) line = GetComponent<LineRenderer>();
        line.startWidth = line.endWidth = Width;
        line.points = [Vector3.zero, Vector3.zero];
    }

    public override void Update()
    {
        if (gameObject1 == null || balloon == null) return;
        Vector3 place = balloon.transform.position, scale = balloon.transform.localScale;
        Vector2 anchor = balloon.GetComponent<DistanceJoint2D>().anchor;
        line.points[0] = gameObject1.transform.position;
        line.points[1] = new Vector3(anchor.x * scale.x + place.x, anchor.y * scale.y + place.y, place.z);
    }
}
