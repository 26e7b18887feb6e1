namespace RiveraDazo.Kits.Launch;

/// <summary>The player's grade, which is kept, and the experience on the way to the next, which is not.</summary>
public abstract class GradeMgr<TSelf, TCopy> : LazySingleton<TSelf> where TSelf : class, new() where TCopy : ILaunchCopy
{
    public const int DefaultMaxExp = 100, GradeMaxExp = 100;
    public const string GRADE = "Grade";

    int m_curGrade, m_maxExp, m_curExp;

    /// <summary>Send the game's messages.</summary>
    protected abstract void TellGrade(int diff, int grade);
    protected abstract void TellExp(int diff, int exp, int maxExp);

    public void Init()
    {
        m_curGrade = LocalSave<TCopy>.GetInt(GRADE, 1);
        m_curExp = 0;
        MaxExpCalculation();
    }

    public void Clear() { }

    void MaxExpCalculation() => m_maxExp = DefaultMaxExp + GradeMaxExp * m_curGrade;

    public int CurGrade
    {
        get => m_curGrade;
        set
        {
            int diff = value - m_curGrade;
            m_curGrade = value;
            LocalSave<TCopy>.SetInt(GRADE, value);
            MaxExpCalculation();
            TellGrade(diff, value);
        }
    }

    /// <summary>Enough of it raises the grade, by one at most; the rest waits for the next change.</summary>
    public int CurExp
    {
        get => m_curExp;
        set
        {
            int diff = value - m_curExp;
            m_curExp = value;
            if (value >= m_maxExp)
            {
                m_curExp = value - m_maxExp;
                CurGrade++;
            }
            TellExp(diff, m_curExp, m_maxExp);
        }
    }

    /// <summary>For a message whose first value is the experience that was won.</summary>
    protected void OnExpAdd(object[] _objs) => CurExp += (int)_objs[0];
}
