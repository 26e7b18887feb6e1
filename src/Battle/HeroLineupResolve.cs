namespace Ostrel.Script;

/// <summary>
/// Finds heroes who together meet all conditions, and fills the line-up with others. Conditions come first, then the heroes.
/// </summary>
[ScriptSlots]
public class HeroLineupResolve
{
    public struct Condition
    {
        /// <summary>1 the faction is the number, 2 the class is, 3 the stars are at least as many.</summary>
        public int qualifyType;
        public int qualifyNumber;
    }

    public struct Hero
    {
        public int id;

        /// <summary>A bit for each condition that the hero meets.</summary>
        public uint cflag;
    }

    public List<Hero> heroList = new();
    public List<Condition> condList = new();
    public uint FinalConditionMask;

    /// <summary>What was still unmet at the last step that was tried.</summary>
    public uint finalCon;

    /// <summary>
    /// What <see cref="Resolve"/> has tried in vain, and what was unmet then. Who is picked already meets nothing that is
    /// left, so only the conditions and the free places count. Without it a search among 200 heroes may take hours.
    /// </summary>
    Dictionary<(uint conditions, int places), uint> failures;

    public void AddCondition(int type, int num) => condList.Add(new Condition { qualifyType = type, qualifyNumber = num });

    public void AddHero(int id, int faction, int classes, int star)
    {
        uint met = 0;
        for (int i = 0; i < condList.Count; i++)
        {
            int number = condList[i].qualifyNumber;
            if (condList[i].qualifyType switch { 1 => faction == number, 2 => classes == number, 3 => star >= number, _ => false }) met |= Bit(i);
        }
        heroList.Add(new Hero { id = id, cflag = met });
    }

    static uint Bit(int condition) => 1u << condition % 32;

    /// <param name="heroCount">How many the line-up takes.</param>
    /// <returns>Their ids, or null when no choice of so many meets all conditions.</returns>
    public List<int> Resolve(int heroCount)
    {
        List<bool> used = heroList.Select(static _ => false).ToList();
        FinalConditionMask = 0;
        for (int i = 0; i < condList.Count; i++) FinalConditionMask |= Bit(i);
        finalCon = FinalConditionMask;
        var result = new List<int>();
        failures = new();
        bool isFound = Recursive(used, heroList.Count, FinalConditionMask, heroCount, result);
        failures = null;
        if (!isFound) return null;
        for (int i = 0; i < heroList.Count && result.Count < heroCount; i++)
            if (!used[i]) result.Add(heroList[i].id);
        return result;
    }

    /// <summary>One step of the search: the first solution counts, not the smallest.</summary>
    public bool Recursive(List<bool> heroState, int heroRemainNumber, uint condMask, int heroNeedSelect, List<int> result)
    {
        if (condMask == 0) return true;
        if (heroRemainNumber == 0 || heroNeedSelect == 0) return false;
        if (failures is not null && failures.TryGetValue((condMask, heroNeedSelect), out uint unmet))
        {
            finalCon = unmet;
            return false;
        }
        for (int i = 0; i < heroList.Count; i++)
        {
            if (heroState[i] || (heroList[i].cflag & condMask) == 0) continue;
            uint left = finalCon = condMask & ~heroList[i].cflag;
            heroState[i] = true;
            if (Recursive(heroState, heroRemainNumber - 1, left, heroNeedSelect - 1, result))
            {
                result.Add(heroList[i].id);
                return true;
            }
            heroState[i] = false;
        }
        if (failures is not null) failures[(condMask, heroNeedSelect)] = finalCon;
        return false;
    }

    /// <summary>Which conditions the last search left unmet.</summary>
    public List<int> GetFinalConditionResult() => Enumerable.Range(0, condList.Count).Where(i => (finalCon & Bit(i)) != 0).ToList();
}
