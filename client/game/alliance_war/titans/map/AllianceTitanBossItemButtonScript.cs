namespace Tessaroon.Client;

/// <summary>Leads the eye to the titan on the map, until the player has attacked it. The controls around it fade it with them.</summary>
public sealed class AllianceTitanBossItemButtonScript : Component
{
    [Child("GameButton_Titan")] private readonly GameButton GameButton_Titan = null!;

    /// <param name="screen">Whose opening it lasts for.</param>
    public void OpenData(IOwner screen)
    {
        NotificationManager.Instance.Add(ApplicationCMD.ALLIANCE_REFRESH, UpdateView, screen);
        UpdateView();
    }

    protected override void OnAwake() =>
        GameButton_Titan.Clicked += () => NotificationManager.Instance.Notify(ApplicationCMD.WorldMapMoveToTitan);

    private void UpdateView()
    {
        var alliances = AllianceModel.Instance;
        var hunt = alliances.MyAllianceData.AllianceTitanData;
        GameButton_Titan.SceneObject.Active =
            alliances.HasLeague && !hunt.IsIAttack && hunt.GetCurAllianceTitanInfo() is { Id: > 0, CurHp: > 0 };
    }
}
