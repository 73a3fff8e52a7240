namespace Tessaroon.Client;

/// <summary>Handles the server messages of one feature. Derive from <see cref="MessageHandler"/> to have both operations.</summary>
public interface IMessageHandler
{
    void Register();

    void UnRigester();
}
