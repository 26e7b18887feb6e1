namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>In the first levels rings lie where ropes cross: that is what has to go.</summary>
public class KnotMark : Component
{
    const int LastLevel = 4;

    /// <summary>As many as the first levels have crossings.</summary>
    public Rectangle[] marks = [];
    public Canvas canvas;

    public override void LateUpdate()
    {
        bool isWanted = RellqGameUtilities.LevelCurrent <= LastLevel && ZivaraRurizuGame.curGameStaus is ZivaraRurizuGame.GameStaus.LoginInGame or ZivaraRurizuGame.GameStaus.PlayGameing;
        Vector3[] places = isWanted ? [.. FindCrossings()] : [];
        for (int i = 0; i < marks.Length; i++)
            if (i < places.Length) marks[i].PointAt(places[i], GameController.instance.main, canvas);
            else marks[i].gameObject.SetActive(false);
    }

    static IEnumerable<Vector3> FindCrossings()
    {
        Rope[] ropes = [.. RopeManager.instance.ropes.Values.Where(rope => !rope.isFree && rope.ropeActor.particleCount > 1)];
        for (int i = 0; i < ropes.Length; i++)
            for (int j = i + 1; j < ropes.Length; j++)
            {
                (Vector3 from, Vector3 to) = Ends(ropes[i]);
                (Vector3 otherFrom, Vector3 otherTo) = Ends(ropes[j]);
                if (Crossing(from, to, otherFrom, otherTo) is { } share) yield return Vector3.Lerp(from, to, share);
            }
    }

    static (Vector3 from, Vector3 to) Ends(Rope rope) => (rope.ropeActor.PlaceOf(0), rope.ropeActor.PlaceOf(rope.ropeActor.particleCount - 1));

    /// <summary>Seen from the front.</summary>
    /// <returns>How far along the first line the second one crosses it.</returns>
    static float? Crossing(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        static float Cross(Vector3 one, Vector3 other) => one.x * other.y - one.y * other.x;
        float turn = Cross(b - a, d - c);
        if (MathF.Abs(turn) < 1e-5f) return null;
        float first = Cross(c - a, d - c) / turn, second = Cross(c - a, b - a) / turn;
        return first is > 0 and < 1 && second is > 0 and < 1 ? first : null;
    }
}
