namespace RuduvOdururoEnter;

/// <summary>Gives the home screen its models of the skins, which stand in another template.</summary>
public class DressModels : Component
{
    public override void Start()
    {
        // The home layer wakes later than all else.
        MainLayer home = FindObject<MainLayer>(inactiveToo: true);
        (home._dressModel, home.animators) = (gameObject, GetComponentsInChildren<Animator>(true).ToList());
        gameObject.SetActive(false);
    }
}
