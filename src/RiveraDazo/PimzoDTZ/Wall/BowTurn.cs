namespace vuskPimzoDTZEnter;

/// <summary>Points an archer's bow at his target.</summary>
public class BowTurn : Component
{
    public SoldierController archer;

    public override void Update()
    {
        if (archer.target != null) transform.up = archer.target.transform.position - transform.position;
    }
}
