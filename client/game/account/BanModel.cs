namespace Tessaroon.Client;

/// <summary>What the player is barred from, and until when.</summary>
public sealed class BanModel : Singleton<BanModel>
{
    public void SCHumanBaninfoUpdate(SCHumanBaninfoUpdate message) { }
}
