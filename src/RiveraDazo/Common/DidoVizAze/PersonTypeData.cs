/*
 * Marks an object with a kind of person and an action.
 */
namespace vusk.DidoVizAze;

public class PersonTypeData : Component
{
    public PersonType personType;
    public PersonAction personAction;
}
