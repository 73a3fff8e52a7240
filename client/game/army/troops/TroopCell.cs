namespace Tessaroon.Client;

/// <summary>What every cell of a troop shows: its emblem, which bears the stars, its element and its level.</summary>
public abstract class TroopCell : Component
{
    public Image Image_TroopsIcon = null!;
    public Image Image_Professional = null!;
    public Text Text_Level = null!;

    [Child(".")] protected readonly GameButton GameButton_Bg = null!;

    [NotCopied]
    public TroopData? troopData { get; private set; }

    public abstract void onHandleClick();

    protected override void OnAwake() => GameButton_Bg.Clicked += onHandleClick;

    protected void Show(TroopData troop)
    {
        troopData = troop;
        Image_TroopsIcon.Sprite = troop.Picture;
        Image_TroopsIcon.Transform.Scale = new(troop.ConfTroops?.cardScale ?? 1);
        Image_Professional.SetSprite(IconType.HeroTypeIcon, troop.ConfTroops?.typeIcon);
        Text_Level.SetI18N("UI_Window_EditTeamScript_15", troop.Level);
    }

    protected void OpenInfo(OpenTroopInfoType from)
    {
        if (troopData is null) return;

        // A lock replaces the record, and not every list hears of that.
        var latest = from == OpenTroopInfoType.FromBag ? Array.Find(TroopModel.Instance.All, troop => troop.ID == troopData.ID) : null;
        WindowManager.ShowWindow(WindowType.Window_TroopInfo, new Window_TroopInfoScript.Param(latest ?? troopData, from));
    }
}
