namespace Art;

/// <summary>The bodies of all fish. The hero stays orange, whatever he grows into.</summary>
sealed class ZadeDudFish : FishFigures
{
    protected override string Folder => "riveradazo/zadedud/fish/";

    static Fish Hero(Fish kind, string name) => kind with { Name = name, Coat = "orange", FinHue = "yellow", Belly = "yellow-light" };

    // Sizes: a small fish is 1.7 metres long. The sea sets its own ones from its table.
    protected override IEnumerable<FishSkin> Skins =>
    [
        new("hero1", Fish.Small),
        new("hero2", Hero(Fish.Clown, "hero2")),
        new("hero3", Hero(Fish.Puffer, "hero3")),
        new("hero4", Hero(Fish.Angler, "hero4")),
        new("hero5", Hero(Fish.Shark, "hero5")),
        new("minnow", Fish.Small with { Name = "minnow", Coat = "pink", FinHue = "violet", Belly = "pink-light" }),
        new("clown", Fish.Clown),
        new("tang", Fish.Tang),
        new("puffer", Fish.Puffer with { Name = "greenpuffer", Coat = "lime", FinHue = "green", Belly = "lime-light" }),
        new("barracuda", Fish.Barracuda),
        new("angler", Fish.Angler),
        new("shark", Fish.Shark),
        new("whale", Fish.Whale),
    ];
}
