/*
 * Compares big numbers and calculates with them. Ordering first brings both sides to a common form
 * with FixNumber, which may rewrite the operands' number and unit, though not their value.
 * Arithmetic between two numbers, or with a float, works on a copy and leaves the operands as they
 * were. Equals and ExactEquals take both sides as they stand, so 1 in unit 1 and 1000 in unit 0
 * differ for them.
 */
namespace RiveraDazo.Kits.Launch;

public abstract partial class BigNumber<TSelf, TCopy>
{
    /// <summary>Greater or equal.</summary>
    public bool IsBiggerThan(TSelf other) => Compare(other) >= 0;

    public bool IsBiggerAndNotEquals(TSelf other) => Compare(other) > 0;

    int Compare(BigNumber<TSelf, TCopy> other)
    {
        FixNumber();
        other.FixNumber();
        // Units may decide alone because a fixed number with a unit is at least 1000, provided
        // none exceeds a million: 900000 in unit 1 is 9e8, below 2000 in unit 2, which is 2e9.
        return m_units == other.m_units ? m_number.CompareTo(other.m_number) : m_units.CompareTo(other.m_units);
    }

    /// <summary>As far as players see: without what follows the point.</summary>
    public bool Equals(TSelf other) => m_units == other.m_units && Math.Truncate(m_number) == Math.Truncate(other.m_number);

    public bool ExactEquals(TSelf other) => m_units == other.m_units && Math.Round(m_number, 4) == Math.Round(other.m_number, 4);

    public static bool operator >(BigNumber<TSelf, TCopy> a, TSelf b)
    {
        // The same value may be written in two units.
        a.FixNumber();
        b.FixNumber();
        // Differences that vanish at four decimals don't count: 1000.00001 is not > 1000, though
        // IsBiggerAndNotEquals says it is.
        return !a.ExactEquals(b) && a.IsBiggerThan(b);
    }

    public static bool operator >=(BigNumber<TSelf, TCopy> a, TSelf b) => a.IsBiggerThan(b);
    public static bool operator <(BigNumber<TSelf, TCopy> a, TSelf b) => b > a.self;
    public static bool operator <=(BigNumber<TSelf, TCopy> a, TSelf b) => b >= a.self;

    TSelf Copied()
    {
        // Add, Minus and Times change the number they are called on, so the operators need this
        // copy to spare their left side.
        var copy = new TSelf();
        copy.SetNumber(self);
        return copy;
    }

    TSelf Balanced()
    {
        BalanceUnits();
        return self;
    }

    public static TSelf operator +(BigNumber<TSelf, TCopy> a, TSelf b) => a.Copied().Add(b);
    public static TSelf operator +(BigNumber<TSelf, TCopy> a, float b) => a.Copied().Add(b);
    public static TSelf operator -(BigNumber<TSelf, TCopy> a, TSelf b) => a.Copied().Minus(b).Balanced();
    public static TSelf operator *(BigNumber<TSelf, TCopy> a, TSelf b) => a.Copied().Times(b);
    /// <summary>
    /// For a factor below 1, Times only moves to lower units, so Balanced is needed to bring a
    /// number above a million back under it.
    /// </summary>
    public static TSelf operator *(BigNumber<TSelf, TCopy> a, float b) => a.Copied().Times(b).Balanced();

    /// <summary>How often one goes into the other.</summary>
    public static float operator /(BigNumber<TSelf, TCopy> a, TSelf b) => (float)(a.m_number / b.m_number * Math.Pow(Step, a.m_units - b.m_units));

    /// <summary>
    /// Dividing a positive number by 0 doesn't throw: it gives infinity, which BalanceUnits leaves
    /// in its unit.
    /// </summary>
    public static TSelf operator /(BigNumber<TSelf, TCopy> a, float b) => a * (1 / b);
}
