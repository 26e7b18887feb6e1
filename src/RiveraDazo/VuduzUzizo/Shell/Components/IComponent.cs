/*
 * What a ComponentMgr carries; Update runs even with Enable false.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

public interface IComponent
{
    ComponentMgr Owner { get; }
    bool Enable { get; set; }
    void Update();
}
