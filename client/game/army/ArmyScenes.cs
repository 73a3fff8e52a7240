namespace Tessaroon.Client;

/// <summary>The cells of troops and artifacts, for a made-up player.</summary>
public static class ArmyScenes
{
    [Scene("army/cells")]
    private static void ShowCells(SceneContext scene)
    {
        LogIn(scene);
        var page = scene.Show("Window_Troop/ArmyCells");
        var troops = TroopModel.Instance.All;
        var artifacts = ArtifactModel.Instance.GetArtifactDatas();
        foreach (var (index, cell) in page.GetAllBelow<TroopsItem_New>().Index())
        {
            cell.InitUI(troops[index + 6], OpenTroopItemType.FromTroopLevelUp, showTeams: true, starLimit: index == 0 ? 2 : 3);
            cell.SetItemBright(index == 2);
            cell.Image_Team.Show(index == 1 ? [1, 2, 4] : null);
        }

        foreach (var (index, cell) in page.GetAllBelow<ArtifactItem2Script>().Index())
        {
            cell.SetData(artifacts[index * 3 + (index == 4 ? 6 : 0)], ArtifactState.AS_LevelUp, false, true, 0, _ => { });
            cell.SetLightActive(index == 3);
            cell.Rect_Team?.Show(index == 1 ? [2] : null);
        }

        foreach (var (index, cell) in page.GetAllBelow<ArtifactItemForBagScript>().Index()) cell.SetData(artifacts[index * 5], null);
        page.GetAllBelow<TroopsItemForBagScript>()[0].InitUI(troops[7]);
        page.GetAllBelow<ArtifactItem1Script>()[0].SetData(artifacts[0], isShowTeam: true);
        page.GetAllBelow<TroopBuffScript>()[0].InitBuff(BuffKind.Attack.Icon, 12, 2, isShowGray: false, isAdd: true);
        page.GetAllBelow<ArtifactPropertyItemScript>()[0].SetData(BuffKind.Health.Icon, 120, 0, isShowGray: true, isAdd: true);
    }

    internal static void LogIn(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer { Food = 12_400 }.LogIn();
        MadeUpCity.Grown();
        MadeUpArmy.Load();
    }
}
