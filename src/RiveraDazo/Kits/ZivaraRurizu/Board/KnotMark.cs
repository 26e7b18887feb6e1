namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>In the first levels it lies where two ropes cross: that is what has to go.</summary>
public class KnotMark : Component
{
    const int LastLevel = 4;

    public Rectangle mark;
    public Canvas canvas;

    public override void LateUpdate()
    {
        bool isWanted = RellqGameUtilities.LevelCurrent <= LastLevel && ZivaraRurizuGame.curGameStaus is ZivaraRurizuGame.GameStaus.LoginInGame or ZivaraRurizuGame.GameStaus.PlayGameing;
        if (isWanted && FindCrossing() is { } place) mark.PointAt(place, GameController.instance.main, canvas);
        else mark.gameObject.SetActive(false);
    }

    static Vector3? FindCrossing()
    {
        Rope[] ropes = [.. RopeManager.instance.ropes.Values.Where(rope => !rope.isFree && rope.ropeActor.particleCount > 1)];
        for (int i = 0; i < ropes.Length; i++)
            for (int j = i + 1; j < ropes.Length; j++)
            {
                (Vector3 from, Vector3 to) = Ends(ropes[i]);
                (Vector3 otherFrom, Vector3 otherTo) = Ends(ropes[j]);
                if (Crossing(from, to, otherFrom, otherTo) is { } share) return Vector3.Lerp(from, to, share);
            }
        return null;
    }

    static (Vector3 from, Vector3 to) Ends(Rope rope) => (rope.ropeActor.PlaceOf(0), rope.ropeActor.PlaceOf(rope.ropeActor.particleCount - 1));

    /// <summary>Seen from the front.</summary>
    /// <returns>How far along the first line the second one crosses it.</returns>
    internal static float? Crossing(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        static float Cross(Vector3 one, Vector3 other) => one.x * other.y - one.y * other.x;
        float turn = Cross(b - a, d - c);
        if (MathF.Abs(turn) < 1e-5f) return null;
        float first = Cross(c - a, d - c) / turn, second = Cross(c - a, b - a) / turn;
        return first is > 0 and < 1 && second is > 0 and < 1 ? first : null;
    }
}
