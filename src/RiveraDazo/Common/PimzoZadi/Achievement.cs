/*
 * Holds one achievement as serializable data; nothing here derives isUnlocked from the steps.
 */
namespace vuskPimzoZadiEnterHallimore;

[Serializable]
public class Achievement
{
    public string id, description, icon;
    public bool isUnlocked;
    public string type;
    public int totalStep, currentStep;
    public Reward reward;
}
