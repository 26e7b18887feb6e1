namespace Dovvin.GOP;

public interface GOComponent
{
    void Register();
    void DeRegister();
}
