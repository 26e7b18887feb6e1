/*
 * Answers game events with sound, confetti and movement of the dogs. Awake subscribes, and the
 * handlers look up the dogs present at that moment through their DogInfoEffectManager. Cheer does
 * the hopping for a find, a win and a loss alike.
 */
namespace ThePuppyDeteclive;

/// <summary>How the dogs take it: who is found hops, after a win all do, and after a loss the wanted one shows himself at last.</summary>
public class Feast : Component
{
    const float Hop = 0.7f, HopSeconds = 0.16f;
    static readonly Color shade = new(0.55f, 0.6f, 0.7f);

    public ParticleSystem Confetti;

    /// <summary>Time is up.</summary>
    public SoundSource Late;

    public override void Awake()
    {
        this.Listen<TouchCorrectDogEffectEvent>(e => Cheer(e.CorrectDog.GetComponent<DogInfoEffectManager>(), 3));
        // GameCounter sends the fill after clamping it at 0, so an empty bar arrives here as
        // exactly 0.
        this.Listen<UISliderSetValueEvent>(e => { if (e.fill <= 0) Late.Play(); });
        this.Listen<GameWinEvent>(OnGameWin);
        this.Listen<GameFailEvent>(OnGameFail);
    }

    void OnGameWin(GameWinEvent e)
    {
        TempGameAudioManager.Instance.PlayAudioWin();
        Confetti.Play();
        // A random delay of up to 0.32 s keeps the dogs from hopping in step.
        foreach (DogInfoEffectManager dog in FindObjects<DogInfoEffectManager>()) Cheer(dog, 6, Chance.Range(0, HopSeconds * 2));
    }

    void OnGameFail(GameFailEvent e)
    {
        TempGameAudioManager.Instance.PlayAudioFail();
        foreach (DogInfoEffectManager dog in FindObjects<DogInfoEffectManager>())
        {
            // The wanted dog is tested first because DogBase may match it too; a dog with neither
            // script keeps its colour.
            if (dog.GetComponent<DogCorrect>() != null) Cheer(dog, 6);
            else if (dog.GetComponent<DogBase>() != null) dog.GetComponentInChildren<BoneFigure>().color = shade;
        }
    }

    static void Cheer(DogInfoEffectManager dog, int hops, float delay = 0)
    {
        dog.PlayAnime_Run();
        Transform figure = dog.GetComponentInChildren<BoneFigure>().transform;
        // A hop is two legs, up and down: 3 hops make 6 legs of 0.16 s, or 0.96 s, and the even
        // count ends where the figure began.
        figure.TweenLocalPositionAxis(1, Hop, HopSeconds).Delay(delay).Loop(hops * 2, backAndForth: true);
    }
}
