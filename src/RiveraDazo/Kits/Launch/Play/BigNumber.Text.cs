namespace RiveraDazo.Kits.Launch;

public abstract partial class BigNumber<TSelf, TCopy>
{
    /// <summary>Kept: the last unit of the table is never used.</summary>
    public string GetUnit() => m_units >= 1 && m_units < RefUnits<TCopy>.cacheMap.Count ? RefUnits<TCopy>.GetRef(m_units - 1)?.Part ?? "" : "";

    public override string ToString() => m_units == 0 ? m_number.ToString("#,0") : FixNumber().ToString("#,0") + GetUnit();

    /// <summary>1234 as 1.2 of the next unit.</summary>
    void Shorten()
    {
        while (m_number >= Step) (Number, Units) = (m_number / Step, m_units + 1);
    }

    public string ToRoundString()
    {
        BalanceUnits();
        if (TCopy.shortensNumbers)
        {
            Shorten();
            return m_number.ToString(m_units >= 1 && m_number is >= 0 and < 100 ? "#,0.0" : "0") + GetUnit();
        }
        return m_units == 0 && m_number < Step ? m_number.ToString("0.0") : m_number.ToString("0") + GetUnit();
    }

    /// <summary>Three digits, where it has so few before the point.</summary>
    public string Get3LengthNum() => m_number.ToString(m_number < 10 ? "#,0.00" : m_number < 100 ? "#,0.0" : "#,0");

    public string To3LengthString()
    {
        if (TCopy.shortensNumbers) Shorten();
        return Get3LengthNum() + GetUnit();
    }
}
