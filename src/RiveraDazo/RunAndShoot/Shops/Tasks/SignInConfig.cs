/*
 * Lends its list to RowTable by reference, so the base can also replace it.
 */
namespace RunAndShootEnter;

/// <summary>What each sign-in gives.</summary>
public class SignInConfig : RowTable<SignInInfo>
{
    public List<SignInInfo> _list;
    protected override ref List<SignInInfo> rows => ref _list;
    public override void generalList() { }
}
