/*
 * Holds the parameters of the boosts; a button takes the first entry of its type when it starts,
 * and fails if there is none.
 */
namespace ZAZIzeves.Scripts.Boosts;

public class BoostSettings : DataAsset
{
    public List<BoostParameters> boosts = new();
}
