/*
 * Turns changes in the two head counts into sounds and particles. Update compares this frame's
 * counts with the stored ones, then either ends the show, once, or follows the finger. The sounds
 * of fighting and digging share the pause in Play, while End goes round it so that the last sound
 * is not swallowed.
 */
namespace CastleRaid;

/// <summary>What is heard and what flies about: it watches both sides and the finger. At the end, whoever is left cheers.</summary>
public class ArmyShow : Component
{
    /// <summary>Pixels that a finger digs for one rustle and a few blades.</summary>
    const float RustleStep = 60;

    /// <summary>In a melee not every blow is heard.</summary>
    const float LeastPause = 0.05f;

    public SoundSource sounds;
    public SoundClip dig, join, clash, lost, win, lose;
    public ParticleSystem blades, stars, dust, party;

    /// <summary>
    /// Foes that have had their cloud. Add returns false for a dead foe that is still among the
    /// children on a later frame.
    /// </summary>
    readonly HashSet<GrassEnemy> fallen = new();
    int soldiers, foes;
    float heard;
    Vector2 dug;
    bool isOver;

    static GrassGameController controller => DrawThenArmyMain.instance.gameController;

    public override void Update()
    {
        // Comes before End, so that the blow that decides the round is still shown.
        if (!isOver) Watch(controller.GetAllSodier().Count, controller.foesLeft);
        if (controller.IsGameOver && !isOver) End();
        else if (Input.GetMouseButton(0) && !isOver) Dig();
    }

    void Watch(int soldiersNow, int foesNow)
    {
        // Foes are looked at first: if both sides lose somebody in one frame, only clash is
        // played.
        if (foesNow < foes)
        {
            Play(clash);
            foreach (GrassEnemy foe in controller.GetComponentsInChildren<GrassEnemy>().Where(f => f.IsDie && fallen.Add(f))) Scuffle(foe.transform.position);
        }
        else if (soldiersNow < soldiers) Play(lost);
        else if (soldiersNow > soldiers && soldiers > 0)
        {
            // The test for soldiers above 0 keeps the first count of the army from passing for a
            // join.
            Play(join);
            stars.transform.position = controller.GetAllSodier()[^1].transform.position;
            stars.Emit(3);
        }
        (soldiers, foes) = (soldiersNow, foesNow);
    }

    /// <summary>Two who hit each other vanish in a cloud.</summary>
    void Scuffle(Vector3 place)
    {
        dust.transform.position = stars.transform.position = place;
        dust.Emit(7);
        stars.Emit(4);
    }

    void Play(SoundClip clip)
    {
        if (Clock.time - heard < LeastPause) return;
        heard = Clock.time;
        sounds.PlayOnce(clip);
    }

    void Dig()
    {
        Vector2 at = controller.MainCamera.ScreenToWorldPoint(Input.mousePosition);
        if (!controller.fristSlide || Vector2.Distance(at, dug) < RustleStep) return;
        // Remembered even where no grass is hit, so the grass is searched once a step and not on
        // each frame.
        dug = at;
        if (!controller.GetComponentsInChildren<GrassEntity>().Any(grass => grass.CheckPointInRect(at.x, at.y, 0))) return;
        Play(dig);
        blades.transform.position = at;
        blades.Emit(5);
    }

    void End()
    {
        isOver = true;
        bool won = controller.foesLeft == 0;
        sounds.PlayOnce(won ? win : lose);
        if (won) party.Play();
        IEnumerable<GrassActor> left = won ? controller.GetAllSodier() : controller.GetComponentsInChildren<GrassEnemy>();
        foreach (GrassActor one in left) one.animator.Play("cheer");
    }
}
