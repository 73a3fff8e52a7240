namespace Tessaroon.Client;

/// <summary>A troop in the bag: a row with its name and bonuses.</summary>
public sealed class TroopsItemForBagScript : TroopCell
{
    [Child("Rect_New")] public readonly SceneObject Rect_New = null!;

    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Buffs")] private readonly BuffRow[] Buffs = null!;

    public int ID => troopData?.ID ?? 0;

    [Uncalled]
    public static TroopsItemForBagScript GetTroopsItemForBag(SceneObject parent) =>
        CellTemplates.Add<TroopsItemForBagScript>("TroopsItemForBagItem/TroopsItemForBag", parent);

    public void InitUI(TroopData troop)
    {
        Show(troop);
        Rect_New.Active = troop.IsNew;
        Text_Name.Value = GameText.Of(troop.ConfTroops?.name);
        Buffs.Fill(troop.BuffsAt(troop.Level), (row, buff) => row.Show(buff));
    }

    public override void onHandleClick() => OpenInfo(OpenTroopInfoType.FromBag);
}
