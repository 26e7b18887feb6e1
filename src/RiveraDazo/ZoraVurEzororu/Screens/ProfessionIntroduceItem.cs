/*
 * Fills the card for one profession at a time. ProfessionIntroduce destroys the two models of the
 * last call, writes the texts from the barracks table and has CreatCharacter and CreatBarracks
 * build new ones. Those two only return what they make; whoever calls them keeps and destroys it,
 * as is done here through characterTran and barrackTran.
 */
namespace ZoraVurEzororu;

/// <summary>The card of a profession: name, description, a soldier and his barracks.</summary>
public class ProfessionIntroduceItem : Component
{
    /// <summary>The soldier and the barracks that are to be seen.</summary>
    [NotStored] public GameObject characterTran, barrackTran;
    public Label IntroduceTitle_Tex, IntroduceContent_Tex;
    public Transform CharacterParent, BarracksParentParent;

    public void ProfessionIntroduce(Profession profession)
    {
        if (characterTran != null) Destroy(characterTran);
        if (barrackTran != null) Destroy(barrackTran);
        // If several rows name the profession, the last counts. With no row the texts stay as they
        // are, and the models are still made.
        BarracksConfigCSVType row = CSVManager.Instance.barrackseConfigList.FindLast(row => row.Profession == profession);
        if (row is not null)
        {
            IntroduceTitle_Tex.text = row.ShowName;
            // The first letters once more, unseen, move the first line in.
            string text = row.IntroductionContent;
            // "Archer" becomes an unseen "Ar" followed by "Archer". Min allows for a text shorter
            // than two letters.
            IntroduceContent_Tex.text = "<color=#00000000>" + text[..Math.Min(2, text.Length)] + "</color>" + text;
        }
        characterTran = CreatCharacter(profession, CharacterParent);
        barrackTran = CreatBarracks(profession, BarracksParentParent);
    }

    public GameObject CreatCharacter(Profession profession, Transform parent)
    {
        GameObject figure = ScreenFigure.Make("Character_" + profession, parent, 10);
        figure.GetComponent<CharacterBase>().SetTeam(Team.Blue);
        // Takes in inactive children too, so that no effect plays on the card.
        foreach (ParticleSystem effect in figure.GetComponentsInChildren<ParticleSystem>(true)) effect.gameObject.SetActive(false);
        ScreenFigure.Settle(figure, new Vector3(0, -51, 0), 211, 180);
        return figure;
    }

    public GameObject CreatBarracks(Profession profession, Transform parent)
    {
        GameObject model = ScreenFigure.Make("Barracks_" + profession, parent, 20);
        var barracks = model.GetComponent<Barracks>();
        barracks.Init(1);
        // Switched off only after Init has set the model up: here it is for show and not for work.
        barracks.enabled = false;
        model.GetComponentInChildren<Canvas>().gameObject.SetActive(false);
        model.transform.localPosition = new Vector3(0, 17.9f, 0);
        model.transform.localScale = Vector3.one * 165;
        return model;
    }
}
