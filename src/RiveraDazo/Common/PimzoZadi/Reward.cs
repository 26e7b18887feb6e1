/*
 * Holds a reward's type, number and received flag as plain serializable data.
 */
namespace vuskPimzoZadiEnterHallimore;

[Serializable]
public class Reward
{
    public string type;
    public int number;
    public bool received;
}
