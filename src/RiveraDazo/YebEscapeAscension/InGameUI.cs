using RiveraDazo.Kits;

namespace YebEscapeAscension;

/// <summary>The level's number, and the feast of a win.</summary>
public class InGameUI : LevelPart<InGameUI>
{
    [Stored("mLevelTxt")] Label mLevelTxt;
    [Stored("mVictoryFx")] GameObject mVictoryFx;

    public void InitUI(int levelID)
    {
        mLevelTxt.text = "Level " + levelID;
        mVictoryFx.SetActive(false);
    }

    /// <summary>Nothing changes here when drawing begins.</summary>
    public void StartBattle() { }

    public void PlayVictoryEffect()
    {
        mVictoryFx.SetActive(true);
        foreach (ParticleSystem system in mVictoryFx.GetComponentsInChildren<ParticleSystem>(true))
        {
            system.Clear();
            system.Play();
        }
    }
}
