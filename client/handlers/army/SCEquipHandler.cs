namespace Tessaroon.Client;

/// <summary>Hands the messages about artifacts to their model, and tells the player of a refusal.</summary>
public sealed class SCEquipHandler : MessageHandler
{
    private static ArtifactModel Artifacts => ArtifactModel.Instance;

    [Receives]
    public void OnSCEquipmentInit(SCEquipmentInit message) => Artifacts.OnSCEquipmentInit(message);

    [Receives]
    public void OnSCEquipmentUpdate(SCEquipmentUpdate message) => Artifacts.OnSCEquipmentUpdate(message);

    [Receives]
    public void OnSCEquipmentLevelUp(SCEquipmentLevelUp message)
    {
        if (Granted(message.result)) Artifacts.OnSCEquipmentLevelUp(message);
    }

    [Receives]
    public void OnSCEquipmentUpgrade(SCEquipmentUpgrade message)
    {
        if (Granted(message.result)) Artifacts.OnSCEquipmentUpgrade(message);
    }

    [Receives]
    public void OnSCEquipmentLock(SCEquipmentLock message)
    {
        if (Granted(message.result)) Artifacts.OnSCEquipmentLock(message);
    }
}
