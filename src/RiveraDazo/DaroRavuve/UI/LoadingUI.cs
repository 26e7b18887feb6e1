namespace vuskDaroRavuve.Scripts.UI;

/// <summary>A bar that fills while the game's main object is still to come.</summary>
public class LoadingUI : MsgBehaviour
{
    public Slider slider;
    float sliderValue;

    public override void Awake()
    {
        if (Main.instance != null)
        {
            Finish();
            return;
        }
        slider.value = sliderValue = 0;
        gameObject.SetActive(true);
    }

    public override void FixedUpdate()
    {
        sliderValue += 0.01f;
        slider.value = sliderValue;
        if ((int)sliderValue > 0) Finish();
    }

    void Finish()
    {
        gameObject.SetActive(false);
        Destroy(gameObject);
    }
}
