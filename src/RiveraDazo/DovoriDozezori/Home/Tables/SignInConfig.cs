/*
 * The table of sign-in days; ReSet leaves what it holds untouched.
 */
namespace DovoriDozezoriEnter;

public class SignInConfig : BaseConfig
{
    public override void ReSet(List<string> headContents, List<List<string>> data) { }
}
