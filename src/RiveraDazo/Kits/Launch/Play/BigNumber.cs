namespace RiveraDazo.Kits.Launch;

/// <summary>
/// A number of any size: <see cref="Number"/> times 1000 to the power of <see cref="Units"/>. One with a name is kept at every
/// change. Methods change the number and return it; operators make a new one, which is not kept.
/// </summary>
public abstract partial class BigNumber<TSelf, TCopy> where TSelf : BigNumber<TSelf, TCopy>, new() where TCopy : ILaunchCopy
{
    const string NUMBER_KEY = "NUMBER_KEY", UNITS_KEY = "UNITS_KEY";
    const double Step = 1000;

    /// <summary>Units that a number must be smaller by to count for nothing in a subtraction.</summary>
    const int FarSmaller = 5;

    readonly string str;
    double m_number;
    int m_units;

    protected BigNumber() { }

    /// <param name="name">Under which it is kept; null for one that is not.</param>
    protected BigNumber(string name, double number)
    {
        if (string.IsNullOrEmpty(name))
        {
            ResetBigNum(number);
            return;
        }
        str = name;
        string kept = LocalSave<TCopy>.GetString(NUMBER_KEY + name, number.ToString());
        if (double.TryParse(kept, out m_number)) m_units = LocalSave<TCopy>.GetInt(UNITS_KEY + name, 0);
        else
        {
            m_number = number;
            Log.Warning(name + " could not be read: " + kept);
        }
    }

    protected BigNumber(TSelf other) => (m_number, m_units) = (other.m_number, other.m_units);

    TSelf self => (TSelf)this;

    public double Number
    {
        get => m_number;
        set
        {
            m_number = value;
            if (str is not null) LocalSave<TCopy>.SetString(NUMBER_KEY + str, value.ToString());
        }
    }

    public int Units
    {
        get => m_units;
        set
        {
            m_units = value;
            if (str is not null) LocalSave<TCopy>.SetInt(UNITS_KEY + str, value);
        }
    }

    public static double BalanceNum() => 1e6;

    public void ResetBigNum(double number) => SetNumber(number, 0);
    public void SetNumber(double number) => SetNumber(number, 0);

    public void SetNumber(double number, int units)
    {
        (Number, Units) = (number, units);
        BalanceUnits();
    }

    public void SetNumber(TSelf other) => (Number, Units) = (other.m_number, other.m_units);
    public void SetIntegerNumber(TSelf other) => (Number, Units) = ((int)other.m_number, other.m_units);

    /// <summary>At most a million before the unit.</summary>
    public void BalanceUnits() => Shrink(BalanceNum());

    public void FixNumberLowerThan1000() => Shrink(Step);

    void Shrink(double most)
    {
        // A number without end has no unit that holds it.
        while (m_number > most && double.IsFinite(m_number)) (Number, Units) = (m_number / Step, m_units + 1);
    }

    /// <summary>At least a thousand before the unit, if it has one.</summary>
    public double FixNumber()
    {
        while (m_number < Step && m_units >= 1) (Units, Number) = (m_units - 1, m_number * Step);
        return m_number;
    }

    public TSelf Add(TSelf other)
    {
        if (m_units > other.m_units) Number = m_number + other.m_number * Math.Pow(Step, other.m_units - m_units);
        else (Number, Units) = (other.m_number + m_number * Math.Pow(Step, m_units - other.m_units), other.m_units);
        BalanceUnits();
        return self;
    }

    public TSelf Add(float value)
    {
        Number = m_number + value * Math.Pow(Step, -m_units);
        BalanceUnits();
        return self;
    }

    /// <summary>Never below 0. A number with more units is refused.</summary>
    public TSelf Minus(TSelf other)
    {
        int further = m_units - other.m_units;
        if (further < 0) Log.Error("BigNumber Minus Error!!!!!!");
        else if (further <= FarSmaller) Number = m_number - other.m_number * Math.Pow(Step, -further);
        if (m_number < 0) (Number, Units) = (0, 0);
        FixNumber();
        return self;
    }

    public TSelf Times(double factor)
    {
        Number = m_number * factor;
        if (factor < 1) FixNumber();
        else BalanceUnits();
        return self;
    }

    public TSelf Times(TSelf other)
    {
        (Number, Units) = (m_number * other.m_number, m_units + other.m_units);
        BalanceUnits();
        return self;
    }

    /// <param name="rate">How much is added, as a part of the number.</param>
    public TSelf PerTimes(double rate) => Times(1 + rate);

    public TSelf Sqrt()
    {
        int digits = 3 * m_units;
        Number = Math.Sqrt(digits % 2 == 0 ? m_number : 10 * m_number);
        int half = digits / 2;
        (Number, Units) = half <= 5 ? (m_number * Math.Pow(10, half), 0) : (m_number * Math.Pow(10, half % 3), half / 3);
        return self;
    }
}
