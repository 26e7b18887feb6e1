/*
 * When a collider on the MonsterAI layer enters, finds its monster by tag and hands DealWithInput
 * a random entry of inputs.
 */
namespace RunAndShootEnter;

/// <summary>Tells chasing monsters what to do next: one of its moves, by chance.</summary>
public class AICtrItem : Component
{
    public InputMove[] inputs;

    public override void OnTriggerEnter(Collider other)
    {
        // An empty list has to stop here, since the pick below would index into nothing.
        if (other.gameObject.layer != Layer.MonsterAI || inputs.Length == 0) return;
        AbstractMonsterAI monster = other.tag switch
        {
            "RunAI" => other.GetComponent<MonsterRunAI>(), "ThiefAI" => other.GetComponent<MonsterThiefAI>(),
            "CarRunAI" => other.GetComponent<MonsterCarRunAI>(), "CarThiefAI" => other.GetComponent<MonsterCarThiefAI>(),
            _ => null,
        };
        if (monster != null) monster.DealWithInput(inputs[Chance.Range(0, inputs.Length)]);
    }
}
