/*
 * Drives the five floats of a darkening material: SetTarget only stores goals, and LateUpdate
 * moves the current values towards them and writes them to the material that Awake prepared.
 */
namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>Darkens the screen around the target, and glides from one to the next.</summary>
public class TutorialModule_Highlighter<C> : TutorialModule<C> where C : ICopy
{
    const string X = "_TargetPositionX", Y = "_TargetPositionY", Size = "_Size", Power = "_Power", Power2 = "_Power2";

    /// <summary>The share of the way that a second would cover.</summary>
    public float smoother = 6;
    public Image img;
    [NotStored] public Material mat;
    [NotStored] public float targetX, targetY, targetSize, targetPower1, targetPower2, curX, curY, curSize, curPower1, curPower2;

    public override void Awake()
    {
        img.material = mat = Copy(img.material);
        // Current and target values start equal, so nothing glides until SetTarget gives a new
        // goal.
        curX = targetX = mat.GetFloat(X);
        curY = targetY = mat.GetFloat(Y);
        curSize = targetSize = mat.GetFloat(Size);
        curPower1 = targetPower1 = mat.GetFloat(Power);
        curPower2 = targetPower2 = mat.GetFloat(Power2);
    }

    public void SetTarget(Vector2 uvPos, float size, float pow1, float pow2) =>
        (targetX, targetY, targetSize, targetPower1, targetPower2) = (uvPos.x, uvPos.y, size, pow1, pow2);

    public override void LateUpdate()
    {
        // Capped at 1 so that a long frame lands on the target, not past it: with smoother 6, 0.02
        // s covers 0.12 of the remaining way, and 0.2 s gives 1.2, cut to 1.
        float share = Math.Clamp(Clock.deltaTime * smoother, 0, 1);
        void Glide(ref float value, float target, string name) => mat.SetFloat(name, value += (target - value) * share);
        Glide(ref curX, targetX, X);
        Glide(ref curY, targetY, Y);
        Glide(ref curSize, targetSize, Size);
        Glide(ref curPower1, targetPower1, Power);
        Glide(ref curPower2, targetPower2, Power2);
    }
}
