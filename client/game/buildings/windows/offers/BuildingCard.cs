using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>A building on its hill, with its name and a line about it.</summary>
[View("Window_Building/ConstrustListItem")]
public class BuildingCard : Component
{
    private const int ConvertedRank = 2;

    [Child("Hill")] private readonly Image hill = null!;
    [Child("Hill/Image_BuildIcon")] private readonly BuildingPortrait buildIconImage = null!;
    [Child("Hill/Image_BuildFrame")] private readonly Image buildFrameImage = null!;
    [Child("Hill/Text_Level")] private readonly Text levelText = null!;
    [Child("Text_BuildName")] private readonly Text buildNameText = null!;
    [Child("Text_Info")] private readonly Text infoText = null!;

    /// <param name="level">Not shown below 1.</param>
    public void Show(ConfBuilding row, int level, string line, bool isGrey = false)
    {
        buildIconImage.Show(row.buildingIcon);
        buildFrameImage.SceneObject.Active = ConfBuildingClass.Get(row.buildingClass)?.buildingRank == ConvertedRank;
        buildNameText.Value = GameText.Of(row.name);
        infoText.Value = line;
        levelText.Value = level < 1 ? "" : Level(level);
        hill.Material = buildIconImage.Picture.Material = buildFrameImage.Material = isGrey ? Material.Grey : Material.Normal;
    }
}
