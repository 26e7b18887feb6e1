namespace AttackHole;

/// <summary>Above the hole: what each swallowed thing was worth.</summary>
public class LightPlus : Component
{
    /// <summary>Hidden; each number is a copy of it.</summary>
    public Transform transNum;
    public Label textNum;

    public override void Awake() => GameManager.Getinstance.lightPlus = this;

    public void PlusEffect(float value)
    {
        textNum.text = "+ " + value.ToString("0");
        Transform copy = Copy(transNum.gameObject, transform).transform;
        (copy.localPosition, copy.localScale, copy.localRotation) = (transNum.localPosition, transNum.localScale, transNum.localRotation);
        copy.gameObject.SetActive(true);
        copy.TweenLocalPositionAxis(1, -copy.localPosition.y, 0.4f).OnEnd(() => Destroy(copy.gameObject));
    }
}
