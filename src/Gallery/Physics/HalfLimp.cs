/*
 * Compares three strengths with which a limp figure follows an animated one. For each share, Start
 * puts a model playing the wave clip and a doll under one hero, and LedFigure ties the doll to the
 * model. Throw keeps sending balls, Fall sets both strengths to zero at 3.4 seconds, and Rise
 * restores them at 5.
 */
namespace Gallery;

/// <summary>Three figures wave while balls hit them: one firmly led by its clip, one half limp, one hardly held. Then all fall, and stand up again.</summary>
public sealed class HalfLimp : Demo
{
    /// <summary>
    /// Read by index in Start and again in Rise, so figures must keep the same order.
    /// </summary>
    static readonly (float place, float joints)[] shares = [(0.9f, 1), (0.55f, 0.4f), (0.4f, 0.1f)];
    readonly List<LedFigure> figures = new();

    static Clip Wave()
    {
        var clip = new Clip { name = "wave", length = 1, loop = true };
        // The first and last keys are equal, so the loop closes without a jump: the chest goes
        // from -8 to 8 and back within a second.
        void Turn(string path, float from, float to) =>
            clip.tracks.Add(new ClipTrack { path = path, field = "turn.z", curve = new Curve(new Curve.Key(0, from), new Curve.Key(0.5f, to), new Curve.Key(1, from)) });
        Turn("hips/chest", -8, 8);
        Turn("hips/chest/arm_left", -100, -150);
        Turn("hips/chest/arm_right", 100, 150);
        return clip;
    }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 1.8f, -6.5f), new Vector3(0, 0.9f, 0));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(20, 1, 20));
        Clip wave = Wave();
        for (int i = 0; i < shares.Length; i++)
        {
            Transform hero = new GameObject("hero").transform;
            hero.SetPose(new Vector3(i * 1.2f - 1.2f, 0, 0), Rotation.Euler(0, 180, 0));
            GameObject model = Copy(HeroStage.Load<GameObject>("art/figure.prefab")), doll = Copy(HeroStage.Load<GameObject>("art/limpfigure.prefab"));
            // With false the model keeps its local pose, so it takes on the hero's place and half
            // turn; the doll does the same and both start out together.
            model.transform.SetParent(hero, false);
            doll.transform.SetParent(hero, false);
            var player = model.AddComponent<ClipPlayer>();
            player.AddClip(wave);
            player.Play("wave");
            var led = doll.AddComponent<LedFigure>();
            (led.model, led.place, led.joints) = (model.transform, shares[i].place, shares[i].joints);
            figures.Add(led);
        }
        CallLater(nameof(Throw), 0.6f, 0.8f);
        CallLater(nameof(Fall), 3.4f);
        CallLater(nameof(Rise), 5);
    }

    void Throw()
    {
        foreach (LedFigure figure in figures)
        {
            // Starts 3 in front of the figure and flies at speed 9, so it arrives after about a
            // third of a second.
            GameObject ball = Stage.Ball("ball", "red", figure.transform.position + new Vector3(0.3f, 1.2f, -3), 0.25f);
            var body = ball.AddComponent<Body>();
            (body.mass, body.velocity) = (3, new Vector3(-0.4f, 1, 9));
            // Balls come every 0.8 seconds and last 1.5, so no more than two per figure are about
            // at a time.
            Destroy(ball, 1.5f);
        }
    }

    void Fall()
    {
        // Only the strengths change; the clip plays on, so Rise brings the dolls back to a moving
        // model.
        foreach (LedFigure figure in figures) (figure.place, figure.joints) = (0, 0);
    }

    void Rise()
    {
        for (int i = 0; i < figures.Count; i++) (figures[i].place, figures[i].joints) = shares[i];
    }
}
