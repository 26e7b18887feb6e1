namespace vuskPimzoDTZEnter;

/// <summary>The bars of the level: how much of the wall is left, how many enemies have come, and the coins.</summary>
public class UI_UI : Component
{
    /// <summary>How quickly bars follow.</summary>
    public float lerpSpeed = 1;
    public Slider healthSlider, enemyWavePercentSlider;
    public Label health, coinTxt, expTxt, levelName;

    /// <summary>Where the bars go, from 0 to 1.</summary>
    [NotStored] public float healthValue = 1, enemyWaveValue;

    public override void Start()
    {
        healthSlider.value = 1;
        enemyWavePercentSlider.value = 0;
        if (levelName != null) levelName.text = string.Format(PimzoDTZEnter.Instance.levelText, GlobalValue.levelPlaying);
    }

    public override void Update()
    {
        Follow(healthSlider, healthValue);
        Follow(enemyWavePercentSlider, enemyWaveValue);
        coinTxt.text = GlobalValue.SavedCoins.ToString();
    }

    void Follow(Slider bar, float value) => bar.value = Maths.Lerp(bar.value, value, lerpSpeed * Clock.deltaTime);

    public void UpdateHealthbar(float currentHealth, float maxHealth)
    {
        healthValue = Maths.Clamp01(currentHealth / maxHealth);
        health.text = (int)currentHealth + "/" + (int)maxHealth;
    }

    public void UpdateEnemyWavePercent(float currentSpawn, float maxValue) => enemyWaveValue = Maths.Clamp01(currentSpawn / maxValue);
}
