namespace Tessaroon.Client;

/// <summary>One troop and what it gives its hero.</summary>
[Window(WindowType.Window_TroopInfo, "Window_Troop/Window_TroopInfo", Level = 3, TapCloses = true)]
public sealed class Window_TroopInfoScript : UIWindow
{
    private const float HeightAboveRows = 730, RowPitch = 126, NoteHeight = 70;

    [Child("GameButton_BlackBg")] private readonly GameButton backdrop = null!;
    [Child("Window")] private readonly Transform frame = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Stage")] private readonly ElementStage stage = null!;
    [Child("Window/Image_TroopsIcon")] private readonly Image picture = null!;
    [Child("Window/Element/Icon")] private readonly Image element = null!;
    [Child("Window/Level/Text")] private readonly Text level = null!;
    [Child("Window/Lock")] private readonly LockButtons locks = null!;
    [Child("Window/Rect_TroopProperty")] private readonly BuffRow[] buffs = null!;
    [Child("Window/SummonInfoObj")] private readonly SceneObject summonNote = null!;

    private TroopData troopData = null!;
    private OpenTroopInfoType from;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        backdrop.Clicked += Close;
        close.Clicked += Close;
        locks.Wished += locked => Net.Send(new CSTroopLock { targetId = troopData.ID, locked = locked }, isWait: true);
    }

    protected override void OnData()
    {
        (troopData, from) = (Param)Data!;
        initUI();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        TroopModel.Instance.OnUpdate += refreshUI;
    }

    protected override void OnClose()
    {
        base.OnClose();
        TroopModel.Instance.OnUpdate -= refreshUI;
        NotificationManager.Instance.Notify(ApplicationCMD.CLOSE_SUMMON_CHECK);
    }

    private void refreshUI(TroopData changed)
    {
        if (changed.ID != troopData.ID) return;
        troopData = changed;
        initUI();
    }

    private void initUI()
    {
        locks.Show(from == OpenTroopInfoType.FromBag && troopData.DTroop is not null, troopData.IsLock);
        summonNote.Active = from == OpenTroopInfoType.FromSummon;
        if (troopData.ConfTroops is not { } kind) return;
        title.Value = GameText.Of(kind.name);
        stage.Show(kind.relation);
        picture.Sprite = troopData.Picture;
        element.SetSprite(IconType.HeroTypeIcon, kind.bagTypeIcon);
        level.Value = $"{troopData.Level}";
        var given = troopData.BuffsAt(troopData.Level);
        buffs.Fill(given, (row, buff) => row.Show(buff));
        frame.Height = HeightAboveRows + given.Count * RowPitch + (summonNote.Active ? NoteHeight : 0);
    }

    public record struct Param(TroopData TroopData, OpenTroopInfoType OpenTroopInfoType);
}
