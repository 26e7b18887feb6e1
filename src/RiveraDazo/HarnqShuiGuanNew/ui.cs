/*
 * Moves between levels by the place of the active scene's name in a numbered list, and hides the
 * privacy panel at the start. Once levelloder.level has passed levelloder.Levels, nextlevel hands
 * over to LoadAny.
 */
using Ostrel.Sdk;

namespace HarnqShuiGuanNew;

/// <summary>Buttons for levels that are scenes of their own.</summary>
public class ui : Component
{
    public static ui instance;

    public GameObject privacypanel;

    public override void Awake() => instance = this;

    public override void Start()
    {
        if (privacypanel != null) privacypanel.SetActive(false);
    }

    public void nextlevel()
    {
        if (levelloder.level > levelloder.Levels)
        {
            levelloder.LoadAny();
            levelloder.level++;
            return;
        }
        int next = number + 1;
        levelloder.level = next;
        Scenes.Load(next);
    }

    public void restart() => Scenes.Load(number);

    /// <summary>
    /// A scene outside the list gives -1, so nextlevel would load 0.
    /// </summary>
    static int number => Scenes.numbered.ToList().IndexOf(Scenes.active.name);

    /// <summary>The privacy policy.</summary>
    public void PP() => KorvathWrapper.showPrivacyPolicy(false);
    public void Ads() { }
    public void Vibrations() { }
}
