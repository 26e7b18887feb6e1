namespace DedoDaDazu;

/// <summary>Changes the number of whoever walks over it. Units have one for their own number.</summary>
public class PropBase : Component
{
    /// <summary>Times and division signs are larger than the number.</summary>
    const float SignSize = 1.2f;

    public DrawOperator drawOperator;
    public int atk;
    public Label atkText;

    public override void Start() => UpdateATKTtxt(atk);

    public virtual int PropTrigger(int oriAtk) => drawOperator switch
    {
        DrawOperator.Add => oriAtk + atk,
        DrawOperator.Subtract => oriAtk - atk,
        DrawOperator.Multiplication => oriAtk * atk,
        DrawOperator.Division => atk == 0 ? 0 : oriAtk / atk,
        _ => oriAtk,
    };

    /// <summary>(The name is fixed.)</summary>
    public void UpdateATKTtxt(int ATK)
    {
        (string sign, Color color) = drawOperator switch
        {
            DrawOperator.Add => ("+", new Color(0, 0.43f, 1)),
            DrawOperator.Subtract => ("-", new Color(1, 0, 0)),
            DrawOperator.Multiplication => (Large("×"), new Color(0, 0.7f, 1)),
            DrawOperator.Division => (Large("÷"), new Color(1, 1, 0)),
            _ => ("", atkText.color),
        };
        atkText.color = color;
        atkText.text = ATK == 0 ? "" : sign + ATK;
    }

    string Large(string sign) => "<size=" + atkText.fontSize * SignSize + ">" + sign + "</size>";

    public void SetATKTextIsShow(bool active) => atkText.gameObject.SetActive(active);
}
