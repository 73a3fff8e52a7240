using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>A building on its hill, with its name and a line about it.</summary>
[View("Window_Building/ConstrustListItem")]
public class BuildingCard : Component
{
    private const int ConvertedRank = 2;

    [Child("Hill")] private readonly Image hill = null!;
    [Child("Hill/Image_BuildIcon")] private readonly BuildingPortrait Image_BuildIcon = null!;
    [Child("Hill/Image_BuildFrame")] private readonly Image Image_BuildFrame = null!;
    [Child("Hill/Text_Level")] private readonly Text Text_Level = null!;
    [Child("Text_BuildName")] private readonly Text Text_BuildName = null!;
    [Child("Text_Info")] private readonly Text Text_Info = null!;

    /// <param name="level">Not shown below 1.</param>
    public void Show(ConfBuilding row, int level, string line, bool isGrey = false)
    {
        Image_BuildIcon.Show(row.buildingIcon);
        Image_BuildFrame.SceneObject.Active = ConfBuildingClass.Get(row.buildingClass)?.buildingRank == ConvertedRank;
        Text_BuildName.Value = GameText.Of(row.name);
        Text_Info.Value = line;
        Text_Level.Value = level < 1 ? "" : Level(level);
        hill.Material = Image_BuildIcon.Picture.Material = Image_BuildFrame.Material = isGrey ? Material.Grey : Material.Normal;
    }
}
