namespace LaserBeam3D;

/// <summary>The beam as one sees it: from the hands to where it hits, and sparks there.</summary>
public class BeamLight : Component
{
    public LaserBeam3DPlayer player;
    public LineRenderer[] lines = [];
    public Transform[] hands = [];
    public Transform sparks;

    /// <summary>Goes where the finger is at once: the sparks draw a trail, and it must not come from the last stroke.</summary>
    public override void OnEnable() => LateUpdate();

    public override void LateUpdate()
    {
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].points.Clear();
            lines[i].points.Add(hands[i % hands.Length].position);
            lines[i].points.Add(player.m_StartPos);
        }
        sparks.position = player.m_StartPos;
    }
}
