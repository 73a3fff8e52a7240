namespace Tessaroon.Client;

/// <summary>One right, with a mark under each rank that holds it.</summary>
public sealed class AllianceJurisdictionItemScript : Component
{
    [Child("Image_Bg")] private readonly SceneObject Image_Bg = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Marks")] private readonly SceneObject[] marks = null!;

    public static AllianceJurisdictionItemScript GetJurisdictionItem(SceneObject parent) =>
        CellTemplates.Add<AllianceJurisdictionItemScript>("Window_Alliance/AllianceJurisdictionItem", parent);

    public void InitUI(ConfAllianceJurisdiction row)
    {
        Text_Name.Value = GameText.Of(row.name);
        Image_Bg.Active = row.bgColor == 1;
        foreach (var (index, mark) in marks.Index()) mark.Active = AllianceRules.Allows(ConfAllianceRank.Get(index + 1), row);
    }
}
