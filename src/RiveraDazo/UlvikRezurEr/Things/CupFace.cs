/*
 * Chooses a face each frame from the cup's tilt and speed, the level's balls and a timer. Fear
 * outranks laughter. The sound and the reminder come only on the change to laugh, not in every
 * frame of it.
 */
using RiveraDazo.Kits;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A glass is afraid while a ball is near or the ground sways, and laughs when the last ball has missed it.</summary>
public class CupFace : Component
{
    const float Near = 2.6f, Leaning = 9, Fast = 1.2f, Still = 0.6f;

    public Sprite calm, scared, laugh;
    public SpriteRenderer face;
    float quiet;

    public override void Update()
    {
        RezurErVorqLevel level = GetComponentInParent<RezurErVorqLevel>();
        var body = GetComponent<Body2D>();
        // DeltaAngle wraps the turn: a rotation of 355 counts as -5, within the 9 allowed.
        bool isAfraid = MathF.Abs(Maths.DeltaAngle(0, body.rotation)) > Leaning || body.velocity.magnitude > Fast || level.listBall.Exists(Threatens);
        bool isSafe = !isAfraid && level.curBall == null && level.listBall.Count > 0;
        // A scare sets the timer back to 0, so laughing takes more than 0.6 unbroken seconds.
        quiet = isSafe ? quiet + Clock.deltaTime : 0;
        Sprite wanted = isAfraid ? scared : quiet > Still ? laugh : calm;
        if (face.sprite == wanted) return;
        face.sprite = wanted;
        if (wanted != laugh) return;
        Managers.Play("Laugh");
        AgainButton.Remind();
    }

    bool Threatens(RezurErBall ball)
    {
        if (!ball.gameObject.activeSelf) return false;
        Vector2 way = ball.transform.position - transform.position;
        // A held ball counts by sideways distance alone, at whatever height.
        return ball.beUsed ? way.magnitude < Near && ball.rig2D.velocity.magnitude > Fast : ball.indicator.activeSelf && MathF.Abs(way.x) < 1;
    }
}
