namespace RuduvOdururoEnter;

/// <summary>What a shower of icons pays.</summary>
/// <param name="counter">Where they land.</param>
/// <param name="share">What each of them pays.</param>
sealed class Flight(GameObject counter, int id, double share, double amount)
{
    public readonly GameObject counter = counter;
    public readonly double amount = amount;
    public double paid;
    public Action landed, done;
    public bool paysLives, sounds;

    public void Pay()
    {
        AppData data = AppData.Instance;
        if (id == 1) data.coinCount = Sum(data.coinCount);
        else if (id == 0) data.diamonds = Sum(data.diamonds);
        else if (id == 2 && paysLives)
        {
            Log.Info("添加...");
            data.reliveCoin += share;
        }
        paid += share;
        if (sounds) SoundManager.Instance.Play(SoundId.Coin);
    }

    /// <summary>Ten tenths of 30 are 30: who reads 30 can pay 30.</summary>
    double Sum(double owned) => Math.Round(owned + share, 6);
}
