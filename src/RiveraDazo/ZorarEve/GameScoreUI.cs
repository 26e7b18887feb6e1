namespace ZorarEve;

/// <summary>A cake with a slice for each team in play, as large as its share of all that was walked.</summary>
public class GameScoreUI : Component
{
    /// <summary>From label to label.</summary>
    const float RateDistance = 88;

    /// <summary>Filled round the middle.</summary>
    public List<Image> scoreList = new();

    /// <summary>By colour, in the order in which the teams came.</summary>
    [NotStored] public OrderedDictionary<int, Image> inuseScoreList = new();

    /// <summary>A text on a picture each, for the shares at the end.</summary>
    public List<GameObject> rateList = new();
    [NotStored] public OrderedDictionary<int, GameObject> inuseRateList = new();

    public void AddOneTeam(int teamIndex)
    {
        Color color = GameManager.Instance.GetTeamColor(teamIndex);
        Image slice = scoreList[inuseScoreList.Count];
        slice.color = color;
        inuseScoreList[teamIndex] = slice;
        foreach (GameObject label in rateList) label.SetActive(false);
        GameObject rate = rateList[inuseRateList.Count];
        rate.GetComponentInChildren<Image>(true).color = color;
        inuseRateList[teamIndex] = rate;
    }

    /// <summary>Its label stays.</summary>
    public void RemoveOneTeam(int teamIndex)
    {
        if (inuseScoreList.Remove(teamIndex, out Image slice)) slice.fillAmount = 0;
    }

    /// <param name="teamScore">By colour less 1.</param>
    /// <param name="isTween">Has no effect.</param>
    public void SetGameScore(List<float> teamScore, bool isTween)
    {
        float sum = inuseScoreList.Keys.Sum(team => teamScore[team - 1]), running = 0;
        foreach ((int team, Image slice) in inuseScoreList)
        {
            slice.transform.localEulerAngles = new Vector3(0, 0, -running);
            slice.fillAmount = teamScore[team - 1] / sum;
            running += slice.fillAmount * 360;
        }
    }

    public float GetTeamScore(int team) => inuseScoreList.TryGetValue(team, out Image slice) ? slice.fillAmount : 0;

    /// <summary>The leading colour; -1 when nobody has a share. Of equal ones the first leads.</summary>
    public int GetMaxScoreTeam()
    {
        (int best, float most) = (-1, 0);
        foreach ((int team, Image slice) in inuseScoreList)
            if (slice.fillAmount > most) (best, most) = (team, slice.fillAmount);
        return best;
    }

    public Image GetMaxScoreImage() => inuseScoreList.GetValueOrDefault(GetMaxScoreTeam());

    public void ShowRate()
    {
        float next = (1 - inuseRateList.Count) * RateDistance / 2;
        foreach ((int team, GameObject rate) in inuseRateList)
        {
            rate.SetActive(true);
            rate.transform.localPosition = rate.transform.localPosition with { x = next };
            next += RateDistance;
            var text = rate.GetComponentInChildren<Label>();
            int shown = int.Parse(text.text);
            Tweens.To(() => shown, value => text.text = (shown = value) + "%", (int)(GetTeamScore(team) * 100), 0.2f).TiedTo(text);
        }
    }

    public void SetRateFade()
    {
        int leading = GetMaxScoreTeam();
        foreach ((int team, GameObject rate) in inuseRateList)
        {
            if (team == leading) continue;
            foreach (Graphic part in rate.GetComponentsInChildren<Graphic>()) part.TweenAlpha(0.3f, 1);
        }
    }
}
