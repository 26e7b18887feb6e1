namespace LastPiecesEnter;

/// <summary>The player's grade and the experience on the way to the next one. Nothing starts it so far.</summary>
public class GradeMgr : Singleton<GradeMgr>
{
    public const double DefaultMaxExp = 100, GradeMaxExp = 100;
    const string GradeKey = "Grade", ExpKey = "CURRENT_EXP";

    BigNumber m_maxExp, m_curExp;
    int m_curGrade;

    /// <summary>Needed for the next grade.</summary>
    public BigNumber MaxExp => m_maxExp;
    public BigNumber CurExp => m_curExp;

    public int CurGrade
    {
        get => m_curGrade;
        set
        {
            int old = m_curGrade;
            LocalSave.SetInt(GradeKey, m_curGrade = value);
            MaxExpCalculation();
            Send.SendMsg(SendType.GradeChange, value - old, value);
        }
    }

    public void Init()
    {
        m_maxExp = new BigNumber(0);
        m_curGrade = LocalSave.GetInt(GradeKey, 1);
        m_curExp = new BigNumber(ExpKey, 0);
        MaxExpCalculation();
        Send.RegisterMsg(SendType.AddExp, OnAddExp);
    }

    public void Clear() => Send.UnregisterMsg(SendType.AddExp, OnAddExp);
    public void StartBattle() { }

    public void MaxExpCalculation() => m_maxExp.ResetBigNum(GradeMaxExp * m_curGrade + DefaultMaxExp);

    public float GradeProgress() => m_curExp / m_maxExp;
    public bool CanGradeUp() => m_curExp >= m_maxExp;

    public void TryGradeUp()
    {
        if (!CanGradeUp()) return;
        m_curExp.ResetBigNum(0);
        CurGrade++;
    }

    // Kept: it tells of the experience and adds none.
    void OnAddExp(object[] _)
    {
        if (CanGradeUp()) Send.SendMsg(SendType.CanGradeUp);
        Send.SendMsg(SendType.ExpChange, GradeProgress());
    }
}
