using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>One building that may stand on a plot.</summary>
[View(Template)]
public sealed class ConstrustListItemScript : BuildingOffer
{
    private const string Template = "Window_Building/ConstrustListItem";

    private ConfBuilding? confBuilding;
    private int gridID;

    public static ConstrustListItemScript GetConstrustListItem(SceneObject parent) => Add<ConstrustListItemScript>(Template, parent);

    public void InitUI(ConfBuilding data, int gridid)
    {
        confBuilding = data;
        gridID = gridid;
        SceneObject.Name = $"{data.sn}";
        Offer(data, 0, Work.ToGrow(data), IsLocked(data) ? WhatUnlocks(data) : null);
    }

    public override void onhandleClick()
    {
        if (confBuilding is null || PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.BUILDING_LEVELUP)) return;
        HomeModel.Instance.CSBuyBuilding(confBuilding.sn, gridID);
    }

    /// <summary>Those that a conversion has put aside count too.</summary>
    internal static int Owned(ConfBuilding row) =>
        HomeModel.Instance.GetBuildingCount((eBuildingType)row.buildingClass)
        + HomeModel.Instance.GetBackupBuildingCount((eBuildingType)row.buildingClass);

    internal static bool IsLocked(ConfBuilding row) =>
        Owned(row) >= HomeModel.Instance.GetBuildingMaxCount((eBuildingType)row.buildingClass);

    private static string WhatUnlocks(ConfBuilding row)
    {
        var owned = Owned(row);
        var hall = ConfStrongholdLimit.array.FirstOrDefault(limits => Requirements.Allowed(limits, row.buildingClass) > owned)?.sn;
        return owned == 0
            ? GameText.Of("building_upgrade_convert_desc_002", hall)
            : GameText.Of("UI_Window_Construst_02", owned, hall);
    }
}
