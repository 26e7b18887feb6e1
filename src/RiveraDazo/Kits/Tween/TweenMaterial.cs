/*
 * Swaps the renderer's shared material between two; a change of side goes through ForceSetState,
 * which records it and assigns the material with no tween between.
 */
namespace RiveraDazo.Kits.Tweening;

/// <summary>One of two materials, changed at once.</summary>
public class TweenMaterial : Component
{
    public Material valueIn, valueOut;
    public bool startState = true;

    bool state;

    public MeshRenderer Renderer => GetComponent<MeshRenderer>();

    public bool State
    {
        get => state;
        // An equal value assigns nothing; state begins false, so Out before Start leaves the
        // material as it was.
        set { if (value != state) ForceSetState(value); }
    }

    public override void Start() => ForceSetState(startState);

    public void In() => State = true;
    public void Out() => State = false;
    public void Switch() => State = !state;

    public void ForceSetState(bool s)
    {
        state = s;
        Renderer.sharedMaterial = s ? valueIn : valueOut;
    }

    public void ForceIn() => ForceSetState(true);
    public void ForceOut() => ForceSetState(false);
}
